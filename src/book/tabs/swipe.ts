/*
 * Draws a row of dots under each tab bar and turns a sideways swipe into a step to the next tab.
 * The start of a touch is remembered or refused, and its end is measured against it. The swipe
 * itself changes no dots: they are redrawn when 'book:tab' is announced.
 */
import { newElement } from '../../frame/parts.ts';
import { hear } from '../events.ts';
import '../page/navigation.ts';

/**
 * Only the wrap's own buttons: tabs nested in a panel would upset the order and the count.
 */
const tabsOf = (wrap: Element) => [
  ...wrap.querySelectorAll<HTMLElement>(':scope > .tabs-nav > .tab-btn'),
];

function drawDots(): void {
  for (const wrap of document.querySelectorAll('.tabs-wrap')) {
    const tabs = tabsOf(wrap);
    const row = wrap.querySelector(':scope > .pg-dots') ?? newElement('div', 'pg-dots');
    if (!row.isConnected) wrap.querySelector('.tabs-nav')!.after(row);
    row.replaceChildren(
      ...tabs.map((tab) => newElement('i', `pg-dot ${tab.matches('.active') ? 'active' : ''}`)),
    );
  }
}

/** What moves sideways itself, or is played, keeps the finger. */
function keepsFinger(target: Element): boolean {
  if (target.closest('.act, .quiz-section, input, textarea')) return true;
  for (let part: Element | null = target; part; part = part.parentElement)
    if (part.scrollWidth > part.clientWidth && /auto|scroll/.test(getComputedStyle(part).overflowX))
      return true;
  return false;
}

let start: Touch | undefined;
document.addEventListener(
  'touchstart',
  ({ touches, target }) => {
    // A second finger clears the start, so a pinch that began with one finger is no swipe.
    start = touches.length === 1 && !keepsFinger(target as Element) ? touches[0] : undefined;
  },
  { passive: true },
);
document.addEventListener(
  'touchend',
  ({ changedTouches, target }) => {
    if (!start) return;
    const { clientX, clientY } = changedTouches[0]!;
    const [across, down] = [clientX - start.clientX, clientY - start.clientY];
    // 80 across and 30 down is a swipe; 80 across and 50 down is more than half, and taken for
    // scrolling.
    if (Math.abs(across) < 70 || Math.abs(down) > Math.abs(across) / 2) return;
    const wrap = (target as Element).closest('.tabs-wrap');
    const tabs = wrap ? tabsOf(wrap) : [];
    const open = tabs.findIndex((tab) => tab.matches('.active'));
    // Past either end there is no tab and nothing happens: the swipe doesn't go round.
    const next = tabs[open + (across < 0 ? 1 : -1)];
    if (next) globalThis.goTo?.(next.dataset.tab!);
  },
  { passive: true },
);

hear('book:tab', drawDots);
drawDots();
