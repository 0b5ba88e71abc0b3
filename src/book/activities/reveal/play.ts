import { wake } from '../wake.ts';

wake('reveal', (card, _record, host) => {
  const list = card.querySelector<HTMLElement>('.reveal')!;
  const items = Array.from(list.children);
  const seen = new Set<Element>();

  function opened(item: Element) {
    seen.add(item);
    host.progress({ done: seen.size === items.length, score: 0, total: 0 });
  }

  function turn(item: Element) {
    const sides = Array.from(item.querySelectorAll<HTMLElement>('.reveal-side'));
    const next = (sides.findIndex(({ hidden }) => !hidden) + 1) % sides.length;
    sides.forEach((side, at) => (side.hidden = at !== next));
    item.classList.toggle('flipped', next > 0);
    opened(item);
  }

  // At the click: `toggle` is told later, on a slow phone after the next panel has been opened.
  function unfold(item: Element) {
    if ('single' in list.dataset)
      for (const other of items) if (other !== item) other.removeAttribute('open');
    opened(item);
  }

  for (const item of items) {
    if (item instanceof HTMLDetailsElement)
      item.querySelector('summary')!.addEventListener('click', () => unfold(item));
    else item.addEventListener('click', () => turn(item));
  }
});
