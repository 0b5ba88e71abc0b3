// The pictures' colours are the pages' colours: both come from src/design/tokens.css.
import { readFileSync } from 'node:fs';

const sheet = readFileSync(new URL('../../src/design/tokens.css', import.meta.url), 'utf8');
const tokens = new Map(
  [...sheet.matchAll(/--([\w-]+):\s*(#[0-9a-f]{6})\s*;/gi)].map(([, name, hex]) => [name!, hex!]),
);

/** A colour of the token sheet, `gold-400` say, or a hex colour as it stands. */
export function colour(name: string): string {
  if (name.startsWith('#')) return name;
  const hex = tokens.get(name);
  if (!hex) throw new Error(`tokens.css has no colour --${name}`);
  return hex;
}

export type Rgb = [number, number, number];

export function rgb(name: string): Rgb {
  const hex = colour(name);
  return [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16)) as Rgb;
}

const toHex = (channels: number[]) =>
  `#${channels
    .map((c) =>
      Math.round(Math.min(255, Math.max(0, c)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** `share` of the way from one colour to the other: 0 is the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const b = rgb(to);
  return toHex(rgb(from).map((c, i) => c + (b[i]! - c) * share));
}

/** The colour at `at` (0 to 1) on a ramp of colours, dark to light as a rule. */
export function ramp(colours: string[], at: number): string {
  const place = Math.min(1, Math.max(0, at)) * (colours.length - 1);
  const index = Math.min(colours.length - 2, Math.floor(place));
  return mix(colours[index]!, colours[index + 1]!, place - index);
}

/** The colour as seen under a coloured light. */
export function under(name: string, light: Rgb): string {
  return toHex(rgb(name).map((c, i) => c * light[i]!));
}
