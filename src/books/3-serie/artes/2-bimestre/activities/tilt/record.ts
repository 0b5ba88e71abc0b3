import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/**
 * Cards that lean towards the finger, as if they hung from a thread, and swing when touched. All their text can
 * be read at once. It is done when each has moved.
 */
export interface Tilt extends Common {
  cards: readonly { icon: string; title: string; text: string }[];
}

export const tilt = defineActivity<Tilt>({
  type: 'tilt',
  printed: true,
  problems: ({ cards }) => [tooFew('cards', cards), ...doubled(cards.map(({ title }) => title))],
});
