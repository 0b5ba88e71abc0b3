// The frames that a student's picture earns level by level, and the boards of ranking and notices.
import { framed, gilded, shield } from '../props/boards.ts';
import { line, shape } from '../props/wizard.ts';
import { blurred, gilt, modelled, relief } from '../toolkit/light.ts';
import { oak, parchment } from '../toolkit/materials.ts';
import { mix } from '../toolkit/palette.ts';
import { clipTo, linear, mirrored, moved, radial } from '../toolkit/svg.ts';

/**
 * Draws five round level frames, two boards and a winners' podium as SVG text. The frames are
 * drawn around 0,0 from shared helpers: shapes are repeated around a circle or mirrored, given
 * their metal by cast, and stacked so that later pieces cover the joints of earlier ones. Their
 * centre stays open for the picture, and levelFrames moves the result to the middle of a 400 by
 * 400 canvas. The lists of metal shades run from dark to light.
 */
const pewter = ['#1c1a14', '#454031', '#6f6950', '#a09878', '#cfc8aa', '#fbf6e0'];
const steel = ['#0a1520', '#22405a', '#47779a', '#86b8d8', '#c9e8f7', '#ffffff'];

/**
 * Without a depth the relief is 3 deep; small pieces such as studs pass less.
 */
const cast = (metal: string[], shapes: string, depth = 3) =>
  `<g ${relief({ metal, depth, contour: 1.8, lift: 3 })}>${shapes}</g>`;
const path = (d: string) => shape(d, '#000');
/**
 * Takes a half drawn beside x 0 and adds its mirror image, so a change to one side keeps the pair
 * even.
 */
const both = (half: string) => half + mirrored(0, half);

/** A thing drawn upright at 0,0, set on the circle at each angle; 0 is the top. */
const around = (angles: number[], radius: number, thing: string) =>
  angles
    .map((angle) => `<g transform="rotate(${angle}) translate(0 ${-radius})">${thing}</g>`)
    .join('');
/**
 * The count includes the start: steps(15, 30, 12) runs from 15 to 345.
 */
const steps = (from: number, step: number, count: number) =>
  Array.from({ length: count }, (_, index) => from + index * step);

/** Every frame leaves the same opening, 60 % of its width. */
const ring = (metal: string[], width: number) =>
  cast(
    metal,
    `<circle r="${120 + width / 2}" fill="none" stroke="#000" stroke-width="${width}"/>`,
    4,
  );

/**
 * The metal disc is 4 larger than the stone on top of it, which leaves a rim of that width.
 */
const gem = (tint: string, size: number) =>
  cast(gilt, `<circle r="${size + 4}"/>`, 2) +
  `<circle r="${size}" fill="${radial(0.35, 0.3, 0.8, mix(tint, '#ffffff', 0.75), `${tint} 40%`, mix(tint, 'wood-950', 0.7))}"/>`;

/**
 * The ring spans 120 to 140 from the centre, so the eight studs at 130 sit in its middle.
 */
const apprentice = () =>
  ring(pewter, 20) +
  cast(pewter, around(steps(0, 45, 8), 130, '<circle r="7"/>'), 2) +
  moved(0, 128, cast(pewter, both(path('M2 34V2Q20-12 50-6V26Q22 20 2 34z'))));

function peasant(): string {
  const grains = both(`<g transform="rotate(32)">${path('M0 0q-12-14-2-34q14 14 2 34z')}</g>`);
  // Eleven pairs of grains climb the left side from -166 to -46 degrees, and the mirror adds the
  // right. This leaves the top open and a gap at the bottom for the bow. The quarter turn lays
  // each pair along the circle instead of pointing outwards.
  const wheat = around(steps(-166, 12, 11), 152, `<g transform="rotate(90)">${grains}</g>`);
  return (
    cast(gilt, both(wheat), 2) +
    ring(gilt, 16) +
    moved(0, 142, both(shape('M0 0L34 40L14 38L6 52L-8 6z', 'green-600')) + gem('green-400', 12))
  );
}

function gladiator(): string {
  const sword =
    cast(steel, path('M0-246L15-218V160H-15V-218z')) +
    cast(gilt, path('M-38 160h76v15H8v42H-8v-42h-30z') + '<circle cy="224" r="13"/>');
  // With the even-odd rule the circle of radius 126 becomes a hole in the square, so the crossed
  // swords vanish from the opening. The ring covers 120 to 146 and hides the cut. The arc ends .1
  // beside its start because an arc between equal points draws nothing.
  const outside = clipTo(
    '<path clip-rule="evenodd" d="M-200-200H200V200H-200zM0-126a126 126 0 1 0 .1 0z"/>',
  );
  return (
    `<g ${outside}>${both(moved(0, 0, sword, 1, 45))}</g>` +
    ring(steel, 26) +
    cast(gilt, around(steps(15, 30, 12), 133, '<circle r="4.5"/>'), 1.5) +
    shield(
      0,
      116,
      62,
      '#2f8fc4',
      cast(steel, path('M0 14L7 29L22 35L7 41L0 58L-7 41L-22 35L-7 29z'), 1.5),
    )
  );
}

function king(): string {
  // The left half only. Its inner edge follows a radius of 130, hidden under the ring that spans
  // 120 to 142. The pale hem below repeats the curve of the lower edge, so both paths must change
  // together.
  const mantle =
    'M-40-138C-130-140-178-60-172 30Q-170 100-186 140Q-150 128-128 168Q-90 146-56 176Q-30 156 0 160V130A130 130 0 0 1-40-124z';
  const crown = path('M-58-116L-78-178L-36-152L0-186L36-152L78-178L58-116Q0-136-58-116z');
  return (
    `<g ${modelled({ depth: 6 })}>${both(shape(mantle, linear(70, '#a566e8', '#5b2a94', '#341659')))}</g>` +
    both(line('M-186 140Q-150 128-128 168Q-90 146-56 176Q-30 156 0 160', 'parchment-50', 10)) +
    ring(gilt, 22) +
    around([90, 135, 180, 225, 270], 131, gem('#c084fc', 9)) +
    cast(gilt, crown + both('<circle cx="-78" cy="-180" r="8"/>') + '<circle cy="-186" r="9"/>') +
    moved(0, -148, gem('#c084fc', 10))
  );
}

function archmage(): string {
  // The flame's foot is at 0,0. Set at radius 132 its tip reaches 196, just inside the canvas edge
  // at 200.
  const tongue = 'M-22 0C-32-24-6-34 2-64C22-44 12-34 20-40C30-22 28-10 22 0z';
  const fire = (scale: number, ...tints: string[]) =>
    moved(0, 0, shape(tongue, linear(270, ...tints)), scale);
  const star = path('M0-44L11-11L40 0L11 11L0 36L-11 11L-40 0L-11-11z');
  // The small flames are turned by 10 degrees to burn between the large ones, and the ring drawn
  // after them covers their feet. The gems start at 60 degrees, leaving the top to the star.
  return (
    `<circle r="156" fill="none" stroke="#ff6a1a" stroke-width="26" stroke-opacity=".7" ${blurred(10)}/>` +
    around(steps(0, 20, 18), 132, fire(1, '#ff9d3c', '#ff6a1a', 'wax-500')) +
    around(steps(10, 20, 18), 132, fire(0.68, 'gold-200', '#ffb13c')) +
    ring(gilt, 24) +
    around(steps(60, 60, 5), 132, gem('#ff6a1a', 9)) +
    moved(0, -148, cast(gilt, star) + gem('#ff6a1a', 10))
  );
}

/**
 * The order of this list is the order of the frames, apprentice first. The opening of radius 120
 * gives 240 of 400.
 */
export const levelFrames = [apprentice, peasant, gladiator, king, archmage].map(
  (draw) => async () => ({ width: 400, height: 400, body: moved(200, 200, draw()) }),
);

/** Pages stretch the two boards between their corners. */
const board = (width: number, height: number, beam: number, face: string) => ({
  width,
  height,
  body: framed({ x: 4, y: 4, width: width - 8, height: height - 8, beam, cut: beam * 0.8 }, face),
});

export const noticeBoard = async () =>
  board(720, 560, 30, parchment({ width: 720, height: 560, seed: 4 }));

export const rankingBoard = async () =>
  board(
    800,
    330,
    13,
    oak({ width: 800, height: 330, planks: 1, seed: 5, tone: 'wood-700' }) +
      `<path d="M0 0h800v330H0z" fill="${radial(0.5, 0.4, 0.8, 'wood-950 0% .55', 'wood-950 100% .8')}"/>`,
  );

export async function podium() {
  const cup = path('M-40-96h80C40-50 24-36 8-30v16l20 6v8h-56v-8l20-6v-16C-24-36-40-50-40-96z');
  const handle = line('M-38-84C-72-88-66-48-26-44', '#000000', 8);
  // The block's grain takes its seed from x, so moving a block also changes its wood. The ledge
  // sticks out 4 on both sides.
  const place = (x: number, top: number, enamel: string, number: string) =>
    moved(
      x - 90,
      top,
      oak({ width: 180, height: 256 - top, planks: 2, seed: x, tone: 'wood-500' }),
    ) +
    cast(gilt, path(`M${x - 94} ${top - 4}h188v10h-188z`), 2) +
    shield(x, top + 12, 62, enamel, gilded(number, 0, 48, { size: 44 }));
  // The blocks touch at 210 and 390, so the ledges overlap there; the first place is drawn last to
  // lie on top. The cup's foot is at 108, the upper edge of that ledge.
  return {
    width: 600,
    height: 260,
    body:
      place(120, 146, 'blue-600', '2') +
      place(480, 166, 'green-600', '3') +
      place(300, 112, 'wax-500', '1') +
      moved(300, 108, cast(gilt, cup + both(handle), 4)),
  };
}
