/*
 * Checks the board's rules and the rebuilding of an online match from its messages. The board
 * tests play a list of cells through `played` and compare the result as a string of nine signs.
 * The online tests put ready-made messages in a list, hand it to `replay` and look at the phase,
 * side or board that comes out. The messages are shared between tests, so a variant is made as a
 * copy and not by changing one.
 */
import { expect, test } from 'vitest';
import { GAME_ID, serialize, type GameEventEnvelope } from '../../people/game-events.ts';
import { applyMove, createBoardState, playTurn } from './board.ts';
import { deriveOnlineMatchState } from './replay.ts';
import { localWording } from './wording.ts';

const picture = ({ board }: { board: string[] }) => board.map((mark) => mark || '.').join('');

/**
 * X begins and the sides alternate. A refused cell is passed over without a word and leaves the
 * turn where it was, so one wrong cell shifts the side of all that follow.
 */
function played(...cells: number[]) {
  const state = createBoardState();
  for (const cell of cells) playTurn(state, cell);
  return state;
}

test('the fourth mark removes the oldest before the line is tested', () => {
  // X holds 0, 1 and 8 when it plays 2. The mark on 0 goes first, so 0, 1, 2 is no line.
  const state = played(0, 3, 1, 4, 8, 6, 2);
  expect(picture(state)).toBe('.XXOO.O.X');
  expect(state).toMatchObject({ winner: '', next: 'O', removed: { side: 'X', cell: 0 } });
});

test('a win may come with a removal, and ends the match', () => {
  // X plays 2 and loses 0, then plays 5 and loses 1, which leaves 8, 2, 5. The last 0 comes after
  // the win and is refused.
  const state = played(0, 3, 1, 4, 8, 6, 2, 7, 5, 0);
  expect(state).toMatchObject({ winner: 'X', line: [2, 5, 8] });
  expect(picture(state)).toBe('..X.OXOOX');
  expect(localWording(state).status[1]).toBe(
    'O jogador X alinhou tres simbolos primeiro. A peca mais antiga do X saiu do tabuleiro para abrir espaco.',
  );
});

test('a refused move changes nothing', () => {
  const state = played(0, 3, 1, 4, 8, 6);
  // X's oldest is on 0. Cell 3 is O's, 1 and 8 are X's own but not its oldest, and the others are
  // not on the board.
  for (const cell of [3, 1, 8, -1, 9, 2.5, NaN]) expect(applyMove(state, 'X', cell)).toBe(false);
  expect(state).toEqual(played(0, 3, 1, 4, 8, 6));
});

test('a mark on the cell that its oldest leaves becomes the newest', () => {
  const state = played(0, 3, 1, 4, 8, 6, 0);
  expect(picture(state)).toBe('XX.OO.O.X');
  expect(state).toMatchObject({ next: 'O', queues: { X: [1, 8, 0] } });
});

/** Two minutes after every message was sent, whatever it says itself. */
const expiry = 1_000_000;
/**
 * The event is spread last, so it can bring its own `matchId`, as the case of another match does.
 */
const message = (sender_id: string, event: GameEventEnvelope) => ({
  id: '',
  sender_id,
  receiver_id: '',
  read_at: null,
  created_at: new Date(expiry - 120_000).toISOString(),
  content: serialize({ game: GAME_ID, matchId: 'm', ...event }),
});
const players = { inviterId: 'ana', inviteeId: 'bia', inviterName: 'Ana', inviteeName: 'Bia' };
const invite = message('ana', { kind: 'invite', ...players, expiresAt: '2100-01-01' });
const accept = message('bia', { kind: 'accept' });
const decline = message('bia', { kind: 'decline' });
/**
 * The cast lets cells of a wrong type through, as a message from outside might hold them.
 */
const move = (by: string, side: string, cell: unknown) =>
  message(by, { kind: 'move', side, cell: cell as number });
/**
 * The side given is X for both players, so a result of O can only come from the invite.
 */
const replay = (messages: (typeof invite)[], playerId = 'ana', now = 1) =>
  deriveOnlineMatchState(messages, { matchId: 'm', playerId, side: 'X' }, now);

// Each row holds a name, the messages, the time of reading and the phase expected. An accept
// written in time still counts when it is read long after the expiry.
test.each([
  ['no answer yet', [invite], 1, 'waiting'],
  ['no answer in time', [invite], expiry, 'expired'],
  ['a late accept', [invite, accept], 2 * expiry, 'active'],
  ['the last answer counts', [invite, accept, decline], 1, 'declined'],
  ['also when it is an accept', [invite, decline, accept], 1, 'active'],
  ['the inviter accepts for the other', [invite, { ...accept, sender_id: 'ana' }], 1, 'waiting'],
  ['an invite in another’s name', [{ ...invite, sender_id: 'bia' }, accept], 1, 'waiting'],
  ['another match', [invite, message('bia', { kind: 'accept', matchId: 'n' })], 1, 'waiting'],
])('the phase: %s', (_, messages, now, phase) => {
  expect(replay(messages, 'ana', now).phase).toBe(phase);
});

test('the invite gives each her side, whatever her link says, and nobody a name', () => {
  expect(replay([invite], 'bia')).toMatchObject({ side: 'O', opponentName: 'Aluno' });
});

test('a move counts only in its turn, from its player, on a free cell, before the end', () => {
  // The moves that count are 0, 3, 1, 4 and 2, which gives X the top row. The others fail by turn,
  // sender or cell, and the last two come after the win.
  const match = replay([
    invite,
    accept,
    move('bia', 'O', 8),
    move('bia', 'X', 8),
    move('ana', 'X', 0),
    move('ana', 'X', 8),
    ...[0, null, 9, 1.5, 'length'].map((cell) => move('bia', 'O', cell)),
    move('bia', 'O', 3),
    move('ana', 'X', 1),
    move('bia', 'O', 4),
    move('ana', 'X', 2),
    move('ana', 'X', 7),
    move('bia', 'O', 5),
  ]);
  expect(picture(match)).toBe('XXXOO....');
  expect(match).toMatchObject({ phase: 'finished', winner: 'X' });
});
