// The library's books. A book's folder is its address, and a book is read only when it is asked for:
// a mistake in one leaves the others working.
import type { Book, WrittenBook } from './book.ts';

const files = import.meta.glob<{ default?: WrittenBook }>('../books/**/book.ts');

export const addresses = Object.keys(files).map((path) =>
  path.slice('../books/'.length, -'/book.ts'.length),
);

export async function loadBook(address: string): Promise<Book> {
  const written = (await files[`../books/${address}/book.ts`]?.())?.default;
  if (!written) throw new Error(`src/books/${address}/book.ts must say: export default book({…})`);
  return { ...written, address };
}

export const loadBooks = (): Promise<Book[]> => Promise.all(addresses.map(loadBook));
