/*
 * Checks a book built from blocks: a guest piece keeps its own styling, topics have their own
 * tabs, and quizzes of whole sections report to the summary. A second test reads the served files
 * without a browser.
 */
import { expect, inject, test } from 'vitest';
import { answer } from '../help/answer.ts';
import { phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

test("sections have quizzes, topics their own tabs, and another room's piece its place", async () => {
  const page = await visit('/livros/blocos.html', { ...phone, baseURL: inject('sampleUrl') });
  const guest = page.locator('#bloco .guest', { hasText: 'acordado' });
  expect(await guest.evaluate((element) => getComputedStyle(element).opacity)).toBe('0.5');

  expect(await page.locator('#topic-a').getByRole('tab').allInnerTexts()).toEqual([
    'Lição',
    'Roda',
  ]);
  await page.getByRole('tab', { name: 'Roda' }).tap();
  await page.locator('#poll-v .vote-opt').first().waitFor();

  await page.getByRole('tab', { name: 'Desafio' }).tap();
  for (const section of ['bloco', 'simulado']) {
    // Choosing the first option three times gets one right, hence 1/3 for both sections.
    for (const at of [0, 1, 2]) await answer(page, `qz_${section}_q${at}`, 0);
    await page.locator(`#sumario a[href="#${section}"]`).getByText('1/3').waitFor();
  }
});

test('a book gets the styles and scripts of its own activities, and of no others', async () => {
  const site = inject('sampleUrl');
  const html = await (await fetch(`${site}/livros/blocos.html`)).text();
  const files = Array.from(
    html.matchAll(/"(\/assets\/app\/[^"]+\.(?:js|css))"/g),
    ([, path]) => path,
  );
  const texts = await Promise.all(files.map(async (path) => (await fetch(site + path)).text()));
  // The page and its files are searched together, so a style counts whether it is inlined or
  // linked.
  const all = html + texts.join();
  expect(all.includes('.vote-fill')).toBe(true);
  expect(all.includes('lg-memory-card')).toBe(false);
});
