import { wake } from '../wake.ts';

wake('bar-chart', (card, _record, host) => {
  const chart = card.querySelector('.bars')!;
  const bars = Array.from(chart.children);
  const details = Array.from(card.querySelector('.bars-details')!.children);
  const seen = new Set<number>();

  function open(chosen: number) {
    bars.forEach((bar, at) => bar.setAttribute('aria-pressed', String(at === chosen)));
    details.forEach((detail, at) => detail.classList.toggle('open', at === chosen));
    seen.add(chosen);
    host.progress({ done: seen.size === bars.length, score: 0, total: 0 });
  }
  bars.forEach((bar, at) => bar.addEventListener('click', () => open(at)));

  const watcher = new IntersectionObserver(
    ([{ isIntersecting } = { isIntersecting: false }]) => {
      if (!isIntersecting) return;
      chart.classList.add('filled');
      watcher.disconnect();
    },
    { threshold: 0.5 },
  );
  watcher.observe(chart);
});
