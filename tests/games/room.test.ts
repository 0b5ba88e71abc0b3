/*
 * Goes through the games room as visitor, student and account, and plays the climbing game that
 * belongs to it. Falls are staged by changing the game's world from the test, which makes scores
 * exact and runs short; the game itself then ends the run and records it. Outside games are
 * answered by a local page, so no test depends on their sites. The last two tests take away what
 * surrounds the games: one serves the climb's folder by itself, the other stops the server once
 * the device has its copies.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { siteDir } from '../../tools/build.ts';
import { folderServer } from '../../tools/folder-server.ts';
import { desktop, phone, useBrowser, visit } from '../help/browser.ts';
import { textsOf } from '../help/chat.ts';
import {
  copyIsComplete,
  everythingIsKept,
  forgetHttpCache,
  openSite,
  visitSite,
} from '../help/offline-site.ts';
import { visitAs } from '../help/home.ts';
import { insidePhoneShell, shellCalls, withPhoneServices } from '../help/phone-shell.ts';

useBrowser();

const room = '/games/index.html';
const climber = '/games/brasmoria/index.html';

/** A local page stands in for every outside game. */
const noOutside = (context: BrowserContext) =>
  context.route(/^https:/, (route) => route.fulfill({ contentType: 'text/html', body: 'fora' }));

/**
 * Reads the world afresh at every poll, so a check waits until the sphere has got there.
 */
const sphere = (page: Page) => expect.poll(() => page.evaluate(() => brasmoriaWorld().player.x));

/**
 * Ends a run at a chosen score, from the start screen or after an earlier fall. With no platform
 * left and the player two heights down, the game's own loop finds the fall. `Object.assign` writes
 * into the world it is given and not into a copy.
 */
async function fallAt(page: Page, score: number): Promise<void> {
  await page.locator('#startButton:visible, #retryButton:visible').click();
  await page.evaluate((score) => {
    const world = Object.assign(brasmoriaWorld(), { score, platforms: [] });
    world.player.y = 2 * world.H;
  }, score);
  await page.locator('#gameOverScreen').waitFor();
}

test('the home page leads to the room, and the room to its own and to outside games', async () => {
  const page = await visitAs('Alice Tinteiro da Silva', '/index.html', phone, noOutside);
  await page.locator('#games-btn').tap();
  await textsOf(page, '#games-hero-name').toEqual(['Alice']);
  await page.getByRole('link', { name: 'Jogar Jogo da Velha' }).tap();
  // Without `exact` the name would also match any link that merely contains it.
  await page.getByRole('link', { name: 'Jogos', exact: true }).tap();
  await page.getByRole('link', { name: 'Jogar Brasmoria' }).tap();
  await page.locator('#startScreen').waitFor();
  expect(await page.locator('#klv-bottom-navigation').count()).toBe(0);
  // The climb shows no bottom navigation, so this link is the way back to the room.
  await page.locator('#startScreen a').tap();
  await textsOf(page, '#games-hero-name').toEqual(['Alice']);
  await page.getByRole('button', { name: 'Jogar Termo' }).tap();
  await page.waitForURL('https://term.ooo/');
});

test('in the shell an outside game opens in the viewer; when that fails, in the browser', async () => {
  const page = await visitAs('', room, phone, insidePhoneShell, withPhoneServices, noOutside);
  // The viewer is put in after the page has loaded, so the room must look it up at the tap. The
  // record leaves out the view's first value and joins the rest with commas; an empty or undefined
  // last one leaves a bare comma, as in `Contexto,false,`.
  await page.evaluate(() => {
    KLVShell!.plugins.InternalWebGame = {
      async open(view: { title: string }) {
        if (view.title === 'Termo') throw new Error('No viewer');
        phoneShell.calls.push(`InternalWebGame.open ${Object.values(view).slice(1)}`);
      },
    };
  });
  for (const id of ['contexto', 'level-devil', 'termo']) await page.locator(`#card-${id}`).tap();
  await expect
    .poll(async () => (await shellCalls(page)).filter((call) => call.includes('.open ')))
    .toEqual([
      'InternalWebGame.open Contexto,false,',
      'InternalWebGame.open Level Devil,true,level-devil',
      'InAppBrowser.open {"url":"https://term.ooo/"}',
    ]);
  // Neither the viewer nor the browser may take the room's own page away.
  expect(new URL(page.url()).pathname).toBe(room);
});

test('an account’s best climb stands in the room; a student’s stays on her device', async () => {
  const alice = await visitAs('Alice Tinteiro da Silva', climber);
  await fallAt(alice, 9000);
  await textsOf(alice, '#finalRecord').toEqual(['9000']);
  // Had Alice's 9000 left her device, it would lead the ranking that Clara sees next.
  await alice.close();

  const clara = await visitAs('clara@guilda.example', climber);
  await fallAt(clara, 4321);
  await textsOf(clara, '#rankingList li').toEqual(['1. Clara 4321', '2. Anselmo 815']);
  await clara.locator('#gameOverScreen a').click();
  await textsOf(clara, '#games-hero-name').toEqual(['Clara']);
  await textsOf(clara, '.gold-row strong, .score-points').toEqual([
    'Clara Rodapé Monteiro',
    '4.321',
    '815',
  ]);

  // A visitor starts with an empty device, so these points come from the server. She sees them,
  // but not the name of the leader.
  const visitor = await visitAs('', room);
  await textsOf(visitor, '.gold-row strong, .score-points').toEqual(['???', '4.321', '815']);
});

test('a finger and the keys steer the sphere, and a hidden game stands still', async () => {
  const page = await visit(climber);
  await page.locator('#startButton').tap();
  // A floor from wall to wall: the run lasts however slow this machine is.
  await page.evaluate(() => {
    // The copy keeps the first platform's height; from 0 to 500 it is wider than the phone's 390.
    const world = brasmoriaWorld();
    world.platforms = [{ ...world.platforms[0]!, x: 0, w: 500 }];
  });
  // Playwright's own touchscreen only taps. Here the finger must go down, move and stay, which
  // takes the browser's raw touch events.
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((x) => ({ x, y: 700 })),
    });
  await touch('touchStart', 200);
  // The finger stops at 224 while the sphere must pass 300: it goes on in the finger's direction
  // and does not merely follow its place.
  for (const x of [220, 224]) await touch('touchMove', x);
  await sphere(page).toBeGreaterThan(300);
  await touch('touchEnd');
  await page.keyboard.down('ArrowLeft');
  await sphere(page).toBeLessThan(40);

  // Counts the game's steps during five frames. The page only believes itself hidden; in a really
  // hidden one the frames would not come and the wait would not end.
  const stepsWhile = (hidden: boolean) =>
    page.evaluate(async (value) => {
      // Being configurable, the property can be defined again for the second call.
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      const before = brasmoriaWorld().tick;
      for (let frame = 0; frame < 5; frame++) await new Promise(requestAnimationFrame);
      return brasmoriaWorld().tick - before;
    }, hidden);
  // The order matters: the second check also shows that the game goes on after it stood still.
  expect(await stepsWhile(true)).toBe(0);
  expect(await stepsWhile(false)).toBeGreaterThan(0);
});

test('served from its folder alone, the climb runs in every stage and keeps its records', async () => {
  // Port 0 lets the system choose a free one, which can be read only once the server is listening.
  const server = folderServer(join(siteDir, 'games/brasmoria')).listen(0, '127.0.0.1');
  onTestFinished(() => void server.close());
  await once(server, 'listening');
  const page = await visit(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`, desktop);
  // The best run comes first and the others out of order, so the ranking has to sort them. After
  // the reload 1500 is the sixth score: it finds no place among the five, and the record stays
  // 6000.
  for (const score of [6000, 2000, 3000, 4000, 5000]) await fallAt(page, score);
  await page.reload();
  await fallAt(page, 1500);
  await page.getByText('Criar epitafio').click();
  await textsOf(page, '#finalScore, #finalRecord, #epitaph').toEqual([
    '1500',
    '6000',
    'Caiu da escada cosmica e voltou sem recibo. O mar viu sua coragem boiar por alguns segundos antes de seguir viagem.',
  ]);
  await textsOf(page, '#rankingList li').toEqual([
    '1. 6000',
    '2. 5000',
    '3. 4000',
    '4. 3000',
    '5. 2000',
  ]);
  // `typeof` answers for a name that was never declared too, where reading it would throw.
  expect(await page.evaluate(() => typeof _gameSaveScore)).toBe('undefined');
});

// Each of the two waits for the copies may take up to a minute, hence the longer limit for this
// test.
test('both own games are played without the server, never opened before', async () => {
  const site = await openSite();
  const { page } = await visitSite(site);
  await copyIsComplete(page);
  await everythingIsKept(page, site);
  // The server may go down only after the copies are complete, and with the browser's cache
  // emptied the pages below must come from the worker.
  await forgetHttpCache(page);
  // The server asks for the fate at each request, so from here on every connection is cut without
  // an answer.
  site.fate = () => 'down';
  await page.goto(room);
  await page.locator('#card-jogo-da-velha').tap();
  await page.getByText('Iniciar jogo local').tap();
  await page.locator('.cell').first().tap();
  await textsOf(page, '#board-status-title').toEqual(['Vez do O']);
  await page.goto(climber);
  await fallAt(page, 120);
  await textsOf(page, '#finalRecord').toEqual(['120']);
}, 180_000);
