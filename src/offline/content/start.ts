// Starts the offline copy from the home page.
import { homeUsable } from '../../frame/home.ts';
import { part } from '../../frame/parts.ts';
import { getVisibleGroups, isGroupAccessible } from '../../people/library-context.ts';
import { asRecord } from '../../platform/unchecked.ts';
import { keepCopying } from '../../platform/offline-copy.ts';
import { bundleMode, isNativeLike, isRemoteContentMode } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import { CONTENT_STATE_URL, progressChannel, updateCheckTag } from '../protocol.ts';
import { fetchAnnouncement, restartKlvApp } from './notices.ts';
import { cacheCompleteKey, deferredCompleteKey } from './page-state.ts';
import { handleWorkerMessage, triggerKlvContentUpdate } from './receiver.ts';
import {
  keepContentCurrent,
  registerWorker,
  startStatusPolling,
  stopStatusPolling,
} from './requests.ts';
import {
  handleKlvContentUpdateComplete,
  handleKlvContentUpdateFailure,
  handleKlvContentUpdateUpToDate,
} from './results.ts';

type SyncingRegistration = ServiceWorkerRegistration & {
  sync?: { register(tag: string): Promise<void> };
  periodicSync?: { register(tag: string, options: { minInterval: number }): Promise<void> };
};

const ignore = () => {};

/** Everything ships inside the application: what an earlier, lighter one kept would only go stale. */
async function removeOfflineCopy(): Promise<void> {
  const registrations = await navigator.serviceWorker.getRegistrations();
  for (const registration of registrations) await registration.unregister();
  for (const name of await caches.keys()) if (name.startsWith('klv-')) await caches.delete(name);
  // Until the page is left, the former worker answers it and keeps what it answers.
  if (registrations.length > 0) restartKlvApp();
}

async function askForDailyCheck(): Promise<void> {
  // A worker that is still installing refuses, and the first visit may be her only one at school.
  const { periodicSync }: SyncingRegistration = await navigator.serviceWorker.ready;
  if (!periodicSync) return;
  const { state } = await navigator.permissions.query({
    name: 'periodic-background-sync' as PermissionName,
  });
  if (state === 'granted') await periodicSync.register(updateCheckTag, { minInterval: 86_400_000 });
}

/** The installation may have ended while the reader was on another page. */
async function noteFinishedCopy(): Promise<void> {
  const record = asRecord(await (await caches.match(CONTENT_STATE_URL))?.json());
  if (record.installed) local.writeText(cacheCompleteKey, '1');
}

/** The pictures that this page shows, which the browser still has, and then her own books. */
function wantedFirst(): string[] {
  const pictures = performance
    .getEntriesByType('resource')
    .map(({ name }) => new URL(name).pathname)
    .filter((path) => path.startsWith('/assets/images/'));
  const own = getVisibleGroups().filter(({ key }) => isGroupAccessible(key));
  const books = own.flatMap(({ disciplines }) => disciplines.map(({ path }) => path.slice(1)));
  return [...pictures, ...books];
}

async function registerContentWorker(): Promise<void> {
  if (!isRemoteContentMode()) keepCopying(wantedFirst);
  const registration: SyncingRegistration = await registerWorker();
  if (local.readText(cacheCompleteKey) !== '1')
    registration.installing?.postMessage('GET_CACHE_STATUS');
  askForDailyCheck().catch(ignore);
  if (isRemoteContentMode()) setTimeout(fetchAnnouncement, 2600, false);
  const { active } = registration;
  if (!active) return;
  registration.sync?.register(updateCheckTag).catch(ignore);
  if (isRemoteContentMode() && local.readText(deferredCompleteKey) !== '1')
    active.postMessage('CACHE_DEFERRED_CONTENT');
}

function listenToWorker(): void {
  const { serviceWorker } = navigator;
  const hear = ({ data }: MessageEvent) => handleWorkerMessage(data);
  if (typeof BroadcastChannel === 'function')
    new BroadcastChannel(progressChannel).onmessage = hear;
  serviceWorker.addEventListener('message', hear);
  // A new worker is a new version of this page; the very first one changes nothing.
  if (serviceWorker.controller) serviceWorker.addEventListener('controllerchange', restartKlvApp);
}

export function startContentSync(): void {
  const lastModeKey = 'klv-mobile-bundle-mode-last';
  if (isRemoteContentMode() && local.readText(lastModeKey) !== bundleMode())
    local.remove(cacheCompleteKey, deferredCompleteKey);
  local.writeText(lastModeKey, bundleMode());

  Object.assign(window, {
    triggerKlvContentUpdate,
    handleKlvContentUpdateComplete,
    handleKlvContentUpdateUpToDate,
    handleKlvContentUpdateFailure,
    restartKlvApp,
    _klvCacheHandle: handleWorkerMessage,
    _klvStartCacheStatusPolling: startStatusPolling,
    _klvStopCacheStatusPolling: stopStatusPolling,
  });
  part('content-refresh-restart').addEventListener('click', restartKlvApp);
  part('cdl-retry').addEventListener('click', triggerKlvContentUpdate);

  if (isNativeLike() && !isRemoteContentMode()) return void removeOfflineCopy().catch(ignore);
  listenToWorker();
  if (local.readText(cacheCompleteKey) !== '1') noteFinishedCopy().catch(ignore);
  // The download must not take the road from the first screen's pictures.
  homeUsable.then(registerContentWorker).catch(ignore);
  if (isRemoteContentMode()) keepContentCurrent(homeUsable);
}
