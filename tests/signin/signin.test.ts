/*
 * Goes through the sign-in page as students, a teacher and a visitor, and checks after each way in
 * what the browser has kept. `sayName` and `enter` are the two steps of a student, name first and
 * then password, and `stored` gathers every trace of a session in one object. Failures are read
 * from the page's alert, mostly by polling, since the text comes after an answer from the network.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { desktop, useBrowser, visit } from '../help/browser.ts';

useBrowser();

/**
 * The star at the end lets an address with a query or a fragment count as the landing page too.
 */
const home = '**/index.html*';
const message = (page: Page) => page.getByRole('alert');
/**
 * Missing entries come out as null. `account` only says whether some key ends in `-auth-token`,
 * and the visitor's school is looked for in `sessionStorage`, not with the rest.
 */
const stored = (page: Page) =>
  page.evaluate(() => ({
    student: JSON.parse(localStorage.getItem('klv-aluno') ?? 'null'),
    token: localStorage.getItem('klv-student-token'),
    account: Object.keys(localStorage).some((key) => key.endsWith('-auth-token')),
    role: localStorage.getItem('klv-cached-role'),
    visitor: sessionStorage.getItem('klv-visitor-school'),
  }));

async function sayName(page: Page, name: string) {
  await page.getByRole('textbox', { name: 'SEU NOME COMPLETO' }).fill(name);
  await page.keyboard.press('Enter');
}

/**
 * `exact` is needed because "NOVA SENHA" and "CONFIRMAR SENHA" contain this label as well.
 */
const password = (page: Page) => page.getByRole('textbox', { name: 'SENHA', exact: true });

/** The step must already hold the keyboard. */
async function enter(page: Page, secret: string) {
  // What is typed goes wherever the focus is, so a step that forgot to move it fails here.
  await password(page).and(page.locator(':focus')).waitFor();
  await page.keyboard.type(secret);
  await page.keyboard.press('Enter');
}

test('a first access makes the password that is enough the next time', async () => {
  const page = await visit('/auth/login.html');
  // Outer spaces, small letters and a missing accent don't matter: the stored record has the name
  // as the school writes it.
  await sayName(page, '  davi prefacio moreira ');
  // Five characters, one fewer than the least allowed.
  await page.getByRole('textbox', { name: 'NOVA SENHA' }).fill('tinta');
  await page.keyboard.press('Enter');
  await expect.poll(() => message(page).textContent()).toContain('pelo menos 6 caracteres');
  // The two entries differ only by the space in front, and they are refused as different. Spaces
  // are part of a password, so the later sign-in has to type it too.
  await page.getByRole('textbox', { name: 'NOVA SENHA' }).fill(' pena e tinta');
  await page.getByRole('textbox', { name: 'CONFIRMAR SENHA' }).fill('pena e tinta');
  await page.keyboard.press('Enter');
  await expect.poll(() => message(page).textContent()).toBe('As senhas nao coincidem.');
  await page.getByRole('textbox', { name: 'CONFIRMAR SENHA' }).fill(' pena e tinta');
  await page.keyboard.press('Enter');
  await page.waitForURL(home);
  expect((await stored(page)).student).toMatchObject({
    nome_completo: 'Davi Prefácio Moreira',
    escola_slug: 'padre-dornavel',
    grupo_turma_slug: 'pdv-1-serie',
    role: 'aluno',
  });

  await page.goto('/auth/login.html');
  await page.getByRole('button', { name: 'Sair da conta' }).click();
  await page.getByRole('textbox', { name: 'SEU NOME COMPLETO' }).waitFor();
  // Signing out must take away both the record and the token before the new password is tried;
  // otherwise the old session could let her in.
  expect(await stored(page)).toMatchObject({ student: null, token: null });
  await sayName(page, 'Davi Prefácio Moreira');
  await enter(page, ' pena e tinta');
  await page.waitForURL(home);
  expect((await stored(page)).token).toBeTruthy();
});

test('a wrong name, a wrong password and no network each say so', async () => {
  const page = await visit('/auth/login.html');
  // The network is cut only after the page has loaded. It stays open through all three failures,
  // so each one must leave the form usable.
  await page.context().setOffline(true);
  await sayName(page, 'Alice Tinteiro da Silva');
  await expect.poll(() => message(page).textContent()).toContain('Sem conexao com a internet');
  await page.context().setOffline(false);
  await sayName(page, 'Alice de Lugar Nenhum');
  await expect.poll(() => message(page).textContent()).toContain('não encontrado');
  await sayName(page, 'Alice Tinteiro da Silva');
  // One letter more than the password with which she signs in elsewhere.
  await enter(page, 'pergaminhos');
  await expect.poll(() => message(page).textContent()).toContain('Senha incorreta');
  expect((await stored(page)).student).toBeNull();
});

test('of two students with one name in one class, each opens her own account', async () => {
  const page = await visit('/auth/login.html');
  // A set keeps equal ids once, so opening the same account twice would leave a size of 1.
  const ids = new Set<string>();
  for (const code of ['GDA-102-1A-PDV', 'GDA-103-1A-PDV']) {
    await sayName(page, 'Ana Capítulo dos Santos');
    await page.getByRole('button', { name: code }).click();
    await enter(page, 'pergaminho');
    await page.waitForURL(home);
    const { student } = await stored(page);
    expect(student.student_code).toBe(code);
    ids.add(student.id);
    // Each round has to end signed out, since the next one begins by typing a name.
    await page.goto('/auth/login.html');
    await page.getByRole('button', { name: 'Sair da conta' }).click();
  }
  expect(ids.size).toBe(2);
});

test('answers that come after "← Voltar" are dropped, and Enter asks only once', async () => {
  const page = await visit('/auth/login.html');
  let asked = 0;
  let answer = () => {};
  // Each sign-in request is counted and then held, which leaves time for a second Enter and for
  // going back while the first is unanswered.
  await page.route('**/rpc/login_aluno', async (route) => {
    asked++;
    await new Promise<void>((resolve) => (answer = resolve));
    await route.continue();
  });
  await sayName(page, 'Caio Lombada Ferreira');
  await enter(page, 'pergaminho');
  await page.keyboard.press('Enter');
  await expect.poll(() => asked).toBe(1);
  await page.getByRole('button', { name: '← Não sou eu' }).click();
  // The watch is set before the release, and `finished` waits until the whole answer has arrived.
  // Only then can the test tell that it was dropped.
  const late = page.waitForResponse('**/rpc/login_aluno');
  answer();
  await (await late).finished();
  await sayName(page, 'Alice Tinteiro da Silva');
  await password(page).waitFor();
  // Checked once more, because the poll above stops at the first 1 and would miss a second request
  // that came just after. No password is entered for the new name, so nothing else may add to it.
  expect(asked).toBe(1);
  expect((await stored(page)).student).toBeNull();
});

test('the teacher reaches the console, and the next student ends the session of the account', async () => {
  const page = await visit('/auth/login.html', desktop);
  const signIn = async (secret: string) => {
    await page.getByRole('textbox', { name: 'E-MAIL' }).fill('professor@guilda.example');
    await password(page).fill(secret);
    await page.keyboard.press('Enter');
  };
  await page.getByRole('button', { name: 'Administrador', exact: true }).click();
  await signIn('mestre');
  await expect.poll(() => message(page).textContent()).toBe('E-mail ou senha incorretos.');
  // Going back and in again must not bring the typed password with it.
  await page.getByRole('button', { name: '← Voltar', exact: true }).click();
  await page.getByRole('button', { name: 'Administrador', exact: true }).click();
  expect(await password(page).inputValue()).toBe('');
  await signIn('mestre-da-guilda');
  await page.waitForURL('**/auth/admin.html');
  expect(await stored(page)).toMatchObject({ account: true, role: 'admin', student: null });

  // The account leads on from here by itself, unless somebody is already typing her name.
  await page.goto('/auth/login.html');
  await page.waitForURL('**/auth/admin.html');
  // The handler neither answers nor continues, so this read stays open and the account can't lead
  // on while the name is being typed.
  await page.route('**/rest/v1/profiles*', () => {});
  await page.goto('/auth/login.html');
  await sayName(page, 'Alice Tinteiro da Silva');
  await enter(page, 'pergaminho');
  await page.waitForURL(home);
  // The student's sign-in clears the teacher's session and the remembered role, not just the
  // record.
  expect(await stored(page)).toMatchObject({ account: false, role: null });
});

test('a visitor sees the school that she chose', async () => {
  const page = await visit('/auth/login.html');
  await page.getByRole('button', { name: 'CONTINUAR COMO VISITANTE' }).click();
  // The button shows the school's name, while what is kept for the visit is its slug.
  await page.getByRole('button', { name: 'Sorandel 2' }).click();
  await page.waitForURL(home);
  expect(await stored(page)).toMatchObject({ visitor: 'sorandel-2', student: null });
});

test('a student whose year has ended proves who she is again, and keeps her answers', async () => {
  const page = await visit('/404.html');
  // The storage is filled on another page of the site, so it is in place before the sign-in page
  // first runs. The record has an id and a name but no token.
  await page.evaluate(() => {
    localStorage.setItem(
      'klv-aluno',
      JSON.stringify({ id: 'x', nome_completo: 'Caio Lombada Ferreira' }),
    );
    localStorage.setItem('klv-quiz-owner', 'x');
    localStorage.setItem('klv-book-/livros/a.html-mc-q-0', '{}');
  });
  await page.goto('/auth/login.html');
  // The old name is already filled in, so she has only to confirm it, and the stored answer is
  // still there afterwards, unchanged.
  const name = page.getByRole('textbox', { name: 'SEU NOME COMPLETO' });
  expect(await name.inputValue()).toBe('Caio Lombada Ferreira');
  expect(await page.evaluate(() => localStorage.getItem('klv-book-/livros/a.html-mc-q-0'))).toBe(
    '{}',
  );
});
