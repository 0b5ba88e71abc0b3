/*
 * Lets tokens be put on a floor by tap, drag or keyboard, and reads a scene from where they stand.
 * A pointer goes through `grab`, `drag` and `release`, which share `grip` and `wasDragged`; the
 * click that follows asks `isTap` whether it counts. Moves, additions and removals end in
 * `change`, which takes the measured line away and draws the card. `read` passes the tokens to
 * `readingOf` and keeps the sentences until the next reading or until the floor is cleared.
 */
import { html, nothing } from 'lit-html';
import { repeat } from 'lit-html/directives/repeat.js';
import { action, draw, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { between } from '#book/chance.ts';
import type { Scene } from './record.ts';
import { distance, readingOf, type Place, type Placed } from './rules.ts';

/**
 * A piece on the floor. It is told apart by identity and not by its label, since the same piece
 * can stand there more than once.
 */
interface Token extends Placed {
  icon: string;
  label: string;
}

/** A finger on a token, and how far from its middle. */
interface Grip {
  token: Token;
  /** It comes from the palette. */
  isNew: boolean;
  /**
   * From the finger to the middle of the token, in per cent of the floor.
   */
  by: Place;
  /**
   * Where the finger came down, in pixels, to tell a drag from a tap.
   */
  start: Pick<PointerEvent, 'clientX' | 'clientY'>;
}

/**
 * Per cent of the floor for each press.
 */
const arrows: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-4, 0],
  ArrowRight: [4, 0],
  ArrowUp: [0, -4],
  ArrowDown: [0, 4],
};

const empty = 'Arraste pelo menos um ator e o público para o espaço e clique em "Ler a cena".';
const incomplete =
  'Sua planta precisa de pelo menos **1 ator** e **1 público** para gerar uma leitura dramatúrgica.';

/** In pixels: a finger that taps is never quite still. */
const slip = 5;
/** Half a token: it stays whole on the floor. */
const edge = 7;
/**
 * Keeps a middle between 7 and 93: 98 becomes 93, and -2 becomes 7.
 */
const inside = (place: number) => Math.max(edge, Math.min(100 - edge, place));

wake<Scene>('scene', (card, { tokens: palette, reading }, host) => {
  let tokens: readonly Token[] = [];
  let chosen: Token | undefined;
  let said: readonly string[] = [];
  /** The distance that was read, until somebody moves. */
  let line: readonly [Place, Place] | undefined;
  let grip: Grip | undefined;
  let wasDragged = false;

  const floor = () => card.querySelector<HTMLElement>('.scene-floor')!;

  function placeOf({ clientX, clientY }: Grip['start']): Place {
    const { left, top, width, height } = floor().getBoundingClientRect();
    return { x: (100 * (clientX - left)) / width, y: (100 * (clientY - top)) / height };
  }

  /** Where most room is left, of a few places. */
  function openPlace(): Place {
    // The room of a place is the distance to its nearest token, 99 at most. On an empty floor all
    // twelve places have 99 and the first is taken, since a later one must have more.
    const room = (place: Place) => Math.min(99, ...tokens.map((token) => distance(token, place)));
    return Array.from({ length: 12 }, () => ({ x: between(12, 88), y: between(12, 88) })).reduce(
      (best, place) => (room(place) > room(best) ? place : best),
    );
  }

  // Without a `choice` no token stays chosen. What was said stays on the card.
  function change(next: readonly Token[], choice?: Token) {
    tokens = next;
    chosen = choice;
    line = undefined;
    show();
  }

  const take = (token: Token) => change(tokens.filter((one) => one !== token));

  function move(token: Token, { x, y }: Place) {
    // The token is changed in place, because `tokens`, `chosen` and `grip` hold the same object
    // and `repeat` has it as key. A copy would get a new button, and the old one would take focus
    // and the captured pointer with it.
    Object.assign(token, { x: inside(x), y: inside(y) });
    change(tokens, token);
  }

  function clear() {
    said = [];
    change([]);
  }

  function grab(event: PointerEvent, token: Token) {
    // A second finger neither grabs nor moves anything.
    if (!event.isPrimary) return;
    wasDragged = false;
    const { x, y } = placeOf(event);
    // Keeps the token from jumping to the finger: grabbed at 52 with its middle at 50, it has -2,
    // and a finger at 60 puts it at 58.
    const by = { x: token.x - x, y: token.y - y };
    // `isNew` is settled here for the whole drag. Soon the token is among `tokens`, but `release`
    // must still know that it came from the palette.
    grip = { token, isNew: !tokens.includes(token), by, start: event };
    // The moves keep coming to this button when the finger has left it.
    (event.currentTarget as Element).setPointerCapture(event.pointerId);
  }

  function drag(event: PointerEvent) {
    if (!grip || !event.isPrimary) return;
    const { token, isNew, by, start } = grip;
    // Once a drag, it stays one, even if the finger comes back to where it began. Moving 3 across
    // and 4 down makes 5 and is still a tap.
    wasDragged ||= Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) > slip;
    if (!wasDragged) return;
    const { x, y } = placeOf(event);
    const place = { x: x + by.x, y: y + by.y };
    if (!isNew) return move(token, place);
    // It follows the finger before it reaches the floor.
    Object.assign(token, place);
    // A new token joins the floor with the first move that counts as a drag; the later ones find
    // it there.
    change(tokens.includes(token) ? tokens : [...tokens, token], token);
  }

  function release() {
    const held = grip;
    // Cleared before the card is drawn again, or the token would still look held.
    grip = undefined;
    if (!held || !wasDragged) return;
    const { token, isNew } = held;
    // A new token let go outside the floor is taken away. One let go at 98 is still inside, and
    // `move` brings it to 93.
    const isOut = [token.x, token.y].some((place) => place < 0 || place > 100);
    if (isNew && isOut) take(token);
    else move(token, token);
  }

  /** The click that ends a drag is none. */
  function isTap({ detail }: MouseEvent): boolean {
    // A click made with the keyboard has a `detail` of 0, so it counts even if a drag has left its
    // mark.
    const taps = !wasDragged || detail === 0;
    // One drag takes away one click at most.
    wasDragged = false;
    return taps;
  }

  function touchFloor(event: MouseEvent) {
    // `isTap` is asked first, so that the mark of a drag is cleared even when no token is chosen.
    if (isTap(event) && chosen) move(chosen, placeOf(event));
  }

  function touchToken(event: MouseEvent, token: Token) {
    // The token lies within the floor, which would otherwise take the same click and move the
    // token just chosen.
    event.stopPropagation();
    // A tap on the chosen token lets go of it.
    if (isTap(event)) change(tokens, token === chosen ? undefined : token);
  }

  function add(event: MouseEvent, piece: Scene['tokens'][number]) {
    if (!isTap(event)) return;
    // A new object for each tap, so that one piece can be added again and again.
    const token = { ...piece, ...openPlace() };
    change([...tokens, token], token);
  }

  function keys(event: KeyboardEvent, token: Token) {
    const way = arrows[event.key];
    if (way) move(token, { x: token.x + way[0], y: token.y + way[1] });
    else if (event.key === 'Delete') take(token);
    else return;
    // Reached only for the arrows and Delete. The arrows would otherwise scroll the page too,
    // while Tab and Enter keep their own effect.
    event.preventDefault();
  }

  function read() {
    const result = readingOf(tokens);
    // Without an actor or an audience there is no result: the hint is said instead, no line is
    // drawn and no progress is told.
    said = result ? result.sentences.map((sentence) => reading[sentence]) : [incomplete];
    line = result?.closest;
    chosen = undefined;
    // Must come before the search for the paragraph below, which is there only when `said` has
    // been drawn.
    show();
    // On a phone it may lie below the screen.
    card.querySelector('.scene-reading > p')!.scrollIntoView({ block: 'nearest' });
    if (result) host.progress({ done: true, score: 0, total: 0 });
  }

  const tokenView = (token: Token) =>
    html`<button
      type="button"
      class="scene-token ${token.kind} ${token === grip?.token ? 'held' : ''}"
      style="left:${token.x}%;top:${token.y}%"
      aria-label=${token.label}
      aria-pressed=${token === chosen}
      @pointerdown=${(event: PointerEvent) => grab(event, token)}
      @pointermove=${drag}
      @pointerup=${release}
      @pointercancel=${release}
      @click=${(event: MouseEvent) => touchToken(event, token)}
      @keydown=${(event: KeyboardEvent) => keys(event, token)}
    >
      ${token.icon}
    </button>`;

  const show = () =>
    draw(
      card,
      html`<div class="scene-palette">
          ${palette.map(
            (piece) =>
              html`<button
                type="button"
                class="act-option"
                @pointerdown=${(event: PointerEvent) => grab(event, { ...piece, ...placeOf(event) })}
                @pointermove=${drag}
                @pointerup=${release}
                @pointercancel=${release}
                @click=${(event: MouseEvent) => add(event, piece)}
              >
                <span class="scene-token ${piece.kind}" aria-hidden="true">${piece.icon}</span>
                ${piece.label}
              </button>`,
          )}
        </div>
        <div
          class="scene-floor"
          role="group"
          aria-label="Espaço da cena"
          @pointerdown=${() => (wasDragged = false)}
          @click=${touchFloor}
        >
          ${tokens.length ? nothing : html`<p>${empty}</p>`}
          ${
            line
              ? html`<svg viewBox="0 0 100 100" aria-hidden="true">
                  <line x1=${line[0].x} y1=${line[0].y} x2=${line[1].x} y2=${line[1].y} />
                </svg>`
              : nothing
          }
          ${repeat(tokens, (token) => token, tokenView)}
        </div>
        <div class="act-row">
          ${action('Ler a cena', read, true)}
          <button
            type="button"
            class="act-action"
            ?disabled=${!chosen}
            @click=${() => chosen && take(chosen)}
          >
            ✕ Tirar
          </button>
          <button type="button" class="act-action" ?disabled=${!tokens.length} @click=${clear}>
            🗑️ Limpar a planta
          </button>
        </div>
        <p class="act-note scene-hint" ?hidden=${said.length > 0}>
          ${chosen ? 'Toque onde vai ficar, ou use as setas.' : nothing}
        </p>
        <div class="scene-reading" role="status">
          ${said.map((sentence) => html`<p>${rich(sentence)}</p> `)}
        </div>`,
    );

  show();
});
