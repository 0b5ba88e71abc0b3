import type { Section } from '#book/write.ts';

export default {
  id: 't13',
  title: 'A rua escreve',
  about: 'Rimas, muros, placas e quem decidiu o nome',
  topics: [],
} satisfies Section;
