import type { Section } from '#book/write.ts';

export default {
  id: 't17',
  title: 'Rir de quem?',
  about: 'O que é preciso saber para achar graça',
  topics: [],
} satisfies Section;
