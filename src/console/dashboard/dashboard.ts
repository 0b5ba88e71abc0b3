// The window on one pupil: who she is, how far she has come, whom she writes to.
import { html, render } from 'lit-html';
import { styleMap } from 'lit-html/directives/style-map.js';
import { showOver } from '../../frame/overlay.ts';
import { part } from '../../frame/parts.ts';
import type { Tables } from '../../platform/supabase.ts';
import { getNivelProgress, getNivelProxTxt, getNivelStars } from '../../results/levels.ts';
import { openEdit, pointToChat } from '../editing/editing.ts';
import type { InfractionsFeed } from '../infractions-feed.ts';
import { onClick } from '../page.ts';
import type { MergedStudent } from '../roster/merge.ts';
import { levelOf, onPortraitChange, portrait, refreshStanding } from '../roster/portrait.ts';
import { allStudents, loadStudents } from '../roster/students.ts';
import { loadDashboardChats } from './conversations.ts';
import { loadDashboardExams } from './exams.ts';
import { loadDashboardQuizzes } from './quizzes.ts';

/**
 * These names are also the endings of the element ids db-tab-btn-… and db-panel-…, so a new tab
 * needs both elements in the page.
 */
const tabs = ['quiz', 'chat', 'guard', 'records'] as const;
type Tab = (typeof tabs)[number];

/** The lighter end of each level's bar. */
const lighter = ['#8a7a7a', '#d0c8a8', '#f0d88c', '#b3e5fc', '#e9d5ff', '#ffb380'];

/**
 * Set by prepareDashboard, which must run before openDashboard: the loaders get their client and
 * teacher from here.
 */
let client: Tables;
let teacherId: string;
let feed: InfractionsFeed | undefined;
/** A new one for each opening: an answer that was asked for in another is dropped. */
let opening: { student: MergedStudent; chatsLoaded: boolean } | undefined;

const sheet = () => part<HTMLDialogElement>('db-modal');

export function prepareDashboard(backend: Tables, teacher: string, own?: InfractionsFeed) {
  [client, teacherId, feed] = [backend, teacher, own];
  for (const tab of tabs) {
    onClick(`db-tab-btn-${tab}`, () => showDashboardTab(tab));
    // Without a feed the buttons stay as the page has them.
    if (feed) part(`db-tab-btn-${tab}`).hidden = false;
  }
  part('db-tabs').addEventListener('keydown', stepThroughTabs);
  onClick('db-chats-btn', () => showDashboardTab('chat'));
  onClick('db-edit-btn', () => {
    // Closing leaves `opening` in place, so the pupil is still known on the next line.
    sheet().close();
    if (opening) openEdit(opening.student.id);
  });
  // The listener outlives each opening, and before the first one there is no header to draw.
  onPortraitChange(() => opening && renderDashboardHeader(opening.student));
}

/**
 * Sets the new opening first, because showDashboardTab does nothing without one and fill remembers
 * the one it started in. The requests then run unawaited while the window is already shown. An id
 * that isn't in the roster opens nothing.
 */
export function openDashboard(id: string): void {
  const student = allStudents.find((one) => one.id === id);
  if (!student) return;
  opening = { student, chatsLoaded: false };
  showDashboardTab('quiz');
  renderDashboardHeader(student);
  pointToChat('db-message-link', student);
  // Both are awaited together, so the exams stand above the quizzes whichever answers first. If
  // either fails, the whole panel shows the error.
  const results = Promise.all([
    loadDashboardExams(client, student),
    loadDashboardQuizzes(client, student),
  ]);
  void fill('quiz', results, {
    loading: 'Carregando desempenho…',
    failed: 'Erro ao carregar desempenho.',
  });
  showOver(sheet());
  // Done after showing, since a closed dialog has no layout and can't be scrolled. Otherwise the
  // next pupil would start where the last one was left.
  sheet().scrollTop = 0;
  void refreshStanding(client, student);
  if (!student.has_account) void followFirstSignIn(student);
}

/** She may have signed in since the roster was read: her results then lie under a new id. */
async function followFirstSignIn({ roster_id }: MergedStudent): Promise<void> {
  // Taken before the await, to be compared after it.
  const askedIn = opening;
  await loadStudents(client, true);
  // Looked up by roster_id because her `id` may differ once she has an account.
  const now = allStudents.find((one) => one.roster_id === roster_id);
  // Reopens only if the same opening is still on screen. The new opening has has_account set, so
  // this doesn't repeat itself.
  if (now?.has_account && askedIn === opening && sheet().open) openDashboard(now.id);
}

function showDashboardTab(chosen: Tab): void {
  if (!opening) return;
  for (const tab of tabs) {
    part(`db-panel-${tab}`).hidden = tab !== chosen;
    part(`db-tab-btn-${tab}`).classList.toggle('active', tab === chosen);
    part(`db-tab-btn-${tab}`).setAttribute('aria-selected', String(tab === chosen));
  }
  // The chats are read when their tab is first chosen. The flag is set before the answer comes, so
  // going back and forth doesn't ask again; after a failure it stays set until the dashboard is
  // opened anew.
  if (chosen === 'chat' && !opening.chatsLoaded) {
    opening.chatsLoaded = true;
    void fill('chat', loadDashboardChats(client, opening.student, teacherId), {
      loading: 'Carregando conversas…',
      failed: 'Conversas não disponíveis (sem permissão ou erro).',
    });
  }
  // Told of each switch, also to the tabs that are filled here, so the feed knows both the pupil
  // and the tab in view.
  feed?.showStudent(opening.student, chosen);
}

function stepThroughTabs({ key, target }: KeyboardEvent): void {
  // Any other key gives undefined, and the function ends at the check of `next`.
  const step = { ArrowLeft: -1, ArrowRight: 1 }[key];
  const shown = [...part('db-tabs').querySelectorAll<HTMLElement>('button:not([hidden])')];
  // There is no wrapping: left of the first button is index -1 and right of the last is past the
  // end, both undefined.
  const next = step && shown[shown.indexOf(target as HTMLElement) + step];
  if (!next) return;
  next.focus();
  // The click goes through the button's own handler, so keyboard and mouse switch tabs the same
  // way.
  next.click();
}

async function fill(
  tab: Tab,
  content: Promise<unknown>,
  { loading, failed }: { loading: string; failed: string },
): Promise<void> {
  // No await comes before this, so it is the opening of the caller. If pupil A is opened and then
  // B, A's late answer finds another object here and is dropped instead of being drawn in B's
  // panel.
  const askedIn = opening;
  const state = (text: string) => html`<p class="state">${text}</p>`;
  render(state(loading), part(`db-panel-${tab}`));
  // A failure becomes a text to render, so callers may leave the promise unawaited.
  const answer = await content.catch((error: unknown) => {
    console.error('[KLV admin]', error);
    return state(failed);
  });
  if (askedIn === opening) render(answer, part(`db-panel-${tab}`));
}

function renderDashboardHeader(student: MergedStudent): void {
  const { student_code, serie, turma, numero_chamada, pontos } = student;
  const { id, nome, cor } = levelOf(student);
  // Missing parts are falsy and filtered out below, so no stray separator is left between the
  // dots.
  const details = [
    student_code,
    serie,
    turma && `Turma ${turma}`,
    numero_chamada && `Nº ${numero_chamada}`,
  ];
  // The level's id is also the index into `lighter`, so it must lie between 0 and 5.
  const bar = {
    width: `${getNivelProgress(id, pontos)}%`,
    background: `linear-gradient(90deg, ${cor}, ${lighter[id]})`,
  };
  // The first level's own colour can't be read on the dark.
  const badge = { color: id ? cor : 'var(--text-soft)', borderColor: cor };
  render(
    html`${portrait(student)}
      <div>
        <h2 id="db-name">${student.nome_completo || '—'}</h2>
        <p class="soft">${details.filter(Boolean).join(' · ')}</p>
        <p class="row">
          <span class="db-stars" aria-hidden="true">${getNivelStars(id)}</span>
          <span class="chip db-level" style=${styleMap(badge)}>${nome}</span>
          <b>${pontos} pts</b>
        </p>
        <p class="row">
          <span class="db-progress"><span style=${styleMap(bar)}></span></span>
          <small>${getNivelProxTxt(id, pontos)}</small>
        </p>
      </div>`,
    part('db-header'),
  );
}
