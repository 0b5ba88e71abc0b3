// Which book is about to open, told from the page that opens it to the book's own page.
import { session } from '../../platform/store.ts';

const key = 'klv-next-book-open';

export function queueBookOpen(title: string, url: string): void {
  session.writeJson(key, { title, url: url || location.pathname, queuedAt: Date.now() });
}

/** The announced title, once; empty when no book was announced. */
export function takeNextBookTitle(): string {
  const announced = session.readJson<{ title?: string; url?: string }>(key);
  session.remove(key);
  return (announced?.url && announced.title) || '';
}
