import type { Section } from '#book/write.ts';

export default {
  id: 't05',
  title: 'O corpo e o verso falados',
  about: 'Três minutos, um sino e duas agulhas de tricô',
  group: 'Com a voz',
  topics: [],
} satisfies Section;
