/*
 * Compares two editions of one book that share their questions but not the order of the answers,
 * and follows the addresses of the twin's parts to their topics. The right letters are read from
 * the quiz data inside each page, so the test sees the same key as the page that judges the
 * answers.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from './browser.ts';

useBrowser();

const original = '/livros/1-serie/lingua-portuguesa/2-bimestre';
const twin = '/livros/sorandel-2/em-1/lingua-portuguesa/2-bimestre';

/** The right letters of each quiz, as the page judges them. */
const keys = (page: Page) =>
  page.evaluate(() => {
    // correct is a position counted from 0, so 0, 1, 3, 3 becomes "ABDD". Each quiz id gets one
    // string with a letter for every question.
    const { items } = JSON.parse(document.getElementById('quiz-data')!.textContent) as {
      items: Record<string, { correct: number }[]>;
    };
    return Object.fromEntries(
      Object.entries(items).map(([id, questions]) => [
        id,
        questions.map(({ correct }) => 'ABCDE'[correct]).join(''),
      ]),
    );
  });

test('both schools get all 174 questions, each with its own right letters', async () => {
  const first = await visit(`${original}.html`);
  const second = await visit(`${twin}.html`);
  for (const page of [first, second]) expect(await page.locator('.qmc-card').count()).toBe(174);
  // The same ids give different letters in the two books: a key copied from one to the other would
  // fail here.
  expect(await keys(first)).toMatchObject({
    q01: 'ABDDCACDDC',
    q03: 'ECBADDBBC',
  });
  expect(await keys(second)).toMatchObject({
    q01: 'DAEBCEDACB',
    q03: 'EBCEDACBD',
    q19: 'ACBEDAEBCED',
  });
  await Promise.all([first.close(), second.close()]);
});

test.each([
  [2, 'c06'],
  [3, 'c11'],
  [4, 'c16'],
])('part %i leads to %s, whatever was read last, and leaves no step back', async (part, topic) => {
  // Any page of the site will do, even a missing one: it gives access to the site's localStorage
  // before a book is opened.
  const page = await visit('/nao-existe.html', phone, (context) => context.clock.install());
  await page.evaluate(
    ([book, to]) => {
      // A last section other than the wanted topic is stored first, so a book that preferred its
      // memory to the address would end up at c02.
      localStorage.setItem(`klv-book-${book}-last-section`, JSON.stringify({ id: 'c02' }));
      location.assign(to!);
    },
    [`${twin}.html`, `${twin}-parte-${part}.html`],
  );
  await page.waitForURL(`**${twin}.html#${topic}`);
  // Past the moment at which a book returns to its last section.
  await page.clock.runFor(3000);
  // Fonts that arrive late change the height of the text and move the topic, so its position is
  // measured after them.
  await page.evaluate(() => document.fonts.ready);
  const top = async () => (await page.locator(`#${topic}`).boundingBox())!.y;
  await expect.poll(async () => Math.abs(await top()), { timeout: 15_000 }).toBeLessThan(200);
  const devTools = await page.context().newCDPSession(page);
  // The part's own address must not stay in the history; going back would otherwise lead to it and
  // straight on to the book again.
  const { entries } = await devTools.send('Page.getNavigationHistory');
  expect(entries.filter(({ url }) => url.includes('-parte-'))).toEqual([]);
  await page.close();
});
