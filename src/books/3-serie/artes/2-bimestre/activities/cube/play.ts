/*
 * Shows a cube that turns by drag, key, button or on its own, and reports it done once every side
 * has come to the front. All turning passes through `turnTo`, which styles the cube directly and
 * draws the card again only when another side faces her. Movement on its own is a chain of single
 * frames: `goOn` asks for one if the state allows it, and `roll` moves the cube and calls `goOn`
 * again.
 */
import { html, nothing } from 'lit-html';
import { action, draw, marks, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { backFrom, facing, quarters, start, step, turnedBy, type Way } from './rules.ts';
import type { Cube } from './record.ts';

const arrows: readonly { way: Way; sign: string; label: string }[] = [
  { way: 'up', sign: '↑', label: 'Girar para cima' },
  { way: 'left', sign: '←', label: 'Girar para a esquerda' },
  { way: 'right', sign: '→', label: 'Girar para a direita' },
  { way: 'down', sign: '↓', label: 'Girar para baixo' },
];

/**
 * A drag of 180 pixels makes a quarter turn.
 */
const degreesAPixel = 0.5;
/** Degrees a millisecond: a side stays in front for six seconds, long enough to read its text. */
const cruise = 0.015;

wake<Cube>('cube', (card, { sides }, host) => {
  const seen = new Set<number>();
  let turn = start;
  // No side has this number, so the first `turnTo` counts the side that faces her at the start as
  // seen.
  let front = -1;
  let isSpinning = false;
  let isSeen = false;
  /** Where the finger was. */
  let held: { x: number; y: number; time: number } | undefined;
  // In degrees a millisecond, about the same axes as `turn`.
  let speed = { x: 0, y: 0 };
  let frame = 0;
  let lastFrame = 0;

  function turnTo(next: typeof turn, how: 'steps' | '' = '') {
    turn = next;
    const cube = card.querySelector<HTMLElement>('.cube')!;
    cube.classList.toggle('steps', how === 'steps');
    cube.style.transform = `rotateX(${turn.x}deg) rotateY(${turn.y}deg)`;
    cube.style.setProperty('--quarters', String(quarters(turn)));
    // Most frames of a slow turn end here, having changed only styles.
    if (facing(turn) === front) return;
    // Both `front` and `seen` must be up to date before `show`, which marks the sides from them.
    front = facing(turn);
    seen.add(front);
    show();
    host.progress({ done: seen.size === sides.length, score: 0, total: 0 });
  }

  /** Turns on by itself: after a push until it has slowed down, or until she stops it. */
  function roll(time: number) {
    // After a long gap between frames the cube goes on from where it was, instead of leaping
    // ahead.
    const ms = Math.min(50, time - lastFrame);
    lastFrame = time;
    // The push falls to about 37 percent in 350 ms, however many frames that takes.
    const slower = Math.exp(-ms / 350);
    const aim = isSpinning ? cruise : 0;
    // The sideways speed nears `aim` rather than 0, so a spin starts gently and settles at
    // `cruise`, while any tilt dies out.
    speed = { x: speed.x * slower, y: aim + (speed.y - aim) * slower };
    turnTo(turnedBy(turn, speed.x * ms, speed.y * ms));
    // This frame is used up; left set, it would keep `goOn` from asking for the next.
    frame = 0;
    goOn();
  }

  /** Nothing turns that nobody sees. */
  function goOn() {
    // The speed shrinks without reaching 0, so below this it counts as standing still. A push of
    // 0.2 gets there in about 1.4 seconds.
    const moves = isSpinning || Math.hypot(speed.x, speed.y) > 0.004;
    // A frame already asked for blocks a second one, so two chains cannot run side by side.
    if (frame || !moves || !isSeen || held || host.isStill()) return;
    frame = requestAnimationFrame(roll);
  }

  function rest() {
    cancelAnimationFrame(frame);
    frame = 0;
    speed = { x: 0, y: 0 };
  }

  function spin(on: boolean) {
    if (!on) rest();
    isSpinning = on;
    // The time spent at rest must not count as part of the first frame.
    lastFrame = performance.now();
    show();
    goOn();
  }

  function go(way: Way) {
    if (isSpinning) spin(false);
    // Also needed without a spin: the rest of a push would carry the cube on past the step.
    rest();
    turnTo(step(turn, way), 'steps');
  }

  function back() {
    spin(false);
    turnTo(backFrom(turn), 'steps');
  }

  function keys(event: KeyboardEvent) {
    // The key `ArrowUp` becomes `arrowup`, which fits the way `up`.
    const arrow = arrows.find(({ way }) => event.key.toLowerCase() === `arrow${way}`);
    if (!arrow) return;
    event.preventDefault();
    go(arrow.way);
  }

  function grab(event: PointerEvent) {
    if (!event.isPrimary) return;
    (event.currentTarget as Element).setPointerCapture(event.pointerId);
    if (isSpinning) spin(false);
    rest();
    held = { x: event.clientX, y: event.clientY, time: event.timeStamp };
  }

  function drag({ clientX: x, clientY: y, timeStamp: time, isPrimary }: PointerEvent) {
    if (!held || !isPrimary) return;
    // Screen `y` grows downwards, so the vertical difference is taken the other way round: a
    // finger going up raises `turn.x`.
    const [byX, byY] = [(held.y - y) * degreesAPixel, (x - held.x) * degreesAPixel];
    // Two events at almost the same time would otherwise give a huge speed.
    const ms = Math.max(8, time - held.time);
    speed = { x: byX / ms, y: byY / ms };
    // Each move starts from the last one, and its time tells `release` how long the finger has
    // rested.
    held = { x, y, time };
    turnTo(turnedBy(turn, byX, byY));
  }

  function release({ timeStamp }: PointerEvent) {
    // A finger that rested before it left gives no push.
    if (!held || timeStamp - held.time > 80) speed = { x: 0, y: 0 };
    // Must come before `goOn`, which does nothing while the cube is held.
    held = undefined;
    lastFrame = performance.now();
    goOn();
  }

  const show = () =>
    draw(
      card,
      html`<div class="cube-stand" @keydown=${keys}>
          <div
            class="cube-scene"
            tabindex="0"
            role="group"
            aria-label="Cubo. As setas o giram."
            @pointerdown=${grab}
            @pointermove=${drag}
            @pointerup=${release}
            @pointercancel=${release}
          >
            <div class="cube">
              ${sides.map(
                ({ icon, title }) =>
                  html`<div class="cube-side" aria-hidden="true">
                    <div
                      style="--letters:${Math.max(...title.split(' ').map((word) => word.length))}"
                    >
                      <span>${icon}</span>
                      <b>${title}</b>
                    </div>
                  </div>`,
              )}
            </div>
          </div>
          ${arrows.map(
            ({ way, sign, label }) =>
              html`<button
                type="button"
                class="act-option"
                data-way=${way}
                aria-label=${label}
                @click=${() => go(way)}
              >
                ${sign}
              </button>`,
          )}
        </div>
        ${marks(sides.map((_, at) => (at === front ? 'now' : seen.has(at) ? 'right' : '')))}
        <div class="cube-texts" aria-live=${isSpinning ? 'off' : 'polite'}>
          ${sides.map(({ text }, at) => html`<p class=${at === front ? '' : 'unread'}>${rich(text)}</p>`)}
        </div>
        <div class="act-row">
          ${host.isStill() ? nothing : action(isSpinning ? '⏸️ Parar' : '🔄 Girar sozinho', () => spin(!isSpinning))}
          ${action('↩️ Voltar ao início', back)}
        </div>`,
    );

  // `turnTo` looks for the cube in the card, so it has to be drawn first.
  show();
  turnTo(start);
  // Out of sight, `goOn` asks for no more frames; back in sight it takes up the spin, with the
  // clock set anew so that the hidden time is not made up for.
  host.watch(card.querySelector('.cube-scene')!, (seen) => {
    isSeen = seen;
    lastFrame = performance.now();
    goOn();
  });
});
