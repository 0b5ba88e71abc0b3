/*
 * Runs each sorting game that `findGames` yields, drawing it into its own element on the page. A
 * tap selects an item from the pool, and a tap on a zone moves it there, judges it and announces
 * the score. The state lives in the closure of `play`, so games don't share it, and every change
 * ends in `draw`.
 */
import { html, nothing, render } from 'lit-html';
import { announce } from '../../events.ts';
import { findGames } from '../game-data.ts';
import { shuffle } from '../shuffle.ts';
import type { SortZones, Zone } from './record.ts';

interface Item {
  text: string;
  /**
   * The zone object itself, not its key: `drop` and `draw` compare by identity.
   */
  zone: Zone;
}

function play({ name, instruction, says, zones }: SortZones): void {
  // The page must already hold this element, since `draw` renders into it.
  const place = document.getElementById(`sortGame${name}`)!;
  const prefix = `sz${name.toLowerCase()}`;
  let pool: Item[] = [];
  let placed: { item: Item; zone: Zone }[] = [];
  let selected: Item | null = null;
  let message = '';

  function restart() {
    // Flattened first and shuffled after, so the items of one zone don't stand together.
    pool = shuffle(zones.flatMap((zone) => zone.items.map((text) => ({ text, zone }))));
    placed = [];
    selected = null;
    message = '';
    draw();
  }

  function drop(zone: Zone) {
    const item = selected;
    // A tap on a zone with nothing selected changes nothing and announces nothing.
    if (!item) return;
    const right = item.zone === zone;
    pool = pool.filter((other) => other !== item);
    // A wrong item stays in the zone she chose, marked as wrong, until a restart.
    placed = [...placed, { item, zone }];
    selected = null;
    // The label is that of the item's own zone, so after a miss the message names where it
    // belonged.
    const ending = (right ? says.right : says.wrong).replace('{zone}', item.zone.label);
    message = `${right ? '✅ Correto!' : '❌ Quase lá!'} "${item.text}" ${ending}.`;
    // Announced after the move, so the counts include this item. The total holds steady: with six
    // items, the second drop gives 2 placed + 4 in the pool.
    announce('book:answer', {
      right,
      correct: placed.filter((chip) => chip.item.zone === chip.zone).length,
      answered: placed.length,
      total: placed.length + pool.length,
    });
    draw();
  }

  // The click is handled on the whole zone; one on its inner button bubbles up to it, which lets
  // the keyboard drop items too.
  function draw() {
    render(
      html`<div class="sort-game-wrap">
        ${instruction ? html`<p>${instruction}</p>` : nothing}
        <div class="sort-items" id="sortItemsWrap${name}">
          ${pool.map(
            (item) =>
              html`<button
                type="button"
                class="sort-item ${item === selected ? 'selected' : ''}"
                data-correct=${item.zone.key}
                aria-pressed=${item === selected}
                @click=${() => {
                  selected = item === selected ? null : item;
                  draw();
                }}
              >
                ${item.text}
              </button>`,
          )}
        </div>
        <div class="sort-zones ${zones.length === 3 ? 'cols-3' : ''} ${selected ? 'ready' : ''}">
          ${zones.map(
            (zone) =>
              html`<div class="sort-zone" id="${prefix}-${zone.key}" @click=${() => drop(zone)}>
                <button type="button">${zone.emoji} ${zone.label}</button>
                <ul id="${prefix}-${zone.key}-items">
                  ${placed
                    .filter((chip) => chip.zone === zone)
                    .map(
                      ({ item }) =>
                        html`<li class="placed-item ${item.zone === zone ? 'correct' : 'wrong'}">
                          ${item.text}
                        </li>`,
                    )}
                </ul>
              </div>`,
          )}
        </div>
        <p
          class="sort-message ${message.startsWith('❌') ? 'wrong' : ''}"
          id="sortMsg${name}"
          role="status"
        >
          ${message}
        </p>
        <button type="button" class="calc-btn" @click=${restart}>🔄 Reiniciar</button>
      </div>`,
      place,
    );
  }

  restart();
}

for (const { game } of findGames<SortZones>('sort-zones')) play(game);
