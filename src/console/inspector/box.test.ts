/*
 * Checks the box arithmetic: one start box pulled by several grips, then a box made of a fraction,
 * NaN and Infinity.
 */
import { expect, test } from 'vitest';
import { clampBox, pull, type Grip } from './box.ts';

test.each<[Grip, number, number, number[]]>([
  ['move', -200, 5.5, [16, -180, 100, 80]],
  ['e', 15, 15, [10, 20, 115, 80]],
  ['nw', 15, 5, [15, 35, 85, 75]],
  // The right edge stays at 120.
  ['w', 500, 0, [10, 90, 30, 80]],
  ['se', -500, -500, [10, 20, 30, 30]],
])('pulled by %s', (grip, x, y, box) => {
  const start = { top: 10, left: 20, width: 100, height: 80 };
  // Object.values follows the order in which clampBox writes its keys: top, left, width, height.
  expect(Object.values(pull(start, grip, { x, y }))).toEqual(box);
});

test('a box is whole pixels, whatever was measured', () => {
  expect(clampBox({ top: -10.5, left: NaN, width: 12.4, height: Infinity })).toEqual({
    top: -10,
    left: 0,
    width: 30,
    height: 30,
  });
});
