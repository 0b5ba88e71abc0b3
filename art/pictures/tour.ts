// More windows into the library's life, for the downloads page and the invitation to install.
import { gilded, ribbon, shield } from '../props/boards.ts';
import { inkwell, waxSeal } from '../props/books.ts';
import { emblems } from '../props/emblems.ts';
import { flames } from '../props/flames.ts';
import { hall, type HallView } from '../props/hall.ts';
import { glow } from '../props/nature.ts';
import { student } from '../props/people.ts';
import { line, shape, sparks, wizard } from '../props/wizard.ts';
import { modelled } from '../toolkit/light.ts';
import { parchment } from '../toolkit/materials.ts';
import { colour } from '../toolkit/palette.ts';
import type { Studio } from '../toolkit/studio.ts';
import { clipTo, linear, moved } from '../toolkit/svg.ts';
import { niche, size } from './niches.ts';

/** A figure in the dimmed hall, seen from a little to the side. */
function inHall(studio: Studio, x: number, figure: string) {
  // Callers vary only the camera's x; hall and flames must share this view to stay aligned.
  const view: HallView = {
    ...size,
    camera: { x, y: 3, z: 3, lens: 560, centre: { x: 240, y: 330 } },
  };
  // The dark sheet lies over the hall but under the flames, which arrive as light.
  return niche(
    studio,
    hall(view) + `<rect width="480" height="640" fill="${colour('wood-900')}" fill-opacity=".35"/>`,
    flames(view) + glow(240, 280, 260, 'torch-400', 'torch-200'),
    figure,
  );
}

/**
 * Gives the pieces it wraps the same depth and shading.
 */
const solid = (body: string) => `<g ${modelled({ depth: 5, darkness: 0.4 })}>${body}</g>`;

/**
 * The paint is written out unchanged, so a palette name must first pass through colour or linear.
 */
const box = (x: number, y: number, width: number, height: number, round: number, paint: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${paint}"/>`;

/**
 * The rounded box serves only as the clip that trims the parchment's corners.
 */
const sheet = (width: number, height: number, seed: number) =>
  `<g ${clipTo(box(0, 0, width, height, 6, '#000'))}>${parchment({ width, height, seed })}</g>`;

/** The wizard, and a phone that holds the guild's book. */
export function pocketLibrary(studio: Studio) {
  // Drawn about its own centre, so the tilt given below turns it in place.
  const phone =
    solid(box(-62, -112, 124, 224, 18, colour('wood-950'))) +
    box(-53, -98, 106, 192, 9, linear(90, 'green-400', 'green-600')) +
    moved(0, -18, shape(emblems.guild, 'gold-200'), 0.6) +
    line('M0 34V72M-16 57L0 73L16 57', 'parchment-50', 8);
  // The sparks repeat the wizard's position and scale to stay with him, but remain outside the
  // shading. The glow comes before the phone and shines from behind it.
  return inHall(
    studio,
    -1,
    solid(moved(218, 560, wizard('merry'), 1.3)) +
      moved(218, 560, sparks(), 1.3) +
      glow(340, 490, 150, 'gold-300', 'gold-200') +
      moved(344, 496, phone, 0.9, 9),
  );
}

export function noticesOfTheDay(studio: Studio) {
  // The seed varies the parchment; the written lines and the seal, centred at 65 of 130, are the
  // same on each note.
  const note = (seed: number) =>
    solid(sheet(130, 150, seed)) +
    line('M20 50h90M20 74h78M20 98h88M20 122h50', 'ink-700', 6) +
    moved(65, 12, waxSeal(), 0.36);
  // The table's top at 480 hides the wizard's lower part, down to his origin at 500. The notes
  // come last and lie in front.
  return inHall(
    studio,
    0.6,
    solid(moved(240, 500, wizard('urgent'), 1.15)) +
      solid(box(30, 480, 420, 150, 4, linear(90, 'wood-500', 'wood-700'))) +
      moved(56, 458, note(2), 0.9, -7) +
      moved(182, 466, note(5), 0.9, 2) +
      moved(312, 446, note(8), 0.9, 8),
  );
}

export function winners(studio: Studio) {
  // The student's origin is the top of the block, which runs down to the picture's edge: a top of
  // 380 gives a height of 260.
  const step = (x: number, top: number, place: string, cloak: string) =>
    solid(moved(x, top, student(cloak), 0.6)) +
    solid(box(x - 68, top, 136, 640 - top, 5, linear(90, 'wood-500', 'wood-800'))) +
    solid(box(x - 72, top - 4, 144, 14, 4, colour('gold-500'))) +
    gilded(place, x, top + 88, { size: 88 });
  // Neighbouring blocks overlap by 4, so the first place, drawn last, stands in front.
  return inHall(
    studio,
    0,
    step(108, 450, '2', 'blue-600') +
      step(372, 486, '3', 'wax-500') +
      step(240, 380, '1', 'green-600'),
  );
}

/** A student's deeds, as bars that grow. */
export function recordSheet(studio: Studio) {
  // Each bar starts 40 higher and is 40 taller than the one before, so all four end at y 310: 250
  // + 60 for the first, 130 + 180 for the last.
  const bars = ['blue-600', 'wax-500', 'gold-500', 'green-600']
    .map((paint, index) =>
      solid(box(38 + index * 58, 250 - index * 40, 42, 60 + index * 40, 5, colour(paint))),
    )
    .join('');
  // Sheet, bars and base line share one transform and tilt together. The line at 314 is 6 thick,
  // so its upper edge at 311 lies just under the bars.
  return inHall(
    studio,
    -1.4,
    moved(92, 220, solid(sheet(296, 350, 3)) + bars + line('M24 314H272', 'ink-700', 6), 1, -2) +
      shield(236, 150, 130, 'green-600', moved(0, 80, shape(emblems.guild, 'gold-300'), 0.55)) +
      solid(moved(392, 604, inkwell(), 0.9)),
  );
}

/**
 * Nothing here passes through the brush, so no studio is needed; being async, it still returns a
 * promise like the windows above.
 */
export const downloadRibbon = async () => ({
  width: 600,
  height: 160,
  body: ribbon(300, 66, 510, 'green-600', 'BAIXAR O APP', 52),
});
