// What keeps a book quick and a phone cool. The figures themselves are the bench's.
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from '../help/browser.ts';
import { libraryIsOpen, visitHomeAs } from '../help/home.ts';

useBrowser();

const address = '/livros/1-serie/artes/1-bimestre.html';

test('a book loads what its cover needs first, and the text’s typefaces afterwards', async () => {
  const page = await visit(address);
  // Resources are split by when they started: those before the load event compete with the cover.
  // Names are returned because the performance entries belong to the page.
  const early = await page.evaluate(() => {
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    return performance
      .getEntriesByType('resource')
      .filter(({ startTime }) => startTime < visit!.loadEventStart)
      .map(({ name }) => name);
  });
  expect(early.filter((name) => /\.css$|literata|im-fell/.test(name))).toEqual([]);
  expect(early.length).toBeLessThan(20);
  // The typeface arrives after loading, so the computed family is polled rather than read once.
  await expect
    .poll(() => page.evaluate(() => getComputedStyle(document.body).fontFamily))
    .toMatch(/^Literata,/);
});

test('a link arrives at a far section that has not been laid out yet', async () => {
  // The replaced requestIdleCallback never runs its callback, so work left for idle moments stays
  // undone and the link has to cope with the far section as it is.
  const page = await visit(address, phone, (context) =>
    context.addInitScript(() => (window.requestIdleCallback = () => 0)),
  );
  await page.locator('#sumario a[href="#b5"]').click();
  await expect
    .poll(() => page.locator('#b5').evaluate((block) => block.getBoundingClientRect().top))
    .toSatisfy((top: number) => top >= 0 && top < 100);
});

test('an address that names a late topic arrives there, though games above it grow as they wake', async () => {
  const page = await visit('/livros/2-serie/lingua-portuguesa/2-bimestre.html#t28');
  // Measuring before the page has settled could catch the topic in place and miss a later shift
  // from the games above.
  await page.locator('.klv-settled').waitFor();
  const topic = page.locator('#t28');
  await expect
    .poll(() => topic.evaluate((one) => one.getBoundingClientRect().top), { timeout: 10_000 })
    .toSatisfy((top: number) => top >= 0 && top < 100);
});

test('what is out of sight rests, and the book keeps its height', async () => {
  const page = await visit(address);
  await page.locator('.klv-settled').waitFor();
  // Passing true removes the class and so lays out everything; false puts it back.
  const heightWith = (all: boolean) =>
    page.evaluate(async (all) => {
      document.documentElement.classList.toggle('klv-settled', !all);
      // The timeout set inside a frame callback runs after that frame, so the height is read once
      // the class change has taken effect.
      await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
      return document.documentElement.scrollHeight;
    }, all);
  expect(await heightWith(false)).toBe(await heightWith(true));
});

test('while she reads nothing moves, and the mascot speaks without shifting', async () => {
  const page = await visit(address);
  // Measured before the bubble shows, to be compared with the position once it is there.
  const corner = await page.locator('#mascot-wrapper').boundingBox();
  await page.locator('#mascot-bubble').waitFor();
  expect(await page.locator('#mascot-wrapper').boundingBox()).toEqual(corner);

  // Marking an item as mastered and jumping to a section bring in the states that might animate;
  // afterwards the count of running animations must fall to zero.
  await page.evaluate(() => {
    document.querySelector('.s-item')!.classList.add('klv-topic-mastered');
    globalThis.goTo?.('b3');
  });
  // The function is sent to the page as source, so it cannot use variables of the test.
  const moving = () =>
    document.getAnimations().filter(({ playState }) => playState === 'running').length;
  // Prof. Velmo may have a line to finish.
  await expect.poll(() => page.evaluate(moving), { timeout: 30_000 }).toBe(0);
});

test('the symbols behind a section drift while she scrolls, and rest while she reads', async () => {
  const page = await visit('/livros/1-serie/lingua-portuguesa/2-bimestre.html');
  const layer = page.locator('.sfloat-layer').nth(2);
  await layer.evaluate(({ parentElement }) => globalThis.goTo?.(parentElement!.id));
  // The set folds equal states together: a result of just paused means that there are animations
  // and not one of them is running.
  const states = () =>
    layer.evaluate((symbols) => [
      ...new Set(symbols.getAnimations({ subtree: true }).map(({ playState }) => playState)),
    ]);
  await expect.poll(states, { timeout: 20_000 }).toEqual(['paused']);
  // Each poll scrolls one more pixel before reading, since the symbols run only while scrolling
  // goes on.
  await expect.poll(() => page.mouse.wheel(0, 1).then(states)).toEqual(['running']);
});

test('the hall stands still behind the shelf and behind a window', async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva');
  // Returns the poll unfinished so that each caller adds its own expectation. False requires both
  // a paused video and no running light; true needs only one of them.
  const hallMoves = () =>
    expect.poll(() =>
      page.locator('.hall').evaluate((hall) => {
        const lights = hall.getAnimations({ subtree: true });
        return (
          !hall.querySelector('video')!.paused || lights.some((l) => l.playState === 'running')
        );
      }),
    );
  await hallMoves().toBe(true);
  await page.locator('#serie-btn-1').click();
  await hallMoves().toBe(false);
  await page.locator('#back-btn').click();
  await hallMoves().toBe(true);
  // Going back from the hall raises the exit dialog instead of leaving, and that window must still
  // the hall as the shelf did.
  await page.goBack();
  await page.locator('#exit-confirm-overlay').waitFor();
  await hallMoves().toBe(false);
});

test('a book is the page’s main part, and its headings skip no level', async () => {
  const page = await visit(address);
  const levels = await page
    .getByRole('main')
    .locator('h1, h2, h3, h4, h5, h6')
    .evaluateAll((all) => all.map(({ tagName }) => Number(tagName[1])));
  expect(levels[0]).toBe(1);
  // Collects headings more than one level below the one before: h2 then h4 is caught, as 4 > 3,
  // while h4 back to h2 passes. The first is compared with 0.
  expect(levels.filter((level, index) => level > (levels[index - 1] ?? 0) + 1)).toEqual([]);
});

test('the home page brings a stranger no pictures of a school, another screen or a window', async () => {
  const asked: string[] = [];
  // Blocking service workers keeps one from answering in the page's place, and the listener sits
  // on the context to record the addresses asked for.
  const page = await visit('/index.html', { ...phone, serviceWorkers: 'block' }, async (context) =>
    context.on('request', (request) => asked.push(request.url())),
  );
  await libraryIsOpen(page);
  // Finding the phone's splash picture proves that requests were recorded, so the empty list below
  // means something.
  expect(asked).toContainEqual(expect.stringContaining('splash-screen-mobile'));
  expect(asked.filter((url) => /SRD|screen-pc|podio|placa|serie-home|livro/.test(url))).toEqual([]);
});
