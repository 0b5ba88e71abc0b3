import type { Section } from '#book/write.ts';

export default {
  id: 't01',
  title: 'A frase por dentro',
  about: 'Quem mexe numa palavra mexe em todas',
  group: 'A frase por dentro',
  topics: [],
} satisfies Section;
