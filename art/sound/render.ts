// Renders the library's music and sounds into public/assets/audio:
//
//   node art/sound/render.ts          everything
//   node art/sound/render.ts fundo-3  only the files whose names hold "fundo-3"
import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { bookAwake, bookOpens, bookSealed, notice, shelfOpens } from './effects.ts';
import { perform } from './perform.ts';
import { candlelight } from './pieces/candlelight.ts';
import { guildFair } from './pieces/guild-fair.ts';
import { morningInTheScriptorium } from './pieces/morning-in-the-scriptorium.ts';
import { rainOnTheRoof } from './pieces/rain-on-the-roof.ts';
import { wizardsTower } from './pieces/wizards-tower.ts';
import { decibels, RATE, type Stereo } from './signal.ts';

interface Recording {
  sound: () => Stereo;
  /** Loudness in LUFS: music stays behind the reading, a signal must be noticed. */
  loudness: number;
  kilobits: number;
  channels: 1 | 2;
}

const music = (sound: Recording['sound']): Recording => ({
  sound,
  loudness: -20,
  kilobits: 80,
  channels: 2,
});
// The pages play these at a tenth of their volume.
const effect = (sound: Recording['sound']): Recording => ({
  sound,
  loudness: -15,
  kilobits: 64,
  channels: 1,
});

const recordings: Record<string, Recording> = {
  'musica-bg/musica-fundo-1.mp3': music(() => perform(morningInTheScriptorium)),
  'musica-bg/musica-fundo-2.mp3': music(() => perform(rainOnTheRoof)),
  'musica-bg/musica-fundo-3.mp3': music(() => perform(guildFair)),
  'musica-bg/musica-fundo-4.mp3': music(() => perform(candlelight)),
  'musica-bg/musica-fundo-5.mp3': music(() => perform(wizardsTower)),
  'sfx/som-serie.mp3': effect(shelfOpens),
  'sfx/som-livro-disponivel.mp3': effect(bookAwake),
  'sfx/som-livro-indisponivel.mp3': effect(bookSealed),
  'sfx/livro-abrindo.mp3': effect(bookOpens),
  'sfx/musica-aviso.mp3': effect(notice),
};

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

function write(file: string, { sound, loudness, kilobits, channels }: Recording) {
  const sides = sound();
  const report = ffmpeg(sides, ['-af', 'loudnorm=print_format=json', '-f', 'null', '-']);
  const measured = JSON.parse(report.slice(report.lastIndexOf('{'))) as Record<string, string>;
  const gain = Math.min(
    loudness - Number(measured.input_i),
    HIGHEST_PEAK - Number(measured.input_tp),
  );
  for (const side of sides) side.forEach((sample, i) => (side[i] = sample * decibels(gain)));
  const path = fileURLToPath(new URL(`../../public/assets/audio/${file}`, import.meta.url));
  mkdirSync(dirname(path), { recursive: true });
  const format = ['-c:a', 'libmp3lame', '-b:a', `${kilobits}k`, '-ac', String(channels)];
  ffmpeg(sides, [...format, '-map_metadata', '-1', path]);
  console.log(
    `${file}  ${(sides[0].length / RATE).toFixed(1)} s,` +
      ` ${(Number(measured.input_i) + gain).toFixed(1)} LUFS,` +
      ` peak ${(Number(measured.input_tp) + gain).toFixed(1)} dB`,
  );
}

const wanted = process.argv[2] ?? '';
for (const [file, recording] of Object.entries(recordings))
  if (file.includes(wanted)) write(file, recording);
