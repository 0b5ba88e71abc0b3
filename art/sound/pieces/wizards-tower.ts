// E dorian, five beats to the bar. Glasses hum by themselves, small bells answer; the bright sixth
// step (c sharp) is the magic, the plain one the night outside.
import type { Piece } from '../perform.ts';
import { bell, harp } from '../ringing.ts';
import { bars, broken, rest } from '../score.ts';
import { glass, viol } from '../sustained.ts';

/**
 * Sets a piece in bars of five beats, where the harp breaks five-note chords through ten half-beat
 * places. `spell` comes twice, each time with `hum` on the glasses, and `night` stands between
 * them under a viol melody. Each part fills 28 bars, the sum of `phrases`.
 */
const winding = '1 2 4 3 5 4 2 5 4 3';
/**
 * There is no key signature, so every sharp is written on its note: `c#4` reads as 61, while a
 * bare `c4` would be 60. When the chords return, the viol holds their lowest notes, e3 a2 e3 a2 g2
 * f#3 b2 e3, which must follow any change here.
 */
const spell = `
  e3 b3 e4 g4 b4 | a2 a3 c#4 e4 a4 | e3 b3 e4 g4 b4 | a2 a3 c#4 e4 a4 |
  g2 g3 b3 d4 g4 | f#3 a3 d4 f#4 a4 | b2 f#3 b3 d4 f#4 | e3 b3 e4 g4 b4`;
const night = `
  c3 g3 c4 e4 g4 | b2 g3 b3 d4 g4 | a2 f#3 d4 f#4 a4 | e3 b3 e4 g4 b4 |
  c3 g3 c4 e4 g4 | b2 g3 b3 d4 g4 | a2 a3 c#4 e4 a4 | b2 f#3 b3 f#4 b4`;

/**
 * Eight bars to match `spell`. The slurs cross the uneven 3+2 halves of the bar, and one crosses a
 * bar line, from a4 into g4.
 */
const hum = `
  b4:3~ g4:2 | a4:3~ c#5:2 | b4:3~ e5:2 | c#5:5 |
  d5:3~ b4:2 | a4:3~ f#4:2 | f#4:3~ a4:2~ | g4:3~ e4:2`;

export const wizardsTower: Piece = {
  beatsPerMinute: 94,
  beatsPerBar: 5,
  phrases: [2, 8, 8, 8, 2],
  room: { echo: 2.9, dull: 0.35 },
  parts: [
    {
      instrument: harp,
      level: -4,
      seat: -0.3,
      distance: 0.45,
      score: bars(
        broken(winding, 'e3 b3 e4 g4 b4 | e3 b3 e4 f#4 b4'),
        broken(winding, spell),
        broken('1 3 5 4 3 2 4 5 4 3', night),
        broken(winding, spell),
        'e3+b3+e4:5 | -',
      ),
    },
    {
      instrument: glass,
      level: -11,
      seat: 0.2,
      distance: 0.7,
      score: bars(rest(2, 5), hum, rest(8, 5), hum, 'b4:5 | -'),
    },
    {
      instrument: viol,
      level: -8,
      seat: 0,
      distance: 0.55,
      score: bars(
        rest(10, 5),
        'g4:3~ e4:2 | d4:3~ g4:2 | f#4:3~ a4:2~ | g4:4 -:1',
        'e4:2~ g4:1~ a4:2~ | b4:3~ g4:2 | a4:2~ e4:1~ a4:2~ | f#4:4 -:1',
        'e3:5 | a2 | e3 | a2 | g2 | f#3 | b2 | e3 | e3 | -',
      ),
    },
    {
      instrument: bell,
      level: -12,
      seat: 0.45,
      distance: 0.8,
      score: bars(
        '-:3 b5:1 e6 | -:5',
        '-:4 e5:1 | -:3 e5:1 a5 | -:4 g5:1 | -:3 a5:1 e5 | -:4 d5:1 | -:3 a5:1 d6 | -:5 | -:3 g5:1 b5',
        rest(8, 5),
        'e5:1 g5 b5 -:2 | e5:1 a5 c#6 -:2 | b5:1 g5 e5 -:2 | c#6:1 a5 e5 -:2',
        'd5:1 g5 b5 -:2 | a5:1 f#5 d5 -:2 | f#5:1 b5 d6 -:2 | e6:1 b5 g5 -:2',
        '-:3 b5:1 e6 | -:5',
      ),
    },
  ],
};
