/*
 * Checks the scoring by folding a string of hits and misses over a fresh score, and the ranks by
 * their points.
 */
import { expect, test } from 'vitest';
import { afterHit, afterMiss, freshScore, rankOf, type Score } from './rules.ts';

/** `+` is a hit, `-` a miss. */
const play = (moves: string): Score =>
  [...moves].reduce(
    (score, move) => (move === '+' ? afterHit(score) : afterMiss(score)),
    freshScore,
  );

// In the second row the miss resets the combo: 10 + 10, then 10 + 10 + 15 for the third in a row,
// makes 55.
test.each([
  ['+'.repeat(20), { points: 515, combo: 20, hits: 20, lives: 3 }],
  ['++-+++', { points: 55, combo: 3, hits: 5, lives: 2 }],
  ['+---', { points: 10, combo: 0, hits: 1, lives: 0 }],
])('%s', (moves, score) => expect(play(moves)).toEqual(score));

// 250, 120, 60 and 0 are exact lower bounds; 249 falls just short of the top rank.
test.each([
  [250, '🏆 MESTRE DA DANÇA!'],
  [249, '🥇 Dançarino profissional!'],
  [120, '🥈 Quase no ritmo!'],
  [60, '🥉 Precisa praticar mais...'],
  [0, '😅 Pisa no palco não!'],
])('%i points rank as %s', (points, rank) => expect(rankOf(points)).toBe(rank));
