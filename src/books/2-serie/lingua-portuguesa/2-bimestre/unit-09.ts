import type { Section } from '#book/write.ts';

export default {
  id: 't09',
  title: 'Eu, em várias versões',
  about: 'A mesma pessoa em cinco linhas, e depois em três',
  group: 'Quem sou eu no papel',
  topics: [],
} satisfies Section;
