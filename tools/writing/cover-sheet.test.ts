/*
 * Deals one sheet from a real book, then checks its order, its right letters, the choice of rows
 * and the scoring against that book.
 */
import { expect, test } from 'vitest';
import arts from '../../src/books/1-serie/artes/1-bimestre/book.ts';
import { coverSheet, hits, only } from './cover-sheet.ts';

const rows = coverSheet(arts);

test('the sheet begins with a question of every quiz, and knows each right option', () => {
  expect(new Set(rows.map(({ right }) => right)).size).toBe(5);
  expect(new Set(rows.slice(0, 10).map(({ place }) => place.split('.')[0])).size).toBe(10);
  const [row] = only(rows, ['b1.2']);
  // Places count from 1, so b1.2 is the question at index 1.
  const written = arts.sections[0]!.topics[0]!.quiz!.questions[1]!;
  expect(row!.options['ABCDE'.indexOf(row!.right)]).toBe(written.right[0]);
});

test('a part of the sheet is scored by its own numbers, and only when it is whole', () => {
  const part = only(rows, ['2-3', '9']);
  const [first, second, third] = part.map(({ right }) => right);
  // Question 3 gets a wrong letter on purpose, while the separators and the small letter show how
  // loosely answers may be written.
  const answers = `2${first} 3) ${second === 'A' ? 'B' : 'A'}\n9-${third!.toLowerCase()}`;
  expect(hits(part, answers).map(({ number }) => number)).toEqual([2, 9]);
  expect(() => hits(part, '2A 3A')).toThrow('No answer for 9.');
});
