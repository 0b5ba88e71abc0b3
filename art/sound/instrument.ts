import type { Filter } from './filter.ts';
import type { Signal } from './signal.ts';

export interface Tone {
  frequency: number;
  /** Seconds. */
  lasts: number;
  /** From 0, barely touched, to 1. */
  force: number;
  /** Begun without a new breath or a new stroke of the bow. */
  slurred: boolean;
  seed: number;
}

export interface Instrument {
  sound: (tone: Tone) => Signal;
  /** What wood and air add to every tone. */
  body: readonly Filter[];
}
