// Lays every picture on one sheet, in the size that a phone shows it: one hand, one light?
//
//   node art/overview.ts sheet.png
import { readFile } from 'node:fs/promises';
import { chromium } from 'playwright-core';
import { findChromium } from '../tools/chromium.ts';
import { drawings, pictures } from './pictures/all.ts';
import { colour } from './toolkit/palette.ts';

/** Widths on a phone of 390 pixels, by a part of the file's name. */
const widths: [string, number][] = [
  ['velmo', 72],
  ['/presets/', 240],
  ['chats/', 195],
  ['images/splash-screen-pc', 420],
  ['images/splash', 195],
  ['images/livro', 140],
  ['images/imagens-SRD/livro', 140],
  ['images/pilha', 210],
  ['images/avatar', 120],
  ['images/login', 120],
  ['images/perfil', 120],
  ['images/forasteiro', 120],
  ['icons/favicon', 32],
  ['icons/', 64],
  ['images/', 350],
];
const kinds: Record<string, string> = { svg: 'svg+xml', jpeg: 'jpeg', webp: 'webp', png: 'png' };

const images = await Promise.all(
  [...Object.keys(pictures).map((name) => `public/assets/${name}`), ...Object.keys(drawings)].map(
    async (name) => {
      const bytes = await readFile(new URL(`../${name}`, import.meta.url), 'base64');
      const [, width] = widths.find(([part]) => name.includes(part))!;
      return `<img width="${width}" src="data:image/${kinds[name.split('.').at(-1)!]};base64,${bytes}">`;
    },
  ),
);

const browser = await chromium.launch({ executablePath: await findChromium() });
const page = await browser.newPage({ viewport: { width: 1480, height: 900 } });
await page.setContent(
  `<style>body{margin:0;padding:24px;background:${colour('wood-800')};display:flex;flex-wrap:wrap;gap:18px;align-items:center}</style>${images.join('')}`,
);
await page.screenshot({ path: process.argv[2] ?? 'overview.png', fullPage: true });
await browser.close();
