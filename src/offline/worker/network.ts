// Fetches a file whole, so that half of one is never kept or shown.
import { sitePath } from '../paths.ts';
import { contentOrigin } from './scope.ts';

/** A download that brings no byte for this long has died. */
const silence = 90_000;

export interface WholeFile {
  status: number;
  body: Blob;
}

export const toRemoteUrl = (path: string, origin = contentOrigin): string =>
  origin + sitePath(path);

/** The server is always asked; an unchanged file then costs only the question. */
export async function fetchWhole(address: string, options: RequestInit = {}): Promise<WholeFile> {
  const stop = new AbortController();
  const watch = () => setTimeout(() => stop.abort(), silence);
  let timer = watch();
  try {
    const answer = await fetch(address, { cache: 'no-cache', ...options, signal: stop.signal });
    const parts: BlobPart[] = [];
    const reader = answer.body?.getReader();
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      parts.push(part.value);
      clearTimeout(timer);
      timer = watch();
    }
    const type = answer.headers.get('Content-Type') ?? '';
    return { status: answer.status, body: new Blob(parts, { type }) };
  } finally {
    clearTimeout(timer);
  }
}

/** A new answer bears no trace of a redirect or of the remote origin; a page would refuse those. */
export const asAnswer = ({ status, body }: WholeFile, headers: HeadersInit = {}): Response =>
  new Response(body.size > 0 ? body : null, { status, headers });

/** One of the manifests, never from a cache. */
export async function fetchManifest(path: string, unavailable: string): Promise<unknown> {
  try {
    const { status, body } = await fetchWhole(`${toRemoteUrl(path)}?_t=${Date.now()}`, {
      cache: 'no-store',
    });
    if (status === 200) return JSON.parse(await body.text());
  } catch {
    // Unreachable and unreadable are the same to the reader.
  }
  throw new Error(unavailable);
}
