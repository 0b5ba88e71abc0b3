/*
 * Shows the detail paragraph that stands at the chosen bar's position, hides the others, and
 * starts the filling when the chart is seen.
 */
import { oneByOne } from '../one-by-one.ts';
import { wake } from '../wake.ts';

wake('bar-chart', (card, _record, host) => {
  const chart = card.querySelector('.bars')!;
  const bars = Array.from(chart.children);
  const details = card.querySelectorAll<HTMLElement>('.bars-details > p');
  oneByOne(host, bars, (chosen) =>
    details.forEach((detail, at) => (detail.hidden = at !== chosen)),
  );

  const watcher = new IntersectionObserver(
    ([{ isIntersecting } = { isIntersecting: false }]) => {
      if (!isIntersecting) return;
      chart.classList.add('filled');
      // One filling is enough: scrolling away and back changes nothing.
      watcher.disconnect();
    },
    { threshold: 0.5 },
  );
  watcher.observe(chart);
});
