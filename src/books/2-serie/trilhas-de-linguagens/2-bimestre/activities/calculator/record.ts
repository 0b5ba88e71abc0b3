import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Answers that add up to a number, and what it means. Nothing of it is kept or sent. */
export interface Calculator extends Common {
  inputs: readonly Input[];
  /** The sum is never higher. */
  most?: number;
  /** From the lowest sum to the highest. All texts know `{result}` and the names of `values`. */
  readings: readonly { from: number; title: string; text: string; colour?: string }[];
  /** Stands below every reading. */
  more?: string;
  /** Further numbers. */
  values?: Readonly<Record<string, Value>>;
}

/** That many `times` the sum, in so many decimals or rounded `up`. `of` names one and several of them. */
export interface Value {
  times: number;
  digits?: number;
  up?: boolean;
  of?: readonly [one: string, several: string];
}

/** Chosen, it adds the option's position, `times` as much; moved, the number under the handle. */
export interface Input {
  label: string;
  times: number;
  options?: readonly string[];
  to?: number;
  step?: number;
  start?: number;
  unit?: string;
}

export const calculator = defineActivity<Calculator>({
  type: 'calculator',
  problems: ({ inputs, readings }) => [
    tooFew('inputs', inputs),
    tooFew('readings', readings, 1),
    ...doubled(inputs.map(({ label }) => label)),
    ...inputs.map(
      ({ label, options, to }) => !options === !to && `"${label}" needs options or a "to"`,
    ),
  ],
});
