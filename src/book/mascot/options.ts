/** How Prof. Velmo behaves in a book. What is left out he doesn't do. Times are milliseconds. */
export interface MascotOptions {
  /** Greets the reader; without `for` the greeting stays until it is closed. */
  welcome?: { after: number; for?: number };
  /** How long a line stays, and longer when it takes longer to read; without it until it is closed. */
  plain?: number;
  /** Offers a curiosity when the reader reaches a new section. */
  offer?: {
    /** From reaching the section to the offer. */
    after: number;
    for: number;
    /** The share of the screen that the section must have reached. */
    share: number;
    /** He makes no other offer while one is unanswered. */
    waitsForAnswer?: boolean;
    /** How often, from 0 to 1, he only says one of `remark` and offers nothing. */
    remarks?: number;
  };
  /** Taps and curiosities go through their lists in order: each offer can name its curiosity. */
  inTurn?: boolean;
  /** Quick taps on him that are too many, and how long he says so. */
  anger?: { taps: number; for?: number };
  /** Comments each answer; `sharp`: less kindly when most of them are wrong. */
  reacts?: { sharp?: boolean; for?: number };
  /** Repeats a finished quiz's result. */
  saysResult?: boolean;
  /**
   * His curiosities in the text: `offer` asks first, `next` shows one more at each tap, `bubble`
   * says them in his bubble.
   */
  box?: 'offer' | 'next' | 'bubble';
  /** Where a `next` box is worded otherwise. */
  boxWords?: { icon?: string; label?: string; more?: string };
  /** The box stands over the topic's tabs, and not at the end of its text. */
  boxAbove?: boolean;
  /** What closing a `next` box does to it. */
  boxCloses?: 'hides' | 'shrinks';
}
