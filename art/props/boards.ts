// Carved boards, shields and ribbons: whatever carries a name or a number.
import { blurred, gilt, modelled, relief } from '../toolkit/light.ts';
import { oak } from '../toolkit/materials.ts';
import { colour, mix } from '../toolkit/palette.ts';
import { clipTo, define, linear, moved, r, radial } from '../toolkit/svg.ts';

/**
 * Writes `paint` as it is, so that gradients and patterns can be passed; a palette name has to go
 * through `colour` before it comes here.
 */
const shape = (d: string, paint: string, more = '') => `<path d="${d}" fill="${paint}" ${more}/>`;

/** A board whose corners are cut out by quarter circles. */
const cartouche = (x: number, y: number, w: number, h: number, cut: number) =>
  `M${r(x + cut)} ${r(y)}h${r(w - 2 * cut)}a${r(cut)} ${r(cut)} 0 0 0 ${r(cut)} ${r(cut)}v${r(h - 2 * cut)}a${r(cut)} ${r(cut)} 0 0 0 -${r(cut)} ${r(cut)}h-${r(w - 2 * cut)}a${r(cut)} ${r(cut)} 0 0 0 -${r(cut)} -${r(cut)}v-${r(h - 2 * cut)}a${r(cut)} ${r(cut)} 0 0 0 ${r(cut)} -${r(cut)}z`;

/** A niche with a pointed top, wide and round like a window. */
const archway = (x: number, y: number, w: number, h: number) => {
  // The height at which the straight sides end depends on the width alone: a niche 400 wide has
  // its point in the upper 248. It must therefore be taller than 0.62 of its width, or the sides
  // would turn back on themselves.
  const spring = w * 0.62;
  return `M${r(x)} ${r(y + h)}V${r(y + spring)}Q${r(x + w * 0.02)} ${r(y + w * 0.16)} ${r(x + w / 2)} ${r(y)}Q${r(x + w * 0.98)} ${r(y + w * 0.16)} ${r(x + w)} ${r(y + spring)}V${r(y + h)}z`;
};

/**
 * The box is the outside of the wood. `framed` neither moves nor scales the picture, so the caller
 * has to place it behind the opening, which begins one `beam` further in.
 */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Thickness of the wood. */
  beam?: number;
  /**
   * Radius of the cut corners, 0.8 of it for the inner edge. An arched frame has no such corners,
   * yet the value still widens its upright planks.
   */
  cut?: number;
  arched?: boolean;
  seed?: number;
}

const stud = (x: number, y: number, size = 7) => `<circle cx="${r(x)}" cy="${r(y)}" r="${size}"/>`;

/** A picture in an oak frame with gold fillets and studded corners. */
export function framed(
  { x, y, width, height, beam = 26, cut = 26, arched = false, seed = 1 }: Frame,
  picture: string,
) {
  // `archway` takes four values and simply ignores the `cut` that is passed to both.
  const outline = arched ? archway : cartouche;
  const outer = outline(x, y, width, height, cut);
  const inner = outline(x + beam, y + beam, width - 2 * beam, height - 2 * beam, cut * 0.8);
  // Both outlines form one path, and `evenodd` drops what lies inside the two of them, which
  // leaves just the wood. They run in the same direction, so without that rule the opening would
  // be filled too and the beams would hide the picture.
  const ring = define('clipPath', '', `<path clip-rule="evenodd" d="${outer}${inner}"/>`);
  // A plank is as wide as beam and cut together, 52 by default, because the wood reaches that much
  // further inward at a cut corner: 26 + 0.8 × 26 = 46.8. `at` shifts the seed so that the beams
  // differ in grain.
  const plank = (length: number, at: number) =>
    oak({ width: length, height: beam + cut, seed: seed + at, tone: 'wood-500' });
  // Uprights are lying planks turned by 90 degrees, which swings them to the left of their anchor.
  // In `groupBoard` the left one is anchored at 36 + 52 = 88 and covers 36 to 88. The arched form
  // first gets a field of planks behind its curved top.
  const beams =
    (arched
      ? moved(x, y, oak({ width, height: width / 2, planks: 4, seed, tone: 'wood-500' }))
      : '') +
    moved(x + beam + cut, y, plank(height, 1), 1, 90) +
    moved(x + width, y, plank(height, 2), 1, 90) +
    moved(x, y, oak({ width, height: beam, seed: seed + 3, tone: 'wood-500' })) +
    moved(x, y + height - beam, oak({ width, height: beam, seed: seed + 4, tone: 'wood-500' }));
  const fillet = (d: string, wide: number) =>
    `<path d="${d}" fill="none" stroke="#000" stroke-width="${wide}"/>`;
  // Studs sit on the middle line of the beam. For the frame in `groupBoard` that gives 49 and 767
  // across and 47 and 351 down; the cut moves the four studs inward to 75 and 741. An arch has no
  // upper corners and gets two studs at the foot.
  const [left, right] = [x + beam * 0.5, x + width - beam * 0.5];
  const [top, foot] = [y + beam * 0.5, y + height - beam * 0.5];
  const studs = arched
    ? [stud(left, foot, beam * 0.27), stud(right, foot, beam * 0.27)]
    : [left + cut, right - cut].flatMap((u) => [
        stud(u, top, beam * 0.27),
        stud(u, foot, beam * 0.27),
      ]);
  // The shadow shares the picture's clip, so just the inner half of its wide stroke falls on the
  // scene. The fillets come after the wood because they cover its cut edges, and the studs lie on
  // top.
  return (
    `<g ${clipTo(`<path d="${inner}"/>`)}>${picture}` +
    // the frame's shadow on the picture
    `<path d="${inner}" fill="none" stroke="${colour('wood-950')}" stroke-width="22" stroke-opacity=".5" ${blurred(7)} transform="translate(3 5)"/></g>` +
    `<g ${modelled({ depth: 6 })}><g clip-path="${ring}">${beams}</g></g>` +
    `<g ${relief({ depth: 1.6, contour: 1.6, lift: 2 })}>${fillet(outer, 6)}${fillet(inner, 5)}</g>` +
    `<g ${relief({ depth: 2.2, contour: 1.4, lift: 2 })}>${studs.join('')}</g>`
  );
}

/** A heater shield of the given width, its top middle at 0,0; its height is 1.2 times its width. */
const heater = (width: number) => {
  // Gives a share of the width, rounded. The path puts minus signs in front of these numbers, so
  // the width has to be positive. For a width of 100 the upper corners lie at -50 and 50 and the
  // tip at 120.
  const w = (share: number) => r(width * share);
  return `M0 ${w(0.02)}Q-${w(0.2)} ${w(0.06)}-${w(0.5)} 0Q-${w(0.46)} ${w(0.12)}-${w(0.49)} ${w(0.3)}C-${w(0.52)} ${w(0.72)}-${w(0.3)} ${w(1)} 0 ${w(1.2)}C${w(0.3)} ${w(1)} ${w(0.52)} ${w(0.72)} ${w(0.49)} ${w(0.3)}Q${w(0.46)} ${w(0.12)} ${w(0.5)} 0Q${w(0.2)} ${w(0.06)} 0 ${w(0.02)}z`;
};

/** An enamelled shield with a gilded rim, and what it carries. */
export function shield(
  x: number,
  y: number,
  width: number,
  enamel: string,
  charge: string,
): string {
  // The rim takes 0.055 of the width on either side, so the enamel is the same outline scaled to
  // 0.89 whatever the size. At a width of 290 the rim is about 16 wide, and the enamel is moved
  // down by 15.2 to leave gold along the top as well.
  const rim = width * 0.055;
  const d = heater(width);
  // A tile draws just its upper and left edge; the neighbouring tiles close the square, and the
  // turn by 45 degrees makes diamonds of them.
  const lattice = define(
    'pattern',
    `width="${r(width * 0.13)}" height="${r(width * 0.13)}" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"`,
    `<path d="M0 0H${r(width * 0.13)}M0 0V${r(width * 0.13)}" stroke="${colour('gold-300')}" stroke-width="1.6" stroke-opacity=".3"/><circle r="3" fill="${colour('gold-300')}" fill-opacity=".4"/>`,
  );
  // The charge stands outside the scaled group and measures from the shield's top middle at full
  // size. `enamel` must be a single colour, since a place is appended to it for the gradient.
  return moved(
    x,
    y,
    `<g ${relief({ depth: rim * 0.32, contour: 2.4, lift: 8 })}>${shape(d, '#000')}</g>` +
      `<g transform="translate(0 ${r(rim * 0.95)}) scale(${r(1 - (2 * rim) / width)})"><g ${clipTo(`<path d="${d}"/>`)}>` +
      shape(
        d,
        radial(
          0.32,
          0.22,
          0.95,
          mix(enamel, 'torch-200', 0.38),
          `${enamel} 42%`,
          mix(enamel, 'wood-950', 0.72),
        ),
      ) +
      shape(d, lattice) +
      `<path d="${d}" fill="none" stroke="${colour('wood-950')}" stroke-width="${r(rim * 1.5)}" stroke-opacity=".55" ${blurred(rim * 0.5)} transform="translate(2 4)"/>` +
      `</g></g>${charge}`,
  );
}

/**
 * Only the size is needed; `gilded` derives the rest. Size 100 gives depth 2, contour 1.4 and lift
 * 2.5. At size 40 contour and lift would shrink to 0.56 and 1, so their lower limits of 1 and 1.5
 * take over and keep small letters readable.
 */
export interface Lettering {
  size: number;
  depth?: number;
  family?: string;
  spacing?: number;
  metal?: string[];
}

/** Gilded letters in relief, centred on x. */
export const gilded = (
  text: string,
  x: number,
  y: number,
  { size, depth = size * 0.02, family = 'Cinzel', spacing = 0, metal = gilt }: Lettering,
) =>
  `<g ${relief({ depth, contour: Math.max(1, size * 0.014), lift: Math.max(1.5, size * 0.025), metal })}><text x="${r(x)}" y="${r(y)}" font-family="${family}" font-weight="900" font-size="${r(size)}" letter-spacing="${spacing}" text-anchor="middle">${text}</text></g>`;

/** A gilded number with its raised ordinal sign, `º` or `ª`, centred on x. */
export function ordinal(digit: string, sign: 'º' | 'ª', x: number, y: number, size: number) {
  const letter = sign === 'ª' ? 'a' : 'o';
  // The sign is built from a small letter and a bar instead of the character itself. At size 100
  // the letter's baseline is 36 above the digit's, and the bar runs from x + 13 to x + 41, centred
  // under the letter at x + 27. The digit moves 13 to the left to balance the pair.
  const [high, small] = [y - size * 0.36, size * 0.44];
  return (
    gilded(digit, x - size * 0.13, y, { size }) +
    `<g ${relief({ depth: size * 0.011, contour: size * 0.014, lift: size * 0.022 })}>` +
    `<text x="${r(x + size * 0.27)}" y="${r(high)}" font-family="IM Fell English" font-size="${r(small * 1.25)}" text-anchor="middle" stroke="#000" stroke-width="${r(size * 0.018)}">${letter}</text>` +
    `<path d="M${r(x + size * 0.13)} ${r(high + size * 0.055)}h${r(size * 0.28)}v${r(size * 0.045)}h-${r(size * 0.28)}z"/></g>`
  );
}

/** A ribbon with folded ends, its middle at 0,0; carries dark letters. */
export function ribbon(
  x: number,
  y: number,
  width: number,
  cloth: string,
  text: string,
  size: number,
) {
  const [w, h] = [width / 2, size * 0.86];
  const [lit, dark] = [mix(cloth, 'torch-200', 0.3), mix(cloth, 'wood-950', 0.55)];
  // Drawn for the right side and mirrored by a `side` of -1. It starts 26 inside the band's edge,
  // so the band, painted later, hides the join; the dark triangle is the fold.
  const end = (side: number) =>
    `<g transform="scale(${side} 1)">${shape(`M${r(w - 26)} ${r(-h + 14)}L${r(w + 30)} ${r(-h + 10)}L${r(w + 14)} ${r(14)}L${r(w + 34)} ${r(h + 16)}L${r(w - 26)} ${r(h + 14)}z`, colour(cloth))}${shape(`M${r(w - 26)} ${r(h + 14)}L${r(w)} ${r(h)}V${r(h - 8)}H${r(w - 26)}z`, dark)}</g>`;
  // The band's edges sag by 6 in the middle, half of their control point's 12, and the text is
  // lowered by the same 6. The letters are light with a dark outline, and `paint-order` puts the
  // outline beneath the fill so that it does not thin them.
  return moved(
    x,
    y,
    `<g ${modelled({ depth: 4 })}>${end(-1)}${end(1)}</g>` +
      `<g ${modelled({ depth: 4 })}>${shape(`M${r(-w)} ${r(-h)}Q0 ${r(-h + 12)} ${r(w)} ${r(-h)}V${r(h)}Q0 ${r(h + 12)} ${r(-w)} ${r(h)}z`, linear(0, dark, `${cloth} 14%`, `${lit} 42%`, `${cloth} 80%`, dark))}</g>` +
      `<text y="${r(size * 0.36 + 6)}" font-family="Cinzel" font-weight="900" font-size="${size}" letter-spacing="${r(size * 0.08)}" text-anchor="middle" fill="${colour('parchment-50')}" stroke="${colour('wood-950')}" stroke-opacity=".6" stroke-width="${r(size * 0.1)}" paint-order="stroke">${text}</text>`,
  );
}

export interface GroupBoard {
  /** The picture behind the frame, 700 × 290. */
  scene: string;
  grades: { digit: string; sign: 'º' | 'ª' }[];
  enamel: string;
  word: string;
  seed?: number;
}

/** The door to a class group's shelf: its grades on shields before a framed scene. */
export function groupBoard({ scene, grades, enamel, word, seed = 1 }: GroupBoard) {
  const pair = grades.length > 1;
  const width = pair ? 212 : 290;
  const middle = pair ? 214 : 172;
  const shields = grades.map(({ digit, sign }, index) => {
    // Spreads the shields evenly about `middle`. Two of them, 212 wide, stand 200 apart at 114 and
    // 314 and so overlap by 12; a single one stays at 172. The layout holds one or two grades:
    // with three, the first would be centred at 14 and cut off by the drawing's edge.
    const x = middle + (index - (grades.length - 1) / 2) * (width - 12);
    return shield(
      x,
      pair ? 22 : 6,
      width,
      enamel,
      ordinal(digit, sign, width * 0.02, width * 0.77, width * 0.83),
    );
  });
  // The opening of the frame runs from 62 to 754 and from 60 to 338. A scene of 700 × 290 placed
  // at 58, 58 reaches 758 and 348, so it passes under the wood on all sides. Shields and ribbon
  // follow the frame because they hang over it.
  return {
    width: 800,
    height: 400,
    body:
      framed({ x: 36, y: 34, width: 744, height: 330, seed }, moved(58, 58, scene)) +
      shields.join('') +
      ribbon(middle, 318, pair ? 300 : 210, 'wax-500', word, 44),
  };
}
