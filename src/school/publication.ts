// A book counts as published when its page has more than a thousand lines; the shorter ones only
// announce it.

export const BOOK_PUBLICATION_MIN_LINES = 1000;

export const countLines = (text: string): number => text.split('\n').length;

/** A page that has a place on a shelf but is too short for a book. Other pages may be any length. */
export const isUnwrittenBook = (path: string, text: string): boolean =>
  /\/livros\/.*\/\d-bimestre\.html$/.test(path) && countLines(text) <= BOOK_PUBLICATION_MIN_LINES;

/** An entry of the published-books list. */
export interface ManifestEntry {
  url?: string;
  published?: unknown;
  lineCount?: unknown;
}

/** Undefined when the entry doesn't decide. */
export function resolveManifestBookAvailability(entry: ManifestEntry): boolean | undefined {
  if (typeof entry.published === 'boolean') return entry.published;
  if (entry.lineCount === undefined) return undefined;
  const lines = Number(entry.lineCount);
  return Number.isFinite(lines) ? lines > BOOK_PUBLICATION_MIN_LINES : undefined;
}
