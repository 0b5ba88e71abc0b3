// The student of the pictures, seen from behind: anyone may be her. Stands on the point 0,0.
import { colour, mix } from '../toolkit/palette.ts';
import { linear, moved } from '../toolkit/svg.ts';
import { glow } from './nature.ts';

const shape = (d: string, paint: string) => `<path d="${d}" fill="${colour(paint)}"/>`;
const line = (d: string, name: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour(name)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The scroll is drawn upwards from 0,0, so the given point is its foot and the end with the rolled
 * rings is its top.
 */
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
  /**
   * Without it the hook and the sleeve that reaches for the staff go too; the staff itself stays.
   */
  lantern?: boolean;
  /** A pilgrim's wide hat over the hood. */
  hat?: boolean;
}

/** About 200 high with the staff when grown. */
export function traveller({
  cloak,
  grown = 1,
  light = 'torch-200',
  lantern = true,
  hat = false,
}: Traveller) {
  // All tones are mixed from the cloak, so any cloak colour brings its own shades. `light` touches
  // only the left-hand sides, and also those of the staff, the pack and the hat.
  const lit = mix(cloak, light, 0.62);
  const dark = mix(cloak, 'wood-950', 0.58);
  const fold = mix(cloak, 'wood-950', 0.32);
  // Being painted first, the staff and the sleeve lie behind the body. The lantern hangs at
  // 62,-172, close to where the hook ends; moving one means moving the other.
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
  // The boots come first, so that the hem covers their tops. The plain cloak follows, and the dark
  // right side, the lit left side and the folds are laid over it along the same outline; a change
  // to its edge has to be made in all of them.
  const body =
    shape('M-17-34h14l1 31q-3 6-19 4q-2-5 3-9zM4-34h14l2 27q6 3 5 8q-16 3-20-3z', 'wood-900') +
    shape(
      'M-18-138C-32-108-44-66-46-28Q-35-18-26-27T-8-23T10-27T28-21T52-34C46-70 34-112 19-138z',
      cloak,
    ) +
    shape('M6-138C16-104 20-66 16-25Q22-20 28-21T52-34C46-70 34-112 19-138z', dark) +
    shape('M-18-138C-32-108-44-66-46-28Q-40-22-34-24C-31-66-20-108-8-136z', lit) +
    shape('M-14-80Q-22-50-20-24L-15-25Q-15-54-9-80zM30-90Q38-56 38-26L33-25Q31-56 25-88z', fold);
  // The scrolls are painted before the pack, which hides their feet at -116 and makes them seem to
  // stick out of it. The rolled blanket across the bottom and the straps come after the pack for
  // the same reason.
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
  // The head has its own origin at the neck, so that it can be placed apart from the body. The hat
  // covers most of the hood and therefore comes last.
  const head =
    shape('M-25 8C-34-24-16-46 4-45C26-44 35-22 26 8Q2 18-25 8z', cloak) +
    shape('M6-45C26-44 35-22 26 8Q17 13 7 13C16-8 17-30 6-45z', dark) +
    shape('M-25 8C-34-24-16-46 4-45C-10-38-18-19-14 12Q-20 10-25 8z', lit) +
    shape('M8-43q24 3 28 24q2 11 12 15q-18 4-24-10q-4-16-16-29z', fold) +
    line('M-24 9Q2 19 26 9', 'gold-400', 3) +
    (hat
      ? shape('M-52-14Q-20-34 4-34T60-14Q30 2 4 2T-52-14z', 'wood-600') +
        shape('M-52-14Q-20-34 4-34Q-16-22-20-2Q-40-6-52-14z', mix('wood-500', light, 0.5)) +
        shape('M-25-20Q-24-56 4-56T33-20Q4-10-25-20z', 'wood-600') +
        shape('M8-56Q33-54 33-20Q22-16 12-15Q22-36 8-56z', 'wood-800') +
        line('M-25-21Q4-10 33-21', 'wax-500', 5)
      : '');
  // `grown` shortens only the height of staff, body and pack; their width stays. The head is not
  // scaled but only lowered, to -142 * 0.7 = -99.4 for a child, so it looks larger against the
  // small body, as a child's does.
  return (
    moved(0, 0, `<g transform="scale(1 ${grown})">${staff}${body}${pack}</g>`) +
    moved(0, -142 * grown, head)
  );
}

/** The same student, face to face, with a book in her arms: half a figure, its foot at y 0. */
export function student(cloak: string): string {
  const skin = { base: '#a86c45', lit: '#c98d62', dark: '#7d4a2e' };
  // The face and hands use fixed tones; only the cloak is mixed here, with light on the left as in
  // `traveller`.
  const [lit, dark] = [mix(cloak, 'torch-200', 0.5), mix(cloak, 'wood-950', 0.55)];
  const [hair, ink] = ['#2d1b14', '#2a1610'];
  // The curls sink towards the temples, and every second one sits 5 lower so that the row looks
  // uneven. The outer left one lies at -236 + 23.4 = -212.6, the middle one at -236 + 0.9 + 5 =
  // -230.1.
  const curls = [-52, -36, -18, 2, 22, 40, 54]
    .map(
      (x, index) =>
        `<circle cx="${x}" cy="${-236 + Math.abs(x) * 0.45 + (index % 2) * 5}" r="17" fill="${hair}"/>`,
    )
    .join('');
  // Iris and glint are shifted the same way in both eyes, not mirrored, so that she looks in one
  // direction and the light comes from one side.
  const eye = (x: number) =>
    `<ellipse cx="${x}" cy="-186" rx="10" ry="11.500" fill="#fffdf6"/><circle cx="${x + 1}" cy="-185" r="8" fill="${ink}"/><circle cx="${x - 2}" cy="-188" r="3" fill="#fff"/>`;
  // `side` is -1 or 1 and turns every sideways number round, so one outline gives both hands. The
  // left one in the picture takes the lit skin, since the light falls from there.
  const hand = (side: number) =>
    shape(
      `M${side * 40}-64q${side * 8}-10 ${side * 22}-6q${side * 18} 4 ${side * 16} 22q${side * -2} 18 ${side * -22} 16q${side * -14}-2 ${side * -18}-8q${side * -6}-12 ${side * 2}-24z`,
      side < 0 ? skin.lit : skin.base,
    ) +
    [-56, -46, -37].map((y) => line(`M${side * 41} ${y}h${side * 15}`, skin.dark, 2.6)).join('');
  // The order builds her from back to front: hood, its dark inside, shoulders, neck, face, curls
  // over the brow, then the features. The book covers the cloak, and the hands come last because
  // their fingers lie on its cover. Cloak and book reach 10 and 14 below the foot line, so
  // whatever stands in front should cover that strip or the picture should end there.
  return (
    // the hood behind the head, then the shoulders
    shape(
      'M-66-104Q-86-120-84-160C-98-262-40-300 6-304C62-300 104-250 88-160Q90-120 70-104z',
      cloak,
    ) +
    shape('M6-304C62-300 104-250 88-160Q90-120 70-104H44C84-170 64-270 6-304z', dark) +
    shape(
      'M-66-104Q-86-120-84-160C-98-262-40-300 6-304C-46-280-70-230-60-160Q-58-124-44-110z',
      lit,
    ) +
    shape(
      'M-44-112Q-62-130-60-160C-72-236-30-266 2-268C38-266 72-232 64-160Q64-130 46-112z',
      mix(cloak, 'wood-950', 0.72),
    ) +
    shape('M-128 10C-130-80-90-124-40-130H44C94-122 132-80 130 10z', cloak) +
    shape('M30-130H44C94-122 132-80 130 10H78C86-50 70-110 30-130z', dark) +
    shape('M-128 10C-130-80-90-124-40-130C-84-100-100-50-98 10z', lit) +
    // face
    shape('M-18-130V-150H20V-130Q0-112-18-130z', skin.dark) +
    shape('M-54-196C-56-150-34-126 0-124S58-150 56-196C50-246-48-246-54-196z', skin.base) +
    shape('M30-234C60-220 60-140 18-126C44-130 58-152 56-196Q54-222 30-234z', skin.dark) +
    shape('M-54-196C-56-150-36-128-8-124.500C-38-140-44-170-38-224Q-52-214-54-196z', skin.lit) +
    curls +
    eye(-22) +
    eye(24) +
    line('M-36-206Q-24-214-11-208M12-208Q26-214 38-206', hair, 5) +
    shape('M-5-172Q1-178 8-172Q8-163 1-163T-5-172z', skin.dark) +
    shape('M-18-154Q1-147 21-154Q15-136 1-136T-18-154z', '#6b231f') +
    shape('M-14-152Q1-146 17-152L14-147Q1-142-11-147z', '#fffdf6') +
    `<ellipse cx="-38" cy="-164" rx="11" ry="7" fill="#e0785a" fill-opacity=".5"/><ellipse cx="40" cy="-164" rx="10" ry="7" fill="#c2553f" fill-opacity=".45"/>` +
    // clasp, and the book she holds
    line('M-42-124Q2-92 46-122', 'gold-400', 7) +
    `<circle cx="2" cy="-101" r="11" fill="${colour('gold-300')}"/><circle cx="-1" cy="-104" r="4" fill="#fffbe8"/>` +
    shape('M-54-88H58V14H-54z', 'wax-500') +
    shape('M34-88H58V14H34z', 'wax-700') +
    shape('M-54-88H-42V14H-54z', 'wax-400') +
    line('M-34-78H48V4H-34z', 'gold-400', 3.6) +
    moved(
      7,
      -40,
      shape('M0 22Q-12 8-30 12V-10Q-12-14 0-4Q12-14 30-10V12Q12 8 0 22z', 'gold-300') +
        line('M0-4V22', 'gold-600', 3),
    ) +
    hand(-1) +
    hand(1)
  );
}
