/*
 * Runs the library in a browser against a server whose behaviour the tests change as they go:
 * served, cut, broken, hanging or down. Most tests begin with installed, which opens a site and
 * waits for the complete copy; then they publish a new build or take the server away and look at
 * what the page, the caches and the worker hold. The order is the same throughout: wait for the
 * copy, empty the HTTP cache, then change the site's fate, because otherwise the browser's own
 * cache could answer in place of the kept copy. Worker events that a page cannot cause by itself
 * are sent through the developer tools.
 */
import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { answer } from '../help/answer.ts';
import { useBrowser } from '../help/browser.ts';
import { libraryIsOpen } from '../help/home.ts';
import {
  book,
  copyIsComplete,
  everythingIsKept,
  forgetHttpCache,
  keptPaths,
  never,
  openSite,
  patiently,
  until,
  visitSite,
  type Site,
} from '../help/offline-site.ts';
import { readRows } from '../help/signed-in.ts';

useBrowser();
vi.setConfig({ testTimeout: 180_000 });

/**
 * prepare runs before the first visit, so its changes belong to the build that is installed first.
 * Its result is awaited, which allows it to return the promise of a publish.
 */
async function installed(prepare?: (site: Site) => unknown) {
  const site = await openSite();
  await prepare?.(site);
  const { page, student } = await visitSite(site);
  await copyIsComplete(page);
  return { site, page, student };
}

/**
 * The mark that a rewritten book leaves on its body; undefined for the book as it was built.
 */
const edition = (page: Page) => page.evaluate(() => document.body.dataset.edition);

/**
 * Asks the browser to look for a new worker and waits until the only shell cache left is the one
 * named after the version in the published sw.js. The former shell's cache must be gone by then,
 * so a caller can rely on the new worker having taken over. Call it after publish, since the
 * version is read from the site's present sw.js.
 */
async function newWorkerTakesOver(page: Page, site: Site): Promise<void> {
  const version = /"version":"(\w+)"/.exec(site.read('sw.js'))![1];
  // void drops the promise of update, so the call returns without waiting for the new worker; the
  // poll below does the waiting.
  await page.evaluate(async () => void (await navigator.serviceWorker.ready).update());
  await until(page, async () =>
    (await caches.keys()).filter((name) => name.includes('shell')),
  ).toEqual([`klv-shell-${version}`]);
}

/** The browser's own way of waking the worker. */
async function workerTools(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  // The listener has to exist before ServiceWorker.enable, which makes the browser report its
  // registrations. A report can also be empty, hence the test for first.
  const registrationId = new Promise<string>((resolve) =>
    devtools.on(
      'ServiceWorker.workerRegistrationUpdated',
      ({ registrations: [first] }) => first && resolve(first.registrationId),
    ),
  );
  await devtools.send('ServiceWorker.enable');
  return {
    devtools,
    target: { origin: new URL(page.url()).origin, registrationId: await registrationId },
  };
}

test('after one visit the library works without its server, and the result follows later', async () => {
  const { site, page, student } = await installed();
  await forgetHttpCache(page);
  site.fate = () => 'down';
  // A missing picture or script does not stop the page, so the failed responses for assets are
  // gathered here and must still be none when the library is open again.
  const lacking: string[] = [];
  page.on('response', (response) => {
    if (!response.ok() && /\/assets\/(app|images)\//.test(response.url()))
      lacking.push(response.url());
  });

  await page.goto('/');
  await page.getByRole('button', { name: '1ª Série' }).click();
  const open = page
    .locator('[data-book-title^="1º Bimestre — Artes"]')
    .getByRole('button', { name: 'ACESSAR' });
  await open.click();
  await page.waitForURL(`**${book}`);
  const drawings = await page.evaluate(() =>
    Promise.all(
      [...document.querySelectorAll<HTMLImageElement>('img[src^="/assets/"]')].map((picture) => {
        // A lazy picture far down the page would not load until it came near the screen, and
        // decode would keep waiting. A failure yields the picture's address in place of "drawn",
        // so the assertion names the culprit.
        picture.loading = 'eager';
        return picture.decode().then(
          () => 'drawn',
          () => picture.src,
        );
      }),
    ),
  );
  expect(new Set(drawings)).toEqual(new Set(['drawn']));

  await page.locator('#choice-B1 .act-option').first().click();
  await page.locator('#choice-B1 .act-action').waitFor();

  const quiz = page.locator('#qz_b3t4');
  // The cards are answered without a server, and saving them must then report the network error
  // and still keep the result for later.
  for (const card of await quiz.locator('.qmc-card').all())
    await answer(page, (await card.getAttribute('id'))!, 0);
  await quiz.getByRole('button', { name: /Salvar resultado/ }).click();
  await page.getByText('Falha ao salvar: Erro de rede.').waitFor();
  await page.getByRole('button', { name: 'Voltar para a biblioteca' }).click();
  await libraryIsOpen(page);
  await open.waitFor();
  expect(lacking).toEqual([]);

  // Opening the book again is enough: nobody presses the save button, yet the result kept from
  // before is sent. The query must find exactly one row, neither none nor a double.
  site.fate = () => 'served';
  await page.goto(book);
  await quiz.getByText('Resultado salvo com sucesso.').waitFor();
  expect(await readRows(student, 'quiz_results?select=quiz_id&quiz_id=eq.qz-b3t4')).toHaveLength(1);
  // Answers from addresses with /v1/ in their path must not be among the kept copies.
  expect((await keptPaths(page)).filter((path) => path.includes('/v1/'))).toEqual([]);
});

test('a host that is broken or hangs hides nothing, and a kept film seeks', async () => {
  const { site, page } = await installed();
  await everythingIsKept(page, site);
  await forgetHttpCache(page);
  // The two fates differ for the worker: a broken host answers at once, while a hanging one gives
  // neither answer nor error, so waiting for the network to fail would leave the page empty.
  for (const fate of ['broken', never] as const) {
    site.fate = () => fate;
    await page.goto('/index.html?klv-return-group=pdv-1-serie');
    await page.locator('.btn-access').first().waitFor();
  }

  // The server still hangs from the last round, so the film can only come from its kept copy.
  // Seeking needs partial answers: a request for bytes 100 to 199 must return 206, not the whole
  // file with 200.
  const sought = await page.evaluate(async () => {
    const src = '/assets/gif/livro-abrindo.webm';
    const film = Object.assign(document.createElement('video'), { src, muted: true });
    await new Promise((resolve) => (film.onloadedmetadata = resolve));
    // Set only after the metadata has arrived, since before that no seek takes place and seeked
    // would not fire.
    film.currentTime = 0.5;
    await new Promise((resolve) => (film.onseeked = resolve));
    const { status } = await fetch(src, { headers: { Range: 'bytes=100-199' } });
    return [film.currentTime, status];
  });
  expect(sought).toEqual([0.5, 206]);
});

test('a changed book shows by the second opening, with its scripts, though the network went', async () => {
  const { site, page } = await installed();
  const script = site.rewriteBook('second');
  await page.goto(book);
  // The first opening still shows the kept book, which has no edition mark, while the new one is
  // fetched behind it.
  expect(await edition(page)).toBe(undefined);
  // The network may go only after the kept page has been replaced and its script is there too; a
  // page without its script would never set the mark.
  await until(page, async () =>
    (await (await caches.match(location.pathname))!.text()).includes('edition.second'),
  ).toBe(true);
  expect(await keptPaths(page)).toContain(script);
  await forgetHttpCache(page);
  site.fate = () => 'down';
  await page.reload();
  expect(await edition(page)).toBe('second');
});

test('a new build costs only what changed, and a cut one leaves the former book whole', async () => {
  // The comma expression rewrites the book first and returns the promise of publish, which
  // installed awaits before the visit.
  const { site, page } = await installed((site) => (site.rewriteBook('first'), site.publish()));
  await everythingIsKept(page, site);
  // A visit to the home page completes an update that was cut, as the end of this test shows, so
  // the builds are taken over from another page.
  await page.goto('/404.html');

  const second = site.rewriteBook('second');
  await site.publish();
  // Emptied after publishing and before the worker looks for its update, so the list holds the
  // cost of this one build.
  site.sent = [];
  await newWorkerTakesOver(page, site);
  const changed = [book, second, '/sw.js', '/cache-manifest.json', '/content-manifest.json'];
  // The requests arrive in no fixed order and may repeat, so both sides are compared as sorted
  // lists without duplicates. One additional path, such as an unchanged picture, makes the
  // comparison fail.
  await expect.poll(() => [...new Set(site.sent)].sort(), patiently).toEqual(changed.sort());

  // This function runs inside the page and cannot see the constants of the test, which is why the
  // address is written out.
  await until(page, async () => {
    const kept = await caches.match('/livros/1-serie/artes/1-bimestre.html');
    return (await kept!.text()).includes('edition.second');
  }).toBe(true);

  // Two more builds that never arrive: the sweeps between them must spare the kept book's script.
  for (const name of ['third', 'fourth']) {
    const script = site.rewriteBook(name);
    // The fate is set before the build is published, so the new script has no chance to slip
    // through. Without its script the new book must not replace the kept one.
    site.fate = (path) => (path === script ? 'cut' : 'served');
    await site.publish();
    await newWorkerTakesOver(page, site);
    // The first sweep notes what nothing needs any more; the second deletes it.
    if (name === 'fourth') continue;
    // Waits until the third build's sweep has written its notes. If the fourth build started
    // earlier, there might be no earlier note for its sweep to act on, and the first edition's
    // script would stay.
    await until(page, async () => {
      const state = await caches.match('/__klv-content-state__.json');
      return (await state!.json()).unneeded;
    }).toContain('/assets/app/edition.first000.js');
  }
  // The name "first" is filled up to first000 in the file name, as "fourth" is to fourth00. This
  // script belongs to a book replaced long ago and must go, while the second edition's script has
  // to survive the same sweeps.
  await expect
    .poll(() => keptPaths(page), patiently)
    .not.toContain('/assets/app/edition.first000.js');
  await page.goto('/index.html');
  await page
    .getByText('Nao foi possivel atualizar o conteudo agora')
    .waitFor({ state: 'attached' });
  await forgetHttpCache(page);
  site.fate = () => 'down';
  await page.goto(book);
  expect(await edition(page)).toBe('second');

  // The next visit to the home page finishes what was cut.
  site.fate = () => 'served';
  await page.goto('/index.html');
  await expect.poll(() => keptPaths(page), patiently).toContain('/assets/app/edition.fourth00.js');
});

test('a full disk says so, and what was kept goes on working', async () => {
  const { site, page } = await installed();
  await everythingIsKept(page, site);
  const { devtools, target } = await workerTools(page);
  // One byte of quota for this origin: what is already stored stays, but nothing new fits.
  await devtools.send('Storage.overrideQuotaForOrigin', { origin: target.origin, quotaSize: 1 });
  site.rewriteBook('second');
  await site.publish();
  // The update may be rejected when there is no room. The catch keeps that from surfacing as an
  // unhandled rejection in the page.
  await page.evaluate(
    async () => void (await navigator.serviceWorker.ready).update().catch(() => {}),
  );
  await page
    .getByText('O aparelho está sem espaço.')
    .waitFor({ state: 'attached', timeout: 60_000 });
  await forgetHttpCache(page);
  site.fate = () => 'down';
  // A new page in the same context shares the caches and the worker, so it shows what a reader
  // finds who opens a book after the failure.
  const reader = await page.context().newPage();
  await reader.goto(book);
  await reader.getByRole('button', { name: 'Voltar para a biblioteca' }).click();
  await libraryIsOpen(reader);
});

test('the background check drops a withdrawn book; a push shows the teacher’s text', async () => {
  const { site, page } = await installed();
  await page.context().grantPermissions(['notifications']);
  const { devtools, target } = await workerTools(page);

  // The book's address still exists, but only a short notice stands there now. The kept copy must
  // go, so that the old text does not live on offline.
  site.write(book, '<p>Em breve</p>');
  await site.publish();
  // Delivered straight to the worker, without a page asking for it. target names the origin and
  // the registration that are to receive the event.
  await devtools.send('ServiceWorker.dispatchSyncEvent', {
    ...target,
    tag: 'klv-update-check',
    lastChance: true,
  });
  await expect.poll(() => keptPaths(page), patiently).not.toContain(book);

  const data = JSON.stringify({ titulo: 'Prova', texto: 'Tragam o caderno.' });
  await devtools.send('ServiceWorker.deliverPushMessage', { ...target, data });
  // The worker takes titulo and texto from the message and puts a sign of its own before the
  // title.
  await until(page, async () =>
    (await (await navigator.serviceWorker.ready).getNotifications()).map(({ title, body }) => [
      title,
      body,
    ]),
  ).toEqual([['🧙‍♂️ Prova', 'Tragam o caderno.']]);

  // No test can tap the system's tray, and only a real tap may open a window: the wish is heard.
  await page.goto('about:blank');
  // An event built by script is not trusted, and waitUntil would throw on it, so it is replaced by
  // an empty function. openWindow is replaced as well and hands back the full address it was asked
  // for. Both have to be in place before the event is dispatched.
  const opened = await page.context().serviceWorkers()[0]!.evaluate(`(async () => {
    const [notification] = await registration.getNotifications();
    ExtendableEvent.prototype.waitUntil = () => {};
    return new Promise((resolve) => {
      clients.openWindow = async (address) => resolve(new URL(address, location).href);
      dispatchEvent(new NotificationEvent('notificationclick', { notification }));
    });
  })()`);
  expect(opened).toBe(`${site.url}/`);
});

test('the very first visit asks for the daily check of the books', async () => {
  const site = await openSite();
  // The browser grants it only to an installed library.
  const { page } = await visitSite(site, (context) =>
    context.addInitScript(`
      navigator.permissions.query = async () => ({ state: 'granted' });
      PeriodicSyncManager.prototype.register = async (tag) => {
        if ((await navigator.serviceWorker.getRegistration()).active) document.body.dataset.daily = tag;
      };`),
  );
  await until(page, () => document.body.dataset.daily).toBe('klv-update-check');
});
