// The people of the library. Each stands on the point 0,0.
import { colour, mix } from '../toolkit/palette.ts';
import { linear } from '../toolkit/svg.ts';

const shape = (d: string, paint: string) => `<path d="${d}" fill="${paint}"/>`;
const line = (d: string, name: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour(name)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const rolledScroll = (x: number, y: number, long: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-4.5" y="${-long}" width="9" height="${long}" fill="${linear(0, 'parchment-50', 'parchment-200', 'parchment-400')}"/><ellipse cy="${-long}" rx="4.5" ry="2.2" fill="${colour('parchment-100')}"/><ellipse cy="${-long}" rx="2.2" ry="1" fill="${colour('parchment-400')}"/></g>`;

/** A student on the road, seen from behind; the light comes from the left. About 205 high. */
export function traveller(cloak: string, lantern = 'gold-200'): string {
  const [lit, base, dark] = [
    mix(cloak, 'torch-200', 0.45),
    colour(cloak),
    mix(cloak, 'wood-950', 0.6),
  ];
  return (
    // staff with lantern
    line('M46 2L39-196', 'wood-700', 5) +
    line('M45 0L38-196', 'gold-500', 1.4) +
    line('M39-190q16-12 22 4', 'wood-700', 3.4) +
    `<g transform="translate(61 -184)"><circle cy="13" r="34" fill="${colour(lantern)}" fill-opacity=".25"/><circle cy="13" r="20" fill="${colour(lantern)}" fill-opacity=".4"/>` +
    `${shape('M-8 4h16l2 18h-20z', colour('parchment-50'))}${line('M-9 4h18M-11 22h22M0 4v18M0 0v4', 'wood-900', 2.4)}</g>` +
    // boots and legs
    shape(
      'M-17-34h13l1 30q-2 6-18 4q-2-5 3-9zM5-34h13l2 26q6 3 5 8q-16 3-20-3z',
      colour('wood-900'),
    ) +
    // cloak
    shape(
      'M-17-150C-30-118-42-70-44-28Q-34-20-26-27T-8-24T10-27T28-22T50-34C44-74 32-120 18-150z',
      base,
    ) +
    shape('M4-150C14-110 18-70 14-26Q22-20 28-22T50-34C44-74 32-120 18-150z', dark) +
    shape('M-17-150C-30-118-42-70-44-28Q-39-24-35-25C-30-70-20-116-8-148z', lit) +
    line('M-14-92Q-20-58-20-26M28-96Q34-60 36-28', 'wood-950', 1.6) +
    // pack with scrolls and a rolled blanket
    rolledScroll(-8, -128, 34, -14) +
    rolledScroll(3, -128, 42, 3) +
    rolledScroll(13, -126, 32, 16) +
    shape('M-19-130q20-8 40 0l3 44q-22 9-46 0z', colour('wood-500')) +
    shape('M6-134q8 1 15 4l3 44q-9 4-18 4.500z', colour('wood-700')) +
    shape('M-19-130q20-8 40 0l1 15q-21 8-42 0z', colour('wood-600')) +
    line('M-10-116v14M12-116v14', 'gold-400', 3) +
    shape('M-24-86q24 9 50 0v13q-25 9-50 0z', colour('wax-500')) +
    shape('M-24-86q10 4 18 4.500v13q-9 0-18-4.500z', colour('wax-400')) +
    // hood with its long tip
    shape('M-23-146C-31-176-14-196 4-195C24-194 32-172 24-146Q2-136-23-146z', base) +
    shape('M4-195C24-194 32-172 24-146Q16-142 6-141.500C14-160 14-180 4-195z', dark) +
    shape('M-23-146C-31-176-14-196 4-195C-10-188-17-168-13-143.500Q-18-144-23-146z', lit) +
    shape('M8-193q22 4 26 24q2 10 10 14q-16 4-22-10q-4-14-14-28z', dark)
  );
}
