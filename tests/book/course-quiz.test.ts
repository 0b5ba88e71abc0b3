/*
 * Plays the quizzes of sample books in a phone's browser and checks what she reads, what the
 * device keeps and what is sent to the school. The pages come from a sample site, while a route
 * set up for the signed-in student answers the school's calls and records them by procedure. Each
 * test therefore compares three views of one result: the page, localStorage and the recorded
 * calls. Reloading in between shows what lasts from one visit to the next.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { answer, rightLetters } from '../help/answer.ts';
import { phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

const path = '/livros/curso.html';
/**
 * The text of whatever holds the focus. The page moves the focus to its messages, so this also
 * checks what a screen reader would be led to.
 */
const focused = (page: Page) => page.evaluate(() => document.activeElement!.textContent);
/**
 * Gives null for a missing key, and otherwise the parsed JSON.
 */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null') as unknown, key);

/** The sample site has no school behind it: this one takes every result. */
async function openAsStudent(address = path) {
  // Calls are filed under the last part of their address, in order of arrival. A procedure that
  // was never called has no entry, which a test can check as undefined.
  const calls: Record<string, Record<string, unknown>[]> = {};
  const page = await visit(address, { ...phone, baseURL: inject('sampleUrl') }, async (context) => {
    // Runs before the page's own scripts at every load, so the student is known from the first
    // moment and after each reload.
    await context.addInitScript(() =>
      localStorage.setItem('klv-aluno', '{"id":"11111111-1111-4111-8111-111111111111"}'),
    );
    await context.route('**/rest/v1/rpc/*', (route) => {
      const request = route.request();
      (calls[request.url().split('/').pop()!] ??= []).push(request.postDataJSON());
      // An empty answer without an error counts as success.
      return route.fulfill({ json: {} });
    });
  });
  return { page, calls };
}

test('a course’s quiz is kept with its result, celebrated once, and explains itself ever after', async () => {
  const { page, calls } = await openAsStudent();
  await answer(page, 'quizT1_q0', 4);
  expect(await focused(page)).toContain('❌ porque 1d não é');
  await page.reload();
  // One answer of three was given and nothing saved, so the reload starts this quiz afresh.
  expect(await page.locator('.qmc-card.answered').count()).toBe(0);

  // In this quiz the right option has the same index as its question, so passing the index twice
  // answers all three correctly, here out of order.
  for (const index of [2, 0, 1]) await answer(page, `quizT1_q${index}`, index);
  await page.locator('#fireworksCanvas').waitFor();
  expect(await page.locator('#quizT1_banner').textContent()).toMatch(
    /🏆\s*3\/3\s*¡Perfecto! Você dominou o Tópico 1!\s*100% de acerto/,
  );
  const key = `klv-qdone::${path}::quiz-t1`;
  // Finishing is not saving: the device holds no result until she presses the button.
  expect(await stored(page, key)).toBeNull();

  await page.route('**/save_quiz_result', (route) => route.abort(), { times: 1 });
  const save = page.getByRole('button', { name: /Salvar resultado/ });
  await save.click();
  await page.getByText('Falha ao salvar: Erro de rede.').waitFor();
  const answers = { 0: 0, 1: 1, 2: 2 };
  // The failed save has still kept everything on the device, and the badge must say that it is
  // only there.
  expect(await stored(page, key)).toMatchObject({ status: 'done', pct: 100, answers });
  expect(await stored(page, `klv-book-${path}-prog-t1`)).toBe('done');
  const badge = page.locator('.s-item.topic-done[href="#t1"] .quiz-saved-badge');
  await badge.getByText('Só neste aparelho').waitFor();
  await save.click();
  await expect.poll(() => focused(page)).toBe('✅ Salvo!');
  await badge.getByText('Salvo', { exact: true }).waitFor();

  // After a saved result the quiz comes back finished: no button to save again, explanations at
  // hand, and no second celebration.
  await page.reload();
  await page.getByText('✅ Resultado já salvo').waitFor();
  expect(await save.count()).toBe(0);
  await page.locator('#quizT1_q1 .mc-learn-btn').click();
  expect(await page.locator('#quizExplainOverlay.show .qe-correct').innerText()).toMatch(
    /✅ B\) certa 2\s*porque é a 2/,
  );
  expect(await page.locator('#fireworksCanvas').count()).toBe(0);
  const label = 'Quiz · Tópico 1 · ¡Ruruvi Ridu!';
  // The array must match in length too, so this also proves that a single save got through.
  expect(calls.save_quiz_result).toMatchObject([
    { p_quiz_id: 'quiz-t1', p_quiz_label: label, p_answers: answers },
  ]);
  // The teacher's list tells the subject.
  expect(calls.register_quiz_catalog![0]!.p_quizzes).toContainEqual(
    expect.objectContaining({ quiz_id: 'quiz-t1', quiz_label: 'Quiz · Letras' }),
  );
});

test('options mixed at each visit: her answer is found again, counts, and can be saved', async () => {
  const { page, calls } = await openAsStudent();
  // Chooses by the words, since an option's place changes from visit to visit.
  const choose = async (question: number, text: string) => {
    const options = page.locator(`#quizT2_q${question} .opt-text`);
    await answer(page, `quizT2_q${question}`, (await options.allTextContents()).indexOf(text));
  };
  const orders = new Set<string>();
  await choose(0, 'errada 1b');
  await choose(1, 'certa 2');
  // The index is 2 in whatever order the options were shown, so it can't be the place on the
  // screen; the text is kept beside it.
  expect(await stored(page, `klv-book-${path}-mc-3`)).toEqual({
    optIndex: 2,
    optText: 'errada 1b',
  });
  // A shuffle may repeat itself, so the order is gathered over four visits and the test asks
  // merely for two different ones. Her answer must be found again in all four.
  for (let visit = 0; visit < 4; visit += 1) {
    await page.reload();
    const card = page.locator('#quizT2_q0');
    expect(await card.locator('.wrong .opt-text').textContent()).toBe('errada 1b');
    expect(await card.locator('.correct .opt-text').textContent()).toBe('certa 1');
    expect(await card.locator('.qmc-feedback').textContent()).toContain('porque 1b não é');
    orders.add((await card.locator('.opt-text').allTextContents()).join());
  }
  expect(orders.size).toBeGreaterThan(1);
  await choose(2, 'certa 3');
  await page.getByRole('button', { name: /Salvar resultado/ }).click();
  await page.locator('#quizT2').getByText('Salvo: 2/3, 67%').waitFor();
  expect(await stored(page, `klv-book-${path}-quiz-result-c2`)).toEqual({
    done: true,
    correct: 2,
    total: 3,
    topicId: 't2',
  });

  // The entry bears another name than the quiz, and is not taken for a second one.
  const visits = calls.register_quiz_catalog!.length;
  await page.reload();
  // The new catalogue call shows that the reloaded page has got to work with the school. Checking
  // the saves before it could pass too early.
  await expect.poll(() => calls.register_quiz_catalog!.length).toBeGreaterThan(visits);
  expect(calls.save_quiz_result).toMatchObject([{ p_quiz_id: 'quiz-t2', p_correct: 2 }]);
});

test('a half-done quiz tells how she stands; school and topic wait for the last answer', async () => {
  const { page, calls } = await openAsStudent('/livros/abaixo.html');
  const quiz = page.locator('#q1');
  const save = quiz.getByRole('button', { name: 'Salvar resultado' });
  // The right letters are read from the page, and a letter's place in ABCDE gives the option: C
  // becomes 2.
  const right = (await rightLetters(page)).q1!;
  // A reload closes the quiz's tab, so it has to be opened again after one.
  const openQuiz = () => page.getByRole('tab', { name: 'Quiz' }).first().click();
  const give = (question: number) =>
    answer(page, `q1_q${question}`, 'ABCDE'.indexOf(right[question]!));
  const completed = page.locator('.klv-pager-num.completed');

  await openQuiz();
  await give(0);
  await quiz.getByText('1 de 1 até agora (de 3 no total).').waitFor();
  await save.click();
  await quiz.getByText('✓ Salvo em').waitFor();
  await page.reload();
  await openQuiz();
  await quiz.getByText('✓ Salvo em').waitFor();
  // Copies the event's detail into the title, where the test can read it. It is added after the
  // reload, which would have thrown the listener away.
  await page.evaluate(() =>
    document.addEventListener('book:hit', (event) => {
      document.title = JSON.stringify((event as CustomEvent).detail);
    }),
  );
  await give(1);
  // Items count from 0, so this is the second question.
  expect(await page.title()).toBe('{"activity":"q1","item":1}');
  await quiz.getByText('2 de 2 até agora').waitFor();
  expect(await save.isVisible()).toBe(true);
  expect(await completed.count()).toBe(0);
  // She has pressed save at one answer of three, yet the school has heard nothing: the partial
  // result stayed on the device.
  expect(calls.save_quiz_result).toBeUndefined();

  await give(2);
  await save.click();
  await quiz.getByText(/✓ Salvo em \d\d\/\d\d\/\d{4} às \d\d:\d\d/).waitFor();
  await completed.waitFor();
  expect(calls.save_quiz_result).toMatchObject([{ p_quiz_id: 'q1', p_correct: 3, p_total: 3 }]);
});

test('without icons, and without room on the device, the school gets the banner’s score', async () => {
  const { page, calls } = await openAsStudent();
  await page.evaluate(() => {
    // Makes each later write to storage fail. The student's id was written while loading, so she
    // is still known.
    Storage.prototype.setItem = () => {
      throw new Error('full');
    };
  });
  await page.getByTitle('Questão 3').click();
  expect(await focused(page)).toContain('errada 3a');
  // The first option is right for one question of the three, hence two wrong dots and 1/3, which
  // banner, summary and school must agree on.
  for (const index of [0, 1, 2]) await answer(page, `quizT10_q${index}`, 0);
  expect(await page.locator('.quiz-nav-dot.answered-wrong').allTextContents()).toHaveLength(2);
  expect(await page.locator('#quizT10_banner .qrb-text').textContent()).toBe('1/3');
  expect(await page.locator('[href="#t10"] .klv-topic-crown-score').textContent()).toBe('1/3');

  await page.getByRole('button', { name: '💾 Salvar resultado do Simulado' }).click();
  await page.getByText('✅ Salvo!').waitFor();
  expect(calls.save_quiz_result).toMatchObject([{ p_correct: 1, p_total: 3 }]);
});

test('a visitor who saves reads one message, and no promise', async () => {
  const page = await visit(path, { ...phone, baseURL: inject('sampleUrl') });
  for (const index of [0, 1, 2]) await answer(page, `quizT1_q${index}`, 4);
  const save = page.getByRole('button', { name: /Salvar resultado/ });
  await save.click();
  const message = 'Falha ao salvar: Usuario nao identificado. Faca login novamente.';
  await expect.poll(() => focused(page)).toBe(message);
  // The bar must hold the button's words and this message with nothing more, so a promise to send
  // the result later would fail here.
  expect(await page.locator('.quiz-save-bar').textContent()).toBe(
    `${await save.textContent()}${message}`,
  );
});

test('results of older books on the device go to the school without asking', async () => {
  const { page, calls } = await openAsStudent();
  // Two older key shapes are written, then the reload gives the page the chance to find them.
  await page.evaluate((book) => {
    localStorage.setItem(`klv-book-${book}-qdone-quizT1`, '{"correct":2,"total":3}');
    localStorage.setItem(`klv-qdone::${book}::quiz-t7`, '{"status":"done","correct":7,"total":10}');
  }, path);
  await page.reload();
  await page.locator('#quizT1').getByText('✅ Resultado já salvo').waitFor();
  expect(await page.locator('#quizT1 .qmc-opt:enabled').count()).toBe(0);
  // Sorted because the order in which the two results are sent is not part of the rule.
  await expect
    .poll(() => calls.save_quiz_result!.map((call) => `${call.p_quiz_id} ${call.p_correct}`).sort())
    .toEqual(['quiz-t1 2', 'quiz-t7 7']);
});
