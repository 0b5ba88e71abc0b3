// Those who live in each stage. All look to the right, with their middle at 0,0.
import type { Creature } from '../world.ts';
import { fill, oval, stampAt, stroke, type Pen } from './pen.ts';

const ribs = [-2, -1, 0, 1, 2].map((k) => `M${10 * k} -12L${5 * k} 12`).join('');

/**
 * Leaves its scale and opacity on the pen, so it is only fit for a stamp's own pen, which is
 * dropped after painting.
 */
export function drawFossil(pen: Pen, scale: number, alpha: number): void {
  pen.scale(scale, scale);
  pen.globalAlpha = alpha;
  stroke(pen, '#d8c59a', 3, oval(0, 0, 34, 16), ribs, oval(42, -2, 10));
}

/**
 * Joins the path for side 1 with its mirror image for side -1.
 */
const both = (wing: (side: number) => string) => wing(1) + wing(-1);

/**
 * With `beat` from -1 to 1, the point that bends the wing lies between 15 and 33 above the middle.
 */
function angel(pen: Pen, beat: number): void {
  const wings = both(
    (s) => `M${8 * s} -4Q${34 * s} ${-24 - 9 * beat} ${52 * s} 6Q${22 * s} 9 ${8 * s} -4`,
  );
  fill(pen, 'rgba(255,255,255,0.7)', oval(0, 0, 11, 18), wings);
  stroke(pen, 'rgba(255,215,105,0.9)', 3, oval(0, -26, 14, 5));
}

/** By stage. Only those with wings take the beat. */
const figures: ((pen: Pen, beat: number) => void)[] = [
  (pen) => drawFossil(pen, 0.45, 0.7),
  function fish(pen) {
    fill(pen, 'rgba(170,240,255,0.62)', oval(0, 0, 28, 10), 'M-26 0L-43 -12L-39 10z');
    fill(pen, '#16324d', oval(18, -2, 1.8));
  },
  function dragon(pen, beat) {
    const neckAndTail = 'M22 -6L36 -15l2 -7l4 7l11 5l-14 4L26 4zM-24 -5Q-44 6 -60 -6Q-48 14 -22 6z';
    fill(pen, 'rgba(45,22,22,0.7)', oval(0, 0, 28, 11), neckAndTail);
    const wings = both(
      (s) => `M${5 * s} 0Q${28 * s} ${-28 - 7 * beat} ${45 * s} -5Q${25 * s} -8 ${5 * s} 0`,
    );
    fill(pen, 'rgba(205,90,55,0.75)', wings);
  },
  function gust(pen) {
    const arc = new Path2D();
    arc.arc(0, 0, 30, 0.2, 1.3 * Math.PI);
    stroke(pen, 'rgba(235,245,255,0.5)', 3, arc);
  },
  function planet(pen) {
    fill(pen, 'rgba(255,207,122,0.75)', oval(0, 0, 10));
    stroke(pen, 'rgba(255,207,122,0.4)', 2, oval(0, 0, 42, 12, 0.4));
  },
  angel,
  angel,
];

export function drawCreature(pen: Pen, { x, y, vx, s, size, flap }: Creature): void {
  // A few sizes and a few beats of the wings, so that a whole flock shares its stamps.
  const figure = figures[s]!;
  // Quarters: a size of 1.1 becomes 1, and 1.2 becomes 1.25.
  const scale = Math.round(size * 4) / 4;
  // `length` counts the declared parameters, so a figure that takes `beat` gets one of seven
  // values, in thirds from -1 to 1, and the others share a single stamp. Giving `beat` a default
  // value would take it out of that count and stop the wings.
  const beat = figure.length > 1 ? Math.round(Math.sin(flap) * 3) / 3 : 0;
  const way = Math.sign(vx);
  // Everything that alters the picture has to be in the name. The size is the room at scale 1, and
  // what reaches beyond it is cut off.
  stampAt(pen, x, y, `creature ${s} ${scale} ${beat} ${way}`, [128 * scale, 72 * scale], (own) => {
    // A negative way mirrors the figure to look left. `vx` must not be 0, or the figure is
    // squeezed to nothing.
    own.scale(way * scale, scale);
    figure(own, beat);
  });
}
