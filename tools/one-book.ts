// BOOK=1-serie/artes/1-bimestre leaves every other book out of a build or a test run: a writer waits
// for her own book only, and sees it before it is finished.
import { existsSync } from 'node:fs';

export const chosenBook = process.env.BOOK?.replace(/^src\/books\/|\/$/g, '') || undefined;

export function oneBook() {
  if (chosenBook && !existsSync(new URL(`../src/books/${chosenBook}/book.ts`, import.meta.url)))
    throw new Error(`BOOK: there is no src/books/${chosenBook}/book.ts`);
  return {
    name: 'one-book',
    enforce: 'pre' as const,
    transform: (code: string, file: string) =>
      chosenBook && file.endsWith('/src/book/shelf.ts')
        ? code.replace('books/**/', `books/${chosenBook}/`)
        : undefined,
  };
}
