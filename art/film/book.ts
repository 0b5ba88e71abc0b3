// The book that opens by itself, for the moment before its page appears, and leafing through it
// for the loading screen. Sheets are bent lengthwise and drawn in strips.
import { cover, tome, tooling } from '../props/books.ts';
import { glow } from '../props/nature.ts';
import { blurred, relief } from '../toolkit/light.ts';
import { parchment } from '../toolkit/materials.ts';
import { colour } from '../toolkit/palette.ts';
import type { Studio } from '../toolkit/studio.ts';
import { chance, define, linear, moved, polygon, r, radial } from '../toolkit/svg.ts';
import { easeInOut, type Film } from './film.ts';

const { x: spine, y: top, width: wide, height: high } = cover;
const middle = top + high / 2;
const brushwork = { radii: [10, 5, 2.5, 1.2], tolerance: 24, play: 0.4 };

/** A painted side of a sheet, as wide and high as the cover. */
type Side = string;

const asPaint = (image: string): Side =>
  define('pattern', `width="${wide}" height="${high}" patternUnits="userSpaceOnUse"`, image);

/** One leaf or the cover, at its angle: 0 lies on the right, 180 on the left. */
function sheet(front: Side, back: Side, angle: number, bend: number): string {
  const strips = angle % 180 ? 48 : 1;
  const step = wide / strips;
  const edge = { x: 0, z: 0 };
  const seen = () => {
    const near = 1 + edge.z / 1100;
    return { x: spine + edge.x * near, y: middle - (high / 2) * near, tall: near };
  };
  let body = '';
  for (let strip = 0; strip < strips; strip++) {
    // The free edge stays behind while the sheet is moving.
    const turn = ((angle - bend * ((strip + 0.5) / strips) ** 1.4) * Math.PI) / 180;
    const from = seen();
    edge.x += step * Math.cos(turn);
    edge.z += step * Math.sin(turn);
    const to = seen();
    const facing = to.x > from.x;
    const [left, right] = facing ? [from, to] : [to, from];
    const start = facing ? strip * step : wide - (strip + 1) * step;
    const [a, b] = [(right.x - left.x) / step, (right.y - left.y) / step];
    const matrix = [a, b, 0, left.tall, left.x - a * start, left.y - b * start];
    body += `<path transform="matrix(${matrix.map((part) => part.toFixed(4)).join(' ')})" d="M${r(start)} 0h${r(step + 0.7)}V${high}h-${r(step + 0.7)}z" fill="${facing ? front : back}"/>`;
    const corners = [
      left,
      right,
      { x: right.x, y: right.y + high * right.tall },
      { x: left.x, y: left.y + high * left.tall },
    ];
    const shade = 0.42 * (1 - Math.abs(Math.cos(turn))) ** 1.3;
    body += `<path shape-rendering="crispEdges" d="${polygon(...corners)}" fill="${colour('wood-900')}" opacity="${r(shade)}"/>`;
  }
  return body;
}

/** A written page: its initial, its lines, and a rule of gold around them. */
async function written(studio: Studio, seed: number): Promise<Side> {
  const luck = chance(seed);
  const [left, right] = seed % 2 ? [30, wide - 26] : [26, wide - 30];
  let lines = '';
  for (let y = 64; y < high - 46; y += 17) {
    const from = y < 120 ? left + 66 : left;
    const to = luck() < 0.15 ? (from + right) / 2 : right - luck(0, 10);
    for (let x = from; x < to - 8;) {
      const word = luck(10, 34);
      lines += `M${r(x)} ${y}H${r(Math.min(to, x + word))}`;
      x += word + 7;
    }
  }
  const body =
    parchment({ width: wide, height: high, seed }) +
    `<path d="M${left - 10} 40H${right + 10}V${high - 34}H${left - 10}z" fill="none" stroke="${colour('gold-500')}" stroke-width="2.5"/>` +
    `<path d="${lines}" stroke="${colour('ink-700')}" stroke-width="4.5" opacity=".62" fill="none"/>` +
    `<path d="M${left} 52h54v62h-54z" fill="${colour(seed % 2 ? 'wax-500' : 'blue-600')}"/>` +
    moved(
      left + 27,
      83,
      `<path d="M0-24L6-6L24 0L6 6L0 24L-6 6L-24 0L-6-6z" fill="${colour('gold-300')}"/>`,
    ) +
    `<path d="M0 0H${wide}V${high}H0z" fill="${linear(0, ...(seed % 2 ? ['wood-700 0% .55', 'wood-700 14% 0', 'wood-700 100% 0'] : ['wood-700 0% 0', 'wood-700 86% 0', 'wood-700 100% .55']))}"/>`;
  return asPaint(await studio.brush({ width: wide, height: high, body }, brushwork));
}

interface Book {
  /** As it lies there, with its cover over the pages. */
  body: string;
  cover: Side;
  lining: Side;
  odd: Side;
  even: Side;
}

async function bind(studio: Studio): Promise<Book> {
  const leather = 'green-600';
  const size = { width: 400, height: 500 };
  const ring = { x: spine + wide / 2 + 13, y: middle };
  const body = await studio.brush({ ...size, body: tome(leather, true) }, brushwork);
  const gilded =
    body +
    glow(ring.x, ring.y, 130, 'gold-400', '#fff6d0') +
    `<circle cx="${ring.x}" cy="${ring.y}" r="88" fill="${radial(0.5, 0.5, 0.5, '#fffbe6', 'gold-200 50% .95', 'gold-500 100% .75')}"/>` +
    tooling() +
    `<g ${relief({ depth: 2.6, contour: 1.8, lift: 4 })}><circle cx="${ring.x}" cy="${ring.y}" r="89" fill="none" stroke="#000" stroke-width="10"/></g>`;
  const painted = await studio.paint(
    { width: wide, height: high, body: moved(-spine, -top, gilded) },
    2,
  );
  const lining =
    `<path d="M0 0H${wide}V${high}H0z" fill="${colour(leather)}"/>` +
    `<path d="M10 10H${wide}V${high - 10}H10z" fill="${linear(20, 'parchment-200', 'parchment-300')}"/>`;
  return {
    body,
    cover: asPaint(
      `<image width="${wide}" height="${high}" href="data:image/png;base64,${painted.toString('base64')}"/>`,
    ),
    lining: asPaint(await studio.brush({ width: wide, height: high, body: lining }, brushwork)),
    odd: await written(studio, 1),
    even: await written(studio, 2),
  };
}

/** Leaves are a little smaller than the cover. */
const leaves = (body: string) =>
  `<g transform="translate(${spine} ${middle}) scale(.965) translate(${-spine} ${-middle})">${body}</g>`;

/** Sheets that lie on the right cover those turned later; on the left it is the other way round. */
function leafing({ odd, even }: Book, angles: readonly number[]): string {
  const turned = angles.map((angle) => {
    const bend = 46 * Math.sin((angle * Math.PI) / 180);
    return { angle, body: sheet(odd, even, angle, bend) };
  });
  const right = turned.filter(({ angle }) => angle <= 90).reverse();
  const left = turned.filter(({ angle }) => angle > 90);
  return leaves([...right, ...left].map(({ body }) => body).join(''));
}

/** Sparks that rise out of the pages; `turn` goes from 0 to 1 while they come round. */
function sparks(turn: number, count: number, paint: string): string {
  const luck = chance(5);
  return Array.from({ length: count }, () => {
    const [from, start, lean, size] = [luck(-150, 150), luck(), luck(-40, 40), luck(0.14, 0.44)];
    const share = (start + turn) % 1;
    const star = 'M0-24Q3-3 24 0Q3 3 0 24Q-3 3-24 0Q-3-3 0-24z';
    const [x, y] = [from + lean * share, 60 - 300 * share ** 0.8];
    return `<g opacity="${r(Math.sin(Math.PI * share))}">${moved(x, y, `<path d="${star}" fill="${colour(paint)}"/>`, size)}</g>`;
  }).join('');
}

/** Light between the pages, and the beams that it throws upwards. */
function light(strength: number, sway = 0): string {
  const beams = [-0.62, -0.36, -0.13, 0.1, 0.33, 0.6].map((lean, index) => {
    const turn = lean + 0.05 * Math.sin(sway + 2 * index);
    const [half, long] = [0.05 + 0.02 * (index % 3), 250 + 40 * (index % 2)];
    const tip = (angle: number) => ({ x: long * Math.sin(angle), y: -long * Math.cos(angle) });
    return polygon({ x: -14, y: 30 }, tip(turn - half), tip(turn + half), { x: 14, y: 30 });
  });
  // Two points that only widen the shape's box, so that the beams fade round their source.
  const corners = 'M-300-300h.1M300 300h.1';
  return (
    `<g opacity="${r(strength)}">` +
    `<path ${blurred(5)} d="${beams.join('')}${corners}" fill="${radial(0.5, 0.5, 0.5, 'gold-300 10% .9', 'gold-400 45% .65', 'gold-400 83% 0')}"/>` +
    `<ellipse rx="205" ry="160" cy="-10" fill="${radial(0.5, 0.5, 0.5, '#fffbe0 0% 1', 'gold-200 34% .6', 'gold-400 70% .25', 'gold-400 100% 0')}"/></g>`
  );
}

/** The open book in the middle of a drawing, its spine at 0,0. */
const laid = (x: number, y: number, scale: number, body: string) =>
  `<g transform="translate(${r(x)} ${r(y)}) scale(${scale.toFixed(4)}) translate(${-spine} ${-middle})">${body}</g>`;

/** From the closed book on the shelf to pages that turn in their own light. */
export async function bookOpening(studio: Studio): Promise<Film> {
  const book = await bind(studio);
  const frame = (time: number) => {
    const opened = 180 * easeInOut(0.05, 1, time);
    const away = easeInOut(0, 0.95, time);
    const angles = [0.5, 0.68, 0.86, 1.06, 1.3].map(
      (start) => 180 * easeInOut(start, start + 0.7, time),
    );
    const shining = easeInOut(0.1, 1.5, time);
    const lid = sheet(book.cover, book.lining, opened, 0);
    const pages = leaves(sheet(book.odd, book.even, 0, 0)) + leafing(book, angles);
    return (
      moved(200, 250, light(shining, 3 * time), 1) +
      laid(
        spine + (200 - spine) * away,
        middle + (290 - middle) * away,
        1 - 0.36 * away,
        book.body + (opened < 90 ? pages + lid : lid + pages),
      ) +
      moved(200, 285, light(0.85 * shining, 3 * time), 0.3 + 0.55 * shining) +
      moved(200, 270, sparks(time / 1.6, 26, 'gold-500'), shining)
    );
  };
  return { width: 400, height: 500, pixels: 480, seconds: 2.2, rate: 25, frame };
}

/** Somebody unseen reads on while the library loads. */
export async function leafingThrough(studio: Studio): Promise<Film> {
  const book = await bind(studio);
  const seconds = 3.2;
  const frame = (time: number) => {
    const turn = time / seconds;
    const angles = [0, 0.5].map((start) => 180 * easeInOut(start + 0.02, start + 0.42, turn));
    const breath = 0.6 + 0.1 * Math.sin(2 * Math.PI * turn);
    const still =
      sheet(book.cover, book.lining, 180, 0) +
      leaves(sheet(book.odd, book.even, 0, 0) + sheet(book.odd, book.even, 180, 0));
    return (
      `<path d="M0 0H480V480H0z" fill="${radial(0.5, 0.5, 0.7, '#4a2a12', 'wood-900 60%', 'wood-950')}"/>` +
      moved(240, 240, light(breath, 2 * Math.PI * turn), 0.84) +
      laid(240, 270, 0.68, book.body + still + leafing(book, angles)) +
      moved(240, 260, light(0.55 * breath, 2 * Math.PI * turn), 0.7) +
      moved(240, 260, sparks(turn, 20, 'gold-300'))
    );
  };
  return { width: 480, height: 480, pixels: 400, seconds, rate: 25, frame };
}
