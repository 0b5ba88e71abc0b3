/*
 * Opens the profile pages as a student, an account and a teacher and compares what each of them
 * may see and change. Most tests sign in through visitAs, act on the page and wait for the text
 * that answers; where the page alone proves too little, they read the stored picture or the
 * database. Pictures all pass through choose and grades through reportedGrade, so the tests of
 * both kinds of profile share the same steps.
 */
import type { Locator, Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { desktop, useBrowser } from '../help/browser.ts';
import { visitAs } from '../help/home.ts';
import { sql } from '../help/own-school.ts';
import { teacherSignIn } from '../help/school.ts';

useBrowser();

const clara = { email: 'clara@guilda.example', id: '22222222-2222-4222-8222-222222222222' };
const teacherId = '11111111-1111-4111-8111-111111111111';

/**
 * Wider than high on purpose: the stored picture must come out square, which only cropping can
 * bring about without distortion.
 */
const photo = await sharp({ create: { width: 900, height: 600, channels: 3, background: 'teal' } })
  .png()
  .toBuffer();

/**
 * The wait for the file chooser begins together with the click, because the chooser can open
 * before the click has returned. The type is always given as image/png, even for bytes that are no
 * picture, so the page has to find that out by itself.
 */
async function choose(page: Page, button: Locator, buffer: Buffer, name = 'Foto.PNG') {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button.click()]);
  await chooser.setFiles({ name, mimeType: 'image/png', buffer });
}

/**
 * Reads the value beside a label. The label must match exactly, or a box whose label merely
 * contains the word would be found too.
 */
const box = (page: Page, label: string) =>
  page
    .locator('.info-box', { has: page.getByText(label, { exact: true }) })
    .locator('dd')
    .innerText();

async function reportedGrade(page: Page): Promise<string> {
  await page.getByRole('button', { name: 'NOTAS' }).click();
  await page.getByLabel('DISCIPLINA').selectOption('Artes');
  await page.getByLabel('BIMESTRE').selectOption('2');
  return box(page, 'NOTA FINAL');
}

test('a student sees her own level, quizzes and grades, whatever the address names', async () => {
  // The address names another account's id, yet the figures below must be those of the student who
  // is signed in.
  const page = await visitAs('Beatriz Glossário Nunes', `/auth/perfil-custom.html?id=${clara.id}`);
  expect(await page.locator('.nivel-badge').textContent()).toBe('REI');
  expect([await box(page, 'QUIZZES'), await box(page, 'PRECISÃO')]).toEqual(['40', '80%']);
  await page.getByText('Prova: 6,0 · Trabalhos: 2,5 · Final: 8,5').waitFor();
  expect(await reportedGrade(page)).toBe('8,5');

  await page.getByRole('button', { name: '↩ SAIR' }).click();
  await page.waitForURL('**/index.html');
  // After signing out the profile must lead to the sign-in page and not show the former student
  // once more.
  await page.goto('/auth/perfil-custom.html');
  await page.waitForURL('**/login.html');
});

test('she crops a picture; a failed upload can be tried again', async () => {
  const page = await visitAs('Alice Tinteiro da Silva', '/auth/perfil-custom.html');
  const change = page.getByRole('button', { name: 'Alterar foto de perfil' });
  // One byte more than 5 MiB, 5242881 in all: refused for its size, although its content is no
  // picture either. The next choice is small enough and fails only when it is opened.
  await choose(page, change, Buffer.alloc(5 * 1024 * 1024 + 1));
  await page.getByText('Imagem muito grande').waitFor();
  await choose(page, change, Buffer.from('não é uma foto'));
  await page.getByText('Não foi possível abrir esta imagem').waitFor();

  await choose(page, change, photo);
  // Only the first upload is broken off. The crop window has to keep the picture after the error,
  // since the second attempt changes the zoom and saves without choosing a file again.
  await page.route('**/storage/**', (route) => route.abort(), { times: 1 });
  await page.click('#crop-save');
  await page.getByText('Erro ao salvar foto').waitFor();
  await page.locator('#crop-zoom').fill('0.5');
  await page.click('#crop-save');
  await page.getByText('Foto de perfil atualizada').waitFor();

  await page.reload();
  const address = await page.locator('.avatar-ring img').getAttribute('src');
  // Read from the stored file and not from the page: the PNG of 900 by 600 has become a JPEG of
  // 400 by 400.
  const stored = await sharp(await (await fetch(address!)).arrayBuffer()).metadata();
  expect(stored).toMatchObject({ format: 'jpeg', width: 400, height: 400 });
});

test('an account sees her answers and grades, edits her parchment and changes her picture', async () => {
  const page = await visitAs(clara.email, '/auth/perfil.html', desktop);
  await page.getByText('Revisão 1').click();
  expect(await page.locator('details[open] li', { hasText: 'Correto' }).count()).toBe(7);
  expect(await reportedGrade(page)).toBe('7,5');
  await page.locator('.presence-dot.online').waitFor();

  await page.getByRole('button', { name: 'EDITAR' }).click();
  // A single space counts as an empty name and must not be saved.
  await page.getByLabel('NOME COMPLETO').fill(' ');
  await page.click('#edit-save');
  await page.getByText('Nome obrigatório.').waitFor();
  // The heading has to show the tags as plain characters. Had they been taken as markup, its name
  // would be without them and the locator would find nothing.
  await page.getByLabel('NOME COMPLETO').fill('Clara <i>Rodapé</i>');
  await page.click('#edit-save');
  await page.getByRole('heading', { name: 'Clara <i>Rodapé</i>' }).waitFor();

  // On this page one byte more than 2 MiB is already too much, while the student's page is tested
  // at 5 MiB. The message must be closed before the next picture can be chosen.
  await choose(page, page.getByTitle('Alterar foto'), Buffer.alloc(2 * 1024 * 1024 + 1));
  await page.getByRole('button', { name: 'Entendi' }).click();
  await choose(page, page.getByTitle('Alterar foto'), photo);
  await page.locator(`.avatar-ring img[src*="${clara.id}.png?t="]`).waitFor();
  expect(await page.getByText('NOTIFICAÇÕES E NOTAS').count()).toBe(1);
});

test('the teacher sees a student’s grades, and is told when a removal fails', async () => {
  // Creates an account of its own for this test, with no grades, and returns the generated id. The
  // login has to come first, as the profile takes its id from there.
  const [{ id }] = (await sql(
    `with login as (insert into auth.users (id) values (gen_random_uuid()) returning id)
     insert into profiles (id, nome_completo) select id, 'De Saída' from login returning id`,
  )) as [{ id: string }];
  const page = await visitAs(teacherSignIn.email, `/auth/perfil.html?id=${id}`);
  await page.getByText('Nenhuma nota bimestral registrada ainda.').waitFor();
  // The first button asks for confirmation and the second gives it. Without exact, "Remover" would
  // also match "Remover Aluno".
  const remove = async () => {
    await page.getByRole('button', { name: 'Remover Aluno' }).click();
    await page.getByRole('button', { name: 'Remover', exact: true }).click();
  };
  // Only the first removal is broken off: it must end in the error dialog, and the second attempt
  // must succeed from the same page.
  await page.route('**/remove_account', (route) => route.abort(), { times: 1 });
  await remove();
  await page.getByRole('alertdialog', { name: 'Erro ao remover' }).getByRole('button').click();
  await remove();
  await page.waitForURL('**/admin.html');
  // The query selects no columns, so a remaining row would appear as an empty object. An empty
  // list proves that the login itself is gone, not only the profile.
  expect(await sql('select from auth.users where id = $1', id)).toEqual([]);
});

// The same id gives points on the public page and nothing on the student page. In the fourth row
// the id carries a piece of a filter; it must count as an unknown id and not widen the search to
// an administrator.
test.each([
  ['Caio Lombada Ferreira', `perfil-publico.html?id=${teacherId}`, 'Professor / Administrador'],
  ['Caio Lombada Ferreira', `perfil-publico.html?id=${clara.id}`, '28 pts'],
  ['Caio Lombada Ferreira', `perfil-aluno.html?id=${clara.id}`, 'ESCUDEIRO NÃO ENCONTRADO'],
  ['Caio Lombada Ferreira', 'perfil-publico.html?id=1,role.eq.admin', 'ESCUDEIRO NÃO ENCONTRADO'],
  ['', `perfil-publico.html?id=${clara.id}`, 'Só quem é da escola vê os perfis.'],
])('"%s" at %s reads "%s"', async (who, address, text) => {
  await (await visitAs(who, `/auth/${address}`)).getByText(text).waitFor();
});
