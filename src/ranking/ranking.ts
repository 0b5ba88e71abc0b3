// Keeps the ranking of the school on show: the first five on the landing, everybody in a window.
import { render } from 'lit-html';
import { offerView } from '../frame/home.ts';
import {
  isContentScreenVisible,
  leaveView,
  notifyAppNavigationChange,
} from '../frame/navigation.ts';
import { closeWindow, isWindowOpen, openWindow } from '../frame/overlay.ts';
import { part } from '../frame/parts.ts';
import { contextEvent, getLibraryContext } from '../people/library-context.ts';
import { watchPresence } from '../people/presence.ts';
import { latestOnly } from '../platform/latest.ts';
import { listenLive } from '../platform/live.ts';
import { throttled } from './throttle.ts';
import { makeCard, status } from './cards.ts';
import { bindPull } from './pull.ts';
import { readRanking } from './read.ts';
import type { RankingRow } from './rules.ts';

const [fullWindow, explainWindow] = ['modal-rk-full', 'modal-rk-explain'];

/**
 * The school is kept beside its rows, so that a failed read can tell whether they still belong to
 * the school now chosen.
 */
let loaded: { school: string; rows: RankingRow[] } | null = null;
let statusText = 'Carregando…';
/**
 * Each call marks a new load and returns a test that tells whether it is still the newest.
 */
const beginLoad = latestOnly();
/**
 * The last set that presence reported, kept so that cards drawn later get their dots right at
 * once.
 */
let online: ReadonlySet<string> = new Set();

export const loadedRows = (): RankingRow[] => loaded?.rows ?? [];

/**
 * The card templates set only `data-uid` on a dot, and its state is put on here from outside. So
 * this has to run after every render that may bring new cards. Rows without an id have no dot,
 * which is why `uid` is taken as present.
 */
function paintDots(within: ParentNode = document): void {
  for (const dot of within.querySelectorAll<HTMLElement>('.rk-card .presence-dot')) {
    const isHere = online.has(dot.dataset.uid!);
    dot.classList.toggle('online', isHere);
    dot.classList.toggle('offline', !isHere);
  }
}

function renderTop5(): void {
  // The rows are taken in the order they were read; a place is simply the index plus one.
  const cards = loadedRows()
    .slice(0, 5)
    .map((row, index) => makeCard(row, index + 1, false));
  render(cards.length > 0 ? cards : status(statusText), part('ranking-top5'));
  paintDots(part('ranking-top5'));
}

/**
 * The frame that will draw the next batch, kept so that a new drawing can call it off.
 */
let nextBatch = 0;

/** Batch by batch, so that a whole school opens as fast as one class. */
function renderFullList(): void {
  // The rows are taken once for the whole drawing. A load that ends between two batches puts
  // another array in `loaded`, but the places in this list go on without gaps or doubles.
  const [rows, list, size] = [loadedRows(), part('rk-full-list'), 40];
  // With 95 rows the batches start at 0, 40 and 80; the last has 15 cards, and 80 + 40 is past the
  // end, so no further frame is asked for. An empty ranking still runs once, to show the status
  // text.
  const drawFrom = (start: number) => {
    // Every batch needs a box of its own, because rendering into the same one again would replace
    // the cards before it.
    const batch = list.appendChild(document.createElement('div'));
    const cards = rows
      .slice(start, start + size)
      .map((row, index) => makeCard(row, start + index + 1, true));
    render(rows.length > 0 ? cards : status(statusText), batch);
    paintDots(batch);
    if (start + size < rows.length) nextBatch = requestAnimationFrame(() => drawFrom(start + size));
  };
  // Without this a frame left over from an earlier opening would add its batch to the new list.
  cancelAnimationFrame(nextBatch);
  list.replaceChildren();
  drawFrom(0);
}

export async function loadRanking(): Promise<void> {
  const { schoolSlug: school, schoolName } = getLibraryContext();
  // Marked before the wait, so that the order of asking counts and not the order in which answers
  // arrive.
  const isLatest = beginLoad();
  const rows = await readRanking(school, schoolName);
  // An overtaken answer is dropped whole; it could belong to a school that is no longer chosen.
  if (!isLatest()) return;
  // Has to be noted before `loaded` is replaced, as it decides below whether an open window is
  // drawn again.
  const wasEmpty = loadedRows().length === 0;
  // Without an answer the same school's last ranking stays on show.
  if (rows || loaded?.school !== school) loaded = rows && { school, rows };
  // An empty list and no answer at all get different words. The text is seen only while there are
  // no rows, so it does no harm when older rows stay on show.
  statusText = rows ? 'Nenhum aluno cadastrado ainda.' : 'Ranking indisponivel no momento.';
  Object.assign(window, { _rkAllStudents: loadedRows() });
  renderTop5();
  // A list that is being read keeps still.
  if (wasEmpty && isWindowOpen(fullWindow)) renderFullList();
  // Sent only after `loaded` is set, because the search listens for it and reads `loadedRows()`
  // straight away.
  document.dispatchEvent(new Event('klv-ranking-loaded'));
}

function show(id: string): void {
  openWindow(id);
  notifyAppNavigationChange('ranking');
}

const openRankingExplain = () => show(explainWindow);
const closeRankingExplain = () => closeWindow(explainWindow);
const closeRankingFull = () => closeWindow(fullWindow);

/**
 * The explanation has a button that leads here, so it may be open and is closed first. The list is
 * filled from the rows at hand before the window shows.
 */
function openRankingFull(): void {
  closeRankingExplain();
  renderFullList();
  show(fullWindow);
}

function bindWindows(): void {
  for (const id of ['rk-open-full', 'rk-explain-full']) {
    part(id).addEventListener('click', openRankingFull);
  }
  part('rk-open-explain').addEventListener('click', openRankingExplain);
  // Both windows belong to the one view `ranking`, so the closing of either leaves it.
  for (const id of [fullWindow, explainWindow]) {
    part(id).addEventListener('klv-window-closed', () => leaveView('ranking'));
  }
  offerView('ranking', {
    open: openRankingExplain,
    close: () => [fullWindow, explainWindow].forEach(closeWindow),
  });
}

function showStrip(): void {
  const markPage = () => document.body.classList.toggle('rk-on-show', !isContentScreenVisible());
  window.addEventListener('klv-app-navigation-change', markPage);
  // The event tells only of changes, so the first state has to be set by hand.
  markPage();
  // Nothing is loaded yet at this point, so this puts the waiting text in the strip before it is
  // uncovered.
  renderTop5();
  part('ranking-strip').hidden = false;
}

export function initRanking(): void {
  showStrip();
  bindWindows();
  bindPull(loadRanking);
  void loadRanking();

  // A class saves its results within seconds: that is a few reads, not one for each student. A page
  // that is out of sight catches up when it is shown again.
  const reload = throttled(() => document.hidden || void loadRanking(), 400, 4000);
  // A read every minute even if no live change is heard. It goes through the same throttle, so it
  // adds nothing to a burst.
  setInterval(reload, 60_000);
  // Each table has its own channel, but they share one `reload`: a change in both within the
  // waiting time costs one read.
  for (const table of ['profiles', 'alunos'] as const) {
    const tables = [{ table, event: 'UPDATE' as const, hear: reload }];
    listenLive({ channel: `rk-${table}`, tables, catchUp: reload });
  }
  // This goes past the throttle and the check for a hidden page, since the rows on show may now be
  // those of another school.
  window.addEventListener(contextEvent, () => void loadRanking());
  watchPresence({
    channel: 'rk-presence',
    show(present) {
      online = present;
      // Paints the whole document, as the strip and the open list can both hold cards.
      paintDots();
    },
  });
  Object.assign(window, {
    loadRanking,
    openRankingFull,
    closeRankingFull,
    openRankingExplain,
    closeRankingExplain,
  });
}
