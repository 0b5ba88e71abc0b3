// What only this book has: points, which each right answer earns once.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { answer } from '#tests/help/answer.ts';
import { phone, useBrowser } from '#tests/help/browser.ts';
import { visitAs } from '#tests/help/home.ts';

useBrowser();

const goTo = (page: Page, id: string) => page.evaluate((target) => globalThis.goTo!(target), id);
const cardsOf = (page: Page, pair: number) => page.locator(`#memory-t1 [data-pair-id="p-${pair}"]`);

test('an answer pays once: before her points are on screen, and after a reload', async () => {
  const page = await visitAs(
    'Lia Marcador de Souza',
    '/livros/sorandel-2/8-9/espanhol/3-bimestre.html',
    { ...phone, reducedMotion: 'reduce' },
  );
  const points = page.locator('#points-t1 [role="status"]');
  const findPair = async (pair: number) => {
    for (const card of await cardsOf(page, pair).all()) await card.tap();
  };

  await goTo(page, 'quiz-t1');
  await answer(page, 'quiz-t1_q0', 2);
  await goTo(page, 'points-t1');
  expect(await points.textContent()).toBe('🔥 Nivel 1 · 6 XP');
  await findPair(0);
  await expect.poll(() => points.textContent()).toBe('🔥 Nivel 1 · 10 XP');

  await page.reload();
  await goTo(page, 'points-t1');
  await findPair(0);
  await findPair(1);
  await expect.poll(() => points.textContent()).toBe('🔥 Nivel 1 · 14 XP');
});
