import { defineActivity, doubled, type Common } from '#book/activities/activity.ts';

/** A cube to turn. Below it stands the text of the side that faces her; it is done when she has seen all six. */
export interface Cube extends Common {
  /** Front, right, back, left, top, bottom. */
  sides: readonly CubeSide[];
}

export interface CubeSide {
  icon: string;
  /** One word, two at most: it must fit on the side. */
  title: string;
  text: string;
}

export const cube = defineActivity<Cube>({
  type: 'cube',
  problems: ({ sides }) => [
    sides.length !== 6 && 'a cube has six sides',
    ...doubled(sides.map(({ title }) => title)),
  ],
});
