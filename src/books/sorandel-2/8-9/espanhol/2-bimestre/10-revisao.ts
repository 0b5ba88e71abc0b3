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
        q: 'Complete com um hábito do passado: “Cada verano, mis abuelos ___ en la plaza”.',
        right: ['cantaban', 'O que se repetia fica no imperfeito, aqui no plural.'],
        wrong: [
          ['cantaron', 'O indefinido apresenta o fato como concluído, sem a ideia de costume.'],
          ['cantaba', 'Os avós são dois.'],
          ['cantó', 'Uma pessoa cantou, uma vez.'],
          ['cantarán', 'Isso é futuro.'],
        ],
      },
      {
        q: 'Os moradores juram que, na ponte velha da cidade, uma noiva aparece à meia-noite. Como se classifica essa história?',
        right: [
          'Leyenda',
          'O fantástico está preso a um lugar conhecido e é contado como verdade.',
        ],
        wrong: [
          ['Mito', 'Não há deuses nem a origem de algo.'],
          ['Cuento', 'Ninguém jura que um conto aconteceu.'],
          ['Novela', 'Trata-se de um relato curto e oral.'],
          ['Poema', 'O caso não vem em versos.'],
        ],
      },
      {
        q: 'O garçom pergunta em que você quer o café com leite, e você prefere a xícara. O que responde?',
        right: ['En una taza', '“Taza” é a xícara.'],
        wrong: [
          ['En un vaso', 'Viria num copo.'],
          ['En una copa', 'Essa é a taça.'],
          ['En una botella', 'Você receberia uma garrafa.'],
          ['En un plato', 'É o prato.'],
        ],
      },
      {
        q: 'Complete: “Estudié toda la semana. ___, saqué una nota muy baja”.',
        right: ['Sin embargo', 'O resultado contraria o esperado.'],
        wrong: [
          ['Por eso', 'Estudar não é o que baixa a nota.'],
          ['Además', 'As duas ideias não vão na mesma direção.'],
          ['Por ejemplo', 'A nota não ilustra o estudo.'],
          ['En primer lugar', 'A nota veio por último.'],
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
        q: 'O queijo da fazenda é bom, e o do mercado é ruim. Complete: “El de la granja es ___ que el del mercado”.',
        right: ['mejor', 'É o comparativo de “bueno”.'],
        wrong: [
          ['peor', 'O pior é o do mercado.'],
          ['mayor', 'Não se comparou idade nem tamanho.'],
          ['menor', 'Nada se disse do tamanho dos queijos.'],
          ['más', 'Sozinho, fica faltando o adjetivo.'],
        ],
      },
      {
        q: 'A receita leva só o tantinho de canela que cabe entre dois dedos. Como ela diz isso?',
        right: ['Una pizca de canela', 'É a pitada.'],
        wrong: [
          ['Una cucharada de canela', 'Uma colher cheia é bem mais.'],
          ['Una taza de canela', 'A xícara mede farinha ou leite.'],
          ['Un paquete de canela', 'Seria a embalagem inteira.'],
          ['Un kilo de canela', 'Daria para o ano todo.'],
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
        q: 'A passagem de barco custa 20, e a de ônibus custa 35. Complete: “El barco es ___ el autobús”.',
        right: ['menos caro que', 'O barco tem o preço mais baixo.'],
        wrong: [
          ['más caro que', 'Vinte é menos que trinta e cinco.'],
          ['tan caro como', 'Os preços teriam de ser iguais.'],
          ['menos barato que', 'Isso faria do barco o mais caro.'],
          ['tan barato como', 'Também afirma uma igualdade que não há.'],
        ],
      },
      {
        q: 'Sabendo que “coser” é costurar, o que significa “descoser”?',
        right: ['Desmanchar a costura', 'O prefixo des- inverte a ação.'],
        wrong: [
          ['Repetir a costura', 'Fazer de novo é com re-: “recoser”.'],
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
        q: 'Complete: “¿Tienes ___ libro de leyendas?”',
        right: ['algún', '“Libro” é masculino singular e provoca a apócope.'],
        wrong: [
          ['alguno', 'Inteiro, só aparece sem o substantivo.'],
          ['alguna', 'Combinaria com “leyenda”.'],
          ['algunos', 'Pediria “libros”.'],
          ['algunas', 'A concordância é com “libro”, e não com “leyendas”.'],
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
        q: 'O garçom grita para a cozinha: “¡Tres cafés para la mesa dos!”. O que está sendo contado?',
        right: ['As xícaras de café', 'Com número, o incontável vira porção.'],
        wrong: [
          ['Os tipos de café', 'Seria o caso numa loja que vende variedades.'],
          ['Os quilos de café', 'Ninguém serve isso numa mesa.'],
          ['As colheres de café', 'Colheradas são “cucharadas”.'],
          ['Os pacotes de café', 'Pacotes se compram no mercado.'],
        ],
      },
      {
        q: 'Leia: “El viaje fue largo; por eso, descansamos un rato”. O que se afirma sobre o descanso?',
        right: [
          'Foi breve e resultou da viagem',
          '“Un rato” é um momento, e “por eso” traz a consequência.',
        ],
        wrong: [
          ['Foi breve e motivou a viagem', 'A causa viria depois de “porque”.'],
          ['Foi longo e resultou da viagem', '“Largo”, comprido, refere-se à viagem.'],
          ['Foi longo e motivou a viagem', 'Tanto a duração quanto a relação estão trocadas.'],
          ['Foi longo e atrasou a viagem', 'O texto não fala de atraso.'],
        ],
      },
      {
        q: 'Complete a pergunta que pede uma escolha: “¿___ de los dos pueblos es ___ grande que el tuyo?”',
        right: ['Cuál, más', '“Cuál” escolhe, e “más” faz par com “que”.'],
        wrong: [
          ['Cuál, tan', '“Tan” exigiria “como”.'],
          ['Qué, más', 'Antes de “de los dos”, usa-se “cuál”.'],
          ['Qué, tan', 'Nenhuma das duas cabe nessa frase.'],
          ['Quién, menos', '“Quién” pergunta por pessoas.'],
        ],
      },
    ],
  },
});
