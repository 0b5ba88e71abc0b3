/*
 * Counts a card's figures up to their `data-to` values when the card is first seen, and reports
 * the activity done after the last tick.
 */
import { wake } from '#book/activities/wake.ts';

/**
 * Sixty ticks with 59 pauses between them make the count last about two seconds, whatever the size
 * of the numbers.
 */
const tickMs = 35;
const ticks = 60;

wake('counter', (card, _record, host) => {
  const figures = Array.from(card.querySelectorAll<HTMLElement>('[data-to]'));
  let hasBegun = false;

  function count(tick: number) {
    for (const figure of figures) {
      const to = Number(figure.dataset.to);
      // Rounding the step up makes sure that `to` is reached by the last tick: 300 climbs by 5 and
      // arrives at tick 60, while 42 climbs by 1, arrives at tick 42 and is held there by the
      // `min`.
      const reached = Math.min(to, Math.max(1, Math.ceil(to / ticks)) * tick);
      figure.textContent = String(host.isStill() ? to : reached);
    }
    // With motion stilled the figures show their end value from the first tick, but done is still
    // reported only after the last.
    if (tick < ticks) host.after(tickMs, () => count(tick + 1));
    else host.progress({ done: true, score: 0, total: 0 });
  }

  const begin = (isSeen: boolean) => {
    // Coming into view a second time must not start a second count beside the first.
    if (!isSeen || hasBegun) return;
    hasBegun = true;
    count(1);
  };
  host.watch(card.querySelector('.counter')!, begin, 0.4);
});
