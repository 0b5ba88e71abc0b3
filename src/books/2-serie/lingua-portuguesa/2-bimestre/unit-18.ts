import type { Section } from '#book/write.ts';

export default {
  id: 't18',
  title: 'Opinião na rede',
  about: 'Quatro passos antes do botão “publicar”',
  topics: [],
} satisfies Section;
