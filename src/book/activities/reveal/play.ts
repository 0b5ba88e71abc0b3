/*
 * Runs a printed list of things that open: panels unfold and cards turn from side to side. Either
 * way the item goes to `opened`, which adds it to `seen`, keeps it by its index and reports.
 * `seen` only grows, so closing a panel or turning a card back takes nothing away.
 */
import { fill } from '../draw.ts';
import { voiceIn } from '../voice.ts';
import { wake } from '../wake.ts';
import type { Reveal } from './record.ts';

wake<Pick<Reveal, 'words'>>('reveal', (card, { words = {} }, host) => {
  // Without a text for the end, the counting line stays as it is.
  const { count = '', done = count } = words;
  const list = card.querySelector<HTMLElement>('.reveal')!;
  const items = Array.from(list.children);
  const line = card.querySelector(':scope > [role="status"]');
  const bar = card.querySelector<HTMLElement>(':scope > .act-bar > div');
  const say = voiceIn(card.querySelector<HTMLElement>('.reveal-card > [lang]')?.lang);
  const seen = new Set(items.filter((_, at) => host.kept.read(at) === true));

  function report() {
    const [total, isDone] = [items.length, seen.size === items.length];
    for (const item of items) item.classList.toggle('seen', seen.has(item));
    if (line) line.textContent = fill(isDone ? done : count, { seen: seen.size, total });
    if (bar) bar.style.width = `${(seen.size / total) * 100}%`;
    host.progress({ done: isDone, score: 0, total: 0 });
  }

  function opened(item: Element) {
    seen.add(item);
    host.kept.write(items.indexOf(item), true);
    report();
  }

  function turn(item: Element) {
    const sides = Array.from(item.querySelectorAll<HTMLElement>('.reveal-side'));
    // After the last side comes the front again: with three sides, index 2 leads to (2 + 1) % 3 =
    // 0.
    const next = (sides.findIndex(({ hidden }) => !hidden) + 1) % sides.length;
    sides.forEach((side, at) => (side.hidden = at !== next));
    item.classList.toggle('flipped', next > 0);
    const title = item.querySelector<HTMLElement>('[lang]');
    if (title && next > 0) say(title.textContent);
    opened(item);
  }

  // At the click: `toggle` is told later, on a slow phone after the next panel has been opened.
  function unfold(item: Element) {
    // The clicked panel is left out, as the browser toggles it itself after the click.
    if ('single' in list.dataset)
      for (const other of items) if (other !== item) other.removeAttribute('open');
    opened(item);
  }

  for (const item of items) {
    if (item instanceof HTMLDetailsElement)
      item.querySelector('summary')!.addEventListener('click', () => unfold(item));
    else item.addEventListener('click', () => turn(item));
  }
  // With nothing kept and no line to fill, nothing is reported before the first touch.
  if (seen.size || line) report();
});
