// Moving through the book, and coming back to where one was.
import { getFlowBlocks } from '../runtime-core.ts';
import { hear } from '../events.ts';
import { forgetBookData, loadBookData, saveBookData, stampProfile } from '../memory.ts';
import type { ShellOptions } from '../options.ts';
import { pageData } from '../page-data.ts';
import { largestShare, nearestCentre } from '../progress/place.ts';
import { settleDownTo, typefacesReady } from './settle.ts';
import { uncover } from '../tabs/tabs.ts';

const place = pageData<ShellOptions['place']>('place-data');
const rules = { 'largest-share': largestShare, 'nearest-centre': nearestCentre };
const current = place in rules ? rules[place as keyof typeof rules] : undefined;
const sections = getFlowBlocks();
const bar = document.getElementById('prog')!;
const title = document.getElementById('head-title')!;
const bookTitle = title.textContent;
const entry = 'last-section';
let stored = '';

function remember(id: string) {
  if (id === stored || !current) return;
  stored = id;
  saveBookData(entry, { id });
}

/** Shows an element, opening the tab that hides it, and moves the keyboard there too. */
function goTo(id: string, event?: Event) {
  event?.preventDefault();
  const target = document.getElementById(id);
  if (!target) return;
  uncover(target);
  settleDownTo(target);
  target.scrollIntoView();
  follow();
  if (target.tabIndex < 0) target.tabIndex = -1;
  target.focus({ preventScroll: true });
}

function smoothTo(id: string): false {
  if (document.getElementById(id)) {
    remember(id);
    setTimeout(() => goTo(id), 80);
  }
  return false;
}

declare global {
  var goTo: ((id: string, event?: Event) => void) | undefined;
  var smoothTo: ((id: string) => false) | undefined;
}

globalThis.goTo = goTo;
globalThis.smoothTo = smoothTo;

// Links inside the book leave the browser's history alone: a step back leaves the book.
document.addEventListener('click', (event) => {
  const link = (event.target as Element).closest('a[href^="#"]');
  const id = link?.getAttribute('href')?.slice(1);
  if (id && document.getElementById(id)) globalThis.goTo?.(id, event);
});

const placed = () =>
  sections
    .map((section) => {
      const { top, bottom } = section.getBoundingClientRect();
      return { id: section.id, top, bottom };
    })
    .filter(({ top, bottom }) => bottom > top);

/** The section at the middle of the screen. */
export const sectionInView = () => nearestCentre(placed(), innerHeight);

function follow() {
  const height = document.documentElement.scrollHeight - innerHeight;
  bar.style.transform = `scaleX(${height > 0 ? scrollY / height : 0})`;
  const shown = placed();
  const toKeep = current?.(shown, innerHeight);
  if (toKeep) remember(toKeep);
  const here = document.getElementById(nearestCentre(shown, innerHeight) ?? '');
  const heading = here?.querySelector('h2:not(dialog h2)')?.textContent ?? bookTitle;
  if (title.textContent !== heading) title.textContent = heading;
}

let waiting = false;
addEventListener(
  'scroll',
  () => {
    if (waiting) return;
    waiting = true;
    requestAnimationFrame(() => {
      waiting = false;
      follow();
    });
  },
  { passive: true },
);

// The browser would bring her back to a height on the page: with other tabs open, that is another topic.
if (!current) history.scrollRestoration = 'manual';
if (place === 'forget') forgetBookData(entry);
if (place !== 'none') stampProfile();
const last = current && loadBookData<{ id?: string }>(entry)?.id;
// An address that names a place in the book holds over where she was last.
const named = document.getElementById(location.hash.slice(1));
if (named) {
  // The browser aimed at it while the sections above had only a guessed height.
  void typefacesReady.then(() => goTo(named.id));
} else if (last) {
  setTimeout(async () => {
    // Letters that arrive on the way would move the place that the page scrolls to.
    await typefacesReady;
    const section = document.getElementById(last);
    if (section) settleDownTo(section);
    // After a reload the browser may have brought the reader back to the middle of her section.
    const isInside =
      current(placed(), innerHeight) === last && section!.getBoundingClientRect().top < 0;
    if (!isInside) section?.scrollIntoView();
  }, 700);
}

if (current) {
  const openTabs = 'open-tabs';
  for (const id of loadBookData<string[]>(openTabs) ?? []) {
    const panel = document.getElementById(id);
    if (panel) uncover(panel);
  }
  hear('book:tab', () => {
    const open = document.querySelectorAll('.tab-panel.active');
    saveBookData(
      openTabs,
      Array.from(open, ({ id }) => id),
    );
  });
}
