// What a book remembers on this device: one JSON value an entry, under the book's own address.
import { claimQuizState } from '../people/reader.ts';
import { local } from '../platform/store.ts';
import { readOwnerId } from '../people/quiz-state.ts';

const base = `klv-book-${location.pathname}`;

export const entryKey = (entry: string) => `${base}-${entry}`;

/** Whose answers this device holds while the page is open; null when they are somebody else's. */
const owner = claimQuizState();

/** A teacher who looks into a book on a student's device neither sees nor changes her answers. */
export const keepsAnswers = (): boolean => owner !== null && readOwnerId() === owner;

const thisVisit = new Map<string, unknown>();

/** What the reader leaves on the device, by its full key; what a teacher leaves ends with her visit. */
export const kept = {
  read: <T>(key: string): T | null =>
    keepsAnswers() ? local.readJson<T>(key) : ((thisVisit.get(key) as T) ?? null),
  /** Whether it lies there now: a full device keeps nothing. */
  write(key: string, value: unknown): boolean {
    if (keepsAnswers()) return local.writeJson(key, value);
    thisVisit.set(key, value);
    return true;
  },
  remove(key: string): void {
    if (keepsAnswers()) local.remove(key);
    thisVisit.delete(key);
  },
};

export const loadBookData = <T = unknown>(entry: string): T | null => kept.read<T>(entryKey(entry));
export const saveBookData = (entry: string, value: unknown) => kept.write(entryKey(entry), value);
export const forgetBookData = (entry: string) => kept.remove(entryKey(entry));

const profileKey = 'klv-user-profile';

/** Notes in the reader's profile when she last opened a book, and which one. */
export function stampProfile(): void {
  if (!keepsAnswers()) return;
  const text = local.readText(profileKey);
  const profile = text ? local.readJson(profileKey) : { firstVisit: new Date().toISOString() };
  if (!profile || typeof profile !== 'object' || Array.isArray(profile)) return;
  local.writeJson(profileKey, {
    ...profile,
    lastVisit: Date.now(),
    lastBook: location.pathname,
  });
}

declare global {
  var saveBookData: ((entry: string, value: unknown) => boolean) | undefined;
  var loadBookData: ((entry: string) => unknown) | undefined;
}

globalThis.saveBookData = saveBookData;
globalThis.loadBookData = loadBookData;
