// What a book remembers on this device: one JSON value an entry, under the book's own address.
import { claimQuizState } from '../people/reader.ts';
import { local } from '../platform/store.ts';
import { readOwnerId } from '../runtimes/quiz-state.ts';

const base = `klv-book-${location.pathname}`;

export const entryKey = (entry: string) => `${base}-${entry}`;

/** Whose answers this device holds while the page is open; null when they are somebody else's. */
const owner = claimQuizState();

/** A teacher who looks into a book on a student's device neither sees nor changes her answers. */
export const keepsAnswers = (): boolean => owner !== null && readOwnerId() === owner;

const thisVisit = new Map<string, unknown>();

export const loadBookData = <T = unknown>(entry: string): T | null =>
  keepsAnswers() ? local.readJson<T>(entryKey(entry)) : ((thisVisit.get(entry) as T) ?? null);

export function saveBookData(entry: string, value: unknown): void {
  if (keepsAnswers()) local.writeJson(entryKey(entry), value);
  else thisVisit.set(entry, value);
}

export function forgetBookData(entry: string): void {
  if (keepsAnswers()) local.remove(entryKey(entry));
  thisVisit.delete(entry);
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
