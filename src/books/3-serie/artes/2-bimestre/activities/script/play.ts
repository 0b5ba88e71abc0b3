/*
 * Lets her choose a length and a plan, and turns them into a list of timed steps. The choices, the
 * finished steps and a counter live in the closure, and `show` draws the whole card from them. A
 * choice only changes its variable and redraws, while `make` alone recomputes the steps. A script
 * already on the card therefore stays as it was until she presses the button again.
 */
import { html, nothing } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { action, draw, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { Script } from './record.ts';
import { minutesOf } from './rules.ts';

const written = (minutes: number) => `${minutes.toLocaleString('pt-BR')} min`;

wake<Script>('script', (card, { minutes, plans, ...record }, host) => {
  // The record's words come last, so they replace these defaults one by one; a record that gives
  // only `plan` keeps the other two.
  const words = {
    minutes: 'Duração',
    plan: 'Passos',
    make: '⏱️ Montar o roteiro',
    ...record.words,
  };
  // The first length and the first plan must exist, since they are chosen before she touches
  // anything.
  let whole = minutes[0]!;
  let plan = plans[0]!;
  let made = 0;
  let steps: readonly { minutes: number; text: string }[] = [];

  function make() {
    // For 2 minutes and shares of 0.3, 0.3 and 0.4, the half minutes due are 1.2, 1.2 and 1.6.
    // Each step gets one, the last gets the one left over, and the result is 0.5, 0.5 and 1.
    const lengths = minutesOf(whole, plan.steps);
    steps = plan.steps.map(({ text }, at) => ({ text, minutes: lengths[at]! }));
    // It counts up before drawing because it is the key of the list: a new key makes lit build new
    // elements, so their entrance can play again even when the steps are the same.
    made += 1;
    show();
    // On a phone it may lie below the screen.
    card.querySelector('.script-steps > li')!.scrollIntoView({ block: 'nearest' });
    host.progress({ done: true, score: 0, total: 0 });
  }

  // Buttons are compared with `chosen` by identity, so `chosen` must be one of `items` itself, not
  // an equal copy. The click stores the item first and draws afterwards, or the old button would
  // stay pressed.
  const choice = <Item>(
    label: string,
    items: readonly Item[],
    chosen: Item,
    nameOf: (item: Item) => string,
    choose: (item: Item) => void,
  ) =>
    html`<div class="script-choice" role="group" aria-label=${label}>
      <b>${label}</b>
      <div class="act-row">
        ${items.map(
          (item) =>
            html`<button
              type="button"
              class="act-option"
              aria-pressed=${item === chosen}
              @click=${() => {
                choose(item);
                show();
              }}
            >
              ${nameOf(item)}
            </button>`,
        )}
      </div>
    </div>`;

  // The style gets the length in minutes and a delay that grows by 0.08 seconds a step, so the
  // third step waits 0.16 seconds.
  const scriptView = () =>
    html`<ol class="script-steps">
      ${steps.map(
        ({ minutes: length, text }, at) =>
          html`<li style="--length:${length};--wait:${at * 0.08}s">
            <b>${written(length)}</b>
            <span>${rich(text)}</span>
          </li>`,
      )}
    </ol>`;

  const show = () =>
    draw(
      card,
      html`${choice(words.minutes, minutes, whole, written, (item) => (whole = item))}
        ${choice(
          words.plan,
          plans,
          plan,
          ({ label }) => label,
          (item) => (plan = item),
        )}
        <div class="act-row">${action(words.make, make, true)}</div>
        <div role="status">${made ? keyed(made, scriptView()) : nothing}</div>`,
    );

  show();
});
