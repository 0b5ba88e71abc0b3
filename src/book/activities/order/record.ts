import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** Move the rows up and down, then ask for a check. */
export interface Order extends Common {
  /** In the right order; the page mixes them. */
  items: readonly string[];
  /** Both know `{correct}` and `{total}`. */
  words?: { right?: string; wrong?: string };
}

export const order = defineActivity<Order>({
  type: 'order',
  problems: ({ items }) => [tooFew('items', items, 3), ...doubled(items)],
});
