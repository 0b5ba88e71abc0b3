// Brings the printed activities of one type to life, and gives each its ties to the book.
import { showNote } from '../dialogs/dialogs.ts';
import { announce, hear } from '../events.ts';
import { loadBookData, saveBookData } from '../memory.ts';
import type { Common } from './activity.ts';

export interface Progress {
  done: boolean;
  score: number;
  total: number;
}

export interface Host {
  /** The mascot hears it. */
  answer(right: boolean): void;
  /** He says these very words. */
  say(text: string): void;
  /** The crown adds it up. */
  progress(progress: Progress): void;
  /** The book's memory, under the activity's name. It belongs to one pupil. */
  kept: { read(): unknown; write(value: unknown): void };
  /** A timer that `restart` cancels. */
  after(ms: number, run: () => void): void;
  /** The activity begins again: what was pending is dropped. */
  restart(): void;
}

const count = (value: number) => Math.max(0, value || 0);

export function hostOf(card: HTMLElement, { mascot = true, won }: Partial<Common> = {}): Host {
  const { name = '', klvActivityKind: kind } = card.dataset;
  let timers: number[] = [];
  let correct = 0;
  let answered = 0;
  let hasWon = false;

  const host: Host = {
    answer(right) {
      answered += 1;
      correct += right ? 1 : 0;
      const total = Math.max(answered, Number(card.dataset.klvActivityTotal) || 0);
      if (mascot) announce('book:answer', { right, correct, answered, total });
    },
    say(text) {
      if (mascot) announce('book:say', { text });
    },
    progress({ done, score, total }) {
      const detail = { kind, complete: done, score: count(score), total: count(total) };
      card.dataset.klvActivityComplete = done ? '1' : '0';
      card.dataset.klvActivityScore = String(detail.score);
      card.dataset.klvActivityTotal = String(detail.total);
      document.dispatchEvent(new CustomEvent('klv-activity-progress', { detail }));
      const wins = done && score === total;
      if (wins && !hasWon) {
        const { says, dialog } = won ?? {};
        if (says) announce('book:say', { text: says });
        if (dialog) host.after(300, () => showNote('🎉 Parabéns!', dialog));
      }
      hasWon = wins;
    },
    kept: { read: () => loadBookData(name), write: (value) => saveBookData(name, value) },
    after: (ms, run) => void timers.push(window.setTimeout(run, ms)),
    restart() {
      timers.forEach((timer) => clearTimeout(timer));
      timers = [];
      correct = answered = 0;
    },
  };
  return host;
}

/**
 * An activity behind a closed tab sleeps until the tab opens: a long book has dozens. One that fails
 * leaves the others alive.
 */
export function wake<Written>(
  type: string,
  play: (card: HTMLElement, record: Written, host: Host) => void,
): void {
  const asleep = new Set(document.querySelectorAll<HTMLElement>(`[data-activity="${type}"]`));
  const wakeShown = () => {
    for (const card of asleep) {
      if (card.closest('.tab-panel:not(.active)')) continue;
      asleep.delete(card);
      try {
        const record = JSON.parse(card.querySelector(':scope > .act-record')!.textContent);
        play(card, record, hostOf(card, record));
      } catch (error) {
        console.error(`[KLV activity] ${card.id}`, error);
      }
    }
  };
  hear('book:tab', wakeShown);
  wakeShown();
}
