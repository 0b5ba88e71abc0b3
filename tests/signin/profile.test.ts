/*
 * Follows one student with an account through the profile page: without a session it sends her to
 * sign in, with a complete profile it sends her on to the landing page, and only a profile that
 * lacks something keeps her there. A teacher's client reads the row before and after and makes the
 * gap in between, so the saved profile can be compared with the first one.
 */
import { expect, test } from 'vitest';
import { useBrowser, visit } from '../help/browser.ts';
import { schoolUrl } from '../help/own-school.ts';
import { signInTeacher } from '../help/school.ts';

useBrowser();

test('a student with an account completes her profile from the line of the name that she saves', async () => {
  const teacher = await signInTeacher(schoolUrl());
  const clara = teacher.from('profiles').select().eq('nome_completo', 'Clara Rodapé Monteiro');
  const { data: before } = await clara.single();

  const page = await visit('/auth/cadastro.html');
  await page.waitForURL('**/auth/login.html');
  await page.getByRole('button', { name: 'Administrador', exact: true }).click();
  await page.getByRole('textbox', { name: 'E-MAIL' }).fill('clara@guilda.example');
  await page.getByRole('textbox', { name: 'SENHA' }).fill('pergaminho');
  await page.keyboard.press('Enter');
  await page.waitForURL('**/index.html');
  await page.goto('/auth/cadastro.html');
  await page.waitForURL('**/index.html');

  // Emptying one field is what makes the page stay open; the save at the end has to fill it again.
  await teacher.from('profiles').update({ serie: null }).eq('id', before.id);
  await page.goto('/auth/cadastro.html');
  const name = page.getByRole('textbox', { name: 'NOME COMPLETO' });
  await expect.poll(() => name.inputValue()).toBe('Clara Rodapé Monteiro');
  const save = page.getByRole('button', { name: 'SELAR MEU PERGAMINHO' });
  await save.click();
  await expect.poll(() => page.getByRole('alert').textContent()).toContain('Confirme um nome');

  // The answer for a former name comes after the one for the present name.
  let answerLate = () => {};
  // Only a lookup for "Ravi" is held, until `answerLate` is called; others pass at once.
  await page.route('**/rpc/find_student_roster', async (route) => {
    if (route.request().postDataJSON().p_nome.startsWith('Ravi')) {
      await new Promise<void>((resolve) => (answerLate = resolve));
    }
    await route.continue();
  });
  const asked = page.waitForRequest('**/rpc/find_student_roster');
  await name.fill('Ravi Pontuação Gomes');
  // The name is changed only once the first lookup is on its way; otherwise it might never be
  // asked for.
  await asked;
  await name.fill('Clara Rodapé Monteiro');
  await page.getByText('Sorandel 2 · 1ª Série do Ensino Médio').waitFor();
  // Clara's answer is already on the page, so the next response is the held one. The watch starts
  // before the release, or the response could slip by.
  const late = page.waitForResponse('**/rpc/find_student_roster');
  answerLate();
  await (await late).finished();
  await save.click();
  await page.waitForURL('**/index.html*');
  const { data: after } = await teacher.from('profiles').select().eq('id', before.id).single();
  // The save may change `updated_at`, so it is blanked on both sides. Everything else must match,
  // including the class that was taken out.
  expect({ ...after, updated_at: '' }).toEqual({ ...before, updated_at: '' });
});
