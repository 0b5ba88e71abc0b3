import type { Section } from '#book/write.ts';
// import t28 from './28-o-ensaio.ts';
import t29 from './29-simulado-integrado.ts';
// import t30 from './30-a-ultima-sessao.ts';

export default {
  id: 'b10',
  title: 'Produção Final e Avaliação Bimestral',
  about: 'A última sexta-feira do cineclube',
  topics: [
    // t28,
    t29,
    // t30,
  ],

  curiosities: [],

  activities: [],

  quiz: {
    id: 'qzB10',
    label: 'Bloco X - Producao Final e Avaliacao Bimestral',
    questions: [],
  },
} satisfies Section;
