/*
 * Opens the words of the chosen side and closes those of the others, pairing sides with texts by
 * position.
 */
import { oneByOne } from '#book/activities/one-by-one.ts';
import { wake } from '#book/activities/wake.ts';

wake('spectrum', (card, _record, host) => {
  const texts = Array.from(card.querySelector('.spectrum-said')!.children);
  // The markup must keep both lists in one order: a chosen index of 1 leaves just the second text
  // open.
  oneByOne(host, Array.from(card.querySelectorAll('.spectrum-side')), (chosen) =>
    texts.forEach((text, at) => text.classList.toggle('open', at === chosen)),
  );
});
