/** A list's last item. Old phones don't know `.at(-1)`. */
export const last = <Item>(list: ArrayLike<Item>): Item | undefined => list[list.length - 1];

/** The groups stand in the order of their first row, and keep the rows' order. */
export function groupBy<Row, Key>(rows: Row[], keyOf: (row: Row) => Key): [Key, Row[]][] {
  const groups = new Map<Key, Row[]>();
  for (const row of rows) {
    const key = keyOf(row);
    if (!groups.has(key)) groups.set(key, []);
    groups.get(key)!.push(row);
  }
  return [...groups];
}
