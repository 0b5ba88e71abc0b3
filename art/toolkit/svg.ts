// How a picture is written down: strings of SVG, with gradients, filters and clips defined on use.
import { colour } from './palette.ts';

export interface Point {
  x: number;
  y: number;
}

const ids = new Map<string, string>();
const markups = new Map<string, string>();

/** Keeps a gradient, filter, clip or mask and gives the `url(#…)` that uses it. */
export function define(tag: string, attributes: string, content: string): string {
  const inside = `${attributes}>${content}</${tag}>`;
  const key = tag + inside;
  let id = ids.get(key);
  if (!id) {
    id = `d${ids.size.toString(36)}`;
    ids.set(key, id);
    markups.set(id, `<${tag} id="${id}" ${inside}`);
  }
  return `url(#${id})`;
}

/** The definitions that a drawing uses, and those that they use in turn. */
function definitionsOf(body: string): string {
  const used = new Set<string>();
  const collect = (text: string) => {
    for (const [, id] of text.matchAll(/url\(#(d[0-9a-z]+)\)/g)) {
      if (used.has(id!)) continue;
      used.add(id!);
      collect(markups.get(id!)!);
    }
  };
  collect(body);
  return [...used].map((id) => markups.get(id)).join('');
}

export interface Picture {
  width: number;
  height: number;
  body: string;
}

export function toSvg({ width, height, body }: Picture): string {
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">` +
    `<defs>${definitionsOf(body)}</defs>${body}</svg>`
  );
}

/** Colour stops: `['gold-300', 'wood-900 40% .5']` is colour, place and opacity. */
function stops(list: string[]): string {
  return list
    .map((stop, index) => {
      const [name, place = `${(100 * index) / (list.length - 1)}%`, opacity = '1'] =
        stop.split(' ');
      return `<stop offset="${place}" stop-color="${colour(name!)}" stop-opacity="${opacity}"/>`;
    })
    .join('');
}

/** A linear gradient over the shape's box; the angle is the way the light travels (90 is down). */
export function linear(angle: number, ...list: string[]): string {
  const x = Math.cos((angle * Math.PI) / 180) / 2;
  const y = Math.sin((angle * Math.PI) / 180) / 2;
  const at = (value: number) => (0.5 + value).toFixed(3);
  return define(
    'linearGradient',
    `x1="${at(-x)}" y1="${at(-y)}" x2="${at(x)}" y2="${at(y)}"`,
    stops(list),
  );
}

/** A radial gradient over the shape's box, its centre and radius as shares of that box. */
export function radial(cx: number, cy: number, r: number, ...list: string[]): string {
  return define('radialGradient', `cx="${cx}" cy="${cy}" r="${r}"`, stops(list));
}

export const clipTo = (shapes: string) => `clip-path="${define('clipPath', '', shapes)}"`;

export const moved = (x: number, y: number, body: string, scale = 1, turn = 0) =>
  `<g transform="translate(${r(x)} ${r(y)})${turn ? ` rotate(${r(turn)})` : ''}${scale === 1 ? '' : ` scale(${r(scale)})`}">${body}</g>`;

/** The same drawing, looking the other way about the line x. */
export const mirrored = (x: number, body: string) =>
  `<g transform="translate(${r(2 * x)} 0) scale(-1 1)">${body}</g>`;

export const r = (value: number) => String(Math.round(value * 100) / 100);

export const polygon = (...points: Point[]) =>
  `M${points.map(({ x, y }) => `${r(x)} ${r(y)}`).join('L')}Z`;

/** A soft line through all points; closed when asked. */
export function smooth(points: Point[], closed = false): string {
  const at = (index: number) =>
    closed
      ? points[(index + points.length) % points.length]!
      : points[Math.min(points.length - 1, Math.max(0, index))]!;
  let path = `M${r(points[0]!.x)} ${r(points[0]!.y)}`;
  for (let i = 0; i < points.length - (closed ? 0 : 1); i++) {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    path +=
      `C${r(from.x + (to.x - before.x) / 6)} ${r(from.y + (to.y - before.y) / 6)} ` +
      `${r(to.x - (after.x - from.x) / 6)} ${r(to.y - (after.y - from.y) / 6)} ${r(to.x)} ${r(to.y)}`;
  }
  return closed ? `${path}Z` : path;
}

export type Chance = (from?: number, to?: number) => number;

/** Chance that falls the same way at every rendering. */
export function chance(seed: number): Chance {
  let state = seed * 0x9e3779b1;
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return from + (((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296) * (to - from);
  };
}
