// A pupil who only scrolls, and touches what she sees, passes through a topic's text, activities and
// quiz, and Prof. Velmo never stands in her way.
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { answer } from '../help/answer.ts';
import { phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

/** Whether a finger on its middle touches it, or something that lies over it. */
const isFree = (part: Locator) =>
  part.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const touched = document.elementFromPoint(left + width / 2, top + height / 2);
    return element.contains(touched) || touched?.contains(element);
  });

const follow = async (page: Page, name: string) => {
  const link = page.locator('#c01 .tabs-again').getByRole('link', { name });
  await link.scrollIntoViewIfNeeded();
  expect(await isFree(link)).toBe(true);
  await link.tap();
  await page.locator('#c01').getByRole('tab', { name, selected: true }).waitFor();
};

test('from the text to the activities, to the quiz, and through it', async () => {
  const page = await visit('/livros/1-serie/trilhas-de-linguagens/1-bimestre.html', phone);
  await page.locator('#sumario a[href="#c01"]').tap();
  await follow(page, 'Atividades');
  await follow(page, 'Quiz');

  const cards = page.locator('#c01 .qmc-card');
  for (const at of [0, 1]) {
    const card = cards.nth(at);
    await answer(page, (await card.getAttribute('id'))!, at);
    await page.locator('#mascot-bubble:not(.hide)').waitFor();
    // The page brings her to the reason.
    await expect.poll(() => isFree(card.locator('.qmc-feedback strong').first())).toBe(true);
  }
  // While she is at work he offers nothing, whatever section she reaches.
  expect(await page.locator('#velmo-btns').isVisible()).toBe(false);
});
