/*
 * Opens and closes the notes of a page, and reports done once each noted part was toggled; closing
 * a note takes nothing back, since `seen` only grows.
 */
import { wake } from '#book/activities/wake.ts';

wake('clipping', (card, _record, host) => {
  const parts = Array.from(card.querySelectorAll<HTMLElement>('.clip-noted'));
  const seen = new Set<HTMLElement>();

  function toggle(part: HTMLElement) {
    const pin = part.querySelector('.clip-pin')!;
    const note = part.querySelector<HTMLElement>('.clip-note')!;
    note.hidden = !note.hidden;
    pin.setAttribute('aria-expanded', String(!note.hidden));
    seen.add(part);
    host.progress({ done: seen.size === parts.length, score: 0, total: 0 });
  }

  for (const part of parts)
    part.addEventListener('click', ({ target }) => {
      // A touched picture opens large instead.
      const button = (target as Element).closest('button');
      // Text around the pin toggles the note too; other buttons don't.
      if (!button || button.matches('.clip-pin')) toggle(part);
    });
});
