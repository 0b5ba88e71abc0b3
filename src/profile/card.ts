// The pieces of a profile's parchment. Each page lays out the ones that it shows.
import { html, nothing, render } from 'lit-html';
import { avatar, levelFrameSrc, type Face } from '../frame/avatar.ts';
import {
  getNivelInfo,
  getNivelInk,
  getNivelProgress,
  getNivelProxTxt,
  getNivelStars,
} from '../results/levels.ts';
import type { QuizStats } from './rules.ts';

/**
 * Can be called again: the waiting sign is gone by then, and lit-html updates what it drew before.
 * The first time the sign is removed by hand, because render leaves alone the children that it
 * didn't make.
 */
export function drawPage(content: unknown): void {
  const page = document.querySelector<HTMLElement>('.page')!;
  page.querySelector('.profile-waiting')?.remove();
  render(content, page);
}

export interface Head {
  face: Face;
  name: string;
  /** Chooses the frame; 0 has none. */
  level: number;
  /** A title in place of the level's name and stars. */
  title?: string;
  /** Follows the level's name. */
  place?: string | null;
  /** Lies on the picture: the way to change it, the presence dot. */
  onPicture?: unknown;
  underName?: unknown;
}

const stars = (level: number) =>
  html`<span class="nivel-stars" role="img" aria-label="${level} de 5 estrelas"
    >${getNivelStars(level)}</span
  >`;

/**
 * A title wins over the level, which lets a card with level 0 go without stars. Otherwise the
 * filter drops a missing place together with its dot, so the level's name stands alone.
 */
function badge({ level, title, place }: Head) {
  if (title) return html`<p class="nivel-badge mestre">${title}</p>`;
  const label = [getNivelInfo(level).nome.toUpperCase(), place].filter(Boolean).join(' · ');
  return html`<p class="nivel-badge nivel-badge-${level}">${label}</p>
    ${stars(level)}`;
}

/**
 * The level picks the ink, the glow and the ring's class, and from 1 upwards the frame picture as
 * well. Parts of the head that were not given come out empty, as lit-html prints nothing for
 * undefined.
 */
export const card = (head: Head, body: unknown) =>
  html`<article
    class="pergaminho"
    style="--level: ${getNivelInk(head.level)}; --glow: ${getNivelInfo(head.level).corGlow}"
  >
    <header class="card-head">
      <div class="avatar-wrap">
        <div class="avatar-ring frame-nivel-${head.level}">${avatar(head.face, head.name)}</div>
        ${
          head.level > 0
            ? html`<img class="frame-img" alt="" src=${levelFrameSrc(head.level)} />`
            : nothing
        }
        ${head.onPicture}
      </div>
      <h2 class="profile-name">${head.name}</h2>
      ${badge(head)} ${head.underName}
    </header>
    <div class="card-body">${body}</div>
  </article>`;

/** Labels and their values; an empty value shows a dash. */
export const boxes = (values: Record<string, string | number | null | undefined>) =>
  html`<dl class="info-grid">
    ${Object.entries(values).map(
      ([label, value]) =>
        html`<div class="info-box">
          <dt>${label}</dt>
          <dd>${value === 0 ? 0 : value || '—'}</dd>
        </div>`,
    )}
  </dl>`;

/**
 * Made to be spread into the record for `boxes`. Both values are text, so a student without points
 * reads "0 pts" and not a dash.
 */
export const standingBoxes = (level: number, points: number) => ({
  PONTUAÇÃO: `${points} pts`,
  NÍVEL: `${level} / 5`,
});

/** A bar with a line over it and one under it, each with a left and a right end. */
function gauge(level: number, percent: number, over: unknown[], under: unknown[] = []) {
  // Each end gets a span of its own, also when there is just one, as under the bar of arcanePower.
  const line = (ends: unknown[]) => ends.map((end) => html`<span>${end}</span>`);
  return html`<section class="progress ${level === 5 ? 'highest' : ''}">
    <p class="progress-over">${line(over)}</p>
    <div class="progress-bar" role="progressbar" aria-label="Progresso" aria-valuenow=${percent}>
      <div style="width: ${percent}%"></div>
    </div>
    <p class="progress-under">${line(under)}</p>
  </section>`;
}

export const progress = (level: number, points: number) =>
  gauge(level, getNivelProgress(level, points), ['PROGRESSO', getNivelProxTxt(level, points)]);

export const power = (level: number, points: number) =>
  gauge(
    level,
    getNivelProgress(level, points),
    ['NÍVEL DE PODER', html`<b>${getNivelInfo(level).nome} ${stars(level)}</b>`],
    [`${points} PONTOS`, getNivelProxTxt(level, points)],
  );

/**
 * Reads no standing: level 5 and 100 percent are fixed, which also gives the bar its 'highest'
 * class.
 */
export const arcanePower = () =>
  gauge(5, 100, ['NÍVEL DE ARCANO', stars(5)], ['⚜ NÍVEL MÁXIMO ATINGIDO ⚜']);

/**
 * Without an id, `nothing` keeps the attribute off the element instead of leaving it empty.
 */
export const section = (title: string, body: unknown, id?: string) =>
  html`<section class="quiz-section" id=${id ?? nothing}>
    <h3 class="quiz-title">${title}</h3>
    ${body}
  </section>`;

/**
 * Null stats count as zeros. `boxes` prints the number 0 as it is, so the card reads 0, 0 and 0%.
 */
export const quizTotals = (stats: QuizStats | null) =>
  section(
    'DESEMPENHO NOS QUIZZES',
    html`<div class="quiz-totals">
      ${boxes({
        QUIZZES: stats?.total_quizzes ?? 0,
        ACERTOS: stats?.total_correct ?? 0,
        PRECISÃO: `${stats?.accuracy ?? 0}%`,
      })}
    </div>`,
  );

export const emptyCard = (text: string, more?: unknown) =>
  html`<article class="pergaminho not-found">
    <div class="card-body">
      <p aria-hidden="true">📜</p>
      <h2 class="profile-name">${text}</h2>
      ${more}
    </div>
  </article>`;

/**
 * Reloading starts the page from the beginning, so the backend is asked for again too.
 */
export const unreachableCard = () =>
  emptyCard(
    'Não foi possível abrir o perfil',
    html`<p>Confira sua conexão com a internet.</p>
      <button type="button" class="button" @click=${() => location.reload()}>
        Tentar de novo
      </button>`,
  );
