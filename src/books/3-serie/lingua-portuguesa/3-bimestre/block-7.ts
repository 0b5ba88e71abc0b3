import type { Section } from '#book/write.ts';
// import t19 from './19-fabrica-de-distratores.ts';
// import t20 from './20-redacao-no-relogio.ts';

export default {
  id: 'b7',
  title: 'Laboratório Enem I',
  about: 'Por dentro da questão e contra o relógio',
  topics: [
    // t19,
    // t20,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB7',
    label: 'Bloco VII - Laboratório ENEM I',
    questions: [],
  },
} satisfies Section;
