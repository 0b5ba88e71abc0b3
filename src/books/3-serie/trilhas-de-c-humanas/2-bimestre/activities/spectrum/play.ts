import { wake } from '#book/activities/wake.ts';

wake('spectrum', (card, _record, host) => {
  const sides = Array.from(card.querySelectorAll('.spectrum-side'));
  const texts = Array.from(card.querySelector('.spectrum-said')!.children);
  const heard = new Set<number>();

  function hear(chosen: number) {
    sides.forEach((side, at) => side.setAttribute('aria-pressed', String(at === chosen)));
    texts.forEach((text, at) => text.classList.toggle('open', at === chosen));
    heard.add(chosen);
    host.progress({ done: heard.size === sides.length, score: 0, total: 0 });
  }
  sides.forEach((side, at) => side.addEventListener('click', () => hear(at)));
});
