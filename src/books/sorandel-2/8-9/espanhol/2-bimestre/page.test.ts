// What the second Spanish book has that the first hasn't: step games, a mock exam with a navigator,
// and a Prof. Velmo who says what he is offering.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { quizHolders, topicsOf } from '#book/book.ts';
import { printedItems } from '#book/quiz/printed.ts';
import { loadBook } from '#book/shelf.ts';
import { byKeyboard, playActivity } from '#tests/help/activities.ts';
import { answer } from '#tests/help/answer.ts';
import { phone, useBrowser } from '#tests/help/browser.ts';
import { openConsole, press } from '#tests/help/console.ts';
import { visitAs } from '#tests/help/home.ts';
import { sql } from '#tests/help/own-school.ts';
import type {} from '#book/page/navigation.ts';

useBrowser();

/**
 * Loaded once, before any test is registered. The tests take the address, the ids and the correct
 * answers from this same data, so a reworded or reordered question needs no change here.
 */
const book = await loadBook('sorandel-2/8-9/espanhol/2-bimestre');
/**
 * One name serves three purposes: the visit to the book, the parameter of the SQL query and the
 * search in the teacher's console. They must stay identical, or the saved results will not be
 * found.
 */
const pupil = 'Lia Marcador de Souza';
/**
 * Four minutes for each test that takes it. Whole games and thirty quiz questions are played
 * through a real page, far beyond the usual limit of a unit test.
 */
const slow = { timeout: 240_000 };

const open = () =>
  visitAs(pupil, `/livros/${book.address}.html`, { ...phone, reducedMotion: 'reduce' });
/**
 * Hides the bubble by style alone, so the mascot's script goes on running. The offer test leaves
 * this call out, because it has to read and tap what the mascot shows.
 */
const hush = (page: Page) => page.addStyleTag({ content: '#mascot-bubble { display: none }' });
/**
 * The function runs inside the browser and cannot see variables of the test, so the id travels as
 * an argument. The `!` only quiets the compiler: if the page has not defined `goTo`, the call
 * rejects.
 */
const goTo = (page: Page, id: string) => page.evaluate((target) => globalThis.goTo!(target), id);

test('by keyboard, one miss still wins the cup in a game of five and of six', slow, async () => {
  const page = await open();
  await hush(page);
  // The first topic is skipped by the empty place; the second and third supply the games.
  const [, legends, reading] = topicsOf(book);
  // With the bands of `game` in tasks.ts, one miss in five gives floor(400 / 5) = 80, and one in
  // six gives floor(500 / 6) = 83. Six items check the case where the share is not a whole number.
  for (const [topic, score] of [
    [legends!, '4/5'],
    [reading!, '5/6'],
  ] as const) {
    // `slip` accounts for the one miss in the expected scores, 4/5 and 5/6. Without it the cup
    // would prove nothing about the band for a single mistake.
    const card = await playActivity(page, topic.activities[3]!, { press: byKeyboard, slip: true });
    expect(await card.locator('.choice-end').innerText()).toMatch(
      new RegExp(`🏆\\s+${score} acertos`),
    );
  }
});

test(
  'each offer names the curiosity that follows, and a refused one is skipped',
  slow,
  async () => {
    const page = await open();
    // He would otherwise offer only half of the time.
    await page.evaluate(() => void (Math.random = () => 0.9));
    // A function and not a value, since `expect.poll` must read the text afresh at each try.
    const said = () => page.locator('#velmo-msg').textContent();

    await goTo(page, 't1');
    await expect.poll(said).toContain('sobre o Dia do Livro?');
    await page.locator('[data-gossip="no"]').tap();
    // The refusal in t1 has to come first: what is checked next is that the offer made in t4 has
    // moved on to another subject.
    await goTo(page, 't4');
    await expect.poll(said).toContain('sobre a virada do ano?');
    await page.locator('[data-gossip="yes"]').tap();
    // Read once, without polling, so the curiosity has to be in place as soon as the tap is over.
    expect(await said()).toContain('doze uvas');
  },
);

test('a quiz and the mock exam are saved, restored, and seen by the teacher', slow, async () => {
  const page = await open();
  await hush(page);
  // One ordinary quiz and the mock exam are enough to cover both forms. The order of the book is
  // kept, so t1 is answered and saved before t10.
  for (const holder of quizHolders(book).filter(({ id }) => id === 't1' || id === 't10')) {
    const quiz = page.locator(`#${holder.quiz!.id}`);
    await goTo(page, holder.quiz!.id!);
    // `printedItems` gives the questions in the order of the page, so that `at` also picks the
    // matching card below.
    for (const [at, { correct }] of printedItems(holder, book).entries()) {
      const card = await quiz.locator('.qmc-card').nth(at).getAttribute('id');
      // The first two answers are wrong on purpose. Adding one modulo 5 gives a different option
      // and stays in range: 1 becomes 2, and 4 wraps to 0. Hence 8/10 in the first quiz and 18/20
      // in the mock exam.
      await answer(page, card!, at < 2 ? (correct + 1) % 5 : correct);
    }
    await quiz.getByRole('button', { name: /Salvar resultado/ }).tap();
  }
  // The select list is empty, which PostgreSQL allows: the rows have no columns but can still be
  // counted, and the count is what the test needs.
  const sent =
    'select from quiz_results join alunos on alunos.id = user_id where nome_completo = $1';
  // Waits until both rows are in the database. Reloading earlier could interrupt a save that is
  // still under way.
  await expect.poll(() => sql(sent, pupil)).toHaveLength(2);

  await page.reload();
  // Polling here gives the page time to restore its state. The score and the missed numbers below
  // are read only once and depend on that having happened.
  await expect.poll(() => page.locator('#t10 .done[data-quiz]').textContent()).toContain('T1');
  expect(await page.locator('#quizT10 .score-num').textContent()).toBe('18');
  const missed = await page.locator('#quizT10 .answered-wrong').allTextContents();
  // These are the two places answered wrongly above, so the check covers which answers were
  // restored and not just how many points.
  expect(missed.map((text) => text.trim())).toEqual(['01', '02']);

  const desk = await openConsole();
  await desk.fill('#roster-search', pupil);
  await press(desk, `Abrir painel de ${pupil}`);
  // Results may be listed in any order, so the texts are sorted before the comparison; “Histórias”
  // comes ahead of “Revisão”, as in the expected list. Pending quizzes are left out by the
  // selector, and the exact length of the array also rules out a third result.
  await expect
    .poll(async () => (await desk.locator('.db-quiz:not(.pending)').allTextContents()).sort())
    .toEqual([
      expect.stringMatching(/Histórias em espanhol .*8\/10/),
      expect.stringMatching(/Revisão e simulado .*18\/20/),
    ]);
});
