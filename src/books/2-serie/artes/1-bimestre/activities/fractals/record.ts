import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';
import type { Kind } from './shapes.ts';

/** Choose a drawing; the computer draws it before her eyes. It is done when each was chosen once. */
export interface Fractals extends Common {
  drawings: readonly {
    kind: Kind;
    label: string;
    /** Tells what the picture shows, also to who can't see it. */
    text: string;
  }[];
}

export const fractals = defineActivity<Fractals>({
  type: 'fractals',
  printed: true,
  problems: ({ drawings }) => [
    tooFew('drawings', drawings),
    ...doubled(drawings.map(({ kind }) => kind)),
  ],
});
