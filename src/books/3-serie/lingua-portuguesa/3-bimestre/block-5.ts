import type { Section } from '#book/write.ts';
// import t13 from './13-pepetela.ts';
// import t14 from './14-adichie.ts';
// import t15 from './15-potiguara-e-goncalves.ts';

export default {
  id: 'b5',
  title: 'Literatura Comparada: Vozes do Mundo',
  about: 'De Luanda a Lagos, com volta pelo Brasil',
  topics: [
    // t13,
    // t14,
    // t15,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB5',
    label: 'Bloco V - Literatura Comparada: Vozes do Mundo',
    questions: [],
  },
} satisfies Section;
