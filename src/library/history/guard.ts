// Keeps a step back inside the library: it closes what is open, and on the landing it asks first.
import { exitApplication, onBackButton } from '../../platform/shell.ts';
import { clearBookReturnState } from '../../school/book-return.ts';
import {
  clearContentNavigationUrl,
  getBookReturnGroupFromUrl,
  lastSerie,
  pushContentHistoryState,
} from '../../frame/navigation.ts';
import { closeFrontWindow, closeWindow, frontWindow, openWindow } from '../../frame/overlay.ts';
import { goBack, isContentScreenVisible, isLandingScreenVisible } from '../screens.ts';
import { selectSerie, showLeftBook } from '../shelf/shelf.ts';
import { answerStep, type Answer, type HistoryEntry } from './rules.ts';
import { openWantedView } from './student-navigation.ts';

const exitDialog = 'exit-confirm-overlay';

let exitConfirmed = false;

const currentEntry = () => history.state as HistoryEntry | null;

/** Puts the guard's entry on top of the landing's, unless the reader stands on it. */
function guardLanding(): void {
  if (currentEntry()?.klvAppScreen === 'landing-guard') return;
  try {
    history.replaceState({ klvAppScreen: 'landing-root' } satisfies HistoryEntry, '');
    history.pushState({ klvAppScreen: 'landing-guard' } satisfies HistoryEntry, '');
  } catch {
    // Browsers limit how often the history may change; a step back then leaves the page.
  }
}

const answers: Record<Answer, (to: HistoryEntry | null) => void> = {
  closeWindow: closeFrontWindow,
  keepShelf: () => pushContentHistoryState(lastSerie()),
  closeShelf: () => goBack(true),
  reopenShelf: (to) => selectSerie(to!.groupKey!, { skipHistory: true }),
  guard: guardLanding,
  askToLeave: () => openWindow(exitDialog),
};

function onStep({ state }: PopStateEvent): void {
  const front = frontWindow();
  const to = state as HistoryEntry | null;
  const screen = isContentScreenVisible() ? 'shelf' : isLandingScreenVisible() ? 'landing' : null;
  const windowOpen = front !== null && front.id !== exitDialog;
  for (const answer of answerStep({ to, windowOpen, screen, exitConfirmed })) answers[answer](to);
}

/** How far back the page lies from which the reader came to the library. */
function entriesOfLibrary(): number {
  // The list holds this site's entries only. Older browsers have none: past the guard's two, then.
  const { currentEntry } = (globalThis.navigation as Navigation | undefined) ?? {};
  return currentEntry ? currentEntry.index + 1 : 2;
}

function leaveApplication(): void {
  closeWindow(exitDialog);
  globalThis.KLVActivityTracker?.reportEvent(
    'saida_app',
    0,
    'Aluno confirmou a saida do aplicativo pela tela inicial.',
    { source: 'home_back_confirm' },
    { force: true, cooldownMs: 0, dedupeKey: `saida_app_confirmada:${Date.now()}` },
  );
  exitConfirmed = true;
  if (exitApplication()) return;
  setTimeout(() => {
    history.go(-entriesOfLibrary());
    // Nothing lies before the library when its address opened this tab.
    const stillHere = setTimeout(openWindow, 800, 'exit-farewell');
    window.addEventListener('pagehide', () => clearTimeout(stillHere), { once: true });
  }, 120);
}

/** Follows the address that the reader came by, and guards the history from then on. */
export function startHistory(): void {
  window.addEventListener('popstate', onStep);
  onBackButton(() => history.back());
  document.getElementById('exit-confirm-leave')?.addEventListener('click', leaveApplication);

  const wanted = new URLSearchParams(location.search);
  const returnGroup = getBookReturnGroupFromUrl();
  if (returnGroup) {
    clearBookReturnState();
    history.replaceState(null, '', location.pathname + location.hash);
  }
  // The landing's own entries name no shelf; the shelf lies on top of them.
  clearContentNavigationUrl();
  guardLanding();
  // Somebody unknown has to come in first.
  if (document.querySelector('#screen-splash:not(.hidden)')) return;
  if (returnGroup) selectSerie(returnGroup);
  else openWantedView(wanted);
  showLeftBook();
}
