// Shows the book one page at a time: cover, summary, presentation, or one topic.
import { getFlowBlocks } from '../runtime-core.ts';
import { forgetBookData, saveBookData } from '../memory.ts';
import '../page/navigation.ts';
import { isStudied } from '../study/marks.ts';

const bar = document.getElementById('klvTopicPager')!;
const previous = document.getElementById('klvPagerPrev') as HTMLButtonElement;
const next = document.getElementById('klvPagerNext') as HTMLButtonElement;
const pages = [...bar.querySelectorAll<HTMLElement>('.klv-pager-num')];
const blocks = getFlowBlocks();
const cover = bar.querySelector<HTMLElement>('.home')!.dataset.base!;
const bookGoTo = globalThis.goTo;
/** Cover, summary and presentation. */
const front = [cover, 'sumario', 'apresentacao'];
/** In some books they stay above the topic, and the bar shows while the topic does. */
const staysBelow = 'below' in bar.dataset;

let open = -1;

/** Leaves one section of the book on the screen. */
function showOnly(id: string, withBar: boolean): void {
  for (const block of blocks) {
    const stays = block.id === id || (staysBelow && front.includes(block.id));
    block.classList.toggle('klv-topic-pager-hidden', !stays);
  }
  document.body.classList.toggle('klv-topic-pager-mode', open >= 0);
  if (!staysBelow) bar.classList.toggle('show', withBar);
  document.documentElement.classList.toggle('with-pager', withBar);
  refresh();
}

function refresh(): void {
  pages.forEach((page, index) => {
    page.classList.toggle('completed', isStudied(page.dataset.target!));
    page.classList.toggle('current', index === open);
    if (index === open) page.setAttribute('aria-current', 'page');
    else page.removeAttribute('aria-current');
  });
  previous.disabled = open <= 0;
  next.disabled = open < 0 || open === pages.length - 1;
  const current = pages[open];
  const strip = current?.parentElement;
  if (strip) strip.scrollLeft = current.offsetLeft - strip.offsetLeft - strip.clientWidth / 2;
}

function openPage(index: number, scroll = true): void {
  open = Math.min(pages.length - 1, Math.max(0, index));
  const { target, section } = pages[open]!.dataset;
  showOnly(section!, true);
  saveBookData('current-topic', open + 1);
  saveBookData('last-section', { id: target });
  if (scroll) bookGoTo?.(target!);
}

/** The cover, the summary or the presentation; any other name changes nothing. */
function showBaseSection(name: string, scroll = false): void {
  const wanted = name.trim().toLowerCase();
  const id = ['home', 'cover', 'capa'].includes(wanted) ? cover : wanted;
  if (!front.includes(id) || !document.getElementById(id)) return;
  if (staysBelow) return bookGoTo?.(id);
  open = -1;
  showOnly(id, id === 'apresentacao');
  if (scroll) bookGoTo?.(id);
  else scrollTo(0, 0);
}

/** Every way through the book passes here: links, the summary, other scripts. */
globalThis.goTo = (id, event) => {
  if (front.includes(id)) {
    event?.preventDefault();
    showBaseSection(id, true);
    return;
  }
  // The page that holds it; a block of several topics begins with its first one.
  const element = document.getElementById(id);
  const page = pages.findIndex(
    ({ dataset: { section, target } }) =>
      section === id || element?.closest(`#${CSS.escape(target!)}`),
  );
  if (page >= 0 && page !== open) openPage(page);
  bookGoTo?.(id, event);
};

bar.addEventListener('click', ({ target }) => {
  const button = (target as Element).closest('button');
  if (button === previous) openPage(open - 1);
  else if (button === next) openPage(open + 1);
  else if (button?.dataset.base) showBaseSection(button.dataset.base, true);
  else if (button) openPage(pages.indexOf(button));
});

const service = {
  openTopic: (number: number, smooth = true) => openPage((Math.trunc(number) || 1) - 1, smooth),
  showBaseSection,
  showInitialView: () => showBaseSection(cover),
  refresh,
};

declare global {
  var KLVBookTopicPagerRuntime: typeof service | undefined;
}

globalThis.KLVBookTopicPagerRuntime = service;
document.addEventListener('klv-study-progress', refresh);
window.addEventListener('storage', refresh);

// The book always opens on its cover, and below it on its first topic.
history.scrollRestoration = 'manual';
forgetBookData('current-topic');
forgetBookData('last-section');
if (staysBelow) {
  openPage(0, false);
  const shown = new Set<Element>();
  const watcher = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries)
        shown[isIntersecting ? 'add' : 'delete'](target);
      bar.classList.toggle('show', shown.size > 0);
    },
    { rootMargin: '0px 0px -40%' },
  );
  for (const block of blocks) if (!front.includes(block.id)) watcher.observe(block);
} else showBaseSection(cover);
