/*
 * Follows one quiz result from the pupil's page to the teacher's console. The test signs a pupil
 * in, answers a quiz step by step with one deliberate miss, saves the result, then opens the
 * console and looks for the same score there. The two halves share nothing but the pupil's name
 * and what the school stored, so the save has to be confirmed before the console is opened.
 */
import { expect, test } from 'vitest';
import { answer, rightLetters } from '#tests/help/answer.ts';
import { useBrowser } from '#tests/help/browser.ts';
import { openConsole, press } from '#tests/help/console.ts';
import { visitAs } from '#tests/help/home.ts';
import { callSchool } from '#tests/help/signed-in.ts';
import type {} from '#book/page/navigation.ts';

// Called at the top level, so it runs while the tests are being collected, before the test body
// starts.
useBrowser();

test('a quiz in steps, among the activities, gives the teacher the score that the pupil saw', async () => {
  // The same string sets the password, opens the book and finds the pupil in the console, so all
  // three must go on using this constant.
  const name = 'Sofia Travessão Martins';
  await callSchool('set_student_password', { p_nome: name, p_senha: 'pergaminho' });
  const book = await visitAs(name, '/livros/3-serie/lingua-portuguesa/1-bimestre.html');
  const quiz = book.locator('#quizlit13');
  // The callback runs inside the page, not in the test process, so it can use only what the page
  // itself defines. The empty type import above gives goTo its type and loads no code.
  await book.evaluate(() => globalThis.goTo!('quizlit13'));
  // One letter per question, in question order. With the empty default, a missing entry would make
  // the loop run zero times, and the test would then fail while waiting for the score.
  const { quizlit13: right = '' } = await rightLetters(book);
  for (const [at, letter] of [...right].entries()) {
    // The first card is already showing, so the button is tapped only from the second question on.
    if (at > 0) await quiz.getByRole('button', { name: 'Próxima' }).tap();
    // The quiz shows one card at a time. A locator is looked up again at each use, and reading an
    // attribute through it fails if several cards match, so this also relies on the earlier card
    // being hidden.
    const card = quiz.locator('.qmc-card:visible');
    // Her second answer is a miss.
    const correct = 'ABCDE'.indexOf(letter);
    // Letters become positions from 0, so 'D' is 3. For the second question, Number(!correct)
    // picks a position that is sure to be wrong: a right answer at 0 gives 1, and one at 3 gives
    // 0.
    await answer(book, (await card.getAttribute('id'))!, at === 1 ? Number(!correct) : correct);
  }
  // Five questions with one miss give four. A change in the number of questions in this quiz must
  // be carried over here and to the pattern at the end.
  await quiz.getByText('Acertos: 4 de 5').waitFor();
  await quiz.getByRole('button', { name: 'Salvar resultado' }).tap();
  // Waits for the confirmation, because opening the console straight after the tap could read the
  // school's records before the result is in them.
  await quiz.getByText('Resultado salvo').waitFor();

  const page = await openConsole();
  await page.fill('#roster-search', name);
  await press(page, `Abrir painel de ${name}`);
  // Leaves out the rows still marked as pending, so what remains are the quizzes with a result.
  const done = page.locator('.db-quiz:not(.pending)');
  // allInnerTexts does not wait and would return an empty list if the rows were not drawn yet, so
  // the first row is awaited before reading.
  await done.first().waitFor();
  // Comparing with a list of one entry also proves that no other quiz counts as done for this
  // pupil. The pattern accepts any run of whitespace between title and score, and any text after
  // the score.
  expect(await done.allInnerTexts()).toEqual([
    expect.stringMatching(/^Recursos do poema modernista\s+✓ 4\/5/),
  ]);
});
