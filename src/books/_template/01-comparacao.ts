import { callout, figure, gaps, topic } from '#book/write.ts';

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
    key: 'C',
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
    ],
  },

  curiosities: ['“Metáfora” vem de uma palavra grega que quer dizer transporte.'],
});
