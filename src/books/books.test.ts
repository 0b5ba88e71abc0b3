/*
 * Checks the written content of the library rather than its code, running one test for each book
 * and each gallery and one across all the books together. The addresses are known on import, while
 * the books themselves are loaded inside the tests. Each test reduces its findings to a list and
 * expects that list to be empty, so a failure prints the findings themselves.
 */
import { expect, test } from 'vitest';
import { bookProblems } from '../book/check.ts';
import { describe } from '../book/files.ts';
import { galleries, loadGallery } from '../book/gallery.ts';
import { repeatedSentences } from '../book/repeats.ts';
import { addresses, loadBook, loadBooks } from '../book/shelf.ts';

// test.each registers a separate test for each address and puts it in the name through %s, so one
// bad book fails alone and the report says which.
test.each(addresses)('%s is well written', async (address) => {
  // Loading happens inside the test, so a book whose module throws makes its own test fail and
  // leaves the others running.
  const book = await loadBook(address);
  // A problem is kept if any of three things holds: the book is finished, it is the template, or
  // the problem is not a missing part. For an unfinished ordinary book a missing part gives false,
  // false, false and is dropped, while any other kind of problem still counts. Turning finished to
  // true therefore makes the same missing part fail the test. The map comes after the filter
  // because describe yields the text to report, and the filter needs the missing flag of the
  // problem itself.
  const problems = bookProblems(book)
    .filter((problem) => book.finished || address === '_template' || !problem.missing)
    .map((problem) => describe(book, problem));
  // Comparing with an empty array, not checking a length of 0, makes Vitest show the described
  // problems in the diff.
  expect(problems).toEqual([]);
});

// Galleries have their own addresses and loader, so they get their own test and do not pass
// through the rules for finished books above.
test.each(galleries)("the gallery's samples are well written: %s", async (address) => {
  // The same checker serves books and galleries, so a rule added to bookProblems applies to the
  // samples at once.
  const problems = bookProblems(await loadGallery(address));
  // Missing parts are dropped here whatever the finished flag says, because a gallery shows
  // samples and is not a whole book. What remains are the raw problems, without the describe step
  // used for books.
  expect(problems.filter(({ missing }) => !missing)).toEqual([]);
});

// This rule spans books, so it needs all of them loaded at once and cannot be a test.each case.
// What counts as long, and the limit of repetitions, are decided in repeatedSentences; only the
// test name states them here.
test('no long sentence stands three times in the library', async () => {
  // Addresses that begin with an underscore, such as _template, are left out before the
  // comparison. Sentences that a new book still shares with the template then do not add to the
  // count through the template itself.
  const books = (await loadBooks()).filter(({ address }) => !address.startsWith('_'));
  // The repeated sentences themselves are the value compared, so the failure output names the text
  // to rewrite.
  expect(repeatedSentences(books)).toEqual([]);
});
