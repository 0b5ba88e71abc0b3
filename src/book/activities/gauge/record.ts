import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** A slider, what each stretch of it means, and what follows from it. It is done once she has moved it. */
export interface Gauge extends Common {
  /** What stands at its left and at its right end. */
  ends: readonly [string, string];
  /** The numbers at its ends: 0 and 100 without it. */
  range?: readonly [from: number, to: number];
  /** Stands after its number, which is shown only then. */
  unit?: string;
  /** In rising order, the first from the left end. */
  readings?: readonly { from: number; text: string }[];
  /** What follows from the number: that many times as much, rounded. A bare count has plain digits. */
  outputs?: readonly Output[];
  /** Where the handle begins; at the left without it. */
  start?: number;
}

export interface Output {
  label: string;
  times: number;
  unit?: string;
  /** Also drawn as a bar that is full at this value. */
  full?: number;
}

export const gauge = defineActivity<Gauge>({
  type: 'gauge',
  problems: ({ range: [low, high] = [0, 100], readings = [], outputs = [] }) => [
    tooFew('readings or outputs', [...readings, ...outputs], 1),
    ...doubled(outputs.map(({ label }) => label)),
    readings.some(({ from }, at) =>
      at ? from <= readings[at - 1]!.from || from > high : from !== low,
    ) && `the readings must begin at ${low} and rise to ${high} at most`,
  ],
});
