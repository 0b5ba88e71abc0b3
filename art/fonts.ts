// Cuts the library's typefaces down to the letters it uses and writes src/design/fonts.css.
//
//   node art/fonts.ts
//
// Each face gets a stand-in: a typeface of the device, stretched to the same width and height, so
// that nothing on a page moves when the real one arrives.
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { chromium } from 'playwright-core';
import subsetFont from 'subset-font';
import { findChromium } from '../tools/chromium.ts';

/** Portuguese, Spanish and English, and the names that occur in them. */
const letters =
  'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ' +
  'áàâãäçéèêëíìîïñóòôõöúùûüÁÀÂÃÄÇÉÈÊËÍÌÎÏÑÓÒÔÕÖÚÙÛÜºª';
const marks = ' .,;:!?¡¿…-–—“”‘’\'"()/&';
const text = `${letters}${marks}0123456789#%*+<=>@[\\]_{|}~^\`$§°·•×÷±²³¼½¾«»‹›€™−œŒ\u00a0`;

interface Face {
  family: string;
  /** File of the package, without its ending. */
  source: string;
  file: string;
  weight: string;
  italic?: boolean;
  characters: string;
  axes?: Record<string, number | { min: number; max: number }>;
}

const faces: Face[] = [
  {
    family: 'Cinzel Decorative',
    source: '@fontsource/cinzel-decorative/files/cinzel-decorative-latin-700-normal',
    file: 'cinzel-decorative',
    weight: '700',
    characters: text,
  },
  {
    family: 'Cinzel',
    source: '@fontsource/cinzel/files/cinzel-latin-700-normal',
    file: 'cinzel',
    weight: '700',
    characters: text,
  },
  {
    // its worn outlines weigh most, so it carries only what stories are told with
    family: 'IM Fell English',
    source: '@fontsource/im-fell-english/files/im-fell-english-latin-400-normal',
    file: 'im-fell-english',
    weight: '400',
    characters: `${letters}${marks}0123456789`,
  },
  {
    family: 'Literata',
    source: '@fontsource-variable/literata/files/literata-latin-wght-normal',
    file: 'literata',
    weight: '400 700',
    characters: text,
    axes: { wght: { min: 400, max: 700 } },
  },
  {
    family: 'Literata',
    source: '@fontsource-variable/literata/files/literata-latin-wght-italic',
    file: 'literata-italic',
    weight: '400',
    italic: true,
    characters: text,
    axes: { wght: 400 },
  },
];

/** Typefaces that devices have, the likelier ones last, with their mean width of a letter in ems. */
const standIns = [
  {
    local: ['Times New Roman', 'Liberation Serif'],
    bold: ' Bold',
    widths: { regular: 0.4183, bold: 0.4463 },
  },
  { local: ['Georgia'], bold: ' Bold', widths: { regular: 0.4601, bold: 0.5357 } },
  { local: ['Noto Serif'], bold: ' Bold', widths: { regular: 0.4987, bold: 0.529 } },
];
const sample =
  'O saber é a luz que atravessa as sombras do esquecimento. Em cada página, uma descoberta espera por quem lê com atenção.';

const folder = new URL('../src/design/fonts/', import.meta.url).pathname;
await rm(folder, { recursive: true, force: true });
await mkdir(folder, { recursive: true });

const browser = await chromium.launch({ executablePath: await findChromium() });
const page = await browser.newPage();

/** Mean width of a letter, and the room above and below the line, in ems. */
const measure = (font: Buffer, weight: string) =>
  page.evaluate(
    async ({ url, weight, sample }) => {
      const face = new FontFace('measured', `url(${url})`, { weight });
      document.fonts.add(await face.load());
      const canvas = document.createElement('canvas').getContext('2d')!;
      canvas.font = `${weight.slice(0, 3)} 1000px measured`;
      const found = canvas.measureText(sample);
      document.fonts.delete(face);
      return {
        width: found.width / sample.length / 1000,
        ascent: found.fontBoundingBoxAscent / 1000,
        descent: found.fontBoundingBoxDescent / 1000,
      };
    },
    { url: `data:font/woff2;base64,${font.toString('base64')}`, weight, sample },
  );

const percent = (share: number) => `${(share * 100).toFixed(1)}%`;

let css = '/* Written by art/fonts.ts. */\n';
for (const { family, source, file, weight, italic, characters, axes } of faces) {
  const whole = await readFile(new URL(`../node_modules/${source}.woff2`, import.meta.url));
  const font = await subsetFont(whole, characters, {
    targetFormat: 'woff2',
    variationAxes: axes,
  });
  await writeFile(`${folder}${file}.woff2`, font);
  console.log(`${(font.length / 1024).toFixed(1).padStart(7)} KB  ${file}.woff2`);
  css += `
@font-face {
  font-family: '${family}';
  font-style: ${italic ? 'italic' : 'normal'};
  font-weight: ${weight};
  font-display: swap;
  src: url('./fonts/${file}.woff2') format('woff2');
}
`;
  if (italic) continue;
  const real = await measure(font, weight);
  for (const { local, bold, widths } of standIns) {
    const heavy = weight === '700';
    const adjust = real.width / widths[heavy ? 'bold' : 'regular'];
    const sources = local.map((name) => `local('${name}${heavy ? bold : ''}')`).join(', ');
    css += `
@font-face {
  font-family: '${family} Fallback';
  font-weight: ${weight.slice(0, 3)};
  src: ${sources};
  size-adjust: ${percent(adjust)};
  ascent-override: ${percent(real.ascent / adjust)};
  descent-override: ${percent(real.descent / adjust)};
  line-gap-override: 0%;
}
`;
  }
}
await writeFile(new URL('../src/design/fonts.css', import.meta.url), css);
await browser.close();
