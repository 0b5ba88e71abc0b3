/*
 * Follows a teacher's notice from the database to the pupil's screen and back to the stored
 * confirmation, and checks how a device comes to be registered for push. Notices are written
 * straight into the table, before the visit or while the page is open, and must then appear in the
 * bubble without further help. Reading, putting off and confirming happen through its buttons. The
 * phone shell and the browser's push service are played by init scripts, while the registrations
 * are read from the real table.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { desktop, phone, useBrowser } from '../help/browser.ts';
import { visitAs } from '../help/home.ts';
import { sql } from '../help/own-school.ts';
import { insidePhoneShell, shownNotices, withPhoneServices } from '../help/phone-shell.ts';

useBrowser();

/**
 * `daysAgo` dates a notice back, which lets a test slip one in before another that is already on
 * the screen.
 */
const publish = (text: string, target: string, daysAgo = 0) =>
  sql(
    `insert into mago_mensagens (texto, turma_destino, created_at)
     values ($1, $2, now() - $3 * interval '1 day')`,
    text,
    target,
    daysAgo,
  );
const says = (page: Page, text: string) =>
  page.locator('#mago-bubble.open').getByText(text).waitFor();
const confirm = (page: Page) => page.getByRole('button', { name: '✓ Entendido!' }).click();
const isQuiet = (page: Page) => page.locator('#mago-wrapper').waitFor({ state: 'hidden' });

test('notices come one by one, are confirmed and stay away; an app notice goes first', async () => {
  const page = await visitAs('Beatriz Glossário Nunes', '/index.html');
  await says(page, 'Aviso 1 de 2');
  await confirm(page);
  await says(page, 'Aviso 2 de 2');

  // Comes while the second notice is open and must take its place; once it is dismissed, the
  // teacher's notice returns.
  await page.evaluate('showMagoSystemNotice({ text: "Há livros novos." })');
  await says(page, 'Aviso do app');
  await page.getByRole('button', { name: 'Entendi', exact: true }).click();
  await says(page, 'Terminou um quiz?');
  // Putting off is not confirming: the same notice must come back when she asks for it.
  await page.getByRole('button', { name: 'Ler depois' }).click();
  await page.getByRole('button', { name: 'Ler o aviso do professor' }).click();
  await says(page, 'Terminou um quiz?');
  await confirm(page);
  await page.locator('#mago-bubble').waitFor({ state: 'hidden' });

  await page.reload();
  // Shown as text, the markup can be found by its own characters; taken as HTML, it would leave no
  // such words in the bubble.
  await publish('<img src=x onerror=alert(1)>', 'group:pdv-3-serie');
  await says(page, '<img src=x');
  // The empty counter shows that this notice stands alone, so the two confirmed before the reload
  // have not returned.
  expect(await page.locator('#mago-counter').textContent()).toBe('');
});

test('a confirmation removes the notice that was read, though another became the first', async () => {
  await publish('O que está na tela', 'group:pdv-2-serie');
  const page = await visitAs('Caio Lombada Ferreira', '/index.html');
  await says(page, 'O que está na tela');
  // Holds the confirmation back while an older notice arrives and the page has fetched its list
  // again. By the time the answer is stored, the first notice is no longer the one that was read.
  await page.route('**/mago_respostas?on_conflict*', async (route) => {
    // Begun before the notice is published, or the fetch that it sets off could be over too soon.
    const checked = page.waitForResponse(/mago_mensagens/);
    await publish('Um mais antigo', 'group:pdv-2-serie', 1);
    await (await checked).finished();
    await route.continue();
  });
  await confirm(page);
  await says(page, 'Um mais antigo');
  const confirmed = await sql(
    `select texto from mago_respostas join mago_mensagens on id = mensagem_id
     where respondente_nome like 'Caio%'`,
  );
  expect(confirmed).toEqual([{ texto: 'O que está na tela' }]);
});

test('an account’s phone is registered and tells her own school’s notice, and no other', async () => {
  await publish('Para a outra escola', 'school:padre-dornavel');
  const shell = [insidePhoneShell, withPhoneServices];
  const page = await visitAs('clara@guilda.example', '/index.html', phone, ...shell);
  const phones = () => sql("select user_type from push_subscriptions where endpoint like 'fcm:%'");
  await expect.poll(phones, { timeout: 30_000 }).toEqual([{ user_type: 'profile' }]);
  await publish('Para Sorandel', 'school:sorandel-2');
  await says(page, 'Para Sorandel');
  expect((await shownNotices(page)).map(({ body }) => body)).toContain('Para Sorandel');
  await confirm(page);
  // The bubble goes away altogether after one confirmation; a notice for the other school would
  // have kept it open.
  await isQuiet(page);
  expect(await page.locator('#notif-push-banner').isVisible()).toBe(false);
});

test('the question about push is put once, and a yes stores the browser’s subscription', async () => {
  // No push service can be reached from here: the browser's side is played.
  const page = await visitAs('Lia Marcador de Souza', '/index.html', phone, (context) =>
    context.addInitScript(() => {
      // The key 'a' is what the stored row is looked up by further down.
      const subscription = { endpoint: 'https://push.example/1', keys: { p256dh: 'p', auth: 'a' } };
      const pushManager = { getSubscription: async () => ({ toJSON: () => subscription }) };
      Object.defineProperty(Notification, 'permission', { value: 'default' });
      Notification.requestPermission = async () => 'granted';
      const ready = Promise.resolve({ pushManager });
      Object.defineProperty(ServiceWorkerContainer.prototype, 'ready', { value: ready });
    }),
  );
  await page.locator('#notif-push-banner').waitFor();
  for (const { viewport } of [desktop, phone]) {
    await page.setViewportSize(viewport!);
    const standsFree = async () => {
      const banner = (await page.locator('#notif-push-banner').boundingBox())!;
      const group = (await page.locator('.serie-btn').last().boundingBox())!;
      // The banner must begin below the last group's button, so that it covers none of the way to
      // the shelves, on either size of window.
      return banner.x > 0 && banner.y >= group.y + group.height;
    };
    await expect.poll(standsFree).toBe(true);
  }
  const stored = page.waitForResponse(/register_web_push/);
  await page.getByRole('button', { name: 'Quero', exact: true }).click();
  await stored;
  expect(await sql("select user_nome from push_subscriptions where auth_key = 'a'")).toEqual([
    { user_nome: 'Lia Marcador de Souza' },
  ]);
  const checked = page.waitForResponse(/mago_mensagens/);
  await page.reload();
  await checked;
  // The played permission is still 'default' after the reload, because the init script runs again.
  // The banner therefore stays away on account of the answer given before.
  expect(await page.locator('#notif-push-banner').isVisible()).toBe(false);
});
