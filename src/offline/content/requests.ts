// The home page's requests to the worker: on a schedule, and when the reader asks.
import { answerWithin } from '../../platform/pause.ts';
import type { DownloadRequest } from '../protocol.ts';
import { isVisible } from './page-state.ts';

const CONTENT_FOREGROUND_SYNC_INTERVAL_MS = 60_000;
const CONTENT_BACKGROUND_SYNC_THROTTLE_MS = 45_000;
const pendingFor = 20_000;

let lastRequestAt = 0;
let pendingUntil = 0;
let poll: ReturnType<typeof setInterval> | undefined;

export const registerWorker = () => navigator.serviceWorker.register('/sw.js');

async function obtainRegistration(): Promise<ServiceWorkerRegistration | undefined> {
  try {
    return (await navigator.serviceWorker.getRegistration('/')) ?? (await registerWorker());
  } catch {
    return undefined;
  }
}

/** False when no worker could take it. One that is still installing is waited for. */
export async function requestDownload(request: DownloadRequest): Promise<boolean> {
  const registration = await obtainRegistration();
  const ready = registration && (await answerWithin(pendingFor, navigator.serviceWorker.ready));
  ready?.active?.postMessage({ type: 'CACHE_REMOTE_CONTENT', ...request });
  return Boolean(ready?.active);
}

async function requestStatus(): Promise<void> {
  const registration = await obtainRegistration();
  const worker = registration?.active ?? registration?.waiting ?? registration?.installing;
  (worker ?? navigator.serviceWorker.controller)?.postMessage('GET_CACHE_STATUS');
}

export function startStatusPolling(): void {
  stopStatusPolling();
  poll = setInterval(requestStatus, 900);
  void requestStatus();
}

export function stopStatusPolling(): void {
  clearInterval(poll);
  poll = undefined;
}

export const isPolling = (): boolean => poll !== undefined;

/** A result has come: the next request needn't wait for it any more. */
export function settleRequests(): void {
  stopStatusPolling();
  pendingUntil = 0;
}

async function requestBackgroundContentUpdate(reason: string): Promise<void> {
  const now = Date.now();
  const tooSoon = now < pendingUntil || now - lastRequestAt < CONTENT_BACKGROUND_SYNC_THROTTLE_MS;
  // A manual update keeps its window to the end, however long it takes.
  if (tooSoon || window._klvCacheUiMode === 'manual') return;
  lastRequestAt = now;
  pendingUntil = now + pendingFor;
  window._klvCacheUiMode = 'background';
  if (!(await requestDownload({ force: false, silent: true, reason }))) pendingUntil = 0;
}

/** Nothing is asked before the page can be used. */
export function keepContentCurrent(usable: Promise<unknown>): void {
  const request = (reason: string) =>
    void usable.then(() => requestBackgroundContentUpdate(reason));
  const whenVisible = (reason: string) => () => isVisible() && request(reason);
  addEventListener('online', () => request('online'));
  addEventListener('focus', whenVisible('focus'));
  addEventListener('pageshow', whenVisible('pageshow'));
  document.addEventListener('visibilitychange', whenVisible('visibility'));
  void usable.then(() => {
    setTimeout(request, 1200, 'startup');
    setInterval(whenVisible('foreground-interval'), CONTENT_FOREGROUND_SYNC_INTERVAL_MS);
  });
}
