// The bimester exam, as a student sits it.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { portugueseExam } from '../../src/exam/exams.ts';
import { hideFor, phoneWindow } from '../help/absence.ts';
import { desktop, useBrowser } from '../help/browser.ts';
import { agree, textOf } from '../help/console.ts';
import { visitAs } from '../help/home.ts';
import { sql } from '../help/own-school.ts';
import { teacherSignIn } from '../help/school.ts';

useBrowser();

const alice = 'Alice Tinteiro da Silva';

/**
 * Returns once the first question is on screen, so callers can address cards at once. The same
 * steps serve a first attempt, a resumed one and, with the other button, a retake.
 */
async function begin(page: Page, button = '#exam-start-btn'): Promise<Page> {
  await page.locator(button).tap();
  await page.locator('.exam-question-card').first().waitFor();
  return page;
}
const sit = async () => begin(await visitAs(alice, portugueseExam.address));

/**
 * Looks up the key by the id on the card, so a test needs to know neither the questions nor their
 * order. A wrong answer is A, or B when A is the key: key C gives A, key A gives B. It doesn't
 * wait for the choice to be saved; a test that depends on that must wait for the badge.
 */
async function answer(page: Page, index: number, right = true): Promise<void> {
  const card = page.locator('.exam-question-card').nth(index);
  const [row] = await sql(
    'select resposta_correta from bimester_question_bank where id = $1',
    await card.getAttribute('data-question-id'),
  );
  const key = row!.resposta_correta;
  await card.locator(`[data-answer="${right ? key : key === 'A' ? 'B' : 'A'}"]`).press('Enter');
}

/**
 * Gives back a poll, not a result: add a matcher and await it, and the text is read again until it
 * fits.
 */
const shows = (page: Page, selector: string) => expect.poll(() => textOf(page, selector));

/** Long enough to be an incident of its own. */
const leave = (page: Page) => hideFor(page, 1600);

test('from the review in the book to a grade that student and teacher see', async () => {
  const page = await visitAs(alice, `/${portugueseExam.bookPath}#c19`);
  await page.locator('[data-review-concept="3"]').press('Enter');
  expect(await textOf(page, '[data-review-concept-title]')).toBe('Ironia e polissemia');
  await page.getByRole('link', { name: 'Abrir prova bimestral' }).press('Enter');
  await shows(page, '#meta-nota').toBe('0,3 por questão - total 6,0');
  await begin(page);
  // Evaluated as a string, since the name isn't known to TypeScript. The exam must run without
  // this global, and coming here from the book must not have been recorded as leaving a page.
  expect(await page.evaluate('typeof KLVAppGuard')).toBe('undefined');
  expect(await sql(`select from infracoes where tipo = 'saida_pagina'`)).toEqual([]);

  // Zooming in and out and turning the phone sideways and back change the window without the
  // student leaving. The pause after each step gives a mistaken incident time to appear; the
  // teacher's view at the end must still say 0.
  const { resize, zoom } = await phoneWindow(page);
  for (const step of [
    () => zoom(2),
    () => zoom(1),
    () => resize(844, 390, 844, 390),
    () => resize(390, 844),
  ]) {
    await step();
    await page.waitForTimeout(300);
  }
  // Indexes 0 to 14 are right, 15 and 16 wrong, and 17 to 19 stay blank. That gives the warning
  // about 3 missing answers and a grade of 15 x 0,3 = 4,5.
  for (let index = 0; index < 17; index += 1) await answer(page, index, index < 15);
  await page.locator('#exam-submit-btn').press('Enter');
  await page.getByText('Ainda faltam 3 questões').waitFor();
  await agree(page);
  await shows(page, '#result-formula').toBe('15 x 0,3 = 4,5');
  await page.locator('#exam-retake-btn').waitFor();

  await page.goto('/auth/perfil-custom.html');
  await page.getByText('15 de 20 questões certas, nota 4,5').waitFor();
  const desk = await visitAs(teacherSignIn.email, '/auth/admin.html', desktop);
  await desk.locator('.student-card', { hasText: alice }).locator('.student-open').click();
  await shows(desk, '#db-exams').toMatch(/4,5 de 6,0.*finalizada, 15 de 20 certas · 0 incidentes/);
});

test('the third incident ends the attempt, and no attempt follows the last', async () => {
  const page = await sit();
  await answer(page, 0);
  // The first two absences only raise the counter and ask the student to stay. The third needs no
  // answer: the attempt ends and the one right choice is graded.
  for (const used of ['1', '2']) {
    await leave(page);
    await shows(page, '#incident-used').toBe(used);
    await page.locator('#incident-stay-btn').tap();
  }
  await leave(page);
  await shows(page, '#exam-result-card').toMatch(/1 x 0,3 = 0,3.*encerrada antes do fim/);
  // Ordered by id to check the sequence: two pairs of leaving and returning, then a third leaving
  // followed by the automatic end instead of a return.
  const registered = await sql('select tipo from bimester_exam_incidents order by id');
  expect(registered.map(({ tipo }) => tipo).join(' ')).toBe(
    'saida_app retorno_prova saida_app retorno_prova saida_app encerramento_automatico_por_incidente',
  );
  // Checked before the retakes, whose absences could add more rows to this table.
  expect(await sql(`select from infracoes where tipo = 'saida_app'`)).toHaveLength(3);

  // In a retake a single absence ends the attempt; the two warnings of the first attempt aren't
  // given again.
  for (const number of ['2', '3']) {
    await begin(page, '#exam-retake-btn');
    expect(await textOf(page, '#attempt-number')).toBe(number);
    await leave(page);
    await page.locator('#exam-result-card').waitFor();
  }
  expect(await page.locator('#exam-retake-btn').isVisible()).toBe(false);
  await page.reload();
  await shows(page, '#exam-status-main').toBe('Limite de tentativas atingido para esta prova.');
  expect(await sql(`select from bimester_exam_attempts where status = 'abortada'`)).toHaveLength(3);
});

test('no choice is lost to the network, a silent server, a reload or a second tab', async () => {
  const page = await sit();
  // Once a listener exists, Playwright leaves dialogs to it, and one left unanswered would block
  // the page. Accepting lets the reload below go ahead if the page asks for confirmation.
  page.on('dialog', (prompt) => void prompt.accept());
  const badge = (index: number) => shows(page, `.exam-question-save >> nth=${index}`);
  const order = await textOf(page, '.exam-question-text');
  // Wrong on purpose. This answer is corrected later while saving is blocked, so the final 4 x 0,3
  // comes out only if the correction outlives the reload.
  await answer(page, 0, false);
  await badge(0).toBe('Salva local e online');

  await page.context().setOffline(true);
  await answer(page, 1);
  await badge(1).toBe('Falha ao salvar');
  await page.context().setOffline(false);
  // Nothing is pressed after the connection returns: the page has to send the choice again by
  // itself.
  await badge(1).toBe('Salva local e online');

  // The browser counts as online here, but saving and submitting both fail. The page must then say
  // so and enable the button again, not leave the student stuck.
  await page.route(/rpc\/(save|submit)_/, (route) => route.abort());
  await answer(page, 0);
  await answer(page, 2);
  await page.locator('#exam-submit-btn').press('Enter');
  await agree(page);
  await page.locator('#exam-submit-btn:enabled').waitFor();
  await shows(page, '#exam-status-aside').toContain('Não foi possível finalizar a prova.');

  await page.unrouteAll();
  await page.reload();
  await begin(page);
  // The same order of questions shows that the attempt was resumed, and the count of 3 includes
  // the choices whose saves were aborted.
  expect(await textOf(page, '.exam-question-text')).toBe(order);
  expect(await textOf(page, '#progress-count, #incident-count')).toBe('3 / 20 | 1');

  const tab = await page.context().newPage();
  await tab.goto(portugueseExam.address);
  await answer(await begin(tab), 3);
  // The first tab is hidden while the exam goes on in the second. It must pick up the answer given
  // there, 3 becoming 4, and its absence must not raise the incident count from 1.
  await hideFor(page, 2500);
  await shows(page, '#progress-count, #incident-count').toBe('4 / 20 | 1');
  await tab.locator('#exam-submit-btn').press('Enter');
  await agree(tab);
  // Handing in from one tab ends the exam in both, and the single row below shows that they shared
  // one attempt.
  for (const each of [tab, page]) await shows(each, '#result-formula').toBe('4 x 0,3 = 1,2');
  expect(await sql('select status from bimester_exam_attempts')).toEqual([
    { status: 'finalizada' },
  ]);
});

test('one press hands in an exam whose saves were all lost, with the incidents that ended it', async () => {
  const page = await sit();
  const lose = (pattern: RegExp) => page.route(pattern, (route) => route.abort());
  await lose(/rpc\/save_/);
  for (let index = 0; index < 4; index += 1) await answer(page, index);
  // Blocked before the absence, so the incident can't be registered as it happens. Submitting
  // stays open and has to carry both the four answers and the incidents.
  await lose(/rpc\/register_/);
  await leave(page);
  await page.locator('#incident-finish-btn').tap();
  await shows(page, '#result-formula').toBe('4 x 0,3 = 1,2');
  // Both incidents reach the table in the order they happened: the absence, then the student's
  // choice to finish.
  expect(await sql('select tipo from bimester_exam_incidents order by id')).toEqual([
    { tipo: 'saida_app' },
    { tipo: 'encerramento_por_saida' },
  ]);
});

test('when the teacher closes the exam, the page says so and hands in what was stored', async () => {
  const open = (ativo: boolean) => sql('update bimester_exam_templates set ativo = $1', ativo);
  async function closeAfterOneAnswer(): Promise<Page> {
    // Opens the exam first because an earlier call leaves it closed. The badge must confirm the
    // online save before closing, or there might be no stored answer to hand in.
    await open(true);
    const page = await sit();
    await answer(page, 0);
    await shows(page, '.exam-question-save >> nth=0').toBe('Salva local e online');
    await open(false);
    return page;
  }

  const writing = await closeAfterOneAnswer();
  // This choice comes after the closing and must not count: the grade stays at 1 x 0,3, although
  // two questions were answered.
  await answer(writing, 1);
  await shows(writing, '#exam-result-card').toMatch(/1 x 0,3 = 0,3.*O professor fechou/);
  expect(await writing.locator('#exam-retake-btn').isVisible()).toBe(false);

  const returning = await closeAfterOneAnswer();
  returning.on('dialog', (prompt) => void prompt.accept());
  await returning.reload();
  await returning.getByRole('button', { name: 'Entregar respostas salvas' }).tap();
  await shows(returning, '#exam-status-main').toMatch(/O professor fechou.*1 de 20.*nota 0,3/);
  // One finished attempt for each route: the page that was writing when the exam closed, and the
  // one that came back later.
  expect(await sql(`select from bimester_exam_attempts where status = 'finalizada'`)).toHaveLength(
    2,
  );
});

test('a visitor is asked to sign in, and can start nothing', async () => {
  const page = await visitAs('', portugueseExam.address);
  await shows(page, '#exam-status-main').toBe('Entre com sua conta de aluno para iniciar a prova.');
  // isDisabled reads the state once, so the status text is awaited first.
  expect(await page.locator('#exam-start-btn').isDisabled()).toBe(true);
});
