// Tic-tac-toe in which each side keeps three marks: a fourth takes the place of the oldest, so the
// board never fills and there is no draw.
import type { Side } from '../../people/game-events.ts';

export interface MatchBoardState {
  /** Row by row, from the top left. */
  board: (Side | '')[];
  /** The cells of each side's marks, oldest first. */
  queues: Record<Side, number[]>;
  next: Side;
  winner: Side | '';
  line: number[];
  /** The mark that the latest move took off the board. */
  removed: { side: Side; cell: number } | null;
}

const lines = ['012', '345', '678', '036', '147', '258', '048', '246'].map((line) =>
  [...line].map(Number),
);

export const otherSide = (side: Side): Side => (side === 'X' ? 'O' : 'X');

export const createBoardState = (next: Side = 'X'): MatchBoardState => ({
  board: Array<''>(9).fill(''),
  queues: { X: [], O: [] },
  next,
  winner: '',
  line: [],
  removed: null,
});

/** The cell that this side's next mark will empty. */
export const markToGo = ({ queues }: MatchBoardState, side: Side): number | undefined =>
  queues[side].length === 3 ? queues[side][0] : undefined;

/** False, and nothing changes, for a move that the rule refuses. */
export function applyMove(state: MatchBoardState, side: Side, cell: number): boolean {
  const going = markToGo(state, side);
  if (state.board[cell] !== '' && cell !== going) return false;
  state.removed = going === undefined ? null : { side, cell: going };
  if (going !== undefined) {
    state.queues[side].shift();
    state.board[going] = '';
  }
  state.board[cell] = side;
  state.queues[side].push(cell);
  return true;
}

function getWinner(board: MatchBoardState['board']): { side: Side; line: number[] } | null {
  for (const line of lines) {
    const side = board[line[0]!];
    if (side && line.every((cell) => board[cell] === side)) return { side, line };
  }
  return null;
}

/** The side to move places its mark; then it has won, or the turn passes. */
export function playTurn(state: MatchBoardState, cell: number): boolean {
  if (state.winner || !applyMove(state, state.next, cell)) return false;
  const won = getWinner(state.board);
  if (won) Object.assign(state, { winner: won.side, line: won.line });
  else state.next = otherSide(state.next);
  return true;
}
