// The content worker; the build makes /sw.js of this file. An event is held open for its work, or the
// browser would stop the worker in the middle of a download.
import { asRecord, asTexts, firstText } from '../../platform/unchecked.ts';
import { updateCheckTag, type WorkerMessage } from '../protocol.ts';
import { cachedBooks, checkForUpdates } from './books.ts';
import { downloadDeferredContent, downloadRemoteContent } from './download.ts';
import { completeInstallation, handleWorkerActivate, handleWorkerInstall } from './install.ts';
import { status } from './progress.ts';
import { handleWorkerNotificationClick, handleWorkerPush } from './push.ts';
import { holdOpen, worker, type WorkerEvents } from './scope.ts';
import { handleWorkerFetch } from './strategies.ts';

/**
 * Data without a `type` field is itself compared with the cases, so a bare string works as a
 * command. A type that matches no case does nothing. The returned promises matter: `hold` keeps
 * the event open until they settle.
 */
async function handleWorkerMessage({ data, source }: WorkerEvents['message']): Promise<void> {
  const { type = data, force, silent, reason, first, manifestVersion } = asRecord(data);
  // Goes to the sender alone, unlike a broadcast; without a source it does nothing.
  const reply = (message: WorkerMessage) => source?.postMessage(message);
  switch (type) {
    case 'GET_CACHE_STATUS':
      return reply(status());
    case 'GET_CACHED_BOOKS':
      return reply({ type: 'CACHED_BOOKS', urls: await cachedBooks() });
    case 'FORCE_UPDATE':
      return checkForUpdates();
    case 'CACHE_REMOTE_CONTENT':
      return downloadRemoteContent({
        force: !!force,
        silent: !!silent,
        reason: firstText(reason, 'manual'),
      });
    case 'CACHE_MEDIA':
      return completeInstallation(asTexts(first));
    case 'CACHE_DEFERRED_CONTENT':
      // No plan is handed over, so the download waits its turn and loads its own. Of
      // `manifestVersion` just its presence counts: it decides whether the end is recorded.
      return downloadDeferredContent(undefined, !!manifestVersion);
    case 'SKIP_WAITING':
      return worker.skipWaiting();
  }
}

/**
 * Serves both one-off and periodic syncs; a foreign tag ends without work.
 */
async function handleWorkerSync({ tag }: WorkerEvents['sync']): Promise<void> {
  if (tag === updateCheckTag) await checkForUpdates();
}

/**
 * The handler starts within the dispatch itself, and its promise goes to `holdOpen` in the same
 * step.
 */
function hold<Name extends keyof WorkerEvents>(
  name: Name,
  handler: (event: WorkerEvents[Name]) => Promise<unknown>,
): void {
  worker.addEventListener(name, (event) => holdOpen(event, handler(event)));
}

// Listeners have to be added while the script is first evaluated, as the browser may start the
// worker just to deliver one of these events.
hold('install', handleWorkerInstall);
hold('activate', handleWorkerActivate);
hold('message', handleWorkerMessage);
hold('sync', handleWorkerSync);
hold('periodicsync', handleWorkerSync);
hold('push', handleWorkerPush);
hold('notificationclick', handleWorkerNotificationClick);
// Not through `hold`: a fetch is answered with respondWith, which has to be called during the
// dispatch.
worker.addEventListener('fetch', handleWorkerFetch);
