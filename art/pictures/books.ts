// The books of the shelf: one sealed, one awake for each school, and the pile by the entrance.
import {
  candle,
  chain,
  cover,
  inkwell,
  lyingBook,
  lyingScroll,
  tome,
  tooling,
  waxSeal,
} from '../props/books.ts';
import { emblems, type Emblem } from '../props/emblems.ts';
import { glow, stars } from '../props/nature.ts';
import { blurred, ironwork, relief } from '../toolkit/light.ts';
import type { Studio } from '../toolkit/studio.ts';
import { linear, moved, radial } from '../toolkit/svg.ts';

/**
 * Both single books use this one size for the brush and for the finished picture, so the painted
 * leather and the vector layers laid over it share the same coordinates.
 */
const sheet = { width: 400, height: 500 };
const { x, y, width: w, height: h, back } = cover;
/** The middle of the gilded frame. */
const centre = { x: x + w / 2 + 13, y: y + h / 2 };
const fine = { radii: [14, 7, 3.5, 1.6], tolerance: 26, play: 0.45 };

/**
 * Just the leather goes through the brush; tooling, chains and seal are added afterwards and keep
 * their sharp vector edges. The chains are mirrored diagonals that cross at x + w / 2 + 1 and y +
 * h / 2 + 2, so the seal, drawn last, hides the crossing.
 */
export async function sealedBook(studio: Studio) {
  const leather = await studio.brush({ ...sheet, body: tome('blue-600', false) }, fine);
  return {
    ...sheet,
    body:
      leather +
      tooling() +
      chain([x + 6, y + 40], [x + w - 4, y + h - 36], ironwork) +
      chain([x + w - 4, y + 40], [x + 6, y + h - 36], ironwork) +
      moved(x + w / 2, centre.y, waxSeal(), 1.22),
  };
}

/** Light that wells up from between the pages. */
const ray = (from: number, wide: number, lean: number, high: number) =>
  `<path d="M${x + from} ${y - 6}l${lean}-${high}h${wide * 1.7}l${-lean - wide * 0.7} ${high}z" fill="${linear(270, '#fff3c0 0% .75', '#fff3c0 100% 0')}"/>`;
const shine = (u: number, v: number, rx: number, ry: number) =>
  `<ellipse cx="${u}" cy="${v}" rx="${rx}" ry="${ry}" fill="${radial(0.5, 0.5, 0.5, '#fffbe0 0% .85', 'gold-200 55% .35', 'gold-200 100% 0')}"/>`;

/**
 * Takes emblem and leather first and returns a painter with the same signature as sealedBook.
 * Layer order carries the effect: green glow behind the brushed book, light over its pages, then
 * the metal, which no later glow may wash out.
 */
export const openBook = (emblem: Emblem, leather: string) => async (studio: Studio) => ({
  ...sheet,
  body:
    glow(200, 250, 198, 'green-400', 'gold-200') +
    (await studio.brush({ ...sheet, body: tome(leather, true) }, fine)) +
    `<g ${blurred(4)}>${ray(34, 44, -22, 70)}${ray(108, 70, -4, 74)}${ray(210, 48, 18, 70)}</g>` +
    shine(x + w + back.x / 2 - 2, y + h / 2 - 20, 36, 200) +
    shine(x + w / 2 + 18, y - 16, 160, 34) +
    glow(centre.x, centre.y, 130, 'gold-400', '#fff6d0') +
    tooling() +
    `<g ${relief({ depth: 2.6, contour: 1.8, lift: 4 })}><circle cx="${centre.x}" cy="${centre.y}" r="89" fill="none" stroke="#000" stroke-width="10"/></g>` +
    `<g ${relief({ depth: 2.6, contour: 2, lift: 4 })}><path transform="translate(${centre.x} ${centre.y + 12}) scale(.9)" d="${emblems[emblem]}"/></g>` +
    moved(90, 6, stars(250, 70, 14, 8)),
});

export async function pile(studio: Studio) {
  const size = { width: 600, height: 300 };
  // Each book stands on the top of the one below: 292 - 46 = 246, 246 - 38 = 208, and 208 - 40 =
  // 168 for candle and inkwell. A change to one height means moving everything above it.
  const body =
    moved(86, 292, lyingBook({ width: 330, height: 46, leather: 'wax-500' })) +
    moved(116, 246, lyingBook({ width: 280, height: 38, leather: 'blue-600', pages: true })) +
    moved(104, 208, lyingBook({ width: 262, height: 40, leather: 'green-600' })) +
    moved(392, 292, lyingScroll(140, 30)) +
    moved(410, 263, lyingScroll(104, 26), 1, -4) +
    moved(40, 292, lyingScroll(52, 26)) +
    moved(190, 168, candle(86), 0.86) +
    moved(300, 168, inkwell(), 0.86);
  const brushes = { radii: [10, 5, 2.4, 1.2], tolerance: 24, play: 0.45 };
  return { ...size, body: await studio.brush({ ...size, body }, brushes) };
}
