// The shelf of one class group: a panel for each discipline, four books in each.
import {
  contextEvent,
  getAuthorizedGroupKey,
  getLibraryContext,
  getVisibleGroups,
} from '../../people/library-context.ts';
import { updateExtraActivityBadge } from '../assignments/badges.ts';
import {
  bimesters,
  bookTitle,
  findBookTitle,
  getLibraryConfig,
  type ClassGroup,
  type Discipline,
} from '../../school/catalogue.ts';
import { takeLeftBook } from '../../school/book-return.ts';
import { isKnownHere } from '../entrance/known.ts';
import { closeDash } from '../menu/side-menu.ts';
import {
  currentSerie,
  notifyAppNavigationChange,
  pushContentHistoryState,
  rememberSerie,
} from '../../frame/navigation.ts';
import { goBack, isContentScreenVisible, showContentScreen } from '../screens.ts';
import { startBgMusic } from '../settings/music.ts';
import { playSound } from '../sounds.ts';
import { copyTemplate } from '../template.ts';
import { ensureBookManifest, updateAvailability } from './availability.ts';
import { openBook } from './open-book.ts';

export interface ShelfOptions {
  /** Add no history entry. */
  skipHistory?: boolean;
  /** Take the present history entry's place. */
  replaceHistory?: boolean;
  /** Leave the side menu open. */
  keepDashboard?: boolean;
}

/** Opens the shelf of a class group. Every shelf can be looked at; its books decide who reads. */
export function selectSerie(groupKey: string, options: ShelfOptions = {}): void {
  playSound('sfx-serie');
  rememberSerie(groupKey);
  renderDynamicContent(groupKey);
  window.hidePwaMsg?.();
  window.maybShowPwaMsg?.();
  if (!options.keepDashboard) closeDash();
  showContentScreen();
  document.getElementById('shelf-title')?.focus({ preventScroll: true });
  if (!options.skipHistory) pushContentHistoryState(groupKey, options.replaceHistory);
  void updateAvailability();
  startBgMusic();
  notifyAppNavigationChange('library', groupKey);
}

/** Back from a book, the shelf stands where that book is. */
export function showLeftBook(): void {
  const left = takeLeftBook();
  const title = left && findBookTitle(left);
  const cards = [...document.querySelectorAll<HTMLElement>('.book-card')];
  cards.find((card) => card.dataset.bookTitle === title)?.scrollIntoView({ block: 'center' });
}

const write = (parent: Element, part: string, text: string) => {
  parent.querySelector(part)!.textContent = text;
};

function renderDynamicContent(groupKey: string): void {
  const root = document.getElementById('dynamic-content-root');
  if (!root) return;
  const school = getLibraryConfig(getLibraryContext().schoolSlug);
  const group = school.groups.find(({ key }) => key === groupKey);
  root.replaceChildren();
  document.getElementById('shelf-title')!.textContent = group?.title ?? '';
  if (!group) return;
  void updateExtraActivityBadge(group.key);
  const shelf = copyTemplate('shelf-template');
  write(shelf, '.footer-prof-c', `⚜ ${school.schoolName.toUpperCase()} ⚜`);
  shelf.prepend(...group.disciplines.map((discipline) => buildDiscipline(group, discipline)));
  root.append(shelf);
}

function buildDiscipline(group: ClassGroup, discipline: Discipline): HTMLElement {
  const panel = copyTemplate('discipline-template');
  write(panel, '.disc-icon', discipline.icon);
  write(panel, '.disc-title', discipline.title);
  panel
    .querySelector('.books-grid')!
    .append(...bimesters.map((bimester) => buildBookCard(group, discipline, bimester)));
  return panel;
}

function buildBookCard(group: ClassGroup, discipline: Discipline, bimester: number): HTMLElement {
  const card = copyTemplate('book-template');
  const address = `${discipline.path}/${bimester}-bimestre.html`;
  const title = bookTitle(bimester, discipline, group);
  card.dataset.bookUrl = address;
  card.dataset.bookTitle = title;
  write(card, '.card-label', `${bimester}º BIMESTRE`);
  // Heard after "ACESSAR", which every open book says.
  card.querySelector('button')!.title = title;
  card.addEventListener('click', async () => {
    if (card.hasAttribute('aria-busy')) return;
    card.setAttribute('aria-busy', 'true');
    await openBook(title, address);
    card.removeAttribute('aria-busy');
  });
  return card;
}

/** `uncovered` resolves when the loading screen gives way. */
export function prepareShelf(uncovered: Promise<unknown>): void {
  void ensureBookManifest();
  // The books' two pictures are at hand before a shelf opens.
  void uncovered.then(() => {
    if (!isKnownHere()) return;
    for (const picture of [window.IMG_AZUL, window.IMG_VERDE]) new Image().src = picture;
  });
  // Without a network every book looked sealed.
  window.addEventListener('online', () => void updateAvailability());
  document.getElementById('back-btn')?.addEventListener('click', () => goBack());
  // Another school came on show while a shelf was open: draw the shelf again with its books.
  let drawnFor = getLibraryContext().schoolSlug;
  window.addEventListener(contextEvent, () => {
    const { schoolSlug } = getLibraryContext();
    if (schoolSlug === drawnFor) return;
    drawnFor = schoolSlug;
    if (!isContentScreenVisible()) return;
    if (!getVisibleGroups().some(({ key }) => key === currentSerie)) {
      rememberSerie(getAuthorizedGroupKey());
      pushContentHistoryState(currentSerie, true);
    }
    renderDynamicContent(currentSerie);
    void updateAvailability();
  });
}
