import { describe, expect, test } from 'vitest';
import { bookProblems } from '../book/check.ts';
import { shelf } from '../book/shelf.ts';

describe.each(shelf)('$book.address', ({ book, folder }) => {
  test('is well written', () => {
    const problems = bookProblems(book, folder)
      .filter((problem) => book.finished || !problem.missing)
      .map(({ where, what }) => `${where}: ${what}`);
    expect(problems).toEqual([]);
  });
});
