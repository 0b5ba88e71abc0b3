// A film is a drawing that depends on the time. Each frame is painted by the studio and handed to
// ffmpeg, so the same second always looks the same.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { Studio } from '../toolkit/studio.ts';

export interface Film {
  /** Size of the drawing, and the width in pixels to which the film is scaled. */
  width: number;
  height: number;
  pixels: number;
  seconds: number;
  /** Frames a second. */
  rate: number;
  /** The body of the drawing at that second. */
  frame: (time: number) => string;
}

export const easeInOut = (from: number, to: number, time: number): number => {
  const share = Math.min(1, Math.max(0, (time - from) / (to - from)));
  return share ** 3 * (10 - 15 * share + 6 * share ** 2);
};

export async function shoot(studio: Studio, film: Film, file: string, packing: string[]) {
  const { width, height, pixels, seconds, rate } = film;
  await mkdir(dirname(file), { recursive: true });
  const input = ['-f', 'image2pipe', '-framerate', String(rate), '-c:v', 'png', '-i', 'pipe:0'];
  const ffmpeg = spawn('ffmpeg', ['-v', 'error', '-y', ...input, ...packing, file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const ended = once(ffmpeg, 'close');
  for (let frame = 0; frame < Math.round(seconds * rate); frame++) {
    const body = film.frame(frame / rate);
    const painting = await studio.paint({ width, height, body }, pixels / width);
    if (!ffmpeg.stdin.write(painting)) await once(ffmpeg.stdin, 'drain');
  }
  ffmpeg.stdin.end();
  const [code] = await ended;
  if (code !== 0) throw new Error(`ffmpeg could not pack ${file}`);
}
