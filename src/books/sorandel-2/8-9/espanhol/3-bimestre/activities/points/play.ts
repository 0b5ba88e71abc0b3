/*
 * Turns right answers into a burst and saved points, and draws the card that shows them. One
 * listener serves the whole page and writes the topic's entry; the card keeps no total of its own
 * and reads that entry again at each redraw, so a hit must be saved before the card draws.
 */
import { html } from 'lit-html';
import { bar, draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { hear } from '#book/events.ts';
import { loadBookData, saveBookData } from '#book/memory.ts';
import { burstOver } from './burst.ts';
import { award, levelOf, topicOf, type Points } from './rules.ts';

const full = 100;
const entryOf = (topic: string) => `xp-${topic}`;
const earned = (topic: string): Points =>
  loadBookData<Points>(entryOf(topic)) ?? { xp: 0, keys: {} };

// For the whole page: she may answer a quiz before she has opened the tab that shows her points.
hear('book:hit', ({ activity, item }) => {
  const card = document.getElementById(activity);
  const places = ['qi', 'item', 'round'].map((name) => `[data-${name}="${item}"]`);
  if (card) burstOver(card.querySelector(places.join()) ?? card);
  const topic = topicOf(activity);
  // Undefined when the activity names no topic, has no award or was already paid for this item,
  // and then nothing is written.
  const points = topic && award(earned(topic), activity, item);
  if (points) saveBookData(entryOf(topic), points);
});

wake('points', (card, _record, host) => {
  const topic = card.dataset.name!;

  function show() {
    const { xp } = earned(topic);
    // The bar stops at full while the text goes on: 130 XP fills it and reads level 7.
    draw(
      card,
      html`${bar(Math.min(1, xp / full))}
        <p class="act-note" role="status">🔥 Nivel ${levelOf(xp)} · ${xp} XP</p>`,
    );
    host.progress({ done: xp >= full, score: xp, total: full });
  }

  hear('book:hit', ({ activity }) => {
    if (topicOf(activity) === topic) show();
  });
  show();
});
