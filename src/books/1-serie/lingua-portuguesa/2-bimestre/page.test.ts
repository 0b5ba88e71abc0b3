import { expect, test } from 'vitest';
import { rightLetters } from '#tests/help/answer.ts';
import { useBrowser, visit } from '#tests/help/browser.ts';

useBrowser();

test('its 174 questions have right letters of their own', async () => {
  const page = await visit('/livros/1-serie/lingua-portuguesa/2-bimestre.html');
  expect(await page.locator('.qmc-card').count()).toBe(174);
  expect(await rightLetters(page)).toMatchObject({ q01: 'ABDDCACDDC', q03: 'ECBADDBBC' });
});
