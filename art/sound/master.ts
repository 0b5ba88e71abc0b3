// The last hand on a recording: its loudness, and the file it becomes.
import { spawnSync } from 'node:child_process';
import { decibels, RATE, type Stereo } from './signal.ts';

const HIGHEST_PEAK = -2;

function ffmpeg([left, right]: Stereo, options: string[]): string {
  const both = new Float32Array(2 * left.length);
  left.forEach((sample, i) => both.set([sample, right[i]!], 2 * i));
  const raw = ['-f', 'f32le', '-ar', String(RATE), '-ac', '2', '-i', 'pipe:0'];
  const run = spawnSync('ffmpeg', ['-hide_banner', '-y', ...raw, ...options], {
    input: new Uint8Array(both.buffer),
    encoding: 'utf8',
  });
  if (run.status !== 0) throw new Error(run.stderr);
  return run.stderr;
}

/** Writes the sound at that loudness (in LUFS), softer when its peaks would be cut; says how. */
export function master(sides: Stereo, loudness: number, file: string, packing: string[]): string {
  const report = ffmpeg(sides, ['-af', 'loudnorm=print_format=json', '-f', 'null', '-']);
  const measured = JSON.parse(report.slice(report.lastIndexOf('{'))) as Record<string, string>;
  const [found, peak] = [Number(measured.input_i), Number(measured.input_tp)];
  const gain = Math.min(loudness - found, HIGHEST_PEAK - peak);
  const [left, right] = sides.map((side) => side.map((sample) => sample * decibels(gain)));
  ffmpeg([left!, right!], [...packing, '-map_metadata', '-1', file]);
  const seconds = sides[0].length / RATE;
  return `${seconds.toFixed(1)} s, ${(found + gain).toFixed(1)} LUFS, peak ${(peak + gain).toFixed(1)} dB`;
}
