// The copies on the device. A page is kept only after everything that it needs, so whichever copy
// of it is found, it opens whole.
import { canHaveNeeds, isBook, isBundled, isPage, needsOf, sitePath } from '../paths.ts';
import type { Entry } from '../protocol.ts';
import { asAnswer, fetchWhole, toRemoteUrl } from './network.ts';
import { contentOrigin, SW_VERSION } from './scope.ts';
import { inPool } from './turns.ts';

export const SHELL_CACHE = `klv-shell-${SW_VERSION}`;
export const MEDIA_CACHE = 'klv-media-v3';
export const BOOKS_CACHE = 'klv-books-v3';

/** Each copy says what its content is, which version a list called it, and what it needs. */
const hashHeader = 'X-KLV-Hash';
const versionHeader = 'X-KLV-Version';
const needsHeader = 'X-KLV-Needs';

function getTargetCache(path: string): string {
  if (isBook(path)) return BOOKS_CACHE;
  return /\.(mp4|webm)$/i.test(path) ? MEDIA_CACHE : SHELL_CACHE;
}

/** The shells of other worker versions, the newest first. */
export const formerShells = async (): Promise<string[]> =>
  (await caches.keys())
    .filter((name) => name.startsWith('klv-shell-') && name !== SHELL_CACHE)
    .reverse();

export async function findCopy(path: string, query = ''): Promise<Response | undefined> {
  const lookIn = (cacheName: string) => caches.match(sitePath(path) + query, { cacheName });
  try {
    let copy = await lookIn(getTargetCache(path));
    if (!copy) for (const name of await formerShells()) copy ??= await lookIn(name);
    return copy;
  } catch {
    // A broken store must not take the network away as well.
    return undefined;
  }
}

const isVersion = (copy: Response | undefined, version: string): boolean =>
  [hashHeader, versionHeader].some((name) => version !== '' && copy?.headers.get(name) === version);

export const needsOfCopy = (copy: Response | undefined): string[] =>
  copy?.headers.get(needsHeader)?.split(' ').filter(Boolean) ?? [];

async function hashOf(body: Blob): Promise<string> {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', await body.arrayBuffer()));
  return Array.from(digest.slice(0, 6), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** One errand to one origin. It looks at each bundled file once, however many pages need it. */
export function errand(origin = contentOrigin) {
  const bundled = new Map<string, Promise<string[]>>();

  async function fetchFile(path: string): Promise<Blob> {
    // Whoever is reading goes first.
    const file = await fetchWhole(toRemoteUrl(path, origin), {
      priority: 'low',
      cache: isBundled(path) ? 'default' : 'no-cache',
    }).catch(() => undefined);
    if (file?.status !== 200) throw new Error(`Falha ao baixar: ${path}`);
    return file.body;
  }

  /** Gives what the bundled file needs in its turn. */
  function secure(path: string): Promise<string[]> {
    const key = sitePath(path);
    const secured =
      bundled.get(key) ??
      findCopy(key).then(async (copy) =>
        copy ? needsOfCopy(copy) : keep(key, await fetchFile(path)),
      );
    bundled.set(key, secured);
    return secured;
  }

  async function secureAll(needs: string[]): Promise<void> {
    const all = new Set(needs);
    for (let done = 0; done < all.size;) {
      const round = [...all].slice(done);
      done = all.size;
      await inPool(round, async (path) => {
        for (const further of await secure(path)) all.add(further);
      });
    }
  }

  async function keep(
    path: string,
    body: Blob,
    { version = '', query = '' } = {},
  ): Promise<string[]> {
    const [hash, former] = await Promise.all([hashOf(body), findCopy(path, query)]);
    if (isVersion(former, hash) && (!version || isVersion(former, version)))
      return needsOfCopy(former);
    const needs = canHaveNeeds(sitePath(path))
      ? needsOf(path, await body.text()).map(sitePath)
      : [];
    if (isPage(sitePath(path))) await secureAll(needs);
    const headers = {
      [hashHeader]: hash,
      [versionHeader]: version,
      [needsHeader]: needs.join(' '),
    };
    const cache = await caches.open(getTargetCache(path));
    await cache.put(sitePath(path) + query, asAnswer({ status: 200, body }, headers));
    return needs;
  }

  /** Downloads the file unless this version of it is here already. True when it did. */
  async function bring({ path, version }: Entry, again = false): Promise<boolean> {
    if (isBundled(path)) return secure(path).then(() => false);
    if (!again && isVersion(await findCopy(path), version)) return false;
    await keep(path, await fetchFile(path), { version });
    return true;
  }

  return { keep, bring };
}
