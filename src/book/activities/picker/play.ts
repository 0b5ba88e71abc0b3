import { wake } from '../wake.ts';

wake('picker', (card, _record, host) => {
  const all = (selector: string) => Array.from(card.querySelectorAll<HTMLElement>(selector));
  const buttons = all(':scope > .picker-cards > .act-option');
  const arrows = all(':scope > .picker-cards > [data-step]') as HTMLButtonElement[];
  const details = all(':scope > .picker-details > div');
  const seen = new Set(details.filter(({ hidden }) => !hidden));
  let shown = details.findIndex(({ hidden }) => !hidden);

  function pick(chosen: number) {
    shown = chosen;
    buttons.forEach((button, at) => button.setAttribute('aria-pressed', String(at === chosen)));
    details.forEach((detail, at) => (detail.hidden = at !== chosen));
    for (const arrow of arrows) arrow.disabled = !(chosen + Number(arrow.dataset.step) in details);
    seen.add(details[chosen]!);
    host.progress({ done: seen.size === details.length, score: 0, total: 0 });
    // Under many cards the detail may lie below the screen.
    details[chosen]!.firstElementChild!.scrollIntoView({ block: 'nearest' });
  }

  buttons.forEach((button, at) => button.addEventListener('click', () => pick(at)));
  for (const arrow of arrows)
    arrow.addEventListener('click', () => pick(shown + Number(arrow.dataset.step)));
});
