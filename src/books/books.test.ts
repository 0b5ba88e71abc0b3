import { describe, expect, test } from 'vitest';
import { bookProblems } from '../book/check.ts';
import { shelf } from '../book/shelf.ts';

describe.each(shelf)('$book.address', ({ book, figures }) => {
  test('is well written', () => {
    const problems = bookProblems(book, figures)
      .filter((problem) => book.finished || !problem.missing)
      .map(({ where, what }) => `${where}: ${what}`);
    expect(problems).toEqual([]);
  });
});
