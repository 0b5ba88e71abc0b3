// Four drawings made by a rule. Each is a generator that rests after every stroke, so that a slow phone
// can draw it in pieces. Lengths are the canvas's own units, with y pointing down.

export type Kind = 'sierpinski' | 'tree' | 'fern' | 'spiral';

/** What they need of a canvas's context. */
export type Pen = Pick<
  CanvasRenderingContext2D,
  | 'fillStyle'
  | 'strokeStyle'
  | 'lineWidth'
  | 'beginPath'
  | 'closePath'
  | 'moveTo'
  | 'lineTo'
  | 'fill'
  | 'stroke'
  | 'fillRect'
>;

type Point = readonly [x: number, y: number];
type Drawing = Generator<void, void, void>;

export const night = '#0a0a1a';
const palette = ['#f59e0b', '#c2410c', '#3730a3', '#10b981', '#e11d48', '#0ea5e9'];

const between = ([x1, y1]: Point, [x2, y2]: Point): Point => [(x1 + x2) / 2, (y1 + y2) / 2];

/** Every triangle holds three of half its size. */
function* triangle(pen: Pen, corners: readonly [Point, Point, Point], depth: number): Drawing {
  const [top, right, left] = corners;
  const colour = palette[depth % palette.length]!;
  pen.beginPath();
  pen.moveTo(...top);
  pen.lineTo(...right);
  pen.lineTo(...left);
  pen.closePath();
  pen.fillStyle = colour + (depth > 0 ? '33' : '88');
  pen.fill();
  yield;
  if (depth === 0) return;
  pen.strokeStyle = colour;
  pen.lineWidth = 0.5;
  pen.stroke();
  const [beside, below, across] = [between(top, right), between(right, left), between(left, top)];
  yield* triangle(pen, [top, beside, across], depth - 1);
  yield* triangle(pen, [beside, right, below], depth - 1);
  yield* triangle(pen, [across, below, left], depth - 1);
}

/** Every branch ends in three shorter ones. */
function* branch(pen: Pen, [x, y]: Point, turn: number, length: number, depth: number): Drawing {
  if (depth === 0 || length < 2) return;
  const end: Point = [x + length * Math.cos(turn), y + length * Math.sin(turn)];
  pen.strokeStyle = `hsl(${25 * depth + 80}, 70%, ${40 + 5 * depth}%)`;
  pen.lineWidth = 0.6 * depth;
  pen.beginPath();
  pen.moveTo(x, y);
  pen.lineTo(...end);
  pen.stroke();
  yield;
  yield* branch(pen, end, turn - 0.4, length * 0.72, depth - 1);
  yield* branch(pen, end, turn + 0.4, length * 0.72, depth - 1);
  yield* branch(pen, end, turn - 0.15, length * 0.6, depth - 1);
}

const fernPoints = 50_000;

/** Michael Barnsley's four rules and how often each is drawn by lot: the stem, the leaf, its two sides. */
const fernRules = [
  { upTo: 0.01, x: [0, 0, 0], y: [0, 0.16, 0] },
  { upTo: 0.86, x: [0.85, 0.04, 0], y: [-0.04, 0.85, 1.6] },
  { upTo: 0.93, x: [0.2, -0.26, 0], y: [0.23, 0.22, 1.6] },
  { upTo: 1, x: [-0.15, 0.28, 0], y: [0.26, 0.24, 0.44] },
] as const;

function* fern(pen: Pen, width: number, height: number, random = Math.random): Drawing {
  let [x, y] = [0, 0];
  for (let point = 0; point < fernPoints; point += 1) {
    const lot = random();
    const rule = fernRules.find(({ upTo }) => lot < upTo)!;
    const next = ([ofX, ofY, more]: readonly [number, number, number]) => ofX * x + ofY * y + more;
    [x, y] = [next(rule.x), next(rule.y)];
    const green = Math.min(255, 80 + Math.floor((200 * point) / fernPoints));
    pen.fillStyle = `rgb(20, ${green}, 40)`;
    pen.fillRect(width / 2 + (x * width) / 12, height - (y * height) / 12, 1, 1);
    yield;
  }
}

/** Six arms around one centre, no part of which holds the whole. */
function* spiral(pen: Pen, width: number, height: number): Drawing {
  for (const [arm, colour] of palette.entries()) {
    pen.strokeStyle = colour;
    pen.lineWidth = 1.5;
    pen.beginPath();
    for (let angle = 0; angle <= 20 * Math.PI; angle += 0.05) {
      const radius = angle * (7 + 3 * arm);
      const turn = angle + 1.05 * arm;
      pen.lineTo(width / 2 + radius * Math.cos(turn), height / 2 + radius * Math.sin(turn));
    }
    pen.stroke();
    yield;
  }
}

const margin = 18;

export const shapes: Readonly<Record<Kind, (pen: Pen, width: number, height: number) => Drawing>> =
  {
    sierpinski: (pen, width, height) =>
      triangle(
        pen,
        [
          [width / 2, margin],
          [width - margin, height - margin],
          [margin, height - margin],
        ],
        6,
      ),
    tree: (pen, width, height) => branch(pen, [width / 2, height - 10], -Math.PI / 2, 68, 12),
    fern,
    spiral,
  };
