// Renders the library's films into public/assets/gif:
//
//   node art/film/render.ts         everything, some minutes each
//   node art/film/render.ts intro   only the files whose names hold "intro"
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { doorsOpen } from '../sound/effects.ts';
import { master } from '../sound/master.ts';
import { openStudio, type Studio } from '../toolkit/studio.ts';
import { bookOpening, leafingThrough } from './book.ts';
import { shoot, type Film } from './film.ts';
import { eveningInTheHall, theWayIn, theWideWayIn } from './hall.ts';

/** Plays on every phone, and begins before the whole file has arrived. */
const h264 = (quality: number) => [
  // The format counts in pairs of pixels.
  ...['-vf', 'crop=trunc(iw/2)*2:trunc(ih/2)*2'],
  ...['-c:v', 'libx264', '-preset', 'veryslow', '-crf', String(quality)],
  ...['-pix_fmt', 'yuv420p', '-movflags', '+faststart', '-map_metadata', '-1'],
];

/** Lies on parchment and has no edge: its faint parts are painted on parchment, the rest is clear. */
const onParchment = [
  '-filter_complex',
  'format=rgba,split=3[film][form][ground];' +
    '[form]alphaextract,lutyuv=y=min(4*val\\,255)[clear];' +
    '[ground]lutrgb=r=242:g=227:b=192:a=255[sheet];' +
    '[sheet][film]overlay,format=rgba[whole];' +
    '[whole][clear]alphamerge,format=yuva420p',
  ...['-c:v', 'libvpx-vp9', '-crf', '34', '-b:v', '0', '-auto-alt-ref', '0'],
  ...['-row-mt', '1', '-map_metadata', '-1'],
];

interface Reel {
  film: (studio: Studio) => Promise<Film>;
  packing: string[];
  sounds?: boolean;
}

const reels: Record<string, Reel> = {
  'intro-mobile.mp4': { film: theWayIn, packing: h264(25), sounds: true },
  'intro-pc.mp4': { film: theWideWayIn, packing: h264(26), sounds: true },
  'vide-de-fundo.mp4': { film: eveningInTheHall, packing: h264(23) },
  'carregando-video.mp4': { film: leafingThrough, packing: h264(27) },
  'livro-abrindo.webm': { film: bookOpening, packing: onParchment },
};

const wanted = process.argv[2] ?? '';
const studio = await openStudio();
const desk = await mkdtemp(join(tmpdir(), 'film-'));
for (const [name, { film: plan, packing, sounds }] of Object.entries(reels)) {
  if (!name.includes(wanted)) continue;
  const film = await plan(studio);
  const track = join(desk, 'sound.m4a');
  if (sounds) master(doorsOpen(film.seconds), -20, track, ['-c:a', 'aac', '-b:a', '80k']);
  const sound = sounds ? ['-i', track, '-c:a', 'copy'] : ['-an'];
  const file = fileURLToPath(new URL(`../../public/assets/gif/${name}`, import.meta.url));
  await shoot(studio, film, file, [...sound, ...packing]);
  console.log(`${name}  ${film.seconds} s`);
}
await rm(desk, { recursive: true });
await studio.close();
