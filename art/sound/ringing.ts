// Whatever is struck or plucked and then left alone: strings, bells, skins. Each is a sum of
// partials that start together and fade, the high ones sooner.
import { chance } from '../toolkit/svg.ts';
import type { Instrument, Tone } from './instrument.ts';
import { colour } from './filter.ts';
import { ease, RATE, silence, type Signal } from './signal.ts';

interface Partial {
  frequency: number;
  level: number;
  /** Seconds until it has faded by 60 dB. */
  fades: number;
}

export function ring(partials: readonly Partial[], seconds: number, attack: number): Signal {
  const sound = silence(seconds);
  for (const { frequency, level, fades } of partials) {
    const turn = (2 * Math.PI * frequency) / RATE;
    const keep = 10 ** (-3 / (fades * RATE));
    const next = 2 * keep * Math.cos(turn);
    const last = keep * keep;
    const end = Math.min(sound.length, Math.round(1.3 * fades * RATE));
    let before = -(level * Math.sin(turn)) / keep;
    let y = 0;
    for (let i = 0; i < end; i++) {
      sound[i]! += y;
      const coming = next * y - last * before;
      before = y;
      y = coming;
    }
  }
  for (let i = 0; i < attack * RATE; i++) sound[i]! *= ease(i / (attack * RATE));
  return sound;
}

/** Seconds that a hand needs to silence a string. */
const DAMPING = 0.12;

interface StringKind {
  /** Where along the string the finger plucks, from the bridge (0) to the middle (0.5). */
  plucked: number;
  /** Up to which frequency a soft finger reaches. */
  bright: number;
  /** How long the string of middle A's lower octave sounds, in seconds. */
  sustain: number;
  /** A string sounds on at least this long, even when its written note is shorter. */
  held: number;
}

function pluck(kind: StringKind, { frequency, force, lasts, seed }: Tone): Signal {
  const luck = chance(seed);
  const reach = kind.bright * (0.55 + 0.75 * force);
  const place = kind.plucked * (0.94 + 0.12 * luck());
  const slow = 6.9 / (kind.sustain * (220 / frequency) ** 0.45);
  const partials: Partial[] = [];
  for (let n = 1; n * frequency < Math.min(4 * reach, 9000); n++) {
    const stiff = n * frequency * Math.sqrt(1 + 0.00004 * n * n);
    const level = (Math.sin(Math.PI * n * place) / n) * Math.exp(-(n * frequency) / reach);
    const fades = 6.9 / (slow + 1.1e-6 * stiff ** 2);
    // Two strings lie side by side and are never quite in tune: the sound breathes as it fades.
    partials.push({ frequency: stiff, level: 0.6 * level, fades });
    partials.push({ frequency: stiff * 1.0007, level: 0.4 * level, fades: 0.7 * fades });
  }
  // The finger also knocks on the wood.
  partials.push({ frequency: 118, level: 0.05 * force, fades: 0.14 });
  partials.push({ frequency: 209, level: 0.04 * force, fades: 0.1 });
  const sound = ring(partials, Math.max(lasts, kind.held) + DAMPING, 0.0025);
  const end = sound.length;
  for (let i = end - Math.round(DAMPING * RATE); i < end; i++)
    sound[i]! *= ease((end - i) / (DAMPING * RATE));
  return sound;
}

export const lute: Instrument = {
  sound: (tone) => pluck({ plucked: 0.15, bright: 3200, sustain: 2.6, held: 1.1 }, tone),
  body: [
    colour(125, 3, 1),
    colour(235, 4, 3),
    colour(390, 5, -3),
    colour(560, 4, 3),
    colour(1250, 3, 2),
    colour(2200, 2, 1.5),
  ],
};

export const harp: Instrument = {
  sound: (tone) => pluck({ plucked: 0.31, bright: 2900, sustain: 4.2, held: 2.4 }, tone),
  body: [colour(150, 1.5, -1.5), colour(340, 4, 2), colour(720, 3, 2), colour(1700, 2, 2)],
};

/** A bell of the size that fits in a hand, struck with felt. */
export const bell: Instrument = {
  sound: ({ frequency, force, seed }) => {
    const luck = chance(seed);
    const partials = [
      [1, 1, 4.5],
      [1.0018, 0.5, 3.4],
      [2.0, 0.16, 2.2],
      [2.98, 0.3 * force, 1.3],
      [4.12, 0.1 * force, 0.6],
      [5.43, 0.06 * force, 0.35],
    ].map(([ratio, level, fades]) => ({
      frequency: frequency * ratio! * (1 + 0.0006 * (luck() - 0.5)),
      level: 0.5 * level!,
      fades: fades! * (660 / frequency) ** 0.5,
    }));
    return ring(partials, 5, 0.004);
  },
  body: [],
};

/** A frame drum played with the pads of the fingers; the written pitch is that of its skin. */
export const drum: Instrument = {
  sound: ({ frequency, force }) =>
    ring(
      [
        { frequency, level: 1, fades: 0.42 },
        { frequency: 1.59 * frequency, level: 0.55, fades: 0.26 },
        { frequency: 2.14 * frequency, level: 0.4 * force, fades: 0.17 },
        { frequency: 2.65 * frequency, level: 0.35 * force, fades: 0.12 },
        { frequency: 3.6 * frequency, level: 0.3 * force, fades: 0.07 },
        { frequency: 5.1 * frequency, level: 0.22 * force, fades: 0.04 },
      ],
      0.6,
      0.003,
    ),
  body: [],
};
