import { expect, test } from 'vitest';
import { bookProblems } from '../book/check.ts';
import { addresses, loadBook } from '../book/shelf.ts';

test.each(addresses)('%s is well written', async (address) => {
  const book = await loadBook(address);
  const problems = bookProblems(book)
    .filter((problem) => book.finished || !problem.missing)
    .map(({ where, what }) => `${where}: ${what}`);
  expect(problems).toEqual([]);
});
