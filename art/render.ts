// Draws every picture of the library and writes it where the pages look for it.
//
//   node art/render.ts                 all of them
//   node art/render.ts mago serie      those whose file name holds one of the words
//
// A picture is a function that gives SVG (art/pictures/), made from the props, materials and light
// of art/props/ and art/toolkit/; colours come from src/design/tokens.css. `studio.brush` paints a
// drawing over by hand, `studio.paint` gives any drawing as PNG.
//
// For films: the hall of the library is a room with a camera. One frame is
//   hall(view) + flames(view, moment) + gate(view, open, moment) + vignette(width, height)
// with the camera moving along z (from -16, before the gate, to 25) and `moment` counting up.
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { drawings, pictures } from './pictures/all.ts';
import { openStudio, pack } from './toolkit/studio.ts';

const root = new URL('..', import.meta.url).pathname;
const words = process.argv.slice(2);
const wanted = (name: string) => !words.length || words.some((word) => name.includes(word));

async function save(name: string, content: string | Buffer) {
  const file = join(root, name);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, content);
  console.log(`${(content.length / 1024).toFixed(1).padStart(7)} KB  ${name}`);
}

for (const [name, draw] of Object.entries(drawings)) if (wanted(name)) await save(name, draw());

const studio = await openStudio();
for (const [name, { draw, ...packing }] of Object.entries(pictures)) {
  if (!wanted(name)) continue;
  const picture = await draw(studio);
  // Painted at twice the size, so that the scaling down smooths every edge.
  const painting = await studio.paint(picture, (2 * packing.width) / picture.width);
  await save(`public/assets/${name}`, await pack(painting, name, packing));
}
await studio.close();
