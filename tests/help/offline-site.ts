// A copy of the built site that a test may change, on a server that it may stop, stall and watch.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, request as forward, type RequestListener } from 'node:http';
import { createServer as createSecureServer } from 'node:https';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { expect, onTestFinished } from 'vitest';
import { serveSite } from '../../server/site.ts';
import { siteDir } from '../../tools/build.ts';
import { writeOfflineLists } from '../../tools/offline-lists.ts';
import { phone, visit } from './browser.ts';
import { introSeen, libraryIsOpen } from './home.ts';
import { schoolUrl } from './own-school.ts';
import { studentDevice } from './signed-in.ts';

export const book = '/livros/1-serie/artes/1-bimestre.html';

/** An installation on a busy machine takes its time. */
export const patiently = { timeout: 60_000, interval: 200 };

/** What becomes of a request: "cut" breaks off in the middle, a promise holds it back until then. */
type Fate = 'served' | 'down' | 'broken' | 'cut' | Promise<unknown>;

export const never = new Promise(() => {});

function testCertificate() {
  const order = 'req -x509 -newkey rsa:2048 -nodes -subj /CN=localhost -keyout - -out -';
  const pem = execFileSync('openssl', order.split(' '), { stdio: ['ignore', 'pipe', 'ignore'] });
  return { key: pem, cert: pem };
}

let firstGrade: Promise<string> | undefined;

/** The built site with the first grade's books alone: a test need not install the whole library. */
async function firstGradeSite(): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), 'first-grade-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  const others = ['2-serie', '3-serie', 'sorandel-2'].map((name) => join(siteDir, 'livros', name));
  cpSync(siteDir, folder, { recursive: true, filter: (path) => !others.includes(path) });
  await writeOfflineLists(folder);
  return folder;
}

/** With `shellOf` it is the phone's application, whose content lies at that other site. */
export async function openSite({ shellOf = '' } = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'offline-site-'));
  cpSync(await (firstGrade ??= firstGradeSite()), folder, { recursive: true });
  const serve = serveSite(folder);

  const listener: RequestListener = async (request, response) => {
    const path = decodeURI(request.url!.split('?')[0]!);
    const fate = await site.fate(path);
    if (fate === 'down') return request.socket.destroy();
    if (fate === 'broken') return response.writeHead(503).end('Service Unavailable');
    if (fate === 'cut') {
      response.writeHead(200, { 'content-length': 9000, 'access-control-allow-origin': '*' });
      return response.write('<!doctype html>', () => request.socket.destroy());
    }
    if (/^\/\w+\/v1\//.test(path)) {
      const { method, headers } = request;
      const onward = forward(schoolUrl() + request.url, { method, headers }, (answer) =>
        answer.pipe(response.writeHead(answer.statusCode!, answer.headers)),
      );
      return request.pipe(onward.on('error', () => response.destroy()));
    }
    response.on('finish', () => response.statusCode === 200 && site.sent.push(path));
    // The worker may still be downloading when a test has ended and its folder goes.
    return serve(request, response).catch(() => response.destroy());
  };
  const server = shellOf ? createSecureServer(testCertificate(), listener) : createServer(listener);
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;

  const site = {
    url: `${shellOf ? 'https' : 'http'}://127.0.0.1:${port}`,
    fate: (() => 'served') as (path: string) => Fate,
    /** The files that were sent whole. */
    sent: [] as string[],
    read: (path: string) => readFileSync(join(folder, path), 'utf8'),
    write: (path: string, text: string) => writeFileSync(join(folder, path), text),
    remove: (path: string) => rmSync(join(folder, path), { recursive: true }),
    /** What a new build does after the pages are printed. */
    publish: () => writeOfflineLists(folder, shellOf),
    /** A new edition of the book: other words, and a script of another name that signs the page. */
    rewriteBook(edition: string) {
      const script = `/assets/app/edition.${edition.padEnd(8, '0')}.js`;
      const former = /<script id="edition" type="module" src="(.*?)"><\/script>/.exec(
        site.read(book),
      );
      if (former) site.remove(former[1]!);
      site.write(script, `document.body.dataset.edition = '${edition}';`);
      const tag = `<script id="edition" type="module" src="${script}"></script>`;
      site.write(book, site.read(book).replace(former?.[0] ?? /(?=<\/head>)/, tag));
      return script;
    },
  };
  if (shellOf) await site.publish();
  onTestFinished(() => {
    server.closeAllConnections();
    server.close();
    rmSync(folder, { recursive: true, force: true });
  });
  return site;
}

export type Site = Awaited<ReturnType<typeof openSite>>;

/** A first-grade student on this site's home page, with the worker let in. */
export async function visitSite(
  site: Site,
  ...prepare: ((context: BrowserContext) => Promise<unknown>)[]
) {
  const student = await studentDevice('Alice Tinteiro da Silva');
  const storageState = JSON.parse(
    JSON.stringify(student.device.storageState).replace(schoolUrl(), site.url),
  );
  const device = { ...phone, baseURL: site.url, serviceWorkers: 'allow', storageState } as const;
  const page = await visit('/index.html', device, async (context) => {
    for (const step of [introSeen, ...prepare]) await step(context);
  });
  await libraryIsOpen(page);
  return { page, student };
}

/** Asks again until it holds, also across a restart of the page. */
export const until = <Value>(page: Page, question: () => Value | Promise<Value>) =>
  expect.poll(() => page.evaluate(question), patiently);

export const copyIsComplete = (page: Page) =>
  until(page, async () => {
    const { active } = await navigator.serviceWorker.ready;
    return active?.state === 'activated' && localStorage.getItem('klv-cache-complete');
  }).toBe('1');

export const keptPaths = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const all = await Promise.all(
      (await caches.keys()).map(async (name) => (await caches.open(name)).keys()),
    );
    return all.flat().map(({ url }) => decodeURI(url.slice(location.origin.length)));
  });

/** Waits until every file of the site's lists is on the device, films and music included. */
export async function everythingIsKept(page: Page, site: Site): Promise<void> {
  const { shell, assets, audio, media } = JSON.parse(site.read('content-manifest.json'));
  const listed = [...shell, ...assets, ...audio, ...media, `.${book}`].map((path) => path.slice(1));
  const missing = (kept: string[]) => listed.filter((path) => !kept.includes(path));
  await expect.poll(() => keptPaths(page).then(missing), patiently).toEqual([]);
}

/** Nothing that the browser itself remembers may stand in for the worker's copies. */
export async function forgetHttpCache(page: Page): Promise<void> {
  await (await page.context().newCDPSession(page)).send('Network.clearBrowserCache');
}
