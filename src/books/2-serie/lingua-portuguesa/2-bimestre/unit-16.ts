import type { Section } from '#book/write.ts';

export default {
  id: 't16',
  title: 'Quem assina a opinião',
  about: 'O mesmo caso em quatro cantos do jornal',
  topics: [],
} satisfies Section;
