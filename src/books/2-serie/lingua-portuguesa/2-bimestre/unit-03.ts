import type { Section } from '#book/write.ts';

export default {
  id: 't03',
  title: 'Uma frase dentro da outra',
  about: 'Motivos, obstáculos e uma vírgula que conta irmãos',
  topics: [],
} satisfies Section;
