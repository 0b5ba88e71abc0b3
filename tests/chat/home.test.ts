/*
 * Follows messages, game invitations and the school's chat room as they show on the home page,
 * with other pupils writing at the same time. Ana and Caio get fresh devices before each test;
 * messages are stored directly through write or typed on a second page, and Ana's page must react
 * without a reload. Where the page can't prove enough, the stored rows are read with a pupil's own
 * access. Counts are compared exactly, so a message from elsewhere would upset them.
 */
import type { Page } from 'playwright-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { GAME_ID, parse, serialize } from '../../src/people/game-events.ts';
import { useBrowser } from '../help/browser.ts';
import { markup, shakyNetwork, textsOf, write } from '../help/chat.ts';
import { introSeen, visitHome, visitHomeAs } from '../help/home.ts';
import { sql } from '../help/own-school.ts';
import { insidePhoneShell, shownNotices, withPhoneServices } from '../help/phone-shell.ts';
import { readRows, studentDevice, teacherDevice, type SignedIn } from '../help/signed-in.ts';

useBrowser();
// Up to four people at once, each on a device of her own.
vi.setConfig({ testTimeout: 150_000 });

let ana: SignedIn, caio: SignedIn;
beforeEach(async () => {
  // Nobody else writes to her.
  ana = await studentDevice('Ana Capítulo dos Santos', 'GDA-201-2A-PDV');
  caio = await studentDevice('Caio Lombada Ferreira');
});

/**
 * Builds the text of a game invitation. What is passed in more comes last and wins. The inviter's
 * name inside is markup, while the button is later looked for under Caio's real name, so the page
 * can't be using the one in the message.
 */
const invitation = (more: object = {}) =>
  serialize({
    game: GAME_ID,
    kind: 'invite',
    matchId: 'partida',
    inviterId: caio.id,
    inviterName: markup,
    inviteeId: ana.id,
    createdAt: new Date().toISOString(),
    ...more,
  });

test('the bell counts, lists and clears, and forgets all at sign-out', async () => {
  const page = await visitHome(ana.device, introSeen, insidePhoneShell, withPhoneServices);
  await page.locator('#notif-btn').waitFor();
  await write(caio, ana, 'Primeira');
  await textsOf(page, '#notif-badge').toEqual(['1']);
  // A move in a game is no news for the bell: after three messages the badge stands at 2.
  await write(caio, ana, serialize({ game: GAME_ID, kind: 'move' }));
  await write(caio, ana, markup);
  await textsOf(page, '#notif-badge').toEqual(['2']);
  const notices = async () => (await shownNotices(page)).map(({ body }) => body);
  await expect.poll(notices).toContain(markup);

  await page.locator('#notif-btn').click();
  // One entry for each sender, with the latest message as its preview, so "Primeira" is no longer
  // listed.
  await textsOf(page, '.notif-name, .notif-preview').toEqual(['Caio Lombada Ferreira', markup]);
  expect(await page.locator('.notif-item').getAttribute('href')).toContain(`with=${caio.id}`);
  await page.locator('#notif-mark-read').click();
  await page.locator('#notif-badge').waitFor({ state: 'hidden' });

  // A change in localStorage is announced to the other tabs of the site, not to the one that made
  // it. The second tab shows a mere picture, so no script of the site runs there.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/assets/icons/favicon.svg');
  await otherTab.evaluate(() => localStorage.removeItem('klv-aluno'));
  await page.locator('#notif-btn').waitFor({ state: 'hidden' });
  await textsOf(page, '.notif-item').toEqual([]);
});

test('an invitation outlasts a visit to the chat, and accepting it opens the board', async () => {
  const invite = await write(caio, ana, invitation());
  const late = await write(caio, ana, invitation({ expiresAt: '2100-01-01' }));
  // Makes this invitation two minutes old, though its own text claims to last until 2100. The
  // address of the board below must carry the other one's id.
  await sql(`update chat_messages set created_at = now() - interval '2 min' where id = $1`, late);
  const text = await write(caio, ana, 'Vem jogar');
  // Opening the chat marks Caio's messages there as read. The invitation still has to be waiting
  // on the home page afterwards.
  const page = await visitHome(
    { ...ana.device, path: `/auth/chat.html?with=${caio.id}` },
    introSeen,
  );
  // Returns a function, as the poll needs one to call again and again; the last check calls it
  // once directly.
  const isRead = (id: string) => async () =>
    (await readRows(ana, `chat_messages?id=eq.${id}`))[0].read_at !== null;
  await expect.poll(isRead(text)).toBe(true);

  await page.goto('/index.html');
  await page.route('**/send_chat_message', (route) => route.abort(), { times: 1 });
  const accept = async () => {
    await page.getByRole('button', { name: 'Caio Lombada Ferreira quer jogar' }).click();
    await page.getByRole('button', { name: 'Aceitar' }).click();
  };
  // The first answer is cut off on its way, and the invitation has to remain so that it can be
  // accepted again.
  await accept();
  await page.getByText('Erro ao enviar').waitFor();
  await accept();
  const board = `partida.html?mode=online&match=partida&opponent=${caio.id}&side=O&invite=${invite}`;
  await page.waitForURL(({ href }) => href.endsWith(board));
  const answers = await readRows(caio, `chat_messages?sender_id=eq.${ana.id}`);
  // The lost attempt was stopped before it reached the school, so exactly one answer is stored.
  expect(answers).toHaveLength(1);
  expect(parse(answers[0].content)).toMatchObject({ kind: 'accept', matchId: 'partida' });
  expect(await isRead(invite)()).toBe(true);
});

test('the teacher’s bell leads into the conversations of others', async () => {
  const page = await visitHome((await teacherDevice()).device);
  // Sent after the teacher's page has opened, so her badge has to appear while she is looking.
  await write(await studentDevice('Lia Marcador de Souza'), caio, 'Entre nós');
  await page.locator('#notif-badge').click();
  await page.getByRole('link', { name: 'Lia ↔ Caio' }).click();
  await page.getByText('MODO VIGILÂNCIA').waitFor();
  await textsOf(page, '.bubble').toContain('Entre nós');
});

test('the guild’s room holds her school alone, and its badge follows what she hasn’t seen', async () => {
  const network = shakyNetwork();
  const inRoom = { path: '/index.html?klv-nav=chat' };
  const writer = await visitHomeAs('Caio Lombada Ferreira', inRoom);
  const stranger = await visitHomeAs('Lia Marcador de Souza', inRoom);
  // Ana stays on the home page, outside the room, so that what the others write counts as unseen
  // for her.
  const page = await visitHome(ana.device, introSeen, network.prepare);
  const say = async (where: Page, text: string) => {
    await where.locator('#chat-geral-input').fill(text);
    await where.locator('#chat-geral-send').click();
    // The field is empty at once; the room shows what the school has stored.
    await where.locator('.msg-text').filter({ hasText: text }).waitFor();
  };
  const badge = () => textsOf(page, '#chat-geral-badge');

  await say(writer, 'Bom dia');
  // The sample's own messages count for a week after it was made.
  const weekAgo = new Date(Date.now() - 7 * 86_400_000).toISOString();
  // Read after "Bom dia" was stored, so it is included. With three recent messages in the sample
  // this gives 4, and the badge shows 5 after the next one from her school.
  const earlier: number = (await readRows(ana, `chat_geral?created_at=gte.${weekAgo}`)).length;
  await badge().toEqual([`${earlier}`]);
  // Comes from another school and must not raise the badge, which goes up by one for the writer's
  // message alone.
  await say(stranger, 'Só na Sorandel');
  await say(writer, markup);
  await badge().toEqual([`${earlier + 1}`]);

  await network.drop();
  await say(writer, 'Durante a queda');
  await page.locator('#chat-geral-btn').click();
  await page.locator('#chat-geral-input').fill('Sem rede');
  await page.locator('#chat-geral-send').click();
  await page.getByText('Erro ao enviar').waitFor();
  await network.restore();
  await page.getByText('Durante a queda').waitFor();
  // Sends without typing again: the failed text must still be in the field.
  await page.locator('#chat-geral-send').click();
  await writer.getByText('Sem rede').waitFor();
  const texts = await page.locator('.msg-text').allInnerTexts();
  // Cuts off what was there before and leaves three, in the order in which the school stored them.
  // The one missed offline comes before her own.
  expect(texts.slice(earlier)).toEqual([markup, 'Durante a queda', 'Sem rede']);
  // She can delete just the one message she wrote herself.
  expect(await page.getByTitle('Apagar').count()).toBe(1);

  // The writer's own last message is "Durante a queda", as "Sem rede" after it is Ana's.
  await writer.getByTitle('Apagar').last().click();
  await writer.getByRole('alertdialog').getByRole('button', { name: 'Apagar' }).click();
  await page.getByText('🗑 Mensagem apagada').waitFor();
  await page.locator('[data-klv-nav-key=home]').click();
  await page.reload();
  await say(writer, 'Mais uma');
  // What she saw in the room stays seen across the reload, so just the newest message counts.
  await badge().toEqual(['1']);
  expect(await stranger.locator('.msg-text').last().innerText()).toBe('Só na Sorandel');
});
