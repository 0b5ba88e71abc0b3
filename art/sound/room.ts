// The stone hall around the players: sound leaves each of eight paths a little duller and enters
// all the others.
import { apply, highpass, lowpass } from './filter.ts';
import { RATE, type Signal, type Stereo } from './signal.ts';

const PATHS = [0.0297, 0.0371, 0.0411, 0.0437, 0.0533, 0.0613, 0.0677, 0.0739];
const BEFORE_THE_WALLS = 0.017;
// Pillars and shelves break every sound into many before it reaches the walls.
const PILLARS = [0.0031, 0.0053, 0.0089, 0.0137];

export interface Room {
  /** Seconds until the hall is silent again. */
  echo: number;
  /** How much of the highs its walls swallow, from 0 to 1. */
  dull: number;
}

function scatter(signal: Signal): Signal {
  const result = signal.slice();
  for (const seconds of PILLARS) {
    const line = new Float32Array(Math.round(seconds * RATE));
    for (let i = 0; i < result.length; i++) {
      const held = line[i % line.length]!;
      const inner = result[i]! + 0.62 * held;
      line[i % line.length] = inner;
      result[i] = held - 0.62 * inner;
    }
  }
  return result;
}

export function reverberate([left, right]: Stereo, { echo, dull }: Room): Stereo {
  const enter = (side: Signal) => scatter(apply(side, [highpass(160), lowpass(5500)]));
  const sides = [enter(left), enter(right)] as const;
  const wait = Math.round(BEFORE_THE_WALLS * RATE);
  const paths = PATHS.map((seconds, index) => ({
    line: new Float32Array(Math.round(seconds * RATE)),
    keep: 10 ** ((-3 * seconds) / echo),
    side: sides[index % 2]!,
    dulled: 0,
  }));
  const out: Stereo = [new Float32Array(left.length), new Float32Array(left.length)];
  const heard = new Float64Array(paths.length);
  for (let i = 0; i < left.length; i++) {
    let sum = 0;
    paths.forEach((path, index) => {
      const arriving = path.line[i % path.line.length]!;
      path.dulled += (1 - dull) * (arriving - path.dulled);
      heard[index] = path.keep * path.dulled;
      sum += heard[index]!;
    });
    const shared = (2 / paths.length) * sum;
    paths.forEach((path, index) => {
      const fresh = i >= wait ? path.side[i - wait]! : 0;
      path.line[i % path.line.length] = fresh + heard[index]! - shared;
    });
    out[0][i] = 0.5 * (heard[0]! - heard[3]! + heard[4]! - heard[7]!);
    out[1][i] = 0.5 * (heard[1]! - heard[2]! + heard[5]! - heard[6]!);
  }
  return out;
}
