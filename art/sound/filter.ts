/*
 * Shapes sound with recursive filters. The makers turn a frequency in hertz and a sharpness into
 * five weights by way of `corner` and `filter`, which divides by `a0` so that the newest output
 * needs no weight of its own. `apply` then runs a signal through a list of filters in order, each
 * working on the result of the one before.
 */
import { RATE, type Signal } from './signal.ts';

/** A second-order filter: what comes in, weighted, and what went out, weighted. */
export interface Filter {
  in: [number, number, number];
  out: [number, number];
}

type Weights = [number, number, number];

const filter = ([b0, b1, b2]: Weights, [a0, a1, a2]: Weights): Filter => ({
  in: [b0 / a0, b1 / a0, b2 / a0],
  out: [a1 / a0, a2 / a0],
});

function corner(frequency: number, sharpness: number) {
  const turn = (2 * Math.PI * frequency) / RATE;
  return { cos: Math.cos(turn), width: Math.sin(turn) / (2 * sharpness) };
}

export function lowpass(frequency: number, sharpness = Math.SQRT1_2): Filter {
  const { cos, width } = corner(frequency, sharpness);
  return filter([(1 - cos) / 2, 1 - cos, (1 - cos) / 2], [1 + width, -2 * cos, 1 - width]);
}

export function highpass(frequency: number, sharpness = Math.SQRT1_2): Filter {
  const { cos, width } = corner(frequency, sharpness);
  return filter([(1 + cos) / 2, -1 - cos, (1 + cos) / 2], [1 + width, -2 * cos, 1 - width]);
}

export function bandpass(frequency: number, sharpness: number): Filter {
  const { cos, width } = corner(frequency, sharpness);
  return filter([width, 0, -width], [1 + width, -2 * cos, 1 - width]);
}

/** Lifts or lowers one region, as the wood of an instrument does. */
export function colour(frequency: number, sharpness: number, level: number): Filter {
  const { cos, width } = corner(frequency, sharpness);
  // It multiplies above the fraction and divides below, so the centre changes by its square: level
  // 6 gives 1.41, and 1.41 squared is about 2, which is 6 dB.
  const lift = 10 ** (level / 40);
  return filter(
    [1 + width * lift, -2 * cos, 1 - width * lift],
    [1 + width / lift, -2 * cos, 1 - width / lift],
  );
}

export function apply(signal: Signal, filters: readonly Filter[]): Signal {
  // A copy, so the caller's signal stays as it was.
  const result = signal.slice();
  for (const { in: into, out } of filters) {
    const [b0, b1, b2] = into;
    const [a1, a2] = out;
    // What the next two samples still get from this one and the one before it.
    let next = 0;
    let afterNext = 0;
    for (let i = 0; i < result.length; i++) {
      const x = result[i]!;
      const y = b0 * x + next;
      next = b1 * x - a1 * y + afterNext;
      afterNext = b2 * x - a2 * y;
      result[i] = y;
    }
  }
  return result;
}
