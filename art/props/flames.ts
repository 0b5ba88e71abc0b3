// The lights of the hall, drawn over it: torches, chandeliers, and the night falling in.
import { colour } from '../toolkit/palette.ts';
import type { Spot } from '../toolkit/space.ts';
import { chance, linear, moved, polygon, r, radial, type Chance } from '../toolkit/svg.ts';
import { apex, chandelierSpots, end, hallSpace, torchSpots, type HallView } from './hall.ts';
import { glow } from './nature.ts';

const fill = (d: string, name: string) => `<path d="${d}" fill="${colour(name)}"/>`;

/** How a flame burns: each whole `moment` in its own way, and smoothly from one to the next. */
export function flicker(moment: number, flame: number): Chance {
  const before = Math.floor(moment);
  // The two seeds lie 20 apart, one for this moment and one for the next. A flame's number must
  // therefore stay below 20, or it would burn as flame 0 does one moment later.
  const [now, next] = [chance(before * 20 + flame), chance((before + 1) * 20 + flame)];
  // Both chances are drawn on every call, so they stay in step. At moment 2.25 a 4 now and an 8
  // next give 4 + 4 * 0.25 = 5; at a whole moment only the first counts.
  return (from, to) => {
    const start = now(from, to);
    return start + (next(from, to) - start) * (moment - before);
  };
}

/** A torch in its gilded cup, about 120 high. */
export function torch(luck: Chance): string {
  // Up is negative here, so the tip stands 62 to 76 above the origin. The inner flame reuses
  // shares of the same lean and height, so that both sway together.
  const [lean, tall, wide] = [luck(-7, 7), luck(-76, -62), luck(0.9, 1.1)];
  return (
    fill('M-7 0h14l-3 44h-8z', 'wood-800') +
    fill('M-13-6h26l-5 14h-16z', 'gold-600') +
    fill('M-13-6h26l-1 4h-24z', 'gold-300') +
    glow(0, -28, 165 * wide, 'torch-400', '#ffe9b0') +
    fill(
      `M0-4C-21-8-19-30-8-42Q-6-34-2-32Q-6-54 ${r(lean)} ${r(tall)}Q18-50 14-38Q20-40 18-48Q30-14 0-4z`,
      'torch-400',
    ) +
    fill(
      `M0-5C-15-9-13-28-5-36Q-1-30 ${r(lean * 0.6)} ${r(tall * 0.78)}Q15-34 11-24Q13-10 0-5z`,
      '#ffc766',
    ) +
    fill('M0-6C-9-10-8-22-3-27Q0-24 2-36Q11-22 8-16Q8-8 0-6z', '#fff6d8')
  );
}

/** An iron ring with nine candles, its hub at 0,0, about 290 wide. */
function chandelier(luck: Chance): string {
  const iron = colour('wood-950');
  // Heights are drawn before the sort, so each candle keeps its own flicker. The sort then paints
  // the front candles, lower in the picture, last; `y` stays an unrounded number for that
  // comparison.
  const candles = Array.from({ length: 9 }, (_, index) => {
    const turn = (index / 9) * 2 * Math.PI + 0.3;
    return { x: r(Math.cos(turn) * 130), y: Math.sin(turn) * 26, tall: r(luck(24, 31)) };
  }).sort((a, b) => a.y - b.y);
  return (
    `<path d="M0-110L-130 0M0-110L130 0M0-110L-40 24M0-110L40-24" stroke="${iron}" stroke-width="5"/>` +
    `<ellipse rx="130" ry="26" fill="none" stroke="${iron}" stroke-width="13"/>` +
    `<ellipse rx="130" ry="26" cy="-3" fill="none" stroke="${colour('gold-500')}" stroke-width="4"/>` +
    glow(0, -30, 290, 'torch-400', '#ffdf9c') +
    candles
      .map(
        ({ x, y, tall }) =>
          `<path d="M${x} ${r(y)}m-5 0v-26h10v26z" fill="${colour('parchment-200')}"/>` +
          `<path d="M${x} ${r(y - 26)}q-10-10 0-${tall}q10 ${r(Number(tall) - 10)} 0 ${tall}z" fill="#fff1bd"/>`,
      )
      .join('')
  );
}

/** All lights of the hall for one view; count `moment` up to let them flicker. */
export function flames(view: HallView, moment = 1): string {
  const room = hallSpace(view);
  const hung = (spot: Spot, body: string) => {
    const { x, y } = room.project(spot);
    // A light less than one metre ahead of the camera, or behind it, is left out, since its size
    // would run away.
    const near = spot.z - view.camera.z;
    return near < 1 ? '' : moved(x, y, body, room.scaleAt(spot.z) / 100);
  };
  const window = room.project({ x: 0, y: 7, z: end });
  const beam = (from: number, to: number, opacity: number) => {
    // Each beam falls from the window to the floor at 0.45 of the hall's length and nearly doubles
    // its width. Once the camera is past that place, the corners are held one metre ahead of it.
    const spots = [
      [from, 9.5, end],
      [to, 9.5, end],
      [to * 1.9, 0, end * 0.45],
      [from * 1.9, 0, end * 0.45],
    ].map(([x, y, z]) => room.project({ x: x!, y: y!, z: Math.max(z!, view.camera.z + 1) }));
    return `<path d="${polygon(...spots)}" fill="${linear(90, `#cfe2f2 0% ${opacity}`, '#cfe2f2 100% 0')}"/>`;
  };
  // A copy is sorted because hall.ts owns the spots. The order does not depend on the camera, so a
  // light keeps its number, and with it its flicker, while the camera moves.
  const far = <T extends Spot>(spots: T[]) => [...spots].sort((a, b) => b.z - a.z);
  return (
    glow(window.x, window.y, 6.5 * room.scaleAt(end), 'blue-400', '#dcebf8') +
    beam(-1.9, -0.7, 0.22) +
    beam(-0.5, 0.5, 0.18) +
    beam(0.7, 1.9, 0.22) +
    far(torchSpots)
      .map((spot, index) => hung(spot, torch(flicker(moment, index))))
      .join('') +
    far(chandelierSpots)
      .map((spot, index) => {
        const [hub, top] = [room.project(spot), room.project({ ...spot, y: apex })];
        const scale = room.scaleAt(spot.z) / 100;
        const chain = `<path d="M${r(top.x)} ${r(top.y)}L${r(hub.x)} ${r(hub.y - 110 * scale)}" stroke="${colour('wood-950')}" stroke-width="${r(5 * scale)}"/><ellipse cx="${r(top.x)}" cy="${r(top.y)}" rx="${r(34 * scale)}" ry="${r(15 * scale)}" fill="${colour('gold-600')}"/>`;
        // The chain does not pass through `hung`, so it needs the same limit here, or it would
        // hang without its ring.
        return spot.z - view.camera.z < 1
          ? ''
          : chain + hung(spot, chandelier(flicker(moment, index)));
      })
      .join('')
  );
}

/** The corners lie in the dark, which leads the eye to the middle. */
export const vignette = (width: number, height: number, darkness = 0.75) =>
  `<rect width="${width}" height="${height}" fill="${radial(0.5, 0.48, 0.75, 'wood-950 40% 0', `wood-950 100% ${darkness}`)}"/>`;
