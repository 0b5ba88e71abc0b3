/** A list's last item. Old phones don't know `.at(-1)`. */
export const last = <Item>(list: ArrayLike<Item>): Item | undefined => list[list.length - 1];
