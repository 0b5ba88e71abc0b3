// Paints a flat drawing over by hand: strokes from broad to fine that follow its forms, the finer
// ones only where the broad ones missed. Runs inside the browser page, so it uses no import.
export interface Brushwork {
  /** Brush radii in pixels, the broadest first. */
  radii: number[];
  /** How far a spot may be off its colour before a finer brush mends it. */
  tolerance: number;
  /** How much the colour wanders from stroke to stroke. */
  play: number;
  seed: number;
}

/** Gives the painting as the address of a PNG; what was transparent stays so. */
export async function paintOver({
  source,
  ...work
}: Brushwork & { source: string }): Promise<string> {
  const drawing = new Image();
  drawing.src = source;
  await drawing.decode();
  const { width, height } = drawing;
  const surface = () => {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas.getContext('2d', { willReadFrequently: true })!;
  };
  // The colours run on beyond the edges, so that no stroke picks up emptiness.
  const ground = surface();
  ground.drawImage(drawing, 0, 0);
  ground.globalCompositeOperation = 'destination-over';
  for (const spread of [2, 6, 18, 54]) {
    ground.filter = `blur(${spread}px)`;
    for (let i = 0; i < 5; i++) ground.drawImage(drawing, 0, 0);
  }
  const picture = ground.canvas;

  let state = work.seed * 7919 + 1;
  const luck = () => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return (state >>> 8) / 16777216;
  };

  const canvas = surface();
  canvas.filter = `blur(${work.radii[0]}px)`;
  canvas.drawImage(picture, 0, 0);
  canvas.filter = 'none';
  canvas.lineCap = canvas.lineJoin = 'round';

  for (const [layer, radius] of work.radii.entries()) {
    const guide = surface();
    guide.filter = `blur(${radius * 0.5}px)`;
    guide.drawImage(picture, 0, 0);
    const wanted = guide.getImageData(0, 0, width, height).data;
    const now = canvas.getImageData(0, 0, width, height).data;
    const light = new Float32Array(width * height);
    for (let i = 0; i < light.length; i++)
      light[i] = 0.3 * wanted[4 * i]! + 0.59 * wanted[4 * i + 1]! + 0.11 * wanted[4 * i + 2]!;
    const off = (i: number) =>
      Math.abs(wanted[4 * i]! - now[4 * i]!) +
      Math.abs(wanted[4 * i + 1]! - now[4 * i + 1]!) +
      Math.abs(wanted[4 * i + 2]! - now[4 * i + 2]!);

    const step = Math.max(2, Math.round(radius));
    const starts: number[] = [];
    for (let y = 0; y < height; y += step) {
      for (let x = 0; x < width; x += step) {
        let worst = 0;
        let place = 0;
        let sum = 0;
        let count = 0;
        for (let v = y; v < Math.min(height, y + step); v += 1 + (step >> 3)) {
          for (let u = x; u < Math.min(width, x + step); u += 1 + (step >> 3)) {
            const i = v * width + u;
            const error = off(i) + luck();
            sum += error;
            count++;
            if (error > worst) [worst, place] = [error, i];
          }
        }
        if (layer === 0 || sum / count > work.tolerance) starts.push(place);
      }
    }
    for (let i = starts.length - 1; i > 0; i--) {
      const j = Math.floor(luck() * (i + 1));
      [starts[i], starts[j]] = [starts[j]!, starts[i]!];
    }

    for (const start of starts) {
      let x = start % width;
      let y = Math.floor(start / width);
      const tone = [0, 1, 2].map((c) => wanted[4 * start + c]!);
      const shift = (luck() - 0.5) * work.play * (radius > 4 ? 40 : 14);
      const warmth = (luck() - 0.5) * work.play * (radius > 4 ? 26 : 8);
      const points: [number, number][] = [[x, y]];
      let [dx, dy] = [0, 0];
      for (let i = 0; i < 14; i++) {
        const [u, v] = [Math.round(x), Math.round(y)];
        if (u < 2 || v < 2 || u >= width - 2 || v >= height - 2) break;
        const at = v * width + u;
        if (i > 1) {
          const drift = [0, 1, 2].reduce((s, c) => s + Math.abs(wanted[4 * at + c]! - tone[c]!), 0);
          if (drift > off(at) && drift > 22) break;
        }
        const gx = light[at + 1]! - light[at - 1]!;
        const gy = light[at + width]! - light[at - width]!;
        const strength = Math.hypot(gx, gy);
        // along the form; where there is none, a calm sweep
        let [nx, ny] =
          strength > 0.4 ? [-gy / strength, gx / strength] : [1, 0.25 * Math.sin(x / 90 + y / 60)];
        if (dx * nx + dy * ny < 0) [nx, ny] = [-nx, -ny];
        nx = 0.6 * nx + 0.4 * dx;
        ny = 0.6 * ny + 0.4 * dy;
        const long = Math.hypot(nx, ny) || 1;
        [dx, dy] = [nx / long, ny / long];
        x += dx * radius;
        y += dy * radius;
        points.push([x, y]);
      }
      const stroke = (wide: number, aside: number, lighter: number, opacity: number) => {
        canvas.strokeStyle = `rgba(${tone[0]! + shift + warmth + lighter},${tone[1]! + shift + lighter},${tone[2]! + shift - warmth + lighter},${opacity})`;
        canvas.lineWidth = wide;
        canvas.beginPath();
        points.forEach(([u, v], i) =>
          canvas[i ? 'lineTo' : 'moveTo'](u - dy * aside, v + dx * aside),
        );
        if (points.length === 1) canvas.lineTo(points[0]![0] + 0.1, points[0]![1]);
        canvas.stroke();
      };
      stroke(radius * 2, 0, 0, layer === 0 ? 0.8 : 0.92);
      if (radius > 4) {
        for (let bristle = 0; bristle < 4; bristle++)
          stroke(
            radius * 0.28,
            (luck() - 0.5) * radius * 1.5,
            (luck() - 0.45) * 22 * work.play,
            0.5,
          );
      }
    }
  }
  canvas.globalCompositeOperation = 'destination-in';
  canvas.drawImage(drawing, 0, 0);
  return canvas.canvas.toDataURL('image/png');
}
