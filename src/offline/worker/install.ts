// A new worker takes over as soon as it has the home page, and then brings what has changed since the
// former one: in steps, as the browser may stop it at any time. What is here already costs nothing.
import { isBook, isInLightShell, sitePath } from '../paths.ts';
import type { Entry } from '../protocol.ts';
import { errand } from './copies.ts';
import {
  broadcast,
  isDiskFull,
  noteComplete,
  reportFailure,
  reportProgress,
  status,
  tellPages,
} from './progress.ts';
import { build, IS_NATIVE_SHELL, SW_VERSION, worker } from './scope.ts';
import { changeState, readRemoteContentState } from './state.ts';
import { retireOldCaches, sweep } from './tidy.ts';
import { inPool, joined } from './turns.ts';

const entriesOf = (list: Record<string, string>): Entry[] =>
  Object.entries(list).map(([path, version]) => ({ path, version }));

/** What the reader's page wants before the rest. */
let wantedFirst: string[] = [];

function takeNext(waiting: Entry[]): Entry {
  const beginsWith = (start: string) =>
    waiting.findIndex(({ path }) => sitePath(path).startsWith(start));
  const place = wantedFirst.map(beginsWith).find((found) => found >= 0) ?? 0;
  return waiting.splice(place, 1)[0]!;
}

/** Tries every file, whatever becomes of the others, until the disk is full. Gives the failures. */
async function bringAll(entries: Entry[]): Promise<unknown[]> {
  const total = entries.length;
  const waiting = [...entries];
  const { bring } = errand(location.origin);
  const failures: unknown[] = [];
  let cached = 0;
  reportProgress({ phase: 'Iniciando...', cached, total }, true);
  const bringNext = async () => {
    if (failures.some(isDiskFull)) return;
    const entry = takeNext(waiting);
    await bring(entry).catch((failure) => failures.push(failure));
    const phase = isBook(entry.path)
      ? 'Baixando livros para uso offline...'
      : 'Carregando recursos do app...';
    reportProgress({ phase, cached: ++cached, total }, true);
  };
  // On a slow link two whole books are worth more than six halves.
  await inPool(entries, bringNext, 2);
  return failures;
}

async function installLightShell(): Promise<void> {
  const files = entriesOf(build.shell).filter(({ path }) => isInLightShell(path));
  await bringAll(files);
  const phase = 'Casca leve pronta. Aguardando baixar o acervo...';
  reportProgress({ phase, cached: files.length, total: 0 }, false);
  broadcast(status());
}

async function installLibrary(): Promise<void> {
  const failures = await bringAll(entriesOf({ ...build.shell, ...build.books }));
  if (failures.length > 0) {
    const failure = failures.find(isDiskFull) ?? failures[0];
    reportFailure('Erro ao preparar o acervo offline.', failure, true);
    throw failure;
  }
  await changeState(() => ({ installed: SW_VERSION }));
  const { total } = status();
  noteComplete({ total });
  broadcast({ type: 'CACHE_COMPLETE', total });
  void tellPages({ type: 'CACHE_COMPLETE', total });
}

async function installHomePage(): Promise<void> {
  const path = './index.html';
  const { bring } = errand(location.origin);
  await bring({ path, version: build.shell[path]! }).catch(() => {});
}

export async function handleWorkerInstall(): Promise<void> {
  await (IS_NATIVE_SHELL ? installLightShell() : installHomePage());
  await worker.skipWaiting();
}

export async function handleWorkerActivate(): Promise<void> {
  await retireOldCaches().catch(() => {});
  await worker.clients.claim();
  if (IS_NATIVE_SHELL) return;
  // Not awaited: pages get no answer while the activation lasts.
  sweep(Object.keys({ ...build.shell, ...build.media })).catch(() => {});
  void completeInstallation();
}

async function cacheMediaBackground(): Promise<void> {
  const { bring } = errand();
  for (const entry of entriesOf(build.media)) {
    await bring(entry).catch((failure) => {
      if (isDiskFull(failure)) throw failure;
    });
  }
}

/** Until the browser starts the worker anew, nothing is fetched for a disk that has refused it. */
let diskRefuses = false;

const goOn = joined(async () => {
  if (diskRefuses || !navigator.onLine) return;
  try {
    if ((await readRemoteContentState()).installed !== SW_VERSION) await installLibrary();
    await cacheMediaBackground();
  } catch (failure) {
    diskRefuses = isDiskFull(failure);
  }
});

/** Every minute of an open page: brings what is still missing, films and music last. */
export async function completeInstallation(first: string[] = []): Promise<void> {
  if (IS_NATIVE_SHELL) return;
  if (first.length > 0) wantedFirst = first;
  await goOn();
}
