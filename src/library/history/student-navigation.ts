// The ways into the library's views, for the bottom bar and for the address: "?klv-nav=library".
import { contextEvent, getAuthorizedGroupKey } from '../../people/library-context.ts';
import {
  clearContentNavigationUrl,
  currentSerie,
  notifyAppNavigationChange,
} from '../../frame/navigation.ts';
import { closeViews, openView } from '../../frame/home.ts';
import { neighbours } from '../neighbours.ts';
import { isWindowOpen } from '../../frame/overlay.ts';
import { goBack, isContentScreenVisible } from '../screens.ts';
import { selectSerie } from '../shelf/shelf.ts';

interface LibraryOptions {
  /** The wanted class group; the reader's own where that one isn't hers. */
  groupKey?: string;
  /** Take the present history entry's place. */
  replaceHistory?: boolean;
}

/** True when a shelf is open afterwards. */
function openLibrary({ groupKey, replaceHistory }: LibraryOptions = {}): boolean {
  const key = getAuthorizedGroupKey(groupKey);
  if (!key) return false;
  if (isContentScreenVisible() && currentSerie === key) notifyAppNavigationChange('library', key);
  else selectSerie(key, { replaceHistory });
  return true;
}

function openRanking(): boolean {
  openView('ranking');
  return true;
}

function openGuildChat(): boolean {
  neighbours.openChatGeral?.();
  return neighbours.openChatGeral !== undefined;
}

const service = { openLibrary, openRanking, openGuildChat, getAuthorizedGroupKey };

declare global {
  var KLVStudentNavigation: typeof service | undefined;
}

/** Chat and ranking lie over the landing and the shelf; another tab puts them away. */
function closeViewsInFront(): void {
  if (isWindowOpen('modal-chat-geral')) neighbours.closeChatGeral?.();
  closeViews();
}

/** Shows a tab's view without leaving the page, where this page has it. */
function showTab(tab: string): boolean {
  if (tab === 'games' || tab === 'profile') return false;
  closeViewsInFront();
  if (tab === 'chat') return openGuildChat();
  if (tab === 'library') return openLibrary({ groupKey: currentSerie });
  if (isContentScreenVisible()) {
    goBack(true);
  } else {
    clearContentNavigationUrl();
    notifyAppNavigationChange('home');
  }
  return true;
}

export function offerNavigation(): void {
  globalThis.KLVStudentNavigation = service;
  document.addEventListener('klv-tab-chosen', (event) => {
    if (showTab(event.detail)) event.preventDefault();
  });
}

/** Opens the view that the address asks for; a view that isn't ready yet is tried again. */
export function openWantedView(wanted: URLSearchParams): void {
  const view = wanted.get('klv-nav');
  const open = () => {
    if (view === 'library') return openLibrary({ groupKey: wanted.get('klv-group') ?? '' });
    return view === 'chat' ? openGuildChat() : view === 'ranking' && openRanking();
  };
  if (open() || view !== 'chat') return;
  const tryAgain = () => {
    if (open()) window.removeEventListener(contextEvent, tryAgain);
  };
  window.addEventListener(contextEvent, tryAgain);
}
