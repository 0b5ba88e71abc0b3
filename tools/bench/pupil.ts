// What a pupil who has signed in waits for on the bench's phone, away from a page's first visit.
import { connect, createServer, type AddressInfo, type Socket } from 'node:net';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { RunningServer } from '../../server/main.ts';
import { signInStudent, visitorClient } from '../../tests/help/school.ts';
import { idleCost, openCheapPhone, slowNetwork, type Reading } from './reading.ts';

/**
 * A scene opens its own phone and closes it again, and returns its figures by name; the server is
 * shared with whatever else the bench measures.
 */
export type Scene = (browser: Browser, server: RunningServer) => Promise<Reading>;

export const artsBook = '/livros/1-serie/artes/1-bimestre.html';

/** Alice's phone, in a tab that has seen the intro. */
async function openHerPhone(browser: Browser, url: string, options: BrowserContextOptions = {}) {
  const { data } = await visitorClient(url).rpc('login_aluno', {
    p_nome: 'Alice Tinteiro da Silva',
    p_senha: 'pergaminho',
  });
  // The token is kept under a key of its own, apart from the rest of the record.
  const { access_token: token, ...record } = data;
  const localStorage = [
    { name: 'klv-aluno', value: JSON.stringify(record) },
    { name: 'klv-student-token', value: token },
  ];
  const storageState = { cookies: [], origins: [{ origin: url, localStorage }] };
  // The options come last, so a scene can override what is set here.
  const phone = await openCheapPhone(browser, { baseURL: url, storageState, ...options });
  // Stored state covers cookies and local storage but not session storage, so a script has to set
  // this in each document.
  await phone.page.addInitScript(`sessionStorage.setItem('klv-nav', '1')`);
  phone.page.setDefaultTimeout(120_000);
  return { ...phone, id: record.id as string };
}

/** Runs in the page: notes the clock's time when something has first been painted. */
function watch(selector: string): void {
  // Wall-clock time, because performance.now() starts again with each document and the way back is
  // measured across two of them.
  const note = () => Object.assign(globalThis, { shownAt: Date.now() });
  const watcher = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    // Only the first sighting counts; later changes must not move the time.
    watcher.disconnect();
    requestAnimationFrame(() => setTimeout(note));
  });
  // Classes are watched too, since a selector such as .fade-out can begin to match an element that
  // has long been there.
  watcher.observe(document, { childList: true, subtree: true, attributeFilter: ['class'] });
}

async function shownAt(page: Page): Promise<number> {
  await page.waitForFunction('globalThis.shownAt', null, { polling: 500 });
  return page.evaluate<number>('shownAt');
}

const home: Scene = async (browser, { url }) => {
  const { context, page, devtools } = await openHerPhone(browser, url);
  let size = 0;
  // Listens before the first navigation, and adds up sizes as they came over the network, still
  // compressed.
  devtools.on('Network.loadingFinished', (file) => (size += file.encodedDataLength / 1024));
  await page.goto('/index.html');
  await page.locator('#screen-loading').waitFor({ state: 'detached' });
  // Lifts the slowdown of the processor before the idle cost is taken.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  const reading: Reading = { 'landing, ms a second': await idleCost(browser, page) };
  await page.waitForTimeout(20_000);
  reading['landing left alone, ms a second'] = await idleCost(browser, page);
  reading['first visit, KB'] = size;
  // A dispatched event does not wait for the button to be visible and still, as a Playwright click
  // would.
  await page.locator('#serie-btn-1').dispatchEvent('click');
  reading['shelf, ms a second'] = await idleCost(browser, page);
  await context.close();
  return reading;
};

const conversation: Scene = async (browser, { url, database }) => {
  const { context, page, devtools, id } = await openHerPhone(browser, url);
  const partner = await signInStudent(url, 'Miguel Rascunho de Lima');
  // Arrays count from 1, so an odd n is sent by the partner and an even one by Alice. The newest,
  // n = 1, is 20 minutes old and therefore his.
  await database.asOwner.exec(`set session_replication_role = replica;
    delete from chat_messages;
    insert into chat_messages (sender_id, receiver_id, type, content, created_at, changed_at)
    select pair[1 + n % 2], pair[2 - n % 2], 'text', 'Você já fez a questão ' || n || '?', at, at
    from generate_series(1, 2000) as n, lateral (select array['${id}', '${partner.id}']::uuid[] as pair,
      now() - n * interval '20 minutes' as at) as message;
    reset session_replication_role; analyze`);
  await page.addInitScript(watch, '.msg');
  // The pause comes before the navigation and stays out of the figure, which runs from the new
  // document's time origin to the first painted message.
  const open = async () => {
    await page.waitForTimeout(3000);
    await page.goto(`/auth/chat.html?with=${partner.id}`);
    return (await shownAt(page)) - (await page.evaluate(() => performance.timeOrigin));
  };
  const first = await open();
  // Empties what the first opening has cached, so the next one can gain only from what the home
  // page fetched.
  await devtools.send('Network.clearBrowserCache');
  await page.goto('/index.html');
  await page.locator('#screen-loading').waitFor({ state: 'detached' });
  await page.waitForTimeout(4000);
  // The properties are evaluated in order, and the second opening relies on the cache left by the
  // one before it.
  const reading = {
    'empty cache, ms': first,
    'from the home page, ms': await open(),
    'next time, ms': await open(),
  };
  await context.close();
  return reading;
};

/** The browser slows a page's requests but not a worker's: here the way itself is long. */
async function longWayTo(url: string) {
  const sockets: Socket[] = [];
  // Half the latency each way makes one whole round trip. Equal delays fire in the order they were
  // set, so the bytes stay in sequence.
  const later = (step: () => void) => setTimeout(step, slowNetwork.latency / 2);
  // The end is delayed like the data, or it would overtake the last bytes. The empty error handler
  // is needed because Node throws on an error event nobody listens to.
  const pass = (from: Socket, to: Socket) =>
    from
      .on('data', (bytes) => later(() => to.write(bytes)))
      .on('close', () => later(() => to.end()))
      .on('error', () => {});
  const way = createServer({ noDelay: true }, (phone) => {
    const server = connect({ port: Number(new URL(url).port), host: '127.0.0.1', noDelay: true });
    sockets.push(pass(phone, server), pass(server, phone));
  });
  await new Promise<void>((listening) => way.listen(0, '127.0.0.1', listening));
  // Closing the server only turns new connections away; the open ones have to be destroyed.
  const cut = () => {
    way.close();
    for (const socket of sockets) socket.destroy();
  };
  return { url: `http://127.0.0.1:${(way.address() as AddressInfo).port}`, cut };
}

const wayBack: Scene = async (browser, server) => {
  const { url, cut } = await longWayTo(server.url);
  const { context, page, devtools } = await openHerPhone(browser, url, { serviceWorkers: 'allow' });
  const unslowed = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: -1 };
  // The relay already provides the delay, so the browser's own is switched off or requests from
  // the page would pay twice.
  await devtools.send('Network.emulateNetworkConditions', unslowed);
  await page.addInitScript(watch, '#screen-loading.fade-out');
  await page.goto('/index.html');
  await page.waitForFunction(`localStorage['klv-cache-complete']`, null, { polling: 500 });
  // Music and films follow.
  await page.waitForTimeout(10_000);
  await page.locator('#serie-btn-1').dispatchEvent('click');
  // Starts and ends at the shelf, which is why it can run a second time without any preparation.
  const readAndReturn = async () => {
    await page.waitForTimeout(3000);
    // Without its leading slash the address matches the end of both a relative and an absolute
    // link.
    await page.locator(`[data-book-url$="${artsBook.slice(1)}"]`).dispatchEvent('click');
    await page.waitForURL(artsBook);
    await page.waitForTimeout(4000);
    // The click waits in a timeout so that evaluate can return its values before the navigation
    // tears the document down.
    const [cover, left] = await page.evaluate(() => {
      const [painted] = performance.getEntriesByName('first-contentful-paint');
      setTimeout(() => document.getElementById('klv-book-back-btn')!.click());
      return [painted!.startTime, Date.now()] as const;
    });
    await page.waitForURL(/index\.html/);
    return { cover, back: (await shownAt(page)) - left };
  };
  const online = await readAndReturn();
  // With the relay gone, a worker cannot reach the server either.
  cut();
  await context.setOffline(true);
  const offline = await readAndReturn();
  await context.close();
  return {
    'cover, ms': online.cover,
    'cover offline, ms': offline.cover,
    'back at the shelf, ms': online.back,
    'back at the shelf offline, ms': offline.back,
  };
};

/** Runs in the page: three seconds in a stage, lifted whenever the sphere falls, and kept from harm. */
async function framesInStage(stage: number): Promise<number> {
  // The function is sent to the page as text, so it can use nothing from this module.
  const world = globalThis.brasmoriaWorld();
  const times: number[] = [];
  do {
    times.push(await new Promise(requestAnimationFrame));
    // Set anew in each frame, or climbing would carry the score into the next thousand: stage 3
    // stays at 3100.
    world.score = 1000 * stage + 100;
    world.player.blessed = 10;
    if (world.player.y > 0.5 * world.H) world.player.vy = -16;
    world.hazards = [];
    world.platforms = world.platforms.filter(({ type }) => type !== 'spike');
  } while (times.at(-1)! - times[0]! < 3000);
  // Frames of a run that has ended would not measure the stage.
  if (world.deathReason) throw new Error(`The run has ended: ${world.deathReason}`);
  // Intervals, not stamps, are counted: 181 stamps over 3,000 ms give 180 × 1000 / 3000 = 60.
  return ((times.length - 1) * 1000) / (times.at(-1)! - times[0]!);
}

const climber: Scene = async (browser, { url }) => {
  const { context, page } = await openHerPhone(browser, url);
  await page.goto('/games/brasmoria/index.html');
  await page.waitForTimeout(3000);
  await page.locator('#startButton').click();
  const reading: Reading = {};
  // All stages are taken in one run, so a death in an early one would spoil those after it.
  for (let stage = 0; stage < 7; stage += 1)
    reading[`stage ${stage}, frames a second`] = await page.evaluate(framesInStage, stage);
  await context.close();
  return reading;
};

/**
 * These keys are the names the command line accepts, and without arguments all of them run.
 */
export const scenes: Record<string, Scene> = { home, conversation, 'way-back': wayBack, climber };
