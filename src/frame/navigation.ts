// Where the reader is inside the home page, as the browser's history and the address tell it.
import { local } from '../platform/store.ts';

export type AppView = 'home' | 'library' | 'chat' | 'ranking';

/** State of the history entry of an open shelf. */
export interface ContentEntry {
  klvAppScreen: 'content';
  groupKey: string;
}

const lastGroupKey = 'klv-current-group';

/** The class group whose shelf was opened last on this page; empty before the first. */
export let currentSerie = '';

export function rememberSerie(groupKey: string): void {
  currentSerie = groupKey;
  local.writeText(lastGroupKey, groupKey);
}

/** After a change of school no shelf of the former one counts as open. */
export function forgetSerie(): void {
  currentSerie = '';
}

/** The shelf opened last, on this page or on an earlier visit; may be empty. */
export const lastSerie = (): string => currentSerie || local.readText(lastGroupKey) || '';

/** Tells the bottom bar and whoever else listens which view is in front. */
export function notifyAppNavigationChange(view: AppView = 'home', groupKey = ''): void {
  window.dispatchEvent(
    new CustomEvent('klv-app-navigation-change', { detail: { view, groupKey } }),
  );
}

/** The present address, changed; relative to the site. */
function addressWith(change: (query: URLSearchParams) => void): string {
  const address = new URL(location.href);
  change(address.searchParams);
  return address.pathname + address.search + address.hash;
}

const getContentNavigationUrl = (groupKey: string): string =>
  addressWith((query) => {
    query.set('klv-nav', 'library');
    if (groupKey) query.set('klv-group', groupKey);
    else query.delete('klv-group');
    query.delete('klv-return-group');
  });

export function pushContentHistoryState(groupKey = '', replaceCurrent = false): void {
  const entry: ContentEntry = { klvAppScreen: 'content', groupKey };
  const address = getContentNavigationUrl(groupKey);
  try {
    if (replaceCurrent) history.replaceState(entry, '', address);
    else history.pushState(entry, '', address);
  } catch {
    // Browsers limit how often the history may change; the shelf opens all the same.
  }
}

/** Drops a view's parameters from the address, when it is that view's address. */
function clearNavigationUrl(view: AppView, ...parameters: string[]): void {
  if (new URLSearchParams(location.search).get('klv-nav') !== view) return;
  const address = addressWith((query) => {
    for (const name of parameters) query.delete(name);
  });
  try {
    history.replaceState(history.state, '', address);
  } catch {
    // As above.
  }
}

export const clearContentNavigationUrl = () =>
  clearNavigationUrl('library', 'klv-nav', 'klv-group');

export function isContentScreenVisible(): boolean {
  const shelf = document.getElementById('screen-content');
  return !!shelf && shelf.style.display !== 'none';
}

/** A view that lay over the landing or the shelf has closed: the reader is there again. */
export function leaveView(view: 'chat' | 'ranking'): void {
  clearNavigationUrl(view, 'klv-nav');
  notifyAppNavigationChange(isContentScreenVisible() ? 'library' : 'home');
}

/** A book sends its reader back to this group's shelf. */
export const getBookReturnGroupFromUrl = (): string =>
  new URLSearchParams(location.search).get('klv-return-group') ?? '';
