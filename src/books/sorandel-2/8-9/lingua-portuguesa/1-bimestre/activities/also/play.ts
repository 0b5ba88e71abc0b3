/*
 * A click hands the button's `data-to` to `goTo`, if there is one, and reports done either way.
 */
import { wake } from '#book/activities/wake.ts';
import '#book/page/navigation.ts';

wake('also', (card, _record, host) => {
  const button = card.querySelector<HTMLElement>('[data-to]')!;
  button.addEventListener('click', () => {
    globalThis.goTo?.(button.dataset.to!);
    host.progress({ done: true, score: 0, total: 0 });
  });
});
