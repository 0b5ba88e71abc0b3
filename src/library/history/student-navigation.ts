// The ways into the library's views, for the bottom bar and for the address: "?klv-nav=library".
import { getAuthorizedGroupKey } from '../../people/library-context.ts';
import { readerOfDevice } from '../../people/reader.ts';
import {
  clearContentNavigationUrl,
  currentSerie,
  notifyAppNavigationChange,
} from '../../frame/navigation.ts';
import { closeViews, openView } from '../../frame/home.ts';
import { goBack, isContentScreenVisible, isShelfOpen } from '../screens.ts';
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
  if (isShelfOpen() && currentSerie === key) notifyAppNavigationChange('library', key);
  else selectSerie(key, { replaceHistory });
  return true;
}

function openRanking(): boolean {
  openView('ranking');
  return true;
}

function openGuildChat(): boolean {
  // A visitor has no place in the room; her tab leads to the sign-in.
  if (!readerOfDevice()) return false;
  openView('chat');
  return true;
}

const service = { openLibrary, openRanking, openGuildChat, getAuthorizedGroupKey };

declare global {
  var KLVStudentNavigation: typeof service | undefined;
}

/** Shows a tab's view without leaving the page, where this page has it. */
function showTab(tab: string): boolean {
  if (tab === 'games' || tab === 'profile') return false;
  // Chat and ranking lie over the landing and the shelf; another tab puts them away.
  closeViews();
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

/** Opens the view that the address asks for. */
export function openWantedView(wanted: URLSearchParams): void {
  const view = wanted.get('klv-nav');
  if (view === 'library') openLibrary({ groupKey: wanted.get('klv-group') ?? '' });
  if (view === 'chat') openGuildChat();
  if (view === 'ranking') openRanking();
}
