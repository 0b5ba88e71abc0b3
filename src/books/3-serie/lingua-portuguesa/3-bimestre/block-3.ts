import type { Section } from '#book/write.ts';
// import t7 from './07-playlist-comentada.ts';
// import t8 from './08-de-quem-e-isso.ts';
// import t9 from './09-o-fim-inventado.ts';

export default {
  id: 'b3',
  title: 'Cultura Compartilhada',
  about: 'Dez músicas, uma capa sem dono e um fim inventado',
  topics: [
    // t7,
    // t8,
    // t9,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB3',
    label: 'Bloco III - Cultura Compartilhada',
    questions: [],
  },
} satisfies Section;
