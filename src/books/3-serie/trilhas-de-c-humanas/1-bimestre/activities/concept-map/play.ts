import { wake } from '#book/activities/wake.ts';

wake('concept-map', (card, _record, host) => {
  const buttons = card.querySelectorAll<HTMLElement>('.concept-map > button');
  const details = card.querySelectorAll<HTMLElement>('.concept-details > div');
  const seen = new Set([0]);

  function open(chosen: number) {
    buttons.forEach((button, at) => button.setAttribute('aria-pressed', String(at === chosen)));
    details.forEach((detail, at) => (detail.hidden = at !== chosen));
    seen.add(chosen);
    host.progress({ done: seen.size === details.length, score: 0, total: 0 });
    details[chosen]!.scrollIntoView({ block: 'nearest' });
  }

  buttons.forEach((button, at) => button.addEventListener('click', () => open(at)));
});
