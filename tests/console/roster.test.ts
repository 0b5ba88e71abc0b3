/*
 * Works the teacher's console as she would: finding pupils, giving them accounts and passwords,
 * removing them, and reading their results and conversations. Rows are put into the school's
 * database directly through sql where a situation can't easily be made by hand, and pupils sign in
 * on pages of their own to see the effect. The tests change what the school holds, so names and
 * counts in one must fit what the others leave behind. Several hold back or refuse requests to
 * check what the console shows then.
 */
import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { desktop, phone, useBrowser } from '../help/browser.ts';
import { agree, openConsole, press, textOf } from '../help/console.ts';
import { visitAs } from '../help/home.ts';
import { schoolUrl, sql } from '../help/own-school.ts';
import { signInStudent, visitorClient } from '../help/school.ts';

useBrowser();

const card = (page: Page, name: string) => page.locator('.student-card', { hasText: name });

/**
 * Searches first, because a long roster isn't drawn in full and the button might not exist yet.
 */
async function openPupil(page: Page, name: string) {
  await page.fill('#roster-search', name);
  await press(page, `Abrir painel de ${name}`);
}

/**
 * Doesn't search, so the pupil's card must already be drawn when this is called.
 */
async function edit(page: Page, name: string) {
  await press(page, `Abrir painel de ${name}`);
  await press(page, '✏ Editar Aluno');
}

test.each(['admin', 'notas-bimestrais'])('only the teacher stays on %s', async (name) => {
  const path = `/auth/${name}.html`;
  const sentTo = async (page: Page, address: string) => {
    await page.waitForURL(address);
    await page.close();
  };
  // Without a sign-in the way leads to the login page. Those who are signed in but aren't the
  // teacher go to the home page instead.
  await sentTo(await visitAs('', path), '**/login.html');
  await sentTo(await visitAs('Caio Lombada Ferreira', path), '**/index.html');
  await sentTo(await visitAs('clara@guilda.example', path), '**/index.html');
});

test('figures, filters, search and the dots of who is here; then she signs out', async () => {
  const page = await openConsole(phone);
  // Paragraphs whose id starts the same way are left out, which leaves the four figures.
  expect(await textOf(page, '[id^=stat-]:not(p)')).toBe('20 | 13 | 7 | 6');

  await page.selectOption('#roster-group', 'pdv-3-serie');
  expect(await page.locator('.student-card').count()).toBe(3);
  await page.selectOption('#roster-school', 'sorandel-2');
  // Seven cards, more than the three of the group chosen before: choosing a school has to drop a
  // group that belongs to another.
  expect(await page.locator('.student-card').count()).toBe(7);
  expect(await card(page, 'Clara Rodapé').locator('a').getAttribute('href')).toMatch(
    /perfil-publico.html\?id=2222/,
  );
  await page.selectOption('#roster-grade', '8º Ano');
  // Finds a pupil by the start of her code, and in small letters.
  await page.fill('#roster-search', 'gda-801');
  expect(await page.locator('.student-name').textContent()).toBe('Lia Marcador de Souza');

  // Her open home page is what makes the dot appear, so it is closed after the check and not
  // before.
  const lia = await visitAs('Lia Marcador de Souza', '/index.html');
  await card(page, 'Lia Marcador').getByTitle('online agora').waitFor();
  await lia.close();
  await page.fill('#roster-search', 'ninguém');
  await page.getByText('Nenhum aluno encontrado.').waitFor();

  await press(page, 'Sair');
  await page.waitForURL('**/index.html');
  // Asking for the console again shows that the session is really gone, not just the page left.
  await page.goto('/auth/admin.html');
  await page.waitForURL('**/login.html');
});

describe.each([
  { size: phone, name: 'Davi Prefácio Moreira', code: 'GDA-104-1A-PDV' },
  { size: desktop, name: 'Isis Entrelinha Ramos', code: 'GDA-211-EM2-SRD2' },
])('$name', ({ size, name, code }) => {
  test('gets an account, a picture and a new password, and is removed', async () => {
    const page = await openConsole(size);
    await page.fill('#roster-search', code);
    await edit(page, name);
    // There is no account yet, so there is no password to reset.
    expect(await page.isDisabled('#edit-reset-btn')).toBe(true);
    // A classmate's seat and another name: the account is still this line's.
    await page.fill('#edit-nome', 'Nome <b>Novo</b>');
    await page.fill('#edit-numero', '1');
    await press(page, 'Criar conta e salvar');
    await card(page, 'Nome <b>Novo</b>').getByText('SEM SENHA').waitFor();
    // The search is still for the code. One card means that the new account and its line in the
    // roster were joined, and not listed as two pupils.
    expect(await page.locator('.student-card').count()).toBe(1);

    // Goes by the name in the roster, although the console shows another one by now.
    await visitorClient(schoolUrl()).rpc('set_student_password', {
      p_nome: name,
      p_senha: 'pergaminho',
    });
    const pupil = await signInStudent(schoolUrl(), name);
    // Signed in, but parked on a page of no account. It plays the device that doesn't know yet
    // that its password was reset.
    const herPhone = await visitAs(name, '/404.html');

    await edit(page, 'Nome <b>Novo</b>');
    // One byte over 2 MB, the smallest file that has to be refused.
    const buffer = Buffer.alloc(2 * 1024 * 1024 + 1);
    await page.setInputFiles('#edit-file', { name: 'a.png', mimeType: 'image/png', buffer });
    await page.getByText('Arquivo muito grande. Máximo 2MB.').waitFor();
    await agree(page);
    await page.setInputFiles('#edit-file', 'public/assets/icons/apple-touch-icon.png');
    await page.fill('#edit-nome', name);
    // Enter in a field has to save the form, the new picture included.
    await page.press('#edit-nome', 'Enter');
    const picture = await card(page, name).locator('.klv-avatar img').getAttribute('src');
    // Fetched from outside the browser, which shows that the picture was really uploaded and is
    // served as a PNG.
    expect((await fetch(picture!)).headers.get('content-type')).toBe('image/png');

    await edit(page, name);
    await press(page, '🔑 Redefinir Senha do Aluno');
    // The first agreement answers the question whether to reset; the one after it closes the
    // notice that it was done.
    await agree(page);
    await page.getByText(`Senha de "${name}" redefinida!`).waitFor();
    await agree(page);
    await card(page, name).getByText('SEM SENHA').waitFor();
    // A session from before the reset must be refused by the school itself, not merely by the
    // pages.
    expect((await pupil.client.from('alunos').select('id')).status).toBe(401);
    // Waits just until the answer begins, because the page sends her on to the login and may never
    // finish loading.
    await herPhone.goto('/index.html', { waitUntil: 'commit' });
    await herPhone.waitForURL('**/auth/login.html*');
    expect(await herPhone.evaluate(() => localStorage.getItem('klv-student-token'))).toBeNull();
    // Without a password she is led through a first sign-in: her name, then a new password twice.
    await herPhone.getByRole('textbox', { name: 'SEU NOME COMPLETO' }).fill(name);
    await herPhone.keyboard.press('Enter');
    await herPhone.getByRole('textbox', { name: 'NOVA SENHA' }).fill('outra senha');
    await herPhone.getByRole('textbox', { name: 'CONFIRMAR SENHA' }).fill('outra senha');
    await herPhone.keyboard.press('Enter');
    await herPhone.waitForURL('**/index.html*');
    await herPhone.close();

    await edit(page, name);
    await press(page, '🗑 Remover');
    await agree(page);
    // Removal takes the account away and leaves the line in the roster, so the card stays with
    // another label.
    await card(page, name).getByText('PRE-CADASTRADO').waitFor();
  });
});

test('a save or removal that finds no row doesn’t pass for done', async () => {
  await sql(`insert into alunos (nome_completo) values ('Zeca Avulso')`);
  const page = await openConsole();
  await page.fill('#roster-search', 'zeca');
  await edit(page, 'Zeca Avulso');
  // Deletes the row behind the console's back. The removal that follows then touches nothing,
  // which the database doesn't report as an error.
  await sql(`delete from alunos where nome_completo = 'Zeca Avulso'`);
  await press(page, '🗑 Remover');
  await agree(page);
  await page.getByText('Nada foi alterado').waitFor();
  await press(page, 'Salvar');
  await page.getByText('Nada foi alterado').waitFor();
});

test.each([
  ['Alice Tinteiro da Silva', '1-serie/artes/1', 'Artes'],
  ['Ravi Pontuação Gomes', 'sorandel-2/em-1/lingua-portuguesa/1', 'Língua Portuguesa'],
])('a quiz that %s saves in a book is in the dashboard', async (name, address, discipline) => {
  // Gives the pupil a password, without which she couldn't be signed in on the book's page below.
  await visitorClient(schoolUrl()).rpc('set_student_password', {
    p_nome: name,
    p_senha: 'pergaminho',
  });
  const page = await openConsole();
  const book = await visitAs(name, `/livros/${address}-bimestre.html`);
  const quiz = book.locator('.quiz-section').first();
  const questions = await quiz.locator('.qmc-card').all();
  // Called just where the book has such a function, as the two books in this test needn't be built
  // alike.
  await book.evaluate((id) => globalThis.goTo?.(id), (await questions[0]!.getAttribute('id'))!);
  for (const [place, question] of questions.entries()) {
    await question.locator('.qmc-opt').first().click();
    await question.getByRole('button', { name: 'Confirmar resposta' }).click();
    // The first confirmation brings up a question whether to start the quiz; the later ones go
    // straight through.
    if (place === 0) await book.getByRole('button', { name: 'Iniciar quiz' }).click();
  }
  await quiz
    .getByRole('button', { name: /Salvar resultado/ })
    .first()
    .click();
  const saved =
    'select from quiz_results join alunos on alunos.id = user_id where nome_completo = $1';
  // Waits until the result is stored, and would also notice if it were stored twice.
  await expect.poll(() => sql(saved, name)).toHaveLength(1);
  // The first option may be right or wrong, so the score is read from the page and then looked for
  // in the console.
  const right = await quiz.locator('.score-num').textContent();

  await openPupil(page, name);
  // The exact match keeps "1 pts" from being found within "11 pts".
  await page.locator('#db-header').getByText(`${right} pts`, { exact: true }).waitFor();
  const report = page.locator('.db-disc', { hasText: discipline });
  // One quiz out of a number with two digits. The word boundary keeps 11/20 from passing as 1/20.
  expect(await report.locator('summary').innerText()).toMatch(/\b1\/\d\d quizzes realizados/);
  expect(await report.locator('.db-quiz:not(.pending) b').textContent()).toContain(
    `${right}/${questions.length}`,
  );
});

test('a pupil’s first sign-in while the console is open: her dashboard finds her results', async () => {
  const name = 'Sofia Travessão Martins';
  const page = await openConsole();
  // Makes an account from the roster's line and a result for it in one go, after the console has
  // loaded. The console must look up the new account when her window opens.
  await sql(
    `with account as (
       insert into alunos (student_code, nome_completo, serie, escola_id, grupo_turma_id)
       select student_code, nome_completo, serie, escola_id, grupo_turma_id
       from student_roster where nome_completo = $1 returning id)
     insert into quiz_results (user_id, book_path, quiz_id, correct, total)
     select id, '/livros/3-serie/artes/4-bimestre.html', 'q01', 3, 4 from account`,
    name,
  );
  // The catalogue tells how many quizzes there are. With one entry the report reads 1/1, and 3
  // right out of 4 make 75%.
  await sql(`insert into quiz_catalog (book_path, quiz_id, quiz_label)
    values ('/livros/3-serie/artes/4-bimestre.html', 'q01', 'Cores')`);
  await openPupil(page, name);
  await page.getByText('1/1 quizzes realizados · 75% acertos').waitFor();
});

test('a failed report says so, and another pupil’s late one doesn’t replace it', async () => {
  const page = await openConsole();
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  // Holds the first request for results until release is called, and leaves later ones alone.
  await page.route('**/quiz_results*', (route) => held.then(() => route.continue()), { times: 1 });
  const asked = page.waitForRequest('**/quiz_results*');
  await openPupil(page, 'Alice Tinteiro da Silva');
  const late = await asked;
  await page.keyboard.press('Escape');
  // Playwright asks the newest route first, so Caio's request fails here while Alice's is still
  // held by the older one.
  await page.route('**/quiz_results*', (route) => route.fulfill({ status: 500, json: {} }));
  await openPupil(page, 'Caio Lombada Ferreira');
  await page.getByText('Erro ao carregar desempenho.').waitFor();
  release();
  await (await late.response())!.finished();
  // The answer has arrived, and the page gets a moment to act on it. Alice's results must not take
  // the place of Caio's error.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(await textOf(page, '#db-panel-quiz')).toBe('Erro ao carregar desempenho.');

  // The window of a pupil without an account reads the roster anew.
  await page.keyboard.press('Escape');
  const refuse = { status: 400, json: { message: 'refused' } };
  await page.route('**/student_roster*', (route) => route.fulfill(refuse));
  const refused = page.waitForResponse('**/student_roster*');
  await openPupil(page, 'Davi Prefácio Moreira');
  await (await refused).finished();
  await page.keyboard.press('Escape');
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)));
  // A refused answer must not empty the roster that is already on the screen.
  expect(await card(page, 'Davi Prefácio').isVisible()).toBe(true);
});

test('a pupil of the second school with two sign-ins: results, exams and conversations of both', async () => {
  // A second account under the same name, next to the one that the sample has. The console has to
  // treat both as one pupil.
  const [{ id }] = (await sql(
    `insert into alunos (student_code, nome_completo) values ('GDA-111-EM1-SRD2', 'Clara Rodapé Monteiro') returning id`,
  )) as [{ id: string }];
  const profile = '22222222-2222-4222-8222-222222222222';
  const lia = await signInStudent(schoolUrl(), 'Lia Marcador de Souza');
  // One result for each account: 1 of 2 and 0 of 2, together 1 of 4, hence the 25% expected below.
  await sql(
    `insert into quiz_results (user_id, book_path, quiz_id, correct, total)
     values ($1, $3, 'um', 1, 2), ($2, $3, 'dois', 0, 2)`,
    id,
    profile,
    '/livros/sorandel-2/em-1/ingles/4-bimestre.html',
  );
  await sql(
    `insert into quiz_catalog (book_path, quiz_id) select book_path, quiz_id from quiz_results where user_id = any ($1)`,
    [id, profile],
  );
  // Spreads the conversations over both accounts: to Lia and Caio from the new one, from the
  // teacher to the old one.
  await sql(
    `insert into chat_messages (sender_id, receiver_id, content)
     values ($1, $3, 'Oi, Lia!'), ('11111111-1111-4111-8111-111111111111', $2, 'Bom trabalho'),
       ($1, (select id from alunos where nome_completo like 'Caio %'), 'KLV_GAME::{"scope":"game","game":"tic_tac_toe"}')`,
    id,
    profile,
    lia.id,
  );
  // Ordinality numbers the two ids, so the first gets attempt 1 and the second attempt 2.
  await sql(
    `insert into bimester_exam_attempts (template_id, aluno_id, tentativa_numero, questoes_total)
     select id, her, place, 20 from bimester_exam_templates, unnest($1::uuid[]) with ordinality as ids (her, place)`,
    [id, profile],
  );

  const page = await openConsole(phone);
  await openPupil(page, 'Clara Rodapé Monteiro');
  await expect.poll(() => page.locator('#db-exams .db-quiz').count()).toBe(2);
  await page.locator('.db-disc', { hasText: 'Inglês' }).getByText('25% acertos').waitFor();
  await press(page, '💬 Ver Conversas');
  const own = page.getByRole('link', { name: /Você \(Admin\)/ });
  // The teacher wrote to the old account, so the link must lead to that one.
  expect(await own.getAttribute('href')).toBe(`/auth/chat.html?with=${profile}`);
  // The game's raw text must not be shown; the entry names the game instead.
  await page.getByRole('link', { name: 'Caio Lombada Ferreira 🎮 Jogo da velha' }).waitFor();
  // The conversation opens in a new tab, and waiting for it has to start before the link is
  // pressed.
  const opened = page.context().waitForEvent('page');
  await page.getByRole('link', { name: /Oi, Lia!/ }).press('Enter');
  const monitor = await opened;
  // This one belongs to the new account, so its id stands in the address and not that of the
  // profile.
  await monitor.waitForURL(`**/auth/chat.html?with=${id}&peer=${lia.id}`);
  await monitor.getByText('Oi, Lia!').first().waitFor();
});

test('the page takes what was asked for ahead of its scripts; nothing is asked with a token that has run out', async () => {
  const page = await openConsole();
  const openAgain = async () => {
    await page.reload();
    await page.locator('.student-card').first().waitFor();
    return page.evaluate(() => {
      const files = performance.getEntriesByType('resource');
      // The list of resources starts afresh with each reload. One request means that the early
      // answer was used and not asked for a second time.
      const asked = files.filter(({ name }) => name.includes('/student_roster')).length;
      return { asked, left: Object.keys(globalThis.klvFirstReads!) };
    });
  };
  expect(await openAgain()).toEqual({ asked: 1, left: [] });
  await page.evaluate(() => {
    const session = JSON.parse(localStorage['sb-127-auth-token']);
    // A token that ran out one second into 1970. The rest of the session stays as it was, so that
    // the client can renew it.
    Object.assign(session, { access_token: `a.${btoa('{"exp":1}')}.a`, expires_at: 1 });
    localStorage['sb-127-auth-token'] = JSON.stringify(session);
  });
  // Still one request: an early one with the old token would have made it two.
  expect(await openAgain()).toEqual({ asked: 1, left: [] });
});

test('a school that couldn’t be reached can be tried again', async () => {
  const page = await openConsole(phone);
  await page.route('**/rest/v1/**', (route) => route.abort());
  await page.reload();
  await page.getByText('Erro ao carregar.').waitFor();
  // Opens the way again before the button is pressed, so the second try can succeed without a
  // reload.
  await page.unrouteAll();
  await press(page, 'Tentar de novo');
  await page.locator('.student-card').first().waitFor();
});

test('more than a thousand pupils are all there', async () => {
  // Enough to exceed a thousand rows, so one answer of that size wouldn't hold them all.
  await sql(
    `insert into alunos (nome_completo) select 'Extra ' || n from generate_series(1, 1100) as n`,
  );
  const page = await openConsole();
  // The 1100 new ones and the 20 of the sample.
  expect(await page.innerText('#stat-total')).toBe('1120');
  const drawn = await page.locator('.student-card').count();
  await page.locator('.student-card').last().scrollIntoViewIfNeeded();
  // Cards are drawn in portions, and reaching the last one brings more.
  await expect.poll(() => page.locator('.student-card').count()).toBeGreaterThan(drawn);
  // The search has to cover the whole roster, including pupils whose cards haven't been drawn.
  await page.fill('#roster-search', 'extra 1100');
  expect(await page.locator('.student-name').textContent()).toBe('Extra 1100');
});
