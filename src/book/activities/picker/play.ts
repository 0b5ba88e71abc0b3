/*
 * Keeps the cards, arrows and details of a picker in step: a click on a card or an arrow ends in
 * the same callback, which opens one detail.
 */
import { oneByOne } from '../one-by-one.ts';
import { wake } from '../wake.ts';

wake('picker', (card, _record, host) => {
  const all = (selector: string) => Array.from(card.querySelectorAll<HTMLElement>(selector));
  const arrows = all(':scope > .picker-cards > [data-step]') as HTMLButtonElement[];
  const details = all(':scope > .picker-details > div');
  // It is -1 when every detail is hidden, so a step of 1 then leads to the first.
  let shown = details.findIndex(({ hidden }) => !hidden);

  const pick = oneByOne(host, all(':scope > .picker-cards > .act-option'), (chosen) => {
    shown = chosen;
    details.forEach((detail, at) => (detail.hidden = at !== chosen));
    // With three details, a step of 1 from index 2 points at 3, so that arrow is disabled.
    for (const arrow of arrows) arrow.disabled = !(chosen + Number(arrow.dataset.step) in details);
    // Under many cards the detail may lie below the screen.
    details[chosen]!.firstElementChild!.scrollIntoView({ block: 'nearest' });
  });

  for (const arrow of arrows)
    arrow.addEventListener('click', () => pick(shown + Number(arrow.dataset.step)));
});
