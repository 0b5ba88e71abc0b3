// Wakes the printed bar: the reader's own targets, the mark on her place, and the short darkening
// before each step to another page.
import { cachedRoleKey, hasAccountSession, onPeopleChange } from '../../people/reader.ts';
import { studentKey, type AlunoSession } from '../../people/student.ts';
import { local } from '../../platform/store.ts';
import { currentTab, isSignedIn, tabsFor, type Guest, type TabKey } from './tabs.ts';

declare global {
  interface DocumentEventMap {
    /** The bar stands in the page. */
    'klv-bottom-navigation-ready': Event;
    /** A tab was chosen. A page that shows it without leaving cancels the event. */
    'klv-tab-chosen': CustomEvent<TabKey>;
  }
}

const root = document.documentElement;
/**
 * The bar must already stand in the markup when this module runs: the next line reads from it at
 * once and would throw on null.
 */
const bar = document.getElementById('klv-bottom-navigation')!;
const items = [...bar.querySelectorAll<HTMLAnchorElement>('.klv-bottom-nav-item')];

/**
 * A stored student counts only if the record isn't marked as admin; a missing record or id gives
 * the empty string, which `isSignedIn` takes as no student.
 */
function readGuest(): Guest {
  const student = local.readJson<Partial<AlunoSession>>(studentKey);
  const teacher = (local.readText(cachedRoleKey) ?? '').trim().toLowerCase() === 'admin';
  return {
    studentId: (student?.role !== 'admin' && student?.id) || '',
    hasAccount: teacher || hasAccountSession(),
  };
}

function fillTargets(): void {
  const tabs = tabsFor(readGuest());
  for (const item of items) item.href = tabs[item.dataset.klvNavKey as TabKey];
}

/**
 * The shelf counts as in front by its computed display, so a style sheet can hide it as well as a
 * script. Without that element, or without the chat window, the address alone decides.
 */
function markCurrent(): void {
  const shelf = document.getElementById('screen-content');
  const current = currentTab(location, {
    chat: document.getElementById('modal-chat-geral')?.classList.contains('open') ?? false,
    shelf: !!shelf && getComputedStyle(shelf).display !== 'none',
  });
  for (const item of items) {
    if (item.dataset.klvNavKey === current) item.setAttribute('aria-current', 'page');
    else item.removeAttribute('aria-current');
  }
}

function removeBar(): void {
  bar.remove();
  root.classList.remove('klv-bottom-nav-enabled');
  document.body.classList.remove('klv-bottom-nav-index');
  window.applyMobileStageScale?.();
}

/**
 * The move waits for the next frame so that the darkening gets its chance to start. The timer
 * takes the class off again in case the page is still there after 260 ms.
 */
function navigate(address: string): void {
  root.classList.add('klv-page-transition-active');
  setTimeout(() => root.classList.remove('klv-page-transition-active'), 260);
  requestAnimationFrame(() => location.assign(address));
}

bar.addEventListener('click', (event) => {
  const item = (event.target as Element).closest<HTMLAnchorElement>('.klv-bottom-nav-item');
  // Clicks with another button or a modifier key keep the browser's own meaning, such as opening a
  // new tab, and so does a click that another handler has already dealt with.
  const leftToBrowser =
    event.defaultPrevented ||
    event.button !== 0 ||
    event.metaKey ||
    event.ctrlKey ||
    event.shiftKey ||
    event.altKey;
  if (!item || leftToBrowser) return;
  event.preventDefault();
  const chosen = new CustomEvent('klv-tab-chosen', {
    detail: item.dataset.klvNavKey as TabKey,
    cancelable: true,
  });
  // `dispatchEvent` returns false once a listener has called `preventDefault`; the page then shows
  // the tab itself and nothing is loaded.
  if (document.dispatchEvent(chosen)) navigate(item.href);
});

/**
 * The zero timeout lets the other `popstate` listeners finish first, so the mark is set by the
 * view they leave in front.
 */
const markSoon = () => setTimeout(markCurrent);
window.addEventListener('klv-app-navigation-change', markCurrent);
window.addEventListener('popstate', markSoon);
window.addEventListener('hashchange', markCurrent);
onPeopleChange(() => (isSignedIn(readGuest()) ? markCurrent() : removeBar()));

fillTargets();
markCurrent();
requestAnimationFrame(() => window.applyMobileStageScale?.());
// Sent last, when the targets and the mark are already in place for whoever listens.
document.dispatchEvent(new Event('klv-bottom-navigation-ready'));
