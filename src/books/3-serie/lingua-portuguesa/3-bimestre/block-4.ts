import type { Section } from '#book/write.ts';
// import t10 from './10-quem-disse-isso.ts';
// import t11 from './11-cronica-e-poema.ts';
// import t12 from './12-romance-e-literatura-marginal.ts';

export default {
  id: 'b4',
  title: 'Resumo, Resenha e Gêneros Literários',
  about: 'Quem disse o quê, e em que gênero',
  topics: [
    // t10,
    // t11,
    // t12,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB4',
    label: 'Bloco IV - Resumo, Resenha e Gêneros Literários',
    questions: [],
  },
} satisfies Section;
