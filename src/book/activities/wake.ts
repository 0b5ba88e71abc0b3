// Brings the printed activities of one type to life, and gives each its ties to the book.
import { isStill } from '../../frame/preferences.ts';
import { whenIdle } from '../../platform/pause.ts';
import { showNote } from '../dialogs/dialogs.ts';
import { announce, hear } from '../events.ts';
import { fill } from '../quiz/patterns.ts';
import type { Common, MascotLines } from './activity.ts';
import { keeperOf, type Keeper, type Keeps } from './keep.ts';

export interface Progress {
  done: boolean;
  score: number;
  total: number;
}

export interface Host {
  /**
   * The mascot hears it: he says the activity's own line, else a phrase of the book. Who counts points
   * hears which item was right.
   */
  answer(right: boolean, item?: number): void;
  /** Too small for a phrase of the book: he says the activity's own line, or nothing. */
  step(right: boolean, item?: number): boolean;
  /** The crown adds it up. */
  progress(progress: Progress): void;
  kept: Keeper;
  /** What the activity's own lines know besides `{correct}` and `{total}`. */
  names: Record<string, string>;
  /** A timer that `restart` cancels. */
  after(ms: number, run: () => void): void;
  /** The activity begins again: what was pending is dropped. */
  restart(): void;
  /** Whether she wants a page where nothing moves by itself. */
  isStill(): boolean;
  /**
   * Tells when that share of the element comes into sight, and when it goes: off the screen, behind a
   * closed tab or on a hidden page.
   */
  watch(element: Element, changed: (isSeen: boolean) => void, share?: number): void;
}

const count = (value: number) => Math.max(0, value || 0);

export function hostOf(
  card: HTMLElement,
  { mascot = {}, won, keep }: Partial<Common> & Keeps = {},
): Host {
  const { name = '', klvActivityKind: kind } = card.dataset;
  let timers: number[] = [];
  let correct = 0;
  let answered = 0;
  let hasWon = false;
  // What is found finished at the start was won on another day.
  let isAwake = false;
  queueMicrotask(() => (isAwake = true));

  const totalOf = () => Number(card.dataset.klvActivityTotal) || 0;

  /** Whether the activity has such a line. */
  function says(line: keyof MascotLines): boolean {
    const given = mascot && mascot[line];
    const text =
      typeof given === 'object'
        ? given.find(([from]) => 100 * correct >= from * answered)?.[1]
        : given;
    if (text) {
      const total = totalOf() || answered;
      announce('book:say', { text: fill(text, { ...host.names, correct, total }) });
    }
    return Boolean(text);
  }

  const host: Host = {
    answer(right, item) {
      const said = host.step(right, item);
      const total = Math.max(answered, totalOf());
      if (!said && mascot) announce('book:answer', { right, correct, answered, total });
    },
    step(right, item) {
      if (right && item !== undefined) announce('book:hit', { activity: card.id, item });
      answered += 1;
      correct += right ? 1 : 0;
      return says(right ? 'right' : 'wrong');
    },
    progress({ done, score, total }) {
      const detail = { kind, complete: done, score: count(score), total: count(total) };
      card.dataset.klvActivityComplete = done ? '1' : '0';
      card.dataset.klvActivityScore = String(detail.score);
      card.dataset.klvActivityTotal = String(detail.total);
      document.dispatchEvent(new CustomEvent('klv-activity-progress', { detail }));
      const wins = done && score === total;
      if (wins && !hasWon && isAwake) {
        says('done');
        if (won) host.after(300, () => showNote('🎉 Parabéns!', won.dialog));
      }
      hasWon = wins;
    },
    kept: keeperOf(keep, name),
    names: {},
    after: (ms, run) => void timers.push(window.setTimeout(run, ms)),
    restart() {
      timers.forEach((timer) => clearTimeout(timer));
      timers = [];
      correct = answered = 0;
    },
    isStill,
    watch(element, changed, share = 0) {
      let isOnScreen = false;
      const tell = () => changed(isOnScreen && !document.hidden);
      const look = (changes: IntersectionObserverEntry[]) => {
        const { isIntersecting, intersectionRatio } = changes.pop()!;
        isOnScreen = isIntersecting && intersectionRatio >= share;
        tell();
      };
      new IntersectionObserver(look, { threshold: share }).observe(element);
      document.addEventListener('visibilitychange', tell);
    },
  };
  return host;
}

/**
 * An activity behind a closed tab sleeps until the tab opens: a long book has dozens. The others wake
 * one by one, so that no touch waits for all of them. One that fails leaves the others alive.
 */
export function wake<Written>(
  type: string,
  play: (card: HTMLElement, record: Written, host: Host) => void,
): void {
  const selector = `[data-activity="${type}"]`;
  const asleep = new Set(document.querySelectorAll<HTMLElement>(selector));
  const isShown = (card: HTMLElement) => !card.closest('.tab-panel:not(.active)');
  const rouse = (card: HTMLElement | null) => {
    if (!card || !asleep.delete(card)) return;
    try {
      const record = JSON.parse(card.querySelector(':scope > .act-record')!.textContent);
      play(card, record, hostOf(card, record));
    } catch (error) {
      console.error(`[KLV activity] ${card.id}`, error);
    }
  };
  hear('book:tab', ({ panel }) => {
    const opened = document.getElementById(panel)!;
    for (const card of [...asleep]) if (opened.contains(card) && isShown(card)) rouse(card);
  });
  hear('book:aim', ({ target }) => {
    const isAbove = (card: HTMLElement) =>
      card.compareDocumentPosition(target) & Node.DOCUMENT_POSITION_FOLLOWING;
    for (const card of [...asleep]) if (isAbove(card) && isShown(card)) rouse(card);
  });
  // A touch that comes before its turn is heard all the same.
  document.addEventListener('click', ({ target }) => rouse((target as Element).closest(selector)), {
    capture: true,
  });
  // What she did on another day counts for the topic's crown, whichever tab is open.
  for (const card of asleep)
    if (isShown(card) || 'remembers' in card.dataset) whenIdle(() => rouse(card));
}
