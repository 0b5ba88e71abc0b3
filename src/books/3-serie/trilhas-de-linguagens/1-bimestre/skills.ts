/*
 * Maps curriculum skill codes to short descriptions in plain Portuguese, each entry built by one
 * small helper, for book.ts to hand to book().
 */
import type { Skill } from '#book/book.ts';

/**
 * The Skill return type makes the compiler reject an entry whose label or desc doesn't fit, at
 * this one spot instead of in each entry.
 */
const skill = (label: string, desc: string): Skill => ({ label, desc });

/**
 * Each code is written twice, as the key and as the label, and nothing compares the two: when
 * adding or renaming a skill, change both. The object has no type annotation of its own, so its
 * type keeps the exact codes as property names.
 */
export const skills = {
  EM13LP05: skill(
    'EM13LP05',
    'Ver que posição um texto defende, com que argumentos a sustenta e como rebate os contrários, e tomar a sua.',
  ),
  EM13LP07: skill(
    'EM13LP07',
    'Achar, em um texto, as marcas de quem fala: o quanto tem certeza, o que aprova, o que manda fazer.',
  ),
  EM13LP17: skill(
    'EM13LP17',
    'Escrever roteiros de vídeos, programas em áudio, peças e histórias que usam várias mídias, sozinho ou em grupo.',
  ),
  EM13LP31: skill(
    'EM13LP31',
    'Ler com senso crítico textos de divulgação científica e conferir de onde vêm os dados antes de usá-los.',
  ),
  EM13LP36: skill(
    'EM13LP36',
    'Entender os interesses que movem a imprensa e as redes, e o que eles fazem com a informação que chega a você.',
  ),
  EM13LP45: skill(
    'EM13LP45',
    'Produzir notícias, vídeos, programas e postagens sobre o que importa à sua comunidade, com responsabilidade.',
  ),
};
