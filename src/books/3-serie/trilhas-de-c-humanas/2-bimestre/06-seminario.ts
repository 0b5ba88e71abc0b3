/*
 * Builds one textbook topic that coaches a group through preparing and giving a seminar, from
 * drawing a theme to the last rehearsal. Everything is data: importing the module runs the helper
 * calls, innermost first, and their results land in one object handed to `topic`, whose return
 * value is the default export. The reading moves from theme to claim, then to timing, sources and
 * audience questions, and the activities turn the same stages into practice. The theme draw, the
 * checklist and the rehearsal come from neighbouring modules, while the other building blocks come
 * from the shared writing module. No state is kept here.
 */
import { choice, figure, heading, source, steps, table, topic } from '#book/write.ts';
import { themeDraw } from './activities/theme-draw/record.ts';
import { rehearsal, stepsOf } from './pieces.ts';

/**
 * Array order is the order of the lesson, so `source` must stay right after the scene it credits.
 * In `choice`, `answer` is a zero-based position in `options`: the river sentence has 1, which is
 * 'Afirmação', so swapping the two options would turn all four answers wrong. The figure's `alt`
 * has to add up to the eight minutes in its heading: 1 + 2 + 2 + 1 + 2 = 8. The id 'seminario' is
 * given to the topic, the choice and the checklist alike, so a rename touches three places.
 * `rehearsal` is passed as a ready value, unlike its neighbours, which are called here with their
 * own content.
 */
export default topic({
  id: 'seminario',
  title: 'Seminário: uma aula dada por vocês',
  skills: ['CHSOA2C2', 'CHSOA2C3'],

  reading: [
    'No primeiro ensaio, Ludovico segurou o cartaz com as duas mãos, olhou para a última carteira, respirou fundo e começou:',
    '— Bom dia. Nosso tema é a história do voto. O voto é muito importante. Ele existe há muito tempo.',
    '— E aí? — perguntou alguém do fundo.',
    'Ludovico olhou para o cartaz. O cartaz também não sabia. O ensaio tinha dois minutos, e o assunto já acabara.',
    source('Cena escrita para este livro.'),
    'Você conhece as partes de um seminário desde a 1ª série. Agora a aula é sua. Pense nela como uma sessão da Câmara: há uma pauta, há a vez de cada um e há gente na sala que pode discordar.',

    heading('Do tema à afirmação'),
    '“História do voto” é um **tema**. Dele ninguém duvida, e ninguém se lembra no dia seguinte. Uma **afirmação** cabe numa frase, pede prova e deixa alguém perguntar “será?”. Compare:',
    table(
      ['Tema', 'Afirmação'],
      ['História do voto', 'Em 1881, uma reforma com cara de avanço esvaziou a fila.'],
      ['Eleições', 'A contagem é mais segura quando os fiscais não se gostam.'],
      ['Desigualdade', 'Duas famílias podem se afastar sem que ninguém faça nada de errado.'],
    ),

    heading('Oito minutos, uma pauta'),
    figure('06-pauta.svg', {
      alt: 'Oito minutos divididos em cinco partes: afirmação, um minuto; primeira razão, dois; segunda razão, dois; a dúvida “será?”, um; perguntas, dois.',
      caption: 'O minuto do “será?” é de quem discorda. Dê a ele uma boa frase.',
    }),
    'Não cortem o texto em quatro para cada um decorar um pedaço. Repartam as **razões**: uma pessoa cuida de cada uma, com a sua prova, e todas sabem a afirmação. Depois façam o teste da cadeira vazia. Tirem alguém do ensaio. A aula continua de pé?',

    heading('Quem disse?'),
    'De uma **fonte** se quer saber quem fala, de quando é e como essa pessoa soube. Duas que copiaram da mesma contam como uma. Sem internet também se pesquisa: neste livro, na biblioteca, na Constituição, na memória de uma eleitora de oitenta anos. Digam a fonte em voz alta, dentro da frase: “Segundo o boletim colado na porta da escola…”.',

    heading('A voz do fundo'),
    'Ela vai voltar, e é o melhor momento da aula. Respondam em três passos:',
    steps(
      'Repita a pergunta com as suas palavras. Às vezes ela era outra.',
      'Conte o que você sabe e de onde tirou.',
      'Onde o seu saber termina, diga “não sei” e mostre por onde procuraria.',
    ),
    'Pode acontecer de a pergunta derrubar uma das suas razões. Agradeça e risque a razão no cartaz, diante de todos. A turma vai se lembrar desse risco por mais tempo que do resto.',
  ],

  activities: [
    themeDraw('tema', {
      title: 'Sorteie o tema do seminário',
      themes: [
        {
          emoji: '⚖️',
          name: 'Justiça social e desigualdades históricas',
          tip: 'Bom para quem gosta de fotografias antigas, nomes de rua e histórias de família.',
        },
        {
          emoji: '🗳️',
          name: 'História do voto no Brasil',
          tip: 'Bom para quem tem uma avó, um vizinho ou uma professora com vontade de contar.',
        },
        {
          emoji: '🔍',
          name: 'Eleições livres e regulares',
          tip: 'Bom para quem desconfia de tudo e não se assusta com uma conta de dividir.',
        },
        {
          emoji: '🛤️',
          name: 'Democracia formal e substancial',
          tip: 'Bom para quem repara em avisos, horários, filas e estradas.',
        },
        {
          emoji: '💬',
          name: 'Pluralismo político',
          tip: 'Bom para um grupo que já não concorda sobre onde se sentar.',
        },
      ],
    }),
    choice('seminario', {
      title: 'Alguém pode perguntar “será?”',
      instruction: 'Quais destas frases já dão uma aula, e quais ainda são só o assunto dela?',
      options: ['Tema', 'Afirmação'],
      items: [
        {
          text: 'A importância da água nas cidades.',
          answer: 0,
          why: 'Todo mundo concorda, e ninguém sabe o que vem depois.',
        },
        {
          text: 'O rio ensinou esta cidade a construir de costas para ele.',
          answer: 1,
          why: 'Dá para andar pelas ruas e conferir para que lado olham as janelas.',
        },
        {
          text: 'O futebol feminino no Brasil, de ontem a hoje.',
          answer: 0,
          why: 'O caminho é longo, e ainda não se sabe aonde ele chega.',
        },
        {
          text: 'Uma feira informa mais depressa que um jornal.',
          answer: 1,
          why: 'Alguém já quer discordar. É sinal de que a aula começou.',
        },
      ],
    }),
    stepsOf('seminario', 'Do sorteio ao aplauso', [
      'Temos um **tema** e sabemos por que ele interessa à turma.',
      'A **afirmação** cabe numa frase, e todos do grupo a dizem de cor.',
      'Cada **razão** tem uma pessoa e uma fonte.',
      'Escrevemos a melhor frase de quem **discorda** de nós.',
      'O cartaz tem poucas palavras, e elas se leem da última carteira.',
      'Ensaiamos com o **cronômetro** e com uma cadeira vazia.',
      'Um colega de outro grupo fez três perguntas difíceis.',
      'Combinamos quem abre, quem fecha e quem cuida da hora.',
    ]),
    rehearsal,
  ],

  questions: [
    {
      ask: 'Escreva três afirmações possíveis para o tema do seu grupo. Qual delas faria a turma levantar a mão?',
      hint: 'Com o tema “merenda”, alguém poderia escrever: “O melhor dia da merenda é o de quem cozinha sem pressa.” Há o que investigar e do que duvidar. Comece pelo que surpreendeu você na leitura, e não pelo que todo mundo já sabe.',
    },
    {
      ask: 'Que pergunta você mais teme ouvir no fim da apresentação? Prepare a resposta, inclusive a parte do “não sei”.',
      hint: 'Num seminário sobre abelhas, a pergunta temida era: “E se todas sumirem?” O grupo levou uma lista curta do que se sabe, uma do que se discute e o nome de um livro. Ninguém perguntou. A aula ficou melhor do mesmo jeito.',
    },
  ],

  curiosities: [
    '“Seminário” vem do latim e queria dizer viveiro de mudas. Se a sua ideia ainda está pequena, ela veio ao lugar certo. 🌱',
    'Pesquisas de opinião costumam pôr o medo de falar em público entre os mais comuns. A turma que olha para você sabe disso: também vai apresentar.',
  ],
});
