// The library of the guild, seen from outside: towers around a great hall with a rose window.
import { colour } from '../toolkit/palette.ts';
import { r } from '../toolkit/svg.ts';

/**
 * The colours may be palette names, as they all pass through `colour`. `light` paints walls in
 * full, and `shade` is then laid over their right side.
 */
export interface Stone {
  light: string;
  shade: string;
  roof: string;
  roofShade: string;
  /** Colour of the lit windows. */
  window: string;
}

const path = (d: string, fill: string) => `<path d="${d}" fill="${colour(fill)}"/>`;

/**
 * x is the middle and y the foot; h measures the straight sides alone. The curve adds 0.45 of the
 * width, half of its control point's height, so the great door of 20 by 26 stands 35 high.
 */
const arch = (x: number, y: number, w: number, h: number) =>
  `M${r(x - w / 2)} ${r(y)}v-${r(h)}q${r(w / 2)} -${r(w * 0.9)} ${r(w)} 0v${r(h)}z`;

/**
 * h reaches from the foot to the eaves and the spire comes on top. The tallest tower therefore
 * ends at 176 + 70 = 246 and the one at -52 at 120 + 52 = 172, the very heights at which `castle`
 * sets its flags.
 */
function tower(x: number, foot: number, w: number, h: number, spire: number, stone: Stone): string {
  const [left, top, out] = [x - w / 2, foot - h, w * 0.14];
  // The shaded side begins at 0.58 of the width, for the wall and for the ledge above it, so the
  // edge runs straight through.
  const split = w * 0.58;
  // A lit shape is followed by its shaded part, which must come second to cover it. The roof juts
  // out by 1.6 times `out` on both sides, further than the ledge beneath.
  return (
    path(`M${r(left)} ${foot}V${r(top)}h${r(w)}V${foot}z`, stone.light) +
    path(`M${r(left + split)} ${foot}V${r(top)}h${r(w - split)}V${foot}z`, stone.shade) +
    path(
      `M${r(left - out)} ${r(top)}h${r(w + 2 * out)}l-${r(out)} ${r(w * 0.22)}h-${r(w)}z`,
      stone.light,
    ) +
    path(
      `M${r(left + split)} ${r(top)}h${r(w - split + out)}l-${r(out)} ${r(w * 0.22)}h-${r(w - split)}z`,
      stone.shade,
    ) +
    path(
      `M${r(left - out * 1.6)} ${r(top)}q${r(w * 0.42)} -${r(spire * 0.3)} ${r(w / 2 + out * 1.6)} -${r(spire)}q${r(w * 0.08)} ${r(spire * 0.7)} ${r(w / 2 + out * 1.6)} ${r(spire)}z`,
      stone.roof,
    ) +
    path(
      `M${r(x)} ${r(top - spire)}q${r(w * 0.08)} ${r(spire * 0.7)} ${r(w / 2 + out * 1.6)} ${r(spire)}h-${r(w * 0.42)}q-${r(w * 0.16)} -${r(spire * 0.4)} -${r(w * 0.08 + out * 1.6)} -${r(spire)}z`,
      stone.roofShade,
    ) +
    path(arch(x - w * 0.06, top + w * 0.85, w * 0.24, w * 0.26), stone.window)
  );
}

/**
 * The pole starts 0.2 of the size below the given point, so it is sunk into the tip of the roof
 * and shows no gap.
 */
const flag = (x: number, y: number, size: number, cloth: string) =>
  `<path d="M${r(x)} ${r(y + size * 0.2)}V${r(y - size)}" stroke="${colour('wood-800')}" stroke-width="${r(size * 0.09)}"/>` +
  path(
    `M${r(x)} ${r(y - size)}q${r(size * 0.4)} -${r(size * 0.18)} ${r(size * 0.7)} ${r(size * 0.05)}t${r(size * 0.6)} ${r(size * 0.02)}q-${r(size * 0.3)} ${r(size * 0.2)} -${r(size * 0.12)} ${r(size * 0.38)}q-${r(size * 0.4)} ${r(size * 0.12)} -${r(size * 0.6)} -${r(size * 0.04)}t-${r(size * 0.58)} ${r(size * 0.05)}z`,
    cloth,
  );

/** Stands on the point 0,0; about 240 wide and 250 high. */
export function castle(stone: Stone, cloth = 'wax-400'): string {
  // A bar crosses the whole window from -11 to 11, so four turns are enough for eight spokes.
  const rose = [0, 45, 90, 135]
    .map(
      (turn) =>
        `<path d="M0-11V11" transform="rotate(${turn})" stroke="${colour(stone.shade)}" stroke-width="1.6"/>`,
    )
    .join('');
  // Painted from back to front: the three high towers rise behind the hall, while the walls and
  // gate towers stand before it. The battlements are steps 8 wide and 6 deep. The flags come last,
  // and their heights have to follow those of their towers.
  return (
    tower(-52, 0, 26, 120, 52, stone) +
    tower(58, 0, 28, 134, 56, stone) +
    tower(12, 0, 34, 176, 70, stone) +
    // the great hall
    path('M-40 0V-76L-2-122L38-76V0z', stone.light) +
    path('M10 0V-108L38-76V0z', stone.shade) +
    path('M-46-72L-2-128L44-72L38-70L-2-117L-40-70z', stone.roof) +
    `<g transform="translate(-2 -72)"><circle r="14" fill="${colour(stone.shade)}"/><circle r="11" fill="${colour(stone.window)}"/>${rose}</g>` +
    path(arch(-2, 0, 20, 26), stone.window) +
    path(arch(-26, -14, 7, 16), stone.window) +
    path(arch(22, -14, 7, 16), stone.window) +
    // walls and gate towers
    tower(-92, 0, 22, 70, 34, stone) +
    tower(96, 0, 24, 78, 38, stone) +
    path('M-92 0V-40h8v6h8v-6h8v6h8v-6h8v6h8v-6h8V0z', stone.light) +
    path('M44 0V-44h8v6h8v-6h8v6h8v-6h8v6h8v-6V0z', stone.shade) +
    flag(12, -246, 22, cloth) +
    flag(-52, -172, 15, cloth)
  );
}
