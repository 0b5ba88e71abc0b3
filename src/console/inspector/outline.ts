// The dashed outline over a chosen element, by which it is dragged, resized and restacked.
import { html, type TemplateResult } from 'lit-html';
import { styleMap } from 'lit-html/directives/style-map.js';
import { handles, pull, type Grip, type Point } from './box.ts';
import { force, freeLayout, scaleOf, type Selected } from './frames.ts';
import { focusItem, redraw, restack } from './selection.ts';

/** Takes hold of the element, and gives the way to pull it by so many pixels of its frame. */
function hold(selected: Selected, grip: Grip): (shift: Point) => void {
  // Must come before any pull: it makes top and left decide the place, and its box is the fixed
  // start for the whole gesture. Each shift is counted from that start and not from the last step,
  // so rounding doesn't add up, and a box held at its smallest size grows again when the pointer
  // returns.
  const start = freeLayout(selected);
  focusItem(selected.item.key);
  return (shift) => {
    const box = pull(start, grip, shift);
    // A move writes the place alone, so an element that stayed in the flow keeps its own width and
    // height.
    force(selected.element, grip === 'move' ? { top: box.top, left: box.left } : box);
    redraw();
  };
}

function startGesture(selected: Selected, press: PointerEvent): void {
  // The nearest mark decides: a handle names its own side and the outline itself says 'move'. The
  // stacking buttons carry no grip, so a press on them returns here and stays an ordinary click.
  const grip = (press.target as HTMLElement).dataset.grip as Grip | undefined;
  if (!grip) return;
  press.preventDefault();
  // The pointer moves in screen pixels and the box is in the frame's. On a stage laid out 1000
  // wide and drawn 500 wide the scale is 0.5, so 40 pixels of pointer pull the box by 80.
  const scale = scaleOf(selected);
  const pullBy = hold(selected, grip);
  // Kept now, because currentTarget is emptied once the event has been dispatched.
  const outline = press.currentTarget as HTMLElement;
  outline.focus({ preventScroll: true });
  // Moves keep arriving here even when a fast pointer leaves the outline.
  outline.setPointerCapture(press.pointerId);
  outline.onpointermove = ({ clientX, clientY }) =>
    pullBy({ x: (clientX - press.clientX) / scale.x, y: (clientY - press.clientY) / scale.y });
  // Without this, the pointer would go on pulling the element after its release.
  outline.onpointerup = outline.onpointercancel = () => (outline.onpointermove = null);
}

const arrows: Record<string, Point> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};

function nudge(selected: Selected, event: KeyboardEvent): void {
  const shift = arrows[event.key];
  if (!shift) return;
  event.preventDefault();
  // Each key press is a whole gesture of one pixel, starting from the present layout. With Shift
  // the lower right corner is held: ArrowRight makes the box one pixel wider, and ArrowUp one
  // pixel lower in height, down to the smallest size.
  hold(selected, event.shiftKey ? 'se' : 'move')(shift);
}

/** The page's own swipes and its pull to reload must not hear a drag. */
const keepTouch = (event: TouchEvent) => event.stopPropagation();

const stacking = [
  ['↑', 'Trazer para frente (+1)', 1],
  ['↓', 'Enviar para trás (−1)', -1],
  ['⤴', 'Trazer à frente de tudo', 'front'],
  ['⤵', 'Enviar ao fundo de tudo', 'back'],
] as const;

export function outline(selected: Selected): TemplateResult {
  const { key, name } = selected.item;
  // Window coordinates as drawn, scale included, unlike the frame's pixels that measure gives.
  const { top, left, width, height } = selected.element.getBoundingClientRect();
  const place = { top: `${top}px`, left: `${left}px`, width: `${width}px`, height: `${height}px` };
  return html`<div
    id="hud-ov-${key}"
    class="hud-overlay ${top < 22 ? 'at-top' : ''}"
    data-grip="move"
    style=${styleMap(place)}
    tabindex="0"
    role="group"
    aria-label="${name}: as setas movem; com Shift, redimensionam"
    @pointerdown=${(press: PointerEvent) => startGesture(selected, press)}
    @keydown=${(event: KeyboardEvent) => nudge(selected, event)}
    @touchstart=${keepTouch}
    @touchend=${keepTouch}
  >
    <div class="hud-bar">
      <span data-grip="move">${key}</span>
      ${stacking.map(
        ([sign, title, where]) =>
          html`<button title=${title} @click=${() => restack(selected, where)}>${sign}</button>`,
      )}
    </div>
    ${handles.map((grip) => html`<i data-grip=${grip} style=${styleMap({ cursor: `${grip}-resize` })}></i>`)}
  </div>`;
}
