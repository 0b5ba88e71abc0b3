/*
 * Checks the envelope's text form, the expiry of invitations against a fixed time, and the link to
 * the board.
 */
import { expect, test } from 'vitest';
import * as events from './game-events.ts';

test('an envelope is written in the order that every device reads, and nothing else passes for one', () => {
  const move = events.serialize({ game: events.GAME_ID, kind: 'move', cell: 4 });
  expect(move).toBe('KLV_GAME::{"scope":"game","v":1,"game":"tic_tac_toe","kind":"move","cell":4}');
  expect(events.gameEventOf({ content: move })).toMatchObject({ cell: 4 });
  const others = [` ${move}`, move.toLowerCase(), 'KLV_GAME::{', 'KLV_GAME::null', 7];
  // The payload is spread over the defaults, so its own scope replaces 'game' and parse refuses
  // it.
  for (const content of [...others, events.serialize({ scope: 'chat' })]) {
    expect(events.parse(content)).toBeNull();
  }
  // This one parses, but it names no game.
  expect(events.gameEventOf({ content: events.serialize({}) })).toBeNull();
});

test('only an invitation expires, and only when it tells a time', () => {
  const expired = (event: events.GameEventEnvelope) => events.isInviteExpired(event, 121_000);
  // The unreadable expiry counts as 0, so 1000 + 120000 = 121000 applies, and an expiry equal to
  // now has passed.
  expect(expired({ kind: 'invite', createdAt: 1000, expiresAt: 'nunca' })).toBe(true);
  expect(expired({ kind: 'invite', createdAt: 1001 })).toBe(false);
  expect(expired({ kind: 'invite', createdAt: 'nunca' })).toBe(false);
  expect(expired({ kind: 'accept', expiresAt: 1000 })).toBe(false);
});

test('a link to the board holds what is given', () => {
  expect(events.buildTicTacToeHref('p.html', { side: '' })).toBe('p.html');
  // Parameters follow the builder's order, not the caller's.
  expect(events.buildTicTacToeHref('p.html', { side: 'o', matchId: 'a &b' })).toBe(
    'p.html?match=a+%26b&side=O',
  );
});
