// The land around the library: skies, clouds, hills, trees, water.
import { colour } from '../toolkit/palette.ts';
import { chance, radial, r, smooth, type Point } from '../toolkit/svg.ts';

/**
 * The paint goes in as it stands, so callers look up names with `colour` first; the helper of the
 * same name in flames.ts does that itself.
 */
const fill = (d: string, paint: string) => `<path d="${d}" fill="${paint}"/>`;

/** Light that spreads from a sun, a moon or a flame; the colour is that of its halo. */
export const glow = (x: number, y: number, size: number, halo: string, heart = 'gold-200') =>
  `<circle cx="${r(x)}" cy="${r(y)}" r="${r(size)}" fill="${radial(0.5, 0.5, 0.5, `${heart} 0% 1`, `${heart} 12% .8`, `${halo} 42% .38`, `${halo} 100% 0`)}"/>`;

export function cloud(x: number, y: number, width: number, light: string, shade: string, seed = 1) {
  const luck = chance(seed);
  let under = '';
  let over = '';
  for (let i = 0; i < 8; i++) {
    const share = i / 7;
    // The sine makes the middle puffs almost three times as big as the outer ones. With a width of
    // 200 and a draw of 1, the first measures 11 and the fourth about 30.
    const size = width * 0.1 * (0.55 + Math.sin(share * Math.PI)) * luck(0.7, 1.2);
    // Bigger puffs are raised more, so their lower edges stay near one level.
    const [cx, cy] = [x + (share - 0.5) * width, y - size * 0.45];
    under += `<ellipse cx="${r(cx)}" cy="${r(cy)}" rx="${r(size * 1.7)}" ry="${r(size * 0.8)}"/>`;
    over += `<ellipse cx="${r(cx - size * 0.25)}" cy="${r(cy - size * 0.2)}" rx="${r(size * 1.35)}" ry="${r(size * 0.55)}"/>`;
  }
  // All shade lies under all light; painted puff by puff, the shade of one would cover the light
  // of its neighbour.
  return `<g fill="${colour(shade)}">${under}</g><g fill="${colour(light)}">${over}</g>`;
}

export interface Ridge {
  width: number;
  foot: number;
  y: number;
  /** How much the line rises and falls, and how often. */
  swing: number;
  /**
   * Distance between two points of the line. It must be above zero, or the loop in `ridge` would
   * never end.
   */
  step?: number;
  seed?: number;
}

/** A chain of hills from edge to edge, down to its foot. */
export function ridge({ width, foot, y, swing, step = 60, seed = 1 }: Ridge, paint: string) {
  const luck = chance(seed);
  // Points begin one step left of the picture and run past its right edge, so the ends of the
  // curve stay out of sight.
  const points: Point[] = [];
  for (let x = -step; x <= width + 2 * step; x += step)
    points.push({ x, y: y + luck(-swing, swing) });
  return fill(`${smooth(points)}V${foot}H${-step}Z`, paint);
}

export const cypress = (x: number, y: number, height: number, dark: string, lit: string) => {
  // The path writes its own minus signs before these numbers, so the height must not be negative:
  // two signs in a row would break the path.
  const h = (share: number) => r(height * share);
  return (
    fill(
      `M${r(x)} ${r(y)}c-${h(0.28)} -${h(0.15)} -${h(0.18)} -${h(0.75)} 0 -${h(1)}c${h(0.18)} ${h(0.25)} ${h(0.28)} ${h(0.85)} 0 ${h(1)}z`,
      colour(dark),
    ) +
    fill(
      `M${r(x - height * 0.05)} ${r(y - height * 0.08)}c-${h(0.17)} -${h(0.15)} -${h(0.12)} -${h(0.6)} ${h(0.03)} -${h(0.82)}c${h(0.03)} ${h(0.25)} ${h(0.03)} ${h(0.65)} -${h(0.03)} ${h(0.82)}z`,
      colour(lit),
    )
  );
};

export function leafy(x: number, y: number, height: number, dark: string, lit: string, seed = 1) {
  const luck = chance(seed);
  const crown = height * 0.36;
  let under = '';
  let over = '';
  for (let i = 0; i < 9; i++) {
    // Nine circles go once round a flattened ring, whose middle lies at 0.62 of the height.
    const turn = (i / 9) * 6.28;
    const [cx, cy] = [
      x + Math.cos(turn) * crown * 0.75,
      y - height * 0.62 + Math.sin(turn) * crown * 0.5,
    ];
    const size = crown * luck(0.45, 0.7);
    under += `<circle cx="${r(cx)}" cy="${r(cy)}" r="${r(size)}"/>`;
    // Down is positive, so this leaves out the three lowest circles; the underside of the crown
    // stays dark.
    if (Math.sin(turn) < 0.35)
      over += `<circle cx="${r(cx - size * 0.25)}" cy="${r(cy - size * 0.3)}" r="${r(size * 0.68)}"/>`;
  }
  return (
    fill(
      `M${r(x - height * 0.05)} ${r(y)}q${r(height * 0.04)} -${r(height * 0.3)} 0 -${r(height * 0.5)}h${r(height * 0.1)}q-${r(height * 0.04)} ${r(height * 0.25)} ${r(height * 0.03)} ${r(height * 0.5)}z`,
      colour('wood-800'),
    ) + `<g fill="${colour(dark)}">${under}</g><g fill="${colour(lit)}">${over}</g>`
  );
}

export function stars(width: number, height: number, count: number, seed = 1) {
  const luck = chance(seed);
  let body = '';
  for (let i = 0; i < count; i++) {
    // The power draws stars towards the top: a draw of 0.5 lands at about 0.38 of the height.
    const [x, y, size] = [luck() * width, luck() ** 1.4 * height, luck(0.8, 2.4)];
    body += fill(
      `M${r(x)} ${r(y - size * 1.6)}q${r(size * 0.2)} ${r(size * 1.4)} ${r(size * 1.6)} ${r(size * 1.6)}q-${r(size * 1.4)} ${r(size * 0.2)} -${r(size * 1.6)} ${r(size * 1.6)}q-${r(size * 0.2)} -${r(size * 1.4)} -${r(size * 1.6)} -${r(size * 1.6)}q${r(size * 1.4)} -${r(size * 0.2)} ${r(size * 1.6)} -${r(size * 1.6)}z`,
      colour('parchment-50'),
    );
  }
  return body;
}

/** Blades of grass along a line, lit from the left. */
export function grass(
  from: Point,
  to: Point,
  count: number,
  height: number,
  dark: string,
  lit: string,
  seed = 1,
) {
  const luck = chance(seed);
  let body = '';
  for (let i = 0; i < count; i++) {
    // One share serves both coordinates, which keeps the foot of the blade on the line.
    const share = luck();
    const [x, y] = [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share];
    const [h, lean] = [height * luck(0.5, 1), luck(-0.5, 0.5) * height];
    // The way back undoes the lean and adds 0.12 of the height, so every blade has the same width
    // at its foot: 6 for a height of 50. The lean may point either way, so its sign is rounded in
    // with the number.
    body += fill(
      `M${r(x)} ${r(y)}q${r(lean * 0.2)} -${r(h * 0.6)} ${r(lean)} -${r(h)}q${r(-lean * 0.3)} ${r(h * 0.5)} ${r(-lean + height * 0.12)} ${r(h)}z`,
      colour(luck() < 0.4 ? lit : dark),
    );
  }
  return body;
}
