/*
 * Draws one selector for each axis and, under them, a summary that follows each choice. A change
 * goes through one function, which stores the rating, reports progress and draws the card again
 * from the stored ratings.
 */
import { html, nothing } from 'lit-html';
import { draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { advice, axes, countOf, ratings, type Rating } from './advise.ts';

wake('revision-panel', (card, _record, host) => {
  // One slot for each axis, in the same order; the index ties a row to its rating.
  const rated: Rating[] = axes.map(() => '');

  function rate(at: number, rating: Rating) {
    rated[at] = rating;
    // Done means that no slot is blank, so putting an axis back to the empty option undoes it.
    // There is nothing to score.
    host.progress({ done: !rated.includes(''), score: 0, total: 0 });
    show();
  }

  // Appears from the first rating on, since blank strings are falsy.
  const summary = () =>
    rated.some(Boolean)
      ? html`<div class="panel-summary">
          <b>Leitura do painel</b>
          <p>
            <b>Seguros:</b>&nbsp;${countOf(rated, 'seguro')} ·
            <b>Médios:</b>&nbsp;${countOf(rated, 'medio')} ·
            <b>Frágeis:</b>&nbsp;${countOf(rated, 'frágil')}
          </p>
          <p>${advice(rated)}</p>
        </div>`
      : nothing;

  const row = (axis: string, at: number) =>
    html`<label class="panel-row">
      <span>${axis}</span>
      <select
        class="act-field"
        @change=${({ target }: Event) => rate(at, (target as HTMLSelectElement).value as Rating)}
      >
        <option value="">Como você está?</option>
        ${Object.entries(ratings).map(
          ([value, label]) => html`<option value=${value}>${label}</option>`,
        )}
      </select>
    </label>`;

  const show = () =>
    draw(
      card,
      html`${axes.map(row)}
        <div role="status">${summary()}</div>`,
    );

  host.progress({ done: false, score: 0, total: 0 });
  show();
});
