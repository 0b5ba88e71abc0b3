// From a click on a book card to the book's own page.
import { getLibraryContext, isGroupAccessible } from '../../people/library-context.ts';
import { local } from '../../platform/store.ts';
import { queueBookOpen } from '../../frame/reading-history/next-book.ts';
import { rememberBookReturnState } from '../../school/book-return.ts';
import { findBookShelf } from '../../school/catalogue.ts';
import { lastSerie } from '../../frame/navigation.ts';
import { playSound } from '../sounds.ts';
import { checkBook } from './availability.ts';
import { showBookModal } from './book-modal.ts';

/** From the click to the book's page: time for the window's film. */
const openingTime = 1500;

export async function openBook(title: string, address: string): Promise<void> {
  const shelf = findBookShelf(new URL(address, location.href).pathname);
  if (shelf && !mayOpen(shelf)) {
    playSound('sfx-livro-indisponivel');
    showBookModal('restricted', title);
    return;
  }
  const start = Date.now();
  const published = await checkBook(address);
  playSound(published ? 'sfx-livro-disponivel' : 'sfx-livro-indisponivel');
  showBookModal(published ? 'published' : 'sealed', title);
  if (!published) return;
  playSound('sfx-livro-abrindo');
  handOver(title, address);
  setTimeout(() => location.assign(address), Math.max(0, openingTime - (Date.now() - start)));
}

const mayOpen = (shelf: { schoolSlug: string; groupKey: string }) =>
  shelf.schoolSlug === getLibraryContext().schoolSlug && isGroupAccessible(shelf.groupKey);

/** What the book's page finds when it starts: the way back, its first page, a fresh visit. */
function handOver(title: string, address: string): void {
  rememberBookReturnState(lastSerie());
  local.remove(`klv-book-${new URL(address, location.href).pathname}-last-section`);
  queueBookOpen(title, address);
}
