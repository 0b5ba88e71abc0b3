/**
 * Draws random numbers and list items with `Math.random`.
 */
export const between = (from: number, to: number) => from + Math.random() * (to - from);

/**
 * Undefined for an empty list.
 */
export const oneOf = <Item>(list: readonly Item[] = []): Item | undefined =>
  list[Math.floor(Math.random() * list.length)];
