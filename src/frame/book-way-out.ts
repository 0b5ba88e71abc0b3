// The way out of a book: its back button, the browser's back step and the phone's back button all
// lead to the shelf that the book came from.
import { isBookPage } from '../school/book-address.ts';
import { readBookReturnGroup } from '../school/book-return.ts';
import { exitApplication, onBackButton } from '../platform/shell.ts';
import { closeFrontWindow, frontWindow } from './overlay.ts';
import { newElement } from './parts.ts';
import './book-way-out.css';

declare global {
  /** For the phone shell: true when the page handled a press of the back button. */
  var __klvHandleNativeBack: (() => boolean) | undefined;
  // Offered by the home page.
  var isContentScreenVisible: (() => boolean) | undefined;
  var isLandingScreenVisible: (() => boolean) | undefined;
  var goBack: ((skipHistoryBack?: boolean) => void) | undefined;
}

/** The home page, which opens the group's shelf again. */
export function buildBookReturnUrl(groupKey = ''): string {
  const [folder = ''] = location.pathname.split('/livros/');
  const home = new URL(
    location.pathname.includes('/livros/') ? `${folder}/index.html` : '/index.html',
    location.origin,
  );
  if (groupKey) home.searchParams.set('klv-return-group', groupKey);
  return home.href;
}

function getPreferredBookExitUrl(): string {
  const group = readBookReturnGroup();
  if (group) return buildBookReturnUrl(group);
  const { referrer } = document;
  const ownReferrer = referrer.startsWith(`${location.origin}/`) && referrer !== location.href;
  return ownReferrer ? referrer : buildBookReturnUrl();
}

function navigateOutOfBook(): void {
  globalThis.KLVActivityTracker?.leaveBook('botao_sair_livro');
  location.assign(getPreferredBookExitUrl());
}

/** Puts the back button on the page and keeps the browser's back step inside the library. */
export function bindBookWayOut(): void {
  const button = newElement('button', 'button-round', '←');
  button.type = 'button';
  button.id = 'klv-book-back-btn';
  button.setAttribute('aria-label', 'Voltar para a biblioteca');
  button.addEventListener('click', navigateOutOfBook);
  document.body.prepend(button);

  // Below the page lies an entry of its own; a back step that lands on it closes the window in front,
  // else leaves the book. Steps between the page's own "#id" entries stay inside.
  const guard = () => {
    if ((history.state as { klvBookGuard?: boolean } | null)?.klvBookGuard) return;
    try {
      history.replaceState({ klvBookPage: true }, '');
      history.pushState({ klvBookGuard: true }, '');
    } catch {
      // The browser's own back step then leaves the book.
    }
  };
  guard();
  window.addEventListener('popstate', (event) => {
    if (!(event.state as { klvBookPage?: boolean } | null)?.klvBookPage) return;
    if (!frontWindow()) return navigateOutOfBook();
    closeFrontWindow();
    guard();
  });
}

/** Answers the phone's back button on every page. */
export function bindNativeBack(): void {
  globalThis.__klvHandleNativeBack = () => handleNativeBack(history.length > 1);
  onBackButton((canGoBack) => {
    if (!handleNativeBack(canGoBack) && !exitApplication()) history.back();
  });
}

function handleNativeBack(canGoBack: boolean): boolean {
  if (frontWindow()) {
    closeFrontWindow();
    return true;
  }
  if (isBookPage()) {
    navigateOutOfBook();
    return true;
  }
  if (globalThis.isContentScreenVisible?.()) {
    if (globalThis.goBack) globalThis.goBack(true);
    else history.back();
    return true;
  }
  if (globalThis.isLandingScreenVisible?.() || canGoBack) {
    history.back();
    return true;
  }
  return false;
}
