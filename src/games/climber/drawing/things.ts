// What the sphere can touch: platforms, relics and hazards.
import { stageOf, type Stage } from '../stages.ts';
import type { Platform, Relic, World } from '../world.ts';
import {
  at,
  fill,
  glow,
  oval,
  roundedBox,
  shaded,
  stamp,
  stampAt,
  stroke,
  type Pen,
} from './pen.ts';

/**
 * A platform's `y` is its upper edge; the slab reaches this far below it.
 */
const thickness = 18;

function drawBlades(pen: Pen, w: number): void {
  const metal = pen.createLinearGradient(0, -22, 0, thickness);
  // Four points side by side, each a quarter of the width. They start at the slab's lower edge and
  // rise 40, so the tips stand 22 above the platform's `y`.
  const blades = [0, 1, 2, 3].map((i) => `M${(i * w) / 4} 18h${w / 4}l${-w / 8} -40z`).join('');
  fill(pen, '#4b0711', `M0 10h${w}v8H0z`);
  fill(pen, shaded(metal, [0, '#fff'], [0.45, '#a7b1c5'], [1, '#495063']), blades);
  // Bare steel would be lost in the bright stages.
  stroke(pen, 'rgba(75,7,17,0.7)', 1, blades);
}

function drawSlab(pen: Pen, type: Platform['type'], w: number, stage: Stage): void {
  const own: Partial<Record<Platform['type'], [string, string]>> = {
    halo: ['#fffef0', '#f3c85f'],
    fragile: ['#a66a3b', '#4b2a18'],
  };
  // Halo and fragile look the same in every stage; the others take the stage's colour.
  const [top, bottom] = own[type] ?? [stage.platform, '#272b39'];
  const slab = roundedBox(w, thickness, 6);
  // A rim sets it off from the sky and the creatures behind it.
  stroke(pen, type === 'halo' ? '#96691bcc' : `${stage.accent}80`, 2.5, slab);
  // A blur of 0 casts no shadow, so only the halo shines. The rim is already painted and stays
  // without a glow.
  glow(pen, '#fff1a8', type === 'halo' ? 18 : 0);
  fill(pen, shaded(pen.createLinearGradient(0, 0, 0, thickness), [0, top], [1, bottom]), slab);
  // Otherwise the sheen and the marks on a halo would glow as well.
  glow(pen, 'transparent', 0);
  fill(pen, 'rgba(255,255,255,0.18)', `M5 2H${w - 5}v3H5z`);
  // Two digits of opacity are added to the accent, here and for the rim, so it must be written as
  // # and six digits.
  if (type === 'moving') fill(pen, `${stage.accent}59`, `M${w / 2 - 16} 16h32v2h-32z`);
  if (type === 'fragile') stroke(pen, '#1b0d08', 2, `M${0.45 * w} 2L${0.55 * w} 9L${0.48 * w} 17`);
}

export function drawPlatforms(pen: Pen, { platforms, score }: World): void {
  for (const { x, y, type, w: exact } of platforms) {
    // Still above the screen: even the tallest stamp, 66 high, ends at about -8 there.
    if (y < -50) continue;
    // Even widths keep the halves whole and the number of stamps small: 97.3 becomes 98.
    const w = 2 * Math.round(exact / 2);
    // Half of it lies on each side: 24 hold the halo's glow and the blades' 22, and 2 hold the
    // slab's rim.
    const margin = type === 'halo' || type === 'spike' ? 48 : 4;
    stampAt(
      pen,
      x + exact / 2,
      y + thickness / 2,
      `${type} ${w}`,
      [w + margin, thickness + margin],
      (own) => {
        // From the stamp's middle back to the platform's upper left corner, from which blades and
        // slab are measured.
        own.translate(-w / 2, -thickness / 2);
        if (type === 'spike') drawBlades(own, w);
        else drawSlab(own, type, w, stageOf(score));
      },
    );
  }
}

const relicPictures: Record<Relic['kind'], (pen: Pen) => void> = {
  chalice(pen) {
    const cup = 'M-13 -14H13Q14 9 0 14Q-14 9 -13 -14zM-4 12h8v14h-8zM-15 25h30v5h-30z';
    // Before the glow is switched on, so that the rim casts none.
    stroke(pen, '#96691b', 2, cup);
    glow(pen, '#ffd66f', 26);
    fill(pen, '#ffd66f', cup);
  },
  rune(pen) {
    glow(pen, '#9cf4ff', 26);
    fill(pen, '#7fe9ff', 'M0 -19L16 0L0 19L-16 0z');
    stroke(pen, '#fff', 2, 'M-5 -7L5 0L-2 8');
  },
};

export function drawRelics(pen: Pen, { relics, tick }: World): void {
  for (const { x, y, kind, phase } of relics) {
    at(pen, x, y, () => {
      // Rocks by 0.15 radians, about nine degrees, to either side; `phase` keeps the relics out of
      // step with each other.
      pen.rotate(0.15 * Math.sin(0.035 * tick + phase));
      stamp(pen, kind, [110, 120], relicPictures[kind]);
    });
  }
}

/**
 * Flies to the right: the head lies ahead of the middle, and the tail reaches back to -68, just
 * inside the stamp's 70.
 */
function comet(pen: Pen): void {
  fill(pen, 'rgba(255,105,75,0.42)', oval(-26, 0, 42, 9));
  glow(pen, '#ffde8a', 18);
  fill(pen, '#ffe29b', oval(16, 0, 10));
  stroke(pen, '#ff694b', 1.5, oval(16, 0, 10));
}

/**
 * The tip lies at w / 2 + 14, while the stamp is 110 wide for any bolt, so a `w` above 82 would
 * lose its point.
 */
function bolt(pen: Pen, w: number): void {
  glow(pen, '#fff', 8);
  fill(pen, '#8b5526', `M${-w / 2} -2h${w}v4h${-w}z`);
  fill(pen, '#eaf2ff', `M${w / 2} -6l14 6l-14 6z`);
}

export function drawHazards(pen: Pen, { hazards }: World): void {
  for (const { x, y, vx, w, type, triggered } of hazards) {
    // A hazard stays unseen until it is triggered.
    if (!triggered) continue;
    at(pen, x, y, () => {
      // Turns the picture to the side it flies to; a `vx` of 0 would flatten it to nothing.
      pen.scale(Math.sign(vx), 1);
      if (type === 'comet') stamp(pen, 'comet', [140, 70], comet);
      else stamp(pen, `bolt ${Math.round(w)}`, [110, 40], (own) => bolt(own, w));
    });
  }
}
