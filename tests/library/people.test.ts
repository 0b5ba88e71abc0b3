/*
 * Follows people of the sample school through the home page and the sign-in pages, in a real
 * browser. Some tests begin on a device that is already signed in, others fill in the form
 * themselves. Reloads, second tabs of the same context and intercepted requests show what is
 * remembered on the device and what happens when the server is silent or refuses. The order of
 * steps within a test matters, since each builds on the state that the one before has left.
 */
import { expect, test } from 'vitest';
import type { Page } from 'playwright-core';
import { desktop, useBrowser } from '../help/browser.ts';
import { libraryIsOpen, visitHome, visitHomeAs } from '../help/home.ts';
import { teacherSignIn } from '../help/school.ts';
import { studentDevice } from '../help/signed-in.ts';

useBrowser();

const menu = (page: Page) => page.getByRole('button', { name: 'Abrir menu' });

test('the intro plays for a student once in a tab, and she can skip it', async () => {
  const { device } = await studentDevice('Alice Tinteiro da Silva');
  // A film that never comes: only her own choice ends it here.
  const page = await visitHome(device, (context) =>
    context.route('**/intro-mobile.mp4', () => new Promise(() => {})),
  );
  const skip = page.getByRole('button', { name: 'Pular abertura' });
  await skip.click();
  await skip.waitFor({ state: 'hidden' });
  await menu(page).waitFor();
  // The same tab, so what it remembers of the intro survives the reload.
  await page.reload();
  await libraryIsOpen(page);
  // Checked only once the library is open; earlier, a missing button might just mean that the page
  // was still loading.
  expect(await skip.isVisible()).toBe(false);
  // The parameter asks for the intro even though this tab has had it, and both parameters must be
  // gone from the address afterwards.
  await page.goto('/index.html?intro=1&klv-nav=library');
  await skip.waitFor();
  expect(new URL(page.url()).search).toBe('');
});

test('the teacher looks at one school and then at the other', async () => {
  const page = await visitHome({ ...desktop, path: '/auth/login.html' });
  await page.getByRole('button', { name: 'Administrador', exact: true }).click();
  await page.getByRole('textbox', { name: 'E-MAIL' }).fill(teacherSignIn.email);
  await page.getByRole('textbox', { name: 'SENHA' }).fill(teacherSignIn.password);
  await page.keyboard.press('Enter');
  await page.waitForURL('**/auth/admin.html');
  // Signing in leads the teacher to the administration page, so the library has to be opened by
  // hand.
  await page.goto('/index.html');
  await libraryIsOpen(page);
  await page.getByRole('button', { name: '1ª Série' }).click();
  const activity = page.getByRole('link', { name: 'Um livro que me marcou' });
  // Seen here first, so that its absence after the switch means something.
  await activity.waitFor();

  await menu(page).press('Enter');
  await page.getByRole('button', { name: 'Trocar de escola' }).press('Enter');
  const schools = page.getByRole('dialog', { name: 'Escolha a escola' });
  await schools.getByRole('button', { name: 'Sorandel 2' }).press('Enter');
  // Waits for the other school's shelf before counting, as `count()` doesn't wait by itself.
  await page.getByRole('button', { name: '8º e 9º Anos' }).waitFor();
  expect(await activity.count()).toBe(0);
  await page.getByRole('button', { name: '8º e 9º Anos' }).click();
  await page.getByRole('heading', { name: '8º e 9º Anos' }).waitFor();
  // Both the chosen school and the open shelf must outlive a reload.
  await page.reload();
  await page.getByRole('heading', { name: '8º e 9º Anos' }).waitFor();
});

test('a student with an account comes to her own school, and leaves it when she wants', async () => {
  const page = await visitHome({ path: '/auth/login.html' });
  await page.getByRole('button', { name: 'Administrador', exact: true }).click();
  await page.getByRole('textbox', { name: 'E-MAIL' }).fill('clara@guilda.example');
  await page.getByRole('textbox', { name: 'SENHA' }).fill('pergaminho');
  await page.keyboard.press('Enter');
  await page.waitForURL('**/index.html');
  await page.goto('/index.html?klv-nav=library');
  await page.getByRole('heading', { name: '1ª Série do Ensino Médio' }).waitFor();
  await menu(page).click();
  // Changing schools is offered to the teacher but not to her. The menu is open by now, so the
  // button is really absent and not merely folded away.
  expect(await page.getByRole('button', { name: 'Trocar de escola' }).isVisible()).toBe(false);

  // Her device knows her school also when the server says nothing.
  const silent = await page.context().newPage();
  // A handler that neither answers nor passes the request on leaves it hanging. The route is set
  // before the page opens, so that not even the first request gets through.
  await silent.route('**/v1/**', () => {});
  await silent.goto('/index.html?klv-nav=library');
  await silent.getByRole('heading', { name: '1ª Série do Ensino Médio' }).waitFor();
  await silent.close();

  await page.getByRole('link', { name: 'Meu Perfil' }).click();
  await page.locator('.pergaminho', { hasText: 'Sorandel 2' }).waitFor();
  // Not even a server that never answers keeps her in.
  await page.route('**/auth/v1/logout*', () => {});
  await page.getByRole('button', { name: 'Sair', exact: true }).click();
  await page.getByRole('link', { name: 'Entrar na biblioteca' }).waitFor();
});

test('settings act at once and last', async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva');
  // Reads the live property, which follows the settings; the `muted` attribute in the markup would
  // not.
  const music = () => page.locator('#bg-music').evaluate((audio: HTMLAudioElement) => audio.muted);
  const quick = page.getByRole('button', { name: 'Desativar musica de fundo' });
  const panel = page.getByRole('dialog', { name: 'Configurações' });
  const openPanel = async () => {
    await menu(page).click();
    await page.getByRole('button', { name: 'Configurações' }).click();
  };
  expect(await music()).toBe(true);
  await openPanel();
  await panel.getByRole('button', { name: 'Música de fundo' }).click();
  await panel.getByRole('slider').fill('37');
  await panel.getByRole('button', { name: 'Animações' }).click();
  await panel.getByRole('button', { name: 'Escuro' }).click();
  expect(await music()).toBe(false);
  expect(await panel.getByText('37%').isVisible()).toBe(true);
  // Counts the animations that are running at this moment. It is polled because those under way
  // may take a while to end after the switch.
  const moving = () =>
    page.evaluate(() => document.getAnimations().filter((a) => a.playState === 'running').length);
  await expect.poll(moving).toBe(0);
  await page.keyboard.press('Escape');
  // Closing the panel must give the focus back to the menu button, or someone using the keyboard
  // would lose her place.
  expect(await menu(page).evaluate((button) => button === document.activeElement)).toBe(true);
  // The name of this button offers to turn the music off, so it appears only while the music is
  // on.
  await quick.waitFor();

  await page.reload();
  await libraryIsOpen(page);
  await openPanel();
  await panel.getByText('37%').waitFor();
  // After the reload the pressed buttons are the music, which was turned on, and the dark theme.
  // The animations were turned off and so must be missing from the list.
  expect(await panel.locator('[aria-pressed="true"]').allInnerTexts()).toEqual([
    'Música de fundo',
    expect.stringContaining('Escuro'),
  ]);
  // The volume goes from the chosen 37% back to 12%, which shows that the reset reaches a value
  // already saved.
  await panel.getByRole('button', { name: 'Voltar ao padrão' }).click();
  await panel.getByText('12%').waitFor();
});

test('a tab that stayed open belongs to the next student at the computer', async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva', desktop);
  // A tab of the same context shares its storage, so signing out and in here changes the account
  // beneath the first tab.
  const other = await page.context().newPage();
  await other.goto('/auth/login.html');
  await other.getByRole('button', { name: 'Sair da conta' }).click();
  await other.getByRole('textbox', { name: 'SEU NOME COMPLETO' }).fill('Lia Marcador de Souza');
  await other.keyboard.press('Enter');
  await other.getByRole('textbox', { name: 'SENHA' }).fill('pergaminho');
  await other.keyboard.press('Enter');
  await other.waitForURL('**/index.html*');
  // Without a window the browser takes every tab for the one in front.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // The first tab is neither reloaded nor moved by the test: it has to notice the new student by
  // itself when it comes to the front.
  await page.getByRole('button', { name: '8º e 9º Anos' }).waitFor();
});

test('a student whose token the school refuses is asked for her password again', async () => {
  const page = await visitHomeAs('Caio Lombada Ferreira');
  // Set after the sign-in, so the device holds a token that was good until now. Only the data
  // requests are refused; the pages themselves still load.
  await page.route('**/rest/v1/**', (route) => route.fulfill({ status: 401, json: {} }));
  await page.goto('/index.html');
  await page.waitForURL('**/auth/login.html');
  const name = page.getByRole('textbox', { name: 'SEU NOME COMPLETO' });
  // The name is filled in by the page's script, perhaps after the field is there, hence the
  // polling. She has only her password left to type.
  await expect.poll(() => name.inputValue()).toBe('Caio Lombada Ferreira');
});
