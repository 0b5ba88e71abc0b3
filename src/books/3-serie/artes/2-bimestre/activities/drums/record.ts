import { defineActivity, doubled, type Common } from '#book/activities/activity.ts';

export type Voice = 'tambor' | 'pandeiro' | 'xeque';

/** A pattern of eight steps that goes round and round, and that she changes while it plays. */
export interface Drums extends Common {
  /** `hits` counts the steps from 1. */
  rows: readonly { voice: Voice; label: string; hits: readonly number[] }[];
  words?: { play?: string; stop?: string; reset?: string };
}

export const drums = defineActivity<Drums>({
  type: 'drums',
  problems: ({ rows }) => [
    ...doubled(rows.map(({ voice }) => voice)),
    ...rows.map(
      ({ label, hits }) =>
        hits.some((step) => !(step >= 1 && step <= 8)) && `"${label}" has eight steps`,
    ),
  ],
});
