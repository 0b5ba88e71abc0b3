// One way to open a window, also where the browser has no `inert`.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { phone, useBrowser } from '../help/browser.ts';
import { visitAs, visitHomeAs } from '../help/home.ts';
import { insidePhoneShell, pressBackButton } from '../help/phone-shell.ts';

// Gives each test a school of its own, closes its pages when it ends, and fails it on an error
// thrown inside a page.
useBrowser();

const book = '/livros/1-serie/artes/1-bimestre.html';

const settings = (page: Page) => page.getByRole('dialog', { name: 'Configurações' });
/**
 * Answers the id of the body's direct child that holds the focus. With the focus on the body
 * itself nothing matches, so the answer is undefined.
 */
const focusIn = (page: Page) =>
  page.evaluate(() => document.activeElement!.closest('body > *')?.id);

test('an old phone keeps the keyboard in the window, Escape and a step back close it', async () => {
  // Runs before the page's own scripts at every load, so they never find `inert` there.
  const page = await visitHomeAs('Maitê Estante Barbosa', {}, (context) =>
    context.addInitScript(() => Reflect.deleteProperty(HTMLElement.prototype, 'inert')),
  );
  for (const close of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await page.getByRole('button', { name: 'Abrir menu' }).press('Enter');
    await page.getByRole('button', { name: 'Configurações' }).press('Enter');
    await settings(page).waitFor();
    // The focus is checked after every press, so one that slips behind the window for a single
    // step already fails.
    for (let presses = 0; presses < 15; presses++) {
      await page.keyboard.press('Tab');
      // Past its last control the browser's own bar has the focus, and the page none.
      expect(['settings-overlay', undefined]).toContain(await focusIn(page));
    }
    // What is said meanwhile can be read.
    await page.evaluate(() => toastMessage!('Guardado!'));
    // Sought inside the window first; once that is hidden, the same words must still show on the
    // page.
    expect(await settings(page).getByText('Guardado!').isVisible()).toBe(true);
    await close();
    // The focus below is read once, without a retry, so the window must be gone first.
    await settings(page).waitFor({ state: 'hidden' });
    expect(await focusIn(page)).toBe('dash');
    expect(await page.getByText('Guardado!').isVisible()).toBe(true);
  }
});

test('in a book too, a step back closes the window in front, and only then leads to the shelf', async () => {
  const page = await visitAs('Maitê Estante Barbosa', book, phone, insidePhoneShell);
  const skill = page.getByRole('dialog', { name: 'Habilidade do currículo' });
  // Both ways run on the same page: the second round also shows that the first left the window
  // able to open and close again.
  for (const stepBack of [() => page.goBack(), () => pressBackButton(page)]) {
    await page.locator('[data-skill]').first().dispatchEvent('click');
    await skill.waitFor();
    await stepBack();
    await skill.waitFor({ state: 'hidden' });
  }
  expect(page.url()).toContain(book);
  // The test went straight to the book, without a visit to the shelf, and the step back must still
  // lead there.
  await page.goBack();
  await page.waitForURL('**/index.html');
});

test('the capture shield stays over a window that opens later', async () => {
  const page = await visitAs('Maitê Estante Barbosa', book);
  const shield = page.locator('#klv-capture-shield');
  // Until the page knows its reader it takes the shield down again.
  await page.waitForFunction(() => globalThis.KLVActivityTracker);
  await page.waitForTimeout(1500);
  await page.keyboard.press('Control+P');
  await shield.waitFor();
  // A dispatched event reaches the element even while the shield covers it; a real click would
  // wait for it to be free.
  await page.locator('[data-skill]').first().dispatchEvent('click');
  // Asks the browser what is topmost near the middle of the phone's 390 by 844 screen.
  const inFront = () =>
    page.evaluate(() => document.elementFromPoint(195, 400)!.closest('dialog')?.id);
  expect(await inFront()).toBe('klv-capture-shield');
  // Chromium can close a modal dialog at a second Escape although the page prevented the first, so
  // one press would prove less.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  expect(await inFront()).toBe('klv-capture-shield');
  await shield.waitFor({ state: 'hidden' });
  // Neither Escape may have closed the window beneath.
  await page.getByRole('dialog', { name: 'Habilidade do currículo' }).waitFor();
  // All that Windows tells of this key.
  await page.keyboard.up('PrintScreen');
  await shield.waitFor();
});
