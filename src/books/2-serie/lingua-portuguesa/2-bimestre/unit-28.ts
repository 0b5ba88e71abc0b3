import type { Section } from '#book/write.ts';

export default {
  id: 't28',
  title: 'Comparar e fechar',
  about: 'A mesma chuva em três séculos, e uma noite de final',
  topics: [],
} satisfies Section;
