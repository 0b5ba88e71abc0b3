/*
 * Drives the landing page in a browser while the tests change points, network answers, storage or
 * gestures behind it, and waits for the list to follow. `leads` is the common yardstick: it waits
 * until the first-place card shows a given text, so it proves both that a load has finished and
 * what it brought. Where a counter or a replaced answer is set up, this comes after such a wait,
 * so that the first load of the page is not caught by it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { desktop, useBrowser } from '../help/browser.ts';
import { visitAs } from '../help/home.ts';
import { schoolUrl, sql } from '../help/own-school.ts';
import { signInStudent, teacherSignIn } from '../help/school.ts';

useBrowser();

const alice = 'Alice Tinteiro da Silva';
/**
 * The text is matched as a part of the whole card, so a number of points works as well as a name.
 * If no such card comes, the wait runs out and the test fails there, without an `expect`.
 */
const leads = (page: Page, name: string) =>
  page.locator('#ranking-top5 .rk-card.top1', { hasText: name }).waitFor();

/**
 * Counts from the moment of the call and hands back a function, because a returned number would
 * stay at 0. A request adds 1 if its address has `ranking_all` followed by `order=`, else 0.
 */
function countReads(page: Page): () => number {
  let reads = 0;
  page.on('request', (request) => (reads += Number(/ranking_all.*order=/.test(request.url()))));
  return () => reads;
}

test('the ranking follows new points, and forty results cause a handful of reads', async () => {
  const page = await visitAs('Pedro Sumário Teixeira', '/index.html');
  await leads(page, 'Tomás C.');
  const reads = countReads(page);
  const { id, client } = await signInStudent(schoolUrl(), 'Otávio Orelha de Livro');
  // `Array.from` passes undefined and then the index, so the quizzes are `q0` to `q39` and no
  // result repeats the quiz of another.
  const save = (_: unknown, quiz: number) =>
    client.rpc('save_quiz_result', {
      p_user_id: id,
      p_book_path: '/livros/x.html',
      p_book_label: 'X',
      p_quiz_id: `q${quiz}`,
      p_quiz_label: 'Q',
      p_correct: 10,
      p_total: 10,
      p_answers: [],
    });
  await Promise.all(Array.from({ length: 40 }, save));
  // At one point per right answer, forty results of 10 make 400, so 24 of the points were his
  // before. Waiting for the full sum also means that the reads are counted only after the last
  // result shows.
  await leads(page, '424 pts');
  // One read per result would make about 40; at most 7 are let through.
  expect(reads()).toBeLessThan(8);
  await page.locator('.rk-mine .presence-dot.online').waitFor();
});

test('search finds a name typed without accents, and leads to the profile and the chat', async () => {
  // The new name carries markup on purpose. The id comes back from the same statement because the
  // link to the chat is checked against it at the end.
  const [helena] = await sql<{ id: string }>(
    "update alunos set nome_completo = 'Helena Parágrafo <b>Rocha</b>' where nome_completo like 'Helena%' returning id",
  );
  const page = await visitAs(alice, '/index.html', desktop);
  await leads(page, 'Enzo E.');
  await page.click('#dash-toggle');
  await page.click('#dash-search');
  await page.fill('#search-input', 'anselmo');
  await page.locator('.search-card', { hasText: 'Professor' }).waitFor();
  await page.keyboard.press('Escape');
  // The second search has to start from a closed window, so its going away is awaited before the
  // menu is opened again.
  await page.locator('#search-modal').waitFor({ state: 'hidden' });
  await page.click('#dash-toggle');
  await page.click('#dash-search');
  // Capitals and a missing accent at once: neither may keep "Parágrafo" from being found.
  await page.fill('#search-input', 'PARAGRAFO');
  // The link has `<b>` in its name only if the page prints the tags as text; as real markup they
  // would vanish from it.
  await page.getByRole('link', { name: '<b>Rocha</b>' }).click();
  await page.getByRole('heading', { name: 'Helena Parágrafo <b>Rocha</b>' }).waitFor();
  expect(await page.locator('.nivel-badge').textContent()).toBe('GLADIADOR');
  const message = page.getByRole('link', { name: '✉ ENVIAR MENSAGEM' });
  expect(await message.getAttribute('href')).toBe(`/auth/chat.html?with=${helena!.id}`);
});

test('a late answer for the school that the teacher has left changes nothing', async () => {
  const page = await visitAs(teacherSignIn.email, '/index.html');
  await leads(page, 'Enzo E.');
  // The function given to a Promise runs at once, so `release` is already the real one when the
  // next line is reached. One promise serves every held request, and those that come after the
  // release pass straight through.
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  // Only reads with this school in their address wait; those for the other school go on at once
  // and so overtake them.
  await page.route(/ranking_all.*padre-dornavel/, (route) => held.then(() => route.continue()));
  // The load starts before the switch, so it asks for the old school. Its promise is kept on
  // `window` so that the test can wait for this very call later.
  await page.evaluate('window.late = loadRanking(); switchAdminSchool("sorandel-2")');
  await page.locator('#ranking-top5', { hasText: 'Tomás C.' }).waitFor();
  release();
  // Without this wait the last check could pass merely because the late answer had not been
  // handled yet.
  await page.evaluate('window.late');
  expect(await page.locator('#ranking-top5').textContent()).not.toContain('Enzo');
});

test('the address opens the ranking, whole past the row limit; a failed read keeps it', async () => {
  // The group joined with the series gives one row per number, so a thousand pupils from `MIL-1`
  // to `MIL-1000` are added to a single group.
  await sql(
    `insert into student_roster (student_code, nome_completo, serie, escola_id, grupo_turma_id)
     select 'MIL-' || n, 'Zeca Número ' || n, '1ª Série', escola_id, id
     from grupos_turma, generate_series(1, 1000) as n where slug = 'pdv-1-serie'`,
  );
  const page = await visitAs(alice, '/index.html?klv-nav=ranking');
  await page.click('#rk-explain-full');
  // `nth` counts from 0, so this is the 1013th card: the thousand new names alone don't reach it.
  // It only has to be in the document, as a card far down the list need not be in view.
  await page.locator('#rk-full-list .rk-card').nth(1012).waitFor({ state: 'attached' });
  await page.keyboard.press('Escape');
  expect(page.url()).not.toContain('klv-nav');

  // Both reads fail from here on, so the leader found after the next load can only be the one that
  // was already known.
  await page.route(/ranking_all|student_roster/, (route) => route.fulfill({ status: 500 }));
  await page.evaluate('loadRanking()');
  await leads(page, 'Enzo E.');
});

test('pulling the landing down far enough, and holding it, reads the ranking anew', async () => {
  const page = await visitAs(alice, '/index.html');
  await leads(page, 'Enzo E.');
  // The same finger, identifier 0, is in both lists, so the moves continue the touch that began.
  // No `touchend` is sent: holding is enough to start the read.
  const touch = (type: string, clientY: number) =>
    page.dispatchEvent('body', type, {
      touches: [{ identifier: 0, clientY }],
      changedTouches: [{ identifier: 0, clientY }],
    });
  await touch('touchstart', 200);
  // From 200 to 271 is 71 pixels, one short of what starts a read, so the label still asks for
  // more. The move to 272 makes it 72.
  await touch('touchmove', 271);
  expect(await page.locator('#ptr-label').textContent()).toBe('PUXE PARA ATUALIZAR');
  // Points that no socket tells of.
  await page.route(/ranking_all/, (route) => route.fulfill({ json: [{ nome_completo: 'Nova' }] }));
  // The watch begins before the move, because the label may carry this text only while the read is
  // running.
  const told = page.waitForFunction(
    'document.querySelector("#ptr-label").innerText.includes("ANDO")',
  );
  await touch('touchmove', 272);
  await told;
  await leads(page, 'Nova');
  await page.locator('#ptr-label').waitFor({ state: 'hidden' });
});
