/*
 * Builds the closing topic of a nine-topic Spanish unit and hands it to `topic` as one literal,
 * with no logic of its own. The reading part shows the saved results of T1 to T9, then nine
 * foldable summaries numbered in the same order, then a note that introduces the mock exam. The
 * quiz that follows mixes the subjects of those summaries in a different order, some as single
 * sentences and some as short passages closed by a `source` credit. The default export is what the
 * book module imports and places last in its sections.
 */
import { reveal, savedResults, source, topic } from '#book/write.ts';

/**
 * Each question has one `right` pair and four `wrong` pairs, an option followed by its
 * explanation. `key` holds 20 letters from A to E for the 20 questions, each letter used four
 * times, so adding or dropping a question must change `key` too, along with the “20 questões”
 * written in the reading and in the book's chapter line. Explanations never cite an option by
 * letter, so they hold wherever it is shown. They do rely on passage details: the boats run 8 to
 * 10 and 9 to 11, two hours each, leaving only price, 25 against 40, to decide “menos caro que”.
 */
export default topic({
  id: 't10',
  title: 'Revisão e simulado',
  tabLabels: { text: '📖 Revisão', quiz: '🏆 Simulado' },
  reading: [
    'Cada bolinha acende quando você salva o quiz de um tópico. Falta alguma? Passe por lá antes do simulado.',
    savedResults('dots', ['T1', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'T8', 'T9']),
    reveal('revisao', {
      title: 'O bimestre em nove gavetas',
      instruction: 'Antes de abrir cada uma, tente dizer o que há dentro.',
      single: true,
      items: [
        {
          title: '📖 1. Histórias em espanhol',
          text: [
            'O **imperfeito** pinta o fundo: [[cantaba|cantava]], [[tenía|tinha]]. O **indefinido** conta o que aconteceu: [[cantó|cantou]], [[tuvo|teve]].',
            '*Cuento* é conto; *novela*, romance. Cervantes e Lorca são espanhóis. Mistral e Neruda (Chile), García Márquez (Colômbia) e Vargas Llosa (Peru) ganharam o Nobel.',
          ],
        },
        {
          title: '🦅 2. Lendas e mitos',
          text: [
            'O conto se assume inventado. A **lenda** prende o fantástico a um lugar. O **mito** narra uma origem sagrada.',
            'Na condição real, *si* leva o presente: [[Si vienes, te lo contaré.|Se você vier, eu lhe contarei.]]',
          ],
        },
        {
          title: '🔍 3. Ler sem dicionário',
          text: [
            '**Cognatos** ajudam; **falsos amigos** enganam: [[oficina|escritório]], [[taller|oficina]], [[vaso|copo]], [[taza|xícara]], [[cena|jantar]].',
            'Desmonte as palavras em prefixo, raiz e sufixo, ache as palavras-chave e confira tudo no contexto.',
          ],
        },
        {
          title: '🌍 4. A costura do texto',
          text: [
            '[[además|além disso]] soma, [[sin embargo|no entanto]] opõe, [[ya que|já que]] dá a causa, [[por eso|por isso]] dá o resultado, [[luego|depois]] ordena.',
            'Conectores e pronomes fazem a **coesão**. Ideias que combinam fazem a **coerência**.',
          ],
        },
        {
          title: '💡 5. O que o texto não diz',
          text: [
            '**Inferir** é somar pistas ao que você já sabe. Sem pista, é palpite.',
            'O **pressuposto** mora numa palavra: [[todavía|ainda]], [[ya no|não mais]], [[otra vez|de novo]]. O **subentendido** depende da situação.',
          ],
        },
        {
          title: '🛒 6. Casa, rua e mesa',
          text: [
            'Num *piso* há [[salón|sala de estar]], [[comedor|sala de jantar]], [[cocina|cozinha]], [[dormitorio|quarto]] e [[baño|banheiro]]. *Hay* apresenta; *está* localiza.',
            'As refeições, em ordem: *desayuno, comida, merienda, cena*. O doce é o [[postre|sobremesa]].',
          ],
        },
        {
          title: '📦 7. Contar ou medir?',
          text: [
            'Os **contáveis** aceitam número: *dos huevos*. Os **incontáveis** pedem medida: *dos vasos de leche*.',
            '*Mucho, poco* e *demasiado* concordam com o substantivo. Lembre-se de *la leche, la sal, la miel*.',
          ],
        },
        {
          title: '❓ 8. Quem pergunta chega lá',
          text: [
            'Os **interrogativos** têm acento, mesmo na pergunta indireta. *Qué* define; *cuál* escolhe. *Por qué* pergunta; *porque* responde.',
            'Antes de masculino singular: *un, algún, ningún*.',
          ],
        },
        {
          title: '🏘️ 9. Campo e cidade',
          text: [
            'Compare com *más… que*, *menos… que* e *tan… como*. Têm forma própria [[mejor|melhor]], [[peor|pior]], [[mayor|mais velho]] e [[menor|mais novo]].',
            'O **êxodo rural** esvaziou parte da Espanha, mas campo e cidade dependem um do outro.',
          ],
        },
      ],
    }),
    'O simulado tem 20 questões novas e só pode ser respondido uma vez. A etiqueta de cada questão mostra o tópico a rever, se você errar.',
  ],
  quiz: {
    id: 'quizT10',
    key: 'BDAECCEABDEACDBAEBDC',
    questions: [
      {
        q: 'Complete com um fato único e concluído: “Ayer, en la boda de mis tíos, mi abuelo ___ una sola canción”.',
        right: ['cantó', 'Aconteceu uma vez e acabou: indefinido, na forma de “él”.'],
        wrong: [
          ['cantaron', 'Os tios são dois, mas quem cantou foi o avô.'],
          ['cantaba', 'O imperfeito mostraria um costume ou uma ação pela metade.'],
          ['cantaban', 'Quer dizer cantavam.'],
          ['canté', 'Essa é a forma de “yo”.'],
        ],
      },
      {
        text: [
          'Había una vez un sapo que quería volar. Se ató dos hojas a las patas, subió a la silla del alcalde y saltó. Voló tres segundos. «¿Qué se ve desde arriba?», le preguntaron las ranas. «Que abajo hay mucho barro», contestó.',
          source('Texto escrito para este livro.'),
        ],
        q: 'A que gênero pertence esse texto?',
        right: ['Cuento', 'É breve e, desde “Había una vez”, se apresenta como invenção.'],
        wrong: [
          [
            'Leyenda',
            'Ela também teria algo fantástico, contado como verdade num lugar conhecido.',
          ],
          ['Mito', 'Mitos têm bichos e saltos assim, mas narram uma origem sagrada.'],
          ['Novela', 'Um romance é longo e cruza várias tramas.'],
          ['Noticia', 'Ela informa um fato real, com data e lugar.'],
        ],
      },
      {
        q: 'Na festa, você quer o suco de uva numa taça, daquelas de pé comprido. Como pede ao garçom?',
        right: ['En una copa', '“Copa” é a nossa taça.'],
        wrong: [
          ['En una taza', 'Falso amigo: o suco viria numa xícara.'],
          ['En un vaso', 'Esse é o copo comum.'],
          ['En una botella', 'Você receberia uma garrafa.'],
          ['En una jarra', 'É a jarra, de onde se serve a mesa toda.'],
        ],
      },
      {
        q: 'Complete: “En España hay muchos platos con arroz. ___, la paella”.',
        right: ['Por ejemplo', 'A paella é um caso entre os muitos pratos.'],
        wrong: [
          ['Sin embargo', 'Ela confirma a primeira frase, sem se opor.'],
          ['Por eso', 'Não é resultado do que foi dito.'],
          ['Además', 'Ela já faz parte do grupo, e nada se soma.'],
          ['En cambio', 'Não há dois lados em comparação.'],
        ],
      },
      {
        text: [
          'El lunes, Tadeo hizo algo raro después de comer. Su madre miró la cocina, miró el calendario y llamó a la abuela. «También Tadeo lavó los platos», le dijo. La abuela no contestó enseguida. Luego preguntó si había fiebre en la casa.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O que a frase da mãe deixa pressuposto?',
        right: [
          'Outra pessoa lavou pratos',
          '“También Tadeo” o junta a alguém que já tinha lavado.',
        ],
        wrong: [
          ['Ela esperava por isso', 'Pode ser, mas a espera viria marcada com “por fin”.'],
          [
            'Ele já tinha feito isso',
            'A repetição pediria “otra vez”, e “raro” quer dizer estranho: não era costume.',
          ],
          ['Ninguém mais ajudou', 'Essa é a ideia de “solo Tadeo”.'],
          ['Ele parou de ajudar', 'O que deixou de acontecer se marca com “ya no”.'],
        ],
      },
      {
        q: 'O feirante respondeu: “Con un cuchillo, y sin la cáscara”. Como começava a pergunta “¿___ se corta esta fruta?”',
        right: ['Cómo', 'A resposta ensina um modo: com faca, sem a casca.'],
        wrong: [
          ['Dónde', 'Nenhum lugar foi citado.'],
          ['Cuándo', 'Ele não falou de hora nem de época.'],
          ['Por qué', 'Não veio motivo algum.'],
          ['Cuánto', 'A resposta não tem quantidade.'],
        ],
      },
      {
        q: 'O óleo está quase no fim. Complete: “Queda ___ aceite”.',
        right: ['poco', '“Aceite” é masculino e incontável.'],
        wrong: [
          ['poca', 'É a forma para “sal” ou “leche”.'],
          ['pocos', 'Vai com o que se conta, como “limones”.'],
          ['pocas', 'Combinaria com “botellas”.'],
          ['unos', 'Pede um substantivo no plural.'],
        ],
      },
      {
        q: 'O pão da cidade é bom, mas o do povoado é ainda mais gostoso. Complete: “El pan del pueblo es ___ que el de la ciudad”.',
        right: ['mejor', 'É o comparativo de “bueno”.'],
        wrong: [
          ['mayor', 'Compara idade ou tamanho, e a conversa é sobre sabor.'],
          ['menor', 'Diria que ele é mais novo ou mais miúdo.'],
          ['peor', 'É o comparativo de “malo”.'],
          ['más', 'Sozinho, fica faltando o adjetivo.'],
        ],
      },
      {
        q: 'No mercado, você quer o arroz que já vem embalado num saco fechado. Complete: “Un ___ de arroz, por favor”.',
        right: ['paquete', 'É o pacote, que permite contar o incontável.'],
        wrong: [
          ['vaso', 'Viria só um copo de arroz.'],
          ['litro', 'Mede líquidos, como leite ou óleo.'],
          ['trozo', 'É o pedaço que se corta de um queijo.'],
          ['puñado', 'É o punhado, o que cabe na mão.'],
        ],
      },
      {
        q: 'Em “Si oyes un llanto junto al río, cierra la puerta”, o que a parte “cierra la puerta” expressa?',
        right: ['Um conselho', 'O verbo está no imperativo: feche.'],
        wrong: [
          ['Uma previsão', 'Prever seria dizer “cerrarás”.'],
          ['Uma condição', 'Ela está no trecho que abre com “si”.'],
          ['Uma lembrança', 'Nenhum verbo está no passado.'],
          ['Uma descrição', 'A frase não diz como a porta é.'],
        ],
      },
      {
        q: 'Que pronome completa “Hice dos tortillas y ___ llevé a la fiesta”?',
        right: ['las', 'Retoma “dos tortillas”, feminino plural.'],
        wrong: [
          ['la', 'Valeria para uma tortilla só.'],
          ['los', 'É masculino, como “los churros”.'],
          ['lo', 'Retomaria “un pastel”.'],
          ['le', 'Indica a pessoa que recebe algo.'],
        ],
      },
      {
        text: [
          'Para ir a la isla hay dos barcos. El blanco sale a las ocho y llega a las diez; el azul sale a las nueve y llega a las once. En los dos hay café. El billete del blanco cuesta cuarenta pesos. El del azul, veinticinco.',
          source('Aviso de porto, inventado para este livro.'),
        ],
        q: 'Complete de acordo com o aviso: “El barco azul es ___ el blanco”.',
        right: ['menos caro que', 'São vinte e cinco pesos contra quarenta.'],
        wrong: [
          ['más caro que', 'O bilhete de quarenta pesos é o do barco branco.'],
          ['tan caro como', 'No tempo de viagem eles empatam; no preço, não.'],
          ['más rápido que', 'Ele chega às onze, mas saiu às nove: duas horas, como o outro.'],
          ['menos rápido que', 'Chega mais tarde porque sai mais tarde. A viagem dura o mesmo.'],
        ],
      },
      {
        q: 'Sabendo que “coser” é costurar, o que significa “recoser”?',
        right: ['Repetir a costura', 'O prefixo re- indica de novo.'],
        wrong: [
          ['Desmanchar a costura', 'Inverter a ação é com des-: “descoser”.'],
          ['Preparar a costura', 'A ideia de antes pertence a pre-.'],
          ['Vender a costura', 'Comércio se indica com o sufixo -ería.'],
          ['Diminuir a costura', 'O pequeno se marca com -ito.'],
        ],
      },
      {
        text: [
          'Son las doce de la noche. Los tíos cuentan por tercera vez su viaje a Cusco. Don Ernesto guarda los vasos, apaga la luz del patio y bosteza.',
          '—Mañana me levanto a las cinco —dice.',
          '—¡Qué trabajador! —contesta el tío, y se sirve más té.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que don Ernesto quer dar a entender?',
        right: [
          'Que a visita pode terminar',
          'A hora, a luz apagada e o bocejo dão o recado, que o tio não pega.',
        ],
        wrong: [
          ['Que o trabalho o orgulha', 'Foi assim que o tio entendeu, só pelas palavras.'],
          [
            'Que a viagem o interessa',
            'É a terceira vez que ele ouve a história, e está bocejando.',
          ],
          ['Que a bebida acabou', 'Ele guarda os copos, mas o tio ainda acha chá para se servir.'],
          ['Que a casa é barulhenta', 'Ninguém fala de barulho, e ele apaga a luz, não o som.'],
        ],
      },
      {
        q: 'Complete: “¿Conoces ___ leyenda de los pueblos andinos?”',
        right: ['alguna', '“Leyenda” é feminina, e no feminino nada se corta.'],
        wrong: [
          ['algún', 'A apócope é para o masculino: “algún mito”.'],
          ['alguno', 'Inteiro, só aparece sem o substantivo.'],
          ['algunos', 'A concordância é com “leyenda”, e não com “pueblos”.'],
          ['algunas', 'Pediria “leyendas”.'],
        ],
      },
      {
        text: [
          'Esta semana leemos a un autor del sur de España. Llevó a sus versos la guitarra y el cante, y escribió obras de teatro con bodas, secretos y madres muy severas. El viernes, en el patio, dos alumnos leerán sus poemas y una bailaora bailará.',
          source('Cartaz de biblioteca, inventado para este livro.'),
        ],
        q: 'Que autor o cartaz anuncia?',
        right: ['García Lorca', 'Andaluzia, flamenco, poesia e teatro: tudo aponta para ele.'],
        wrong: [
          ['García Márquez', 'O sobrenome engana. Esse era colombiano e criou Macondo.'],
          [
            'Miguel de Cervantes',
            'Também é espanhol, mas ficou conhecido por um romance, “Dom Quixote”.',
          ],
          ['Pablo Neruda', 'É poeta, e chileno.'],
          ['Vargas Llosa', 'O peruano é lembrado pelos romances.'],
        ],
      },
      {
        text: [
          'En casa de mi abuela se come a las tres. Primero hay sopa; luego, pescado. Nadie se levanta, porque en la nevera espera algo hecho con leche, huevos y mucho azúcar. El que deja verdura en el plato no lo prueba. Mi padre tiene cincuenta años y todavía obedece.',
          source('Lembrança escrita para este livro.'),
        ],
        q: 'O que espera na geladeira?',
        right: ['El postre', 'É o doce que fecha a refeição, aqui transformado em prêmio.'],
        wrong: [
          ['El desayuno', 'Leite e ovos lembram a manhã, mas já são três da tarde.'],
          ['La comida', 'O almoço está na mesa: sopa e peixe.'],
          ['La merienda', 'O lanche vem lá pelas seis, e ninguém vai esperar sentado até lá.'],
          ['La cena', 'O jantar fica para a noite.'],
        ],
      },
      {
        text: [
          'Zulema lee la lista: «Dos aceites, cinco harinas y tres cafés para el bar de la plaza». Su hermano sube a la escalera, baja las cosas y las pone en una caja. «El café no huele a nada», dice. «Claro», contesta ella, «todavía está cerrado».',
          source('Cena de armazém, escrita para este livro.'),
        ],
        q: 'O que são os “tres cafés” da lista?',
        right: [
          'Três pacotes',
          'Vêm fechados, da prateleira para a caixa: o número conta embalagens.',
        ],
        wrong: [
          ['Três xícaras', 'Seria assim no balcão do bar. No armazém, ninguém serve a bebida.'],
          ['Três variedades', 'Um produtor falaria assim dos cafés que planta.'],
          ['Três colheradas', 'Elas seriam “cucharadas”, e não viajam numa caixa.'],
          ['Três garrafas', 'Servem para o óleo da mesma lista.'],
        ],
      },
      {
        text: [
          'El taller de don Lisardo no abre esta semana. Están arreglando la calle y hay tanto polvo que no se puede dejar un motor abierto. La oficina, en cambio, sigue atendiendo por teléfono. Deje su nombre y su apellido, y tenga paciencia.',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Segundo o aviso, o que aconteceu?',
        right: [
          'A poeira fez a oficina fechar',
          '“Taller” é oficina, “polvo” é pó, e ele é a causa.',
        ],
        wrong: [
          [
            'A poeira fez o escritório fechar',
            'Escritório é “oficina”, que continua atendendo: “en cambio” opõe os dois.',
          ],
          [
            'A oficina fechada juntou poeira',
            'Causa e consequência estão trocadas: primeiro veio o pó.',
          ],
          ['O escritório fechado juntou poeira', 'Ele atende por telefone, e o pó vem da rua.'],
          ['A oficina mudou para outra rua', 'A rua está em obras, e a oficina só espera.'],
        ],
      },
      {
        q: 'A resposta foi: “Porque los dos tienen tres calles”. Complete a pergunta: “¿___ dices que mi pueblo es ___ pequeño como el tuyo?”',
        right: ['Por qué, tan', '“Por qué” pede o motivo, e “tan” faz par com “como”.'],
        wrong: [
          ['Por qué, más', '“Más” exigiria “que”.'],
          ['Cuándo, más', 'A resposta não traz tempo, e “más” não fecha com “como”.'],
          ['Cuándo, tan', 'A comparação serve, mas a resposta dá um motivo.'],
          ['Cuál, más', 'Não há escolha a fazer nem superioridade.'],
        ],
      },
    ],
  },
});
