import { expect, test } from 'vitest';
import { readAllRows } from './all-rows.ts';

const numbers = (count: number) => Array.from({ length: count }, (_, n) => n);

const table = (size: number, failsFrom = Infinity) => ({
  range: async (from: number, to: number) =>
    from >= failsFrom
      ? { data: null, error: { message: 'sem rede' } }
      : { data: numbers(size).slice(from, Math.min(to + 1, from + 1000)), error: null },
});

// With 2345 rows and at most 1200, the second request asks only for rows 1000 to 1199.
test.each([
  [0, Infinity, 0],
  [1000, Infinity, 1000],
  [2345, Infinity, 2345],
  [2345, 1200, 1200],
])('of %i rows, at most %d: %i, each once', async (size, most, expected) => {
  expect(await readAllRows(() => table(size), most)).toEqual(numbers(expected));
});

test('a later page that fails fails the whole read', async () => {
  await expect(readAllRows(() => table(2345, 1000))).rejects.toThrow('sem rede');
});
