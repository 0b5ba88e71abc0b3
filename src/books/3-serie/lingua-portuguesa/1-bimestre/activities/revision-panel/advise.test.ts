/*
 * Checks which of the three pieces of advice a set of ratings gets, by its opening words alone, so
 * the rest can be reworded freely.
 */
import { expect, it } from 'vitest';
import { advice, type Rating } from './advise.ts';

// The fourth row holds the subtle case: four secure axes do not earn the good panorama while one
// is fragile.
it.each<[string, Rating[]]>([
  ['Você já tem base', ['frágil', '', '', '', '']],
  ['Priorize', ['frágil', 'frágil', 'seguro', 'seguro', 'seguro']],
  ['Panorama bom', ['seguro', 'seguro', 'seguro', '', '']],
  ['Você já tem base', ['seguro', 'seguro', 'seguro', 'seguro', 'frágil']],
  ['Panorama bom', ['seguro', 'seguro', 'seguro', 'medio', 'medio']],
])('says "%s…" to %j', (opening, rated) => {
  expect(advice(rated).startsWith(opening)).toBe(true);
});
