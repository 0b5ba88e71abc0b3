// The way back from a book to the shelf it was taken from, kept for this tab.
import { session } from '../platform/store.ts';

const key = 'klv-book-return-state';

export function rememberBookReturnState(groupKey: string): void {
  if (groupKey) session.writeJson(key, { groupKey, savedAt: Date.now() });
}

export const readBookReturnGroup = (): string =>
  session.readJson<{ groupKey?: string }>(key)?.groupKey ?? '';

export const clearBookReturnState = (): void => session.remove(key);

const bookKey = 'klv-book-left';

export function rememberOpenBook(): void {
  session.writeText(bookKey, location.pathname);
}

/** The path of the book that she comes from, once. */
export function takeLeftBook(): string | null {
  const path = session.readText(bookKey);
  session.remove(bookKey);
  return path;
}
