// The way back from a book to the shelf it was taken from, kept for this tab.
import { session } from '../platform/store.ts';

const key = 'klv-book-return-state';

export function rememberBookReturnState(groupKey: string): void {
  if (groupKey) session.writeJson(key, { groupKey, savedAt: Date.now() });
}

export const readBookReturnGroup = (): string =>
  session.readJson<{ groupKey?: string }>(key)?.groupKey ?? '';

export const clearBookReturnState = (): void => session.remove(key);
