import type { Reading } from '../../reading/blocks.ts';
import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** Choose a card, read its detail below. It is done when each was chosen once. */
export interface Picker extends Common {
  items: readonly PickerItem[];
  /** `slides` have arrows in place of the cards. */
  form?: 'cards' | 'slides';
  /** `false`: no detail is shown until she chooses. */
  firstOpen?: boolean;
}

export interface PickerItem {
  emoji?: string;
  /** A country's two letters. */
  flag?: string;
  title: string;
  /** A smaller line on the card itself. */
  preview?: string;
  /** Over the detail, where it says more than the card's title. */
  heading?: string;
  /** A line under the heading. */
  label?: string;
  text: string | Reading;
}

export const picker = defineActivity<Picker>({
  type: 'picker',
  printed: true,
  problems: ({ items }) => [tooFew('items', items), ...doubled(items.map(({ title }) => title))],
});
