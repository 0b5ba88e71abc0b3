/*
 * Holds the level helpers to the limits of their table: odd stored values, both ends of the scale,
 * and points that don't agree with the stored level.
 */
import { expect, test } from 'vitest';
import { getNivelInfo, getNivelProgress, getNivelProxTxt, getNivelStars } from './levels.ts';

test('a level is read from whatever a row holds', () => {
  // "3.7" is cut to 3, 9 is held to the highest level, and -1, blank and null all fall to the
  // lowest.
  expect([2, '2', '3.7', 9, -1, '', null].map((level) => getNivelInfo(level).nome)).toEqual([
    'Camponês',
    'Camponês',
    'Gladiador',
    'Mago Supremo',
    'Novato',
    'Novato',
    'Novato',
  ]);
  expect([0, 3, 7].map(getNivelStars)).toEqual(['☆☆☆☆☆', '★★★☆☆', '★★★★★']);
});

// At level 4, 499 points are 199 of 200 steps: 99.5 rounds to 100 percent though one point is
// still missing.
test.each([
  [0, 5, 50, '5 pts para Aprendiz'],
  [1, 50, 100, 'pronto para subir!'],
  [2, 40, 0, '160 pts para Gladiador'],
  [4, 498, 99, '2 pts para Mago Supremo'],
  [4, 499, 100, '1 pts para Mago Supremo'],
  [5, 0, 100, '⚜ NÍVEL MÁXIMO ⚜'],
])('level %i with %i points: %i%%, "%s"', (level, points, percent, text) => {
  expect(getNivelProgress(level, points)).toBe(percent);
  expect(getNivelProxTxt(level, points)).toBe(text);
});
