/*
 * Follows the ways through the library: the browser's history, the phone's back button, the return
 * from a book and the navigation bar. The history tests walk from shelf to landing and one step
 * further, where the library asks before it lets the reader go. In the phone shell the same
 * question ends in a call to close the application, which the shell helper records. Since the
 * tests go by real history entries, the order of their steps matters.
 */
import { expect, test } from 'vitest';
import type { Page } from 'playwright-core';
import { desktop, useBrowser } from '../help/browser.ts';
import { libraryIsOpen, visitHomeAs } from '../help/home.ts';
import { schoolUrl } from '../help/own-school.ts';
import { insidePhoneShell, pressBackButton, shellCalls } from '../help/phone-shell.ts';

useBrowser();

/**
 * Exact, because a looser match would also find '1ª Série do Ensino Médio'.
 */
const shelf = (page: Page) => page.getByRole('heading', { name: '1ª Série', exact: true });
const openShelf = (page: Page) => page.getByRole('button', { name: '1ª Série' }).click();
const question = (page: Page) => page.getByRole('alertdialog', { name: 'Sair da biblioteca?' });
const hidden = { state: 'hidden' } as const;

test('the browser steps between landing and shelf, and asks before it leaves the library', async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva', desktop);
  await openShelf(page);
  await shelf(page).waitFor();
  await page.goBack();
  await shelf(page).waitFor(hidden);
  await page.goForward();
  await shelf(page).waitFor();
  expect(new URL(page.url()).searchParams.get('klv-group')).toBe('pdv-1-serie');

  await page.getByRole('button', { name: 'Voltar' }).click();
  await shelf(page).waitFor(hidden);
  await page.goBack();
  await question(page).waitFor();
  // Focus starts on the choice to stay, so a hasty Enter does not leave the library.
  expect(await page.locator(':focus').textContent()).toBe('Ficar');
  await page.keyboard.press('Escape');
  await question(page).waitFor(hidden);
  // Escape counts as staying, and the address is the landing page's again, without a shelf in its
  // query.
  expect(page.url()).toBe(`${schoolUrl()}/index.html`);

  // A reload puts more of the library's own entries into the history.
  await page.reload();
  await libraryIsOpen(page);
  await page.goBack();
  await question(page).getByRole('button', { name: 'Sair' }).click();
  // The tab's first page, before the library. Saying yes must pass over all entries the library
  // added, including those of the reload, and not go back by just one.
  await page.waitForURL('about:blank');
});

test("the phone's back button closes what is open and ends the application at last", async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva', {}, insidePhoneShell);
  await openShelf(page);
  await page.getByRole('button', { name: 'Abrir menu' }).click();
  await page.getByRole('button', { name: 'Configurações' }).click();
  const panel = page.getByRole('dialog', { name: 'Configurações' });
  await panel.waitFor();
  // Each press takes away one layer: first the panel, with the shelf still standing behind it,
  // then the shelf, and at last comes the question.
  await pressBackButton(page);
  await panel.waitFor(hidden);
  expect(await shelf(page).isVisible()).toBe(true);
  await pressBackButton(page);
  await shelf(page).waitFor(hidden);
  await pressBackButton(page);
  await question(page).getByRole('button', { name: 'Sair' }).click();
  await expect.poll(() => shellCalls(page)).toEqual(['Application.exitApp']);
});

test.each([
  ['Alice Tinteiro da Silva', 'pdv-1-serie', '1ª Série'],
  ['Lia Marcador de Souza', 'srd2-8-9', '8º e 9º Anos'],
])('a book sends %s back to her shelf', async (student, group, title) => {
  const page = await visitHomeAs(student, { path: `/index.html?klv-return-group=${group}` });
  const heading = page.getByRole('heading', { name: title, exact: true });
  await heading.waitFor();
  // The return state must be gone once the shelf is shown.
  expect(await page.evaluate(() => sessionStorage.getItem('klv-book-return-state'))).toBeNull();
  // She lands directly on the shelf, yet the landing must lie beneath it in the history: the first
  // step back shows that, and the second one asks.
  await page.goBack();
  await heading.waitFor(hidden);
  await page.goBack();
  await question(page).waitFor();
});

test('the bar leads from a book to the shelf, and changes views inside the home page', async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva');
  const bar = page.getByRole('navigation', { name: 'Navegacao principal' });
  const current = () => bar.locator('[aria-current]').textContent();
  await page.goto('/livros/1-serie/artes/1-bimestre.html');
  expect((await current())?.trim()).toBe('Biblioteca');
  await bar.getByRole('link', { name: 'Biblioteca' }).click();
  await shelf(page).waitFor();
  // A mark on `window` is lost when the document is loaded anew. It is set after the way back from
  // the book, which is a real navigation, so its survival proves that the later changes of view
  // stayed in one page.
  await page.evaluate(() => Object.assign(window, { samePage: true }));
  await bar.getByRole('link', { name: 'Inicio' }).click();
  await shelf(page).waitFor(hidden);
  await expect.poll(async () => (await current())?.trim()).toBe('Inicio');
  await bar.getByRole('link', { name: 'Biblioteca' }).click();
  await shelf(page).waitFor();
  expect(await page.evaluate(() => 'samePage' in window)).toBe(true);
  expect(await bar.getByRole('link', { name: 'Jogos' }).isVisible()).toBe(true);
});
