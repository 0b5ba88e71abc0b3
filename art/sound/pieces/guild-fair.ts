// G mixolydian, written in eighths. A dance from the square, heard through a half-open window.
// Each strain is played twice, first left open, then closed.
import type { Piece } from '../perform.ts';
import { bell, drum, harp, lute } from '../ringing.ts';
import { bars, broken, rest } from '../score.ts';
import { recorder, viol } from '../sustained.ts';

/**
 * Builds a dance from short chords and two melodic strains, which are spread and joined in
 * different orders for six parts. The lute's chord lists and the tunes of recorder and harp are
 * cut to the same lengths, six bars of strain and two of ending, so that they stay together. Each
 * part fills 47 bars, the sum of `phrases`.
 */
const G = 'g3 b3 d4 g4';
const F = 'f3 a3 c4 f4';
const C = 'c3 g3 c4 e4';
const D = 'd3 a3 d4 f4';
/**
 * Six places of one beat each fill the bar: `skip(G)` gives `g3:1 d4 g4 b3 d4 g4`. With the
 * default half beat of `broken` the bar would hold 3 beats and `read` would throw.
 */
const skip = (...chords: string[]) => broken('1 3 4 2 3 4', chords.join(' | '), 1);

const firstStrain = [G, F, G, D, C, G];
const secondStrain = [C, G, D, F, C, G];
const open = [F, D];
/**
 * Goes under `brought`, as `open` goes under `leftOpen`. In the last round the lute takes only F
 * from here and strikes the G as one held chord, which still makes eight bars.
 */
const closed = [F, G];

const first = `
  d5:2 b4:1~ g4:2 b4:1 | c5:2 a4:1~ f4:2 a4:1 | b4:2~ c5:1~ d5:2~ e5:1 | f5:2~ e5:1~ d5:3 |
  e5:2 d5:1~ c5:2 e5:1 | d5:2 b4:1~ g4:2 b4:1`;
const second = `
  g5:2 f5:1~ e5:2 f5:1 | g5:3 d5 | f5:2~ e5:1~ d5:2 e5:1 | f5:3 c5 |
  e5:2~ d5:1~ c5:2 d5:1 | b4:1~ c5~ d5 g4:2 b4:1`;
/**
 * Ends on a rest of 2, which stays the current length, so whatever is joined after it has to state
 * its own.
 */
const leftOpen = 'c5:2~ b4:1~ a4:2 g4:1 | a4:4 -:2';
const brought = 'c5:2 a4:1~ f4:2 a4:1~ | g4:4 -:2';

/**
 * Each bar must say `g2:3` again: after a closing `g2:1`, a bare `g2` would last 1 and the bar
 * would come to 4 beats instead of 6. The mark `>` stands after the length, where `read` looks for
 * it.
 */
const steps = (count: number) => bars(...Array<string>(count).fill('g2:3> d3:2 g2:1'));
const drone = (count: number) => bars(...Array<string>(count).fill('g2+d3:6'));

export const guildFair: Piece = {
  beatsPerMinute: 196,
  beatsPerBar: 6,
  phrases: [4, 8, 8, 8, 8, 8, 3],
  room: { echo: 1.7, dull: 0.4 },
  parts: [
    {
      instrument: lute,
      level: -4,
      seat: -0.35,
      score: bars(
        rest(2, 6),
        skip(G, G),
        skip(...firstStrain, ...open),
        skip(...firstStrain, ...closed),
        skip(...secondStrain, ...open),
        skip(...secondStrain, ...closed),
        skip(...firstStrain, F),
        'g3+b3+d4+g4:6',
        skip(G),
        'g3+d4+g4:6 | -',
      ),
    },
    {
      instrument: recorder,
      level: -12,
      seat: 0.15,
      distance: 0.5,
      score: bars(rest(12, 6), first, brought, second, leftOpen, second, brought, rest(11, 6)),
    },
    {
      instrument: harp,
      level: -5,
      seat: 0.4,
      distance: 0.5,
      score: bars(
        rest(4, 6),
        first.replaceAll('~', ''),
        leftOpen.replaceAll('~', ''),
        rest(16, 6),
        'e4:3 a4 | d4 b4 | a4 d4 | a4 f4 | g4 e4 | d4 g4 | a4 c4 | b3:6',
        first.replaceAll('~', ''),
        brought.replaceAll('~', ''),
        'd5:3 b4 | g4:6 | -',
      ),
    },
    {
      instrument: viol,
      level: -20,
      seat: -0.1,
      distance: 0.6,
      score: bars(drone(4), rest(8, 6), drone(8), rest(16, 6), drone(10), '-:6'),
    },
    {
      instrument: drum,
      level: -8,
      seat: 0,
      distance: 0.6,
      score: bars(steps(4), steps(8), steps(8), steps(8), steps(8), rest(8, 6), 'g2:6> | g2 | -'),
    },
    {
      instrument: bell,
      level: -17,
      seat: -0.6,
      distance: 0.8,
      score: bars(rest(20, 6), 'g5:6', rest(7, 6), 'g5', rest(7, 6), 'd6', rest(8, 6), '-:6 | -'),
    },
  ],
};
