// The phone shell for real: its pages on https at this device, the content at a second server.
import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { useBrowser } from '../help/browser.ts';
import { libraryIsOpen } from '../help/home.ts';
import {
  book,
  copyIsComplete,
  everythingIsKept,
  forgetHttpCache,
  openSite,
  patiently,
  until,
  visitSite,
} from '../help/offline-site.ts';
import { insidePhoneShell, withPhoneServices } from '../help/phone-shell.ts';

// The pages run on https at this device, where no public authority vouches for the certificate;
// without the flag the browser would refuse them.
useBrowser({ flags: ['--ignore-certificate-errors'] });
vi.setConfig({ testTimeout: 180_000 });

const laterBook = '/livros/1-serie/artes/4-bimestre.html';

/**
 * Starts the content server and the application, then waits until the first sync has ended. The
 * three waits matter to the tests that follow: a download still running would show up in
 * remote.sent and look like the work of a later turn.
 */
async function syncedShell() {
  const remote = await openSite();
  remote.rewriteBook('remote');
  await remote.publish();
  const application = await openSite({ shellOf: remote.url });
  // The application loses its own books, so a book that opens later can only have come from the
  // content server.
  application.remove('livros');
  const { page } = await visitSite(application, insidePhoneShell, withPhoneServices, (context) =>
    context.clock.install(),
  );
  await copyIsComplete(page);
  await everythingIsKept(page, remote);
  await until(page, () => localStorage.getItem('klv-deferred-cache-complete')).toBe('1');
  return { remote, application, page };
}

/** The schedule's next turn. */
const aMinutePasses = (page: Page) => page.clock.fastForward(61_000);

async function askForUpdate(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Abrir menu' }).click();
  // exact keeps the locator from also matching longer button names that contain this word.
  await page.getByRole('button', { name: 'Atualizar', exact: true }).click();
}

test('the first sync stores everything, the same plan nothing, a new one restarts home once', async () => {
  const { remote, application, page } = await syncedShell();
  let loads = 0;
  page.on('load', () => loads++);

  // Emptied after the first sync, so that the list holds only what the next turn asks for.
  remote.sent = [];
  await aMinutePasses(page);
  // Seeing the manifest requested proves that the turn took place. Without this wait the empty
  // file list below would prove nothing.
  await expect.poll(() => remote.sent, patiently).toContain('/cache-manifest.json');
  await page.getByRole('button', { name: '1ª Série' }).click();
  const card = page.locator('[data-book-title^="4º Bimestre — Artes"]');
  await card.getByRole('button', { name: 'INDISPONÍVEL' }).waitFor();
  // The distinct paths sent since the list was last emptied, without the manifests, which a turn
  // reads even when nothing has changed.
  const files = () => [...new Set(remote.sent)].filter((path) => !path.endsWith('-manifest.json'));
  expect(files()).toEqual([]);
  expect(loads).toBe(0);

  remote.write(laterBook, remote.read(book));
  await remote.publish();
  // A turn that joins the one before it brings nothing: the next does.
  const restarts = async () => {
    // Time moves on only until the first load, so a later turn cannot add a second one here. The
    // catch is needed because the restart can destroy the page's context while the clock is being
    // moved.
    if (loads === 0) await aMinutePasses(page).catch(() => {});
    return loads;
  };
  await expect.poll(restarts, { ...patiently, interval: 5000 }).toBe(1);
  await libraryIsOpen(page);
  await card.getByRole('button', { name: 'ACESSAR' }).waitFor();
  // The restart asks for the home page, as every opening does.
  expect(files().filter((path) => path !== '/index.html')).toEqual([laterBook]);
  remote.sent = [];
  const asked = async () => {
    await aMinutePasses(page);
    return remote.sent;
  };
  // Once home has restarted, a further turn must read the manifest again and find nothing to do.
  // The three seconds after it leave room for a mistaken second restart before loads is compared.
  await expect.poll(asked, { ...patiently, interval: 5000 }).toContain('/content-manifest.json');
  await page.clock.runFor(3000);
  expect(loads).toBe(1);

  await forgetHttpCache(page);
  // With both servers down and the HTTP cache emptied, only the stored copies can answer. The
  // edition mark shows that the later book is the content server's text, since it was written from
  // the rewritten one.
  remote.fate = application.fate = () => 'down';
  await page.reload();
  await card.getByRole('button', { name: 'ACESSAR' }).waitFor();
  await page.goto(laterBook);
  expect(await page.evaluate(() => document.body.dataset.edition)).toBe('remote');
});

test('a manual update ends in its own result: a cut file, a stopped worker, a long wait', async () => {
  const { remote, page } = await syncedShell();
  const window = page.locator('#cache-dl-overlay');
  // Only this one book is cut off on its way; the other files arrive, so the message must name
  // exactly the file that failed.
  remote.fate = (path) => (path === book ? 'cut' : 'served');
  await askForUpdate(page);
  await window.getByText(`Falha ao baixar: .${book}`).waitFor();

  // While held is unresolved the server keeps the book back, which stops the download near its end
  // until release is called.
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  remote.fate = (path) => (path === book ? held : 'served');
  await window.getByRole('button', { name: 'Tentar de novo' }).click();
  // Matches 90 to 100 percent, so the worker is stopped in the middle of a download that has
  // nearly everything.
  await window.getByText(/arquivos \((9\d|100)%\)/).waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('ServiceWorker.enable');
  await devtools.send('ServiceWorker.stopAllWorkers');
  await window.getByText('O download foi interrompido.').waitFor();

  await window.getByRole('button', { name: 'Tentar de novo' }).click();
  await window.getByText(/arquivos \((9\d|100)%\)/).waitFor();
  // Two turns of the schedule pass while the book is held back. A long wait alone must not be
  // reported as a failure.
  await aMinutePasses(page);
  await aMinutePasses(page);
  expect(await page.locator('#cdl-error').isVisible()).toBe(false);

  // Both waits begin before release: the message is followed by a restart of the page, and either
  // could be over before a later wait began.
  const restarted = page.waitForEvent('load');
  const told = window.getByText('Biblioteca pronta para uso offline.').waitFor();
  release();
  await Promise.all([told, restarted]);
});

test('a manual update that joins a silent one is answered', async () => {
  const { remote, page } = await syncedShell();
  let release: (() => void) | undefined;
  remote.rewriteBook('second');
  await remote.publish();
  // release gets its value only when the book is requested. The poll below therefore also proves
  // that the silent update has begun and now hangs on this file.
  remote.fate = (path) =>
    path === book ? new Promise<void>((resolve) => (release = resolve)) : 'served';
  await aMinutePasses(page);
  await expect.poll(() => release, patiently).toBeDefined();

  // The manual request arrives while the silent download is held. It must show the progress of
  // that download and, once the file is released, its result.
  await askForUpdate(page);
  await page.getByText(/arquivos \(\d+%\)/).waitFor();
  const told = page.getByText('Biblioteca pronta para uso offline.').waitFor();
  release!();
  await told;
});

test('an application that brings everything along leaves neither worker nor copies', async () => {
  const { remote, application, page } = await syncedShell();
  // Changed on both servers, so that the reload reads "full" whichever of them answers.
  for (const site of [remote, application])
    site.write('/index.html', site.read('/index.html').replace('"lite-shell"', '"full"'));
  await page.reload();
  // As long as a worker controls the page the result is a list that can never equal the empty one.
  // Only afterwards do the names of the caches count, and none may be left.
  await until(page, () =>
    navigator.serviceWorker.controller ? ['a worker'] : caches.keys(),
  ).toEqual([]);
  // A page without a controller can still have a registered worker, so the registrations are
  // counted separately.
  expect(
    await page.evaluate(async () => (await navigator.serviceWorker.getRegistrations()).length),
  ).toBe(0);
});
