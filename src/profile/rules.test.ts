/*
 * Checks with tables of cases the level that each kind of page shows, and the percentage and style
 * of a score.
 */
import { expect, test } from 'vitest';
import { percentOf, scoreStyle, shownLevel } from './rules.ts';

test.each([
  [{ pontos: 3, nivel: 0 }, [1, 0, 0]],
  [{ pontos: 9, nivel: 1 }, [1, 1, 0]],
  [{ pontos: 10, nivel: null }, [1, 0, 0]],
  [{ pontos: 10, nivel: 1 }, [1, 1, 1]],
])('%j shows as %j on an account’s, a student’s and a public page', (standing, levels) => {
  const { account, student, public: anybody } = shownLevel;
  expect([account, student, anybody].map((rule) => rule(standing))).toEqual(levels);
});

// No questions give 0 instead of a division by zero; 119 of 200 is 59.5, rounded up into 'good'.
test.each([
  [0, 0, 0, 'low'],
  [59, 100, 59, 'low'],
  [119, 200, 60, 'good'],
  [3, 3, 100, 'perfect'],
])('%i of %i is %i percent, %s', (correct, total, percent, style) => {
  expect([percentOf({ correct, total }), scoreStyle(percent)]).toEqual([percent, style]);
});
