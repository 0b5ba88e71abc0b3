import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** A question of opinion. No vote is counted, kept or sent: the bars are an illustration. */
export interface Poll extends Common {
  question?: string;
  options: readonly string[];
  /** What Prof. Velmo says to a vote. */
  says?: string;
}

export const poll = defineActivity<Poll>({
  type: 'poll',
  problems: ({ options }) => [tooFew('options', options), ...doubled(options)],
});
