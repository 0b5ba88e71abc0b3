// A finger, the mouse or the keys give the sphere its sideways speed.
import { clamp, W, type World } from './world.ts';

const keyWays: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  KeyA: -1,
  ArrowRight: 1,
  KeyD: 1,
};
/** A held key gains this much speed in a step, up to the top speed; a tap is a small nudge. */
const keyPush = 0.9;
const keyTopSpeed = 8;

export function watchSteering(surface: HTMLElement, playing: () => boolean, onPress: () => void) {
  let drag: { pointer: number; lastX: number; moved: number } | null = null;
  /** The key pressed last comes first. */
  let held: string[] = [];

  const placeOf = ({ clientX }: PointerEvent) => {
    const { left, width } = surface.getBoundingClientRect();
    return (clientX - left) * (W / width);
  };
  const letGo = () => {
    drag = null;
    held = [];
  };

  surface.addEventListener('pointerdown', (event) => {
    if (!playing() || drag) return;
    drag = { pointer: event.pointerId, lastX: placeOf(event), moved: 0 };
    onPress();
  });
  // Otherwise the browser holds back a finger's first small moves, in case they are a tap.
  surface.addEventListener('touchstart', (event) => event.preventDefault(), { passive: false });
  surface.addEventListener('pointermove', (event) => {
    if (drag?.pointer !== event.pointerId) return;
    const x = placeOf(event);
    drag.moved += x - drag.lastX;
    drag.lastX = x;
  });
  for (const type of ['pointerup', 'pointercancel'] as const) {
    window.addEventListener(type, ({ pointerId }) => {
      if (drag?.pointer === pointerId) drag = null;
    });
  }
  window.addEventListener('keydown', (event) => {
    if (!playing() || !keyWays[event.code] || event.altKey || event.ctrlKey || event.metaKey)
      return;
    event.preventDefault();
    if (!held.includes(event.code)) held.unshift(event.code);
  });
  window.addEventListener('keyup', ({ code }) => (held = held.filter((key) => key !== code)));
  window.addEventListener('blur', letGo);

  return {
    letGo,
    /** Before each frame's steps. The finger's way is shared among them, however often it reported. */
    steer(world: World, steps: number): void {
      const { player } = world;
      const way = keyWays[held[0] ?? ''];
      world.dragging = Boolean(drag || way);
      if (way) {
        // Turning round takes no run-up.
        const speed = Math.max(0, player.vx * way) + keyPush * steps;
        player.vx = way * clamp(speed, 0, keyTopSpeed);
      } else if (drag?.moved) {
        player.vx = (1.25 * drag.moved) / steps;
        drag.moved = 0;
      }
    },
  };
}
