// What the voyage to the library needs: water, boats, a lighthouse, and the swallow that shows the way.
import { colour, mix } from '../toolkit/palette.ts';
import { chance, linear, moved, r } from '../toolkit/svg.ts';
import { glow } from './nature.ts';

const shape = (d: string, paint: string) => `<path d="${d}" fill="${colour(paint)}"/>`;
const line = (d: string, name: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour(name)}" stroke-width="${width}" stroke-linecap="round"/>`;

/**
 * The water spans x 0 to `width` and runs from the horizon at y `top` down to `foot`. SVG counts y
 * downwards, so `foot` must be the larger.
 */
export interface Water {
  width: number;
  top: number;
  foot: number;
  deep: string;
  far: string;
  /** Colour of the light on the waves, densest around `shine`. */
  light: string;
  shine: number;
  seed?: number;
}

export function water({ width, top, foot, deep, far, light, shine, seed = 1 }: Water) {
  // A wave in the light draws four numbers and another wave six, so one draw more or less changes
  // all the waves after it.
  const luck = chance(seed);
  let body = `<path d="M0 ${top}H${width}V${foot}H0z" fill="${linear(90, far, deep)}"/>`;
  for (let i = 0; i < 130; i++) {
    // The power crowds the waves towards the horizon: a draw of 0.5 becomes 0.33, a third of the
    // way down.
    const depth = luck() ** 1.6;
    const y = top + 3 + depth * (foot - top);
    const inLight = luck() < 0.55;
    // The path of light widens as it comes nearer, from 14 on either side of `shine` at depth 0 to
    // 104 at depth 1.
    const x = inLight ? shine + luck(-1, 1) * (14 + depth * 90) : luck(0, width);
    const long = (8 + depth * 46) * luck(0.5, 1.2);
    // `light` goes into the fill as it stands, without `colour`, so it has to be a value SVG
    // itself understands, not a palette name.
    const tint = inLight ? light : mix(luck() < 0.5 ? far : deep, light, luck(0, 0.25));
    // A flat lens, drawn from its left end and back. A quadratic curve bends half as far as its
    // control point, so at depth 1 the crest stands 3.5 above `y` and the belly hangs 2 below.
    body += `<path d="M${r(x - long / 2)} ${r(y)}q${r(long / 2)} ${r(-2 - depth * 5)} ${r(long)} 0q${r(-long / 2)} ${r(1 + depth * 3)} ${r(-long)} 0z" fill="${tint}"/>`;
  }
  return body;
}

/** A swallow in flight, about 60 wide, turned to the right. */
export const swallow = (back = '#1f3a5f', breast = 'parchment-50') =>
  shape(
    'M-6 0C-14-8-20-22-40-30C-30-16-26-4-12 6L-34 14L-14 11L-32 24L-6 12C4 14 14 10 20 4L28 2L20-1C14-7 4-6-6 0z',
    back,
  ) +
  shape('M2-3C4-16 14-28 32-36C26-22 24-10 13-1z', back) +
  shape('M-8 9C0 13 12 11 18 5Q8 4-2 4z', breast) +
  shape('M17 4q3 0 3 2q-4 4-8 4q1-4 5-6z', 'wax-400');

/** A rowing boat without its rower, about 150 long, on the water line 0. */
export const rowingBoat = () =>
  shape('M-78-30Q-62 6-40 10H44Q70 4 82-34Q50-20 2-20T-78-30z', 'wood-600') +
  shape('M-78-30Q-62 6-40 10H-6Q-40-2-60-26z', 'wood-500') +
  shape('M-78-30Q-30-20 2-20T82-34L80-27Q50-13 2-13T-75-23z', 'gold-500') +
  line('M-52-6Q0 6 60-9', 'wood-800', 2.5);

/** A ship under full sail, about 190 high, on the water line 0. */
export function ship(sail: string, light = 'torch-200') {
  const [lit, dark] = [mix(sail, light, 0.55), mix(sail, 'wood-950', 0.45)];
  // `x`, `y` is the upper left corner, and all points are shares of `wide` and `high`, though the
  // belly swells about an eighth past `wide`. The lit and dark strips repeat the edge curves of
  // the sail, so change them together.
  const canvas = (x: number, y: number, wide: number, high: number) =>
    moved(
      x,
      y,
      shape(
        `M0 0Q${wide * 0.62} ${high * 0.1} ${wide} 0Q${wide * 1.24} ${high * 0.55} ${wide * 1.02} ${high}Q${wide * 0.5} ${high * 0.86}-${wide * 0.04} ${high}Q${wide * 0.2} ${high * 0.5} 0 0z`,
        sail,
      ) +
        shape(
          `M0 0Q${wide * 0.2} ${high * 0.04} ${wide * 0.34} ${high * 0.04}Q${wide * 0.5} ${high * 0.5} ${wide * 0.3} ${high * 0.93}Q${wide * 0.1} ${high * 0.94}-${wide * 0.04} ${high}Q${wide * 0.2} ${high * 0.5} 0 0z`,
          lit,
        ) +
        shape(
          `M${wide * 0.8} ${high * 0.04}L${wide} 0Q${wide * 1.24} ${high * 0.55} ${wide * 1.02} ${high}L${wide * 0.86} ${high * 0.93}Q${wide * 1.04} ${high * 0.5} ${wide * 0.8} ${high * 0.04}z`,
          dark,
        ),
    );
  const book =
    shape('M0 0Q-16-9-32-4V26Q-16 20 0 29z', 'wax-500') +
    shape('M0 0Q16-9 32-4V26Q16 20 0 29z', 'wax-700') +
    shape('M0-6l5 0q-2-8 6-12q-8-2-11-11q-3 9-11 11q8 4 6 12z', 'gold-500');
  // Later shapes cover earlier ones. The masts come first and end at -20 and -18, so the hull
  // hides their feet.
  return (
    line('M-8-20V-186M46-18V-142', 'wood-800', 5) +
    canvas(-58, -170, 88, 58) +
    canvas(-62, -110, 98, 76) +
    canvas(26, -128, 50, 82) +
    moved(-10, -76, book, 1.05) +
    shape('M-8-186q20-8 34 0t30-2q-12 8-8 14q-18 4-30-1t-26 1z', 'wax-400') +
    shape('M-92-44Q-78 0-56 8H62Q92-2 104-42L72-34H-46z', 'wood-600') +
    shape('M-92-44Q-78 0-56 8H-22Q-56-8-62-37z', mix('wood-500', light, 0.4)) +
    shape('M-92-44L-46-34H72L104-42L102-34L72-26H-48L-89-36z', 'gold-400') +
    line('M96-40L136-66', 'wood-700', 4.5)
  );
}

/** The library of the coast: a lighthouse with a reading room, about 235 high, on the point 0,0. */
export function lighthouse(wall = '#b9a894', shade = '#5b5470') {
  const band = (from: number, to: number) => {
    // Half the tower's width at a height, so that a band follows the slanting walls: 30 at the
    // ground and 17.25 at 170, where the wall itself has 17. Heights are given without a minus;
    // the path adds it.
    const half = (y: number) => 30 - y * 0.075;
    return (
      shape(
        `M${-half(from)}-${from}L${-half(to)}-${to}H${half(to)}L${half(from)}-${from}z`,
        'wax-500',
      ) +
      shape(
        `M${half(from) * 0.2}-${from}L${half(to) * 0.2}-${to}H${half(to)}L${half(from)}-${from}z`,
        'wax-700',
      )
    );
  };
  // `x` is the middle of the sill, and `y` is signed, unlike the heights for `band`.
  const window = (x: number, y: number) => shape(`M${x - 4} ${y}v-9q4-7 8 0v9z`, 'gold-200');
  // The glow comes last, to lie over the lantern; -184 is halfway between its floor at -170 and
  // its top at -198.
  return (
    shape('M-30 0L-17-170H17L30 0z', wall) +
    shape('M6 0L4-170H17L30 0z', shade) +
    band(30, 62) +
    band(104, 134) +
    window(-6, -74) +
    window(-5, -146) +
    shape('M-24-170h48v9h-48z', 'wood-700') +
    shape('M-15-198h30v28h-30z', 'gold-200') +
    line('M-15-198v28M-5-198v28M5-198v28M15-198v28', 'wood-800', 2.6) +
    shape('M-20-198Q-12-216 0-236Q12-216 20-198z', 'wax-500') +
    shape('M0-236Q12-216 20-198H5Q6-216 0-236z', 'wax-700') +
    shape('M-74 0V-38L-52-60L-30-38V0z', wall) +
    shape('M-46 0V-54L-30-38V0z', shade) +
    shape('M-80-34L-52-64L-24-34L-28-30L-52-55L-76-30z', 'wax-500') +
    window(-58, -14) +
    shape('M-9 0v-16q9-14 18 0v16z', 'gold-200') +
    glow(0, -184, 120, 'torch-400', '#fff1c4')
  );
}
