// Where the reader is: the bar in the running head, its title, and the section to come back to.
export interface Placed {
  id: string;
  top: number;
  bottom: number;
}

/** The section that shows the largest share of itself; none when none is on screen. */
export function largestShare(sections: readonly Placed[], height: number): string | undefined {
  let best = { id: undefined as string | undefined, share: 0 };
  for (const { id, top, bottom } of sections) {
    const share = Math.max(0, Math.min(bottom, height) - Math.max(top, 0)) / (bottom - top);
    if (share > best.share) best = { id, share };
  }
  return best.id;
}

/** The section nearest to the middle of the screen: the one that lies there, when one does. */
export function nearestCentre(sections: readonly Placed[], height: number): string | undefined {
  let best = { id: undefined as string | undefined, distance: Infinity };
  const middle = height / 2;
  for (const { id, top, bottom } of sections) {
    const distance = Math.max(0, top - middle, middle - bottom);
    if (distance < best.distance) best = { id, distance };
  }
  return best.id;
}
