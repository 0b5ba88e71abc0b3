import type { Section } from '#book/write.ts';

export default {
  id: 't24',
  title: 'Escrever e reescrever',
  about: 'Um conto, uma crônica e muita coisa riscada',
  topics: [],
} satisfies Section;
