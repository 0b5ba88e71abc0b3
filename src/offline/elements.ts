// Writing on this room's printed markup. What comes from a feed or a manifest is only ever text.
import { part } from '../frame/parts.ts';

export function setList(id: string, items: string[]): void {
  part(id).replaceChildren(
    ...items.map((textContent) => Object.assign(document.createElement('li'), { textContent })),
  );
}

export const isApple = (): boolean =>
  /ipad|iphone|ipod/i.test(navigator.userAgent) && !('MSStream' in window);
