// A new worker brings what has changed since the former one, and then takes over at once.
import { isInLightShell } from '../paths.ts';
import type { Entry } from '../protocol.ts';
import { errand } from './copies.ts';
import {
  broadcast,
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

/** Tries every file, whatever becomes of the others. Gives the failures. */
async function bringAll(phases: Record<string, Entry[]>): Promise<unknown[]> {
  const total = Object.values(phases).flat().length;
  const { bring } = errand(location.origin);
  const failures: unknown[] = [];
  let cached = 0;
  reportProgress({ phase: 'Iniciando...', cached, total }, true);
  for (const [phase, entries] of Object.entries(phases)) {
    await inPool(entries, async (entry) => {
      await bring(entry).catch((failure) => failures.push(failure));
      reportProgress({ phase, cached: ++cached, total }, true);
    });
  }
  return failures;
}

async function installLightShell(): Promise<void> {
  const files = entriesOf(build.shell).filter(({ path }) => isInLightShell(path));
  await bringAll({ 'Carregando recursos do app...': files });
  const phase = 'Casca leve pronta. Aguardando baixar o acervo...';
  reportProgress({ phase, cached: files.length, total: 0 }, false);
  broadcast(status());
}

const installLibrary = joined(async () => {
  const failures = await bringAll({
    'Carregando recursos do app...': entriesOf(build.shell),
    'Baixando livros para uso offline...': entriesOf(build.books),
  });
  if (failures.length > 0)
    return reportFailure('Erro ao preparar o acervo offline.', failures[0], true);
  await changeState(() => ({ installed: SW_VERSION })).catch(() => {});
  const { total } = status();
  noteComplete({ total });
  broadcast({ type: 'CACHE_COMPLETE', total });
});

export async function handleWorkerInstall(): Promise<void> {
  await (IS_NATIVE_SHELL ? installLightShell() : installLibrary());
  await worker.skipWaiting();
}

export async function handleWorkerActivate(): Promise<void> {
  await retireOldCaches().catch(() => {});
  await worker.clients.claim();
  const { complete, total } = status();
  if (complete) void tellPages({ type: 'CACHE_COMPLETE', total });
  if (IS_NATIVE_SHELL) return;
  // Not awaited: pages get no answer while the activation lasts.
  sweep(Object.keys({ ...build.shell, ...build.media })).catch(() => {});
  void cacheMediaBackground();
}

const cacheMediaBackground = joined(async () => {
  if (IS_NATIVE_SHELL) return;
  const { bring } = errand();
  await inPool(entriesOf(build.media), (entry) => bring(entry).catch(() => {}));
});

/** At each visit to the home page: an installation that was cut goes on, then the media follow. */
export async function completeInstallation(): Promise<void> {
  if (IS_NATIVE_SHELL) return;
  if (navigator.onLine && (await readRemoteContentState()).installed !== SW_VERSION)
    await installLibrary();
  await cacheMediaBackground();
}
