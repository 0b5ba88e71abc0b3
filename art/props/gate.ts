// The gate before the hall: two oak leaves in a stone arch, from closed (0) to wide open (1).
import { colour, mix } from '../toolkit/palette.ts';
import { at, space, type Lamp, type Space } from '../toolkit/space.ts';
import { chance, clipTo, moved, r } from '../toolkit/svg.ts';
import { flicker, torch } from './flames.ts';
import type { HallView } from './hall.ts';

/** Where the gate stands, in the hall's measure; the camera comes from before it. */
export const gateZ = -5.4;
const half = 2.6;
const spring = 3.9;
/**
 * The gate has its own measures; the `apex` that hall.ts exports is the top of the vault.
 */
const apex = 6.7;
const lanterns = [-1, 1].map((side) => at(side * 3.7, 3.2, gateZ - 0.35));

/** Height of the arch above the floor, so far from its middle. */
const crown = (across: number) => {
  // The share is held at 1, so beyond the opening the height stays at `spring`. In the middle it
  // is 6.7, at the edge 3.9, and halfway out (1.3) about 3.9 + 2.8 * 0.82 = 6.2.
  const share = Math.min(1, across / half);
  return spring + (apex - spring) * Math.sqrt(Math.max(0, 1 - share ** 1.6));
};

function leaf(room: Space, side: number, open: number): string {
  // Wide open means 100 degrees, a little past the right angle. The free edge then stands at about
  // 2.6 + 2.6 * 0.17 = 3.05 from the middle, outside the opening and behind the wall.
  const turn = (open * 100 * Math.PI) / 180;
  /** A place on the leaf: `along` from its hinge, `y` above the floor. */
  const on = (along: number, y: number, out = 0) =>
    at(
      side * (half - along * Math.cos(turn) + out * Math.sin(turn)),
      y,
      gateZ + along * Math.sin(turn) - out * Math.cos(turn),
    );
  // A fixed seed for each leaf keeps every plank in its own tone from picture to picture while the
  // gate swings.
  const luck = chance(side + 7);
  const planks = 7;
  let body = '';
  for (let index = 0; index < planks; index++) {
    const [from, to] = [(index * half) / planks, ((index + 1) * half) / planks];
    const tone = mix('#93663f', 'wood-500', luck());
    // Planks are counted from the hinge but `crown` measures from the middle, hence the
    // subtraction. Both upper corners lie on the arch, so the closed leaf fills it.
    const [low, high] = [crown(half - from), crown(half - to)];
    for (let step = 0; step < 5; step++) {
      const [a, b] = [step / 5, (step + 1) / 5];
      body += room.face(
        tone,
        on(from, low * a),
        on(to, high * a),
        on(to, high * b),
        on(from, low * b),
      );
    }
    // A dark strip along the edge away from the hinge, painted over the plank, parts it from its
    // neighbour.
    body += room.face('wood-950', on(to - 0.025, 0), on(to, 0), on(to, high), on(to - 0.025, high));
  }
  for (const y of [0.9, 2.5, 4.1]) {
    const long = Math.min(half, half * 0.96);
    body += room.face(
      '#2c2a30',
      on(0, y - 0.13, 0.03),
      on(long, y - 0.1, 0.03),
      on(long, y + 0.1, 0.03),
      on(0, y + 0.13, 0.03),
    );
    body += room.face(
      '#77717a',
      on(0, y + 0.1, 0.04),
      on(long, y + 0.07, 0.04),
      on(long, y + 0.1, 0.04),
      on(0, y + 0.13, 0.04),
    );
    for (let along = 0.18; along < long; along += 0.36) {
      const { x, y: high } = room.project(on(along, y, 0.05));
      const size = room.scaleAt(gateZ) * 0.045;
      // Nails grow narrow as the leaf turns: at 50 degrees they keep 0.64 of their width. The
      // cosine is negative past 90 degrees, and an ellipse may not have a negative radius.
      body += `<ellipse cx="${r(x)}" cy="${r(high)}" rx="${r(size * Math.abs(Math.cos(turn)))}" ry="${r(size)}" fill="${colour('gold-400')}"/>`;
    }
  }
  // half of the guild's sign on each leaf: an open book under a star
  const sign = (paint: string, ...places: [number, number][]) =>
    room.face(paint, ...places.map(([fromMiddle, y]) => on(half - fromMiddle, y, 0.05)));
  return (
    body +
    sign('gold-600', [0.04, 2.82], [1.22, 2.98], [1.22, 3.92], [0.04, 3.72]) +
    sign('gold-300', [0.04, 2.94], [1.08, 3.1], [1.08, 3.98], [0.04, 3.76]) +
    sign('gold-500', [0.2, 3.18], [0.92, 3.3], [0.92, 3.36], [0.2, 3.24]) +
    sign('gold-500', [0.2, 3.4], [0.92, 3.52], [0.92, 3.58], [0.2, 3.46]) +
    sign('gold-300', [0.02, 4.95], [0.12, 4.6], [0.42, 4.5], [0.12, 4.4], [0.02, 4.05])
  );
}

/** Draw it over the hall; nothing is left of it once the camera has passed. */
export function gate(view: HallView, open: number, moment = 1): string {
  // The limit lies just before the lanterns, which hang 0.35 in front of the gate, so they vanish
  // together with it.
  if (view.camera.z > gateZ - 0.4) return '';
  const lamps: Lamp[] = lanterns.map((spot) => ({ ...spot, glow: [1.5, 0.95, 0.5], reach: 2.4 }));
  // The gate has its own lamps and haze but shares the hall's camera, so the two drawings fit over
  // each other.
  const room = space(view.camera, lamps, {
    ambient: [0.1, 0.11, 0.18],
    haze: 'wood-950',
    depth: 60,
  });
  const scale = room.scaleAt(gateZ) / 100;
  const foot = room.project(at(0, 0, gateZ));
  const arch = Array.from({ length: 41 }, (_, index) => {
    const x = (index / 20 - 1) * half;
    return `${r(x * 100)} ${r(-crown(Math.abs(x)) * 100)}`;
  });
  // The outline runs from foot to foot over the arch and ends in a single z. The frame below cuts
  // off that last letter, so that its stroke does not cross the threshold.
  const opening = `M-${half * 100} 0L${arch.join('L')}L${half * 100} 0z`;
  // Stones and yard share these draws, stones first. Their number is fixed, and the yard is laid
  // from the gate outwards, so each slab keeps its tone as the camera comes nearer.
  const luck = chance(3);
  let stones = '';
  for (let row = 0; row < 18; row++) {
    const high = 78;
    // Every other row is shifted by 70, half a stone's step. Stones are 4 smaller than their step
    // both ways, and the dark wall shows through as joints.
    for (let x = -1500 + (row % 2) * 70; x < 1500; x += 140) {
      const y = -row * high;
      const tone = room.lit(mix('#7b6a60', '#95826f', luck()), at(x / 100, -y / 100, gateZ));
      stones += `<path d="M${x} ${y}h136v-${high - 4}h-136z" fill="${tone}"/>`;
    }
  }
  // The even-odd rule leaves the opening free, both in the dark wall and in the clip of the
  // stones. The frame's strokes go from wide to narrow, so each leaves a border of the one before:
  // 76 against 62 shows 7 on either side.
  const wall =
    `<path fill-rule="evenodd" d="M-3000 2000H3000V-3000H-3000z${opening}" fill="${colour('wood-950')}"/>` +
    `<g ${clipTo(`<path clip-rule="evenodd" d="M-3000 0H3000V-3000H-3000z${opening}"/>`)}>${stones}</g>` +
    [
      ['wood-950', 76],
      ['#9c8672', 62],
      ['gold-500', 10],
    ]
      .map(
        ([paint, wide]) =>
          `<path d="${opening.slice(0, -1)}" fill="none" stroke="${colour(String(paint))}" stroke-width="${wide}"/>`,
      )
      .join('');
  let yard = '';
  for (let z = gateZ; z > view.camera.z; z -= 1.2) {
    for (let x = -9; x < 9; x += 1.5) {
      const slab = mix('#5d5560', '#7c7078', luck());
      yard += room.face(
        slab,
        at(x, 0, z),
        at(x + 1.46, 0, z),
        at(x + 1.46, 0, z - 1.16),
        at(x, 0, z - 1.16),
      );
    }
  }
  // Leaves come first, so that the wall hides what swings behind it; the lanterns come last, as
  // they hang in front.
  return (
    leaf(room, -1, open) +
    leaf(room, 1, open) +
    moved(foot.x, foot.y, wall, scale) +
    yard +
    lanterns
      .map((spot, index) => {
        const { x, y } = room.project(spot);
        // Numbers 15 and 16 keep clear of the hall's fourteen torches, 0 to 13, and stay below the
        // 20 that `flicker` allows.
        return moved(x, y, torch(flicker(moment, index + 15)), room.scaleAt(spot.z) / 100);
      })
      .join('')
  );
}
