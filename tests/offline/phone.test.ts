// The application's notices, its updates and its patience with the network.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from '../help/browser.ts';
import { visitHomeAs } from '../help/home.ts';
import {
  insidePhoneShell,
  shellCalls,
  shellEvent,
  shownNotices,
  withPhoneServices,
} from '../help/phone-shell.ts';

useBrowser();

/**
 * Passed to expect.poll, whose own limit of one second is too short for steps that go through a
 * page load or the shell.
 */
const soon = { timeout: 20_000 };

/**
 * The route handler turns feed into JSON anew at each request and keeps a reference to the object,
 * not a copy. A test can therefore change app in place, and the next check of the page receives
 * the new values without another route.
 */
async function openApplication(feed: { app?: object }) {
  return visitHomeAs(
    'Alice Tinteiro da Silva',
    {},
    insidePhoneShell,
    withPhoneServices,
    async (context) => {
      // The clock has to be in place before the page loads, so that the timers the page starts
      // belong to it and nextCheck can push them forward.
      await context.clock.install();
      await context.route('**/updates.json*', (route) => route.fulfill({ json: feed }));
    },
  );
}

/**
 * Moves the page's clock just over five minutes and waits until the feed has arrived completely.
 * The wait is set up before the clock moves, because a response that came in between would be
 * missed and the wait would run into its timeout.
 */
async function nextCheck(page: Page): Promise<void> {
  const asked = page.waitForResponse('**/updates.json*');
  await page.clock.fastForward(301_000);
  await (await asked).finished();
}

const opened = async (page: Page) =>
  (await shellCalls(page)).filter((call) => call.startsWith('InAppBrowser'));

test('a newer application is offered until it is put off; a mandatory one comes back', async () => {
  const app = {
    version: '1.1.0',
    versionCode: 55,
    notes: ['<b>Novos</b> livros'],
    downloadUrl: 'downloads/arvelune.apk',
    mandatory: false,
  };
  const page = await openApplication({ app });
  const window = page.locator('#app-update-overlay');
  await window.getByText('<b>Novos</b> livros').waitFor();
  await window.getByRole('button', { name: 'Lembrar depois' }).click();

  // Same versionCode, other notes: the settings page must take over the new text while the window
  // that was put off stays hidden.
  app.notes = ['Lida em silêncio'];
  await nextCheck(page);
  await page
    .locator('#settings-app-update-notes')
    .getByText('Lida em silêncio')
    .waitFor({ state: 'attached' });
  expect(await window.getAttribute('aria-hidden')).toBe('true');

  // Only mandatory changes, the versionCode stays 55. The window returns although it was put off,
  // and after "Fechar por agora" it returns once more at the next check.
  app.mandatory = true;
  await nextCheck(page);
  await window.getByRole('button', { name: 'Fechar por agora' }).click();
  await nextCheck(page);
  await window.getByRole('link', { name: 'Baixar atualização' }).click();
  // The feed names the file by a relative path, and the shell must receive a full address:
  // downloads/arvelune.apk becomes /downloads/arvelune.apk at the origin of the page.
  await expect
    .poll(() => opened(page), soon)
    .toEqual([`InAppBrowser.open {"url":"${new URL('/downloads/arvelune.apk', page.url())}"}`]);
  // toMatchObject also compares the length of an array. The checks so far all carried versionCode
  // 55, so exactly one notice may exist, with that number as its eventId.
  expect(
    (await shownNotices(page)).filter(({ extra }) => extra.kind === 'app-update'),
  ).toMatchObject([{ channelId: 'klv_updates', extra: { eventId: '55' } }]);

  // An address that is no web address must not become a link: the window says that the link is not
  // published yet and holds no link at all.
  app.downloadUrl = 'javascript:alert(1)';
  await nextCheck(page);
  await window.getByText('o link do APK novo ainda nao foi publicado').waitFor();
  expect(await window.getByRole('link').count()).toBe(0);
});

test('a notice shows once an id, and its tap leads only where a student may go', async () => {
  const page = await openApplication({});
  const shown = await page.evaluate(async () => {
    const service = KLVNativeNotifications!;
    await service.init();
    const notice = { id: 'once', body: 'a'.repeat(200) };
    // Both calls start before either has finished, so the id must be claimed at once and not after
    // the notice has been shown.
    const together = await Promise.all([
      service.notifyTeacherMessage(notice),
      service.notifyTeacherMessage(notice),
    ]);
    return [
      ...together,
      await service.notifyTeacherMessage(notice),
      await service.notifyStudentNotice(notice),
    ];
  });
  // In order: the first call shows the notice, its simultaneous twin and the later repetition are
  // refused, and the student notice is shown in spite of the same id. An id therefore counts
  // within its kind of notice only.
  expect(shown).toEqual([true, false, false, true]);
  // A body of 200 letters is cut to 179 and an ellipsis, 180 characters in all.
  expect(await shownNotices(page)).toContainEqual(
    expect.objectContaining({
      title: 'Professor enviou um aviso',
      body: `${'a'.repeat(179)}…`,
      channelId: 'klv_teacher',
    }),
  );
  // The same notice again as a push, and then a new one.
  for (const messageId of ['once', 'other']) {
    // The id "once" was already used by the direct calls above, so a push with it stays silent.
    // Only "other" may turn up in the list below.
    await shellEvent(page, 'pushReceived', {
      title: 'Por push',
      data: { kind: 'teacher-message', messageId },
    });
  }
  const pushed = async () => (await shownNotices(page)).filter(({ title }) => title === 'Por push');
  await expect
    .poll(pushed, soon)
    .toMatchObject([{ channelId: 'klv_teacher', extra: { eventId: 'other' } }]);

  // filter keeps the addresses for which openTarget returns something truthy. An empty result
  // means that it turned down each of the three, the ordinary https address of another site
  // included.
  const refused = ['javascript:alert(1)', 'data:text/html,x', 'https://www.instagram.com/'];
  expect(
    await page.evaluate((all) => all.filter(KLVNativeNotifications!.openTarget), refused),
  ).toEqual([]);

  await shellEvent(page, 'noticeTapped', {
    notification: { extra: { targetUrl: '/auth/login.html' } },
  });
  await page.waitForURL('**/auth/login.html');

  // "Atualizar agora" on another page: home starts the download.
  await page.waitForFunction(() => phoneShell.listeners.noticeTapped);
  const payload = { versionCode: '60', downloadUrl: 'https://escola.example/arvelune.apk' };
  await shellEvent(page, 'noticeTapped', {
    actionId: 'update_now',
    notification: { extra: { kind: 'app-update', payload } },
  });
  await page.waitForURL('**/index.html');
  await expect
    .poll(() => opened(page), soon)
    .toEqual([`InAppBrowser.open {"url":"${payload.downloadUrl}"}`]);
});

test('in the shell an outside request waits for the network and tries once more', async () => {
  // One status for each request that reaches the outside host, taken from the front: the POST gets
  // 408 and, on its second try, 200. The last 408 is left for the keepalive request.
  const statuses = [408, 200, 408];
  const page = await visit('/auth/login.html', phone, async (context) => {
    await insidePhoneShell(context);
    await context.route('https://fora.example/**', (route) =>
      route.fulfill({ status: statuses.shift(), headers: { 'access-control-allow-origin': '*' } }),
    );
  });
  await page.waitForFunction(() => globalThis.KLVConnectivity);
  const result = await page.evaluate(async () => {
    // getStatus hands out this very object, so setting internet to true further down changes what
    // the next refreshStatus learns.
    const status = { connected: true, internet: false, type: 'wifi' };
    KLVShell!.plugins.NativeNetwork = { getStatus: async () => status };
    const asked = fetch(new Request('https://fora.example/a', { method: 'POST', body: 'x' }));
    // A wifi connection without internet counts as offline. The POST was started just before and
    // is still waiting at this point.
    const { online } = await KLVConnectivity!.refreshStatus();
    status.internet = true;
    await KLVConnectivity!.refreshStatus();
    const patient = (await asked).status;
    // A keepalive request is not repeated: its 408 reaches the caller as it is. A second try would
    // find the list of statuses empty.
    const parting = (await fetch('https://fora.example/b', { keepalive: true })).status;
    return { online, patient, parting, now: document.documentElement.dataset.klvOnline };
  });
  expect(result).toEqual({ online: false, patient: 200, parting: 408, now: 'true' });
});
