/*
 * Teaches literary comparison through two narrators, one who writes alone and one who talks to a
 * visitor. The reading introduces them, tells what each understood too late, and then sets a
 * paragraph that merely lines the two novels up beside one that compares them. The picker looks at
 * the same pair through four lenses, whose texts come from the local lens helper. Of the two
 * questions, the first takes the method to stories the reader chooses, and the second brings the
 * narrators together in a letter.
 */
import { figure, heading, picker, source, table, topic } from '#book/write.ts';

/**
 * Gives a lens its two lines, first what to look at and then what that shows about these two
 * books. Both parameters are strings but they are not interchangeable: looks continues its label
 * in lower case, while helps starts a sentence of its own. For 'Tema' the second line becomes
 * '**Como ajuda na comparação:** “Amor” aproxima mil romances…'. In all four calls helps speaks of
 * both novels, in keeping with the reading, where a comparison falls apart once one of the two is
 * covered.
 */
const lens = (looks: string, helps: string) => [
  `**O que observa:** ${looks}`,
  `**Como ajuda na comparação:** ${helps}`,
];

/**
 * The column order of the table matters. The paragraph after it has the reader cover Riobaldo with
 * a finger and says what happens 'À esquerda' and 'À direita', so swapped columns would turn the
 * test around. The figure has a similar tie: its caption speaks first of the man with paper, whom
 * the alt text places on the left. 'Vinte e dois anos' is 1956 minus 1934, and both years return
 * in the 'Contexto' lens, so a change of date has to reach the difference and the lens as well.
 */
export default topic({
  id: 'c27',
  title: 'Dois homens contam a própria vida',
  skills: ['EM13LP01'],

  reading: [
    'Paulo Honório quis um livro como quem quer um curral: distribuiu o serviço. Um amigo poria as vírgulas; o padre, a moral e o latim; um jornalista escreveria; e o nome na capa seria o dele, que pagava. O curral não ficou de pé. Então ele se sentou e escreveu sozinho, de noite, sobre a mulher que tinha perdido.',
    'Riobaldo não escreve. Agarra um visitante, avisa que ali as visitas duram três dias e fala.',
    'O primeiro é de *São Bernardo* (1934), de Graciliano Ramos. O segundo, de *Grande sertão: veredas* (1956), de Guimarães Rosa. Vinte e dois anos separam os livros. Junta-os um amor que só se entendeu tarde.',
    figure('27-duas-mesas.svg', {
      alt: 'Duas cenas à noite. À esquerda, um homem escreve sozinho a uma mesa, à luz de uma vela; do outro lado da mesa não há ninguém. À direita, um velho de barba fala com a mão erguida, e um homem de óculos, do outro lado da mesa, anota.',
      caption: 'Um tem papel, o outro tem visita. Qual deles está mais sozinho?',
    }),

    heading('O que cada um deixou passar'),
    'Paulo Honório calculou um casamento, porque a fazenda pedia herdeiro, e quem chegou foi Madalena, com opinião. Ele tratou a bondade dela como um vazamento no telhado.',
    'Riobaldo e Diadorim eram jagunços. Um dia, à beira de um rio, o amigo lhe mostrou um passarinho que anda sempre aos pares. Riobaldo nunca tinha olhado um bicho à toa, só porque era bonito. Aprendeu ali. E passou anos dando outros nomes ao que sentia.',

    heading('Emprestar a pergunta'),
    'A **literatura comparada** não mede quem escreve melhor. Ela faz a um livro a pergunta que o outro ensinou. Riobaldo tem quem o escute. Então, e Paulo Honório, quem o escuta? Ninguém: ele mandou em todos, e quem só obedece não conversa. Sem Riobaldo ao lado, talvez você não notasse o silêncio daquela sala.',
    'Agora, dois parágrafos sobre os mesmos romances:',
    table(
      ['Enfileira', 'Compara'],
      [
        'Paulo Honório é um fazendeiro que escreve sobre Madalena. Já Riobaldo é um ex-jagunço que fala de Diadorim. As duas obras são muito importantes.',
        'Os dois procuram, contando, a culpa que têm. Paulo Honório a encontra no que fez; Riobaldo, no que não disse. Por isso um escreve seco, como quem confessa, e o outro dá voltas, como quem ainda espera ser desmentido.',
      ],
    ),
    source('Parágrafos escritos para este livro.'),
    'Cubra Riobaldo com o dedo. À esquerda, o que sobra continua de pé. À direita, desaba. É um bom teste: numa comparação de verdade, nenhum dos dois consegue sair da frase sozinho.',
  ],

  activities: [
    picker('c27', {
      title: 'Quatro lentes para dois livros',
      instruction: 'Escolha uma lente e olhe os dois narradores por ela.',
      firstOpen: false,
      items: [
        {
          emoji: '🧠',
          title: 'Tema',
          text: lens(
            'a questão que o livro remói, e que nem sempre está na contracapa.',
            '“Amor” aproxima mil romances. “Entender tarde demais” aproxima estes dois.',
          ),
        },
        {
          emoji: '🎭',
          title: 'Personagem',
          text: lens(
            'o que alguém quer, o que teme e o que não percebe em si.',
            'Paulo Honório quer ser dono. Riobaldo não se atreve a querer. São erros contrários, e levam à mesma mesa.',
          ),
        },
        {
          emoji: '🔤',
          title: 'Linguagem',
          text: lens(
            'o tamanho das frases, a escolha das palavras, o jeito de hesitar.',
            'Graciliano corta até o osso, Rosa inventa mais um caminho. Repare em qual dos narradores tem medo de chegar ao ponto final.',
          ),
        },
        {
          emoji: '🌍',
          title: 'Contexto',
          text: lens(
            'o tempo e o lugar da história, e também os de quem a escreveu.',
            'Em 1934, o romance brasileiro perguntava de quem era a terra. Em 1956, Rosa usou outra terra para perguntar de quem é uma escolha.',
          ),
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha duas histórias que você conhece bem, de livro, filme ou novela. Que pergunta a primeira ensina a fazer à segunda?',
      hint: 'Uma menina comparou um filme de assalto e um conto de fadas. No filme, todos sabiam a hora exata. Ela perguntou ao conto: e aqui, quem sabe as horas? Só a madrasta. Procure na primeira história uma coisa que sobra e veja se ela falta na outra.',
    },
    {
      ask: 'Paulo Honório recebe uma carta de Riobaldo, que ouviu falar do livro dele. Escreva as cinco primeiras linhas.',
      hint: 'Um pescador velho escreveu a um piloto aposentado: “Dizem que o senhor também voltava olhando para trás”. Ele não se apresentou: começou pelo que os dois tinham em comum. Qual seria esse começo aqui? Deixe Riobaldo dar voltas. Ele não sabe escrever curto.',
    },
  ],
});
