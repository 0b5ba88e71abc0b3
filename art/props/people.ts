// The student of the pictures, seen from behind: anyone may be her. Stands on the point 0,0.
import { colour, mix } from '../toolkit/palette.ts';
import { linear, moved } from '../toolkit/svg.ts';
import { glow } from './nature.ts';

const shape = (d: string, paint: string) => `<path d="${d}" fill="${colour(paint)}"/>`;
const line = (d: string, name: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour(name)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const rolledScroll = (x: number, y: number, long: number, turn: number) =>
  moved(
    x,
    y,
    `<rect x="-5" y="${-long}" width="10" height="${long}" fill="${linear(0, 'parchment-50', 'parchment-200', 'parchment-400')}"/>` +
      `<ellipse cy="${-long}" rx="5" ry="2.4" fill="${colour('parchment-50')}"/><ellipse cy="${-long}" rx="2.2" ry="1" fill="${colour('parchment-400')}"/>`,
    1,
    turn,
  );

export interface Traveller {
  cloak: string;
  /** Height of the body: 0.7 a child, 1 nearly grown. */
  grown?: number;
  /** Colour of the light that falls from the left. */
  light?: string;
  lantern?: boolean;
}

/** About 200 high with the staff when grown. */
export function traveller({ cloak, grown = 1, light = 'torch-200', lantern = true }: Traveller) {
  const lit = mix(cloak, light, 0.62);
  const dark = mix(cloak, 'wood-950', 0.58);
  const fold = mix(cloak, 'wood-950', 0.32);
  const staff =
    line('M45 2L40-178', 'wood-800', 5.5) +
    line('M43.500 0L38.500-178', mix('wood-500', light, 0.5), 2) +
    (lantern
      ? line('M40-176q14-14 23 2', 'wood-800', 4) +
        moved(
          62,
          -172,
          glow(0, 13, 62, 'torch-400', '#fff1c4') +
            shape('M-8 4h16l2 18h-20z', '#fff6d8') +
            line('M-9 4h18M-11 22h22M0 0v4', 'wood-900', 3),
        ) +
        shape('M27-92q10-8 20-2l0 9q-10 5-20 3z', lit)
      : '');
  const body =
    shape('M-17-34h14l1 31q-3 6-19 4q-2-5 3-9zM4-34h14l2 27q6 3 5 8q-16 3-20-3z', 'wood-900') +
    shape(
      'M-18-138C-32-108-44-66-46-28Q-35-18-26-27T-8-23T10-27T28-21T52-34C46-70 34-112 19-138z',
      cloak,
    ) +
    shape('M6-138C16-104 20-66 16-25Q22-20 28-21T52-34C46-70 34-112 19-138z', dark) +
    shape('M-18-138C-32-108-44-66-46-28Q-40-22-34-24C-31-66-20-108-8-136z', lit) +
    shape('M-14-80Q-22-50-20-24L-15-25Q-15-54-9-80zM30-90Q38-56 38-26L33-25Q31-56 25-88z', fold);
  const pack =
    rolledScroll(-9, -116, 34, -16) +
    rolledScroll(3, -116, 43, 2) +
    rolledScroll(14, -114, 32, 18) +
    shape('M-21-118q21-8 43 0l3 40q-23 9-49 0z', 'wood-500') +
    shape('M-21-118q5-2 9-3l-1 43q-6-1-11-3z', mix('wood-500', light, 0.55)) +
    shape('M10-121q7 1 12 3l3 40q-8 3-14 4z', 'wood-700') +
    shape('M-21-118q21-8 43 0l1 15q-22 8-45 0z', 'wood-600') +
    line('M-10-106v15M12-106v15', 'gold-400', 3.6) +
    shape('M-27-78q26 9 54 0v14q-27 9-54 0z', 'wax-500') +
    shape('M-27-78q9 3 16 4v14q-9-1-16-4z', mix('wax-400', light, 0.4));
  const head =
    shape('M-25 8C-34-24-16-46 4-45C26-44 35-22 26 8Q2 18-25 8z', cloak) +
    shape('M6-45C26-44 35-22 26 8Q17 13 7 13C16-8 17-30 6-45z', dark) +
    shape('M-25 8C-34-24-16-46 4-45C-10-38-18-19-14 12Q-20 10-25 8z', lit) +
    shape('M8-43q24 3 28 24q2 11 12 15q-18 4-24-10q-4-16-16-29z', fold) +
    line('M-24 9Q2 19 26 9', 'gold-400', 3);
  return (
    moved(0, 0, `<g transform="scale(1 ${grown})">${staff}${body}${pack}</g>`) +
    moved(0, -142 * grown, head)
  );
}
