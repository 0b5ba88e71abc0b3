import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Closes } from '../closing.ts';
import type { Keeps } from '../keep.ts';

/** Put the rows in their order, then ask for a check. */
export interface Order extends Common, Keeps, Closes {
  /** Rows are moved by arrows (the default), swapped two by two, or numbered in the order she taps. */
  form?: 'arrows' | 'swap' | 'numbers';
  /** In the right order; the page mixes them. */
  items: readonly string[];
  /** `right` and `wrong` know `{correct}` and `{total}`; `open` asks for the rows without a number. */
  words?: { right?: string; wrong?: string; open?: string };
}

const instructions = {
  arrows: undefined,
  swap: 'Toque em duas linhas para trocá-las de lugar.',
  numbers: 'Toque nas linhas na ordem certa. Outro toque tira o número.',
};

const define = defineActivity<Order>({
  type: 'order',
  problems: ({ items }) => [tooFew('items', items, 3), ...doubled(items)],
});

export const order = (name: string, record: Order) =>
  define(name, { instruction: instructions[record.form ?? 'arrows'], ...record });
