/*
 * Answers quizzes in a real book page and compares three places: what the page shows, what the
 * device keeps and what the school has stored. `answerQuiz` does the clicking, and `results` reads
 * the school's rows apart from the page, so a message of success is never the only proof. The
 * tests go from a plain save to a failed one that is sent later, then to a device shared by two
 * students and to a teacher on a student's device. Reloads matter throughout: they show what was
 * really kept.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { answer } from '../help/answer.ts';
import { phone, useBrowser, visit } from '../help/browser.ts';
import { readRows, studentDevice, teacherDevice, type SignedIn } from '../help/signed-in.ts';

useBrowser();

const book = '/livros/1-serie/artes/1-bimestre.html';
/**
 * The element's id has an underscore, while the stored `quiz_id` is `qz-b1` with a hyphen.
 */
const quiz = '#qz_b1';

/**
 * Only these columns are asked for. An empty list means that nothing has arrived, which the tests
 * check before a save and after a failed one.
 */
const results = (student: SignedIn) =>
  readRows(student, 'quiz_results?select=quiz_id,quiz_label,correct,total,book_label');

/** Answers the whole quiz; the first option of each question. */
async function answerQuiz(page: Page, id = quiz) {
  // The locator looks the cards up anew at each use, so the count is that of the page as it
  // stands.
  const cards = page.locator(`${id} .qmc-card`);
  for (let index = 0; index < (await cards.count()); index += 1) {
    const card = cards.nth(index);
    await card.locator('.qmc-opt').first().click();
    await card.getByRole('button', { name: 'Confirmar resposta' }).click();
    // The first confirmation brings up a question whether to start, so the feedback of card 0
    // comes only after this click. Later cards are not asked again.
    if (index === 0) await page.getByRole('button', { name: 'Iniciar quiz' }).click();
    // Waiting here keeps the next card from being clicked before this answer has been taken.
    await card.locator('.qmc-feedback.show').waitFor();
  }
}

test('a finished quiz reaches the school and raises points and level', async () => {
  const alice = await studentDevice('Alice Tinteiro da Silva');
  const page = await visit(book, { ...phone, ...alice.device });

  const first = page.locator(`${quiz} .qmc-card`).first();
  // Choosing without confirming must reveal nothing. `answerQuiz` then picks the first option of
  // the same card, so this also shows that a choice can be changed until it is confirmed.
  await first.locator('.qmc-opt').nth(1).click();
  expect(await first.locator('.qmc-feedback').textContent()).toBe('');
  await answerQuiz(page);
  // Answering alone sends nothing; the row appears only after the save button.
  expect(await results(alice)).toEqual([]);

  await page
    .locator(quiz)
    .getByRole('button', { name: /Salvar resultado/ })
    .click();
  await page.locator(quiz).getByText('Resultado salvo com sucesso.').waitFor();
  const [result] = await results(alice);
  // The number of right answers is read off the page, as the first option may be right or wrong. A
  // card counts if nothing inside it is marked wrong, and the stored result has to agree.
  const correct = await page.locator(`${quiz} .qmc-card:not(:has(.wrong))`).count();
  expect(result).toMatchObject({
    quiz_id: 'qz-b1',
    correct,
    total: 5,
    book_label: '1º Bimestre — Artes — 1ª Série',
  });
  // The points equal the right answers of this one quiz, so she starts from 0 and gets one point
  // for each.
  const [student] = await readRows(alice, `alunos?select=pontos,nivel&id=eq.${alice.id}`);
  expect(student.pontos).toBe(correct);
  const teacher = await teacherDevice();
  const catalogue = await readRows(
    teacher,
    'quiz_catalog?select=quiz_id,quiz_label,question_total',
  );
  // The catalogue may hold other quizzes too, so only the presence of this entry is checked, with
  // the id and label taken from the stored result.
  expect(catalogue).toContainEqual({
    quiz_id: result.quiz_id,
    quiz_label: result.quiz_label,
    question_total: 5,
  });

  await page.reload();
  await page.locator(quiz).getByText('Resultado salvo com sucesso.').waitFor();
});

test('without a network the result waits on the device and goes out later, once', async () => {
  const caio = await studentDevice('Caio Lombada Ferreira');
  // His own group's books are not written yet; the rule that sends him away has tests of its own.
  const page = await visit('/index.html', { ...phone, ...caio.device });
  // The function runs inside the page and can't see the test's variables, so the id is passed in.
  // The spread keeps the rest of the record, and the fields after it win. This must come before
  // the book is opened, which reads the changed record.
  await page.evaluate((student) => {
    const record = JSON.parse(localStorage.getItem('klv-aluno')!);
    localStorage.setItem(
      'klv-aluno',
      JSON.stringify({ ...record, student_code: '', grupo_turma_slug: 'pdv-1-serie', id: student }),
    );
  }, caio.id);
  await page.goto(book);
  await answerQuiz(page);
  // Only the saving call is cut off, so the book still loads and the school can still be read to
  // show that nothing arrived.
  await page.route('**/rest/v1/rpc/save_quiz_result', (route) => route.abort());
  await page
    .locator(quiz)
    .getByRole('button', { name: /Salvar resultado/ })
    .click();
  await page.getByText('Falha ao salvar: Erro de rede. Verifique sua conexao.').waitFor();
  expect(await results(caio)).toEqual([]);

  // The way must be open before the reload, because the waiting result is sent by opening the
  // page, with no click on the button.
  await page.unroute('**/rest/v1/rpc/save_quiz_result');
  await page.reload();
  await page.locator(quiz).getByText('Resultado salvo com sucesso.').waitFor();
  // The second reload gives the page a chance to send the result again; one row at the end shows
  // that it doesn't.
  await page.reload();
  await page.locator(quiz).getByText('Resultado salvo com sucesso.').waitFor();
  expect(await results(caio)).toHaveLength(1);
});

test('on a shared device nobody sees, changes or sends another student’s answers', async () => {
  const maite = await studentDevice('Alice Tinteiro da Silva');
  const page = await visit(book, { ...phone, ...maite.device });
  await page.locator('#qz_b2t2 .qmc-opt').first().click();
  await page.getByRole('button', { name: 'Confirmar resposta' }).click();
  await page.getByRole('button', { name: 'Iniciar quiz' }).click();
  const answered = page.locator('#qz_b2t2 .qmc-card.answered');
  await answered.waitFor();

  // The next student signs in while this tab stays open, and answers in her own.
  const lia = await studentDevice('Lia Marcador de Souza');
  // A tab of the same context shares `localStorage` with the first one, as on one device. A page
  // of the site has to be open before that storage can be written, and here it is one without a
  // quiz.
  const next = await page.context().newPage();
  await next.goto('/404.html');
  // Only the record and the token are replaced. What the first student answered is not cleared, so
  // the book itself has to keep it from the second.
  await next.evaluate(
    ([id, token]) => {
      const record = { id, escola_slug: 'padre-dornavel', grupo_turma_slug: 'pdv-1-serie' };
      localStorage.setItem('klv-aluno', JSON.stringify(record));
      localStorage.setItem('klv-student-token', token!);
    },
    [lia.id, lia.token],
  );
  await next.goto(book);
  // `count` does not wait, and a page without cards would also give 0, so a card is awaited first.
  await next.locator('#qz_b2t2 .qmc-card').first().waitFor();
  expect(await next.locator('.qmc-card.answered').count()).toBe(0);

  // The first tab was loaded for the earlier student and goes on taking answers after the change.
  // They must not turn up for the next one, even when her tab is loaded again.
  const second = page.locator('#qz_b2t2 .qmc-card').nth(1);
  await second.locator('.qmc-opt').first().click();
  await second.getByRole('button', { name: 'Confirmar resposta' }).click();
  await second.locator('.qmc-feedback.show').waitFor();
  await next.reload();
  await next.locator('#qz_b2t2 .qmc-card').first().waitFor();
  expect(await next.locator('.qmc-card.answered').count()).toBe(0);
});

test('a teacher who looks into a book on a student’s device leaves it as it was', async () => {
  const alice = await studentDevice('Alice Tinteiro da Silva');
  const page = await visit(book, { ...phone, ...alice.device });
  // Leaves one answer of the student on the device, so that there is something which the teacher's
  // visit could spoil.
  await answer(page, 'qz_b3t4_q0', 0);
  await page.goto('/auth/login.html');
  await page.getByRole('button', { name: 'Administrador', exact: true }).click();
  await page.getByRole('textbox', { name: 'E-MAIL' }).fill('professor@guilda.example');
  await page.locator('#admin-pass').fill('mestre-da-guilda');
  await page.keyboard.press('Enter');
  await page.waitForURL('**/auth/admin.html');
  const device = () => page.evaluate(() => JSON.stringify(localStorage));
  // Taken after the sign-in, so the teacher's own session is part of both copies and only the
  // visit to the book can make a difference.
  const before = await device();

  await page.goto(book);
  expect(await page.locator('.qmc-card.answered').count()).toBe(0);
  // The quiz works for a teacher as well, but it offers no save button and writes nothing: the
  // whole storage must be the same text as before.
  await answerQuiz(page);
  await page.locator('.prog-dot').first().click();
  expect(await page.getByRole('button', { name: /Salvar resultado/ }).count()).toBe(0);
  expect(await device()).toBe(before);
});
