// The teacher's feed of the event log, in the console: a window and two tabs of a student's dashboard.
import { html } from 'lit-html';
import { showOver } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import { readerOfDevice } from '../../people/reader.ts';
import { listenLive, type ChangeKind } from '../../platform/live.ts';
import type { Tables } from '../../platform/supabase.ts';
import { announce } from '../announce.ts';
import type { Desk } from './decisions.ts';
import { EventLog } from './log.ts';
import {
  awaitsDecision,
  joined,
  typeLabels,
  type InfractionRow,
  type RosterEntry,
} from './rows.ts';
import { readPages } from './table.ts';
import { openView, type Layout, type Reading } from './view.ts';

/**
 * The last layout has no anyStatus, which pins its view to the saved rows, and its empty bulk
 * gives it no buttons for the whole table.
 */
const layouts: Layout[] = [
  {
    host: 'gm-feed',
    title: '🚨 INFRAÇÕES PEDAGÓGICAS EM TEMPO REAL',
    filters: 'gm-filter',
    list: 'gm-list',
    count: 'gm-count',
    empty: 'Nenhuma infracao encontrada.',
    loading: { text: 'Carregando…' },
    anyStatus: 'Todos',
    bulk: { discard: '✅ Descartar todas', delete: '🗑 Excluir todas' },
  },
  {
    host: 'db-panel-guard',
    title: '🚨 INFRAÇÕES PEDAGÓGICAS',
    filters: 'guard-filter',
    list: 'db-guard-list',
    count: 'guard-count-label',
    empty: 'Nenhuma infracao encontrada.',
    loading: { text: 'Carregando infrações…', id: 'db-guard-loading' },
    anyStatus: 'Todos os status',
    bulk: { delete: '🗑 Excluir todos' },
  },
  {
    host: 'db-panel-records',
    title: '🗂 REGISTROS PARA RELATÓRIOS',
    filters: 'guard-record-filter',
    list: 'db-guard-records-list',
    count: 'guard-record-count-label',
    empty: 'Nenhum registro salvo para relatorios.',
    loading: { text: 'Carregando infrações…' },
    bulk: {},
  },
];

/** However many rows arrive, the page is drawn at most once in so many milliseconds. */
const drawEvery = 300;

/**
 * Read once, when the feed starts; decisions wait on the same promise. A missing profile or an
 * empty name gives 'Professor'.
 */
async function readTeacherName(client: Tables): Promise<string> {
  const profile = client.from('profiles').select('nome_completo').eq('id', readerOfDevice());
  return (await profile.maybeSingle()).data?.nome_completo || 'Professor';
}

/** For the teacher alone; the console knows who that is. */
export function startFeed(client: Tables) {
  const log = new EventLog(drawSoon);
  // One object for the three views, changed in place. Putting a new object here would leave them
  // looking at the old one.
  const reading: Reading = { busy: false, error: '' };
  const desk: Desk = { client, log, reload, teacherName: readTeacherName(client) };
  const views = layouts.map((layout) => openView(layout, desk, reading));
  let drawing = false;
  let drawnAt = 0;

  function draw(): void {
    // Counted over the whole log, so the badge does not depend on the filters of a view.
    const count = log.events.filter(awaitsDecision).length;
    for (const id of ['guard-badge', 'db-guard-badge-tab']) part(id).textContent = String(count);
    for (const id of ['guard-bell-btn', 'db-guard-badge-tab']) part(id).hidden = count === 0;
    for (const view of views) view.draw();
    drawnAt = performance.now();
  }

  // Changes that come while a draw is pending join it. If the last draw was at 1000 ms and a row
  // arrives at 1100, the wait is 200 ms; after a longer quiet the delay is negative and the timer
  // fires as soon as it can.
  function drawSoon(): void {
    if (drawing) return;
    drawing = true;
    setTimeout(
      () => {
        // Lowered before drawing, so that a change made from then on can ask for a draw of its
        // own.
        drawing = false;
        draw();
      },
      drawnAt + drawEvery - performance.now(),
    );
  }

  // A failure here is silent: the rows already known stay, and no error is put on show.
  const catchUp = () => log.read(readPages(client), 'newest').catch(() => {});

  /** What is known stays on show meanwhile. */
  async function reload(): Promise<void> {
    // While a whole reading runs, a second request only fetches the newest rows instead of
    // starting another.
    if (reading.busy) return catchUp();
    Object.assign(reading, { busy: true, error: '' });
    drawSoon();
    // The failure is turned into a text for the views, so the lines below still run and busy is
    // lowered either way.
    await log
      .read(readPages(client), 'all')
      .catch(({ message }: Error) => (reading.error = message));
    reading.busy = false;
    drawSoon();
  }

  function showAfresh(): void {
    // Goes first: reload sets busy before its first wait, so the draw below already shows the
    // loading text and not the one for an empty list.
    void reload();
    for (const view of views) view.rewind();
    draw();
  }

  function openGuardPanel(): void {
    const sheet = part<HTMLDialogElement>('guard-modal');
    if (sheet.open) return;
    // The window must be open before the draw, as a view in a closed dialog draws nothing.
    showOver(sheet);
    showAfresh();
  }

  // An INSERT alone raises the note; updates and deletions just change the log.
  function hear(row: InfractionRow, kind: ChangeKind): void {
    log.hear(row, kind);
    if (kind !== 'INSERT') return;
    const lines = html`<strong>🚨 NOVA INFRAÇÃO</strong>
      <span>${typeLabels.get(row.tipo) ?? row.tipo}</span>
      <b>${joined(row.aluno_nome || 'Aluno', row.serie)}</b>
      <small>Clique para ver</small>`;
    announce('guard-toast', lines, 8000, openGuardPanel);
  }

  // The roster is what she came for, and has the network first.
  let started = false;
  function setStudents(students: RosterEntry[]): void {
    // A later roster renames the events already held. On the first call it comes before the
    // reading, so the rows get their names as they arrive.
    log.setRoster(students);
    if (started) return;
    started = true;
    void reload();
    listenLive({ channel: 'guard-infracoes', tables: [{ table: 'infracoes', hear }], catchUp });
  }

  return {
    setStudents,
    openGuardPanel,
    showStudent(_: unknown, tab: string): void {
      // Views behind other tabs need nothing here, since they are drawn afresh when theirs is
      // chosen.
      if (tab === 'guard' || tab === 'records') showAfresh();
    },
  };
}
