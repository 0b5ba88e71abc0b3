import type { Section } from '#book/write.ts';

export default {
  id: 't19',
  title: 'O Brasil contado',
  about: 'De quem era a voz, e de quem era a terra',
  group: 'Os livros e quem os lê',
  topics: [],
} satisfies Section;
