// The home page's one ear for the worker, and the manual update whose end it waits for.
import { isRemoteContentMode } from '../../platform/shell.ts';
import { local } from '../../platform/store.ts';
import type { Failure, Report, Status, WorkerMessage } from '../protocol.ts';
import {
  hideAfter,
  isShowingFailure,
  showComplete,
  showFailure,
  showProgress,
  showStart,
} from './download-window.ts';
import { cacheCompleteKey, deferredCompleteKey, isManual } from './page-state.ts';
import { isPolling, requestDownload, settleRequests, startStatusPolling } from './requests.ts';
import {
  announceNewBooks,
  handleKlvContentUpdateComplete,
  handleKlvContentUpdateFailure,
  handleKlvContentUpdateUpToDate,
} from './results.ts';

/** One completion may come by two ways; that of a later version is news again. */
let done: string | undefined;

export async function triggerKlvContentUpdate(): Promise<unknown> {
  if (!isRemoteContentMode()) return window.openPendingAppUpdate?.();
  window._klvCacheUiMode = 'manual';
  done = undefined;
  showStart();
  local.remove(cacheCompleteKey, deferredCompleteKey);
  // The request goes first: asked before it, the worker would tell the end of the run before.
  const posted = await requestDownload({ force: true, silent: false, reason: 'manual' });
  if (posted && isManual()) startStatusPolling();
  if (!posted) {
    fail({
      phase: 'Falha ao iniciar a atualizacao.',
      currentFile: 'Service Worker',
      message: 'Nao foi possivel ativar o atualizador interno do app.',
    });
  }
  return posted;
}

function complete(report: Report): void {
  const name = report.version ?? '';
  // A background run that ended just before the manual one began says nothing about it.
  if (done === name || (isManual() && report.mode && report.mode !== 'manual')) return;
  done = name;
  if (isManual()) showComplete(report.total ?? 0);
  else hideAfter(0);
  local.writeText(cacheCompleteKey, '1');
  void handleKlvContentUpdateComplete(report);
}

/** A failed file is reported twice, so the window also takes what follows its first failure. */
function fail(failure: Partial<Failure>): void {
  if (!isManual() && !isShowingFailure()) return handleKlvContentUpdateFailure(failure);
  showFailure(failure);
  // The schedule takes over again, and tries by itself.
  settleRequests();
  window._klvCacheUiMode = '';
}

function hearStatus(status: Status): void {
  if (status.complete) complete(status);
  else if (/^erro\b/i.test(status.phase)) fail(status);
  else if (status.total > 0 && isManual()) showProgress(status);
  // The browser has stopped the worker in the middle, and a new one knows of no download.
  else if (status.phase === 'idle' && isManual() && isPolling())
    fail({ currentFile: 'O download foi interrompido.' });
}

export function handleWorkerMessage(message?: WorkerMessage): void {
  switch (message?.type) {
    case 'CACHE_PROGRESS':
      done = undefined;
      if (isManual()) showProgress(message);
      return;
    case 'CACHE_COMPLETE':
      return complete(message);
    case 'CACHE_ERROR':
      return fail(message);
    case 'CACHE_DEFERRED_COMPLETE':
      local.writeText(deferredCompleteKey, '1');
      return;
    case 'CACHE_UP_TO_DATE':
      if (isManual()) hideAfter(200);
      local.writeText(cacheCompleteKey, '1');
      return handleKlvContentUpdateUpToDate();
    case 'CACHE_STATUS':
      return hearStatus(message);
    case 'KLV_NEW_BOOKS':
      return announceNewBooks(message.version);
  }
}
