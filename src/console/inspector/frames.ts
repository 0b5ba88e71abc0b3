// What an element is laid out in: a scaled stage, its parent, or the window.
import type { Box, Measure, Point } from './box.ts';
import type { Item } from './registry.ts';

/** A chosen item, and the element that it found. */
export interface Selected {
  item: Item;
  element: HTMLElement;
}

/** Which of the three style sheets the values are for. */
export function iface(): string {
  const matches = (query: string) => matchMedia(query).matches;
  if (matches('(display-mode: standalone)') || (navigator as { standalone?: boolean }).standalone) {
    return 'APP';
  }
  const shortEdge = Math.min(innerWidth, innerHeight) || Math.min(screen.width, screen.height);
  const mobile =
    innerWidth < 900 ||
    /Mobi|Android|iPad|Tablet/i.test(navigator.userAgent) ||
    (matches('(hover: none) and (pointer: coarse)') && shortEdge <= 1024);
  return mobile ? 'WEB-MOBILE' : 'PC';
}

/** "PC · 1280×800". */
export const windowLabel = (): string => `${iface()} · ${innerWidth}×${innerHeight}`;

const stageOf = ({ item, element }: Selected) =>
  item.localBounds ? null : element.closest<HTMLElement>('#screen-landing, #mago-aviso-scene');

const parentOf = ({ item, element }: Selected) =>
  item.localBounds ? (element.offsetParent ?? element.parentElement) : null;

/** Screen pixels for each pixel of the element's frame. */
export function scaleOf(selected: Selected): Point {
  const stage = stageOf(selected);
  const drawn = stage?.getBoundingClientRect();
  const ratio = (size = 0, laidOut = 0) => (size > 0 && laidOut > 0 ? size / laidOut : 1);
  return {
    x: ratio(drawn?.width, stage?.offsetWidth),
    y: ratio(drawn?.height, stage?.offsetHeight),
  };
}

export function measure(selected: Selected): Measure {
  const [stage, parent] = [stageOf(selected), parentOf(selected)];
  const base =
    (stage ?? parent)?.getBoundingClientRect() ?? new DOMRect(0, 0, innerWidth, innerHeight);
  const drawn = selected.element.getBoundingClientRect();
  const { x, y } = scaleOf(selected);
  const [baseWidth, baseHeight] = [base.width / x || 1, base.height / y || 1];
  const size = [Math.round(baseWidth), Math.round(baseHeight)];
  const share = stage ? '% do palco' : parent && '% do pai';
  return {
    top: (drawn.top - base.top) / y,
    left: (drawn.left - base.left) / x,
    width: drawn.width / x,
    height: drawn.height / y,
    baseWidth,
    baseHeight,
    units: share ? [share, share] : ['vw', 'vh'],
    cssUnits: share ? ['%', '%'] : ['vw', 'vh'],
    badge: parent ? `PAI ${size.join('x')}px` : `${iface()} · ${size.join('×')}px`,
  };
}

/** Stronger than the page's own rules. Numbers are pixels. */
export function force(element: HTMLElement, values: Record<string, string | number> | Box): void {
  for (const [name, value] of Object.entries(values)) {
    element.style.setProperty(name, typeof value === 'number' ? `${value}px` : value, 'important');
  }
}

const inlineBox = ({ style, offsetWidth, offsetHeight }: HTMLElement): Box => ({
  top: parseFloat(style.top) || 0,
  left: parseFloat(style.left) || 0,
  width: offsetWidth,
  height: offsetHeight,
});

/** Lets top, left, width and height decide where the element is, and gives them. */
export function freeLayout(selected: Selected): Box {
  const { element } = selected;
  const stage = stageOf(selected);
  const framed = stage ?? parentOf(selected);
  const inFlow =
    /static|relative/.test(getComputedStyle(element).position) &&
    /flex|grid/.test(getComputedStyle(element.parentElement ?? element).display);
  const { top, left, width, height } = measure(selected);

  force(element, { transition: 'none', transform: 'none' });
  if (stage) force(stage, { overflow: 'visible' });
  // A frame that is as high as its content would shrink when the element leaves the flow.
  if (framed instanceof HTMLElement) force(framed, { 'min-height': framed.offsetHeight });
  if (!framed && inFlow) {
    force(element, { position: 'relative' });
  } else {
    const position = framed ? 'absolute' : 'fixed';
    force(element, {
      position,
      margin: 0,
      right: 'auto',
      bottom: 'auto',
      top,
      left,
      width,
      height,
    });
    // A positioned box between the element and its frame would make it jump under the finger.
    const now = measure(selected);
    force(element, { top: 2 * top - now.top, left: 2 * left - now.left });
  }
  return inlineBox(element);
}

export const levelOf = (element: HTMLElement): number =>
  parseInt(getComputedStyle(element).zIndex, 10) || 0;
