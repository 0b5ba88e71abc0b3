// Turns drawings into pictures: Chromium paints the SVG, sharp scales and packs it.
import { readFileSync } from 'node:fs';
import { chromium, type Browser, type Page } from 'playwright-core';
import sharp from 'sharp';
import { findChromium } from '../../tools/chromium.ts';
import { paintOver, type Brushwork } from './brush.ts';
import { toSvg, type Picture } from './svg.ts';

const fontFile = (name: string) =>
  readFileSync(new URL(`../../node_modules/@fontsource/${name}.woff2`, import.meta.url), 'base64');

const face = (family: string, weight: number, name: string) =>
  `@font-face{font-family:'${family}';font-weight:${weight};src:url(data:font/woff2;base64,${fontFile(name)})}`;

const style = () =>
  face('Cinzel', 900, 'cinzel/files/cinzel-latin-900-normal') +
  face('Cinzel', 700, 'cinzel/files/cinzel-latin-700-normal') +
  face('Cinzel Decorative', 900, 'cinzel-decorative/files/cinzel-decorative-latin-900-normal') +
  face('IM Fell English', 400, 'im-fell-english/files/im-fell-english-latin-400-normal') +
  'body{margin:0}svg{display:block}';

export interface Studio {
  /** The drawing as PNG bytes, transparent where nothing is drawn. */
  paint: (picture: Picture, scale?: number) => Promise<Buffer>;
  /** The drawing painted over with brushes, as a piece for another drawing. */
  brush: (picture: Picture, brushwork?: Partial<Brushwork> & { scale?: number }) => Promise<string>;
  close: () => Promise<void>;
}

export async function openStudio(): Promise<Studio> {
  const browser: Browser = await chromium.launch({ executablePath: await findChromium() });
  const page: Page = await browser.newPage();
  await page.setContent(`<style>${style()}</style><main></main>`);
  // Text is only painted with a face that has arrived.
  await page.evaluate(async () => {
    await Promise.all([...document.fonts].map((font) => font.load()));
  });
  const paint = async (picture: Picture, scale = 1) => {
    const width = Math.round(picture.width * scale);
    const height = Math.round(picture.height * scale);
    await page.setViewportSize({ width, height });
    await page.evaluate((svg) => {
      document.querySelector('main')!.innerHTML = svg;
    }, toSvg(picture));
    return page.screenshot({ omitBackground: true, clip: { x: 0, y: 0, width, height } });
  };
  return {
    paint,
    async brush(picture, { scale = 2, ...brushwork } = {}) {
      const drawing = await paint(picture, scale);
      const painting = await page.evaluate(paintOver, {
        radii: [12, 6, 3, 1.5, 0.8].map((radius) => radius * scale),
        tolerance: 42,
        play: 0.5,
        seed: 1,
        ...brushwork,
        source: `data:image/png;base64,${drawing.toString('base64')}`,
      });
      return `<image width="${picture.width}" height="${picture.height}" href="${painting}"/>`;
    },
    close: () => browser.close(),
  };
}

export interface Packing {
  /** Width of the file in pixels; the height follows. */
  width: number;
  quality?: number;
}

/** Packs a painting as the file name's ending says. */
export async function pack(
  painting: Buffer,
  name: string,
  { width, quality = 80 }: Packing,
): Promise<Buffer> {
  if (name.endsWith('.svg')) {
    // As a drawing it would lack its typeface, and a cheap phone would have to compute its light.
    const inner = await pack(painting, '.webp', { width, quality });
    const { height } = await sharp(inner).metadata();
    const size = `width="${width}" height="${height}"`;
    const image = `<image ${size} href="data:image/webp;base64,${inner.toString('base64')}"/>`;
    return Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">${image}</svg>`,
    );
  }
  const picture = sharp(painting).resize({ width, kernel: 'lanczos3' });
  if (name.endsWith('.webp'))
    return picture.webp({ quality, alphaQuality: 90, effort: 6, smartSubsample: true }).toBuffer();
  if (name.endsWith('.jpeg')) return picture.jpeg({ quality, mozjpeg: true }).toBuffer();
  return picture.png({ palette: true, quality, effort: 10 }).toBuffer();
}
