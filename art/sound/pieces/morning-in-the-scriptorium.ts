// D dorian. The first light falls on the desks; a recorder sings over a lute, a viol answers.
import type { Piece } from '../perform.ts';
import { harp, lute, bell } from '../ringing.ts';
import { bars, broken, rest } from '../score.ts';
import { recorder, viol } from '../sustained.ts';

/**
 * Sets out a piece in bars of three beats, with chord texts that the lute and harp break into half
 * beats and melodies for recorder and viol. The same `answer` chords serve twice, first under the
 * recorder's reply and later under its ornamented return. All five parts fill 42 bars, the sum of
 * `phrases`, and rests hold the place of whoever is silent.
 */
const opening = 'd3 a3 d4 f4 | g2 g3 b3 d4 | d3 a3 d4 f4 | a2 e3 a3 c4';
/**
 * Six places at the default half beat make 3 beats: the first chord becomes `d3:0.5 a3 d4 f4 d4
 * a3`. A pattern with more or fewer places would no longer fit the bar.
 */
const question = `
  d3 a3 d4 f4 | f3 a3 d4 f4 | g2 g3 b3 d4 | a2 e3 a3 c4 |
  f3 a3 c4 f4 | e3 g3 c4 g4 | g2 g3 b3 g4 | d3 a3 d4 f4`;
const answer = `
  d3 a3 d4 f4 | f3 a3 c4 f4 | e3 g3 c4 g4 | d3 a3 d4 f4 |
  c3 a3 c4 e4 | g2 g3 b3 d4 | a2 e3 a3 c4 | d3 a3 d4 f4`;
/**
 * The harp plays these eight bars while the lute rests and the viol has the tune, so a change of
 * length here touches all three parts.
 */
const middle = `
  f3 c4 a4 c5 | d3 d4 a4 d5 | e3 c4 g4 c5 | a2 c4 a4 c5 |
  d3 d4 a4 d5 | c3 c4 g4 c5 | b2 d4 g4 b4 | a2 e4 a4 c5`;

/**
 * These are the lowest notes of the eight `answer` chords, in order, and the viol holds them while
 * the lute breaks those chords. Change a bass note there and this line must follow. Only the first
 * note needs `:3`, as the others inherit it.
 */
const bassOfAnswer = 'd3:3 | f3 | e3 | d3 | c3 | g2 | a2 | d3';

export const morningInTheScriptorium: Piece = {
  beatsPerMinute: 92,
  beatsPerBar: 3,
  phrases: [4, 8, 8, 8, 8, 6],
  room: { echo: 2.1, dull: 0.35 },
  parts: [
    {
      instrument: lute,
      level: -3,
      seat: -0.35,
      score: bars(
        broken('1 2 3 4 3 2', opening),
        broken('1 2 3 4 3 2', question),
        broken('1 3 2 4 3 4', answer),
        rest(8, 3),
        broken('1 2 3 4 3 2', answer),
        broken('1 2 3 4 3 2', 'd3 a3 d4 f4 | g2 g3 b3 d4 | d3 a3 d4 f4'),
        'a2:1 e3 c4 | d3+a3+d4:3 | -',
      ),
    },
    {
      instrument: harp,
      level: -9,
      seat: 0.45,
      distance: 0.6,
      score: bars(
        rest(20, 3),
        broken('1 2 3 4 3 2', middle),
        rest(8, 3),
        'd5:2 e5:1 | d5 b4 g4 | f4:2 a4:1 | e5 c5 a4 | d5:3 | -',
      ),
    },
    {
      instrument: recorder,
      level: -11,
      seat: 0.1,
      distance: 0.55,
      score: bars(
        rest(4, 3),
        'd5:2 e5:1~ | f5:1.5~ e5:.5~ d5:1 | e5~ d5~ b4 | a4:2.5 -:.5',
        'c5:2 d5:1~ | e5:1.5~ f5:.5~ e5:1 | d5~ c5~ b4 | a4:2.5 -:.5',
        'd5:2 e5:1~ | f5~ g5~ a5 | g5:1.5~ f5:.5~ e5:1~ | f5:2 d5:1',
        'e5:1.5~ d5:.5~ c5:1 | d5~ c5~ b4 | c5 a4~ c5~ | d5:2.5 -:.5',
        rest(8, 3),
        'd5:1~ e5:.5~ d5~ e5:1~ | f5~ g5:.5~ f5~ a5:1 | g5~ f5:.5~ g5~ e5:1~ | f5:1.5 -:.5 d5:1',
        'e5~ f5:.5~ e5~ d5~ c5 | d5:1~ e5:.5~ d5~ c5~ b4 | c5:1 a4~ c5~ | d5:2.5 -:.5',
        rest(6, 3),
      ),
    },
    {
      instrument: viol,
      level: -10,
      seat: -0.1,
      distance: 0.5,
      score: bars(
        rest(12, 3),
        bassOfAnswer,
        'a4:2 g4:1~ | f4~ e4~ f4 | g4:1.5~ a4:.5~ g4:1 | e4:2.5 -:.5',
        'f4:1.5~ e4:.5~ d4:1 | e4~ f4~ g4 | b4:1.5~ a4:.5~ g4:1~ | a4:2.5 -:.5',
        'a3:3 | a3:2 c4:1 | c4:3~ | d4:2 a3:1 | a3:3~ | b3 | c4~ | a3',
        'd3:3 | g2 | a3 | a2 | d3 | -',
      ),
    },
    {
      instrument: bell,
      level: -17,
      seat: 0.6,
      distance: 0.8,
      score: bars('d6:3', rest(11, 3), 'a5', rest(15, 3), 'd6', rest(7, 3), 'a5', rest(5, 3)),
    },
  ],
};
