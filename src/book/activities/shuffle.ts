/** A copy in a uniformly random order. */
export function shuffle<Item>(items: readonly Item[], random = Math.random): Item[] {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last -= 1) {
    const other = Math.floor(random() * (last + 1));
    [mixed[last], mixed[other]] = [mixed[other]!, mixed[last]!];
  }
  return mixed;
}

/** A random order that is never the given one: a puzzle must not come solved. */
export function disorder<Item>(items: readonly Item[], random = Math.random): Item[] {
  const mixed = shuffle(items, random);
  const same = mixed.every((item, at) => item === items[at]);
  return same ? [...mixed.slice(1), ...mixed.slice(0, 1)] : mixed;
}
