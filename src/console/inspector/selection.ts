// Which items are chosen, and which of them the value panel shows.
import { levelOf, type Selected } from './frames.ts';
import type { Item } from './registry.ts';

export const activeItems = new Map<string, Selected>();
/** Items that have just found no element. */
export const missing = new Set<string>();
export let focusedKey: string | null = null;

const missingTime = 1400;
const frontLevel = 49_900;

/**
 * Does nothing until drawWith hands over the real drawing, so redraw may be called before that.
 */
let draw = () => {};
export const drawWith = (drawing: () => void) => void (draw = drawing);
export const redraw = (): void => draw();

export function focusItem(key: string): void {
  focusedKey = key;
  draw();
}

/** An element that is let go stays as it was left. */
export function toggleItem(item: Item): void {
  const element = document.querySelector<HTMLElement>(item.sel);
  // delete answers whether the item was chosen, so one call both tests and releases it, even when
  // its element has left the page.
  if (activeItems.delete(item.key)) {
    if (focusedKey === item.key) focusedKey = null;
  } else if (element) {
    if (!item.multiSel && getComputedStyle(element).display === 'none') {
      element.hidden = false;
      Object.assign(element.style, { display: '', visibility: 'visible' });
    }
    activeItems.set(item.key, { item, element });
    focusedKey = item.key;
  } else {
    missing.add(item.key);
    // After two failed tries within 1400 ms the first timer removes the key; the second finds it
    // gone and doesn't draw.
    setTimeout(() => missing.delete(item.key) && draw(), missingTime);
  }
  draw();
}

export function restack({ element }: Selected, where: 1 | -1 | 'front' | 'back'): void {
  // With chosen levels 10 and 50,000, front gives 50,001 and back gives 9. Back doesn't go below
  // 0.
  const levels = Array.from(activeItems.values(), (selected) => levelOf(selected.element));
  const ends = {
    front: Math.max(frontLevel, Math.max(...levels) + 1),
    back: Math.max(0, Math.min(...levels) - 1),
  };
  element.style.zIndex = String(typeof where === 'number' ? levelOf(element) + where : ends[where]);
  draw();
}
