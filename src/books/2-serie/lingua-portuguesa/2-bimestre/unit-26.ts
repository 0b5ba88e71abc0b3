import type { Section } from '#book/write.ts';

export default {
  id: 't26',
  title: 'Antes de 1922',
  about: 'Três autores que o salão não quis ouvir',
  topics: [],
} satisfies Section;
