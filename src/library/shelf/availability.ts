// Which books of the catalogue are written already.
import { isRemoteContentMode } from '../../platform/shell.ts';
import {
  BOOK_PUBLICATION_MIN_LINES,
  resolveManifestBookAvailability,
  type ManifestEntry,
} from '../../school/publication.ts';

/** A book that says nothing for this long, in milliseconds, counts as unwritten for now. */
const patience = 20_000;

type Answers = Map<string, boolean>;

const answers: Answers = new Map();
let manifest: Promise<Answers> | null = null;

/** One name for a book, whether its address is relative or absolute: "./livros/…". */
export function normalizeBookUrl(address: string, page = document.baseURI): string {
  if (!address) return '';
  try {
    return `.${decodeURI(new URL(address, page).pathname)}`;
  } catch {
    return `./${address.trim().replace(/^\.?\//, '')}`;
  }
}

/** Reads no further than the line that decides, so a long book costs little. */
export async function hasPublishedLength(
  body: ReadableStream<Uint8Array> | null,
): Promise<boolean> {
  const reader = body?.getReader();
  let lines = 1;
  while (reader) {
    const { done, value } = await reader.read();
    if (done) break;
    for (const byte of value) if (byte === 10) lines += 1;
    if (lines > BOOK_PUBLICATION_MIN_LINES) {
      void reader.cancel();
      return true;
    }
  }
  return false;
}

let manifestMode: boolean | undefined;

/** A phone inside the shell reads one list in place of asking for every book. */
function usesManifest(): boolean {
  manifestMode ??=
    isRemoteContentMode() &&
    (matchMedia('(pointer: coarse), (max-width: 900px)').matches ||
      /android|iphone|ipad|ipod/i.test(navigator.userAgent));
  return manifestMode;
}

/** The published-books list, fetched once; empty where it isn't used or can't be had. */
export function ensureBookManifest(): Promise<Answers> {
  if (!usesManifest()) return Promise.resolve(new Map());
  manifest ??= fetchBookManifest().catch(() => {
    manifest = null;
    return new Map();
  });
  return manifest;
}

async function fetchBookManifest(): Promise<Answers> {
  const answer = await fetch('./cache-manifest.json?_t=manifest', { cache: 'no-store' });
  if (!answer.ok) throw new Error('book-manifest-unavailable');
  const { books = [] } = (await answer.json()) as { books?: ManifestEntry[] };
  const decided: Answers = new Map();
  for (const entry of books) {
    const key = normalizeBookUrl(entry.url ?? '');
    const published = resolveManifestBookAvailability(entry);
    if (key && published !== undefined) decided.set(key, published);
  }
  return decided;
}

/** Kept on this device for reading without a network. */
async function isBookCached(key: string): Promise<boolean> {
  try {
    return (await caches.match(key)) !== undefined;
  } catch {
    return false;
  }
}

async function probeBookAvailability(address: string): Promise<boolean> {
  const silence = new AbortController();
  setTimeout(() => silence.abort(), patience);
  try {
    const joint = address.includes('?') ? '&' : '?';
    const answer = await fetch(`${address}${joint}klv_availability_probe=${Date.now()}`, {
      cache: 'no-store',
      signal: silence.signal,
    });
    if (answer.ok) return await hasPublishedLength(answer.body);
    void answer.body?.cancel();
    return false;
  } catch {
    return false;
  }
}

/** True for a published book. A sealed one is asked about again each time. */
export async function checkBook(address: string): Promise<boolean> {
  const key = normalizeBookUrl(address);
  if (answers.get(key)) return true;
  const published =
    (await ensureBookManifest()).get(key) ??
    ((await isBookCached(key)) || (await probeBookAvailability(address)));
  answers.set(key, published);
  return published;
}

/** Decides every book card on the page and paints it so. */
export async function updateAvailability(): Promise<void> {
  const cards = [...document.querySelectorAll<HTMLElement>('.book-card')];
  await Promise.all(
    cards.map(async (card) => {
      const address = card.dataset.bookUrl;
      if (address) paintBookCard(card, await checkBook(address));
    }),
  );
}

function paintBookCard(card: HTMLElement, published: boolean): void {
  card.classList.toggle('available', published);
  card.classList.toggle('unavailable', !published);
  const picture = card.querySelector<HTMLImageElement>('.card-img');
  if (picture) {
    picture.src = published ? window.IMG_VERDE : window.IMG_AZUL;
    picture.alt = published ? 'Disponível' : 'Indisponível';
  }
  const button = card.querySelector('button');
  if (button) {
    button.className = published ? 'btn-access' : 'btn-unavail';
    button.textContent = published ? 'ACESSAR' : 'INDISPONÍVEL';
  }
}

/** Forgets every answer: the books on the server may have changed. */
export function resetBookAvailabilityState(): void {
  answers.clear();
  manifest = null;
}
