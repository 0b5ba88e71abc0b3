/*
 * Keeps the ticks in one array, filled at the start from what the host has kept. A change runs
 * through `tick`, which stores it and then has `show` report the progress and draw the whole card
 * again.
 */
import { html } from 'lit-html';
import { closing } from '../closing.ts';
import { bar, draw, rich } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Checklist } from './record.ts';

wake<Checklist>('checklist', (card, { items, praised, bands, words = {} }, host) => {
  const { count = '{ticked} / {total} itens revisados', done = count } = words;
  // Anything but a stored `true` counts as not ticked, as when nothing was kept yet.
  const ticks = items.map((_, at) => host.kept.read(at) === true);

  function tick(at: number, on: boolean) {
    ticks[at] = on;
    host.kept.write(at, on);
    // A tick is no right answer, though a book may praise it like one.
    if (on) host[praised ? 'answer' : 'step'](true);
    show();
  }

  function show() {
    const total = items.length;
    const ticked = ticks.filter(Boolean).length;
    const words = { right: done, wrong: count };
    const line = closing({ bands, words }, { correct: ticked, ticked, total });
    // Unticking takes `done` back: with 2 of 3 ticked it is false again, and the score is 2.
    host.progress({ done: ticked === total, score: ticked, total });
    draw(
      card,
      html`<div>
          ${items.map(
            (text, at) =>
              html`<label class="checklist-item">
                <input
                  type="checkbox"
                  .checked=${ticks[at]}
                  @change=${(event: Event) => tick(at, (event.target as HTMLInputElement).checked)}
                />
                <span>${rich(text)}</span>
              </label>`,
          )}
        </div>
        ${bar(ticked / total)}
        <p class="act-note" role="status">${line.text}</p>`,
    );
  }

  show();
});
