/*
 * Checks how the app is offered: the invitation on the home page, the downloads page it leads to,
 * and that page's carousel and music. The invitation is set off by the kind of phone or by the
 * browser's install event, and must give way to unread notices. The package's address comes from
 * `updates.json`, which the tests replace to play a good, an empty, a harmful and an unreadable
 * feed. Tests that depend on timers install a clock and move it themselves.
 */
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from '../help/browser.ts';
import { libraryIsOpen, visitHomeAs } from '../help/home.ts';

useBrowser();

const iPhone = { userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 15_4 like Mac OS X)' };

test('an iPhone is invited, led to the downloads page, and then left in peace', async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva', iPhone, (context) =>
    context.clock.install(),
  );
  await page.getByRole('button', { name: 'Baixar o app' }).click();
  await page.locator('#ios-card.active').getByText('Abrir no Safari do iPhone').waitFor();

  await page.goto('/index.html');
  await libraryIsOpen(page);
  // Plays six seconds of the page's timers at once; an invitation that was merely delayed would
  // have come by then.
  await page.clock.runFor(6000);
  expect(await page.locator('#pwa-msg-overlay').isVisible()).toBe(false);
});

test('the invitation waits until a notice has been read', async () => {
  const page = await visitHomeAs('Beatriz Glossário Nunes');
  const notice = page.locator('#mago-bubble');
  const invitation = page.locator('#pwa-msg-overlay');
  await notice.getByText('Aviso 1 de 2').waitFor();
  await page.evaluate(() => {
    dispatchEvent(new Event('beforeinstallprompt'));
  });
  // Real time, as no clock is installed here. The install event has long been heard, and the
  // notice alone holds the invitation back.
  await page.waitForTimeout(5000);
  expect(await invitation.isVisible()).toBe(false);
  for (const count of ['1 de 2', '2 de 2']) {
    await notice.getByText(`Aviso ${count}`).waitFor();
    await page.getByRole('button', { name: '✓ Entendido!' }).click();
  }
  await notice.waitFor({ state: 'hidden' });
  await invitation.waitFor();
});

test('the browser’s offer becomes our invitation, which fetches the package that the feed names', async () => {
  const page = await visitHomeAs('Alice Tinteiro da Silva');
  await page.route('**/updates.json', (route) =>
    route.fulfill({ json: { app: { downloadUrl: '/downloads/arvelune.apk' } } }),
  );
  // `dispatchEvent` returns false when a listener has called `preventDefault`, which shows that
  // the page kept the browser's own offer from appearing.
  expect(
    await page.evaluate(() =>
      dispatchEvent(new Event('beforeinstallprompt', { cancelable: true })),
    ),
  ).toBe(false);
  const asked = page.waitForRequest('**/downloads/arvelune.apk');
  await page.getByRole('button', { name: 'Baixar o app' }).click();
  await asked;
});

// The last column is the link's expected address, null where there must be none. A script address
// is refused although its version is still shown, and a feed without a body falls back to the
// package beside the page.
test.each([
  [
    'names a package',
    { app: { version: '2.0', downloadUrl: 'novo.apk' } },
    'Arvelune v2.0 disponivel',
    /downloads\/novo\.apk$/,
  ],
  ['names none', { app: {} }, 'Arvelune versao atual disponivel', null],
  [
    'names a script',
    { app: { version: '2.0', downloadUrl: 'javascript:alert(1)' } },
    'Arvelune v2.0 disponivel',
    null,
  ],
  ['is unreadable', undefined, 'Arvelune pronta para Android e iPhone', /\.\/arvelune\.apk$/],
])('the downloads page when the feed %s', async (_, json, headline, address) => {
  const page = await visit('/downloads/', phone, (context) =>
    context.route('**/updates.json', (route) => route.fulfill({ json })),
  );
  await page.getByText(headline).waitFor();
  // A missing `href` reads as null, and `address &&` passes null through, so one comparison serves
  // both cases.
  expect(await page.locator('#android-download-cta').getAttribute('href')).toEqual(
    address && expect.stringMatching(address),
  );
  expect(await page.getByText('O APK ainda não foi publicado.').isVisible()).toBe(!address);
});

test('the carousel goes round, and has all its pictures', async () => {
  const page = await visit('/downloads/index.html', phone, (context) => context.clock.install());
  // Stops the clock, so that the carousel moves by itself only when the test runs time on.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByRole('button', { name: 'Ir para Entrada no reino' }).click();
  await page.getByRole('button', { name: 'Tela anterior' }).click();
  const current = () => page.locator('#carousel-dots .active').getAttribute('data-slide');
  // One step back from the first slide leads round to the last, number 5; after five seconds the
  // carousel goes on from there to 0.
  expect(await current()).toBe('5');
  await page.clock.runFor(5000);
  expect(await current()).toBe('0');
  for (const picture of await page.locator('img').all()) {
    expect((await page.request.get((await picture.getAttribute('src'))!)).status()).toBe(200);
  }
});

test('the music of the downloads page starts again after a lost network', async () => {
  const page = await visit('/downloads/index.html');
  let fate: 'abort' | 'continue' = 'abort';
  // `fate` is read anew at each request, so changing it below lets the second attempt through
  // without another route.
  await page.route('**/*.mp3', (route) => route[fate]());
  const button = page.locator('#music-toggle');
  await button.click();
  await button.getByText('Toque novamente para ativar a musica').waitFor();
  fate = 'continue';
  await button.click();
  // The label alone could change without a sound; a running time proves that the music plays.
  await page.waitForFunction(() => document.querySelector('audio')!.currentTime > 0);
  expect(await button.textContent()).toBe('Pausar trilha sonora');
});
