/*
 * Checks in a browser that this school's copy of the book has answer letters of its own, and that
 * the addresses of parts 2 to 4 lead to a topic of the one whole book without staying in the
 * history.
 */
import { expect, test } from 'vitest';
import { rightLetters } from '#tests/help/answer.ts';
import { phone, useBrowser, visit } from '#tests/help/browser.ts';

useBrowser();

const book = '/livros/sorandel-2/em-1/lingua-portuguesa/2-bimestre';

test('its 174 questions have right letters of their own', async () => {
  const page = await visit(`${book}.html`);
  expect(await page.locator('.qmc-card').count()).toBe(174);
  expect(await rightLetters(page)).toMatchObject({
    q01: 'DAEBCEDACB',
    q03: 'EBCEDACBD',
    q19: 'ACBEDAEBCED',
  });
});

test.each([
  [2, 'c06'],
  [3, 'c11'],
  [4, 'c16'],
])('part %i leads to %s, whatever was read last, and leaves no step back', async (part, topic) => {
  // A page that doesn't exist still gives the site's origin, so storage can be seeded before the
  // book runs. The clock has to be installed by then for runFor to move the book's timers.
  const page = await visit('/nao-existe.html', phone, (context) => context.clock.install());
  await page.evaluate(
    ([key, to]) => {
      localStorage.setItem(`klv-book-${key}-last-section`, JSON.stringify({ id: 'c02' }));
      location.assign(to!);
    },
    [`${book}.html`, `${book}-parte-${part}.html`],
  );
  await page.waitForURL(`**${book}.html#${topic}`);
  // Past the moment at which a book returns to its last section.
  await page.clock.runFor(3000);
  await page.evaluate(() => document.fonts.ready);
  const top = async () => (await page.locator(`#${topic}`).boundingBox())!.y;
  await expect.poll(async () => Math.abs(await top()), { timeout: 15_000 }).toBeLessThan(200);
  // An entry left for the part's address would make the back button redirect again.
  const devTools = await page.context().newCDPSession(page);
  const { entries } = await devTools.send('Page.getNavigationHistory');
  expect(entries.filter(({ url }) => url.includes('-parte-'))).toEqual([]);
  await page.close();
});
