// Every book of the library, with the names of its drawings.
import type { Book } from './book.ts';

const books = import.meta.glob<{ default: Book }>('../books/*/book.ts', { eager: true });
const drawings = Object.keys(import.meta.glob('../books/*/figures/*.{svg,png,webp}'));

export const shelf = Object.entries(books).map(([path, { default: book }]) => {
  const folder = path.replace('book.ts', 'figures/');
  const figures = drawings
    .filter((drawing) => drawing.startsWith(folder))
    .map((drawing) => drawing.slice(folder.length));
  return { book, figures };
});
