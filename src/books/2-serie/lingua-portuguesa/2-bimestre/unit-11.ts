import type { Section } from '#book/write.ts';

export default {
  id: 't11',
  title: 'Publicar com o que se tem',
  about: 'Uma folha vira oito páginas, e um gosto vira motivo',
  group: 'Fazer e ocupar',
  topics: [],
} satisfies Section;
