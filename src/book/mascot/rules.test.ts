/*
 * Checks where a run of quick taps breaks off, and which tone an answer gets with and without the
 * sharp manner.
 */
import { expect, test } from 'vitest';
import { countTap, reactTo } from './rules.ts';

test('only quick taps add up', () => {
  const taps = [0, 599, 1198, 1798].reduce((run, now) => countTap(run, now), {
    count: 0,
    at: -1000,
  });
  // The last gap, 1798 - 1198, is exactly 600 and no longer quick, so the count falls from 3 to 1.
  expect(taps.count).toBe(1);
  expect(countTap(taps, 1900).count).toBe(2);
});

test.each([
  [{ right: true, correct: 1, answered: 1 }, true, 'correct'],
  [{ right: false, correct: 0, answered: 1 }, true, 'wrong'],
  [{ right: false, correct: 0, answered: 3 }, true, 'acid'],
  [{ right: false, correct: 0, answered: 3 }, false, 'wrong'],
  [{ right: false, correct: 2, answered: 5 }, true, 'wrong'],
])('%o, sharp %s: %s', (answer, sharp, tone) => {
  expect(reactTo(answer, sharp).tone).toBe(tone);
});
