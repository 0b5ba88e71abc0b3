// How the cube lies, in degrees: first turned by `y` about its own upright axis, then by `x` towards her.

export interface Turn {
  readonly x: number;
  readonly y: number;
}

export type Way = 'up' | 'down' | 'left' | 'right';

export const start: Turn = { x: -22, y: 26 };

/** Further over, and its sides would stand on their heads. */
export const steepest = 68;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** How many quarters it has been turned about its upright axis. */
export const quarters = ({ y }: Turn) => Math.round(y / 90);

/** The side that faces her: 0 to 5 for front, right, back, left, top, bottom. */
export function facing({ x, y }: Turn): number {
  const level = Math.cos(radians(x));
  const [front, left] = [Math.cos(radians(y)) * level, Math.sin(radians(y)) * level];
  const top = -Math.sin(radians(x));
  const towardsHer = [front, -left, -front, left, top, -top];
  return towardsHer.indexOf(Math.max(...towardsHer));
}

export const turnedBy = ({ x, y }: Turn, byX: number, byY: number): Turn => ({
  x: Math.max(-steepest, Math.min(steepest, x + byX)),
  y: y + byY,
});

/** As it lay at the start, without undoing all the turns that it has made. */
export const backFrom = ({ y }: Turn): Turn => ({
  x: start.x,
  y: start.y + 360 * Math.round((y - start.y) / 360),
});

/** Brings the next side to the front. Over the top or the bottom it comes to the side behind. */
export function step(turn: Turn, way: Way): Turn {
  const upright = (more: number) => ({ x: start.x, y: start.y + 90 * (quarters(turn) + more) });
  if (way === 'left') return upright(-1);
  if (way === 'right') return upright(1);
  const end = way === 'up' ? steepest : -steepest;
  if (facing(turn) < 4) return { x: end, y: 90 * quarters(turn) + 12 };
  return upright(turn.x * end > 0 ? 2 : 0);
}
