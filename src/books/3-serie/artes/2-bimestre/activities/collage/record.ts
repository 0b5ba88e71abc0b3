import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** A board for scraps of paper, which she adds, moves and turns as she likes. It is done with three on it. */
export interface Collage extends Common {
  /** What each button puts on the board, as often as she wants. */
  scraps: readonly Scrap[];
}

export interface Scrap {
  text: string;
  look: 'news' | 'red' | 'blue' | 'yellow' | 'kraft' | 'black';
}

export const collage = defineActivity<Collage>({
  type: 'collage',
  problems: ({ scraps }) => [tooFew('scraps', scraps), ...doubled(scraps.map(({ text }) => text))],
});
