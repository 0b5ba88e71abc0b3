// The signs that hang over the landing, one for each school.
import { framed, gilded, shield } from '../props/boards.ts';
import { chain } from '../props/books.ts';
import { emblems, type Emblem } from '../props/emblems.ts';
import { ironwork, relief } from '../toolkit/light.ts';
import { oak } from '../toolkit/materials.ts';
import { mirrored, moved, radial } from '../toolkit/svg.ts';

/** An ear of wheat, its stalk's end at 0,0, leaning to the right. */
const wheat = () => {
  // One grain, drawn upright from its foot at 0,0; the transforms below place and tilt it.
  const grain = 'M0 0q-9-10-2-24q11 10 2 24z';
  let ear = '<path d="M0 0Q30-8 92-30l1 4Q34-2 1 5z"/>';
  // Six pairs climb along the stalk from 44,-13 to 99,-35. The tilts of 38 and 104 degrees put one
  // grain on either side, and the single grain at the tip takes 72, about halfway between.
  for (let i = 0; i < 6; i++) {
    const [x, y] = [44 + i * 11, -13 - i * 4.4];
    ear += `<path d="${grain}" transform="translate(${x} ${y}) rotate(38)"/><path d="${grain}" transform="translate(${x} ${y + 3}) rotate(104)"/>`;
  }
  return `${ear}<path d="${grain}" transform="translate(108 -37) rotate(72)"/>`;
};

/**
 * Each t mirrors the curve before it, so crest and trough alternate. The lower row has four arcs,
 * 136 wide; the upper starts 22 further right, 24 higher, and has three.
 */
const waves = () =>
  [0, 1]
    .map(
      (row) =>
        `<path d="M${row * 22} ${row * -24}q17-17 34 0t34 0t34 0${row ? '' : 't34 0'}" fill="none" stroke="#000" stroke-width="8" stroke-linecap="round"/>`,
    )
    .join('');

/**
 * Leaving out above removes the small upper line and also shifts the ornament and the name up a
 * little.
 */
interface Sign {
  above?: string;
  name: string;
  size: number;
  emblem: Emblem;
  enamel: string;
  /** What fills the places beside the shield. */
  ornament: string;
  seed: number;
}

/**
 * Returns a function that draws when called; the ornament is already finished text by then.
 */
const plaque =
  ({ above, name, size, emblem, enamel, ornament, seed }: Sign) =>
  async () => {
    const [width, height] = [1000, 450];
    // The panel starts at 40,130, inside the frame's outer edge at 30,122, so the beam of 28
    // overlaps its rim.
    const panel =
      moved(40, 130, oak({ width: 920, height: 300, planks: 3, seed, tone: 'wood-700' })) +
      `<path d="M40 130h920v300H40z" fill="${radial(0.4, 0.2, 0.8, 'torch-400 0% .28', 'wood-950 100% .5')}"/>`;
    // Only the left ornament is placed; its twin is mirrored about x 500, the middle of the sign.
    const left = moved(148, above ? 246 : 238, ornament);
    // The chains come first and end at y 136, below the frame's top at 122, so the frame hides
    // their last links.
    return {
      width,
      height,
      body:
        chain([214, 6], [214, 136], ironwork) +
        chain([786, 6], [786, 136], ironwork) +
        framed({ x: 30, y: 122, width: 940, height: 316, beam: 28, cut: 30, seed }, panel) +
        `<g ${relief({ depth: 2, contour: 1.4, lift: 3 })}>${left}${mirrored(500, left)}</g>` +
        shield(
          500,
          6,
          168,
          enamel,
          `<g ${relief({ depth: 1.8, contour: 1.4, lift: 3 })}><path transform="translate(0 96) scale(.74)" d="${emblems[emblem]}"/></g>`,
        ) +
        (above ? gilded(above, 500, 262, { size: 46, spacing: 5 }) : '') +
        gilded(name, 500, above ? 372 : 366, { size, spacing: 2 }),
    };
  };

export const ruralSchool = plaque({
  above: 'E.E. RURAL',
  name: 'PE. DORNAVEL',
  size: 104,
  emblem: 'guild',
  enamel: 'green-600',
  ornament: wheat(),
  seed: 3,
});

export const riverSchool = plaque({
  name: 'SORANDEL 2',
  size: 114,
  emblem: 'swallow',
  enamel: 'blue-600',
  ornament: waves(),
  seed: 8,
});
