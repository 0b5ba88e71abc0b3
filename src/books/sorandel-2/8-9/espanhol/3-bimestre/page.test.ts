// What only this book has: points, which each right answer earns once, and questions that lead back.
import { expect, test } from 'vitest';
import { topicsOf } from '#book/book.ts';
import { printedItems } from '#book/quiz/printed.ts';
import { loadBook } from '#book/shelf.ts';
import { activitiesIn } from '#book/walk.ts';
import { playActivity } from '#tests/help/activities.ts';
import { answer } from '#tests/help/answer.ts';
import { phone, useBrowser } from '#tests/help/browser.ts';
import { visitAs } from '#tests/help/home.ts';

useBrowser();

const book = await loadBook('sorandel-2/8-9/espanhol/3-bimestre');

test('an answer pays once: before her points are on screen, and after a reload', async () => {
  const page = await visitAs('Lia Marcador de Souza', `/livros/${book.address}.html`, {
    ...phone,
    reducedMotion: 'reduce',
  });
  const [topic] = topicsOf(book);
  const pairs = activitiesIn(topic).find(({ type }) => type === 'memory')!;
  const points = () => page.locator('#points-t1 [role="status"]').textContent();

  // The quiz comes first on purpose: its points must count although the tab with the points card
  // has not been opened yet.
  await page.evaluate(`goTo('quiz-t1')`);
  await answer(page, 'quiz-t1_q0', printedItems(topic!, book)[0]!.correct);
  await playActivity(page, pairs);
  // The quiz answer pays 6 and each pair 4, so 30 is 6 + 6 × 4, and the level is floor(30 / 20) +
  // 1 = 2. Polling gives the card time to redraw.
  await expect.poll(points).toBe('🔥 Nivel 2 · 30 XP');
  await page.reload();
  // The same pairs again, now with the paid keys read back from memory. If they paid twice, the
  // total would be 54.
  await playActivity(page, pairs);
  expect(await points()).toBe('🔥 Nivel 2 · 30 XP');
});

test('a question of the review leads to the topic that teaches it', async () => {
  const page = await visitAs('Lia Marcador de Souza', `/livros/${book.address}.html`);
  await page.evaluate(`goTo('t10-activities')`);
  await page.locator('#t10-activities a[href="#t2-balanca"]').tap();
  // The heading has to come to rest near the top of the window, between 60 and 120 px down; the
  // position is polled because the jump may take a moment.
  const heading = page.getByRole('heading', { name: 'Ajustes finos na balança' });
  await expect
    .poll(() => heading.evaluate((element) => element.getBoundingClientRect().top))
    .toSatisfy((top: number) => top > 60 && top < 120);
});
