// The second school's class groups: the same student's way by water, from the river to the light.
import { groupBoard } from '../props/boards.ts';
import { cloud, cypress, glow, grass, leafy, ridge, stars } from '../props/nature.ts';
import { traveller } from '../props/people.ts';
import { lighthouse, rowingBoat, ship, swallow, water } from '../props/sea.ts';
import { mix } from '../toolkit/palette.ts';
import type { Studio } from '../toolkit/studio.ts';
import { linear, moved } from '../toolkit/svg.ts';
import { scene, sky, staged } from './journey.ts';

const { width, height } = scene;
/**
 * Spread into the `ridge` calls; the foot 20 below the picture keeps their lower edge out of
 * sight.
 */
const shore = { width, foot: height + 20 };
/**
 * This colour, like the next two, serves twice in its scene, as the traveller's cloak and as the
 * enamel of the shields, so figure and board match.
 */
const teal = mix('green-600', 'blue-600', 0.6);
const copper = mix('gold-600', 'wax-500', 0.45);
const plum = '#59398a';

/**
 * Builds two strings, what lies behind and who stands before it, has `staged` join them into a
 * scene and hands that to `groupBoard`. The next two functions go the same way, with the
 * traveller's `grown` rising from 0.78 to 0.9 and 1.04.
 */
export async function lastYears(studio: Studio) {
  // Later parts cover earlier ones, so the list runs from the sky to the grass in front. Odd
  // places in the row of trees become cypresses, here 452 and 640, and the third argument grows
  // from 36 to 52. The trees stand at 178, the height where the water begins.
  const backdrop =
    sky('#3f9fb0 0%', '#a5dcc8 45%', '#fff3c2 72%') +
    glow(420, 70, 230, '#ffe9a8', '#fffdf0') +
    cloud(600, 52, 150, '#ffffff', '#a6d3cf', 4) +
    ridge(
      { ...shore, y: 138, swing: 20, seed: 6, step: 62 },
      linear(90, '#79b3ab', '#cfe6c4 40%'),
    ) +
    ridge(
      { ...shore, y: 166, swing: 8, seed: 17, step: 50 },
      linear(90, '#6fa25e', '#a9c66a 30%'),
    ) +
    [420, 452, 590, 640, 676]
      .map((x, index) =>
        (index % 2 ? cypress : leafy)(x, 178, 36 + index * 4, '#2f6a45', '#b5cc62', index + 2),
      )
      .join('') +
    water({
      width,
      top: 178,
      foot: height,
      deep: '#1f6a80',
      far: '#8fd0c6',
      light: '#fffbe0',
      shine: 440,
      seed: 3,
    }) +
    grass({ x: 590, y: 294 }, { x: 700, y: 282 }, 46, 62, '#1d4a34', '#9fbf58', 4);
  // The traveller comes before the boat at nearly the same point, so that the hull covers the part
  // of him that is inside it.
  const figures =
    moved(508, 262, traveller({ cloak: teal, grown: 0.78 }), 0.86) +
    moved(510, 262, rowingBoat(), 1.08) +
    moved(628, 92, swallow(), 0.95);
  return groupBoard({
    scene: await staged(studio, backdrop, figures),
    grades: [
      { digit: '8', sign: 'º' },
      { digit: '9', sign: 'º' },
    ],
    enamel: teal,
    word: 'ANOS',
    seed: 12,
  });
}

export async function firstOfHighSchool(studio: Studio) {
  // The water's `shine` of 330 repeats the x of the glow, which keeps the reflection under the
  // sun.
  const backdrop =
    sky('#7a3f6a 0%', '#e0705a 34%', '#ffb45e 58%', '#ffe49a 74%') +
    glow(330, 176, 300, 'torch-400', '#fff8d8') +
    cloud(560, 44, 260, '#ffc07a', '#b0567a', 5) +
    cloud(380, 84, 170, '#ffdc9a', '#e0806a', 9) +
    cloud(670, 108, 140, '#ffcf8a', '#d0706a', 2) +
    ridge(
      { ...shore, y: 180, swing: 10, seed: 33, step: 90 },
      linear(90, '#a8607a', '#d98a6a 20%'),
    ) +
    water({
      width,
      top: 186,
      foot: height,
      deep: '#1f4a6a',
      far: '#e59a66',
      light: '#fff0b0',
      shine: 330,
      seed: 5,
    });
  // A second water belongs to the figures because it has to be painted after the ship: it starts
  // at 252, just below the ship's point at 250, and covers what reaches deeper. In the backdrop it
  // would lie behind the hull.
  const figures =
    moved(
      630,
      216,
      traveller({ cloak: copper, grown: 0.9, light: '#fff0c0', lantern: false }),
      0.34,
    ) +
    moved(520, 250, ship('parchment-100', '#fff0c0'), 1.12) +
    moved(384, 92, swallow('#3a2a50'), 0.8) +
    water({
      width,
      top: 252,
      foot: height,
      deep: '#173f5c',
      far: '#3f6f86',
      light: '#ffd48a',
      shine: 340,
      seed: 8,
    });
  // A single grade gives the board its layout with one large shield.
  return groupBoard({
    scene: await staged(studio, backdrop, figures),
    grades: [{ digit: '1', sign: 'ª' }],
    enamel: copper,
    word: 'SÉRIE',
    seed: 15,
  });
}

export async function lastOfHighSchool(studio: Studio) {
  // A stop is colour, place and opacity. Turned by 180, the gradient starts at the beam's right
  // tip with .75 and has faded to nothing at its wide left end.
  const beam = (d: string) =>
    `<path d="${d}" fill="${linear(180, '#fff1c4 0% .75', '#fff1c4 100% 0')}"/>`;
  // The beam's tip at 596, 62 is fitted to the lighthouse that `figures` places at 610, 232; if
  // one moves, so must the other. The headland runs on to 720 and 300, past the edges of the
  // picture, so no gap shows there.
  const backdrop =
    sky('#0d1434 0%', '#27346e 46%', '#6a5590 74%') +
    stars(width, 160, 80, 9) +
    beam('M596 62L350-24V60z') +
    ridge({ ...shore, y: 184, swing: 8, seed: 3 }, linear(90, '#3f4580', '#2c3468 30%')) +
    water({
      width,
      top: 190,
      foot: height,
      deep: '#101a40',
      far: '#5a5a96',
      light: '#ffdf9c',
      shine: 560,
      seed: 7,
    }) +
    `<path d="M500 300Q520 232 580 226T720 214V300Z" fill="${linear(70, '#8a84a6', '#3a3a66 40%', '#171c40')}"/>`;
  // At x = 610 the headland's edge lies near 223, so a lighthouse standing at 232 is set into the
  // rock and does not float.
  const figures =
    moved(610, 232, lighthouse(), 0.95) +
    moved(478, 284, traveller({ cloak: plum, grown: 1.04, light: '#ffe0a8' }), 0.8);
  // `groupBoard` prints the word as it gets it, so the plural for two grades has to be written
  // here.
  return groupBoard({
    scene: await staged(studio, backdrop, figures),
    grades: [
      { digit: '2', sign: 'ª' },
      { digit: '3', sign: 'ª' },
    ],
    enamel: plum,
    word: 'SÉRIES',
    seed: 18,
  });
}
