// The great hall of the library, from inside: shelves between pillars, a vault, a window at its end.
// The camera may stand anywhere on the carpet, so that pictures and films show the same room.
import { colour, mix } from '../toolkit/palette.ts';
import { at, space, type Camera, type Lamp, type Space } from '../toolkit/space.ts';
import { chance, linear, moved, polygon, type Point } from '../toolkit/svg.ts';

const half = 5; // from the middle to a wall
const bay = 5; // from pillar to pillar
const bays = 7;
export const end = bay * bays;
const spring = 7.6; // where the vault begins
export const apex = 12.6;
const shelfTop = 6.2;

/**
 * Left and right follow each other for every bay, at z 0 to 30. At 1.15 from the wall they hang
 * just in front of the pillars, whose widest part reaches 1.1.
 */
export const torchSpots = Array.from({ length: bays }, (_, index) =>
  [-1, 1].map((side) => at(side * (half - 1.15), 3.6, index * bay)),
).flat();
/**
 * Halves place the chandeliers midway between pillars, at z 7.5, 17.5 and 27.5.
 */
export const chandelierSpots = [1.5, 3.5, 5.5].map((index) => at(0, 7.4, index * bay));

const covers = [
  '#7a2a24',
  '#2f5d46',
  '#2f4f7a',
  '#8a5a2c',
  '#5a3550',
  '#a8842f',
  '#3c6a6a',
  '#6b4128',
  '#c2a873',
];

/** The vault's line from wall to wall: a pointed arch. */
const vault = (share: number, inset = 0): { x: number; y: number } => {
  // `share` runs from the left wall (0) over the top (0.5) to the right wall (1). Each side
  // follows an arc that stops short of a quarter turn, which makes the point. A share of 0.25
  // gives x about -3.6 and y about 10.6. An inset draws in the sides and lowers the top, but the
  // foot stays at `spring`.
  const side = share < 0.5 ? -1 : 1;
  const up = 1 - Math.abs(share - 0.5) * 2;
  const turn = (up * Math.PI) / 2.6;
  const width = half - inset;
  return {
    x: side * width * (1 - (1 - Math.cos(turn)) / (1 - Math.cos(Math.PI / 2.6))),
    y: spring + ((apex - inset - spring) * Math.sin(turn)) / Math.sin(Math.PI / 2.6),
  };
};

function shelves(room: Space, side: number, from: number, seed: number): string {
  const luck = chance(seed);
  // The shelf stops 0.55 short of each pillar's middle, which is the half width of the shaft in
  // `pillar`.
  const [near, far] = [from + 0.55, from + bay - 0.55];
  const [back, front] = [side * half, side * (half - 0.42)];
  const wall = (paint: string, x: number, z0: number, z1: number, y0: number, y1: number) =>
    room.face(paint, at(x, y0, z0), at(x, y0, z1), at(x, y1, z1), at(x, y1, z0));
  let body = wall('#3a2414', back, near, far, 0, shelfTop);
  const rows = 10;
  // Ten rows share 5.7 metres, so a row is 0.57 high.
  const pitch = (shelfTop - 0.5) / rows;
  for (let row = 0; row < rows; row++) {
    const foot = 0.45 + row * pitch;
    // The step is taken inside the loop, by a book or by a gap, and both must lower `z` or the row
    // would never end. Each draw also shifts the ones after it, so one more call to `luck` changes
    // every later book on this shelf.
    for (let z = far - 0.04; z > near + 0.08;) {
      const thick = luck(0.1, 0.24);
      if (luck() < 0.06) {
        z -= thick * 1.6;
        continue;
      }
      const tall = pitch * luck(0.6, 0.88);
      const cover = covers[Math.floor(luck(0, covers.length))]!;
      const x = side * (half - luck(0.26, 0.36));
      // The last book is cut off at the shelf's end, so that it does not run into the pillar.
      const edge = Math.max(near, z - thick);
      body += wall(mix(cover, 'wood-900', luck(0, 0.25)), x, edge, z, foot, foot + tall);
      // The band lies in the same plane as the cover and shows only because it is painted after
      // it.
      if (luck() < 0.6) body += wall('gold-400', x, edge, z, foot + tall * 0.72, foot + tall * 0.8);
      z -= thick;
    }
    // the board: its edge catches the light, the gap under it lies in the dark
    body += wall('#8a5c36', front, near, far, foot - 0.1, foot);
    // Rows are painted upwards, so the next row's shadow, starting 0.4 above this row's foot,
    // covers the tops of the taller books, which may reach 0.5.
    body += wall('#1c1009', side * (half - 0.3), near, far, foot - 0.17, foot - 0.1);
  }
  body += wall('#9a683c', front, near, far, shelfTop - 0.12, shelfTop + 0.16);
  return body + wall('#6b4526', front, near, far, 0, 0.36);
}

function pillar(room: Space, side: number, z: number, cloth: string): string {
  const wide = 0.55;
  // `inner` is how far the box stands out from the wall, `half0` half its width along the hall.
  // Only the side towards the carpet and the darker one towards lower z, where the visitor comes
  // from, are drawn. Both are cut into pieces at most 0.5 high.
  const box = (inner: number, half0: number, y0: number, y1: number, paint: string) => {
    const x = side * (half - inner);
    const steps = Math.ceil((y1 - y0) / 0.5);
    let body = '';
    for (let i = 0; i < steps; i++) {
      const [low, high] = [i, i + 1].map((step) => y0 + ((y1 - y0) * step) / steps) as [
        number,
        number,
      ];
      body +=
        room.face(
          paint,
          at(x, low, z - half0),
          at(x, low, z + half0),
          at(x, high, z + half0),
          at(x, high, z - half0),
        ) +
        room.face(
          mix(paint, 'wood-950', 0.3),
          at(side * half, low, z - half0),
          at(x, low, z - half0),
          at(x, high, z - half0),
          at(side * half, high, z - half0),
        );
    }
    return body;
  };
  let body = box(0.9, wide, 0, spring, '#8f7c6c');
  // The joints stand 0.005 proud of the shaft on each drawn side, so they lie on it and not in it.
  for (let y = 1.2; y < spring - 0.6; y += 0.9)
    body += box(0.905, wide + 0.005, y, y + 0.045, '#54453b');
  body +=
    box(1.06, wide + 0.14, 0, 0.7, '#9c8775') +
    box(1.1, wide + 0.18, spring - 0.5, spring, '#ae967f');
  // a guild banner on the side that faces the visitor
  const flat = (paint: string, ...corners: [number, number][]) =>
    room.face(
      paint,
      ...corners.map(([across, y]) => at(side * (half - across), y, z - wide - 0.03)),
    );
  return (
    body +
    flat('gold-400', [0.08, 6.62], [0.84, 6.62], [0.84, 6.54], [0.08, 6.54]) +
    flat(cloth, [0.14, 6.54], [0.78, 6.54], [0.78, 4.7], [0.46, 4.35], [0.14, 4.7]) +
    flat('gold-400', [0.46, 6.1], [0.66, 5.65], [0.46, 5.2], [0.26, 5.65])
  );
}

const goldStar = ({ x, y }: Point, size: number) => {
  const corners = Array.from({ length: 10 }, (_, i) => {
    // Ten corners go round in steps of 36 degrees, long and short in turn, starting straight up.
    // The place is already projected, so the star stays flat to the viewer.
    const [turn, long] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? size * 0.5 : size * 1.15];
    return { x: x + Math.cos(turn) * long, y: y + Math.sin(turn) * long };
  });
  return `<path d="${polygon(...corners)}" fill="${colour('gold-300')}"/>`;
};

/** The vault between two ribs is painted as a night sky. */
function sky(room: Space, z: number, seed: number): string {
  const luck = chance(seed);
  const steps = 18;
  let body = '';
  for (let i = 0; i < steps; i++) {
    const [a, b] = [vault(i / steps), vault((i + 1) / steps)];
    // The far half comes first. Each half field gets one star, drawn from `luck` even when it is
    // then left out.
    for (const [z0, z1] of [
      [z + 2.5, z + bay],
      [z, z + 2.5],
    ] as const) {
      body += room.face(
        '#2f4a7c',
        at(a.x, a.y, z0),
        at(b.x, b.y, z0),
        at(b.x, b.y, z1),
        at(a.x, a.y, z1),
      );
      const share = luck(0.25, 0.75);
      // The star is set on the straight line between the field's edges, so it lies on the painted
      // face and not on the true curve.
      const star = at(a.x + (b.x - a.x) * share, a.y + (b.y - a.y) * share, luck(z0, z1));
      // Stars near the pillars' line would fall under the rib, which reaches 0.45 to either side.
      // The others stop growing at 11, however near they come.
      if (star.z - z > 0.4)
        body += goldStar(room.project(star), Math.min(11, room.scaleAt(star.z) * 0.1));
    }
  }
  return body;
}

/** The stone rib that springs from a pair of pillars. */
function rib(room: Space, z: number): string {
  const steps = 22;
  let under = '';
  let face = '';
  for (let i = 0; i < steps; i++) {
    const [a, b] = [vault(i / steps), vault((i + 1) / steps)];
    // The second pair of points follows the same arch 0.7 further in; between the two curves lies
    // the front of the rib.
    const [c, d] = [vault(i / steps, 0.7), vault((i + 1) / steps, 0.7)];
    const [near, far] = [z - 0.45, z + 0.45];
    under += room.face(
      '#a68d75',
      at(c.x, c.y, near),
      at(d.x, d.y, near),
      at(d.x, d.y, far),
      at(c.x, c.y, far),
    );
    face += room.face(
      '#7c6858',
      at(a.x, a.y, near),
      at(b.x, b.y, near),
      at(d.x, d.y, near),
      at(c.x, c.y, near),
    );
  }
  // The pieces are gathered apart so that the whole front is painted over the whole underside.
  return under + face;
}

function floor(room: Space): string {
  const luck = chance(5);
  let body = '';
  // Rows run from the far wall to -5, which is also where the bay numbered -1 begins in `hall`.
  for (let z = end; z > -5; z -= 1.25) {
    for (let x = -half; x < half; x += 1.25) {
      const slab = mix('#6d5644', '#8d7259', luck());
      body += room.face(
        slab,
        at(x, 0, z),
        at(x + 1.25, 0, z),
        at(x + 1.25, 0, z - 1.25),
        at(x, 0, z - 1.25),
      );
    }
    // The carpet is laid row by row with the slabs. Its four strips go from wide to narrow, each
    // leaving a border of the one before.
    const strip = (paint: string, from: number, to: number) =>
      room.face(
        paint,
        at(from, 0.01, z),
        at(to, 0.01, z),
        at(to, 0.01, z - 1.25),
        at(from, 0.01, z - 1.25),
      );
    body +=
      strip('gold-500', -1.5, 1.5) +
      strip('#7d221d', -1.36, 1.36) +
      strip('gold-500', -1.16, 1.16) +
      strip('#96302a', -1.1, 1.1);
  }
  return body;
}

const banners = ['green-600', 'blue-600', 'wax-500'];

/** The wall at the end, drawn in its own plane: 100 units are a metre, 0,0 is its foot. */
function farWall(room: Space): string {
  const foot = room.project(at(0, 0, end));
  // The wall takes a single tone, lit at one place, and the frames around window and door are
  // darker mixtures of it.
  const stone = room.lit('#6d5c52', at(2, 3, end));
  // The outline follows the same curve as the vault, so wall and ceiling meet. Heights are turned
  // negative because SVG counts downwards.
  const outline = polygon(
    ...[
      { x: -half, y: 0 },
      ...Array.from({ length: 25 }, (_, i) => vault(i / 24)),
      { x: half, y: 0 },
    ].map(({ x, y }) => ({ x: x * 100, y: -y * 100 })),
  );
  const pane = 'M-210-420V-700Q-200-960 0-1080Q200-960 210-700V-420z';
  const bars =
    'M-70-420V-760Q-70-860 0-920Q70-860 70-760V-420M-210-700Q-140-790-70-760M210-700Q140-790 70-760M-210-560H210';
  const door = 'M-120 0V-210Q-110-320 0-370Q110-320 120-210V0z';
  const body =
    `<path d="${outline}" fill="${stone}"/>` +
    `<path d="${pane}" fill="${linear(90, '#5f8fc4', '#bcd8ee 45%', '#fff3cf')}" stroke="${mix(stone, 'wood-950', 0.4)}" stroke-width="34"/>` +
    `<circle cy="-900" r="62" fill="${colour('gold-200')}" stroke="${mix(stone, 'wood-950', 0.5)}" stroke-width="14"/>` +
    `<path d="${bars}" fill="none" stroke="${mix(stone, 'wood-950', 0.5)}" stroke-width="15"/>` +
    `<path d="${door}" fill="${room.lit('#5a3820', at(0, 2, end))}" stroke="${mix(stone, 'wood-950', 0.4)}" stroke-width="26"/>` +
    `<path d="M0-370V0" stroke="${colour('wood-900')}" stroke-width="8"/>`;
  return moved(foot.x, foot.y, body, room.scaleAt(end) / 100);
}

export interface HallView {
  width: number;
  height: number;
  camera: Camera;
}

/** The hall as the camera sees it, with all the light that falls in it. */
export const hallSpace = ({ camera }: HallView): Space =>
  space(
    camera,
    [
      ...torchSpots.map((spot): Lamp => ({ ...spot, glow: [1.3, 0.78, 0.38], reach: 1.6 })),
      ...chandelierSpots.map((spot): Lamp => ({ ...spot, glow: [0.5, 0.34, 0.18], reach: 3 })),
      { ...at(0, 7, end), glow: [0.45, 0.62, 0.9], reach: 6 },
    ],
    { ambient: [0.09, 0.1, 0.17], haze: '#75605c', depth: 95 },
  );

/** The room itself; its flames are a layer of their own (flames.ts), so that they can move. */
export function hall(view: HallView): string {
  // flames.ts builds its space with the same function, so a light lands on its place in this
  // picture as long as both get the same camera.
  const room = hallSpace(view);
  let body =
    `<rect width="${view.width}" height="${view.height}" fill="${colour('wood-950')}"/>` +
    farWall(room) +
    floor(room);
  // SVG has no depth, so what is painted later covers what came before: bays must go from far to
  // near. The last one, -1, lies before the first torches and closes the room around a camera near
  // the entrance.
  for (let index = bays - 1; index >= -1; index--) {
    const z = index * bay;
    body += sky(room, z, index + 50) + rib(room, z);
    for (const side of [-1, 1]) {
      const x = side * half;
      // The wall begins where the shelves end and reaches 0.05 above the foot of the vault, so
      // that no gap opens between them.
      const [low, high] = [shelfTop, spring + 0.05];
      body +=
        room.face(
          '#7a6450',
          at(x, low, z),
          at(x, low, z + bay),
          at(x, high, z + bay),
          at(x, high, z),
        ) +
        shelves(room, side, z, index * 2 + side + 30) +
        pillar(room, side, z, banners[(index + 3) % 3]!);
    }
  }
  return body;
}
