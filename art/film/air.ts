// What floats in the hall's air: dust in the light, smoke over a candle.
import { flicker } from '../props/flames.ts';
import { chandelierSpots, hallSpace, torchSpots, type HallView } from '../props/hall.ts';
import { blurred } from '../toolkit/light.ts';
import { at } from '../toolkit/space.ts';
import { chance, linear, polygon, r, radial, smooth } from '../toolkit/svg.ts';

/**
 * A full turn in radians. A sine or cosine of a whole multiple of `round * turn` ends where it
 * began when `turn` reaches 1, which lets a film loop without a jump.
 */
const round = 2 * Math.PI;

/** Specks that rise and fade. `turn` goes from 0 to 1 while the film comes round. */
export function dust(view: HallView, turn: number, count = 130): string {
  const room = hallSpace(view);
  // The same seed for each frame gives each speck the same numbers again. All seven draws come
  // before the skip further down, so a speck that is left out still uses up its share and the
  // later ones keep their places.
  const luck = chance(11);
  let body = '';
  for (let speck = 0; speck < count; speck++) {
    const [x, foot, z] = [luck(-3.4, 3.4), luck(0.2, 4.5), luck(-1, 24)];
    const [start, sway, size] = [luck(), luck(0, round), luck(0.01, 0.026)];
    // Whole rounds only, so the height at `turn` 1 equals that at 0. With start 0.4 and two
    // rounds, `turn` 0.9 gives 2.2 % 1, a rise of 0.2.
    const rounds = luck() < 0.5 ? 1 : 2;
    const rise = (start + turn * rounds) % 1;
    const spot = at(
      x + 0.35 * Math.sin(round * turn + sway),
      foot + 1.6 * rise,
      z + 0.3 * Math.cos(round * turn + sway),
    );
    const near = z - view.camera.z;
    // The swaying takes at most 0.3 off the depth, so what passes here is still about 0.5 or more
    // in front of the camera when it is projected.
    if (near < 0.8) continue;
    const { x: left, y: top } = room.project(spot);
    const twinkle = 0.7 + 0.3 * Math.sin(round * turn * 3 + sway * 5);
    // The first sine is 0 at both ends of the climb and hides the leap from top to bottom. The
    // last factor grows from 0 at a distance of 0.8 to 1 at 1.8, so specks don't pop out as the
    // camera nears them.
    const seen = Math.sin(Math.PI * rise) * twinkle * Math.min(1, near - 0.8);
    const wide = Math.max(1.6, size * room.scaleAt(spot.z) * 2.2);
    body += `<circle cx="${r(left)}" cy="${r(top)}" r="${r(wide)}" opacity="${r(0.9 * seen)}"/>`;
  }
  const shine = radial(0.5, 0.5, 0.5, '#fff3cf 0% 1', 'torch-200 40% .6', 'torch-200 100% 0');
  return `<g style="mix-blend-mode:screen" fill="${shine}">${body}</g>`;
}

/** Walls and shelves brighten and darken as the flames before them do. */
export function firelight(view: HallView, moment: number): string {
  const room = hallSpace(view);
  const body = [...torchSpots, ...chandelierSpots].map((spot, index) => {
    // An empty string instead of a filter beforehand: `index` picks the flicker, so it must not
    // shift when the camera passes a flame.
    if (spot.z - view.camera.z < 1) return '';
    const { x, y } = room.project(spot);
    const strength = flicker(moment, index)(0, 0.3);
    return `<circle cx="${r(x)}" cy="${r(y)}" r="${r(2.3 * room.scaleAt(spot.z))}" opacity="${r(strength)}"/>`;
  });
  const warmth = radial(0.5, 0.5, 0.5, 'torch-400 0% .8', 'torch-400 45% .35', 'torch-400 100% 0');
  return `<g style="mix-blend-mode:screen" fill="${warmth}">${body.join('')}</g>`;
}

/** Two strands of smoke that climb from a wick at x, y and curl as they go. */
export function smoke(x: number, y: number, high: number, turn: number): string {
  const strand = (phase: number, wide: number) => {
    const points = Array.from({ length: 15 }, (_, index) => {
      const share = index / 14;
      // Three and five whole turns close the loop, and the minus signs send the waves upwards. The
      // sum stays within 1.5 either way, so a strand of width 34 strays at most 51.
      const curl =
        Math.sin(7 * share - 3 * round * turn + phase) +
        0.5 * Math.sin(12 * share - 5 * round * turn);
      // The sideways share is 0 at the wick, so the foot of the strand never moves.
      return { x: x + wide * share ** 1.2 * curl, y: y - high * share };
    });
    return `<path d="${smooth(points)}" fill="none" stroke="${linear(270, 'parchment-100 0% 0', 'parchment-100 12% .34', 'parchment-100 100% 0')}" stroke-width="9" stroke-linecap="round"/>`;
  };
  return `<g ${blurred(4)}>${strand(0, 26)}${strand(2.1, 34)}</g>`;
}

/** Light that falls out of the gate: on the stones of the yard and into the eyes. */
export function pouring(view: HallView, open: number, gateZ: number, strength: number): string {
  if (strength <= 0) return '';
  const room = hallSpace(view);
  // Half the width of the opening. The cap at 0.9 stops the sine at its peak, 2.5; without it a
  // fully open gate would give about 2.46 and the light would narrow again.
  const gap = 2.5 * Math.sin((Math.min(0.9, open) * Math.PI) / 1.8);
  const size = room.scaleAt(gateZ);
  const heart = room.project(at(0, 2.6, gateZ));
  // Light reaches 8 before the gate, but stops 0.5 in front of the camera so that no corner is
  // projected from behind it.
  const reach = Math.max(view.camera.z + 0.5, gateZ - 8);
  // With a gap of 2.5, `lit(1)` runs from 2.5 either side at the gate to 5.4 at the near end, and
  // `lit(0.6)` from 1.5 to 3.4.
  const onStones = (wide: number) =>
    polygon(
      ...[
        at(-gap * wide, 0, gateZ),
        at(gap * wide, 0, gateZ),
        at(gap * wide * 2 + 0.4, 0, reach),
        at(-gap * wide * 2 - 0.4, 0, reach),
      ].map((corner) => room.project(corner)),
    );
  // Stones that are lit keep their joints: their colours are multiplied, not covered.
  const lit = (wide: number) =>
    `<path ${blurred(7)} style="mix-blend-mode:color-dodge" d="${onStones(wide)}" fill="${linear(90, '#7d6c42 0% .9', '#63502f 45% .6', '#42331c 100% 0')}" opacity="${r(strength)}"/>`;
  let rays = '';
  for (let index = 0; index < 11; index++) {
    // The rays fan out from -1.25 to 1.25 radians, with 0 straight up, and waver by up to 0.05 as
    // the gate moves.
    const turn = ((index - 5) / 5) * 1.25 + 0.05 * Math.sin(4 * open + 2 * index);
    const [wide, long] = [0.05 + 0.03 * (index % 3), (3.4 + (index % 4)) * (0.5 + open) * size];
    const tip = (angle: number) => ({
      x: heart.x + long * Math.sin(angle),
      y: heart.y - long * Math.cos(angle),
    });
    rays += polygon(heart, tip(turn - wide), tip(turn + wide));
  }
  const halo = radial(0.5, 0.5, 0.5, '#ffe2a0 0% .9', 'torch-400 32% .42', '#c25a1a 100% 0');
  const beams = radial(0.5, 0.5, 0.6, 'torch-200 0% .3', 'torch-400 100% 0');
  return (
    lit(1) +
    lit(0.6) +
    `<g style="mix-blend-mode:screen" opacity="${r(strength)}">` +
    `<path ${blurred(8)} d="${rays}" fill="${beams}"/>` +
    `<ellipse cx="${r(heart.x)}" cy="${r(heart.y)}" rx="${r((0.5 + 0.7 * gap) * size)}" ry="${r((2.2 + 0.6 * gap) * size)}" fill="${halo}"/>` +
    `</g>`
  );
}
