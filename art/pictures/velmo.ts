// Prof. Velmo, the teacher who lives in every book. One face with all his moods, to be put into a
// page as it stands: the attribute `data-mood` of the drawing chooses what he shows.
import { colour, mix } from '../toolkit/palette.ts';

const skin = { base: '#8d5b3b', lit: '#ab7650', shade: '#6a4028', deep: '#4a2a1a' };
const hair = '#35231a';
const hairLit = '#5a3f2f';
const ink = '#2a1610';

/**
 * Callers pass palette names such as 'wax-400' as well as hex values, so `colour` has to take
 * both.
 */
const shape = (d: string, paint: string) => `<path d="${d}" fill="${colour(paint)}"/>`;
const line = (d: string, paint: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour(paint)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Each feature with the moods it belongs to. */
const features: [string, string][] = [
  // brows
  ['neutral speaking', line('M36 44q7-4 14-1M84 44q-7-4-14-1', hair, 4)],
  ['happy correct', line('M36 43q7-6 14-2M84 43q-7-6-14-2', hair, 4)],
  ['surprised', line('M36 40q7-6 14-3M84 40q-7-6-14-3', hair, 4)],
  ['thinking sneaky', line('M37 47q7-1 13 1M84 41q-7-6-14-2', hair, 4)],
  ['wrong', line('M36 47q8-1 13-6M84 47q-8-1-13-6', hair, 4)],
  ['angry', line('M36 42l15 7M84 42l-15 7', hair, 4.8)],
  // eyes behind the glasses
  ['neutral speaking', eyes(0, 0, 4.4)],
  ['surprised', eyes(0, 0, 3.4, 8.6)],
  ['thinking', eyes(2.4, -2.8, 4)],
  ['wrong', eyes(-1, 2.6, 4.2)],
  ['happy correct', line('M39 60q5.500-7 11 0M70 60q5.500-7 11 0', ink, 3.2)],
  [
    'sneaky',
    eyes(2.8, 1, 4) +
      shape('M36 58.500V50h17v8.500zM67 58.500V50h17v8.500z', skin.base) +
      line('M37.500 58.500h14M68.500 58.500h14', ink, 2.4),
  ],
  ['angry', eyes(0, 1, 4) + shape('M35 50l18 8v-9zM85 50l-18 8v-9z', skin.base)],
  // mouth
  ['neutral', line('M51 82q9 6 18 0', ink, 3)],
  [
    'happy correct',
    shape('M47 79q13 4 26 0q-1 15-13 15T47 79z', ink) +
      shape('M49 80.500q11 3 22 0l-.8 4q-10 2.500-20.400 0z', 'parchment-50') +
      shape('M53 91q7-5 14 0q-3 3-7 3t-7-3z', 'wax-400'),
  ],
  [
    'speaking',
    `<g class="velmo-talk">${shape('M51 80q9-3 18 0q0 12-9 12t-9-12z', ink)}${shape('M54 89q6-4 12 0q-2 3-6 3t-6-3z', 'wax-400')}</g>`,
  ],
  ['surprised', `<ellipse cx="60" cy="86" rx="5.500" ry="7" fill="${ink}"/>`],
  ['thinking', line('M53 85q6-3 12 0', ink, 3)],
  ['sneaky', line('M50 83q10 5 20-3', ink, 3)],
  ['wrong', line('M52 87q8-6 16 0', ink, 3)],
  ['angry', line('M51 88q9-8 18 0', ink, 3.4)],
];

/** What a mood brings along, beside the hat. */
const company: [string, string][] = [
  [
    'correct',
    shape(
      'M17 8l4 9.500 10.300 1-7.800 6.800 2.300 10.200-8.800-5.400-8.800 5.400L10.500 25.300 2.700 18.500l10.300-1z',
      'gold-300',
    ),
  ],
  [
    'thinking',
    `<g fill="${colour('parchment-100')}" stroke="${colour('wood-500')}" stroke-width="1.2"><circle cx="22" cy="41" r="3"/><circle cx="16" cy="29" r="4.600"/><circle cx="10" cy="13" r="7"/></g>`,
  ],
  ['wrong', shape('M93 60q7 9 0 13t-5-5q1-4 5-8z', 'blue-400')],
  ['angry', line('M17 13q2 8-6 10M27 8q-6 6-1 12M8 31q8-2 11 5', 'wax-400', 3.4)],
];

/**
 * Stays a function declaration because `features` above calls it while the module loads: a hoisted
 * function is ready by then, a constant would not be. `ink` has to stand above `features` for the
 * same reason. x and y move the pupils while the whites stay put: for 'thinking', `eyes(2.4, -2.8,
 * 4)` sets the left pupil at 46.9, 56.2, so he looks up and aside.
 */
function eyes(x: number, y: number, pupil: number, white = 7): string {
  const one = (cx: number) =>
    `<circle cx="${cx}" cy="59" r="${white}" fill="#fdf8ea"/><circle cx="${cx + x}" cy="${59 + y}" r="${pupil}" fill="${ink}"/><circle cx="${cx + x - 1.5}" cy="${57.4 + y}" r="1.4" fill="#fff"/>`;
  // The class lets the style in `velmo` squash both eyes together about 60, 59, a point on their
  // centre line, so they close in place. The arcs of 'happy correct' are drawn outside such a
  // group and therefore do not blink.
  return `<g class="velmo-look">${one(44.5)}${one(75.5)}</g>`;
}

/**
 * `paint` is written without passing through `colour`, so it must be a CSS colour, as `hair` and
 * `hairLit` are, not a palette name. A spot is x, y and radius.
 */
const curls = (paint: string, spots: [number, number, number][]) =>
  `<g fill="${paint}">${spots.map(([x, y, size]) => `<circle cx="${x}" cy="${y}" r="${size}"/>`).join('')}</g>`;

/**
 * Painted from back to front. The chain's curve sags by half of its control point's 30, so its
 * lowest point is 60, 115, exactly where the pendant is centred; move one and the other must
 * follow.
 */
const bust =
  shape('M14 120q2-21 27-25h38q25 4 27 25z', 'green-600') +
  shape('M79 95q25 4 27 25H72z', mix('green-600', 'wood-950', 0.45)) +
  shape('M40 95l20 17 20-17 6 4-13 21H47L34 99z', 'parchment-100') +
  shape('M60 112l20-17 6 4-13 21H60z', 'parchment-300') +
  line('M35 100q25 30 50 0', 'gold-400', 2.6) +
  `<circle cx="60" cy="115" r="4.500" fill="${colour('gold-300')}"/>`;

/**
 * The curls come first so that ears and face cover their inner halves. Brows, eyes and mouth are
 * left out, because they change with the mood and are laid over this by `velmo`.
 */
const head =
  curls(hair, [
    [28, 50, 10],
    [25, 62, 9],
    [30, 72, 7],
    [92, 50, 10],
    [95, 62, 9],
    [90, 72, 7],
  ]) +
  curls(hairLit, [
    [25, 47, 5],
    [21, 59, 5],
    [88, 47, 4],
    [93, 58, 4],
  ]) +
  `<ellipse cx="31" cy="66" rx="5.500" ry="8" fill="${skin.base}"/><ellipse cx="89" cy="66" rx="5.500" ry="8" fill="${skin.shade}"/>` +
  shape('M32 54Q32 32 60 32T88 54Q90 84 76 95Q60 106 44 95Q30 84 32 54z', skin.base) +
  shape('M72 33Q88 38 88 54Q90 84 76 95Q68 100 60 101Q82 84 80 60Q80 42 72 33z', skin.shade) +
  shape('M34 58Q34 42 44 38Q38 50 39 68Q40 82 47 92Q33 84 34 58z', skin.lit) +
  // a short beard along the jaw
  shape('M33 70Q36 84 47 90Q60 96 73 90Q84 84 87 70Q88 88 76 97Q60 108 44 97Q32 88 33 70z', hair) +
  line('M60 62q5 9 1 11t-5-1', skin.deep, 2.4);

/**
 * `translate(0-4)` reads as the two numbers 0 and -4 and lifts the hat by 4. The gold band follows
 * the crown to cover its lower edge, and the feather follows the band.
 */
const hat = `<g transform="translate(0-4)">${
  shape('M24 40Q20 14 56 9Q98 6 98 32Q98 40 90 41Q60 30 30 43Q25 44 24 40z', 'wax-500') +
  shape('M70 9Q98 10 98 32Q98 40 90 41Q78 36 66 36Q86 26 70 9z', 'wax-700') +
  shape('M27 36Q26 18 50 13Q36 22 36 37z', 'wax-400') +
  shape('M29 45Q60 31 91 43L90 37Q60 26 29 39z', 'gold-400') +
  shape('M84 36C84 18 96 4 112 5C114 18 104 32 87 38z', 'parchment-50') +
  shape('M86 36C92 22 102 10 112 5C114 18 104 32 87 38z', 'blue-400') +
  line('M85 38Q94 18 109 5', 'wood-600', 1.4)
}</g>`;

/**
 * The lenses share the centres 44.5 and 75.5 at height 59 with `eyes`, so both places must change
 * together. With radius 12.5 they end at 57 and 63, which is where the bridge starts and stops,
 * and at 32 and 88, where the side pieces begin.
 */
const glasses =
  `<g fill="#fff" fill-opacity=".12" stroke="${colour('gold-300')}" stroke-width="2.600"><circle cx="44.500" cy="59" r="12.500"/><circle cx="75.500" cy="59" r="12.500"/></g>` +
  line('M57 57q3-2 6 0', 'gold-300', 2.6) +
  line('M32 57l-4 2M88 57l4 2', 'gold-500', 2.2);

/**
 * Collected from `features` alone: a mood named just in `company` would get no rule in `velmo` and
 * stay hidden. Names must be parted by one space, since a double space yields an empty name, whose
 * broken selector would make the browser drop the whole rule.
 */
export const moods = [...new Set(features.flatMap(([names]) => names.split(' ')))];

/**
 * The drawing holds all moods at once, so a page can change `data-mood` later without drawing
 * again. A mood that is not in `moods` leaves the face without brows, eyes and mouth.
 */
export function velmo(mood = 'neutral'): string {
  // `~=` matches one whole word of a list, so the brows marked 'thinking sneaky' answer to either
  // mood. `join()` puts commas between the selectors, which makes them one list for a single rule.
  const shown = moods.map((name) => `.velmo[data-mood=${name}] [data-in~=${name}]`).join();
  // Hiding comes first and showing wins by its more specific selector. Ten alternating runs of
  // .36s let the mouth move for 3.6 seconds and, the number being even, end with it at full
  // height. `data-blinks` is not set here; the page has to switch it on and off.
  const style =
    `.velmo [data-in]{display:none}${shown}{display:inline}` +
    '@media(prefers-reduced-motion:no-preference){.velmo[data-blinks] .velmo-look{transform-origin:60px 59px;transform:scaleY(.1)}.velmo-talk{transform-origin:60px 81px;animation:velmo-talk .36s 10 alternate}}' +
    '@keyframes velmo-talk{to{transform:scaleY(.35)}}';
  const moody = (parts: [string, string][]) =>
    parts.map(([names, body]) => `<g data-in="${names}">${body}</g>`).join('');
  // The order is the depth: glasses over the eyes, the hat over the head, and what the mood brings
  // along on top.
  return `<svg xmlns="http://www.w3.org/2000/svg" class="velmo" data-mood="${mood}" viewBox="0 0 120 120"><style>${style}</style>${bust}${head}${moody(features)}${glasses}${hat}${moody(company)}</svg>`;
}
