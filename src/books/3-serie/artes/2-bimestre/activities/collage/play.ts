/*
 * Lets a reader make a collage: a press on a scrap in the tray lays a new piece on the board,
 * where it can be dragged, placed by a tap, moved with the arrow keys, turned or taken off. The
 * state lives in the closure given to `wake`; handlers change it and then call `show`, which draws
 * the card from it again. A pointer runs through `grab`, `drag` and `release`, and the click that
 * follows lands in `touch`, so `wasDragged` must outlive the release.
 */
import { html, nothing } from 'lit-html';
import { repeat } from 'lit-html/directives/repeat.js';
import { draw } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { between } from '#book/chance.ts';
import type { Collage, Scrap } from './record.ts';
import { tornEdge } from './torn.ts';

/**
 * Changed in place and compared by reference: `chosen`, the grips and the keys of `repeat` all
 * hold the same object, so a copy put in its place would lose its choice and its button.
 */
interface Piece {
  scrap: Scrap;
  /** Where it lies: 0 at the left or at the top, 100 where it touches the opposite edge. */
  x: number;
  y: number;
  turn: number;
  /** The highest one lies on top. */
  layer: number;
  /** The edge of the paper, and that of its print, which tears further in. */
  edges: readonly [string, string];
}

/** A finger on a piece: where both were when it came. */
interface Grip {
  piece: Piece;
  pointer: { x: number; y: number };
  from: { x: number; y: number };
}

/**
 * Steps in the units of `x` and `y`, not in pixels: twenty presses take a piece from one edge to
 * the other.
 */
const arrows: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-5, 0],
  ArrowRight: [5, 0],
  ArrowUp: [0, -5],
  ArrowDown: [0, 5],
};

/** In pixels: a finger that taps is never quite still. */
const slip = 5;
const inside = (place: number) => Math.max(0, Math.min(100, place));
const isSign = (text: string) => !/[\p{L}\d]/u.test(text);

/** How far a piece can go on its board, in pixels. */
function roomOf({ offsetWidth, offsetHeight, parentElement }: HTMLElement) {
  const { clientWidth, clientHeight } = parentElement!;
  // The room is what the piece leaves free: a piece 100 wide on a board 400 wide can go 300. At
  // least 1, because the callers divide by it and a piece may be as wide as its board.
  return {
    x: Math.max(1, clientWidth - offsetWidth),
    y: Math.max(1, clientHeight - offsetHeight),
  };
}

wake<Collage>('collage', (card, { scraps }, host) => {
  let pieces: readonly Piece[] = [];
  let chosen: Piece | undefined;
  // Only ever grows, also when pieces are taken off, so the next number lies above all those given
  // before.
  let layers = 0;
  const grips = new Map<number, Grip>();
  let wasDragged = false;

  function add(scrap: Scrap) {
    const piece = {
      scrap,
      x: between(4, 96),
      y: between(4, 96),
      turn: between(-12, 12),
      layer: (layers += 1),
      edges: [tornEdge(0, 5), tornEdge(3, 9)] as const,
    };
    pieces = [...pieces, piece];
    choose(undefined);
    // Told again with each piece from the third on; taking pieces off later reports nothing.
    if (pieces.length >= 3) host.progress({ done: true, score: 0, total: 0 });
  }

  function choose(piece: Piece | undefined) {
    chosen = piece;
    show();
  }

  // What the caller leaves out stays as it is, so turning does not move the piece. The place is
  // held within 0 to 100, while the turn may grow without end. The changed piece also becomes the
  // chosen one.
  function change(piece: Piece, { x = piece.x, y = piece.y, turn = piece.turn }) {
    Object.assign(piece, { x: inside(x), y: inside(y), turn });
    choose(piece);
  }

  function take(piece: Piece) {
    pieces = pieces.filter((one) => one !== piece);
    choose(undefined);
  }

  function clear() {
    pieces = [];
    choose(undefined);
  }

  function grab(piece: Piece, event: PointerEvent) {
    const { pointerId, clientX, clientY } = event;
    // Keeps the moves coming to this button when the finger runs off its edge.
    (event.currentTarget as Element).setPointerCapture(pointerId);
    // `from` is a copy, since `drag` changes the piece itself. Each move is measured from this
    // first place, so a piece pulled beyond the edge and back is under the finger again.
    grips.set(pointerId, { piece, pointer: { x: clientX, y: clientY }, from: { ...piece } });
    piece.layer = layers += 1;
    // A drag may end without a click; cleared here, it cannot swallow the tap that comes next.
    wasDragged = false;
    show();
  }

  function drag({ pointerId, clientX, clientY, currentTarget }: PointerEvent) {
    const grip = grips.get(pointerId);
    if (!grip) return;
    const [byX, byY] = [clientX - grip.pointer.x, clientY - grip.pointer.y];
    // The slip counts only until the drag has begun; after that, even a move back to the first
    // spot is followed.
    if (!wasDragged && Math.hypot(byX, byY) < slip) return;
    wasDragged = true;
    const room = roomOf(currentTarget as HTMLElement);
    change(grip.piece, {
      x: grip.from.x + (100 * byX) / room.x,
      y: grip.from.y + (100 * byY) / room.y,
    });
  }

  function release({ pointerId }: PointerEvent) {
    grips.delete(pointerId);
    show();
  }

  /** A touch on a piece chooses it; one on the bare board brings it there. The end of a drag is neither. */
  function touch(event: MouseEvent, piece?: Piece) {
    // Without this, a click on a piece would go on to the board, whose own handler would then move
    // the chosen piece there.
    event.stopPropagation();
    // A click made with the keyboard has a `detail` of 0, so Enter still chooses a piece right
    // after a drag.
    if (wasDragged && event.detail > 0) return void (wasDragged = false);
    if (piece) return choose(piece === chosen ? undefined : piece);
    const board = event.currentTarget as HTMLElement;
    // The drawn button of the chosen piece, needed for its size.
    const element = board.querySelector<HTMLElement>('[aria-pressed="true"]');
    if (!chosen || !element) return;
    const { left, top } = board.getBoundingClientRect();
    const room = roomOf(element);
    // Puts the middle of the piece under the finger: 200 pixels into the board, with a piece 100
    // wide and a room of 300, gives 100 * (200 - 50) / 300 = 50.
    change(chosen, {
      x: (100 * (event.clientX - left - element.offsetWidth / 2)) / room.x,
      y: (100 * (event.clientY - top - element.offsetHeight / 2)) / room.y,
    });
  }

  function keys(event: KeyboardEvent, piece: Piece) {
    const way = arrows[event.key];
    if (way) change(piece, { x: piece.x + way[0], y: piece.y + way[1] });
    else if (event.key === 'Delete') take(piece);
    else return;
    // Reached only by keys that did something here, so the arrows do not scroll the page while Tab
    // and Enter keep their own work.
    event.preventDefault();
  }

  const pieceView = (piece: Piece) => {
    const { scrap, x, y, turn, layer, edges } = piece;
    const isHeld = Array.from(grips.values()).some((grip) => grip.piece === piece);
    // Shifting the piece back by the same share of its own size makes 100 touch the far edge
    // instead of lying beyond it. The shift stands before the rotation, so it follows the axes of
    // the board and not those of the turned paper.
    return html`<button
      type="button"
      class="collage-piece ${isHeld ? 'held' : ''} ${isSign(scrap.text) ? 'sign' : ''}"
      style="left:${x}%;top:${y}%;z-index:${layer};transform:translate(${-x}%,${-y}%) rotate(${turn}deg);--edge:${edges[0]};--print:${edges[1]}"
      aria-pressed=${piece === chosen}
      @pointerdown=${(event: PointerEvent) => grab(piece, event)}
      @pointermove=${drag}
      @pointerup=${release}
      @pointercancel=${release}
      @click=${(event: MouseEvent) => touch(event, piece)}
      @keydown=${(event: KeyboardEvent) => keys(event, piece)}
    >
      <span><span class="collage-paper ${scrap.look}">${scrap.text}</span></span>
    </button>`;
  };

  const tool = (label: string, run: (piece: Piece) => void) =>
    html`<button
      type="button"
      class="act-action"
      ?disabled=${!chosen}
      @click=${() => chosen && run(chosen)}
    >
      ${label}
    </button>`;

  // Keyed by the piece itself, the buttons keep their elements when others go, and with them focus
  // and a captured pointer. They stand in the order of adding; what lies on top is left to
  // `z-index`.
  const show = () =>
    draw(
      card,
      html`<div class="collage-tray">
          ${scraps.map(
            (scrap) =>
              html`<button
                type="button"
                class="collage-scrap collage-paper ${scrap.look}"
                @click=${() => add(scrap)}
              >
                ${scrap.text}
              </button>`,
          )}
        </div>
        <div class="collage-board" role="group" aria-label="Painel" @click=${touch}>
          ${pieces.length ? nothing : html`<p>Toque em um papel para começar.</p>`}
          ${repeat(pieces, (piece) => piece, pieceView)}
        </div>
        <div class="act-row collage-tools">
          ${tool('↻ Girar', (piece) => change(piece, { turn: piece.turn + 15 }))}
          ${tool('✕ Tirar', take)}
          <button type="button" class="act-action" ?disabled=${!pieces.length} @click=${clear}>
            🗑️ Limpar o painel
          </button>
        </div>
        <p class="act-note collage-hint" role="status">
          ${chosen ? 'Toque onde ele vai ficar, ou use as setas.' : nothing}
        </p>`,
    );

  show();
});
