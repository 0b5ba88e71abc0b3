/** A book's own way to save a result: its button, its words, and what else its memory notes. */
export interface SaveOptions {
  button: string;
  /** The pattern of the entry's name. */
  entry?: string;
  /** A word, or each field's name and what it holds. */
  holds?: string | Readonly<Record<string, SavedValue | true>>;
  /** Said when the school has the result, now and on a later visit: "{correct}/{total}, {percent}%". */
  saved?: string;
  savedBefore?: string;
}

export type SavedValue =
  'correct' | 'total' | 'percent' | 'now' | 'date' | 'quiz' | 'label' | 'topic';
