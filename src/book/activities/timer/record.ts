import { defineActivity, tooFew, type Common } from '../activity.ts';

/** A circle that leads her through timed phases, such as a breath. Once started it runs to its end. */
export interface Timer extends Common {
  phases: readonly Phase[];
  /** How many times the phases are gone through; once without it. */
  cycles?: number;
  /** At the end the circle says `end`, the line below it `done`. */
  words?: { start?: string; end?: string; done?: string };
}

export interface Phase {
  text: string;
  ms: number;
  /** What the circle grows or shrinks to during the phase; it rests at 1. */
  size?: number;
}

export const timer = defineActivity<Timer>({
  type: 'timer',
  problems: ({ phases, cycles = 1 }) => [
    tooFew('phases', phases, 1),
    cycles < 1 && 'at least one cycle is needed',
    ...phases.map(({ text, ms }) => ms < 500 && `"${text}" is too short: times are milliseconds`),
  ],
});
