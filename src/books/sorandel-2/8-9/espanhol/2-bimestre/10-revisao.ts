import { accordion, heading, savedResults, topic } from '#book/write.ts';

export default topic({
  id: 't10',
  title: 'Revisão e simulado',
  tabLabels: { text: '📖 Revisão', quiz: '🏆 Simulado' },
  reading: [
    'Cada bolinha acende quando você salva o quiz de um tópico. Falta alguma? Passe por lá antes do simulado.',
    savedResults('dots', ['T1', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'T8', 'T9']),
    heading('O bimestre em nove gavetas'),
    'Antes de abrir cada uma, tente dizer o que há dentro.',
    accordion({
      '📖 1. Histórias em espanhol': [
        'O **imperfeito** pinta o fundo: [[cantaba|cantava]], [[tenía|tinha]]. O **indefinido** conta o que aconteceu: [[cantó|cantou]], [[tuvo|teve]].',
        '*Cuento* é conto; *novela*, romance. Cervantes e Lorca são espanhóis. Mistral e Neruda (Chile), García Márquez (Colômbia) e Vargas Llosa (Peru) ganharam o Nobel.',
      ],
      '🦅 2. Lendas e mitos': [
        'O conto se assume inventado. A **lenda** prende o fantástico a um lugar. O **mito** narra uma origem sagrada.',
        'Na condição real, *si* leva o presente: [[Si vienes, te lo contaré.|Se você vier, eu lhe contarei.]]',
      ],
      '🔍 3. Ler sem dicionário': [
        '**Cognatos** ajudam; **falsos amigos** enganam: [[oficina|escritório]], [[taller|oficina]], [[vaso|copo]], [[taza|xícara]], [[cena|jantar]].',
        'Desmonte as palavras em prefixo, raiz e sufixo, ache as palavras-chave e confira tudo no contexto.',
      ],
      '🌍 4. A costura do texto': [
        '[[además|além disso]] soma, [[sin embargo|no entanto]] opõe, [[ya que|já que]] dá a causa, [[por eso|por isso]] dá o resultado, [[luego|depois]] ordena.',
        'Conectores e pronomes fazem a **coesão**. Ideias que combinam fazem a **coerência**.',
      ],
      '💡 5. O que o texto não diz': [
        '**Inferir** é somar pistas ao que você já sabe. Sem pista, é palpite.',
        'O **pressuposto** mora numa palavra: [[todavía|ainda]], [[ya no|não mais]], [[otra vez|de novo]]. O **subentendido** depende da situação.',
      ],
      '🛒 6. Casa, rua e mesa': [
        'Num *piso* há [[salón|sala de estar]], [[comedor|sala de jantar]], [[cocina|cozinha]], [[dormitorio|quarto]] e [[baño|banheiro]]. *Hay* apresenta; *está* localiza.',
        'As refeições, em ordem: *desayuno, comida, merienda, cena*. O doce é o [[postre|sobremesa]].',
      ],
      '📦 7. Contar ou medir?': [
        'Os **contáveis** aceitam número: *dos huevos*. Os **incontáveis** pedem medida: *dos vasos de leche*.',
        '*Mucho, poco* e *demasiado* concordam com o substantivo. Lembre-se de *la leche, la sal, la miel*.',
      ],
      '❓ 8. Quem pergunta chega lá': [
        'Os **interrogativos** têm acento, mesmo na pergunta indireta. *Qué* define; *cuál* escolhe. *Por qué* pergunta; *porque* responde.',
        'Antes de masculino singular: *un, algún, ningún*.',
      ],
      '🏘️ 9. Campo e cidade': [
        'Compare com *más… que*, *menos… que* e *tan… como*. Têm forma própria [[mejor|melhor]], [[peor|pior]], [[mayor|mais velho]] e [[menor|mais novo]].',
        'O **êxodo rural** esvaziou parte da Espanha, mas campo e cidade dependem um do outro.',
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
        q: 'A avó começa: “Había una vez un sapo que quería volar”. Todos sabem que é faz de conta, e em cinco minutos acaba. Que gênero é esse?',
        right: ['Cuento', 'É breve e se apresenta como invenção.'],
        wrong: [
          ['Leyenda', 'Ela seria contada como verdade, num lugar conhecido.'],
          ['Mito', 'Não há deuses nem origem sagrada.'],
          ['Novela', 'Um romance não cabe em cinco minutos.'],
          ['Noticia', 'Ela relata fatos reais.'],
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
        q: 'A mãe anuncia: “Por fin ordenaste tu cuarto”. O que ela deixa pressuposto?',
        right: ['Ela esperava por isso', '“Por fin” revela a demora.'],
        wrong: [
          ['Ela já viu isso antes', 'A repetição viria com “otra vez”.'],
          ['Mais alguém fez isso', 'Faltaria um “también”.'],
          ['Ninguém mais fez isso', 'Essa é a ideia de “solo”.'],
          ['Isso deixou de ocorrer', 'Ela teria dito “ya no”.'],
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
        q: 'As duas passagens custam o mesmo, mas o barco leva seis horas, e o ônibus, duas. Complete: “El barco es ___ el autobús”.',
        right: ['menos rápido que', 'Ele demora mais: é o comparativo de inferioridade.'],
        wrong: [
          ['más rápido que', 'Quem chega primeiro é o ônibus.'],
          ['tan rápido como', 'As viagens teriam de durar o mesmo tempo.'],
          ['menos caro que', 'No preço, os dois empatam.'],
          ['más caro que', 'O barco não custa mais; ele é “tan caro como” o ônibus.'],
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
        q: 'Tarde da noite, o dono da casa boceja e diz às visitas: “Mañana me levanto a las cinco”. Como se chama o recado “vão embora”?',
        right: ['Subentendido', 'Ele nasce da situação, e o dono pode negá-lo.'],
        wrong: [
          ['Pressuposto', 'Teria de vir preso a uma palavra, como “todavía”.'],
          ['Dado explícito', 'Explícita é só a hora de acordar.'],
          ['Palpite', 'Há pistas de sobra: a hora e o bocejo.'],
          ['Contradição', 'O gesto e a fala combinam.'],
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
        q: 'Uma livraria anuncia: “Vuelva a Macondo con esta nueva edición”. De quem é o livro?',
        right: ['García Márquez', 'Macondo é o povoado de “Cem anos de solidão”.'],
        wrong: [
          ['Vargas Llosa', 'O romance dele que vimos se passa em Lima.'],
          ['Miguel de Cervantes', 'Seu fidalgo anda pela Espanha.'],
          ['García Lorca', 'A paisagem dele é a Andaluzia.'],
          ['Gabriela Mistral', 'Ela ficou conhecida pelos poemas.'],
        ],
      },
      {
        q: 'No hotel, um aviso diz: “Se sirve de 7 a 10 de la mañana”. De que ele fala?',
        right: ['Del desayuno', 'É o café da manhã.'],
        wrong: [
          ['De la cena', 'O jantar espanhol sai às nove ou dez da noite.'],
          ['De la comida', 'O almoço começa lá pelas duas.'],
          ['De la merienda', 'Esse lanche é da tarde.'],
          ['Del postre', 'O doce fecha o almoço ou o jantar.'],
        ],
      },
      {
        q: 'Num bar, o garçom grita para a cozinha: “¡Tres cafés para la mesa del fondo!”. O que está sendo contado?',
        right: ['As xícaras de café', 'No balcão, o incontável com número vira porção.'],
        wrong: [
          ['Os tipos de café', 'Seria o caso de um produtor que fala das variedades que planta.'],
          ['Os quilos de café', 'O peso teria de ser dito: “tres kilos de café”.'],
          ['As colheres de café', 'Colheradas são “cucharadas”.'],
          ['Os pacotes de café', 'Na mesa do bar, serve-se a bebida pronta.'],
        ],
      },
      {
        q: 'Leia: “Cerraron el taller, ya que había mucho polvo”. O que aconteceu?',
        right: [
          'A poeira fez a oficina fechar',
          '“Taller” é oficina, e “ya que” apresenta a causa.',
        ],
        wrong: [
          ['A poeira fez o escritório fechar', 'Escritório seria “oficina”.'],
          [
            'O escritório empoeirou por estar fechado',
            'O lugar é outro, e a causa está invertida.',
          ],
          ['A oficina empoeirou por estar fechada', 'Essa relação pediria “por eso”.'],
          ['O escritório fechou apesar da poeira', 'Não há contraste, nem escritório.'],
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
