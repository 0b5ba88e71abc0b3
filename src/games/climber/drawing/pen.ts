// The few strokes that every picture of the climb is made of.

export type Pen = CanvasRenderingContext2D;
type Paint = string | CanvasGradient;
type Painter = (pen: Pen) => void;
type Size = [width: number, height: number];

export const oval = (x: number, y: number, rx: number, ry = rx, tilt = 0): Path2D => {
  const path = new Path2D();
  path.ellipse(x, y, rx, ry, tilt, 0, 2 * Math.PI);
  return path;
};

export const roundedBox = (w: number, h: number, r: number): Path2D =>
  new Path2D(
    `M${r} 0H${w - r}q${r} 0 ${r} ${r}V${h - r}q0 ${r} -${r} ${r}H${r}q-${r} 0 -${r} -${r}V${r}q0 -${r} ${r} -${r}z`,
  );

const pathOf = (shape: Path2D | string) => (typeof shape === 'string' ? new Path2D(shape) : shape);

export function fill(pen: Pen, paint: Paint, ...shapes: (Path2D | string)[]): void {
  pen.fillStyle = paint;
  for (const shape of shapes) pen.fill(pathOf(shape));
}

export function stroke(pen: Pen, paint: Paint, width: number, ...shapes: (Path2D | string)[]) {
  pen.strokeStyle = paint;
  pen.lineWidth = width;
  for (const shape of shapes) pen.stroke(pathOf(shape));
}

export function shaded(gradient: CanvasGradient, ...stops: [number, string][]): CanvasGradient {
  for (const [place, color] of stops) gradient.addColorStop(place, color);
  return gradient;
}

export function glow(pen: Pen, color: string, blur: number): void {
  pen.shadowColor = color;
  pen.shadowBlur = blur;
}

/** Paints with 0,0 at the point, and leaves the pen as it was. */
export function at(pen: Pen, x: number, y: number, paint: () => void): void {
  pen.save();
  pen.translate(x, y);
  paint();
  pen.restore();
}

const stamps = new Map<string, HTMLCanvasElement>();

/** For when the stamps so far won't be asked for again. */
export const forgetStamps = (): void => stamps.clear();

/**
 * Glows, gradients and flocks are too slow for a cheap phone to paint in every frame. A stamp is painted
 * once under its name, with 0,0 in the middle of its size, and from then on only copied.
 */
export function stamp(pen: Pen, name: string, size: Size, paint: Painter, x = 0, y = 0): void {
  const [w, h] = size;
  let picture = stamps.get(name);
  if (!picture) {
    picture = Object.assign(document.createElement('canvas'), { width: w, height: h });
    const own = picture.getContext('2d')!;
    own.translate(w / 2, h / 2);
    paint(own);
    stamps.set(name, picture);
  }
  pen.drawImage(picture, x - w / 2, y - h / 2);
}

/** On whole pixels a stamp is copied; between them it would be computed anew. */
export const stampAt = (pen: Pen, x: number, y: number, name: string, size: Size, paint: Painter) =>
  stamp(pen, name, size, paint, Math.round(x), Math.round(y));
