import { defineActivity, tooFew, type Common } from '../activity.ts';

/** A slider from 0 to 100, and what each stretch of it means. It is done once she has moved it. */
export interface Gauge extends Common {
  /** What stands at its left and at its right end. */
  ends: readonly [string, string];
  /** In rising order, the first from 0. */
  readings: readonly { from: number; text: string }[];
  /** Where the handle begins; at the left without it. */
  start?: number;
}

export const gauge = defineActivity<Gauge>({
  type: 'gauge',
  problems: ({ readings }) => [
    tooFew('readings', readings, 1),
    readings.some(({ from }, at) =>
      at ? from <= readings[at - 1]!.from || from > 100 : from !== 0,
    ) && 'the readings must begin at 0 and rise to 100 at most',
  ],
});
