// The hall of the library behind the entrance, for wide and for tall windows. Its middle is calm.
import { candle, inkwell, lyingBook, lyingScroll } from '../props/books.ts';
import { flames, vignette } from '../props/flames.ts';
import { hall, type HallView } from '../props/hall.ts';
import { linear, moved } from '../toolkit/svg.ts';
import type { Studio } from '../toolkit/studio.ts';

/** Stacks on the floor, left and right of the way in; they stand on the line 0. */
const leftStack =
  moved(0, 0, lyingBook({ width: 330, height: 54, leather: 'wax-500' })) +
  moved(24, -54, lyingBook({ width: 288, height: 44, leather: 'blue-600', pages: true })) +
  moved(6, -98, lyingBook({ width: 268, height: 50, leather: 'green-600' })) +
  moved(40, -148, lyingBook({ width: 216, height: 36, leather: 'gold-600' })) +
  moved(142, -186, candle(150), 1.05) +
  moved(320, 0, lyingScroll(150, 34));
/**
 * A book's y is minus the sum of the heights beneath it: 50, then 50 + 46 = 96, then 136 for the
 * inkwell. Changing one height means moving everything above it. The negative x puts a scroll to
 * the left of the stack's origin.
 */
const rightStack =
  moved(0, 0, lyingBook({ width: 316, height: 50, leather: 'green-600' })) +
  moved(14, -50, lyingBook({ width: 286, height: 46, leather: 'wax-700' })) +
  moved(40, -96, lyingBook({ width: 240, height: 40, leather: 'gold-600', pages: true })) +
  moved(76, -136, inkwell(), 1) +
  moved(120, -138, lyingScroll(150, 30), 1, -3) +
  moved(-128, 0, lyingScroll(140, 34));

/**
 * A strip 26 high that fades from .8 opacity to nothing.
 */
const shadow = (x: number, y: number, width: number) =>
  `<path d="M${x} ${y}h${width}v26h-${width}z" fill="${linear(90, 'wood-950 0% .8', 'wood-950 100% 0')}"/>`;

/**
 * Where a stack's origin lands in the picture, and its size there.
 */
interface Stack {
  x: number;
  y: number;
  scale: number;
}

/** The painted parts, apart from the flames that burn between them. */
const scene = (view: HallView, left: Stack, right: Stack) => async (studio: Studio) => {
  const { width, height } = view;
  // Shadows go first so that the books stand on them. The right one starts 130 scaled units before
  // the origin, to reach beneath the scroll at -128.
  const stacks =
    shadow(left.x - 20, left.y - 6, 400 * left.scale) +
    shadow(right.x - 130 * right.scale, right.y - 6, 470 * right.scale) +
    moved(left.x, left.y, leftStack, left.scale) +
    moved(right.x, right.y, rightStack, right.scale);
  // Room and stacks stay separate, so a caller can put flames between them. The wick's 142 is the
  // candle's x in leftStack and must follow it; in the wide scene the wick lands at 223.3, 717.
  return {
    view,
    /** Where the candle on the left stack burns. */
    wick: { x: left.x + 142 * left.scale, y: left.y - 300 * left.scale },
    room: await studio.brush({ width, height, body: hall(view) }, { scale: 1 }),
    stacks: await studio.brush(
      { width, height, body: stacks },
      { scale: 1, radii: [10, 5, 2.5, 1.2], tolerance: 26, play: 0.45 },
    ),
  };
};

/**
 * Flattens a scene into one picture: flames above the room but behind the stacks, the vignette
 * over all.
 */
const still = (paint: ReturnType<typeof scene>) => async (studio: Studio) => {
  const { view, room, stacks } = await paint(studio);
  const { width, height } = view;
  return {
    width,
    height,
    body: room + flames(view) + stacks + vignette(width, height, 0.7),
  };
};

/**
 * Nothing is painted until the scene is called with a studio, and each call paints afresh.
 */
export const wideScene = scene(
  {
    width: 1920,
    height: 1080,
    camera: { x: 0, y: 2.4, z: -2, lens: 1200, centre: { x: 960, y: 620 } },
  },
  { x: 60, y: 1062, scale: 1.15 },
  { x: 1500, y: 1062, scale: 1.15 },
);

/**
 * The stacks overlap the narrow picture's sides: the left starts at -60, and the right one's
 * lowest book ends near 902, past the width of 860. The wick stays in view at x 62.
 */
export const tallScene = scene(
  {
    width: 860,
    height: 1864,
    camera: { x: 0, y: 2.6, z: -2.4, lens: 900, centre: { x: 430, y: 1060 } },
  },
  { x: -60, y: 1836, scale: 0.86 },
  { x: 630, y: 1836, scale: 0.86 },
);

export const wideHall = still(wideScene);
export const tallHall = still(tallScene);
