// In the phone shell: brings the published content to the device, first what reading needs, then
// sounds and films.
import { asRecord, firstText } from '../../platform/unchecked.ts';
import { isAudio, isBook, isPage } from '../paths.ts';
import type { DownloadRequest, Entry, Progress } from '../protocol.ts';
import { errand, findCopy } from './copies.ts';
import { getDownloadLoreLine } from './lore.ts';
import { fetchManifest } from './network.ts';
import { buildPlan, judgeSync, type Plan } from './plan.ts';
import { broadcast, noteComplete, reportFailure, reportProgress } from './progress.ts';
import { build, IS_NATIVE_SHELL } from './scope.ts';
import { changeState, readRemoteContentState } from './state.ts';
import { sweep } from './tidy.ts';
import { inPool, joined, newQueue } from './turns.ts';

/** For a content manifest that names no shell. Each page brings its own scripts. */
const REMOTE_NATIVE_SHELL_ENTRIES = [...Object.keys(build.shell).filter(isPage), './manifest.json'];

/** The download and the check of the books take turns, so that neither fetches a book twice. */
export const inContentTurn = newQueue();

async function loadRemoteContentPlan(): Promise<Plan> {
  const content = asRecord(
    await fetchManifest('./content-manifest.json', 'Manifesto de conteudo indisponivel'),
  );
  const books = await fetchManifest(
    firstText(content.booksManifest, './cache-manifest.json'),
    'Manifesto de livros indisponivel',
  );
  return buildPlan(content, asRecord(books), REMOTE_NATIVE_SHELL_ENTRIES);
}

async function downloadEntries(
  entries: Entry[],
  phaseForEntry: (path: string) => string,
  report: (progress: Progress) => void,
  again = false,
): Promise<void> {
  const { bring } = errand();
  let cached = 0;
  await inPool(entries, async (entry, index) => {
    const step = {
      phase: phaseForEntry(entry.path),
      total: entries.length,
      currentFile: getDownloadLoreLine(entry.path, cached + index),
    };
    report({ ...step, cached });
    await bring(entry, again);
    report({ ...step, cached: ++cached });
  });
}

async function areEntriesCached(entries: Entry[]): Promise<boolean> {
  for (const { path } of entries) if (!(await findCopy(path))) return false;
  return true;
}

let running: { request: DownloadRequest; done: Promise<void> } | undefined;

/** A request joins the run that is under way; one that somebody watches takes that run over. */
export async function downloadRemoteContent(request: DownloadRequest): Promise<void> {
  if (!IS_NATIVE_SHELL) return;
  if (running) {
    if (!request.silent) Object.assign(running.request, request);
    return running.done;
  }
  // The end of the run before must not be taken for this one's.
  reportProgress({ phase: 'Consultando atualizacoes do conteudo...', cached: 0, total: 0 }, false);
  const done = inContentTurn(() => downloadEssentials(request)).then(async (plan) => {
    if (plan && !(await readRemoteContentState()).deferredComplete)
      await downloadDeferredContent(plan, true);
  });
  running = { request, done };
  return done;
}

/** Gives the plan when its essential files are on the device. */
async function downloadEssentials(request: DownloadRequest): Promise<Plan | undefined> {
  let plan: Plan | undefined;
  try {
    plan = await loadRemoteContentPlan();
    const { versions, essentialEntries } = plan;
    const record = await readRemoteContentState();
    const { outcome, unchanged } = judgeSync(record, versions.syncSignature, request.force);
    const skip = unchanged && (await areEntriesCached(essentialEntries));
    if (!skip) await storePlan(plan, request);

    const report = {
      total: essentialEntries.length,
      version: versions.version,
      mode: request.reason,
    };
    noteComplete({ ...report, ...outcome });
    if (!skip) broadcast({ type: 'CACHE_COMPLETE', ...report, ...outcome });
    else if (!request.silent) broadcast({ type: 'CACHE_UP_TO_DATE', ...report });
    return plan;
  } catch (error) {
    // Being without a network is no news; a download that breaks off is, also in the background.
    reportFailure(
      'Erro ao preparar o acervo offline.',
      error,
      !request.silent || plan !== undefined,
    );
    return undefined;
  } finally {
    running = undefined;
  }
}

async function storePlan(plan: Plan, request: DownloadRequest): Promise<void> {
  const { essentialEntries, deferredEntries } = plan;
  const report = (progress: Progress) => reportProgress(progress, !request.silent);
  report({
    phase: 'Baixando acervo offline...',
    cached: 0,
    total: essentialEntries.length,
    currentFile: 'Consultando os pergaminhos do acervo...',
  });
  const phaseOf = (path: string) =>
    isBook(path) ? 'Salvando livros no dispositivo...' : 'Salvando recursos da biblioteca...';
  try {
    await downloadEntries(essentialEntries, phaseOf, report, request.force);
  } catch (error) {
    reportFailure('Erro ao baixar o acervo offline.', error, !request.silent);
    throw error;
  }
  // Unrecorded, the same version would restart the home page at every run: that is a failure too.
  await changeState(() => ({
    savedAt: new Date().toISOString(),
    ...plan.versions,
    essentialComplete: true,
    deferredComplete: deferredEntries.length === 0,
  }));
  const listed = [...essentialEntries, ...deferredEntries].map(({ path }) => path);
  await sweep([...listed, ...Object.keys(build.shell)]).catch(() => {});
}

const downloadDeferredEntries = joined(async ({ deferredEntries }: Plan) => {
  const phaseOf = (path: string) =>
    isAudio(path)
      ? 'Preparando trilhas e canticos da biblioteca...'
      : 'Preparando midias extras da biblioteca...';
  // The status belongs to the essential run while there is one.
  await downloadEntries(
    deferredEntries,
    phaseOf,
    (progress) => running ?? reportProgress(progress, false),
  );
  broadcast({ type: 'CACHE_DEFERRED_COMPLETE', total: deferredEntries.length });
});

/** Without a plan it loads one. With `remember`, the record says afterwards that it is done. */
export async function downloadDeferredContent(
  given: Plan | undefined,
  remember: boolean,
): Promise<void> {
  if (!IS_NATIVE_SHELL) return;
  // Books before music.
  if (!given) await inContentTurn(async () => {});
  try {
    const plan = given ?? (await loadRemoteContentPlan());
    await downloadDeferredEntries(plan);
    if (!remember) return;
    await changeState(({ syncSignature }) => ({
      deferredComplete: syncSignature === plan.versions.syncSignature,
    }));
  } catch (error) {
    if (!running) reportFailure('Erro ao preparar recursos extras offline.', error, false);
  }
}
