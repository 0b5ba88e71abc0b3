import { defineActivity, tooFew, type Common } from '#book/activities/activity.ts';

/** Divides the time of a presentation among its steps, in half minutes that add up. */
export interface Script extends Common {
  /** How many minutes she can choose; the first is chosen at the start. */
  minutes: readonly number[];
  /** Two plans: the first is chosen at the start. */
  plans: readonly { label: string; steps: readonly ScriptStep[] }[];
  words?: { minutes?: string; plan?: string; make?: string };
}

export interface ScriptStep {
  /** Of the whole, from 0 to 1. */
  share: number;
  text: string;
}

export const script = defineActivity<Script>({
  type: 'script',
  problems: ({ minutes, plans }) => [
    tooFew('minutes', minutes),
    ...plans.flatMap(({ label, steps }) => [
      Math.abs(steps.reduce((sum, { share }) => sum + share, 0) - 1) > 0.001 &&
        `the shares of "${label}" don't add up to 1`,
      ...minutes.map(
        (length) => length * 2 < steps.length && `"${label}" doesn't fit into ${length} minutes`,
      ),
    ]),
  ],
});
