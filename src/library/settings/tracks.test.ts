/*
 * Checks nextTrack with fixed draws in place of chance.
 */
import { expect, test } from 'vitest';
import { nextTrack } from './tracks.ts';

test('every other track can follow, the same one never does', () => {
  const draws = [0, 0.2, 0.4, 0.6, 0.8, 0.999];
  for (const last of [0, 2, 4]) {
    // After track 2, a draw of 0.6 gives (2 + 1 + 2) % 5 = 0.
    const following = new Set(draws.map((draw) => nextTrack(last, 5, () => draw)));
    expect([...following].sort()).toEqual([0, 1, 2, 3, 4].filter((track) => track !== last));
  }
  expect(nextTrack(null, 5, () => 0.999)).toBe(4);
  expect(nextTrack(0, 1)).toBe(0);
});
