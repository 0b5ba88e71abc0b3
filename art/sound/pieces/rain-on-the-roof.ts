// A aeolian. Rain outside, a harp counts the drops, a viol remembers something.
import type { Piece } from '../perform.ts';
import { rain } from '../rain.ts';
import { bell, harp } from '../ringing.ts';
import { bars, broken, rest } from '../score.ts';
import { recorder, viol } from '../sustained.ts';

/**
 * Writes a harp piece with viol, recorder and bell above it, in bars of four beats. The harp takes
 * five-note chords through eight-place patterns, and `memory` followed by `homecoming` makes the
 * eight bars that lie under `viola` both times. Each part comes to 29 bars, the sum of `phrases`.
 */
const falling = '1 5 4 3 2 5 4 3';
const rising = '1 2 3 4 5 4 3 2';

const memory = `
  a2 e3 c4 e4 a4 | f3 a3 c4 f4 a4 | c3 g3 c4 e4 g4 | b2 g3 d4 g4 b4 |
  a2 e3 c4 a4 c5 | d3 f3 a3 d4 a4`;
/**
 * Written out instead of broken because its first bar holds two chords, f3 and g3, of four half
 * beats each, while `broken` makes one whole bar of every chord.
 */
const homecoming = 'f3:.5 c5 a4 f4 g3 d5 b4 g4 | a2 c5 a4 e4 c4 a4 e4 c4';
/**
 * The viol holds the lowest notes of these chords, c3 b2 a2 g2 f3 e3 d3 e3, as a bass written
 * separately below. The two have to change together.
 */
const clearing = `
  c3 g3 c4 e4 g4 | b2 g3 b3 d4 g4 | a2 e3 c4 e4 a4 | g2 e3 b3 e4 g4 |
  f3 a3 c4 f4 a4 | e3 g3 c4 e4 g4 | d3 a3 d4 f4 a4 | e3 g3 b3 e4 b4`;

const viola = [
  '-:1 e4 a4~ b4~ | c5:2.5~ b4:.5~ a4:1 | g4:2 e4:1~ g4~ | b4:1.5~ a4:.5~ g4:1.5 -:.5',
  'a4:1 c5~ d5~ e5 | d5:2~ c5:1~ b4 | c5~ a4 b4:2~ | a4:3 -:1',
];

/**
 * `around` takes the function `rain` itself, not its result, since the length in seconds is not
 * known here.
 */
export const rainOnTheRoof: Piece = {
  beatsPerMinute: 82,
  beatsPerBar: 4,
  phrases: [2, 4, 4, 4, 4, 4, 4, 3],
  room: { echo: 2.4, dull: 0.45 },
  around: rain,
  parts: [
    {
      instrument: harp,
      level: -3,
      seat: -0.3,
      score: bars(
        broken('1 - 5 - 3 - 4 -', 'a2 e3 c4 e4 a4 | a2 e3 c4 e4 b4'),
        broken(falling, memory),
        homecoming,
        broken(rising, clearing),
        broken(falling, memory),
        homecoming,
        'a2:1 e3 a3 c4 | a2+e3+a3:4 | -',
      ),
    },
    {
      instrument: viol,
      level: -7,
      seat: 0.25,
      distance: 0.5,
      score: bars(
        rest(2, 4),
        ...viola,
        'c3:4 | b2 | a2 | g2 | f3 | e3 | d3 | e3',
        ...viola,
        rest(3, 4),
      ),
    },
    {
      instrument: recorder,
      level: -12,
      seat: 0,
      distance: 0.65,
      score: bars(
        rest(10, 4),
        'e5:2 g5:1~ e5 | d5:2.5~ e5:.5~ d5:1 | c5~ d5~ e5 c5 | b4:3 -:1',
        'a4:1.5~ b4:.5~ c5:1~ a4 | g4:2 c5:1~ g4 | f4~ a4~ d5~ c5~ | b4:3 -:1',
        rest(4, 4),
        '-:2 c5:1~ e5~ | f5:3 -:1 | -:2 g4:1~ d5~ | c5:3 -:1',
        rest(3, 4),
      ),
    },
    {
      instrument: bell,
      level: -20,
      seat: 0.6,
      distance: 0.9,
      score: bars('e6:4', rest(9, 4), 'g5', rest(7, 4), 'e6', rest(7, 4), '-:2 a5 | -:2 e5 | -:4'),
    },
  ],
};
