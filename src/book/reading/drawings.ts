// Finds a drawing in the books' `figures/` folders.
import type { ImageMetadata } from 'astro';
import { foldersOf, type Book } from '../book.ts';

/**
 * Vite reads these patterns at build time, so they must be literals. Each value loads its file
 * when called.
 */
const files = import.meta.glob<{ default: ImageMetadata }>(
  '../../books/**/figures/*.{svg,png,webp}',
);

export async function findDrawing(book: Book, file: string): Promise<ImageMetadata | undefined> {
  // The first folder that has the file wins.
  const load = foldersOf(book)
    .map((folder) => files[`../../books/${folder}/figures/${file}`])
    .find(Boolean);
  return (await load?.())?.default;
}
