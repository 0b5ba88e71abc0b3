// Every book of the library, with the names of its drawings.
import type { Book } from './book.ts';

const books = import.meta.glob<{ default: Book }>('../books/*/book.ts', { eager: true });
const drawings = Object.keys(import.meta.glob('../books/*/figures/*.{svg,png,webp}'));

export const shelf = Object.entries(books).map(([path, { default: book }]) => {
  const folder = path.split('/').at(-2)!;
  const place = `../books/${folder}/figures/`;
  const figures = drawings
    .filter((drawing) => drawing.startsWith(place))
    .map((drawing) => drawing.slice(place.length));
  return { book, folder, figures };
});
