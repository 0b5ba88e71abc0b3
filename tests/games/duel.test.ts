/*
 * Plays noughts and crosses as its players do, on one device and between two signed-in students,
 * and reads the result from the cells and the status title. An online game begins in the lobby
 * with an invitation, which the other student answers on a page of her own. Moves then travel as
 * chat messages, so both pages must come to the same board through the server. The checks on board
 * and title ask again until they hold, because a move or an answer may take a while to arrive.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { desktop, phone, useBrowser, visit } from '../help/browser.ts';
import { shakyNetwork, textsOf } from '../help/chat.ts';
import { visitAs } from '../help/home.ts';
import { sql } from '../help/own-school.ts';
import { teacherSignIn } from '../help/school.ts';

useBrowser();

const lobby = '/games/jogo-da-velha/index.html';
const table = '/games/jogo-da-velha/partida.html';
const [alice, maite] = ['Alice Tinteiro da Silva', 'Maitê Estante Barbosa'];

/**
 * Playwright taps a cell only once it is enabled. Online, a player's cells are disabled out of
 * turn, so this also waits for the other's move to arrive. It needs a screen with touch, as
 * `phone` has.
 */
const mark = (page: Page, cell: number) => page.locator(`.cell[data-index="${cell}"]`).tap();
/**
 * Writes the cells in order as one string with a dot for an empty one: marks in 0 and 3 give
 * `X..O.....`. The result must be awaited together with its matcher.
 */
const board = (page: Page) =>
  expect.poll(async () =>
    (await page.locator('.cell').allTextContents()).map((text) => text || '.').join(''),
  );
const title = (page: Page) => textsOf(page, '#board-status-title');

/**
 * Ends on the inviter's waiting screen, where her title later tells how the invitation fared.
 */
async function invite(page: Page, name: string): Promise<void> {
  await page.locator('.roster-card', { hasText: name }).getByText('Convidar').click();
  await page.locator('#pending-open-btn').click();
  await title(page).toEqual(['Convite enviado']);
}

async function answer(page: Page, choice: string): Promise<void> {
  await page.locator('#game-invite-fab').click();
  await page.getByRole('button', { name: choice }).click();
}

test('on one device, by touch: the oldest mark goes, a line wins, the board starts again', async () => {
  const page = await visit(lobby);
  await page.getByText('Iniciar jogo local').tap();
  // X takes 0, 1, 8 and then 2. The fourth mark removes the oldest, 0, so the top row is not a
  // win, and O is next with 3, 4 and 6.
  for (const cell of [0, 3, 1, 4, 8, 6, 2]) await mark(page, cell);
  await board(page).toBe('.XXOO.O.X');
  await title(page).toEqual(['Vez do O']);
  // O in 7 loses its 3. X in 5 loses its 1 and keeps 8, 2 and 5, the right column.
  for (const cell of [7, 5]) await mark(page, cell);
  await title(page).toEqual(['Vitoria do X']);
  expect(await page.locator('.cell.win').count()).toBe(3);
  expect(await page.locator('.cell:enabled').count()).toBe(0);
  await page.locator('#reset-local-btn').tap();
  await board(page).toBe('.........');
});

test('on one device, by keys: the focus stays in the game', async () => {
  const page = await visit(table, desktop);
  await title(page).toEqual(['Vez do X']);
  const press = async (keys: string) => {
    for (const key of keys.split(' ')) await page.keyboard.press(key);
  };
  // After each mark the focus goes on to the next cell. X in 0 leads to 1 for O, then to 2, and
  // the arrow to 3. In the same way X takes 3, O takes 4 and X wins with 6.
  await press('Tab Tab Enter Enter ArrowRight Enter Enter ArrowRight Enter');
  await board(page).toBe('XO.XO.X..');
  await title(page).toEqual(['Vitoria do X']);
  // The first Enter after the win empties the board and the next one marks cell 6, where the last
  // move was made: the focus is never lost to the page.
  await press('Enter');
  await board(page).toBe('.........');
  await press('Enter');
  await board(page).toBe('......X..');
});

test('two classmates play to a win, through a long chat, a reload and a lost network', async () => {
  // Puts 450 messages before the game, already read, so that its moves come at the end of a long
  // conversation.
  await sql(
    `insert into chat_messages (sender_id, receiver_id, content, read_at)
     select a.id, b.id, 'oi', now() from alunos a, alunos b, generate_series(1, 450)
     where a.nome_completo = $1 and b.nome_completo = $2`,
    alice,
    maite,
  );
  const network = shakyNetwork();
  const x = await visitAs(alice, lobby);
  // Spaces around the name and capital letters must not matter to the search.
  await x.locator('#roster-search').fill('  MAITÊ ');
  await textsOf(x, '.roster-name').toEqual([maite]);
  await invite(x, maite);
  // Only Maitê's network can be taken away, and it must be prepared before her page opens its
  // sockets.
  const o = await visitAs(maite, '/index.html', phone, network.prepare);
  await answer(o, 'Aceitar');
  await title(o).toEqual([`Vez de ${alice}`]);
  await title(x).toEqual(['Sua vez']);
  expect(await o.locator('.cell:enabled').count()).toBe(0);

  await mark(x, 0);
  await mark(o, 3);
  await board(x).toBe('X..O.....');
  // A reload empties the page's memory, so the board has to be rebuilt from what was stored.
  await x.reload();
  await board(x).toBe('X..O.....');

  await network.drop();
  // Alice is still connected and sees her move at once; Maitê gets it only when her network is
  // back.
  await mark(x, 1);
  await board(x).toBe('XX.O.....');
  await network.restore();
  await board(o).toBe('XX.O.....');

  // Only the first sending fails. The mark in 8 must not stay, and it is still O's turn, so 4 can
  // be played next.
  await o.route('**/rpc/send_chat_message', (route) => route.abort(), { times: 1 });
  await mark(o, 8);
  await textsOf(o, '#board-inline-msg').toEqual([
    'Nao foi possivel enviar a jogada agora. Tente novamente.',
  ]);
  await mark(o, 4);
  await mark(x, 2);
  await title(x).toEqual(['Voce venceu']);
  await title(o).toEqual([`${alice} venceu`]);
  await board(o).toBe('XXXOO....');
  // Selects no columns, so each unread move would come back as an empty object; an empty list
  // means that all were read.
  const unread = `select from chat_messages where read_at is null and content like '%"kind":"move"%'`;
  await expect.poll(() => sql(unread)).toEqual([]);
});

test('a declined invitation says so, and so does one that nobody answers', async () => {
  const [caio, helena] = ['Caio Lombada Ferreira', 'Helena Parágrafo Rocha'];
  // The clock must be in place before the page loads, so that the page's timers follow it and can
  // be moved forward below.
  const page = await visitAs(caio, lobby, phone, (context) => context.clock.install());
  await invite(page, helena);
  await answer(await visitAs(helena, '/index.html'), 'Recusar');
  await title(page).toEqual(['Convite recusado']);

  await page.goto(lobby);
  await invite(page, 'Miguel');
  await page.clock.fastForward(121_000);
  await title(page).toEqual(['Convite expirado']);
});

test('a broken link and the teacher get no board, and she invites nobody', async () => {
  const link = `${table}?mode=online&match=m&opponent=22222222-2222-4222-8222-222222222222`;
  const page = await visitAs(teacherSignIn.email, link);
  await title(page).toEqual(['Login necessario']);
  // With the comma and the word after it the opponent's id is no longer a UUID, and the page gives
  // another answer than to the well-formed link.
  await page.goto(`${link},other`);
  await title(page).toEqual(['Partida online nao encontrada']);
  await page.locator('#online-empty-state a').click();
  await textsOf(page, '#identity-name').toEqual(['Modo online bloqueado para admin']);
  expect(await page.locator('#roster-search').isVisible()).toBe(false);
});

test('an account finds its class in the lobby', async () => {
  // The `@` makes `visitAs` sign in an account here, not a student by name.
  const page = await visitAs('clara@guilda.example', lobby);
  await textsOf(page, '#identity-meta').toEqual(['1ª Série - 1ª Série do Ensino Médio']);
  await textsOf(page, '#online-empty').toEqual([
    'Nenhum outro aluno cadastrado apareceu nesta turma ainda.',
  ]);
});
