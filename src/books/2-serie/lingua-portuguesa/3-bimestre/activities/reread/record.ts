import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Links to passages that help with what follows: the heading, and the topic in which it stands. */
export interface Reread extends Common {
  passages: readonly (readonly [topic: string, heading: string])[];
}

export const reread = defineActivity<Reread>({
  type: 'reread',
  printed: true,
  problems: ({ passages }) => [
    tooFew('passages', passages, 1),
    ...doubled(passages.map(([, heading]) => heading)),
  ],
});
