// Finds the files of an activity type: the book's own first, then the kit's.
import type { AstroComponentFactory } from 'astro/runtime/server/index.js';
import { foldersOf, type Book } from '../book.ts';

/**
 * Vite reads these patterns at build time, so they must be literals. The keys are paths relative
 * to this folder, and `folderOf` has to build the same form.
 */
const views = import.meta.glob<{ default: AstroComponentFactory }>([
  './*/View.astro',
  '../../books/**/activities/*/View.astro',
]);
/**
 * `?inline` gives the CSS as a string and keeps Vite from putting it into the page.
 */
const styles = import.meta.glob<string>(
  ['./*/style.css', '../../books/**/activities/*/style.css'],
  {
    query: '?inline',
    import: 'default',
  },
);

function folderOf(type: string, book: Book): string {
  const own = foldersOf(book).map((folder) => `../../books/${folder}/activities/${type}`);
  // The first folder with a view wins, so a book's view replaces the kit's.
  const found = [...own, `./${type}`].find((folder) => views[`${folder}/View.astro`]);
  if (found) return found;
  throw new Error(
    `The activity type "${type}" has no view: write src/books/${book.address}/activities/${type}/View.astro`,
  );
}

export const viewOf = async (type: string, book: Book) =>
  (await views[`${folderOf(type, book)}/View.astro`]!()).default;

/**
 * Taken from the folder of the view: a book's view without a `style.css` gets an empty string, not
 * the kit's style.
 */
export const styleOf = async (type: string, book: Book): Promise<string> =>
  (await styles[`${folderOf(type, book)}/style.css`]?.()) ?? '';
