// The board on the page, in both modes: its marks, its sounds, its keys, and the words around it.
import { part, setTexts } from '../../frame/parts.ts';
import { initAudio, osc } from '../synth.ts';
import { markToGo, type MatchBoardState } from './board.ts';
import { setInlineMessage } from './parts.ts';
import { modeTexts, type Wording } from './wording.ts';

const board = part('board');
const cells = [...board.querySelectorAll<HTMLButtonElement>('.cell')];
const arrows: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -3,
  ArrowDown: 3,
};

export const say = (text?: string, kind?: 'ok' | 'err'): void =>
  setInlineMessage('board-inline-msg', text, kind);

/** The next cell in that direction that can be played. */
function focusFrom(start: number, step: number): void {
  for (let turn = 1; turn <= 9; turn++) {
    // Past the end of a column the next one begins, so that every cell can be reached.
    const column = Math.abs(step) === 3 ? Math.floor((turn - 1) / 3) * Math.sign(step) : 0;
    const cell = cells[(start + step * turn + column + 36) % 9]!;
    if (!cell.disabled) return cell.focus();
  }
}

export function openTable(mode: keyof typeof modeTexts, play: (cell: number) => void): void {
  const { title, copy, caption, rule } = modeTexts[mode];
  setTexts({ 'hero-title': title, 'hero-copy': copy, 'board-caption': caption, 'turn-rule': rule });
  part('reset-local-btn').hidden = mode !== 'local';
  for (const [index, cell] of cells.entries()) {
    cell.addEventListener('click', () => {
      initAudio();
      play(index);
    });
  }
  board.addEventListener('keydown', (event) => {
    const step = arrows[event.key];
    if (!step) return;
    event.preventDefault();
    focusFrom(cells.indexOf(event.target as HTMLButtonElement), step);
  });
}

function sound({ winner, next, removed }: MatchBoardState): void {
  // The turn has passed: X's marks ring higher than O's.
  osc({ type: 'triangle', freq: next === 'O' ? 440 : 330, dur: 0.16, peak: 0.16 });
  if (removed) osc({ type: 'sine', freq: 165, dur: 0.3, peak: 0.1, delay: 0.07 });
  if (!winner) return;
  for (const [place, freq] of [392, 494, 587, 784].entries())
    osc({ type: 'triangle', freq, dur: 0.45, peak: 0.12, delay: 0.15 + place * 0.09 });
}

/** The cell from which the keys go on once the board is open again. */
let keysAt = -1;

/** `sending` is the cell of a move that is still on its way. */
export function renderBoard(state: MatchBoardState, locked: boolean, sending?: number): void {
  const focused = cells.findIndex((cell) => cell.matches(':focus-visible'));
  if (focused >= 0) keysAt = focused;
  const going = state.winner ? undefined : markToGo(state, state.next);
  if (state.board.some((mark, index) => mark && mark !== cells[index]!.textContent)) sound(state);

  board.dataset.next = state.next;
  board.classList.toggle('locked', locked);
  for (const [index, cell] of cells.entries()) {
    const mark = state.board[index]!;
    const place = `Linha ${Math.floor(index / 3) + 1}, coluna ${(index % 3) + 1}`;
    cell.textContent = mark;
    cell.disabled = locked || mark !== '';
    cell.setAttribute(
      'aria-label',
      `${place}: ${mark || 'vazia'}${index === going ? ', a sair' : ''}`,
    );
    cell.classList.toggle('side-x', mark === 'X');
    cell.classList.toggle('side-o', mark === 'O');
    cell.classList.toggle('win', state.line.includes(index));
    cell.classList.toggle('going', index === going);
    cell.classList.toggle('gone', index === state.removed?.cell);
    cell.classList.toggle('sending', index === sending);
  }

  // A played cell is disabled and drops the focus: whoever plays by keys gets it back.
  if (keysAt < 0 || (locked && !state.winner)) return;
  if (state.winner) part('reset-local-btn').focus();
  else if (cells[keysAt]!.disabled) focusFrom(keysAt, 1);
  else cells[keysAt]!.focus();
}

export function renderWording({ status, identity, card, active }: Wording): void {
  const [title, text, pill, kind = ''] = status;
  setTexts({
    'board-status-title': title,
    'board-status-text': text,
    'presence-pill': pill,
    'identity-name': identity[0],
    'identity-meta': identity[1],
  });
  part('presence-pill').className = `status-pill ${kind}`.trim();
  for (const side of ['X', 'O'] as const) {
    const [id, [name, line]] = [side.toLowerCase(), card(side)];
    setTexts({ [`player-name-${id}`]: name, [`player-meta-${id}`]: line });
    part(`player-card-${id}`).classList.toggle('active', side === active);
  }
}
