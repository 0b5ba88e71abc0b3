import { wake } from '#book/activities/wake.ts';

const tickMs = 35;
const ticks = 60;

wake('counter', (card, _record, host) => {
  const figures = Array.from(card.querySelectorAll<HTMLElement>('[data-to]'));
  const isStill =
    document.documentElement.matches('.klv-reduce-motion') ||
    matchMedia('(prefers-reduced-motion: reduce)').matches;

  function count(tick: number) {
    for (const figure of figures) {
      const to = Number(figure.dataset.to);
      const reached = Math.min(to, Math.max(1, Math.ceil(to / ticks)) * tick);
      if (!isStill) figure.textContent = String(reached);
    }
    if (tick < ticks) host.after(tickMs, () => count(tick + 1));
    else host.progress({ done: true, score: 0, total: 0 });
  }

  const watcher = new IntersectionObserver(
    (changes) => {
      if (!changes.pop()!.isIntersecting) return;
      watcher.disconnect();
      count(1);
    },
    { threshold: 0.4 },
  );
  watcher.observe(card.querySelector('.counter')!);
});
