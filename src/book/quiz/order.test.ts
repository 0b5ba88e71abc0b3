/*
 * Pins the option orders of `order.ts`: mixed and balanced ones against written-out results, dealt
 * ones by their properties, namely that the same names deal the same order, that no habit remains
 * and that the letters spread evenly.
 */
import { expect, test } from 'vitest';
import { balanced, dealt, habitOf, inOrder, permutation, printedKey, seeded } from './order.ts';

test('the mixed orders are the ones that pupils have stored answers for', () => {
  // Option count, seed, order. `seeded` takes quiz * 97 + index * 31 + 17 as seed, so 114 is the
  // first question of quiz 1 and 145 its second.
  const known: [number, number, number[]][] = [
    [4, 114, [0, 3, 2, 1]],
    [4, 145, [1, 3, 2, 0]],
    [4, 176, [2, 1, 0, 3]],
    [4, 211, [1, 0, 3, 2]],
    [5, 114, [1, 4, 2, 0, 3]],
    [5, 145, [0, 1, 2, 4, 3]],
    [5, 176, [4, 0, 1, 2, 3]],
    [5, 987, [4, 2, 3, 1, 0]],
  ];
  for (const [length, seed, order] of known) expect(permutation(length, seed)).toEqual(order);
});

test('a mixed question keeps each explanation with its option', () => {
  const item = { q: '?', opts: [...'abcde'], correct: 0, exps: [...'ABCDE'] };
  const { opts, correct, exps } = inOrder([item], 'q01', seeded)[0]!;
  expect(opts.join('')).toBe('becad');
  expect(exps.join('')).toBe('BECAD');
  expect(correct).toBe(3);
});

// The key starts quiz - 1 steps into the pattern, which wraps after 10 letters, or 11 when there
// are more than 10 questions: q19 starts at 18 % 11 = 7. An id without digits counts as quiz 1.
test.each([
  ['q01', 'DAEBCEDACB'],
  ['q03', 'EBCEDACBD'],
  ['q11', 'DAEBCEDAC'],
  ['q19', 'ACBEDAEBCED'],
  ['prova', 'DAEBCEDACBED'],
])('the balanced key of %s is %s, and the wrong options keep their order', (id, key) => {
  const item = { q: '?', opts: [...'aBcde'], correct: 1, exps: [...'aBcde'] };
  const printed = inOrder(
    [...key].map(() => item),
    id,
    balanced,
  );
  expect(printed.map(({ correct }) => 'ABCDE'[correct]).join('')).toBe(key);
  for (const { opts, exps, correct } of printed)
    expect([opts[correct], opts.join('').replace('B', ''), exps]).toEqual(['B', 'acde', opts]);
});

/** Questions of which the given letters are right. */
const answered = (key: string, options = 5) =>
  [...key].map((letter) => ({
    q: '?',
    opts: [...'ABCDE'].slice(0, options),
    correct: 'ABCDE'.indexOf(letter),
    exps: [],
  }));

// CBADCB stands in the alphabet read backwards, and B is right 6 times in 10. The last two are too
// small to judge: under five questions, or under four options.
test.each([
  ['ABCDEABCDE', 5, 'alphabet'],
  ['CBADCB', 4, 'alphabet'],
  ['BBABCBDBEB', 5, 'B is right'],
  ['DAEBC', 5, undefined],
  ['ABCD', 4, undefined],
  ['AAAAAA', 3, undefined],
])('the key %s of %i options: %s', (key, options, habit) => {
  const found = habitOf(answered(key, options));
  if (habit) expect(found).toContain(habit);
  else expect(found).toBeUndefined();
});

test('dealt options rest on the names of book and quiz, and no letter is favoured', () => {
  const deal = (quiz: number, book = '2-serie/artes') =>
    dealt(answered('AAAAAA', 4), `qz_c${quiz}`, book);
  expect(deal(1)).toEqual(deal(1));
  expect(printedKey(deal(1))).not.toBe(printedKey(deal(1, '3-serie/artes')));

  const quizzes = Array.from({ length: 100 }, (_, quiz) => deal(quiz));
  expect(quizzes.map(habitOf).filter(Boolean)).toEqual([]);
  // 600 letters in all, so each of the four must stand 121 to 179 times.
  const letters = quizzes.map(printedKey).join('');
  for (const letter of 'ABCD') {
    const share = (letters.split(letter).length - 1) / letters.length;
    expect(share).toBeGreaterThan(0.2);
    expect(share).toBeLessThan(0.3);
  }
});
