/*
 * Runs a tap activity in which each material moves through three places and no answer is marked
 * wrong. The state is one array of indexes into the table of places, created inside the wake
 * callback. A tap goes through move, which advances one index, reports progress to the host and
 * then redraws the whole card from that array. The last line draws the card once before any tap.
 */
import { html } from 'lit-html';
import { draw, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { Materials } from './record.ts';

/**
 * The order is the tap cycle, and index 0 has to stay the "no place" entry, because the completion
 * test and the counter treat 0 as false and anything else as placed. The name goes into the
 * button's class, so it must match the stylesheet; the label is the text shown under the material.
 */
const places = [
  { name: '', label: 'sem lugar' },
  { name: 'placed-conv', label: 'convencional' },
  { name: 'placed-nonc', label: 'não convencional' },
];

wake<Materials>('materials', (card, { items, closing }, host) => {
  // One index per item, in the same order as items, all starting at 0, so the card opens with
  // nothing placed.
  const placeOf = items.map(() => 0);

  function move(item: number) {
    // The remainder wraps the index: 0 becomes 1, 1 becomes 2, and 2 becomes (2 + 1) % 3 = 0. A
    // third tap therefore takes the material out of its place again.
    placeOf[item] = (placeOf[item]! + 1) % places.length;
    // Done means that no index is 0. It can go back to false, since cycling one material round to
    // 0 reports the activity as not done. Score and total stay 0 because nothing is right or wrong
    // here.
    host.progress({ done: placeOf.every(Boolean), score: 0, total: 0 });
    // Redraws after the index has changed; without this the button would keep its old class and
    // label.
    show();
  }

  // Builds the card from placeOf on each call, so nothing shown is stored elsewhere. With three
  // items at 1, 0 and 2, the note reads "2 de 3 no lugar"; once none is 0, the closing text takes
  // its place. move can name this constant although it is declared later, because move runs on a
  // click, after the constant has been set.
  const show = () =>
    draw(
      card,
      html`<div class="materials">
          ${items.map(({ icon, text }, at) => {
            const { name, label } = places[placeOf[at]!]!;
            return html`<button type="button" class="act-option ${name}" @click=${() => move(at)}>
              <span aria-hidden="true">${icon}</span>
              <b>${text}</b>
              <small aria-live="polite">${label}</small>
            </button>`;
          })}
        </div>
        <p class="act-note" role="status">
          ${
            placeOf.every(Boolean)
              ? rich(closing)
              : `${placeOf.filter(Boolean).length} de ${items.length} no lugar`
          }
        </p>`,
    );

  show();
});
