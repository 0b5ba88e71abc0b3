// The drawings in the books' `figures/` folders.
import type { ImageMetadata } from 'astro';

const files = import.meta.glob<{ default: ImageMetadata }>(
  '../../books/*/figures/*.{svg,png,webp}',
);
const place = (folder: string) => `../../books/${folder}/figures/`;

/** Names of a book's drawings. */
export const drawingsOf = (folder: string): string[] =>
  Object.keys(files)
    .filter((path) => path.startsWith(place(folder)))
    .map((path) => path.slice(place(folder).length));

export const findDrawing = async (
  folder: string,
  file: string,
): Promise<ImageMetadata | undefined> => (await files[place(folder) + file]?.())?.default;
