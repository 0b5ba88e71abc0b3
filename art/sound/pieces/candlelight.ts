// G dorian, a lullaby written in eighths. One candle, one page still to read.
import type { Piece } from '../perform.ts';
import { bell, harp, lute } from '../ringing.ts';
import { bars, broken, rest } from '../score.ts';
import { glass, recorder, viol } from '../sustained.ts';

/**
 * Holds the lullaby as data: text scores for six parts, which `perform` turns into stereo sound.
 * Chords pass through `broken`, melodies are written out, and `bars` joins each part into one
 * string. Each part comes to 29 bars, the sum of `phrases`, so a bar added to one part has to be
 * matched in the others.
 */
const rocking = '1 3 4 2 4 3';
/**
 * Four notes to a chord, since the patterns name places 1 to 4. No bar line may close the text:
 * `broken` would take what follows it for an empty chord, and `read` would throw.
 */
const lullaby = `
  g2 d3 bb3 d4 | d3 a3 d4 f4 | a2 f3 c4 f4 | c3 g3 c4 e4 |
  bb2 f3 d4 f4 | a2 f3 c4 f4 | d3 f3 a3 d4 | g2 d3 bb3 d4`;
const dream = `
  bb2 f3 bb3 d4 | f3 a3 c4 f4 | bb2 g3 d4 g4 | d3 a3 d4 f4 |
  bb2 f3 bb3 f4 | c3 g3 c4 e4 | d3 a3 d4 f4 | g2 d3 bb3 d4`;

/**
 * A length holds until changed, so `a4~ g4~` last 1 like the bb4 before them: 1+1+1+2+1 makes 6.
 * The harp plays this with `~` taken out, which alters no length.
 */
const song = `
  g4:2~ a4:1~ bb4:3 | a4:2~ g4:1~ d4:2.5 -:.5 | f4:2~ g4:1~ a4:2~ bb4:1~ | c5:2~ bb4:1~ g4:2.5 -:.5 |
  d5:2~ c5:1~ bb4:3 | c5:2~ a4:1~ f4:3 | bb4:1~ a4~ g4~ a4:2~ f4:1~ | g4:5 -:1`;

/**
 * Lengths also carry across joined strings: the bell's bare `bb5` lasts 6 because the rest before
 * it does.
 */
export const candlelight: Piece = {
  beatsPerMinute: 126,
  beatsPerBar: 6,
  phrases: [2, 8, 8, 8, 3],
  room: { echo: 2.3, dull: 0.5 },
  parts: [
    {
      instrument: lute,
      level: -3,
      seat: -0.25,
      score: bars(
        broken(rocking, 'g2 d3 bb3 d4 | d3 a3 d4 f4', 1),
        broken(rocking, lullaby, 1),
        broken('1 2 3 4 3 2', dream, 1),
        broken(rocking, lullaby, 1),
        'g2:1 d3 g3 bb3:3 | g2+d3+g3+bb3:6 | -',
      ),
    },
    {
      instrument: harp,
      level: -5,
      seat: 0.35,
      distance: 0.5,
      score: bars(
        rest(2, 6),
        song.replaceAll('~', ''),
        'f4:3 d5 | c5 a4 | bb4 g4 | a4 f4 | d5 bb4 | c5 e5 | a4 f5 | d5:6',
        rest(8, 6),
        'g4:2 a4:1 bb4:3 | d5:6 | -',
      ),
    },
    {
      instrument: viol,
      level: -9,
      seat: 0.1,
      distance: 0.5,
      score: bars(
        rest(10, 6),
        'd4:1~ f4:2~ bb4:3 | a4:2~ g4:1~ f4:3 | g4:2~ f4:1~ d4:3 | f4:2~ e4:1~ d4:2.5 -:.5',
        'd4:1~ f4~ bb4~ d5:2~ c5:1 | c5:2~ bb4:1~ g4:3 | a4:2~ bb4:1~ a4:2~ f4:1~ | g4:5 -:1',
        'd4:6~ | a3 | c4~ | c4 | d4~ | c4 | a3:3~ d4~ | d4:6',
        rest(3, 6),
      ),
    },
    {
      instrument: recorder,
      level: -12,
      seat: 0,
      distance: 0.6,
      score: bars(rest(18, 6), song, rest(3, 6)),
    },
    {
      instrument: glass,
      level: -19,
      seat: -0.4,
      distance: 0.9,
      score: bars(rest(10, 6), 'f5:6~ | f5 | g5 | f5 | f5~ | e5 | f5~ | d5', rest(11, 6)),
    },
    {
      instrument: bell,
      level: -16,
      seat: 0.6,
      distance: 0.9,
      score: bars('d6:6', rest(9, 6), 'bb5', rest(7, 6), 'd6', rest(8, 6), 'g5 | -'),
    },
  ],
};
