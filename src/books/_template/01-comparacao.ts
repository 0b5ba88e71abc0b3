/*
 * Builds one small but complete model topic as a single literal and exports it for the book beside
 * it to place in a section. The block helpers run while the module loads, and their results sit in
 * the same arrays as plain paragraphs, in reading order. Reading, activity, open question and quiz
 * all turn on one idea, the step from comparison to metaphor, so the reasons given in the quiz
 * lean on what the reading has taught.
 */
import { callout, figure, gaps, source, topic, verse } from '#book/write.ts';

/**
 * The id c01 is repeated in the gaps call below and in the section that holds this topic in
 * book.ts, so a copied topic needs a new id in each of those places. In every quiz question the
 * right answer stands apart from the three wrong ones, and each is a pair of answer and reason.
 * The reasons quote their own stimulus: one names the second stanza of the poem, another the snow
 * and towers of the poster. Editing the poem or replacing 01-cartaz.svg therefore means rereading
 * every reason and the alt text.
 */
export default topic({
  // Begins the ids of its quiz and tabs: never change it once pupils have answered.
  id: 'c01',
  title: 'Comparação e metáfora',

  reading: [
    'Dona Nair aponta para a água e diz: “O rio é como uma estrada.” A palavra *como* avisa que ela pôs duas coisas lado a lado. Isso é uma **comparação**.',
    'O neto encurta: “O rio é a nossa estrada.” Sem o aviso, a frase vira **metáfora**.',
    figure('01-rio.svg', {
      alt: 'Uma canoa num rio que tem a faixa tracejada de uma estrada.',
      caption: 'Os dois levam a algum lugar.',
    }),
    callout('Não confunda', 'A **hipérbole** exagera. A **ironia** diz o contrário do que pensa.'),
  ],

  activities: [
    gaps('c01', {
      title: 'Qual é a figura?',
      items: [
        { text: '“Forte feito um touro” é uma ___.', answer: 'comparação', wrong: ['metáfora'] },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Crie uma metáfora para a sua escola.',
      hint: 'Comece por uma comparação e tire o “como”.',
    },
  ],

  quiz: {
    questions: [
      {
        q: 'Que figura há em “a friagem é uma visita sem hora”?',
        right: ['Metáfora', 'A friagem vira visita, sem palavra que avise.'],
        wrong: [
          ['Comparação', 'Faltaria um “como” ou um “feito” entre as duas.'],
          ['Hipérbole', 'A frase não aumenta o frio nem a demora.'],
          ['Ironia', 'Quem fala pensa mesmo o que diz.'],
        ],
      },
      {
        text: [
          verse(
            'Minha avó é um trapiche:',
            'barco sai, barco não chega,',
            'e ela fica, tábua firme,',
            'com a lamparina acesa.',
            '',
            'De manhã divide o peixe,',
            'conta casos de outro tempo,',
            'e, se olha, a casa inteira',
            'se aquieta sem um pedido.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'A metáfora que abre o poema apresenta a avó como alguém que',
        right: [
          'continua à espera dos que foram embora',
          'De um trapiche os barcos partem, e ele fica. A lamparina acesa ainda conta com a volta.',
        ],
        wrong: [
          [
            'guarda na memória a história da família',
            'Os casos de outro tempo vêm na segunda estrofe, já sem a imagem do trapiche.',
          ],
          [
            'põe ordem na casa sem levantar a voz',
            'O olhar que aquieta a casa é dito ao pé da letra, sem metáfora.',
          ],
          [
            'reparte com todos o pouco que tem',
            'O peixe dividido mostra o cuidado dela. O trapiche fala de partidas.',
          ],
        ],
      },
      {
        text: [
          figure('01-cartaz.svg', {
            alt: 'Cartaz “Para onde hoje?”: uma pessoa rema um livro aberto, entre uma montanha de neve e duas torres.',
          }),
          source('Cartaz feito para este livro.'),
        ],
        q: 'No cartaz, a metáfora visual apresenta a leitura como um modo de',
        right: [
          'conhecer o que está fora do alcance',
          'O livro virou canoa, e no horizonte há neve e torres que o rio dela não banha.',
        ],
        wrong: [
          [
            'descansar depois de um dia de trabalho',
            'A água está calma, mas quem lê segue remando, com a viagem pela frente.',
          ],
          [
            'juntar pessoas que vivem afastadas',
            'Há lugares distantes no desenho, e ninguém à espera em nenhum deles.',
          ],
          [
            'aprender a vencer as dificuldades',
            'O remo pede esforço, só que nada no desenho atrapalha o caminho.',
          ],
        ],
      },
    ],
  },

  curiosities: ['“Metáfora” vem de uma palavra grega que quer dizer transporte.'],
});
