/** A book's own way to save a result: its button, its words, and what else its memory notes. */
export interface SaveOptions {
  button: string;
  /** Stands below it: what saving is for. */
  hint?: string;
  /** The pattern of the entry's name. */
  entry?: string;
  /** A word, or each field's name and what it holds. */
  holds?: string | Readonly<Record<string, SavedValue | true>>;
  /**
   * Said when the school has the result: "{correct}/{total}, {percent}%". `{date}` and `{time}` tell when
   * she saved it.
   */
  saved?: string;
  /** On a later visit, when not the same. */
  savedBefore?: string;
  /**
   * The banner from the first answer on; it knows `{answered}` too. Its button notes on the device how
   * far she is: the school and the topic wait for the last answer.
   */
  soFar?: readonly [emoji: string, text: string, sub: string];
}

export type SavedValue =
  'correct' | 'total' | 'percent' | 'now' | 'date' | 'quiz' | 'label' | 'topic';
