import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** A plinth that turns under the finger. She swaps the thing on it and signs it; signing is what ends it. */
export interface Showcase extends Common {
  /** The first one stands there at the start. */
  things: readonly { icon: string; name: string }[];
  /** What the little plate says once she has signed; `{name}` is the thing's name. */
  plate: string;
}

export const showcase = defineActivity<Showcase>({
  type: 'showcase',
  problems: ({ things }) => [tooFew('things', things), ...doubled(things.map(({ name }) => name))],
});
