// BOOK=1-serie/artes/1-bimestre: a check, a build, a test run or npm run dev reads that book alone, so
// a writer waits for no other book and hears of no other's mistakes. She sees it before it is finished.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export const booksDir = new URL('../src/books', import.meta.url).pathname;

/** Writers also name a book by its folder, as their shell completes it. */
export const addressOf = (given: string) => given.replace(/^(\.?\/)*src\/books\/|\/$/g, '');

export const chosenBook = addressOf(process.env.BOOK ?? '') || undefined;

if (chosenBook && !existsSync(join(booksDir, chosenBook)))
  throw new Error(`BOOK: there is no folder src/books/${chosenBook}`);

/** A twin also needs the folder of the book whose topics it takes. */
function foldersOfChosen(book: string): string {
  const file = join(booksDir, book, 'book.ts');
  if (!existsSync(file)) throw new Error(`BOOK: there is no src/books/${book}/book.ts`);
  const [, original] = /topicsFrom: '(.+)'/.exec(readFileSync(file, 'utf8')) ?? [];
  return original ? `{${book},${original}}` : book;
}

/** The kit looks for books, widgets and drawings in all folders; with BOOK only in the chosen one. */
export function oneBook() {
  const folders = chosenBook && foldersOfChosen(chosenBook);
  return {
    name: 'one-book',
    enforce: 'pre' as const,
    transform: (code: string, file: string) =>
      folders && file.includes('/src/book/')
        ? code.replaceAll('/books/**/', `/books/${folders}/`)
        : undefined,
  };
}
