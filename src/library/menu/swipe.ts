export interface Point {
  x: number;
  y: number;
}

/** What a finger's way across the page asks of the side menu, if anything. */
export function readSwipe(start: Point, end: Point, isOpen: boolean): 'open' | 'close' | null {
  const travelled = end.x - start.x;
  const scrolled = Math.abs(end.y - start.y) > 80;
  if (scrolled) return null;
  if (isOpen) return travelled < -60 ? 'close' : null;
  return start.x <= 40 && travelled > 60 ? 'open' : null;
}
