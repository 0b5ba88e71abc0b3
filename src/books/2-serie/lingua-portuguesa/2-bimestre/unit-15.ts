import type { Section } from '#book/write.ts';

export default {
  id: 't15',
  title: 'Mudar de ideia em público',
  about: 'Uma proposta entra na assembleia e sai outra',
  group: 'Opinião em jogo',
  topics: [],
} satisfies Section;
