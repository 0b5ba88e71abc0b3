/*
 * Holds the answer for a room against the page file on disk, so neither changes alone.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { isRoomOpen } from './open-rooms.ts';

test.each([['games', 'games/index']] as const)(
  'the way to the room "%s" shows exactly when its page exists',
  (room, page) => {
    expect(isRoomOpen(room)).toBe(existsSync(new URL(`../pages/${page}.astro`, import.meta.url)));
  },
);
