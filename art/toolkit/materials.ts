// What things are made of. Every material fills the box it is given; clip it to the shape.
import { colour, mix } from './palette.ts';
import { chance, clipTo, linear, r, smooth, type Point } from './svg.ts';

const line = (d: string, stroke: string, width: number, opacity: number) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${r(width)}" stroke-opacity="${r(opacity)}" stroke-linecap="round"/>`;

export interface Wood {
  width: number;
  height: number;
  /**
   * The same seed with the same sizes and tone gives the same boards, so pieces that should differ
   * side by side need seeds of their own.
   */
  seed?: number;
  /** Planks one under the other. */
  planks?: number;
  /**
   * A token name or a hex colour, since it goes through `mix`.
   */
  tone?: string;
}

/** Oak boards with grain that bends around their knots. */
export function oak({ width, height, seed = 1, planks = 1, tone = 'wood-600' }: Wood): string {
  // Each call moves this one sequence on, so a draw added, dropped or reordered changes everything
  // drawn after it.
  const luck = chance(seed);
  const deep = height / planks;
  let body = '';
  for (let plank = 0; plank < planks; plank++) {
    const top = plank * deep;
    const base = mix(tone, luck() < 0.5 ? 'wood-700' : 'wood-500', luck(0, 0.35));
    // A width of 520 gives two or three knots; a narrow board may get none. Their centres keep to
    // the middle half of the plank.
    const knots = Array.from({ length: Math.round(width / 260 + luck(0, 1)) }, () => ({
      x: luck(0.05, 0.95) * width,
      y: top + luck(0.25, 0.75) * deep,
      size: luck(0.1, 0.2) * deep,
    }));
    let grain = '';
    const lines = Math.max(5, Math.round(deep / 5));
    // Starting at 1 leaves the plank's upper edge free: a plank 100 deep has 20 steps and so 19
    // lines.
    for (let i = 1; i < lines; i++) {
      const level = top + ((i + luck(-0.3, 0.3)) / lines) * deep;
      const wave = luck(0, 6);
      const points: Point[] = [];
      // The line starts and ends outside the board, so its round caps fall to the clip.
      for (let x = -10; x <= width + 20; x += 22) {
        let y = level + Math.sin(x / 90 + wave) * deep * 0.015;
        for (const knot of knots) {
          // A line exactly through the knot's centre has no side to give way to; 0.1 sends it
          // down.
          const away = y - knot.y || 0.1;
          const near = Math.exp(-(((x - knot.x) / (knot.size * 2.6)) ** 2));
          y += Math.sign(away) * near * knot.size * Math.exp(-Math.abs(away) / (knot.size * 2.2));
        }
        points.push({ x, y });
      }
      const dark = luck() < 0.72;
      grain += line(
        smooth(points),
        colour(dark ? 'wood-900' : 'gold-400'),
        luck(0.6, 2),
        dark ? luck(0.2, 0.6) : luck(0.08, 0.22),
      );
    }
    // Knots come after the lines, to lie on top of them.
    for (const { x, y, size } of knots) {
      grain +=
        `<ellipse cx="${r(x)}" cy="${r(y)}" rx="${r(size * 0.9)}" ry="${r(size * 0.55)}" fill="${colour('wood-900')}" fill-opacity=".55"/>` +
        `<ellipse cx="${r(x)}" cy="${r(y)}" rx="${r(size * 0.5)}" ry="${r(size * 0.28)}" fill="${colour('wood-950')}" fill-opacity=".7"/>`;
    }
    // Bent grain can leave its plank; the clip keeps it off the neighbours.
    body +=
      `<g ${clipTo(`<path d="M0 ${r(top)}h${width}v${r(deep)}h-${width}z"/>`)}>` +
      `<rect y="${r(top)}" width="${width}" height="${r(deep)}" fill="${linear(90, mix(base, 'gold-400', 0.12), base, mix(base, 'wood-900', 0.35))}"/>${grain}` +
      `<path d="M0 ${r(top + 1)}h${width}" stroke="${colour('torch-200')}" stroke-opacity=".35" stroke-width="1.6"/>` +
      `<path d="M0 ${r(top + deep - 1)}h${width}" stroke="${colour('wood-950')}" stroke-opacity=".85" stroke-width="3"/></g>`;
  }
  return body;
}

export interface Sheet {
  width: number;
  height: number;
  seed?: number;
}

/** Parchment: fibres, old stains, and edges browned by time. */
export function parchment({ width, height, seed = 1 }: Sheet): string {
  const luck = chance(seed);
  let body = `<rect width="${width}" height="${height}" fill="${linear(60, 'parchment-50', 'parchment-200', 'parchment-300')}"/>`;
  for (let i = 0; i < 4; i++) {
    body += `<ellipse cx="${r(luck() * width)}" cy="${r(luck() * height)}" rx="${r(luck(0.1, 0.25) * width)}" ry="${r(luck(0.08, 0.2) * height)}" fill="${colour('parchment-400')}" fill-opacity=".16"/>`;
  }
  // One fibre to 900 square units, so density holds at any size: 300 by 300 gets 100.
  for (let i = 0; i < (width * height) / 900; i++) {
    const [x, y, long] = [luck() * width, luck() * height, luck(3, 10)];
    body += line(
      `M${r(x)} ${r(y)}q${r(long / 2)} ${r(luck(-2, 2))} ${r(long)} ${r(luck(-2, 2))}`,
      colour(luck() < 0.6 ? 'parchment-400' : 'parchment-50'),
      0.7,
      0.5,
    );
  }
  return body;
}
