import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** Things to tick off. */
export interface Checklist extends Common {
  items: readonly string[];
  /** The ticks stay in the book's memory, under the activity's name. */
  keep?: boolean;
  /** The line below, with `{ticked}` and `{total}`, and what it says when all are ticked. */
  words?: { count?: string; done?: string };
}

export const checklist = defineActivity<Checklist>({
  type: 'checklist',
  problems: ({ items }) => [tooFew('items', items), ...doubled(items)],
});
