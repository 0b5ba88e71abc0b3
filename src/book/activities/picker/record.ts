import type { Reading } from '../../reading/blocks.ts';
import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** Choose a card, read its detail below. It is done when each was chosen once. */
export interface Picker extends Common {
  /** `flag` is a country's two letters; `label` a line under the detail's title. */
  items: readonly {
    emoji?: string;
    flag?: string;
    label?: string;
    title: string;
    text: string | Reading;
  }[];
  /** `false`: no detail is shown until she chooses. */
  firstOpen?: boolean;
}

export const picker = defineActivity<Picker>({
  type: 'picker',
  printed: true,
  problems: ({ items }) => [tooFew('items', items), ...doubled(items.map(({ title }) => title))],
});
