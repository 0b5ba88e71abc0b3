// One channel of sound, and the few things done to it everywhere.

import type { Chance } from '../toolkit/svg.ts';

export const RATE = 44_100;

export type Signal = Float32Array;
export type Stereo = [left: Signal, right: Signal];

export const silence = (seconds: number): Signal => new Float32Array(Math.round(seconds * RATE));

/** Adds `sound` to `onto`. What reaches past the end comes in again at the start, so that a piece
 *  that repeats carries its last notes over into its first. */
export function lay(onto: Signal, sound: Signal, at: number, gain: number): void {
  const start = Math.round(at * RATE) + onto.length;
  for (let i = 0; i < sound.length; i++) onto[(start + i) % onto.length]! += gain * sound[i]!;
}

export const decibels = (level: number): number => 10 ** (level / 20);

/** From 0 to 1 without a corner at either end. */
export const ease = (x: number): number =>
  x <= 0 ? 0 : x >= 1 ? 1 : (1 - Math.cos(Math.PI * x)) / 2;

/** Longest time for which a filter or the hall still remembers a sound. */
const MEMORY = 6;

/** Changes a repeating sound so that it goes on without a seam: its end is heard first. */
export function inCircles(sides: Stereo, change: (sides: Stereo) => Stereo): Stereo {
  const lead = Math.min(sides[0].length, MEMORY * RATE);
  const led = (side: Signal) => {
    const longer = new Float32Array(lead + side.length);
    longer.set(side.subarray(-lead));
    longer.set(side, lead);
    return longer;
  };
  const [left, right] = change([led(sides[0]), led(sides[1])]);
  return [left.subarray(lead), right.subarray(lead)];
}

/** Every frequency at once, as air and sand make it. */
export const noise = (seconds: number, luck: Chance): Signal =>
  silence(seconds).map(() => luck() + luck() - 1);
