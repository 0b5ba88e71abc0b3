// Renders the library's music and sounds into public/assets/audio:
//
//   node art/sound/render.ts          everything
//   node art/sound/render.ts fundo-3  only the files whose names hold "fundo-3"
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { bookAwake, bookOpens, bookSealed, notice, shelfOpens } from './effects.ts';
import { master } from './master.ts';
import { perform } from './perform.ts';
import { candlelight } from './pieces/candlelight.ts';
import { guildFair } from './pieces/guild-fair.ts';
import { morningInTheScriptorium } from './pieces/morning-in-the-scriptorium.ts';
import { rainOnTheRoof } from './pieces/rain-on-the-roof.ts';
import { wizardsTower } from './pieces/wizards-tower.ts';
import type { Stereo } from './signal.ts';

/**
 * Pairs each output name with a function that makes its sound, then renders the chosen ones in
 * turn through `master` and prints what it returns. Music and effects share one shape, loudness
 * and packing, so the loop treats them alike.
 */
const mp3 = (kilobits: number) => ['-c:a', 'libmp3lame', '-b:a', `${kilobits}k`];
const music = { loudness: -20, packing: mp3(80) };
// One channel is enough. The pages play these at a tenth of their volume.
const effect = {
  loudness: -15,
  packing: ['-af', 'pan=mono|c0=0.5*c0+0.5*c1', ...mp3(64)],
};

/**
 * The sounds are functions, so nothing is computed until the loop calls one.
 */
const recordings: Record<string, typeof music & { sound: () => Stereo }> = {
  'musica-bg/musica-fundo-1.mp3': { sound: () => perform(morningInTheScriptorium), ...music },
  'musica-bg/musica-fundo-2.mp3': { sound: () => perform(rainOnTheRoof), ...music },
  'musica-bg/musica-fundo-3.mp3': { sound: () => perform(guildFair), ...music },
  'musica-bg/musica-fundo-4.mp3': { sound: () => perform(candlelight), ...music },
  'musica-bg/musica-fundo-5.mp3': { sound: () => perform(wizardsTower), ...music },
  'sfx/som-serie.mp3': { sound: shelfOpens, ...effect },
  'sfx/som-livro-disponivel.mp3': { sound: bookAwake, ...effect },
  'sfx/som-livro-indisponivel.mp3': { sound: bookSealed, ...effect },
  'sfx/livro-abrindo.mp3': { sound: bookOpens, ...effect },
  'sfx/musica-aviso.mp3': { sound: notice, ...effect },
};

const wanted = process.argv[2] ?? '';
for (const [name, { sound, loudness, packing }] of Object.entries(recordings)) {
  // The text is sought in the whole key, folder included, so `sfx/` picks the five effects.
  // Without a match nothing is written.
  if (!name.includes(wanted)) continue;
  // Resolved from this module's own place, so the working directory does not matter.
  const file = fileURLToPath(new URL(`../../public/assets/audio/${name}`, import.meta.url));
  mkdirSync(dirname(file), { recursive: true });
  console.log(`${name}  ${master(sound(), loudness, file, packing)}`);
}
