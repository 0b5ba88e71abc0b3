// Every book of the library, with the name of its folder.
import type { Book } from './book.ts';

const books = import.meta.glob<{ default: Book }>('../books/*/book.ts', { eager: true });

export const shelf = Object.entries(books).map(([path, { default: book }]) => ({
  book,
  folder: path.split('/').at(-2)!,
}));
