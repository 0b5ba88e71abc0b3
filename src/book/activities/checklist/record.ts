import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Closes } from '../closing.ts';
import type { Keeps } from '../keep.ts';

/** Things to tick off. The line below counts them, or says its band. */
export interface Checklist extends Common, Keeps, Closes {
  items: readonly string[];
  /** Prof. Velmo greets each tick with a phrase of the book, as he greets a right answer. */
  praised?: boolean;
  /** The line below, with `{ticked}` and `{total}`, and what it says when all are ticked. */
  words?: { count?: string; done?: string };
}

export const checklist = defineActivity<Checklist>({
  type: 'checklist',
  problems: ({ items }) => [tooFew('items', items), ...doubled(items)],
});
