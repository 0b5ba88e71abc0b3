// How far the worker is, and how the pages hear of it.
import {
  diskFull,
  progressChannel,
  type Failure,
  type Progress,
  type Report,
  type Status,
  type WorkerMessage,
} from '../protocol.ts';
import { worker } from './scope.ts';

/**
 * Lives in memory, so a restarted worker begins at idle again. Writers replace the whole object,
 * and no field of an earlier report lingers unless it is copied over.
 */
let _cacheState: Status = { phase: 'idle', cached: 0, total: 0, complete: false };

/**
 * Without BroadcastChannel this is null and `broadcast` quietly does nothing.
 */
const channel =
  typeof BroadcastChannel === 'function' ? new BroadcastChannel(progressChannel) : null;

export const status = (): WorkerMessage & Status => ({ type: 'CACHE_STATUS', ..._cacheState });

export const broadcast = (message: WorkerMessage): void => channel?.postMessage(message);

/**
 * Reaches the windows this worker controls, without needing the channel.
 */
export async function tellPages(message: WorkerMessage): Promise<void> {
  for (const page of await worker.clients.matchAll({ type: 'window' })) page.postMessage(message);
}

/**
 * A silent report still changes the status, so a page that asks sees it. Setting `complete` to
 * false also wipes the end of a former run.
 */
export function reportProgress(progress: Progress, aloud: boolean): void {
  _cacheState = { ...progress, complete: false };
  if (aloud) broadcast({ type: 'CACHE_PROGRESS', ...progress });
}

/** The status carries the whole report too: its answer may reach a page before the broadcast. */
export function noteComplete(report: Report): void {
  _cacheState = { ...report, phase: 'complete', cached: report.total, complete: true };
}

export const isDiskFull = (error: unknown): boolean =>
  (error as Error | undefined)?.name === 'QuotaExceededError';

/**
 * Takes the counts from the last status: a download that breaks at 3 of 10 is reported as 3 of 10.
 * An error with an empty message gets the general text.
 */
export function reportFailure(phase: string, error: unknown, aloud: boolean): void {
  const { cached, total, currentFile = 'Manifestos de download' } = _cacheState;
  const message = isDiskFull(error)
    ? diskFull
    : (error as Error | undefined)?.message || 'Falha desconhecida';
  const failure: Failure = { phase, cached, total, currentFile, message };
  _cacheState = { ...failure, complete: false };
  if (aloud) broadcast({ type: 'CACHE_ERROR', ...failure });
}
