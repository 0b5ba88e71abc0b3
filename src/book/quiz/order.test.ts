import { expect, test } from 'vitest';
import { balanced, inOrder, permutation, seeded } from './order.ts';

test('the mixed orders are the ones that pupils have stored answers for', () => {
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
