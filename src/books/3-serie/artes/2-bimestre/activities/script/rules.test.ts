/*
 * Checks how minutes are shared out in half minutes, including ties and steps too small for their
 * share.
 */
import { expect, test } from 'vitest';
import { minutesOf } from './rules.ts';

const five = [0.2, 0.3, 0.25, 0.15, 0.1];
const four = [0.2, 0.3, 0.25, 0.25];

// In the first row the halves due are 1.2, 1.8, 1.5, 0.9 and 0.6. Each step starts with one, and
// the sixth goes to the second step, which lacks 0.8. In the second row two are left: one goes to
// the second step, and the other to the third, which comes before its equal.
test.for<[number, number[], number[]]>([
  [3, five, [0.5, 1, 0.5, 0.5, 0.5]],
  [3, four, [0.5, 1, 1, 0.5]],
  [5, five, [1, 1.5, 1.5, 0.5, 0.5]],
  [10, five, [2, 3, 2.5, 1.5, 1]],
  // The smallest steps take their half minute from the largest.
  [2.5, [0.8, 0.05, 0.05, 0.05, 0.05], [0.5, 0.5, 0.5, 0.5, 0.5]],
  [4, [0.45, 0.4, 0.05, 0.05, 0.05], [1.5, 1, 0.5, 0.5, 0.5]],
])('%d minutes in %j: %j', ([whole, shares, minutes]) => {
  const steps = shares.map((share) => ({ share, text: '' }));
  expect(minutesOf(whole, steps)).toEqual(minutes);
});
