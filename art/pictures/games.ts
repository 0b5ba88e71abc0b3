// The games room: its hall, the board over its door, and a framed picture for each game. A cover
// shows the kind of game with the guild's own things, and nothing of the game's own look.
import { GAME_COVERS, GAMES } from '../../src/games/room/catalogue.ts';
import { framed, gilded, ribbon, shield } from '../props/boards.ts';
import { castle } from '../props/castle.ts';
import { flames, vignette } from '../props/flames.ts';
import { hall } from '../props/hall.ts';
import { cloud, cypress, glow, ridge, stars } from '../props/nature.ts';
import { gilt, ironwork, modelled, relief } from '../toolkit/light.ts';
import { oak, parchment } from '../toolkit/materials.ts';
import { colour, mix } from '../toolkit/palette.ts';
import type { Studio } from '../toolkit/studio.ts';
import { clipTo, linear, mirrored, moved, radial } from '../toolkit/svg.ts';

/**
 * Gradients arrive as finished url(...) references and must pass untouched; palette names and hex
 * codes both go through colour().
 */
const paint = (name: string) => (name.startsWith('url') ? name : colour(name));
/**
 * The callers that leave the fill out hand the result to cast() or use it as a clip, so the black
 * default is a mere carrier for the outline.
 */
const shape = (d: string, fill = '#000') => `<path d="${d}" fill="${paint(fill)}"/>`;
/**
 * The last argument is pasted in as raw attributes, for example a dash pattern or an opacity.
 */
const line = (d: string, stroke: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${paint(stroke)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
/**
 * Two half circles, because an SVG arc that ends where it starts draws nothing. round(200, 180,
 * 110) starts at 90, runs 220 to the right and comes back. The result is path data, not an
 * element, so it can be joined to other data inside one path.
 */
const round = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
const box = (x: number, y: number, w: number, h: number) => `M${x} ${y}h${w}v${h}h${-w}z`;
const body = (shapes: string, depth = 5) => `<g ${modelled({ depth })}>${shapes}</g>`;
/**
 * Metal is a list of tones. Callers that want steel pass a slice of ironwork with white added at
 * the end, and the rest get gilt.
 */
const cast = (shapes: string, metal = gilt) => `<g ${relief({ metal, depth: 2.4 })}>${shapes}</g>`;
/**
 * SVG sets text on its baseline, so y is lowered by about a third of the size to make it the
 * middle of the letters: size 20 at y 150 gives a baseline of 157. The text is inserted unescaped
 * and must not hold markup characters.
 */
const letters = (text: string, x: number, y: number, size: number, fill = 'ink-900') =>
  `<text x="${x}" y="${y + size * 0.35}" font-family="Cinzel" font-weight="900" font-size="${size}" text-anchor="middle" fill="${colour(fill)}">${text}</text>`;
/**
 * Runs row by row with the column changing fastest, so in a grid of 3 by 3 index 5 is column 2,
 * row 1. Later cells paint over earlier ones. The pieces are joined with nothing between them,
 * which lets a caller build bare path data as well as elements.
 */
const grid = (across: number, down: number, draw: (column: number, row: number) => string) =>
  Array.from({ length: across * down }, (_, i) => draw(i % across, Math.floor(i / across))).join(
    '',
  );

const whole = box(0, 0, 400, 480);
/**
 * The plain colour sits at 40% of the gradient, warmed towards the upper left and sunk almost to
 * wood-950 at the rim. The name may be a palette name or a hex code, as it goes into both mix()
 * and a gradient stop.
 */
const cloth = (name: string) =>
  shape(
    whole,
    radial(0.4, 0.3, 0.85, mix(name, 'torch-200', 0.25), `${name} 40%`, mix(name, 'wood-950', 0.8)),
  );
const table = (seed: number) =>
  oak({ width: 400, height: 480, planks: 5, seed, tone: 'wood-600' }) +
  glow(150, 130, 300, 'torch-400', 'wood-500');
/**
 * Drawn from the origin, so callers place it with moved(). The width doubles as the seed for the
 * parchment, so sheets of equal width are given the same seed.
 */
const sheet = (w: number, h: number) =>
  body(
    `<g ${clipTo(shape(box(0, 0, w, h)))}>${parchment({ width: w, height: h, seed: w })}</g>`,
    3,
  );
/**
 * A darker disc lies 0.18 of the radius lower and shows below the face as the edge of the piece:
 * 5.4 units for a radius of 30. The coordinates are those of the upper face.
 */
const piece = (x: number, y: number, r: number, fill: string) =>
  body(
    shape(round(x, y + r * 0.18, r), mix(fill, 'wood-950', 0.6)) + shape(round(x, y, r), fill),
    4,
  ) + line(round(x, y, r * 0.62), mix(fill, 'wood-950', 0.4), 2.5);
/**
 * The outline reaches 30 units from its middle, so dividing by 30 makes size the distance from
 * centre to tip. A size of 46 scales it by about 1.53.
 */
const star = (x: number, y: number, size: number) =>
  moved(x, y, shape('M0-30L8-8L30 0L8 8L0 30L-8 8L-30 0L-8-8z'), size / 30);
const stone = {
  light: 'parchment-200',
  shade: 'parchment-400',
  roof: 'wax-500',
  roofShade: 'wax-700',
  window: 'torch-400',
};

/** Each fills 400 × 480 and keeps its subject above the name's ribbon, at 370. */
const scenes: Record<string, () => string> = {
  'jogo-da-velha'() {
    // The string holds the board row by row: X and O are played marks, a small o is a faint one,
    // and dots and spaces leave a cell empty. Index 5, the small o, is column 2 of row 1 and lands
    // at 220, 135.
    const marks = grid(3, 3, (column, row) => {
      const [x, y, mark] = [50 + column * 85, 50 + row * 85, 'XO. Xo .X'[row * 3 + column]];
      if (mark === 'X')
        return body(line(`M${x - 22} ${y - 22}l44 44m0-44l-44 44`, 'wax-500', 16), 3);
      if (mark === 'O') return body(line(round(x, y, 24), 'blue-600', 14), 3);
      return mark === 'o' ? line(round(x, y, 24), 'blue-600', 12, 'opacity=".3"') : '';
    });
    // The lines run halfway between the cell centres at 50, 135 and 220, so a new cell spacing in
    // the marks needs new numbers here too.
    const lines = line('M92 18V252M178 18V252M18 92H252M18 178H252', 'ink-700', 6);
    // The bottom left cell is blank in the string because its O is added here by hand at 50, 220,
    // the very centre of that cell. Sheet, lines and marks sit in one group so that they tilt
    // together.
    return (
      table(2) +
      moved(
        56,
        82,
        sheet(270, 270) +
          lines +
          marks +
          moved(50, 220, body(line(round(0, 0, 24), 'blue-600', 14), 3)),
        1,
        -5,
      )
    );
  },
  contexto: () =>
    cloth('blue-600') +
    stars(400, 340, 40, 3) +
    glow(200, 185, 210, 'blue-400') +
    cast(shape('M140 335q40-20 25-50h70q-15 30 25 50z')) +
    body(
      shape(
        round(200, 185, 112),
        radial(0.38, 0.32, 0.75, 'parchment-50', 'blue-400 45%', '#3b2f7a'),
      ),
      9,
    ) +
    letters('LUA', 140, 150, 20, 'parchment-50') +
    letters('MAR', 268, 215, 20, 'parchment-50') +
    letters('CÉU', 145, 232, 18, 'parchment-50') +
    gilded('?', 203, 232, { size: 130 }),
  // Letters stand 55 apart and rise 3 at each step, which follows the sheet's tilt of 3 degrees
  // (55 × tan 3° is about 2.9). The space in the string holds the third place, where the gilded
  // question mark goes; its 22 matches the baseline shift of 21.7 that letters() gives at size 62.
  termo: () =>
    cloth('wax-700') +
    moved(52, 105, sheet(296, 190), 1, -3) +
    grid(
      5,
      1,
      (i) =>
        moved(
          92 + i * 55,
          200 - i * 3,
          i === 2 ? gilded('?', 0, 22, { size: 74 }) : letters('LI RO'[i]!, 0, 0, 62),
          1,
          -3,
        ) + line(`M${72 + i * 55} ${238 - i * 3}l42-2`, 'ink-700', 4),
    ) +
    body(
      shape('M232 330Q262 262 352 236Q338 306 258 318z', 'parchment-50') +
        line('M212 348L330 256', 'parchment-400', 4),
      3,
    ) +
    piece(96, 296, 30, 'wax-400'),
  // The five dabs are fixed tuples: without "as const" the destructured numbers and colour names
  // would merge into one union type and the calls would not compile. The brush comes last so that
  // it lies across the palette.
  colorfle: () =>
    cloth('#4a2f5e') +
    body(
      shape(
        'M200 78C310 70 362 160 342 232C326 286 270 250 256 288C244 330 200 346 150 330C30 290 26 92 200 78z' +
          'M270 190a21 21 0 1 1 42 0a21 21 0 1 1-42 0z',
        linear(60, 'parchment-300', 'wood-500'),
      ),
      8,
    ) +
    (
      [
        [254, 125, 'wax-400'],
        [186, 118, 'torch-400'],
        [124, 150, 'gold-300'],
        [100, 214, 'green-400'],
        [134, 276, 'blue-600'],
      ] as const
    )
      .map(([x, y, fill]) => body(shape(round(x, y, 27), fill), 6))
      .join('') +
    body(
      line('M330 338L232 246', 'wax-500', 14) +
        shape('M240 238L222 256Q176 236 180 196Q226 196 240 238z', '#8a56b0'),
      3,
    ),
  // The stand's arc has a radius of 130 about the globe's own centre, 200, 180, so an even gap
  // stays around the ball of 110. Sea, land and grid lines are drawn past the edge and share one
  // clip, so whatever is added to the globe belongs inside that group.
  globle: () =>
    cloth('#1d3350') +
    stars(400, 330, 50, 5) +
    glow(200, 180, 200, 'blue-400') +
    cast(
      line('M262 66A130 130 0 0 1 138 294', '#000', 11) +
        shape('M145 352q48-12 46-44h18q-2 32 46 44z'),
    ) +
    body(
      `<g ${clipTo(shape(round(200, 180, 110)))}>` +
        shape(whole, '#3f86a8') +
        shape(
          'M112 96l50-22l18 18l-26 26l-8 24l20 14l30-4l34 30l-6 26l-22 20l-20 50l-14-8l2-52l-20-30l8-22l-34-16zM246 100l44-6l30 70l-14 76l-20-8l-8-50l-30-10l-2-34l20-14z',
          'green-400',
        ) +
        line(
          'M90 180H310M200 70Q110 180 200 290Q290 180 200 70M104 125H296M104 235H296',
          'parchment-50',
          1.5,
          'opacity=".4"',
        ) +
        '</g>',
      14,
    ),
  // Painted from far to near. The castle comes between the two ridges so that the nearer one can
  // cover its foot, and the road follows the nearer ridge so that it lies on top of it.
  geoguessr: () =>
    shape(whole, linear(90, 'blue-600', 'torch-200 48%', 'torch-400')) +
    glow(90, 190, 150, 'torch-400') +
    cloud(280, 100, 150, 'parchment-50', 'blue-400') +
    ridge({ width: 400, foot: 480, y: 235, swing: 22 }, colour('green-600')) +
    moved(270, 250, castle(stone), 0.55) +
    ridge({ width: 400, foot: 480, y: 275, swing: 14, seed: 3 }, colour('green-400')) +
    shape('M264 258Q180 300 270 330T250 480H380Q400 330 290 312T278 258z', 'parchment-300') +
    cypress(350, 320, 110, 'green-600', 'green-400') +
    body(shape(round(120, 280, 66), 'parchment-100')) +
    cast(line(round(120, 280, 66), '#000', 10)) +
    moved(
      120,
      280,
      shape('M0-54L13 0H-13z', 'wax-500') + shape('M0 54L13 0H-13z', 'blue-600'),
      1,
      38,
    ),
  'level-devil': () =>
    cloth('#4d4550') +
    grid(6, 9, (c, r) =>
      line(box(c * 80 - (r % 2) * 40, r * 42, 80, 42), 'wood-950', 2, 'opacity=".3"'),
    ) +
    glow(305, 200, 130, 'torch-400') +
    body(shape('M272 262V180q34-56 68 0v82z', 'gold-300')) +
    shape(box(0, 262, 400, 220), 'wood-950') +
    cast(
      grid(5, 1, (i) => shape(`M${136 + i * 24} 362l12-70l12 70z`)),
      [...ironwork.slice(2), '#ffffff'],
    ) +
    body(shape(box(0, 262, 130, 220) + box(262, 262, 140, 220), '#8a8288')) +
    line('M84 250Q100 170 140 156', 'parchment-100', 4, 'stroke-dasharray="2 14"') +
    moved(
      190,
      150,
      body(
        line('M-6 22L-26 40L-42 34M8 22L28 28L30 50', 'parchment-300', 11) +
          shape('M-12-12Q-50-10-58 16L-14 12z', 'wax-400') +
          shape(box(-16, -14, 32, 40), 'blue-600') +
          shape('M-17-14V-36q17-24 36 0v22z', '#cfc4bc') +
          shape(box(0, -33, 19, 6), 'wood-950'),
        3,
      ),
      1.15,
      10,
    ),
  // The list 1, 4, 2 names the last bead on the left of each rod; later beads move 68 to the
  // right. The rods therefore show 2 and 4, 5 and 1, 3 and 3. On the top rod bead 1 is at 125 and
  // bead 2 at 220, and the rightmost bead ends at 315, inside the frame.
  arithmetica: () =>
    cloth('green-600') +
    gilded('7×8', 200, 138, { size: 84 }) +
    cast(line('M76 196H324M76 250H324M76 304H324', '#000', 5)) +
    body(line(box(70, 164, 260, 172), 'wood-500', 18)) +
    grid(6, 3, (c, r) =>
      body(
        `<ellipse cx="${98 + c * 27 + (c > [1, 4, 2][r]! ? 68 : 0)}" cy="${198 + r * 52}" rx="14" ry="21" fill="${colour(['wax-400', 'gold-400', 'blue-400'][r]!)}"/>`,
        4,
      ),
    ),
  // Squares are 72 wide and the dark ones are those where column plus row is odd. Every piece
  // stands on a dark square, at 36 + 72 × column and 2 above the middle of its row. The crowned
  // one is two pieces 12 apart in height, so the crown must come after both.
  damas: () =>
    table(7) +
    moved(
      72,
      48,
      body(shape(box(-10, -10, 308, 308), 'wood-800')) +
        grid(4, 4, (c, r) =>
          shape(box(c * 72, r * 72, 72, 72), (c + r) % 2 ? 'wood-500' : 'parchment-200'),
        ) +
        piece(108, 34, 28, 'wax-400') +
        piece(252, 34, 28, 'wax-400') +
        piece(180, 106, 28, 'wax-400') +
        piece(36, 250, 28, 'parchment-50') +
        piece(180, 250, 28, 'parchment-50') +
        piece(108, 178, 28, 'parchment-50') +
        piece(108, 166, 28, 'parchment-50') +
        cast(shape('M92 176l-3-22l11 9l8-14l8 14l11-9l-3 22z')),
      1,
      6,
    ),
  'futebol-de-botao': () =>
    cloth('green-600') +
    grid(
      1,
      5,
      (_, r) =>
        `<path d="${box(0, r * 96, 400, 48)}" fill="${colour('green-400')}" opacity=".22"/>`,
    ) +
    line(
      `M20 100H380M90 100V190H310V100M160 190q40 46 80 0M20 340H380${round(200, 340, 56)}`,
      'parchment-100',
      4,
    ) +
    line(
      grid(9, 1, (i) => `M${140 + i * 15} 56V100`) + 'M140 70H260M140 85H260',
      'parchment-100',
      1.5,
    ) +
    body(line('M138 100V54H262V100', 'parchment-50', 8), 2) +
    body(shape(box(150, 108, 56, 20), 'wax-500'), 3) +
    line('M150 262L238 112', 'gold-300', 4, 'stroke-dasharray="2 12"') +
    piece(124, 288, 42, 'gold-400') +
    letters('10', 124, 288, 28) +
    piece(292, 240, 38, 'blue-400') +
    letters('4', 292, 240, 28) +
    body(shape(round(188, 198, 14), 'parchment-50'), 4),
  // The threads are drawn first so that the notes cover their ends. They repeat the four note
  // positions as plain numbers, so a note that moves needs its thread ends moved as well.
  conexo: () =>
    cloth('#2a7268') +
    line('M120 110L282 150L124 246L276 300M120 110L124 246M282 150L276 300', 'gold-400', 5) +
    (
      [
        ['RIO', 120, 110, -7],
        ['MAR', 282, 150, 6],
        ['LAGO', 124, 246, 4],
        ['?', 276, 300, -6],
      ] as const
    )
      .map(([word, x, y, turn]) =>
        moved(
          x,
          y,
          moved(-62, -18, sheet(124, 66)) + letters(word, 0, 20, 33) + piece(0, -16, 11, 'wax-400'),
          1,
          turn,
        ),
      )
      .join(''),
  // The trail is a thick line stroked with a gradient that goes from opacity 0 to .85; paint()
  // lets the gradient through as a stroke. Orb and ring follow it and hide its end at 200, 176.
  brasmoria: () =>
    shape(whole, linear(90, 'gold-300', '#151b45 24%', '#4c7fc0 55%', '#276b79 72%', 'wood-900')) +
    stars(400, 220, 46, 8) +
    glow(200, 10, 150, 'gold-400') +
    body(shape(round(84, 112, 24), '#cf795c'), 8) +
    cloud(90, 262, 130, 'parchment-50', 'blue-400') +
    moved(318, 330, castle(stone), 0.4) +
    cloud(316, 345, 130, 'parchment-50', 'blue-400', 2) +
    (
      [
        [64, 326],
        [262, 196],
        [60, 190],
        [170, 84],
      ] as const
    )
      .map(([x, y]) => body(shape(box(x - 6, y - 8, 84, 20), 'parchment-400'), 4))
      .join('') +
    line('M104 312Q128 196 200 176', linear(-50, 'blue-400 0% 0', 'parchment-50 100% .85'), 34) +
    glow(206, 172, 110, 'blue-400', 'parchment-50') +
    shape(round(206, 172, 32), radial(0.35, 0.3, 0.75, '#ffffff', '#a4e5ff', '#3369d6')) +
    line(round(206, 172, 42), 'parchment-50', 3) +
    glow(304, 112, 60, 'gold-400') +
    cast(shape('M284 90h40q2 28-15 34v12l11 5v5h-32v-5l11-5v-12q-17-6-15-34z')),
};

/**
 * Binds one game's data and leaves the drawing until the returned function is called, so an id
 * without a scene fails then and not while the table of covers is built. The vignette darkens the
 * scene but not the ribbon. Lettering shrinks with length: 5 letters are capped at 44, while 13
 * give round(385 / 13) = 30.
 */
const cover = (id: string, name: string, seed: number) => async () => ({
  width: 400,
  height: 480,
  body:
    framed(
      { x: 6, y: 6, width: 388, height: 466, beam: 20, cut: 18, seed },
      scenes[id]!() + vignette(400, 480, 0.4),
    ) +
    ribbon(
      200,
      398,
      324,
      'wax-500',
      name.replace('Botao', 'Botão'),
      Math.min(44, Math.round(385 / name.length)),
    ),
});

/** By file name. */
export const covers = Object.fromEntries(
  GAMES.map(({ id, name }, place) => [GAME_COVERS[id]!, cover(id, name, place + 1)]),
);

export async function gamesPanel() {
  const sword = moved(
    0,
    0,
    cast(shape('M-9 40V-112L0-134L9-112V40z'), [...ironwork.slice(1), '#ffffff']) +
      cast(shape(box(-34, 40, 68, 12) + box(-6, 52, 12, 44) + round(0, 102, 12))),
    1.1,
    32,
  );
  // The sword is already turned about the origin, so its mirror image leans the other way and the
  // two cross. The shield comes after them and covers the crossing.
  const arms =
    moved(170, 170, sword + mirrored(0, sword)) +
    shield(170, 92, 136, 'wax-500', cast(star(0, 74, 46)));
  return {
    width: 900,
    height: 320,
    body:
      framed(
        { x: 10, y: 24, width: 880, height: 276, beam: 22, cut: 24, seed: 9 },
        shape(box(0, 0, 900, 320), radial(0.55, 0.35, 0.7, 'blue-600', '#101b30')),
      ) +
      arms +
      gilded('Sala de', 570, 128, { size: 76, spacing: 4 }) +
      gilded('Jogos', 570, 240, { size: 128, spacing: 6 }),
  };
}

/** The library's hall, hung with the pennants of a tournament. */
export async function gamesHall(studio: Studio) {
  const [width, height] = [1400, 1100];
  // hall() and flames() must get this same view: the flames are laid over the finished painting
  // and would leave their places if the camera differed.
  const view = {
    width,
    height,
    camera: { x: 0, y: 3.2, z: 3, lens: 820, centre: { x: 700, y: 640 } },
  };
  const enamels = ['wax-500', 'gold-400', 'blue-600', 'green-600'];
  // Hangs a row of flags on a sagging rope. The row holds as many as fit whole: 30 for a size of
  // 46, 19 for 72.
  const pennants = (top: number, size: number) =>
    line(`M0 ${top}Q700 ${top + 300} 1400 ${top}`, 'wood-950', 3) +
    grid(Math.floor(1400 / size), 1, (i) => {
      // The curve's control point is midway across, so x grows evenly along the rope and this
      // share of the width is also the curve's parameter.
      const share = ((i + 0.5) * size) / 1400;
      const flag = shape(
        `M${-size * 0.4} 0H${size * 0.4}L0 ${size}z`,
        mix(enamels[i % 4]!, 'wood-950', 0.25),
      );
      // 600 × share × (1 - share) is the rope's own equation with its control point 300 down, so
      // the middle hangs 150 below the ends. The turn follows the slope, from 23 degrees at the
      // left through 0 to -23 at the right. Change the 300 above and both formulas must change.
      return moved(share * 1400, top + 600 * share * (1 - share), flag, 1, 23 - 46 * share);
    });
  const room = await studio.brush(
    { width, height, body: hall(view) + pennants(180, 46) + pennants(-30, 72) },
    { scale: 1 },
  );
  // Flames stay out of the brush pass to keep their clean glow, and the vignette goes over
  // everything.
  return { width, height, body: room + flames(view) + vignette(width, height, 0.6) };
}
