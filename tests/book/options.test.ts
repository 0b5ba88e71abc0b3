/*
 * Takes one sample book through its configurable parts, in two tests. The first follows a link, a
 * dialog, a quiz with mixed options, its stored record and a theme, and its steps build on each
 * other because the answers must outlive a reload. The second stretches a section far beyond the
 * screen and checks its extras there.
 */
import { expect, inject, test } from 'vitest';
import { answer } from '../help/answer.ts';
import { phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

test('a book made only of options: mixed order, every explanation, its own records and themes', async () => {
  const page = await visit('/livros/amostra.html', { ...phone, baseURL: inject('sampleUrl') });
  await page.evaluate(() => {
    // Writing the address to the title keeps the page where it is and makes the requested address
    // readable.
    globalThis.KLV!.openUrl = (url) => (document.title = url);
  });
  await page.getByRole('link', { name: 'Abrir recurso' }).click();
  expect(await page.title()).toBe('https://exemplo.example/mapa');
  await page.getByRole('button', { name: 'X1' }).click();
  expect(await page.locator('#mDesc').textContent()).toBe('Descrição não disponível.');
  await page.getByRole('button', { name: 'Fechar', exact: true }).click();

  await page.getByRole('tab', { name: 'Quiz' }).click();
  const options = page.locator('#q01_q0 .opt-text');
  // The right option is printed fourth, at index 3, which is why the feedback names D and the
  // record holds correctIdx 3.
  expect(await options.allTextContents()).toEqual([
    'errada 1a',
    'errada 1d',
    'errada 1b',
    'certa 1',
    'errada 1c',
  ]);

  // Question n gets option n, so question 0 is answered with A, a wrong choice.
  for (const question of [0, 1, 2]) await answer(page, `q01_q${question}`, question);
  const feedback = page.locator('#q01_q0 .qmc-feedback');
  expect(await feedback.textContent()).toContain(
    'Errado. Voce marcou A. A resposta certa era D. porque é a 1',
  );
  expect(await feedback.locator('li').count()).toBe(5);
  expect(await feedback.locator('li.fb-c').textContent()).toBe('V D) porque é a 1');
  const record = await page.evaluate(() =>
    localStorage.getItem('klv-book-/livros/amostra.html-mc-q01-0'),
  );
  expect(JSON.parse(record!)).toMatchObject({ chosenIdx: 0, correctIdx: 3, isCorrect: false });

  await page.reload();
  // The explanations are not rebuilt after a reload, though the finished quiz still shows its
  // banner.
  expect(await feedback.locator('li').count()).toBe(0);
  await page.getByRole('tab', { name: 'Quiz' }).click();
  expect(await page.locator('#q01_banner').isVisible()).toBe(true);
  expect(await page.getByRole('button', { name: 'Salvar resultado' }).isVisible()).toBe(true);

  await page.evaluate(() => globalThis.setTheme?.('reading'));
  expect(await page.locator('body').getAttribute('data-theme')).toBe('reading');
  expect(await page.evaluate(() => localStorage.getItem('ziza-theme'))).toBe('reading');
});

test('a section longer than the screen has its symbols and its curiosity too', async () => {
  const page = await visit('/livros/amostra.html', { ...phone, baseURL: inject('sampleUrl') });
  await page.addStyleTag({ content: '#c01 { min-height: 9000px }' });
  await page.evaluate(() => globalThis.goTo?.('c01'));
  await page.getByRole('button', { name: 'Sim!' }).click();
  expect(await page.locator('#velmo-msg').textContent()).toBe('Dizem que sim.');

  // An instant jump leaves no smooth scrolling under way when the layer is measured.
  await page.evaluate(() => scrollBy({ top: 4000, behavior: 'instant' }));
  expect(await page.locator('#c01 .sfloat-layer .flt').count()).toBeGreaterThan(0);
  // boundingBox is relative to the viewport, so 0 means the layer sticks to the top of the screen
  // deep inside the section.
  expect((await page.locator('#c01 .sfloat-layer').boundingBox())!.y).toBe(0);
});
