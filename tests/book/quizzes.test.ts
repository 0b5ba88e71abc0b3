/*
 * Exercises one real book: its question bank, quiz scoring, topic navigation, themes, reading
 * position and games. Tests act through the page as a reader would, then compare what is shown
 * with what localStorage holds, read through stored. Several reload halfway, so the second half
 * sees only what was persisted. Answers are given by option index, and the expected scores depend
 * on the exact indexes chosen.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { answer } from '../help/answer.ts';
import { desktop, phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

const address = '/livros/1-serie/artes/1-bimestre.html';
/**
 * Entries are keyed by the book's path, so the address must match the visited page exactly. A
 * missing entry comes back as null.
 */
const stored = (page: Page, entry: string) =>
  page.evaluate(
    (key) => JSON.parse(localStorage.getItem(key) ?? 'null') as unknown,
    `klv-book-${address}-${entry}`,
  );

test('every question of the bank stands in the page, with its options and one key', async () => {
  const page = await visit(address);
  // Sets the JSON the page judges by beside the cards it prints, quiz by quiz, to catch a question
  // present in one and absent from the other.
  const quizzes = await page.evaluate(() => {
    const { items } = JSON.parse(document.getElementById('quiz-data')!.textContent) as {
      items: Record<string, { correct: number }[]>;
    };
    return Object.entries(items).map(([id, questions]) => ({
      id,
      judged: questions.length,
      printed: document.querySelectorAll(`#${id}.quiz-section .qmc-card`).length,
      options: document.querySelectorAll(`#${id} .qmc-opt`).length,
    }));
  });
  // Array equality makes the order of the quizzes count too, not just their presence.
  expect(quizzes.map(({ id }) => id)).toEqual(
    ['b1', 'b2t2', 'b2t3', 'b3t4', 'b3t5', 'b4t6', 'b4t7', 'b5t8', 'b5t9', 'b5t10'].map(
      (topic) => `qz_${topic}`,
    ),
  );
  for (const { id, judged, printed, options } of quizzes) {
    // Each question has five options, so the ten questions of qz_b5t10 need 50 and every other
    // quiz needs 25.
    const questions = id === 'qz_b5t10' ? 10 : 5;
    expect([id, judged, printed, options]).toEqual([id, questions, questions, questions * 5]);
  }
  expect(await page.locator('[data-hint]').count()).toBe(51);
});

test('a quiz locks, explains, scores, shows its result and is all back after a reload', async () => {
  const page = await visit(address);
  await answer(page, 'qz_b1_q0', 3);
  const first = page.locator('#qz_b1_q0');
  expect(await first.getAttribute('data-answered')).toBe('1');
  expect(await first.locator('.qmc-feedback').textContent()).toMatch(/^✅ Correto!/);
  // All five options are disabled after one answer, so the choice cannot be changed.
  expect(await first.locator('.qmc-opt:disabled').count()).toBe(5);

  await answer(page, 'qz_b1_q1', 1);
  const second = page.locator('#qz_b1_q1');
  expect(await second.locator('.qmc-feedback').textContent()).toMatch(/^❌ Não é isso\./);
  expect(await second.locator('.wrong .opt-icon').textContent()).toBe('✗');
  expect(await second.locator('.correct .opt-letter').textContent()).toBe('A');
  // Question and option are both stored counting from zero: this is the second question, answered
  // with B where A was right.
  expect(await stored(page, 'mc-qz_b1-1')).toMatchObject({ optIndex: 1, correct: false });

  await page.reload();
  expect(await page.locator('#qz_b1_score .score-num').textContent()).toBe('1');
  // The bar follows answers given, not points: two of five answered is 40%, while the score is 1.
  expect(await page.locator('#qz_b1_bar').evaluate((bar) => bar.style.width)).toBe('40%');
  expect(await page.locator('#qz_b1_banner').isVisible()).toBe(false);

  // Indexes 0 to 2 become questions 2 to 4. All three options are right, which with the first
  // question makes 4 of 5.
  for (const [index, option] of [4, 1, 2].entries())
    await answer(page, `qz_b1_q${index + 2}`, option);
  const banner = page.locator('#qz_b1_banner');
  expect(await banner.locator('.qrb-text').textContent()).toBe('4/5 corretas!');
  // The crown in the summary appears even with one wrong answer, and carries the same 4/5.
  await page.locator('#sumario .klv-topic-mastered[href="#b1"]').waitFor();
  expect(await page.locator('#sumario .klv-topic-crown-score').textContent()).toBe('4/5');

  await page.reload();
  expect(await banner.locator('.qrb-emoji').textContent()).toBe('😄');
  // The banner was rebuilt by the reload, so its button must work without any question being
  // answered again.
  await banner.getByRole('button').click();
  expect(await stored(page, 'quiz-completed-qz_b1')).toMatchObject({ score: 4, total: 5 });
});

test.each([
  ['phone', phone],
  ['desktop', desktop],
])('topics, dialogs and themes work by hand and by keyboard (%s)', async (_, size) => {
  const page = await visit(address, size);
  await page.getByRole('link', { name: 'Abrir o livro' }).click();
  await page.locator('#sumario a[href="#topic-b2t3"]').click();
  expect(await page.locator('#topic-b2t3').isVisible()).toBe(true);
  expect(await page.locator('#topic-b2t2').isVisible()).toBe(false);
  // The arrow key moves selection as well as focus: the neighbouring topic opens without a click.
  await page.locator('#topic-b2t3-tab').press('ArrowLeft');
  expect(await page.locator('#topic-b2t2').isVisible()).toBe(true);

  const hint = page.locator('[data-hint]').first();
  await hint.click();
  expect(await page.locator('#explainMod.show #explainDesc').textContent()).toContain('Pense');
  await page.keyboard.press('Escape');
  expect(await page.locator('#explainMod').isVisible()).toBe(false);
  // Closing the dialog must hand focus back to the button that opened it, or a keyboard reader
  // loses her place.
  expect(await hint.evaluate((button) => button === document.activeElement)).toBe(true);

  await page.getByRole('button', { name: 'Cores da página' }).click();
  await page.locator('#tb-dark').click();
  await page.reload();
  expect(await page.locator('html').getAttribute('data-theme')).toBe('dark');
  expect(await page.locator('#ft-dark').getAttribute('aria-pressed')).toBe('true');
  expect(await page.locator('#ft-light').getAttribute('aria-pressed')).toBe('false');
  expect(await stored(page, 'theme')).toBe('dark');
  await page.evaluate(() => globalThis.setTheme?.('default'));
  // The name default is accepted by setTheme but stored as light.
  expect(await stored(page, 'theme')).toBe('light');
});

test('the book opens again where it was left, and counts what was ticked as read', async () => {
  const page = await visit(address);
  await page.locator('.prog-dot', { hasText: '01' }).click();
  expect(await page.locator('#progPct').textContent()).toBe('14% concluído');
  await page.evaluate(() => globalThis.goTo?.('topic-b3t5'));
  // The target is a topic, yet the entry names the block around it. It is polled because the write
  // may come after the jump.
  await expect.poll(() => stored(page, 'last-section')).toEqual({ id: 'b3' });
  await page.reload();
  await expect
    .poll(() => page.locator('#b3').evaluate((block) => block.getBoundingClientRect().top))
    .toBeLessThan(100);
  // The stored entry holds only b3, so the open topic has to be restored as well as the scroll
  // position.
  expect(await page.locator('#topic-b3t5').isVisible()).toBe(true);
  expect(await page.locator('.prog-dot.done').textContent()).toContain('01');
  // This key has no book path in it; the profile names the last book in a field instead.
  const profile = await page.evaluate(() => localStorage.getItem('klv-user-profile'));
  expect(JSON.parse(profile!)).toMatchObject({ lastBook: address });
});

test('the games are played to the end, also by keyboard', async () => {
  const page = await visit(address, desktop);
  const [firstGame, secondGame] = [page.locator('#choice-B1'), page.locator('#sort-B1')];
  // Focus is set by hand just once. In each round Enter chooses, focus must move to the action
  // button, Enter confirms, and Tab must reach the next option; if focus strays, the :focus
  // locator finds nothing and the press times out.
  await firstGame.locator('.act-option').first().focus();
  for (let statement = 0; statement < 5; statement += 1) {
    await page.keyboard.press('Enter');
    await firstGame.locator('.act-action:focus').press('Enter');
    await page.keyboard.press('Tab');
  }
  await firstGame.getByText('Você acertou 3 de 5 afirmações.').waitFor();
  expect(await firstGame.locator('.choice-score').textContent()).toBe('Pontuação: 3/5');

  for (let left = 5; left > 0; left -= 1) {
    // The locator is resolved afresh in each round, so first means the first item still in the
    // pool. Its data-home gives the index of the right zone.
    const item = secondGame.locator('.sort-pool > button').first();
    const zone = await item.getAttribute('data-home');
    await item.press('Enter');
    await secondGame.locator('.sort-label').nth(Number(zone)).press('Enter');
  }
  expect(await secondGame.locator('.sort-zone .right').count()).toBe(5);
  await secondGame.getByRole('button', { name: 'Reiniciar' }).click();
  expect(await secondGame.locator('.sort-pool > button').count()).toBe(5);
});
