/*
 * Picks a random theme from the record and renders the whole card again from two shared variables:
 * how many draws there were and which index came last. The button runs next, which changes both,
 * reports progress and then calls show. One show without a draw puts the tickets and the button on
 * the card at the start.
 */
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { action, draw, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { ThemeDraw } from './record.ts';

wake<ThemeDraw>('theme-draw', (card, { themes }, host) => {
  let draws = 0;
  // Before the first draw, -1 matches no ticket and makes themes[drawn] undefined, so no result is
  // rendered.
  let drawn = -1;

  function next() {
    // Must rise before show runs, because result uses it as the key: a new key makes lit-html
    // build new nodes even when the theme is the same.
    draws += 1;
    // Math.random stays below 1, so the index never reaches the length: with three themes, 0.7
    // gives 2.1 and then 2. The previous index isn't excluded.
    drawn = Math.floor(Math.random() * themes.length);
    // One draw is enough to be done. Score and total stay 0, as no theme is right or wrong.
    host.progress({ done: true, score: 0, total: 0 });
    show();
  }

  /** Redrawn each time, so that the same theme coming twice is seen and heard as well. */
  const result = ({ emoji, name, tip }: ThemeDraw['themes'][number]) =>
    keyed(
      draws,
      html`<div class="drawn-theme">
        <span aria-hidden="true">${emoji}</span>
        <p><b>${rich(name)}</b><br />${rich(tip)}</p>
      </div>`,
    );

  // With draws at 0 the button offers a first draw, at 1 it offers another, and from 2 on the note
  // counts them, as in “2º sorteio”.
  function show() {
    const theme = themes[drawn];
    draw(
      card,
      html`<div class="theme-tickets" aria-hidden="true">
          ${themes.map(({ emoji }, at) => html`<span class=${at === drawn ? 'drawn' : ''}>${emoji}</span>`)}
        </div>
        <div role="status">${theme ? result(theme) : nothing}</div>
        <div class="act-row">
          ${action(draws ? '🎲 Sortear de novo' : '🎲 Sortear tema', next, true)}
          ${draws > 1 ? html`<span class="act-note">${draws}º sorteio</span>` : nothing}
        </div>`,
    );
  }

  show();
});
