import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** A question of opinion. No vote is counted, kept or sent. */
export interface Poll extends Common {
  question?: string;
  options: readonly string[];
  /** What is said to a vote: to any, or to each. Without it bars are drawn, as an illustration. */
  why?: string | readonly string[];
}

export const poll = defineActivity<Poll>({
  type: 'poll',
  problems: ({ options, why }) => [
    tooFew('options', options),
    ...doubled(options),
    Array.isArray(why) && why.length !== options.length && 'it needs a comment an option, or none',
  ],
});
