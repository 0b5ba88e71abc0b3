// The arithmetic of moving, resizing and measuring a box.

export interface Box {
  top: number;
  left: number;
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

export const handles = ['nw', 'n', 'ne', 'w', 'e', 'sw', 's', 'se'] as const;
/** Where a box is held: by a handle, or as a whole. */
export type Grip = (typeof handles)[number] | 'move';

const smallest = 30;

/** Whole pixels, and never too small to be held. It may leave the screen. */
export function clampBox({ top, left, width, height }: Box): Box {
  const place = (value: number) => (Number.isFinite(value) ? Math.round(value) : 0);
  const size = (value: number) => Math.max(smallest, place(value));
  return { top: place(top), left: place(left), width: size(width), height: size(height) };
}

/** The edges that aren't held stay where they are. */
export function pull(start: Box, grip: Grip, { x, y }: Point): Box {
  if (grip === 'move') return clampBox({ ...start, top: start.top + y, left: start.left + x });
  const box = { ...start };
  if (grip.includes('e')) box.width += x;
  if (grip.includes('s')) box.height += y;
  if (grip.includes('w')) {
    box.width = Math.max(smallest, start.width - x);
    box.left += start.width - box.width;
  }
  if (grip.includes('n')) {
    box.height = Math.max(smallest, start.height - y);
    box.top += start.height - box.height;
  }
  return clampBox(box);
}

/** A box in the pixels of the one it is measured against. */
export interface Measure extends Box {
  baseWidth: number;
  baseHeight: number;
  /** Across and down: as the panel shows a share, and as a style sheet takes it. */
  units: [string, string];
  cssUnits: [string, string];
  badge: string;
}

/** The eight lengths of the panel, each also as a share of the reference box. */
export function lengthsOf(measure: Measure) {
  const { top, left, width, height, baseWidth, baseHeight } = measure;
  const along = (axis: 0 | 1, base: number) => (pixels: number) => {
    const share = ((pixels / base) * 100).toFixed(1);
    return {
      pixels: `${Math.round(pixels)}px`,
      shown: share + measure.units[axis],
      css: share + measure.cssUnits[axis],
    };
  };
  const [across, down] = [along(0, baseWidth), along(1, baseHeight)];
  return {
    top: down(top),
    left: across(left),
    right: across(baseWidth - left - width),
    bottom: down(baseHeight - top - height),
    width: across(width),
    height: down(height),
    'centro X': across(left + width / 2),
    'centro Y': down(top + height / 2),
  };
}

export function positionCss(measure: Measure, level: number, measuredIn: string): string {
  const { top, left, width, height } = lengthsOf(measure);
  return [
    `/* ${measuredIn} */`,
    'position: absolute;',
    `top:     ${top.css};`,
    `left:    ${left.css};`,
    'right:   auto;',
    'bottom:  auto;',
    `width:   ${width.css};`,
    `height:  ${height.css};`,
    'transform: none;',
    `z-index: ${level};`,
  ].join('\n');
}
