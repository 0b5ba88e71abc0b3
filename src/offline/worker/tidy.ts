// Makes room without taking anything from a page that is kept, or from one that is still open.
import { isPage, sitePath } from '../paths.ts';
import { CONTENT_STATE_CACHE } from '../protocol.ts';
import {
  BOOKS_CACHE,
  findCopy,
  formerShells,
  MEDIA_CACHE,
  needsOfCopy,
  SHELL_CACHE,
} from './copies.ts';
import { changeState, readRemoteContentState } from './state.ts';
import { inPool } from './turns.ts';

const VALID_CACHES = [SHELL_CACHE, MEDIA_CACHE, BOOKS_CACHE, CONTENT_STATE_CACHE];

/** What the installation didn't replace moves into this shell. If that fails, the former one stays. */
export async function retireOldCaches(): Promise<void> {
  const shell = await caches.open(SHELL_CACHE);
  for (const name of await formerShells()) {
    const former = await caches.open(name);
    await inPool(await former.keys(), async (request) => {
      const copy = !(await shell.match(request)) && (await former.match(request));
      if (copy) await shell.put(request, copy);
      await former.delete(request);
    });
  }
  for (const name of await caches.keys()) {
    if (!VALID_CACHES.includes(name)) await caches.delete(name);
  }
}

const pathsIn = async (name: string) =>
  (await (await caches.open(name)).keys()).map(({ url }) => url.slice(location.origin.length));

/** A file goes when two sweeps in a row found no use for it: an open page may be one version old. */
export async function sweep(listed: string[]): Promise<void> {
  const kept = [...(await pathsIn(SHELL_CACHE)), ...(await pathsIn(MEDIA_CACHE))];
  const wanted = new Set(listed.map(sitePath));
  const needed = new Set([...kept.filter(isPage), ...(await pathsIn(BOOKS_CACHE))]);
  for (const path of needed) {
    for (const need of needsOfCopy(await findCopy(path))) needed.add(need);
  }
  const unneeded = kept.filter((path) => !wanted.has(path) && (isPage(path) || !needed.has(path)));
  const before = new Set((await readRemoteContentState()).unneeded);
  for (const name of [SHELL_CACHE, MEDIA_CACHE]) {
    const cache = await caches.open(name);
    await inPool(
      unneeded.filter((path) => before.has(path)),
      (path) => cache.delete(path),
    );
  }
  await changeState(() => ({ unneeded: unneeded.filter((path) => !before.has(path)) }));
}
