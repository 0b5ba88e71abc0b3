import { expect, test } from 'vitest';
import { shapes, type Kind, type Pen } from './shapes.ts';

/** Draws to the end, and notes every stroke with its colour and its points. */
function strokesOf(kind: Kind, width = 360, height = 280) {
  const strokes: { how: string; colour: string; points: number[][] }[] = [];
  let points: number[][] = [];
  // The colour is read at the moment of the stroke, since the shapes go on changing the pen's
  // style afterwards.
  const note = (how: string, colour: unknown) =>
    strokes.push({ how, colour: String(colour), points });
  const pen = {
    // A new array for each path keeps the points of earlier strokes intact. A fill and a stroke of
    // the same path share one array.
    beginPath: () => (points = []),
    closePath: () => {},
    moveTo: (...point: number[]) => points.push(point),
    lineTo: (...point: number[]) => points.push(point),
    fill: () => note('fill', pen.fillStyle),
    stroke: () => note('stroke', pen.strokeStyle),
    fillRect: (x: number, y: number) => {
      points = [[x, y]];
      note('dot', pen.fillStyle);
    },
  } as unknown as Pen;
  const drawing = shapes[kind](pen, width, height);
  while (!drawing.next().done);
  return strokes;
}

// Six levels are outlined, 1 + 3 + 9 + 27 + 81 + 243 = 364, and the seventh holds 3^6 = 729
// grains. Only grains end in `88`; the largest triangle has the same base colour but is filled
// with `33`.
test('the triangle holds 364 outlined triangles and 729 grains', () => {
  const strokes = strokesOf('sierpinski');
  expect(strokes.filter(({ how }) => how === 'stroke')).toHaveLength(364);
  expect(strokes.filter(({ colour }) => colour === '#f59e0b88')).toHaveLength(729);
});

test('the tree is whole on its canvas, from a white trunk to green twigs', () => {
  const strokes = strokesOf('tree');
  const all = strokes.flatMap(({ points }) => points);
  // The trunk has depth 12: hue 25 × 12 + 80 = 380 and lightness 40 + 5 × 12 = 100%, which is
  // white whatever the hue.
  expect(strokes[0]!.colour).toBe('hsl(380, 70%, 100%)');
  expect(Math.min(...all.map(([, y]) => y!))).toBeGreaterThan(0);
  // The trunk stands at x = 180, so a reach of about 125 to either side stays well within the
  // width of 360.
  expect(Math.max(...all.map(([x]) => Math.abs(x! - 180)))).toBeCloseTo(125, 0);
});

// The fern is drawn by lot, so its height is only checked loosely, to within 0.05 of 0.83.
test('the fern stands on the lower edge and grows greener', () => {
  const dots = strokesOf('fern');
  const heights = dots.map(({ points }) => 280 - points[0]![1]!);
  expect(dots).toHaveLength(50_000);
  expect(Math.min(...heights)).toBeGreaterThanOrEqual(0);
  expect(Math.max(...heights) / 280).toBeCloseTo(0.83, 1);
  // Green starts at 80 and would end at 80 + 199 = 279, but is capped at 255.
  expect([dots[0]!.colour, dots.at(-1)!.colour]).toEqual(['rgb(20, 80, 40)', 'rgb(20, 255, 40)']);
});

test('the spiral has six arms', () => {
  expect(new Set(strokesOf('spiral').map(({ colour }) => colour)).size).toBe(6);
});
