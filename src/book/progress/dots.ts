// The row of reading dots: ticked by the reader, or by her reading; the share is shown below.
import { loadBookData, saveBookData } from '../memory.ts';
import { sectionInView } from '../page/navigation.ts';
import { shareRead } from './share.ts';

const row = document.getElementById('progDots')!;
/**
 * Without `list`, the entry holds an object of ids and booleans; with it, an array.
 */
const { by, entry, list } = row.dataset as { by: string; entry: string; list?: string };
const dots = [...row.querySelectorAll<HTMLElement>('.prog-dot')];
const buttons = [...document.querySelectorAll<HTMLElement>('[data-topic-complete]')];

/** How a list keeps a part. */
const kept = (id: string) =>
  list === 'numbers' ? Number(dots.find(({ dataset }) => dataset.mark === id)?.textContent) : id;

const readList = () => loadBookData<unknown[]>(entry) ?? [];
const readMarks = () => loadBookData<Record<string, boolean>>(entry) ?? {};
/**
 * Numbers are compared as numbers: a dot that shows 07 is looked up as 7.
 */
const isRead = (id: string) => (list ? readList().includes(kept(id)) : readMarks()[id] === true);

function mark(id: string, read: boolean): void {
  // Taking the part out first keeps it from being listed twice. With 1 and 3 kept, ticking dot 2
  // gives 1, 3, 2; unticking it gives 1, 3.
  const others = () => readList().filter((one) => one !== kept(id));
  const value = list ? [...others(), ...(read ? [kept(id)] : [])] : { ...readMarks(), [id]: read };
  saveBookData(entry, value);
  draw();
}

/**
 * Reads everything back from the book's memory, so dots and buttons show what was kept, not what
 * was clicked.
 */
function draw() {
  for (const dot of dots) {
    const done = isRead(dot.dataset.mark!);
    dot.classList.toggle('done', done);
    dot.setAttribute('aria-pressed', String(done));
  }
  for (const button of buttons) {
    const { topicComplete, topicIndex } = button.dataset;
    const done = isRead(topicComplete!);
    button.classList.toggle('done', done);
    button.textContent = done ? `✅ Assunto ${topicIndex} concluído` : 'Concluir esse assunto';
  }
  // Counts the classes set just above, so it must follow the loops. 3 of 8 dots give 38%.
  const done = row.querySelectorAll('.done').length;
  const { percent, text } = shareRead(done, dots.length, by === 'button');
  document.getElementById('progFill')!.style.width = `${percent}%`;
  document.getElementById('progPct')!.textContent = text;
}

for (const control of [...dots, ...buttons]) {
  const id = control.dataset.mark ?? control.dataset.topicComplete!;
  control.addEventListener('click', () => {
    // Here a touch only leads to the part; the tick comes from reading.
    if (by === 'reading') globalThis.goTo?.(id);
    else mark(id, !isRead(id));
  });
}

if (by === 'reading') {
  // A part already ticked is passed over, which saves a write and a redraw at each rest.
  const follow = () => {
    const here = dots.find(({ dataset }) => dataset.mark === sectionInView());
    if (here && !here.matches('.done')) mark(here.dataset.mark!, true);
  };
  // Once she rests: what she only scrolls past she hasn't read.
  let resting = 0;
  window.addEventListener(
    'scroll',
    () => {
      clearTimeout(resting);
      resting = window.setTimeout(follow, 500);
    },
    { passive: true },
  );
  // Counts the section in view at opening, before any scroll.
  follow();
}

// The button at a topic's end ticks the topic's dot too.
document.addEventListener('klv-study-progress', draw);
// Needed even after `follow`, which draws only when it ticks something new.
draw();
