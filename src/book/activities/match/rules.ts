/** An item by its column and the number of the pair that it was written in. */
export interface End {
  side: 0 | 1;
  pair: number;
}

export type Link = readonly [left: number, right: number];

export const linkOf = (links: readonly Link[], { side, pair }: End) =>
  links.find((link) => link[side] === pair);

export const isRight = ([left, right]: Link): boolean => left === right;

/** A tap picks an item, drops or moves the pick, or joins it to an item of the other column. */
export function tapEnd(picked: End | undefined, tapped: End): { picked?: End; link?: Link } {
  if (!picked) return { picked: tapped };
  if (picked.side === tapped.side) return picked.pair === tapped.pair ? {} : { picked: tapped };
  return { link: tapped.side === 1 ? [picked.pair, tapped.pair] : [tapped.pair, picked.pair] };
}
