/*
 * Checks the site from two sides. Through a browser and plain fetch, an unknown address must
 * answer with status 404 and offer a link to the library. On disk, under siteDir, long paragraphs
 * sampled from the book pages must not turn up in other pages, scripts or JSON.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { siteDir } from '../tools/build.ts';
import { useBrowser, visit } from './help/browser.ts';
import { schoolUrl } from './help/own-school.ts';

useBrowser();

test('a missing page is a real 404 that leads back to the library', async () => {
  const answer = await fetch(`${schoolUrl()}/nao-existe.html`);
  expect(answer.status).toBe(404);
  const page = await visit('/nao-existe.html');
  await page.getByRole('link', { name: 'Voltar à biblioteca' }).click();
  expect(new URL(page.url()).pathname).toBe('/index.html');
});

test('a corrected word changes its book alone: no script and no other page says what a book says', () => {
  const read = (name: string) => readFileSync(join(siteDir, name), 'utf8');
  const files = readdirSync(siteDir, { recursive: true, encoding: 'utf8' });
  const isBook = (name: string) => name.startsWith('livros/');
  const pages = files.filter((name) => isBook(name) && name.endsWith('.html'));
  const elsewhere = files
    .filter((name) => !isBook(name) && /\.(html|js|json)$/.test(name))
    .map(read);
  // Up to five paragraphs from the end of each page. Text with entities, quotes or inner tags is
  // left out, as it could be written differently inside a script.
  const said = pages.flatMap((name) =>
    [...read(name).matchAll(/<p[^>]*>([^<&"'`]{80,})<\/p>/g)].map(([, text]) => text!).slice(-5),
  );
  // An empty sample would let the next check pass without comparing anything.
  expect(said.length).toBeGreaterThan(pages.length);
  expect(said.filter((text) => elsewhere.some((file) => file.includes(text)))).toEqual([]);
});
