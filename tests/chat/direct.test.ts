/*
 * Runs whole conversations between two signed-in people, each in a browser page of her own, and
 * checks what one sees after the other has acted. Fresh devices are made before each test; talk
 * opens a conversation on one of them, say and choose work it as a person would, and write stores
 * a message without going through a page. Requests are held, dropped or cut off on the way to test
 * failures. Most checks poll, since a change reaches the other page a moment later.
 */
import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { desktop, phone, useBrowser, visit } from '../help/browser.ts';
import { markup, shakyNetwork, textsOf, write } from '../help/chat.ts';
import { readRows, studentDevice, teacherDevice, type SignedIn } from '../help/signed-in.ts';

useBrowser();
// Up to four people at once, each on a device of her own.
vi.setConfig({ testTimeout: 150_000 });

// Each test has a pair of its own.
let ana: SignedIn, namesake: SignedIn, bia: SignedIn, lia: SignedIn, teacher: SignedIn;
// Two of the pupils share their full name and differ in the code, GDA-102 against GDA-103, so a
// conversation has to go by id and not by name.
beforeEach(async () => {
  ana = await studentDevice('Ana Capítulo dos Santos', 'GDA-102-1A-PDV');
  namesake = await studentDevice('Ana Capítulo dos Santos', 'GDA-103-1A-PDV');
  bia = await studentDevice('Beatriz Glossário Nunes');
  lia = await studentDevice('Lia Marcador de Souza');
  teacher = await teacherDevice();
});

/**
 * Opens the reader's conversation with the partner, on a phone unless told otherwise. prepare gets
 * the browser context, which lets a test put its network under control.
 */
async function talk(
  reader: SignedIn,
  partner: SignedIn,
  options: BrowserContextOptions = phone,
  prepare?: (context: BrowserContext) => Promise<unknown>,
): Promise<Page> {
  const address = `/auth/chat.html?with=${partner.id}`;
  // The device is spread last, so what it sets wins over the same key in the options.
  const page = await visit(address, { ...options, ...reader.device }, prepare);
  // Callers may use the page at once, because the loading sign has been taken out of the document
  // by then.
  await page.locator('#chat-loading').waitFor({ state: 'detached' });
  return page;
}

const field = (page: Page) => page.getByPlaceholder('Escreve tua mensagem…');
const bubbles = (page: Page) => textsOf(page, '.bubble');

/**
 * Serves for new messages and for edits alike: both are typed into the same field and sent with
 * Enter.
 */
async function say(page: Page, text: string): Promise<void> {
  await field(page).fill(text);
  await field(page).press('Enter');
}

/**
 * Works on the last bubble, so a test must see to it that the message it means is the newest one.
 */
async function choose(page: Page, item: string): Promise<void> {
  await page.locator('.bubble').last().click({ button: 'right' });
  await page.getByRole('menuitem', { name: item }).click();
}

test('two pupils talk: text, read mark, edit and deletion reach the other at once', async () => {
  const [hers, other] = [await talk(ana, bia, desktop), await talk(bia, ana)];
  await hers.getByText('Nenhuma mensagem ainda.').waitFor();
  // Belongs to Ana's conversation with the teacher. The exact list below would fail if it turned
  // up in Bia's.
  await write(ana, teacher, 'Para outra pessoa');
  await say(hers, markup);
  // The field has just been emptied by sending, and a second Enter must not send an empty message.
  await hers.keyboard.press('Enter');
  await bubbles(other).toEqual([markup]);
  await hers.getByRole('img', { name: 'lida' }).waitFor();

  // Each round starts from the text the last one left: markup becomes "Oi", then "Oi" becomes "Oi,
  // Bia". The field has to offer the current text, not the first.
  for (const [before, text] of [
    [markup, 'Oi'],
    ['Oi', 'Oi, Bia'],
  ] as const) {
    await choose(hers, 'Editar');
    expect(await field(hers).inputValue()).toBe(before);
    await say(hers, text);
    await hers.locator('#edit-bar').waitFor({ state: 'hidden' });
    await bubbles(other).toEqual([text]);
  }
  await other.getByText('· editado').waitFor();

  // On the phone a held finger opens the menu.
  const touchPoints = [(await other.locator('.msg-text').boundingBox())!].map(({ x, y }) => ({
    x,
    y,
  }));
  const finger = await other.context().newCDPSession(other);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  // The finger is still down here: it is the holding that opens the menu, not the letting go.
  await other.getByRole('menu').waitFor();
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // The message is Ana's, so Bia is offered neither editing nor deletion.
  await textsOf(other, '#ctx-menu:not([hidden]) button').toEqual(['📋 Copiar', '✕ Fechar']);

  const remove = async () => {
    await choose(hers, 'Excluir');
    await hers.getByRole('button', { name: 'Excluir' }).click();
  };
  // Cuts off the first deletion alone; the second attempt finds the way open.
  await hers.route('**/delete_chat_message', (route) => route.abort(), { times: 1 });
  await remove();
  await hers.getByText('Erro ao excluir').waitFor();
  await bubbles(hers).toEqual(['Oi, Bia']);
  await remove();
  for (const page of [hers, other]) await bubbles(page).toEqual(['🚫 Mensagem apagada']);
});

test('when the network drops, nothing is lost and nothing is doubled', async () => {
  const network = shakyNetwork();
  const [hers, other] = [
    await talk(ana, lia, phone, network.prepare),
    await talk(lia, ana, desktop),
  ];
  await say(other, 'Um');
  await bubbles(hers).toEqual(['Um']);

  // Three things happen while Ana is offline: a message she has already seen is edited, a new one
  // is stored, and she tries to send one herself.
  await network.drop();
  await choose(other, 'Editar');
  await say(other, 'Um!');
  await other.locator('#edit-bar').waitFor({ state: 'hidden' });
  await write(lia, ana, 'Dois');
  await say(hers, 'Três');
  await hers.getByText('Erro ao enviar').waitFor();
  // The failed message leaves no bubble behind. Its text stays in the field, from where it is sent
  // again further down.
  await bubbles(hers).toEqual(['Um']);
  await network.restore();
  // Catching up has to bring the edit as well as the new message, and without a reload.
  await bubbles(hers).toEqual(['Um!', 'Dois']);

  // This time the school stores it, and its answer is lost.
  await hers.route('**/send_chat_message', (route) => route.fetch().then(() => route.abort()), {
    times: 1,
  });
  await field(hers).press('Enter');
  await bubbles(other).toEqual(['Um!', 'Dois', 'Três']);
  // Sends the same text a second time. The school has it already, so it has to be recognised and
  // not stored as another message.
  await hers.getByRole('button', { name: 'Enviar', exact: true }).click();
  await expect.poll(() => field(hers).inputValue()).toBe('');
  // Serves as an end mark: a doubled "Três" would stand before it in the lists compared next.
  await write(lia, ana, 'Quatro');
  for (const page of [hers, other]) await bubbles(page).toEqual(['Um!', 'Dois', 'Três', 'Quatro']);
});

test('a photo, one to be seen once and a recording; the teacher reads along', async () => {
  const hers = await talk(namesake, bia, { ...phone, permissions: ['microphone'] });
  const other = await talk(bia, namesake);
  // The preview closes when the sending is through, so the next file isn't chosen too early.
  const send = async () => {
    await hers.getByRole('button', { name: 'Enviar', exact: true }).click();
    await hers.locator('#media-preview').waitFor({ state: 'hidden' });
  };
  // Typed before the files and checked after the last of them: sending media must not take or
  // clear a text that is being written.
  await field(hers).fill('Fica aqui');
  for (const once of [false, true]) {
    await hers.setInputFiles('#file-input', 'public/assets/icons/apple-touch-icon.png');
    await hers.getByRole('checkbox').setChecked(once);
    await send();
  }
  // Holds each upload until the test lets it go, which gives time to remove the photo in the
  // middle of sending.
  const upload = Promise.withResolvers<void>();
  await hers.route('**/storage/v1/object/**', (route) =>
    upload.promise.then(() => route.continue()),
  );
  // Made in the page: sending so much there takes a busy machine half a minute.
  await hers.locator('#file-input').evaluate((input: HTMLInputElement) => {
    const chosen = new DataTransfer();
    // 26 MiB of zeros, just over the limit of 25MB that the page names.
    const film = new Uint8Array(26 * 1024 * 1024);
    chosen.items.add(new File([film], 'Aula.mp4', { type: 'video/mp4' }));
    input.files = chosen.files;
    // Setting files from a script raises no change event, so the page has to be told by hand.
    input.dispatchEvent(new Event('change', { bubbles: true }));
  });
  await hers.getByRole('button', { name: 'Enviar', exact: true }).click();
  await hers.getByText('o limite é de 25MB').waitFor();
  await hers.setInputFiles('#file-input', 'public/assets/icons/apple-touch-icon.png');
  await hers.getByRole('button', { name: 'Enviar', exact: true }).click();
  await hers.locator('#preview-size', { hasText: 'Enviando mídia…' }).waitFor();
  await hers.getByRole('button', { name: 'Remover' }).click();
  upload.resolve();
  // The button comes back once the cancelled sending has run out. The photo must not have become a
  // message, which the three bubbles further down confirm.
  await hers.locator('#send-btn:enabled').waitFor();
  await hers.unroute('**/storage/v1/object/**');

  await hers.getByRole('button', { name: 'Gravar áudio' }).click();
  // Waits until the timer has moved, so that there is something recorded when the same button
  // stops it.
  await expect.poll(() => hers.locator('#rec-timer').innerText()).not.toBe('0:00');
  await hers.getByRole('button', { name: 'Gravar áudio' }).click();
  await hers.getByText('🎵 Áudio gravado').waitFor();
  await send();
  expect(await field(hers).inputValue()).toBe('Fica aqui');

  // The promise of play is rejected when the sound can't be played, which fails the test.
  await other.locator('audio').evaluate((sound: HTMLAudioElement) => sound.play());
  // The last photo is the one to be seen once, so opening it uses it up.
  await other.locator('.msg-photo').last().click();
  await other.locator('#lightbox[open] img').evaluate((photo: HTMLImageElement) => photo.decode());
  await other.getByRole('button', { name: 'Fechar' }).click();
  await other.reload();
  // Three bubbles: the photo, the one now used up, and the recording. Neither the film nor the
  // removed photo has left a trace.
  await bubbles(other).toEqual(['', '👁 Visualizado', '']);

  const watched = `/auth/chat.html?with=${namesake.id}&peer=${bia.id}`;
  const monitor = await visit(watched, { ...desktop, ...teacher.device });
  await write(bia, namesake, 'Recebi');
  const senders = [...Array(3).fill('Ana Capítulo dos Santos'), 'Beatriz Glossário Nunes'];
  await textsOf(monitor, '.monitor .msg-name').toEqual(senders);
  // Two photos, although Bia can no longer open one of them: the teacher still sees it.
  expect(await monitor.locator('.msg-photo').count()).toBe(2);
  expect(await field(monitor).isVisible()).toBe(false);

  // The same address in the hands of a pupil who is in neither role leads her away to the home
  // page.
  const intruder = await visit(watched, { ...phone, ...lia.device });
  await intruder.waitForURL('**/index.html');
});

test('a long conversation opens at its end and reaches back to its first message', async () => {
  const texts = Array.from({ length: 150 }, (_, place) => `Mensagem ${place + 1}`);
  // Written one after another, so that the stored order is the order of the numbers.
  for (const text of texts) await write(namesake, teacher, text);
  const page = await talk(namesake, teacher);
  expect(await page.locator('.msg').count()).toBeLessThan(150);
  // It has taken what was asked for ahead of its scripts.
  expect(await page.evaluate(() => Object.keys(globalThis.klvFirstReads!))).toEqual([]);
  await expect
    .poll(async () => {
      // This area's scroll position is 0 at its newest end and negative further up. Each poll goes
      // to the oldest message drawn so far, until the rest has been fetched.
      await page.locator('#messages').evaluate((area) => area.scrollTo(0, -area.scrollHeight));
      return page.locator('.bubble').allInnerTexts();
    })
    .toEqual(texts);
  await expect.poll(() => readRows(lia, `presence?id=eq.${namesake.id}`)).toHaveLength(1);
});
