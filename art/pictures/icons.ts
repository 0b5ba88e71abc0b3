// The application's icons: the guild's book under its star, and the wizard's medallion.
import { emblems } from '../props/emblems.ts';
import { glow } from '../props/nature.ts';
import { wizard } from '../props/wizard.ts';
import { blurred, modelled, relief } from '../toolkit/light.ts';
import { colour } from '../toolkit/palette.ts';
import type { Studio } from '../toolkit/studio.ts';
import { clipTo, moved, radial } from '../toolkit/svg.ts';

const size = { width: 512, height: 512 };

const night = radial(0.5, 0.42, 0.75, '#3c6ab0', '#1f3a72 45%', '#0d1734');

/** Night-blue vault with rays behind the book; fills the whole square. */
const ground = () => {
  const rays = Array.from(
    { length: 12 },
    (_, index) => `<path d="M0 0L-26-420H26z" transform="rotate(${index * 30 + 15})"/>`,
  ).join('');
  return (
    `<path d="M0 0h512v512H0z" fill="${night}"/>` +
    `<g transform="translate(256 236)" fill="${colour('gold-300')}" fill-opacity=".1" ${blurred(3)}>${rays}</g>` +
    glow(256, 250, 230, 'gold-400', 'gold-200')
  );
};

const sign = (scale: number) =>
  `<g ${relief({ depth: 4.5, contour: 4, lift: 9 })}><path transform="translate(256 ${256 + 18 * scale}) scale(${scale})" d="${emblems.guild}"/></g>`;

/** On a home screen: a gilded plate with round corners. */
export const plate = async () => ({
  ...size,
  body:
    `<g ${clipTo('<rect x="10" y="10" width="492" height="492" rx="108"/>')}>${ground()}</g>` +
    `<g ${relief({ depth: 4, contour: 2, lift: 2 })}><rect x="20" y="20" width="472" height="472" rx="98" fill="none" stroke="#000" stroke-width="20"/></g>` +
    sign(2.45),
});

/** For systems that cut their own shape: the sign keeps to the middle. */
export const maskable = async () => ({ ...size, body: ground() + sign(2.05) });

export const medallion = async (studio: Studio) => {
  const figure = `<g ${modelled({ depth: 5, darkness: 0.45 })}>${moved(250, 470, wizard('kind'), 1.28)}</g>`;
  const painted = await studio.brush(
    {
      ...size,
      body: `<path d="M0 0h512v512H0z" fill="${night}"/>${glow(190, 170, 300, 'gold-400', 'gold-200')}${figure}`,
    },
    { radii: [10, 5, 2.5, 1.3, 0.8], tolerance: 20, play: 0.4 },
  );
  return {
    ...size,
    body:
      `<g ${clipTo('<circle cx="256" cy="256" r="236"/>')}>${painted}</g>` +
      `<g ${relief({ depth: 4, contour: 2, lift: 3 })}><circle cx="256" cy="256" r="234" fill="none" stroke="#000" stroke-width="24"/></g>`,
  };
};

/** For a browser's tab: flat, so that it is clear at 16 pixels. */
export const favicon = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 200 200"><rect x="-96" y="-96" width="192" height="192" rx="42" fill="#1f3a72" stroke="${colour('gold-500')}" stroke-width="8"/><path transform="translate(0 14)" fill="${colour('gold-300')}" d="${emblems.guild}"/></svg>`;
