/*
 * Makes each hanging card lean and swing, and reports progress as they are moved. Leaning and
 * clicking both lead to `touch`, which counts each card once in a set they share.
 */
import { wake } from '#book/activities/wake.ts';
import { leanUnder } from './lean.ts';

wake('tilt', (card, _record, host) => {
  const wraps = Array.from(card.querySelectorAll<HTMLElement>('.tilt-wrap'));
  const touched = new Set<HTMLElement>();

  function touch(wrap: HTMLElement) {
    // Leaning calls this at each movement, so without the early return one card would send a
    // stream of reports. With three cards the first two report `done: false` and the third `done:
    // true`.
    if (touched.has(wrap)) return;
    touched.add(wrap);
    host.progress({ done: touched.size === wraps.length, score: 0, total: 0 });
  }

  for (const wrap of wraps) {
    const { classList } = wrap.querySelector('.tilt-cord')!;
    leanUnder(wrap, () => touch(wrap));
    wrap.addEventListener('click', () => {
      classList.remove('swings');
      // Only then does the swing begin anew.
      void wrap.offsetWidth;
      classList.add('swings');
      touch(wrap);
    });
  }
});
