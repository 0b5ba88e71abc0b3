import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Keeps } from '../keep.ts';

/** Two columns: join each item to its partner. The page mixes the right column. */
export interface Match extends Common, Keeps {
  pairs: readonly (readonly [left: string, right: string])[];
  /** `each` (the default) keeps only right pairs; `end` takes any pair and judges when she asks. */
  check?: 'each' | 'end';
  /**
   * All know `{correct}` and `{total}`. `score` and `found`, said from the first pair on, are for `each`,
   * `open` and `wrong` for `end`.
   */
  words?: { score?: string; found?: string; right?: string; wrong?: string; open?: string };
}

export const match = defineActivity<Match>({
  type: 'match',
  instruction: 'Toque em um item. Depois, no par dele.',
  problems: ({ pairs, check, keep }) => [
    tooFew('pairs', pairs),
    ...doubled(pairs.flat()),
    check === 'end' && keep && 'only pairs that are judged at once can be kept',
  ],
});
