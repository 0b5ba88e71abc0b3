import type { Section } from '#book/write.ts';
// import t21 from './21-livro-e-filme.ts';
// import t22 from './22-do-diario-ao-blog.ts';
// import t23 from './23-um-texto-que-anda.ts';

export default {
  id: 'b8',
  title: 'Produzir e Circular Textos',
  about: 'Do filme ao caderno, do caderno à praça',
  topics: [
    // t21,
    // t22,
    // t23,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB8',
    label: 'Bloco VIII - Produzir e Circular Textos',
    questions: [],
  },
} satisfies Section;
