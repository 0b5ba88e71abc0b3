// What a book remembers on this device: one JSON value an entry, under the book's own address.
import { local } from '../platform/store.ts';

const base = `klv-book-${location.pathname}`;

export const entryKey = (entry: string) => `${base}-${entry}`;

export const loadBookData = <T = unknown>(entry: string): T | null =>
  local.readJson<T>(entryKey(entry));

export function saveBookData(entry: string, value: unknown): void {
  local.writeJson(entryKey(entry), value);
}

export function forgetBookData(entry: string): void {
  local.remove(entryKey(entry));
}

const profileKey = 'klv-user-profile';

/** Notes in the reader's profile when she last opened a book, and which one. */
export function stampProfile(): void {
  const text = local.readText(profileKey);
  const profile = text ? local.readJson(profileKey) : {};
  if (!profile || typeof profile !== 'object' || Array.isArray(profile)) return;
  local.writeJson(profileKey, {
    ...profile,
    lastVisit: Date.now(),
    lastBook: location.pathname,
  });
}

declare global {
  var saveBookData: ((entry: string, value: unknown) => void) | undefined;
  var loadBookData: ((entry: string) => unknown) | undefined;
}

globalThis.saveBookData = saveBookData;
globalThis.loadBookData = loadBookData;
