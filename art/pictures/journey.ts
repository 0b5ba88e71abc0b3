// The first school's class groups: one student's road to the library, from dawn to the stars.
import { castle } from '../props/castle.ts';
import { groupBoard } from '../props/boards.ts';
import { cloud, cypress, glow, grass, leafy, ridge, stars } from '../props/nature.ts';
import { traveller } from '../props/people.ts';
import { colour } from '../toolkit/palette.ts';
import type { Studio } from '../toolkit/studio.ts';
import { chance, linear, moved, r } from '../toolkit/svg.ts';

/**
 * The three pictures share this size, and staged() paints both of its layers at it, so the layers
 * can be stacked without shifting.
 */
export const scene = { width: 700, height: 290 };
/**
 * The ridges reach 20 below the picture, which keeps their lower edge out of sight.
 */
const hills = { width: scene.width, foot: scene.height + 20 };
export const sky = (...colours: string[]) =>
  `<rect width="${scene.width}" height="${scene.height}" fill="${linear(90, ...colours)}"/>`;
const land = (d: string, ...colours: string[]) =>
  `<path d="${d}" fill="${linear(90, ...colours)}"/>`;

/** Paints the land with broad brushes and what stands before it with fine ones. */
export const staged = async (studio: Studio, backdrop: string, figures: string) =>
  (await studio.brush({ ...scene, body: backdrop })) +
  (await studio.brush(
    { ...scene, body: figures },
    { radii: [8, 4, 2, 1.2, 0.7], tolerance: 20, play: 0.4 },
  ));

export async function firstGrade(studio: Studio) {
  // One seeded source feeds the whole wood, so the order of the draws is part of the picture: an
  // extra draw changes every tree after it.
  const luck = chance(12);
  let trees = '';
  for (let index = 0; index < 15; index++) {
    // The three values are drawn before the test below, so a skipped tree uses up as many draws as
    // a planted one and the others stay where they are.
    const [x, y, height] = [luck(400, 700), luck(216, 236), luck(20, 38)];
    // Keeps the trees off the castle at 545: one at 520 is dropped, one at 590 stays. Every third
    // index is a leafy tree, the rest are cypresses.
    if (Math.abs(x - 545) > 34)
      trees += (index % 3 ? cypress : leafy)(x, y, height, '#2a553a', '#b3b866', index + 1);
  }
  // Ordered from far to near. The hill after the castle covers its foot, and the road comes after
  // the trees so that none stands on it. Shapes run past the picture's edges to leave no bare
  // border.
  const backdrop =
    sky('#23365f 0%', '#5f568a 28%', '#d98062 55%', '#ffd08a 76%') +
    glow(270, 165, 330, 'torch-400', '#fff2c8') +
    cloud(430, 52, 200, '#ffc39a', '#a6708c', 3) +
    cloud(655, 92, 170, '#ffb48c', '#96688c', 5) +
    cloud(330, 92, 120, '#ffe0b0', '#dd937a', 8) +
    ridge({ ...hills, y: 178, swing: 12, seed: 4 }, linear(90, '#a8728a', '#eab184 40%')) +
    ridge(
      { ...hills, y: 192, swing: 8, seed: 14, step: 45 },
      linear(90, '#8f7a80', '#c99a78 40%'),
    ) +
    moved(
      545,
      186,
      castle({
        light: '#f0b48e',
        shade: '#76547a',
        roof: '#c0503f',
        roofShade: '#5d2f4a',
        window: '#fff0b8',
      }),
      0.68,
    ) +
    land('M400 230Q470 176 550 178T690 212L720 230V300H380Z', '#b3a35c', '#5d7a48 60%') +
    ridge(
      { ...hills, y: 222, swing: 6, seed: 9, step: 90 },
      linear(90, '#93a058 0%', '#3f7048 40%', '#1f452f 90%'),
    ) +
    trees +
    land(
      'M546 184C549 197 574 202 563 214S480 226 500 242S620 262 570 300H330C380 276 420 262 426 246S532 224 538 212S536 197 540 184Z',
      '#ffe6ac',
      '#eab678 40%',
      '#a8703f',
    ) +
    land('M-20 250Q220 232 330 262T440 300L-20 310Z', '#5a8a48', '#132a1b 80%') +
    land('M540 300Q620 252 720 256V310Z', '#5c8842', '#10261a 70%') +
    grass({ x: 545, y: 292 }, { x: 700, y: 262 }, 70, 22, '#1b3b26', '#c6c668', 3) +
    grass({ x: 230, y: 252 }, { x: 430, y: 292 }, 60, 20, '#1b3b26', '#c6c668', 5);
  // The grass follows the traveller so that it grows in front of the feet. Both go to the finer
  // brushes, as broad strokes would swallow a figure this small.
  const figures =
    moved(378, 272, traveller({ cloak: 'green-600', grown: 0.78 }), 0.98) +
    grass({ x: 330, y: 292 }, { x: 440, y: 290 }, 30, 18, '#12291b', '#8fa050', 8);
  return groupBoard({
    scene: await staged(studio, backdrop, figures),
    grades: [{ digit: '1', sign: 'ª' }],
    enamel: 'green-600',
    word: 'SÉRIE',
  });
}

/** A stone bridge that climbs from the left to the castle's gate. */
function bridge() {
  const stone = (d: string, ...colours: string[]) =>
    `<path d="${d}" fill="${linear(70, ...colours)}"/>`;
  let blocks = '';
  for (let index = 0; index < 19; index++) {
    // Dividing by 18 for 19 blocks puts the first exactly at share 0 and the last at share 1.
    const share = index / 18;
    // The blocks climb 38 from end to end, and the sine lifts them 16 more in the middle. Halfway
    // that gives 386, 223, which lies on the bridge's upper curve (about 388, 223.5); reshape one
    // and the other must follow.
    const [x, y] = [236 + share * 300, 258 - share * 38 - Math.sin(share * Math.PI) * 16];
    blocks += `<path d="M${r(x)} ${r(y)}v-13l13-1.500v13z" fill="${index % 3 ? '#d9c3a0' : '#f0dcb6'}"/>`;
  }
  // The pale strip repeats the upper curve of the body, so the two paths have to be edited
  // together. The arches are part of the body's outline, which leaves them open to the water
  // behind.
  return (
    stone(
      'M220 262Q390 206 552 220V262Q548 236 516 236T478 276V300H420V282Q416 244 372 246T318 300H220Z',
      '#e6cfa6',
      '#a78f83 50%',
      '#5e5570',
    ) +
    stone('M220 262Q390 206 552 220V229Q390 216 220 274Z', '#fff0cc', '#d9bf98') +
    blocks
  );
}

export async function secondGrade(studio: Studio) {
  const luck = chance(5);
  let foam = '';
  for (let index = 0; index < 60; index++) {
    // Foam starts at 262, just under the sea's upper edge at 256. Marks that fall too far left are
    // covered by the near bank, which is painted later.
    const [x, y, long] = [luck(240, 700), luck(262, 292), luck(10, 36)];
    // Two shallow curves, out with a rise and back with a dip, close into a thin sliver of water.
    // The colour takes a fourth draw for each mark.
    foam += `<path d="M${r(x)} ${r(y)}q${r(long / 2)}-4 ${r(long)} 0q${r(-long / 2)} 2 ${r(-long)} 0z" fill="${luck() < 0.5 ? '#bfe6e6' : '#2e7a94'}"/>`;
  }
  const backdrop =
    sky('#1f6f9c 0%', '#5fb3c4 38%', '#cfeadb 62%', '#fff0c4 80%') +
    glow(262, 60, 250, '#ffe9a8', '#fffbe6') +
    cloud(400, 74, 190, '#fffaf0', '#9fc6d2', 3) +
    cloud(660, 40, 170, '#fffaf0', '#8fbacb', 6) +
    cloud(330, 128, 120, '#ffffff', '#b5d6d8', 9) +
    ridge(
      { ...hills, y: 160, swing: 26, seed: 21, step: 70 },
      linear(90, '#6fa5b5', '#b9d8cd 45%'),
    ) +
    ridge(
      { ...hills, y: 196, swing: 12, seed: 8, step: 50 },
      linear(90, '#5f9a86', '#8fb98a 40%'),
    ) +
    moved(
      588,
      222,
      castle(
        {
          light: '#f5e2bf',
          shade: '#8a80a0',
          roof: '#2f6f9a',
          roofShade: '#1f3f66',
          window: '#ffd77a',
        },
        'gold-400',
      ),
      0.98,
    ) +
    land('M470 232Q540 204 600 210T720 214V300H500Z', '#9dbb5c', '#3c7048 60%') +
    land('M-10 256H710V300H-10Z', '#4fa3b5', '#1f5f7d') +
    foam +
    land('M-10 246Q150 238 250 258L300 300H-10Z', '#8fb457', '#2a5a3c 80%') +
    leafy(268, 268, 56, '#2c5f3c', '#a5c25e', 7);
  // The bridge comes first: the bank then covers its right end, and the traveller stands in front
  // of the parapet blocks.
  const figures =
    bridge() +
    land('M506 300Q520 226 590 222T720 232V300Z', '#a9c45e', '#28573a 80%') +
    leafy(655, 262, 62, '#2c5f3c', '#a5c25e', 3) +
    cypress(690, 258, 74, '#24543a', '#8fb457') +
    moved(396, 232, traveller({ cloak: 'blue-600', grown: 0.9 }), 0.86);
  return groupBoard({
    scene: await staged(studio, backdrop, figures),
    grades: [{ digit: '2', sign: 'ª' }],
    enamel: 'blue-600',
    word: 'SÉRIE',
    seed: 5,
  });
}

/** The terrace on the highest tower: balustrade, telescope, and the land she came from below. */
function terrace() {
  const gold = (d: string) =>
    `<path d="${d}" fill="${linear(30, 'gold-200', 'gold-500', 'gold-600')}"/>`;
  const leg = (d: string) =>
    `<path d="${d}" stroke="${colour('wood-700')}" stroke-width="6" stroke-linecap="round"/>`;
  let posts = '';
  // Sets 16 posts, from 230 to 680. Each reaches from 262 up to 230, a little into both rails.
  for (let x = 230; x < 710; x += 30)
    posts += `<path d="M${x} 262q-7-12 0-20q-5-8 2-12h10q7 4 2 12q7 8 0 20z" fill="${linear(0, '#c3c4de', '#5d5a86', '#322f57')}"/>`;
  // The rails are drawn over the posts to hide their tops and feet. The telescope's tube has its
  // own group, turned by 28 degrees about its mount, so the tripod below stays upright.
  return (
    posts +
    `<path d="M210 222h500v11H210z" fill="${linear(90, '#dcdcf0', '#6c699a')}"/><path d="M210 260h500v40H210z" fill="${linear(90, '#8583b0', '#2c2950 70%')}"/>` +
    moved(
      592,
      268,
      leg('M0-66L-26 0M0-66L24 2M0-66V4') +
        moved(
          0,
          -70,
          gold('M-58-9H14V9H-58zM14-13H66V13H14z') +
            `<path d="M8-13h8v26H8zM-62-11h8v22h-8z" fill="${colour('gold-200')}"/>`,
          1,
          -28,
        ),
    )
  );
}

export async function thirdGrade(studio: Studio) {
  const luck = chance(31);
  let villages = '';
  for (let index = 0; index < 46; index++) {
    const [x, y] = [luck(250, 700), luck(192, 222)];
    // Radius and colour are drawn here, after x and y, so their order in the string matters too.
    // About seven lights in ten are gold.
    villages += `<circle cx="${r(x)}" cy="${r(y)}" r="${r(luck(0.9, 2))}" fill="${colour(luck() < 0.7 ? 'gold-300' : 'torch-400')}"/>`;
  }
  // the stars draw an open book
  const book = [
    [540, 72],
    [488, 50],
    [432, 62],
    [432, 130],
    [488, 118],
    [540, 140],
    [592, 118],
    [648, 130],
    [648, 62],
    [592, 50],
  ] as const;
  // Z closes the outline from the last star back to the first, and the extra stroke from 540, 72
  // down to 140 is the spine. It repeats the first and sixth stars as plain numbers and must move
  // with them.
  const path = `M${book.map((spot) => spot.join(' ')).join('L')}ZM540 72V140`;
  const constellation =
    `<path d="${path}" fill="#a9c4ee" fill-opacity=".2" stroke="#cfe0ff" stroke-width="2.2" stroke-opacity=".75"/>` +
    book
      .map(
        ([x, y]) =>
          glow(x, y, 15, 'blue-400', '#ffffff') + `<circle cx="${x}" cy="${y}" r="4" fill="#fff"/>`,
      )
      .join('');
  // The stars are kept to the top 170, above the first ridge at 184, and the village lights come
  // last because they lie on the dark land.
  const backdrop =
    sky('#0d1434 0%', '#23306a 40%', '#5a4a8c 68%', '#b0719a 84%') +
    land('M240 130Q430 0 700 20V-10H380Q250 40 200 120Z', '#4a5aa8 0% .5', '#6a5aa8 100% .2') +
    stars(scene.width, 170, 90, 4) +
    glow(296, 66, 190, 'blue-400', '#eaf2ff') +
    `<circle cx="296" cy="66" r="31" fill="#fffbe6"/><circle cx="286" cy="58" r="6" fill="#e2ddc4"/><circle cx="305" cy="74" r="8" fill="#e2ddc4"/><circle cx="304" cy="53" r="4" fill="#e2ddc4"/>` +
    constellation +
    ridge({ ...hills, y: 184, swing: 14, seed: 4 }, linear(90, '#4d4a86', '#34376e 40%')) +
    ridge(
      { ...hills, y: 200, swing: 7, seed: 12, step: 80 },
      linear(90, '#2d3a68', '#182448 60%'),
    ) +
    villages;
  const figures =
    terrace() +
    moved(400, 284, traveller({ cloak: 'wax-500', grown: 1.04, light: '#c9d8ff' }), 0.98);
  return groupBoard({
    scene: await staged(studio, backdrop, figures),
    grades: [{ digit: '3', sign: 'ª' }],
    enamel: 'wax-500',
    word: 'SÉRIE',
    seed: 9,
  });
}
