// In the background: brings new and changed books, and drops those that were withdrawn.
import { asRecord, firstText } from '../../platform/unchecked.ts';
import { sitePath } from '../paths.ts';
import { BOOKS_CACHE, errand, findCopy } from './copies.ts';
import { inContentTurn } from './download.ts';
import { fetchManifest } from './network.ts';
import { listBooks } from './plan.ts';
import { tellPages } from './progress.ts';
import { changeState, readRemoteContentState } from './state.ts';
import { inPool } from './turns.ts';

async function refreshBooks(): Promise<void> {
  const manifest = asRecord(
    await fetchManifest('./cache-manifest.json', 'Manifesto de livros indisponivel'),
  );
  const version = firstText(manifest.version);
  const record = await readRemoteContentState();
  const bookVersions = { ...record.bookVersions };
  const cache = await caches.open(BOOKS_CACHE);
  const { bring } = errand();
  let changed = false;

  await inPool(listBooks(manifest), async (book) => {
    const known = bookVersions[book.path];
    if (!book.published) {
      if ((await cache.delete(sitePath(book.path))) || known) changed = true;
      delete bookVersions[book.path];
      return;
    }
    if ((await findCopy(book.path)) && (!book.version || book.version === known)) return;
    const brought = await bring(book).catch(() => undefined);
    if (brought === undefined) return;
    bookVersions[book.path] = book.version;
    // A book that an update has brought already is news all the same, except at the very first look.
    if (brought || record.bookVersions) changed = true;
  });

  await changeState((stored) => ({
    booksManifestVersion: version || stored.booksManifestVersion || '',
    bookVersions,
  }));
  if (changed) await tellPages({ type: 'KLV_NEW_BOOKS', version });
}

/** Never rejects: the next check tries again. */
export const checkForUpdates = (): Promise<void> => inContentTurn(refreshBooks).catch(() => {});

export async function cachedBooks(): Promise<string[]> {
  return (await (await caches.open(BOOKS_CACHE)).keys()).map(({ url }) => url);
}
