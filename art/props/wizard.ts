// The guild's wizard, who brings the teacher's notices: half a figure, his middle at x 0, his belt at
// y 0, about 300 high with his hat. Poses differ in face, arms and what he holds.
import { colour, mix } from '../toolkit/palette.ts';
import { linear, mirrored, moved } from '../toolkit/svg.ts';

/**
 * The light falls from the left: on robe, hat, nose and beard `lit` covers the left edge of the
 * full shape and `dark` the right. A new part needs the same sides to fit in.
 */
const robe = { base: '#2f4f8f', lit: '#5f86c8', dark: '#1b2c58', deep: '#111c3c' };
const skin = { base: '#e0a97e', lit: '#f7cfa4', dark: '#b5764f' };
const beard = { base: '#e9e6e4', lit: '#fffdf6', dark: '#a9aec4', deep: '#7d84a6' };
const ink = '#2a1a20';

/**
 * A gradient from `linear` is a reference that starts with `url` and must reach the fill
 * untouched; other paints go through `colour`. `line` makes no such exception, so give it plain
 * colours.
 */
export const shape = (d: string, paint: string) =>
  `<path d="${d}" fill="${paint.startsWith('url') ? paint : colour(paint)}"/>`;
export const line = (d: string, paint: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour(paint)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The tips lie 10 from the middle before scaling, so a star of size 1.5 reaches 15 each way.
 */
const star = (x: number, y: number, size: number, paint = 'gold-300') =>
  moved(
    x,
    y,
    shape(
      'M0-10l2.500 7.500 7.500 2.500-7.500 2.500-2.500 7.500-2.500-7.500-7.500-2.500 7.500-2.500z',
      paint,
    ),
    size,
  );

/**
 * Built once, when the module loads, and put unchanged into the drawing of each mood.
 */
const body =
  shape('M-88 60C-96-10-72-66-34-84H34C72-66 96-10 88 60z', robe.base) +
  shape('M20-84H34C72-66 96-10 88 60H44C54 0 44-50 20-84z', robe.dark) +
  shape('M-88 60C-96-10-72-66-34-84C-60-50-70 0-66 60z', robe.lit) +
  shape('M-40-86Q0-62 40-86L46-70Q0-40-46-70z', 'gold-400') +
  shape('M8-71Q26-74 40-86L46-70Q30-58 8-55z', 'gold-600') +
  star(-52, 12, 0.9) +
  star(56, -4, 0.8, 'gold-500') +
  star(60, 38, 0.6, 'gold-500');

/**
 * Drawn 16 lower than it sits, because `wizard` lifts it: the foot of the cone at -160 ends up at
 * -176. `replace` touches the buckle alone, since a method call binds tighter than `+`; its
 * even-odd rule leaves the inner rectangle open for the band to show through.
 */
const hat =
  // the brim, then the crooked cone with its band, buckle and stars
  shape('M-104-148C-72-180 68-182 106-150C62-126-58-122-104-148z', robe.dark) +
  shape('M-104-148C-72-176 10-180 56-170C0-162-40-140-62-134Q-90-138-104-148z', robe.base) +
  shape(
    'M-62-160C-52-210-40-262 2-290C26-306 62-296 76-268C52-276 42-262 50-240C60-212 62-186 62-160C30-148-36-148-62-160z',
    robe.base,
  ) +
  shape(
    'M2-290C26-306 62-296 76-268C52-276 42-262 50-240C60-212 62-186 62-160Q46-154 28-153C38-200 20-256 2-290z',
    robe.dark,
  ) +
  shape('M-62-160C-52-210-40-262 2-290C-18-256-36-210-36-154Q-52-156-62-160z', robe.lit) +
  shape(
    'M-62-160Q-58-178-55-188C-20-176 28-176 59-188Q62-174 62-160C30-148-36-148-62-160z',
    'gold-500',
  ) +
  shape('M-62-160Q-58-178-55-188Q-44-184-34-182L-36-154Q-52-156-62-160z', 'gold-200') +
  shape('M-12-184h24v30h-24zM-5-177v16h10v-16z', 'gold-200').replace(
    '<path',
    '<path fill-rule="evenodd"',
  ) +
  star(-12, -222, 1.5) +
  star(24, -210, 0.9, 'gold-500') +
  star(12, -254, 0.9, 'gold-400') +
  `<circle cx="78" cy="-262" r="9" fill="${colour('gold-300')}"/><circle cx="75" cy="-265" r="4" fill="#fffbe8"/>`;

/**
 * Hides the lower face from about -108 down and hangs over the collar to y 70, so the mouth has to
 * be painted after it.
 */
const longBeard =
  shape(
    'M-50-108C-66-60-58-10-30 26C-24 44-6 58 4 70C10 52 36 40 40 20C62-14 64-64 50-108z',
    beard.base,
  ) +
  shape('M14-90C34-50 26 10 4 70C10 52 36 40 40 20C62-14 64-64 50-108z', beard.dark) +
  shape('M-50-108C-66-60-58-10-30 26C-40-20-42-64-30-100z', beard.lit) +
  line('M-26-70C-28-30-18 10-4 40M6-64C8-20 6 20 4 52M30-72C32-36 28-4 18 24', beard.deep, 3);

const moustache =
  shape(
    'M0-100C-16-110-40-104-52-82C-38-84-14-78 0-90C14-78 38-84 54-84C40-104 16-110 0-100z',
    beard.lit,
  ) + shape('M0-100C16-110 40-104 54-84C38-84 14-78 0-90z', beard.base);

const nose =
  shape('M-15-118C-17-134-9-150 0-150S17-134 15-118C13-100-13-100-15-118z', '#cf8f66') +
  shape('M-15-118C-17-134-9-150-1-150C2-138 2-122-3-106Q-13-107-15-118z', skin.lit) +
  shape('M6-108Q14-112 15-120Q15-104 0-104z', skin.dark);

const face =
  shape('M-50-166H50C56-134 50-104 40-92H-40C-50-104-56-134-50-166z', skin.base) +
  shape('M26-166H50C56-134 50-104 40-92H24C34-110 36-138 26-166z', skin.dark) +
  `<ellipse cx="-33" cy="-114" rx="12" ry="8" fill="#e88a6a" fill-opacity=".6"/><ellipse cx="33" cy="-114" rx="12" ry="8" fill="#c9654f" fill-opacity=".55"/>`;

/**
 * `look` moves the pupil and its gleam together while the white stays: [3, -4] at x -23 puts the
 * pupil at -20, -141 and the gleam at -22.2, -143.5. With no shift up or down, the pupil stays
 * inside the white for 4.1 to either side, which is 10.5 less 6.4.
 */
const eye = (x: number, look: [number, number], open = 11) =>
  `<ellipse cx="${x}" cy="-137" rx="10.500" ry="${open}" fill="#fffdf6"/><circle cx="${x + look[0]}" cy="${-137 + look[1]}" r="6.400" fill="${ink}"/><circle cx="${x + look[0] - 2.2}" cy="${-139.5 + look[1]}" r="2.200" fill="#fff"/>`;
const brows = (left: string, right: string) =>
  line(left, beard.lit, 11) + line(right, beard.base, 11);
const lip = '#7a2f2a';

/**
 * Each mood is a key of `eyes`, `mouths` and `gestures`. These are full records, so a new mood
 * does not compile until it has an entry in all three.
 */
export type Mood = 'kind' | 'wise' | 'urgent' | 'merry';

/**
 * The wise look comes from uneven halves: the left eye is open 9 instead of 11, and the right brow
 * sits higher. Merry eyes are shut, two arcs drawn without `eye`.
 */
const eyes: Record<Mood, string> = {
  kind:
    eye(-23, [1, 1]) + eye(23, [1, 1]) + brows('M-40-152Q-26-164-11-156', 'M11-156Q26-164 40-152'),
  wise:
    eye(-23, [3, -4], 9) +
    eye(23, [3, -4]) +
    brows('M-40-150Q-26-155-10-148', 'M10-160Q26-172 41-158'),
  urgent:
    eye(-23, [0, 0], 14) +
    eye(23, [0, 0], 14) +
    brows('M-41-160Q-26-176-9-166', 'M9-166Q26-176 41-160'),
  merry:
    line('M-33-133Q-23-147-13-133M13-133Q23-147 33-133', ink, 6) +
    brows('M-41-156Q-26-170-10-160', 'M10-160Q26-170 41-156'),
};
const mouths: Record<Mood, string> = {
  kind: shape('M-17-84Q0-78 17-84Q13-66 0-66T-17-84z', lip),
  wise: line('M-12-78Q2-73 14-81', lip, 5),
  urgent: `<ellipse cy="-72" rx="13" ry="14" fill="${lip}"/><ellipse cy="-65" rx="8" ry="5" fill="#e88a6a"/>`,
  merry:
    shape('M-24-86Q0-78 24-86Q19-54 0-54T-24-86z', lip) +
    shape('M-20-83Q0-75 20-83L17-76Q0-69-17-76z', '#fffdf6'),
};

/** A hand at 0,0 that comes out of a wide sleeve from below right. */
const fist =
  shape('M-15-12C-14-22 12-24 16-12C20 2 14 14 0 14S-18 2-15-12z', skin.base) +
  shape('M-15-12C-14-20-4-22 2-21C-6-12-8 4-4 13.500C-16 12-18 0-15-12z', skin.lit) +
  line('M-4-10h15M-4-2h16M-3 6h13', skin.dark, 2.4);
/**
 * Like the other hands it reaches about 15 below its 0,0. `raised` paints the hand last, so this
 * end covers the middle of the cuff.
 */
const pointing =
  shape(
    'M-13-8C-12-16-4-17 0-15L-2-44Q3-52 9-44L10-14C18-12 18 4 12 12Q0 18-10 11Q-16 4-13-8z',
    skin.base,
  ) + shape('M-13-8C-12-16-4-17 0-15L-2-44Q0-48 3-48L3-10Q-2 2-4 13Q-16 8-13-8z', skin.lit);
const open =
  shape(
    'M-14 6Q-22-8-26-18Q-22-24-16-16L-12-10L-14-32Q-8-38-5-30L-2-12L2-34Q8-40 11-32L9-11L17-28Q24-30 23-22L16 4Q12 18 0 18Q-8 18-14 6z',
    skin.base,
  ) +
  shape(
    'M-14 6Q-22-8-26-18Q-22-24-16-16L-12-10L-14-32Q-11-35-9-34L-6-6Q-8 8-4 17Q-10 14-14 6z',
    skin.lit,
  );

/** An arm from the shoulder to a raised hand at x,y; the sleeve hangs from the wrist. */
const raised = (x: number, y: number, hand: string, turn = 0) =>
  shape(
    `M44-66C66-62 ${x - 12} ${y + 30} ${x - 15} ${y + 8}L${x + 17} ${y + 6}C${x + 30} ${y + 50} 104 10 60 22C44 0 36-40 44-66z`,
    robe.base,
  ) +
  shape(
    `M60 22C104 10 ${x + 30} ${y + 50} ${x + 17} ${y + 6}L${x + 4} ${y + 7}C${x + 2} ${y + 50} 84-6 60 22z`,
    robe.dark,
  ) +
  line(`M${x - 15} ${y + 9}L${x + 17} ${y + 7}`, 'gold-400', 6) +
  moved(x, y, hand, 1, turn);

const scroll = (lines: number) => {
  let text = '';
  // The lines stand 13 apart and every third is shorter: `scroll(5)` puts them at -44, -31, -18,
  // -5 and 8, with the one at -18 short. A seventh would come to 34, where the lower roll begins
  // and covers it.
  for (let i = 0; i < lines; i++)
    text += line(`M-26 ${-44 + i * 13}h${i % 3 === 2 ? 34 : 52}`, 'wood-600', 3);
  return (
    shape('M-36-58H36V40H-36z', linear(20, 'parchment-50', 'parchment-100', 'parchment-300')) +
    text +
    shape(
      'M-43-70H43V-54H-43zM-43 34H43V52H-43z',
      linear(90, '#fffdf6', 'parchment-200', 'parchment-400'),
    ) +
    `<circle cx="14" cy="26" r="9" fill="${colour('wax-500')}"/><circle cx="12" cy="24" r="4" fill="${colour('wax-400')}"/>`
  );
};

/**
 * The wise gesture puts the staff behind the body and lays a fist over it near x -100, y -30, so
 * that he seems to grip it. Move one and the other must follow.
 */
const staff =
  line('M0 130V-150', 'wood-600', 12) +
  line('M-3 130V-150', mix('wood-500', 'torch-200', 0.4), 4) +
  line('M0-150C-26-160-28-194-6-206M0-150C26-160 28-194 8-204', 'wood-500', 9) +
  `<circle cy="-180" r="15" fill="${colour('gold-200')}"/><circle cx="-4" cy="-185" r="6" fill="#fff"/>`;

/**
 * The four arcs at the sides show the ringing; as part of the bell they turn and scale with it.
 */
const bell =
  line('M0-34v-12', 'wood-800', 9) +
  shape('M-28 18C-20 8-22-34 0-34S20 8 28 18z', linear(20, 'gold-200', 'gold-400', 'gold-600')) +
  shape('M-32 16h64v8h-64z', 'gold-400') +
  `<circle cy="28" r="7" fill="${colour('gold-600')}"/>` +
  line('M-46-16Q-52 0-46 14M46-16Q52 0 46 14M-58-24Q-68 0-58 22M58-24Q68 0 58 22', 'gold-200', 4.5);

/** What his arms do; the left one of the picture is drawn as the right one, mirrored. */
const gestures: Record<Mood, [behind: string, before: string]> = {
  // holds out the notice and greets
  kind: [
    mirrored(0, raised(104, -112, open, 14)),
    moved(84, 10, scroll(5), 0.92, 8) + moved(58, 30, fist, 0.95, -16),
  ],
  // leans on his staff, one finger up
  wise: [
    moved(-104, 0, staff, 0.98, -4),
    mirrored(0, raised(100, -30, fist)) + raised(104, -120, pointing, 6),
  ],
  // rings for attention
  urgent: [
    mirrored(0, raised(106, -118, open, 10)),
    raised(104, -112, moved(2, -38, bell, 0.95, 14) + fist),
  ],
  // throws up his arms
  merry: [mirrored(0, raised(108, -124, open, 12)) + raised(108, -124, open, 12), ''],
};

/**
 * Gives bare shapes with no `svg` element around them, so the caller has to place them in a
 * drawing.
 */
export function wizard(mood: Mood): string {
  const [behind, before] = gestures[mood];
  // Painted from back to front. Arms in `behind` start inside the robe, which hides their shoulder
  // ends. The moustache follows the mouth to overlap its upper edge, and the eyes follow the hat,
  // which would otherwise cover the brows.
  return (
    behind +
    body +
    face +
    longBeard +
    mouths[mood] +
    moustache +
    nose +
    moved(0, -16, hat) +
    eyes[mood] +
    before
  );
}

/** Stars that fly up around him. */
export const sparks = () =>
  [
    [-112, -196, 2.2],
    [-74, -226, 1.3],
    [-138, -158, 1.2],
    [122, -190, 2],
    [96, -222, 1.2],
    [142, -158, 1.3],
  ]
    .map(([x, y, size]) => star(x!, y!, size!, 'gold-300'))
    .join('');
