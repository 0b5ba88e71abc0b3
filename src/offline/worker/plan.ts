// From the two manifests to a download plan, and from the plan to what must be done.
import { asRecord, firstText, type Unchecked } from '../../platform/unchecked.ts';
import { resolveManifestBookAvailability } from '../../school/publication.ts';
import { isDeferredRemoteEntry, normalizeManifestPath } from '../paths.ts';
import type { Entry } from '../protocol.ts';

/** What the worker remembers of its downloads. */
export interface ContentStateRecord {
  savedAt?: string;
  version?: string;
  syncSignature?: string;
  contentManifestVersion?: string;
  booksManifestVersion?: string;
  bookVersions?: Record<string, string>;
  essentialComplete?: boolean;
  deferredComplete?: boolean;
  /** In a browser: the worker version whose pages are all on the device. */
  installed?: string;
  /** Files that nothing needed at the last sweep. */
  unneeded?: string[];
}

const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const isManifestBookPublished = (entry: Unchecked): boolean =>
  resolveManifestBookAvailability(entry) ?? true;

export const listBooks = (manifest: Unchecked): (Entry & { published: boolean })[] =>
  asList(manifest.books)
    .map(asRecord)
    .map((book) => ({
      path: normalizeManifestPath(book.url),
      version: String(book.version ?? ''),
      published: isManifestBookPublished(book),
    }))
    .filter(({ path }) => path);

export function buildPlan(content: Unchecked, booksManifest: Unchecked, defaultShell: string[]) {
  const versions = asRecord(content.versions);
  const files = [content.shell ?? defaultShell, content.assets, content.audio, content.media]
    .flatMap(asList)
    .map(normalizeManifestPath)
    .map((path) => ({ path, version: firstText(versions[path]) }));
  const books = listBooks(booksManifest).filter(({ published }) => published);

  const entries = new Map<string, Entry>();
  for (const { path, version } of [...files, ...books]) {
    if (path && !entries.has(path)) entries.set(path, { path, version });
  }
  const all = [...entries.values()];
  const contentManifestVersion = firstText(content.version);
  const booksManifestVersion = firstText(booksManifest.version);
  return {
    /** As the state record keeps them. */
    versions: {
      version: contentManifestVersion || booksManifestVersion,
      syncSignature: [contentManifestVersion, booksManifestVersion].filter(Boolean).join('|'),
      contentManifestVersion,
      booksManifestVersion,
      bookVersions: Object.fromEntries(books.map(({ path, version }) => [path, version])),
    },
    essentialEntries: all.filter(({ path }) => !isDeferredRemoteEntry(path)),
    deferredEntries: all.filter(({ path }) => isDeferredRemoteEntry(path)),
  };
}

export type Plan = ReturnType<typeof buildPlan>;

/** What a download of this signature would mean; `unchanged` when it may not be needed at all. */
export function judgeSync(record: ContentStateRecord, signature: string, force: boolean) {
  const previous = record.syncSignature || record.version || '';
  const updated = force || (previous !== '' && signature !== '' && signature !== previous);
  return {
    outcome: { initialSync: previous === '', requiresRestart: updated, updated },
    unchanged:
      !force && previous !== '' && signature === previous && record.essentialComplete === true,
  };
}
