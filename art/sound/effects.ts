// The short sounds of the home page. All are in D, because some of them sound together.
import { perform, type Piece } from './perform.ts';
import { bell, harp, lute } from './ringing.ts';
import { ease, RATE, type Stereo } from './signal.ts';
import { glass, recorder, viol } from './sustained.ts';
import { hinge, page, wood } from './things.ts';

/** Plays a piece that does not repeat and fades out what is left of it after `seconds`. */
function once(seconds: number, piece: Omit<Piece, 'beatsPerMinute' | 'phrases'>): Stereo {
  // Rest enough that nothing comes round to the start.
  const length = Math.ceil(seconds / (piece.beatsPerBar / 2));
  const sides = perform({ ...piece, beatsPerMinute: 120, phrases: [length, 4] });
  const cut = (side: Float32Array) =>
    side
      .slice(0, seconds * RATE)
      .map((sample, i) => sample * ease((6 * (seconds - i / RATE)) / seconds));
  return [cut(sides[0]), cut(sides[1])];
}

const closet = { echo: 0.9, dull: 0.5 };

/** A shelf slides open and its books greet. */
export const shelfOpens = () =>
  once(1.6, {
    beatsPerBar: 4,
    room: closet,
    parts: [
      { instrument: hinge, level: 11, seat: 0, score: 'c2:1 -:3' },
      { instrument: wood, level: -5, seat: 0, score: 'g3:1 -:.25 d3:.5> -:2.25' },
      { instrument: harp, level: -2, seat: 0, score: '-:.5 d4:.25 a4 d5 f5 a5:2 -:.5' },
      { instrument: bell, level: -14, seat: 0, score: '-:1.5 d6:2.5' },
    ],
  });

/** The book is awake: a small bell and its fifth. */
export const bookAwake = () =>
  once(1.3, {
    beatsPerBar: 4,
    room: closet,
    parts: [
      { instrument: bell, level: -4, seat: 0, score: 'd5:.25 a5:3.75' },
      { instrument: harp, level: -6, seat: 0, score: 'd4+a4:.25 d5+f#5:3.75' },
    ],
  });

/** The book sleeps under its seal: two soft knocks and a low, kind no. */
export const bookSealed = () =>
  once(1.1, {
    beatsPerBar: 4,
    room: closet,
    parts: [
      { instrument: wood, level: -4, seat: 0, score: 'a3:.25 e3:3.75' },
      { instrument: lute, level: -3, seat: 0, score: '-:.25 f4:.5 d4+a3:3.25' },
    ],
  });

/** Pages turn by themselves, and light rises from them. */
export const bookOpens = () =>
  once(1.9, {
    beatsPerBar: 4,
    room: { echo: 1.4, dull: 0.4 },
    parts: [
      { instrument: wood, level: -10, seat: 0, score: 'd3:4' },
      { instrument: page, level: 9, seat: 0, score: '-:.25 g4:1 g4:.75 g4 g4 -:.5' },
      { instrument: glass, level: -12, seat: 0, score: 'd4+a4+d5:3 -:1' },
      { instrument: harp, level: -5, seat: 0, score: '-:.75 d4:.25 f#4 a4 d5 f#5 a5 d6:1.75' },
      { instrument: bell, level: -13, seat: 0, score: '-:2.25 d6:1.75' },
    ],
  });

/** The wizard has a notice: a call of the recorder, and the bell of the tower. */
export const notice = () =>
  once(7.5, {
    beatsPerBar: 4,
    room: { echo: 1.9, dull: 0.4 },
    parts: [
      {
        instrument: recorder,
        level: -12,
        seat: 0.1,
        score: 'd5:1 a4:.5~ d5~ e5:1 f5~ | g5:1.5~ f5:.5~ e5:1 c5 | d5:3 -:1',
      },
      {
        instrument: lute,
        level: -4,
        seat: -0.2,
        score: 'd3:.5 a3 d4 f4 a3 d4 f4 a4 | c3 g3 c4 e4 a2 e3 a3 c4 | d3+a3+d4+f#4:4',
      },
      { instrument: bell, level: -14, seat: 0.3, score: 'd6:4 | -:4 | d5:1 a5 d6:2' },
    ],
  });

/** The great doors: a latch, old hinges, and the hall's warm light as a chord. */
export const doorsOpen = (seconds: number) =>
  once(seconds, {
    beatsPerBar: 4,
    room: { echo: 2.6, dull: 0.35 },
    parts: [
      { instrument: wood, level: -3, seat: 0, score: '-:1 d3:.5> a2:2.5' },
      { instrument: hinge, level: 18, seat: -0.2, score: '-:1.5 g1:2.5 | a1:2 -:2' },
      {
        instrument: viol,
        level: -10,
        seat: -0.2,
        score: '-:.5 d3:3.5~ | d3+a3+d4:4~ | d3+a3+f#4:2.5 -:1.5',
      },
      { instrument: glass, level: -14, seat: 0.2, score: '-:4 | d4+a4+d5:4~ | f#4+a4+d5:2 -:2' },
      {
        instrument: harp,
        level: -4,
        seat: 0.3,
        score: '-:3 d3:.25 a3 d4 f#4 | a4 d5 f#5 a5 d6:3 | d3+a3+d4+f#4:4',
      },
      {
        instrument: recorder,
        level: -14,
        seat: 0,
        distance: 0.7,
        score: '-:4 | -:2 a4:1~ d5~ | e5~ f#5:2.5 -:.5',
      },
      { instrument: bell, level: -14, seat: -0.3, score: '-:4 | -:1 d6:3 | -:2 a5:2' },
    ],
  });
