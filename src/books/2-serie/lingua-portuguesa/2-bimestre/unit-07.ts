import type { Section } from '#book/write.ts';

export default {
  id: 't07',
  title: 'Perguntar e apresentar',
  about: 'A resposta boa começa na pergunta de quem ouviu',
  topics: [],
} satisfies Section;
