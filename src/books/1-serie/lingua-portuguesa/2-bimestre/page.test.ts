/*
 * Checks the built book page in a real browser, from the outside: one test guards the number of
 * quiz cards and the right letters, the other where the page opens after a reload. Both load the
 * same address through `visit` and share no page, so each can run without the other.
 */
import { expect, test } from 'vitest';
import { rightLetters } from '#tests/help/answer.ts';
import { useBrowser, visit } from '#tests/help/browser.ts';

// Called at module level, before the tests are declared, because both of them need the browser it
// provides when they call `visit`.
useBrowser();

// Guards against questions lost or added by accident and against right letters that drift from the
// expected ones.
test('its 174 questions have right letters of their own', async () => {
  const page = await visit('/livros/1-serie/lingua-portuguesa/2-bimestre.html');
  // The count covers the whole page, not one chapter, so adding or removing a question in any
  // topic means updating this number. The review chapter alone accounts for 11 of the 174.
  expect(await page.locator('.qmc-card').count()).toBe(174);
  // `toMatchObject` ignores keys that are not listed, so only `q01` and `q03` are compared, as
  // samples of ten and nine letters. Reordering questions in one of those two quizzes breaks this
  // line even when the total stays the same.
  expect(await rightLetters(page)).toMatchObject({ q01: 'ABDDCACDDC', q03: 'ECBADDBBC' });
});

// The reload matters only if the page has first moved away from its top, so the steps go in this
// order: follow a link, wait for the arrival, reload, measure.
test('it opens at its top, also when she loads it again far down', async () => {
  const page = await visit('/livros/1-serie/lingua-portuguesa/2-bimestre.html');
  // Goes through the table of contents as a reader would; the fifth chapter is far enough down for
  // a remembered position to be told apart from 0.
  await page.locator('#sumario a[href="#c05"]').click();
  // Polls because the header title changes some time after the click. Reloading before it shows
  // the fifth chapter could leave the page still at its top, and the final check would then pass
  // without proving anything.
  await expect.poll(() => page.locator('#head-title').textContent()).toBe('Variação linguística');
  await page.reload();
  // Waits for the network to go quiet so that a scroll made late in loading has a chance to happen
  // before the position is read.
  await page.waitForLoadState('networkidle');
  // The function runs inside the page, where `scrollY` is the window's own vertical offset; only
  // the number comes back to the test.
  expect(await page.evaluate(() => scrollY)).toBe(0);
});
