import { defineActivity, tooFew, type Common } from '#book/activities/activity.ts';
import type { Verdict } from '#book/activities/draw.ts';

/** She answers for a character, and each answer leads to another question or to a verdict. */
export interface Simulator extends Common {
  steps: readonly Step[];
  verdicts: Readonly<Record<string, { tone: Verdict['tone'] | 'notice'; text: string }>>;
}

export interface Step {
  q: string;
  opts: readonly { text: string; next: Place }[];
}

/** The position of a step, or the key of a verdict. */
export type Place = number | string;

export const simulator = defineActivity<Simulator>({
  type: 'simulator',
  problems: ({ steps, verdicts }) => {
    const places = steps.flatMap(({ opts }) => opts.map(({ next }) => next));
    return [
      tooFew('steps', steps, 1),
      ...places.map(
        (next) =>
          !(next in (typeof next === 'number' ? steps : verdicts)) && `"${next}" leads nowhere`,
      ),
      ...Object.keys(verdicts).map((key) => !places.includes(key) && `nothing leads to "${key}"`),
    ];
  },
});
