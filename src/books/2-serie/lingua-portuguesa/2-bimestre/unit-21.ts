import type { Section } from '#book/write.ts';

export default {
  id: 't21',
  title: 'Livros que conversam',
  about: 'Dois romancistas, um oceano e uma roda de cadeiras',
  topics: [],
} satisfies Section;
