import type { Section } from '#book/write.ts';
// import t16 from './16-kafka-estrutura.ts';
// import t17 from './17-borges-estilo.ts';
// import t18 from './18-dialogismo.ts';

export default {
  id: 'b6',
  title: 'A Crítica Literária em Ação',
  about: 'Um inseto, uma memória e um livro escrito duas vezes',
  topics: [
    // t16,
    // t17,
    // t18,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB6',
    label: 'Bloco VI - A Crítica Literária em Ação',
    questions: [],
  },
} satisfies Section;
