// Three windows into the library's life: the way in, the student herself, and the stranger.
import { framed } from '../props/boards.ts';
import { castle } from '../props/castle.ts';
import { flames, vignette } from '../props/flames.ts';
import { gate } from '../props/gate.ts';
import { hall, type HallView } from '../props/hall.ts';
import { cloud, cypress, glow, grass, ridge, stars } from '../props/nature.ts';
import { student, traveller } from '../props/people.ts';
import { modelled } from '../toolkit/light.ts';
import { colour } from '../toolkit/palette.ts';
import type { Studio } from '../toolkit/studio.ts';
import { linear, moved } from '../toolkit/svg.ts';

/**
 * Composes three arched pictures, 480 by 640, as SVG text. A picture has three layers: niche sends
 * the backdrop and the figure through the studio's brush, lays the light between them unbrushed
 * and puts a frame around the whole. The three exported windows only choose those layers. Where
 * the hall is shown, one view with one camera goes to the hall and its flames, so that they line
 * up.
 */
export const size = { width: 480, height: 640 };
const fine = { radii: [10, 5, 2.5, 1.3, 0.8], tolerance: 20, play: 0.4 };

/**
 * The two brush passes run one after the other, backdrop first. The figure gets the settings of
 * fine; the backdrop is left to the brush's own defaults.
 */
export const niche = async (studio: Studio, backdrop: string, light: string, figure: string) => ({
  ...size,
  body: framed(
    { x: 14, y: 12, width: 452, height: 616, beam: 26, arched: true, seed: 4 },
    (await studio.brush({ ...size, body: backdrop })) +
      light +
      (await studio.brush({ ...size, body: figure }, fine)),
  ),
});

/** The gate stands ajar, and somebody has come. */
export function wayIn(studio: Studio) {
  const view: HallView = {
    ...size,
    camera: { x: 0, y: 2.2, z: -14, lens: 620, centre: { x: 240, y: 410 } },
  };
  // The light on the floor widens from 68 at y 520 to 320 at the bottom edge, while its opacity
  // falls from .6 to nothing.
  const light =
    glow(240, 380, 250, 'torch-400', '#fff1c4') +
    `<path d="M206 520L274 520L400 640H80Z" fill="${linear(90, '#ffdf9c 0% .6', '#ffdf9c 100% 0')}"/>`;
  return niche(
    studio,
    hall(view) + flames(view) + gate(view, 0.42) + vignette(size.width, size.height, 0.5),
    light,
    moved(236, 596, traveller({ cloak: 'green-600', grown: 0.84 }), 0.95),
  );
}

export function profile(studio: Studio) {
  const view: HallView = {
    ...size,
    camera: { x: 1.2, y: 3, z: 3, lens: 560, centre: { x: 240, y: 330 } },
  };
  // The dark sheet dims the hall alone: the flames are handed over as light and so lie above it,
  // unbrushed. In wayIn they belong to the backdrop.
  return niche(
    studio,
    hall(view) + `<rect width="480" height="640" fill="${colour('wood-900')}" fill-opacity=".35"/>`,
    flames(view) + glow(150, 200, 260, 'torch-400', 'torch-200'),
    `<g ${modelled({ depth: 5, darkness: 0.4 })}>${moved(240, 590, student('green-600'), 1.5)}</g>`,
  );
}

/** A traveller who is only passing looks over to the lit castle. */
export function stranger(studio: Studio) {
  const land = { width: size.width, foot: 660 };
  // Order is depth here, from the sky down to the grass in front. The moon becomes a crescent
  // because a darker disc of radius 24, shifted 12 right and 8 up, covers most of the pale one of
  // radius 26.
  const backdrop =
    `<rect width="480" height="640" fill="${linear(90, '#101a40 0%', '#34407c 34%', '#8a5f8c 56%', '#e08a6a 70%')}"/>` +
    stars(480, 260, 60, 3) +
    glow(350, 120, 120, 'blue-400', '#eaf2ff') +
    `<circle cx="350" cy="120" r="26" fill="#fffbe6"/><circle cx="362" cy="112" r="24" fill="#3a477f"/>` +
    cloud(130, 250, 200, '#c9809a', '#5a4a86', 4) +
    ridge({ ...land, y: 400, swing: 18, seed: 6 }, linear(90, '#6a5488', '#a8688a 30%')) +
    moved(
      318,
      416,
      castle({
        light: '#8a6a8c',
        shade: '#43386a',
        roof: '#5a3560',
        roofShade: '#2f2450',
        window: '#ffe08a',
      }),
      0.9,
    ) +
    ridge({ ...land, y: 430, swing: 10, seed: 9, step: 90 }, linear(90, '#4a5a78', '#22324f 40%')) +
    `<path d="M312 424C318 450 360 462 330 490S220 530 250 660H60C120 560 280 500 292 474S300 440 304 424Z" fill="${linear(90, '#f0b088', '#8a6480 50%', '#4a3c60')}"/>` +
    [70, 104, 416, 446]
      .map((x, index) => cypress(x, 470 + index * 4, 90 - index * 6, '#16243f', '#3f5474'))
      .join('') +
    grass({ x: 240, y: 640 }, { x: 480, y: 560 }, 90, 40, '#101c30', '#4f6480', 6);
  return niche(
    studio,
    backdrop,
    '',
    moved(
      168,
      604,
      traveller({ cloak: '#6b6478', grown: 1.08, light: '#ffd0a0', hat: true }),
      1.32,
    ),
  );
}
