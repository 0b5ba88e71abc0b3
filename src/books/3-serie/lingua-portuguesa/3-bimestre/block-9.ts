import type { Section } from '#book/write.ts';
import t24 from './24-segundo-simulado.ts';
// import t25 from './25-o-jornal-na-prova.ts';
// import t26 from './26-estudar-e-lembrar.ts';
// import t27 from './27-duas-notas.ts';

export default {
  id: 'b9',
  title: 'Enem em Foco',
  about: 'Dez questões, uma página de jornal e duas notas',
  topics: [
    t24,
    // t25,
    // t26,
    // t27,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB9',
    label: 'Bloco IX - ENEM em Foco',
    questions: [],
  },
} satisfies Section;
