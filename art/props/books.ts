// Books, lying in piles or standing with their cover to the reader, and what lies about them.
import { relief } from '../toolkit/light.ts';
import { colour, mix } from '../toolkit/palette.ts';
import { chance, clipTo, linear, moved, r, radial } from '../toolkit/svg.ts';
import { glow } from './nature.ts';

/**
 * Gradients arrive as `url(...)` references and are kept as they are; anything else is looked up
 * by `colour`.
 */
const shape = (d: string, paint: string) =>
  `<path d="${d}" fill="${paint.startsWith('url') ? paint : colour(paint)}"/>`;
const line = (d: string, name: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour(name)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The cover's box on a drawing of 400 × 500; the book reaches back from it to the upper right. */
export const cover = { x: 44, y: 84, width: 276, height: 380, back: { x: 38, y: -40 } };

/** A thick tome in leather, to be painted over; its pages may shine. */
export function tome(leather: string, shining: boolean): string {
  const { x, y, width: w, height: h, back } = cover;
  // Both shades are mixed from the leather, so a new colour needs no shades of its own.
  const [dark, lit] = [mix(leather, 'wood-950', 0.55), mix(leather, 'torch-200', 0.3)];
  const page = shining
    ? ['#fffbe6', 'gold-200', 'gold-300']
    : ['parchment-100', 'parchment-300', 'parchment-400'];
  const luck = chance(2);
  let leaves = '';
  for (let i = 0; i < 13; i++) {
    // Share of the way from the near cover to the far one. It runs from 0.14 to about 0.82, so no
    // leaf falls on a cover. The first leaf is shifted by 5.3 and -5.6, the last by 31.3 and
    // -32.9.
    const share = 0.14 + (i / 13) * 0.74;
    const tint = mix(page[2]!, 'wood-600', luck(0.1, shining ? 0.35 : 0.6));
    const [u, v] = [back.x * share, back.y * share];
    // A leaf is two strokes that meet in the upper right corner, one along the top of the block
    // and one down its side.
    leaves +=
      line(`M${r(x + 12 + u)} ${r(y + 4 + v)}H${r(x + w - 8 + u)}`, tint, 1.4) +
      line(`M${r(x + w - 8 + u)} ${r(y + 4 + v)}V${r(y + h - 12 + v)}`, tint, 1.4);
  }
  const top = `M${x + 10} ${y + 6}l${back.x - 4} ${back.y}H${x + w - 8 + back.x - 4}L${x + w - 8} ${y + 6}z`;
  // Starts at 310, two to the left of where `top` ends at 312, so that no gap opens between the
  // faces; at the back both meet in 346, 50.
  const side = `M${x + w - 10} ${y + 6}l${back.x - 2} ${back.y}V${y + h - 14 + back.y}L${x + w - 10} ${y + h - 8}z`;
  // The leaves are clipped to the two page faces, since their strokes would otherwise run out over
  // the covers. The last shape repaints the left 28 of the near cover with a gradient that is dark
  // at both edges, which rounds it into a spine.
  return (
    // the far cover, then the pages, then the near cover
    shape(`M${x + back.x} ${y + back.y}h${w}q8 0 8 8v${h - 12}q0 6-8 6h-${w}z`, dark) +
    shape(top, linear(20, ...page)) +
    shape(side, linear(90, page[1]!, page[2]!)) +
    `<g ${clipTo(`<path d="${top}${side}"/>`)}>${leaves}</g>` +
    shape(
      `M${x + 10} ${y}q-10 0-10 12V${y + h - 10}q0 10 10 10h${w - 20}q10 0 10-10V${y + 10}q0-10-10-10z`,
      radial(0.28, 0.2, 1.05, lit, `${leather} 45%`, dark),
    ) +
    shape(
      `M${x + 10} ${y}q-10 0-10 12V${y + h - 10}q0 10 10 10h18V${y}z`,
      linear(0, dark, `${mix(leather, 'torch-200', 0.22)} 45%`, dark),
    )
  );
}

/** Gilded frame and corner pieces of a cover. */
export function tooling(): string {
  const { x, y, width: w, height: h } = cover;
  // The left side keeps 40 clear instead of 14, so that the gilding stays off the spine strip that
  // `tome` paints.
  const [left, right, top, foot] = [x + 40, x + w - 14, y + 14, y + h - 14];
  // One corner piece, drawn for the upper left; negative scales mirror it into the other three.
  const corner = `M0 0H58Q50 14 34 14Q40 30 24 28Q28 44 14 42Q14 54 0 62z`;
  const at = (u: number, v: number, sx: number, sy: number) =>
    `<path d="${corner}" transform="translate(${u} ${v}) scale(${sx} ${sy})"/>`;
  return (
    `<g ${relief({ depth: 1.4, contour: 1, lift: 1.6 })}><path d="M${left + 14} ${top + 14}H${right - 14}V${foot - 14}H${left + 14}z" fill="none" stroke="#000" stroke-width="4"/></g>` +
    `<g ${relief({ depth: 2.4, contour: 1.6, lift: 3 })}>${at(left - 4, top - 6, 1, 1)}${at(right + 6, top - 6, -1, 1)}${at(left - 4, foot + 6, 1, -1)}${at(right + 6, foot + 6, -1, -1)}</g>`
  );
}

/** A seal of red wax with a keyhole, about 120 wide, its middle at 0,0. */
export function waxSeal(): string {
  const luck = chance(6);
  const edge = Array.from({ length: 15 }, (_, i) => {
    const turn = (i / 15) * 2 * Math.PI;
    // A lump lies 0.72 of this size from the middle with a radius of 0.34, so it reaches 1.06 of
    // it outward, from 57 to 68. Inward it comes to 24 or nearer and always overlaps the disc of
    // radius 50, so the uneven edge has no holes.
    const size = luck(54, 64);
    return `<circle cx="${r(Math.cos(turn) * size * 0.72)}" cy="${r(Math.sin(turn) * size * 0.72)}" r="${r(size * 0.34)}"/>`;
  }).join('');
  // Runs from the darkest tone to the lightest and takes the place of the gold that `relief` is
  // given elsewhere.
  const wax = [
    '#2c0806',
    '#5a1410',
    'wax-700',
    '#8f2720',
    'wax-500',
    '#bd3d32',
    'wax-400',
    '#ffc2ae',
  ];
  // The ring is two circles under `evenodd`, 38 and 32 in radius, which leaves a band of 6. Their
  // arcs end 0.1 beside the start because an arc that ends where it began is not drawn at all.
  return (
    `<g ${relief({ depth: 5, metal: wax, contour: 2, lift: 7 })}><circle r="50"/>${edge}</g>` +
    `<g ${relief({ depth: 2.6, metal: wax, contour: 0.8, lift: 1 })}><path fill-rule="evenodd" d="M0-38a38 38 0 1 0 .1 0zM0-32a32 32 0 1 1-.1 0z"/>` +
    `<path d="M0-23a13 13 0 0 1 7 24l7 22h-28l7-22a13 13 0 0 1 7-24z"/></g>`
  );
}

/** Links of an iron chain along a straight line. */
export function chain(from: [number, number], to: [number, number], metal: string[]): string {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const long = Math.hypot(dx, dy);
  // Fits a whole number of steps of about 21 between the ends: a length of 100 gives 5 steps of 20
  // and 6 links. The ends must be at least 10.5 apart, or the count is 0 and the positions divide
  // by it.
  const count = Math.round(long / 21);
  const turn = (Math.atan2(dy, dx) * 180) / Math.PI;
  // Returns one kind of link at a time: even places lie flat, odd ones are seen from the edge.
  const links = (flat: boolean) =>
    Array.from({ length: count + 1 }, (_, i) => {
      if ((i % 2 === 0) !== flat) return '';
      const [u, v] = [from[0] + (dx * i) / count, from[1] + (dy * i) / count];
      const link = flat
        ? '<rect x="-18" y="-11" width="36" height="22" rx="11" fill="none" stroke="#000" stroke-width="7"/>'
        : '<rect x="-15" y="-4" width="30" height="8" rx="4"/>';
      return moved(u, v, link, 1, turn);
    }).join('');
  const look = relief({ depth: 1.9, metal, contour: 1.6, lift: 4 });
  // The links seen from the edge are painted over the flat ones and bridge the gaps between them,
  // so the chain looks threaded.
  return `<g ${look}>${links(true)}</g><g ${look}>${links(false)}</g>`;
}

export interface Lying {
  width: number;
  height: number;
  leather: string;
  /** Shows its pages instead of its spine. */
  pages?: boolean;
}

/** A book that lies flat, its lower left corner at 0,0. */
export function lyingBook({ width: w, height: h, leather, pages = false }: Lying): string {
  const [dark, lit] = [mix(leather, 'wood-950', 0.6), mix(leather, 'torch-200', 0.45)];
  if (pages) {
    const board = h * 0.13;
    let leaves = '';
    // y counts upward from the table and is negated for drawing. With a height of 40 the boards
    // are 5.2 thick and the lines run from 7.2 to 31.2, nine in all. The remainder by 7 varies the
    // tint without any chance, so the same book always looks the same.
    for (let y = board + 2; y < h - board - 1; y += 3)
      leaves += line(
        `M8 ${r(-y)}H${w - 9}`,
        mix('parchment-300', 'parchment-400', (y % 7) / 7),
        1.1,
      );
    // The boards come last and lie over the edges of the page block, whose right side curves
    // inward like the fore-edge of a real book.
    return (
      shape(
        `M5 ${-board}H${w - 7}q-7 ${r(-(h - 2 * board) / 2)} 0 ${r(-(h - 2 * board))}H5z`,
        linear(0, 'parchment-50', 'parchment-200', 'parchment-400'),
      ) +
      leaves +
      shape(`M0 0H${w}v${-board}H0zM0 ${-h}H${w}v${board}H0z`, linear(0, lit, leather, dark))
    );
  }
  const band = (x: number) =>
    shape(
      `M${r(x)} 0h${r(w * 0.022)}V${-h}h-${r(w * 0.022)}z`,
      linear(90, 'gold-200', 'gold-400', 'gold-600'),
    );
  // Bands and label are placed by shares of the width, so they keep their pattern on a book of any
  // length. The label spans 0.32 to 0.66, and its line of gold, 0.37 to 0.61, has the same middle
  // at 0.49.
  return (
    shape(
      `M6 0H${w - 6}q9 ${-h / 2} 0 ${-h}H6q-9 ${h / 2} 0 ${h}z`,
      linear(90, lit, `${leather} 40%`, dark),
    ) +
    [0.1, 0.15, 0.82, 0.87].map((share) => band(w * share)).join('') +
    shape(
      `M${r(w * 0.32)} ${r(-h * 0.24)}h${r(w * 0.34)}v${r(-h * 0.5)}h-${r(w * 0.34)}z`,
      mix(leather, 'wood-950', 0.4),
    ) +
    line(`M${r(w * 0.37)} ${r(-h * 0.5)}H${r(w * 0.61)}`, 'gold-400', r2(h * 0.09))
  );
}
/**
 * Rounds to tenths but never goes below 1.6, so the title line on a thin book stays visible: a
 * height of 40 gives 3.6, while 12 would give 1.1 and is raised to 1.6.
 */
const r2 = (value: number) => Math.max(1.6, Math.round(value * 10) / 10);

/** A burning candle in its dish, about 100 high without its light. */
export const candle = (reach = 170) =>
  glow(0, -92, reach, 'torch-400', '#ffe9b0') +
  shape('M-30-8Q0 10 30-8L24 0Q0 8-24 0z', linear(0, 'gold-300', 'gold-500', 'gold-600')) +
  shape('M-30-8a30 7 0 0 1 60 0a30 7 0 0 1-60 0z', 'gold-400') +
  shape(
    'M-12-8V-66Q-8-72 0-70T12-66V-8Q0-3-12-8z',
    linear(0, '#fffbe6', 'parchment-200', 'parchment-400'),
  ) +
  shape('M-12-56q5 3 5 16q-1 8-4 0q-1-8-1-16z', '#fffbe6') +
  line('M0-70V-78', 'wood-900', 2.4) +
  shape('M0-72C-13-76-10-92 0-112C10-92 13-76 0-72z', 'torch-400') +
  shape('M0-73C-8-76-6-88 0-100C6-88 8-76 0-73z', '#fff6d8');

/** A feather for writing, its tip at 0,0, leaning to the right. */
export const quill = (feather = 'parchment-50') =>
  shape('M14-40C14-90 44-138 86-156C92-112 66-62 24-42z', feather) +
  shape('M18-40C34-80 56-118 86-156C92-112 66-62 24-42z', mix(feather, 'blue-600', 0.35)) +
  line('M0 0Q24-66 78-144', 'wood-600', 3) +
  line('M30-74l18 2M42-96l18 0M26-92l-6-8M40-116l-4-8', 'wood-600', 1.4);

/** A glass of ink with its quill, about 190 high. */
export const inkwell = () =>
  shape('M-22 0q-6-32 11-37v-10h24v10q17 5 11 37z', '#2c3a5c') +
  shape('M-22 0q-6-32 11-37v-10h7q-9 22-3 47z', '#8fa6d6') +
  moved(2, -44, quill(), 0.9);

/** A rolled parchment that lies flat, its left end at 0,0. */
export const lyingScroll = (width: number, size: number) =>
  shape(`M0 0V${-size}H${width}V0z`, linear(90, 'parchment-50', 'parchment-200', 'parchment-400')) +
  `<ellipse cx="${width}" cy="${-size / 2}" rx="${size * 0.28}" ry="${size / 2}" fill="${colour('parchment-300')}"/>` +
  `<ellipse cx="${width}" cy="${-size / 2}" rx="${size * 0.14}" ry="${size * 0.26}" fill="${colour('parchment-400')}"/>` +
  `<g ${clipTo(`<path d="M${width * 0.42} 2h${size * 0.36}V${-size - 2}h-${size * 0.36}z"/>`)}>${shape(`M0 0V${-size}H${width}V0z`, linear(90, 'wax-400', 'wax-500', 'wax-700'))}</g>`;
