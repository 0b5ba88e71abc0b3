// Whatever is blown or bowed: a wave that repeats for as long as the player wants, with the
// unsteadiness of breath and arm.
import { chance } from '../toolkit/svg.ts';
import { apply, bandpass, colour, lowpass } from './filter.ts';
import type { Instrument, Tone } from './instrument.ts';
import { ease, noise, RATE, silence, type Signal } from './signal.ts';

interface Player {
  /** The level of the overtone `n` at `frequency`, for a soft and for a full tone. */
  soft: (n: number, frequency: number) => number;
  full: (n: number, frequency: number) => number;
  attack: number;
  release: number;
  /** How far the pitch swings, in hundredths of a semitone, and how often a second. */
  vibrato: { cents: number; rate: number };
  /** The air or the hair of the bow, heard beside the tone. */
  rustle: { level: number; at: (frequency: number) => number };
}

const WAVE = 2048;

function wave(frequency: number, level: Player['soft']): Signal {
  const samples = new Float32Array(WAVE + 1);
  for (let n = 1; n * frequency < 7000; n++) {
    const amount = level(n, n * frequency);
    for (let i = 0; i <= WAVE; i++) samples[i]! += amount * Math.sin((2 * Math.PI * n * i) / WAVE);
  }
  return samples;
}

function sustain(player: Player, { frequency, lasts, force, slurred, seed }: Tone): Signal {
  const luck = chance(seed);
  const soft = wave(frequency, player.soft);
  const full = wave(frequency, player.full);
  const attack = player.attack * (slurred ? 0.5 : 1.15 - 0.3 * force);
  const sound = silence(lasts + player.release);
  const air = apply(noise(lasts + player.release, luck), [
    bandpass(player.rustle.at(frequency), 1.2),
    lowpass(5000),
  ]);
  const rate = player.vibrato.rate * (0.94 + 0.12 * luck());
  const drift = 2 * Math.PI * luck();
  let phase = luck();
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE;
    // The vibrato comes late, as players let a long tone bloom; short tones stay plain.
    const bloom = ease((time - 0.28) / 0.6);
    const swing = bloom * Math.sin(2 * Math.PI * rate * time + drift);
    const scoop = slurred ? 0 : -14 * Math.exp(-time / 0.035);
    const cents = scoop + player.vibrato.cents * swing + 2 * Math.sin(1.7 * time + drift);
    phase = (phase + (frequency * 2 ** (cents / 1200)) / RATE) % 1;

    const arch = 0.84 + 0.16 * Math.sin(Math.PI * Math.min(1, time / Math.max(lasts, 0.01)));
    const open = ease(time / attack) * (1 - ease((time - lasts) / player.release));
    const level = open * arch * (1 + 0.05 * swing);
    const fullness = force * level;
    const place = phase * WAVE;
    const at = Math.floor(place);
    const part = place - at;
    const read = (from: Signal) => from[at]! + part * (from[at + 1]! - from[at]!);
    const tone = (1 - fullness) * read(soft) + fullness * read(full);
    const onset = slurred ? 0 : 2.2 * Math.exp(-time / 0.03) * ease(time / 0.008);
    sound[i] =
      level * (tone + player.rustle.level * air[i]!) + player.rustle.level * onset * open * air[i]!;
  }
  return sound;
}

const strengthOf = (levels: readonly number[]) => (n: number) => levels[n - 1] ?? 0;

/** A tenor recorder: nearly pure, with a breath around it. */
export const recorder: Instrument = {
  sound: (tone) =>
    sustain(
      {
        soft: strengthOf([1, 0.05, 0.1, 0.012, 0.015]),
        full: strengthOf([1, 0.14, 0.26, 0.05, 0.07, 0.015, 0.015]),
        attack: 0.06,
        release: 0.09,
        vibrato: { cents: 9, rate: 4.7 },
        rustle: { level: 0.085, at: (frequency) => 2.1 * frequency },
      },
      tone,
    ),
  body: [colour(900, 1, 1.5), lowpass(5200)],
};

/** A viola da gamba under a slow bow. */
export const viol: Instrument = {
  sound: (tone) =>
    sustain(
      {
        soft: (n, frequency) => (0.8 / n ** 1.25) * Math.exp(-frequency / 1500),
        full: (n, frequency) => (0.8 / n ** 1.05) * Math.exp(-frequency / 2800),
        attack: 0.19,
        release: 0.24,
        vibrato: { cents: 7, rate: 4.9 },
        rustle: { level: 0.05, at: () => 1300 },
      },
      tone,
    ),
  body: [
    colour(115, 4, 1),
    colour(215, 5, 4),
    colour(330, 5, -4),
    colour(460, 5, 4),
    colour(760, 4, -3),
    colour(1100, 3, 3),
    colour(2400, 2, 2),
  ],
};

/** Wet fingers on the rims of glasses. */
export const glass: Instrument = {
  sound: (tone) =>
    sustain(
      {
        soft: strengthOf([1, 0.03, 0.02, 0.01]),
        full: strengthOf([1, 0.1, 0.06, 0.03, 0.015]),
        attack: 0.5,
        release: 1.1,
        vibrato: { cents: 4, rate: 3.6 },
        rustle: { level: 0.03, at: (frequency) => frequency },
      },
      tone,
    ),
  body: [],
};
