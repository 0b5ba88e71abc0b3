// What keeps a book quick and a phone cool. The figures themselves are the bench's.
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from './browser.ts';
import { libraryIsOpen } from './home.ts';

useBrowser();

const address = '/livros/1-serie/artes/1-bimestre.html';

test('a book loads what its cover needs first, and the text’s typefaces afterwards', async () => {
  const page = await visit(address);
  // Resource timings tell when each file was first asked for. Those that started before the load
  // event are the ones that compete with the cover.
  const early = await page.evaluate(() => {
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    return performance
      .getEntriesByType('resource')
      .filter(({ startTime }) => startTime < visit!.loadEventStart)
      .map(({ name }) => name);
  });
  expect(early.filter((name) => /\.css$|literata|im-fell/.test(name))).toEqual([]);
  expect(early.length).toBeLessThan(20);
  // The late typeface takes over at some moment after loading, so the style is polled, not read
  // once.
  await expect
    .poll(() => page.evaluate(() => getComputedStyle(document.body).fontFamily))
    .toMatch(/^Literata,/);
});

test('a link arrives at a far section that has not been laid out yet', async () => {
  // Work put off to idle moments never runs here, so the link has to reach a section that no
  // background step has prepared.
  const page = await visit(address, phone, (context) =>
    context.addInitScript(() => (window.requestIdleCallback = () => 0)),
  );
  await page.locator('#sumario a[href="#b5"]').click();
  await expect
    .poll(() => page.locator('#b5').evaluate((block) => block.getBoundingClientRect().top))
    .toSatisfy((top: number) => top >= 0 && top < 100);
});

test('while she reads nothing moves, and the mascot speaks without shifting', async () => {
  const page = await visit(address);
  // Measured before the bubble appears and again after, so that a bubble which pushes the mascot
  // aside is noticed.
  const corner = await page.locator('#mascot-wrapper').boundingBox();
  await page.locator('#mascot-bubble').waitFor();
  expect(await page.locator('#mascot-wrapper').boundingBox()).toEqual(corner);

  // A mastered topic and a jump to another section are set off first, as both could leave an
  // animation running without end.
  await page.evaluate(() => {
    document.querySelector('.s-item')!.classList.add('klv-topic-mastered');
    globalThis.goTo?.('b3');
  });
  const moving = () =>
    document.getAnimations().filter(({ playState }) => playState === 'running').length;
  await expect.poll(() => page.evaluate(moving), { timeout: 8000 }).toBe(0);
});

test('a book is the page’s main part, and its headings skip no level', async () => {
  const page = await visit(address);
  const levels = await page
    .getByRole('main')
    .locator('h1, h2, h3, h4, h5, h6')
    .evaluateAll((all) => all.map(({ tagName }) => Number(tagName[1])));
  expect(levels[0]).toBe(1);
  // Reports a heading more than one level below the one before: an h4 after an h2 fails, since 4 >
  // 3, while going back from h4 to h2 is fine. The first heading is compared with 0.
  expect(levels.filter((level, index) => level > (levels[index - 1] ?? 0) + 1)).toEqual([]);
});

test('the home page brings no pictures of the other school, screen or a closed window', async () => {
  const asked: string[] = [];
  // The listener is in place before the page opens, and service workers are blocked because
  // requests made through them could escape it.
  const page = await visit('/index.html', { ...phone, serviceWorkers: 'block' }, async (context) =>
    context.on('request', (request) => asked.push(request.url())),
  );
  await libraryIsOpen(page);
  // Shows that pictures were recorded at all, without which the empty list below would mean
  // little.
  expect(asked).toContainEqual(expect.stringContaining('splash-screen-mobile'));
  expect(asked.filter((url) => /imagens-SRD|splash-screen-pc|podio/.test(url))).toEqual([]);
});
