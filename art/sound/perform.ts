// From a written piece to sound: the players breathe with the phrases, none is ever quite on the
// beat, and the hall answers.
import { chance } from '../toolkit/svg.ts';
import { apply, highpass, lowpass } from './filter.ts';
import type { Instrument } from './instrument.ts';
import { reverberate, type Room } from './room.ts';
import { read, type Note } from './score.ts';
import { decibels, ease, inCircles, lay, silence, type Signal, type Stereo } from './signal.ts';

export interface Part {
  instrument: Instrument;
  score: string;
  /** Decibels. */
  level: number;
  /** From -1, the left wall, to 1. */
  seat: number;
  /** How far the player stands back into the hall, from 0 to 1. */
  distance?: number;
}

export interface Piece {
  beatsPerMinute: number;
  beatsPerBar: number;
  /** The length in bars of each phrase; tempo and loudness rise and settle with them. */
  phrases: readonly number[];
  room: Room;
  parts: readonly Part[];
  /** Sounds that follow no score, such as rain. */
  around?: (seconds: number) => Stereo;
}

interface Moment {
  seconds: number;
  /** How far into its phrase, from 0 to 1. */
  phrase: number;
}

const STEPS_PER_BEAT = 24;
/** Seconds before the first beat, for players who are early. */
const LIFT = 0.04;

function timeline({ beatsPerMinute, beatsPerBar, phrases }: Piece): (beat: number) => Moment {
  const moments: Moment[] = [];
  let seconds = 0;
  for (const length of phrases) {
    const steps = length * beatsPerBar * STEPS_PER_BEAT;
    for (let step = 0; step < steps; step++) {
      const phrase = step / steps;
      moments.push({ seconds, phrase });
      const settle = 0.13 * ease((step - steps) / (1.6 * beatsPerBar * STEPS_PER_BEAT) + 1);
      const pace = 1 + 0.025 * Math.sin(Math.PI * phrase) - settle;
      seconds += 60 / (beatsPerMinute * pace * STEPS_PER_BEAT);
    }
  }
  const end = { seconds, phrase: 1 };
  return (beat) => moments[Math.round(beat * STEPS_PER_BEAT)] ?? end;
}

function play(part: Part, notes: readonly Note[], when: (beat: number) => Moment, piece: Piece) {
  const { seconds } = when(Infinity);
  const luck = chance(notes.length + 1000 * part.level + piece.beatsPerMinute);
  const sway = () => luck() + luck() - 1;
  const line = silence(seconds);
  const centre = notes.reduce((sum, { pitch }) => sum + pitch, 0) / notes.length;
  for (const note of notes) {
    const start = when(note.at);
    const metre = note.at % piece.beatsPerBar === 0 ? 0.06 : note.at % 1 === 0 ? 0 : -0.06;
    const shape = 0.16 * Math.sin(Math.PI * start.phrase) + 0.008 * (note.pitch - centre);
    const force = Math.min(1, 0.5 + metre + shape + (note.accent ? 0.14 : 0) + 0.06 * sway());
    const sound = part.instrument.sound({
      frequency: 440 * 2 ** ((note.pitch - 69 + 0.02 * sway()) / 12),
      lasts: when(note.at + note.lasts).seconds - start.seconds,
      force,
      slurred: note.slurred,
      seed: Math.floor(luck() * 2 ** 31),
    });
    const at = LIFT + start.seconds + 0.022 * note.rank + 0.008 * sway();
    lay(line, sound, at, 0.35 + 0.9 * force ** 1.5);
  }
  return line;
}

export function perform(piece: Piece): Stereo {
  const when = timeline(piece);
  const { seconds } = when(Infinity);
  const near: Stereo = piece.around?.(seconds) ?? [silence(seconds), silence(seconds)];
  const far: Stereo = [silence(seconds), silence(seconds)];
  for (const part of piece.parts) {
    const line = play(part, read(part.score, piece.beatsPerBar), when, piece);
    const [voice] = inCircles([line, line], ([mono]) => {
      const coloured = apply(mono, part.instrument.body);
      return [coloured, coloured];
    });
    const distance = part.distance ?? 0.4;
    const angle = ((1 + 0.6 * part.seat) * Math.PI) / 4;
    [Math.cos(angle), Math.sin(angle)].forEach((share, side) => {
      lay(near[side]!, voice, 0, decibels(part.level) * share * (1 - 0.35 * distance));
      lay(far[side]!, voice, 0, decibels(part.level) * share * 0.8 * distance);
    });
  }
  const echo = inCircles(far, (sides) => reverberate(sides, piece.room));
  near.forEach((side, index) => lay(side, echo[index]!, 0, 1));
  return inCircles(near, ([left, right]) => {
    const soften = (side: Signal) => apply(side, [highpass(55), lowpass(7500)]);
    return [soften(left), soften(right)];
  });
}
