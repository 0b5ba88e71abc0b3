import type { Reading } from '../../reading/blocks.ts';
import { defineActivity, tooFew, type Common } from '../activity.ts';
import type { Keeps } from '../keep.ts';

/** Things that open by touch. It is done when each was opened once. */
export interface Reveal extends Common, Keeps {
  /** Panels (the default), panels along a line of dates, or cards that turn. */
  form?: 'accordion' | 'timeline' | 'flip';
  items: readonly RevealItem[];
  /** Opening a panel closes the others. */
  single?: boolean;
  /** Flip: the small line on the front and on each side after it. */
  hints?: readonly string[];
  /** Flip: the language in which a title is read aloud when its card turns. */
  voiceLang?: string;
  /** A line that counts what was opened, with `{seen}` and `{total}`, and what it says at the end. */
  words?: { count?: string; done?: string };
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
