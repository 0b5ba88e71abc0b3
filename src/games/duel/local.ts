// Two players on one device.
import { part } from '../../frame/parts.ts';
import { createBoardState, playTurn } from './board.ts';
import { openTable, renderBoard, renderWording } from './table.ts';
import { localWording } from './wording.ts';

export function startLocalMatch(): void {
  // Reset puts a new board in this variable. The click handler reads it at each click, so it goes
  // on with the new one.
  let state = createBoardState();
  const render = () => {
    renderBoard(state, state.winner !== '');
    renderWording(localWording(state));
  };
  // A turn that `playTurn` turns down draws nothing.
  openTable('local', (cell) => playTurn(state, cell) && render());
  part('reset-local-btn').addEventListener('click', () => {
    state = createBoardState();
    render();
  });
  render();
}
