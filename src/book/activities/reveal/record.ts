import type { Reading } from '../../reading/blocks.ts';
import { defineActivity, tooFew, type Common } from '../activity.ts';

/** Things that open by touch. It is done when each was opened once. */
export interface Reveal extends Common {
  /** Panels (the habit), panels along a line of dates, or cards that turn. */
  form?: 'accordion' | 'timeline' | 'flip';
  items: readonly RevealItem[];
  /** Opening a panel closes the others. */
  single?: boolean;
  /** Flip: the small line on the front and on each side after it. */
  hints?: readonly string[];
}

export interface RevealItem {
  title: string;
  /** Over the title: a date, an emoji, a kind. */
  label?: string;
  /** A panel holds any reading text. A card has one side for each string, shown in turn. */
  text: string | Reading;
}

export const blocksOf = ({ text }: RevealItem): Reading =>
  typeof text === 'string' ? [text] : text;

export const reveal = defineActivity<Reveal>({
  type: 'reveal',
  printed: true,
  problems: ({ form, items }) => [
    tooFew('items', items, 1),
    ...items.map(
      (item) =>
        form === 'flip' &&
        blocksOf(item).some((side) => typeof side !== 'string') &&
        `the card "${item.title}" can hold only plain texts`,
    ),
  ],
});
