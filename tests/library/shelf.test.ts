/*
 * Checks the library's shelves through a browser: which books a pupil can open, which stay sealed,
 * what another group's pupil or a visitor is shown, and where a teacher's activity hangs. The
 * tests start from a page made by the home helpers, click their way to a shelf and read the cards
 * drawn there. The group table computes its open books from the source's own address list instead
 * of naming them. What passes between shelf and book lies in localStorage and sessionStorage,
 * which the tests plant and read directly.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { addresses } from '../../src/book/shelf.ts';
import { findBookShelf } from '../../src/school/catalogue.ts';
import { desktop, phone, useBrowser } from '../help/browser.ts';
import { visitHome, visitHomeAs } from '../help/home.ts';

useBrowser();

/**
 * Matches the beginning of the title, so a card whose title goes on after these words is found
 * too. The title goes into the selector unescaped and must not contain a double quote.
 */
const card = (page: Page, title: string) => page.locator(`[data-book-title^="${title}"]`);
const modal = (page: Page) => page.getByRole('dialog');

test.each([
  ['phone', phone],
  ['desktop', desktop],
])('a student opens her shelf and reads the book that is written (%s)', async (_, size) => {
  const page = await visitHomeAs('Alice Tinteiro da Silva', size);
  const book = '/livros/1-serie/artes/1-bimestre.html';
  // Planted before the book is opened, so that the null at the end of the test proves a removal
  // and not merely a key that was never there.
  await page.evaluate(
    (path) => localStorage.setItem(`klv-book-${path}-last-section`, '{"id":"b3"}'),
    book,
  );
  // Many double-click: the second click must not fall on what the first one has opened.
  await page.getByRole('button', { name: '1ª Série' }).dblclick();
  // `count()` does not wait, so the cards must have been drawn before they are counted.
  await page.locator('.btn-access').first().waitFor();
  expect(await page.locator('.book-card').count()).toBe(16);
  // The bell stands in the shelf's header, not over its books.
  const bell = page.getByRole('button', { name: 'Notificações' });
  await bell.waitFor();
  const [round, header] = [
    await bell.boundingBox(),
    await page.locator('.content-header').boundingBox(),
  ];
  // The bell's lower edge is measured from the top of the window, and so is comparable with the
  // header's height when the header begins at 0.
  expect(round!.y + round!.height).toBeLessThanOrEqual(header!.height);
  // A second click that had fallen on a card would have left its dialog open here.
  expect(await modal(page).isVisible()).toBe(false);

  // The first click opens the dialog of the sealed book; the second must not close it again.
  await card(page, '4º Bimestre — Artes').getByRole('button').dblclick();
  await expect.poll(() => modal(page).textContent()).toContain('Pergaminho Selado');
  await page.keyboard.press('Escape');
  expect(await modal(page).isVisible()).toBe(false);

  const open = card(page, '1º Bimestre — Artes').getByRole('button', { name: 'ACESSAR' });
  await open.click();
  await expect.poll(() => modal(page).textContent()).toContain('Abrindo o pergaminho');
  await page.waitForURL(`**${book}`);
  // Read inside the book's page. sessionStorage outlives a navigation in the same tab, so the
  // group written on the shelf is still there to lead her back.
  const left = await page.evaluate(() => ({
    section: localStorage.getItem(`klv-book-${location.pathname}-last-section`),
    group: JSON.parse(sessionStorage.getItem('klv-book-return-state')!).groupKey,
  }));
  expect(left).toEqual({ section: null, group: 'pdv-1-serie' });
});

// The last column is the number of cards on the shelf, written or not. With 16 places and 3
// written books, 3 cards must be open and 13 must say INDISPONÍVEL.
test.each([
  ['pdv-1-serie', 'Alice Tinteiro da Silva', '1ª Série', 16],
  ['pdv-2-serie', 'Caio Lombada Ferreira', '2ª Série', 16],
  ['pdv-3-serie', 'Enzo Epílogo Cardoso', '3ª Série', 16],
  ['srd2-8-9', 'Lia Marcador de Souza', '8º e 9º Anos', 12],
  ['srd2-em-1', 'clara@guilda.example', '1ª Série do Ensino Médio', 16],
  ['srd2-em-2-3', 'Tomás Contracapa Dias', '2ª e 3ª Séries do Ensino Médio', 12],
])('%s: the written books are open, the others sealed', async (group, pupil, title, places) => {
  const page = await visitHomeAs(pupil);
  await page.getByRole('button', { name: title, exact: true }).click();
  const written = addresses
    .map((address) => `./livros/${address}`)
    .filter((address) => findBookShelf(address)?.groupKey === group);
  const open = page.locator('.book-card.available');
  await expect.poll(() => open.count()).toBe(written.length);
  await page.waitForLoadState('networkidle');
  const shown = await open.evaluateAll((cards) => cards.map((one) => one.dataset.bookUrl));
  // Both sides are sorted because the order of the cards need not be that of the address list. The
  // addresses carry no ending, hence the added `.html`.
  expect(shown.sort()).toEqual(written.map((address) => `${address}.html`).sort());
  expect(await page.getByRole('button', { name: 'INDISPONÍVEL' }).count()).toBe(
    places - written.length,
  );
  // Without an open card the click below would wait until the test times out.
  if (written.length === 0) return;

  await open.last().getByRole('button').click();
  await page.getByRole('button', { name: 'Voltar para a biblioteca' }).click();
  await page.getByRole('heading', { name: title, exact: true }).waitFor();
});

test("another group's shelf may be looked at, but its books stay closed", async () => {
  const page = await visitHomeAs('Caio Lombada Ferreira');
  const asked: string[] = [];
  await page.getByRole('button', { name: '1ª Série' }).click();
  await page.locator('.btn-access').first().waitFor();
  // Listening begins after the shelf is drawn, so the list holds what the click on the closed book
  // asks for and not the traffic of loading.
  page.on('request', (request) => asked.push(request.url()));
  await page.locator('.btn-access').first().click();
  await expect.poll(() => modal(page).textContent()).toContain('Acesso restrito');
  expect(await modal(page).textContent()).toContain('APENAS OS LIVROS DA SUA TURMA');
  expect(asked.filter((url) => url.includes('/livros/'))).toEqual([]);
});

test('a visitor sees every shelf of the chosen school and none of the other', async () => {
  const path = '/index.html?klv-nav=library&klv-group=srd2-8-9';
  const page = await visitHome({ path }, (context) =>
    context.addInitScript(() => {
      // An init script runs before the page's own scripts, so the visitor and her school are known
      // from the first read.
      sessionStorage.setItem('klv-visitante', '1');
      sessionStorage.setItem('klv-visitor-school', 'sorandel-2');
    }),
  );
  await page.getByRole('heading', { name: '8º e 9º Anos' }).waitFor();
  expect(await page.locator('.disc-title').allTextContents()).toEqual([
    'LÍNGUA PORTUGUESA',
    'INGLÊS',
    'ESPANHOL',
  ]);
  await page.getByRole('button', { name: 'Voltar' }).click();
  await expect.poll(() => page.locator('.serie-btn').count()).toBe(3);
  const groups = await page
    .locator('.serie-btn')
    .evaluateAll((buttons) => buttons.map((button) => button.getAttribute('aria-label')));
  expect(groups).toContain('2ª e 3ª Séries do Ensino Médio');
  expect(groups).not.toContain('1ª Série');

  // A shelf that is opened while the last one still fades away stays.
  await page.evaluate(() => {
    window.selectSerie('srd2-em-1');
    window.goBack(true);
    // Leaving and opening again happen in one task, with no time between them for the fade to end.
    KLVStudentNavigation!.openLibrary({ groupKey: 'srd2-em-1' });
  });
  // Leaves a timer of the interrupted fade time to fire. Looking at once would pass even if the
  // shelf vanished a moment later.
  await page.waitForTimeout(400);
  const shelf = page.getByRole('heading', { name: '1ª Série do Ensino Médio' });
  expect(await shelf.isVisible()).toBe(true);
});

test("the teacher's open activity hangs over the group's shelf, and only there", async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva');
  await page.getByRole('button', { name: '1ª Série' }).click();
  const badge = page.getByRole('link', { name: 'Um livro que me marcou' });
  await badge.waitFor();
  expect(await badge.textContent()).toMatch(/⏳ \d+h \d+min restantes/);
  // The wait for the popup starts together with the click; begun afterwards, it could miss the
  // event.
  const [activity] = await Promise.all([page.waitForEvent('popup'), badge.click()]);
  await activity.getByRole('heading', { name: 'Um livro que me marcou' }).waitFor();
  expect(await activity.locator('#ea-questoes').textContent()).toContain('Qual livro');
  await activity.close();
  await page.getByRole('button', { name: 'Voltar' }).click();
  await badge.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: '2ª Série' }).click();
  // The other shelf must stand before the badge is counted, or 0 would only mean that nothing was
  // drawn yet.
  await page.getByRole('heading', { name: '2ª Série' }).waitFor();
  expect(await badge.count()).toBe(0);
});
