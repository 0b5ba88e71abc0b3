// The drawings in the books' `figures/` folders.
import type { ImageMetadata } from 'astro';
import { foldersOf, type Book } from '../book.ts';

const files = import.meta.glob<{ default: ImageMetadata }>(
  '../../books/**/figures/*.{svg,png,webp}',
);
const places = (book: Book) => foldersOf(book).map((folder) => `../../books/${folder}/figures/`);

/** Names of the drawings that a book can show. */
export const drawingsOf = (book: Book): string[] =>
  places(book).flatMap((place) =>
    Object.keys(files)
      .filter((path) => path.startsWith(place))
      .map((path) => path.slice(place.length)),
  );

export async function findDrawing(book: Book, file: string): Promise<ImageMetadata | undefined> {
  const load = places(book)
    .map((place) => files[place + file])
    .find(Boolean);
  return (await load?.())?.default;
}
