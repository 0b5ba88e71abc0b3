// What the pieces of a book's page tell each other. The mascot hears the quiz without the quiz
// knowing that there is one.

import type { Mood } from './mascot/rules.ts';
import type { Answer, JudgedItem } from './quiz/judge.ts';
import type { ReasonsDialog } from './quiz/options.ts';

export interface BookEvents {
  /** A question was answered, in a quiz or in a game. The counts include this answer. */
  'book:answer': { right: boolean; correct: number; answered: number; total: number };
  /** She has just answered an item of an activity, or a question of a quiz, right. */
  'book:hit': { activity: string; item: number };
  /** The last question of a quiz was answered: the banner's line, and the share of right answers. */
  'book:result': { quiz: string; line: string; percent: number };
  /** She wants to know why each option of an answered question is right or wrong. */
  'book:reasons': { card: HTMLElement; item: JudgedItem; answer: Answer; dialog: ReasonsDialog };
  /** The page is about to scroll to an element: what lies above it must have its height by then. */
  'book:aim': { target: Element };
  /** Another tab was opened. */
  'book:tab': { panel: string };
  /** Somebody asks the mascot to say something. */
  'book:say': { text: string; mood?: Mood };
}

export function announce<Name extends keyof BookEvents>(name: Name, detail: BookEvents[Name]) {
  document.dispatchEvent(new CustomEvent(name, { detail }));
}

export function hear<Name extends keyof BookEvents>(
  name: Name,
  listener: (detail: BookEvents[Name]) => void,
) {
  document.addEventListener(name, (event) =>
    listener((event as CustomEvent<BookEvents[Name]>).detail),
  );
}
