import { defineActivity, tooFew, type Common } from '../activity.ts';

/** A clock that counts up, or down from a time, and speaks up on the way. It follows the real time. */
export interface Clock extends Common {
  /** What it counts down from, in seconds; without it the clock counts up. */
  from?: number;
  /**
   * What she does meanwhile. Each has its own line, and may have its own time. The mascot can name it:
   * `{choice}`.
   */
  choices?: readonly { label: string; text?: string; from?: number }[];
  /** Said at a number of seconds on the clock, in the order of their coming. */
  marks?: readonly (readonly [seconds: number, text: string])[];
  /** Counting up: what is said when she stops, from the longest time to the shortest. */
  stops?: readonly (readonly [from: number, text: string])[];
  /** Each start counts from zero: what she stopped is over. */
  fresh?: boolean;
  /** `{time}` stands for the time on the clock. `over` is said when it has run down. */
  words?: { start?: string; stop?: string; over?: string };
}

export const clock = defineActivity<Clock>({
  type: 'clock',
  problems: ({ from, choices = [], marks = [], stops }) => [
    choices.length > 0 && tooFew('choices', choices),
    ...marks.map(
      ([seconds, text]) =>
        from !== undefined && seconds >= from && `"${text}" comes before the clock starts`,
    ),
    stops && from !== undefined && 'stops are for a clock that counts up',
  ],
});
