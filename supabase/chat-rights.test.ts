/*
 * Runs a real server and talks to it as three pupils, a teacher and a visitor, to check who may
 * read, write or delete direct messages, chat files, room messages and presence. The server and
 * the clients are made once and shared by the tests, so rows stay behind and the tests work with
 * ids and paths of their own. A forbidden write is often judged by reading the row again through
 * another client, because the write itself may report nothing. Direct SQL through `asOwner` covers
 * what the clients can't do, such as making a row older.
 */
import type { SupabaseClient } from '@supabase/supabase-js';
import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { GAME_ID, serialize } from '../src/people/game-events.ts';
import { markMessagesRead, sendText } from '../src/people/messages.ts';
import { signInStudent, signInTeacher, visitorClient, type Student } from '../tests/help/school.ts';

let server: RunningServer;
let visitor: SupabaseClient;
let teacher: SupabaseClient;
let alice: Student;
let caio: Student;
/** Of the other school. */
let lia: Student;

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the address is known only from `server.url` and
  // the clients must be made afterwards.
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
  visitor = visitorClient(server.url);
  teacher = await signInTeacher(server.url);
  alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  caio = await signInStudent(server.url, 'Caio Lombada Ferreira');
  lia = await signInStudent(server.url, 'Lia Marcador de Souza');
});
// Returning the promise makes vitest wait until the server has closed.
afterAll(() => server.close());

const asOwner = (sql: string, ...values: unknown[]) => server.database.asOwner.query(sql, values);
/**
 * `maybeSingle` answers null when no row matches, so a row hidden from this client looks the same
 * as one that doesn't exist. The tests below use that null as "may not read".
 */
const find = async (client: SupabaseClient, id: string, table = 'chat_messages') =>
  (await client.from(table).select().eq('id', id).maybeSingle()).data;
/**
 * Sends from Alice to Caio and gives the message's id. The `!` quiets the types only: a refused
 * send is still null when the test runs.
 */
const write = async (text: string, id?: string) =>
  (await sendText(alice.client, { id, from: alice.id, to: caio.id, text }))!;

describe('a direct message', () => {
  test('is read by its two people and the teacher, also on the socket', async () => {
    // The order matters: position n in `heard` and in the expected arrays below belongs to client
    // n, so [1, 1, 0, 0, 1] means Alice, Caio and the teacher.
    const clients = [alice.client, caio.client, lia.client, visitor, teacher];
    const heard = clients.map(() => 0);
    for (const [place, client] of clients.entries()) {
      // Hands the client's current token to the socket before it joins, so the channel is judged
      // by that person's rights.
      await client.realtime.setAuth();
      const wish = { event: 'INSERT', schema: 'public', table: 'chat_messages' } as const;
      const channel = client.channel('all').on('postgres_changes', wish, () => heard[place]!++);
      // Waits for the channel's first status before going on. A message written before the
      // channels had joined would not be heard.
      await new Promise((joined) => channel.subscribe(joined));
    }
    const id = await write('Segredo');
    // Events may reach the socket after the insert has been answered, so the counts are polled for
    // up to ten seconds.
    await vi.waitFor(() => expect(heard).toEqual([1, 1, 0, 0, 1]), 10_000);
    const found = await Promise.all(clients.map((client) => find(client, id)));
    expect(found.map(Boolean)).toEqual([true, true, false, false, true]);
    // The clients are shared with the later tests, whose messages would otherwise go on reaching
    // these channels.
    for (const client of clients) await client.removeAllChannels();
  });

  test('is sent, edited and deleted only by its sender, marked only by its receiver', async () => {
    const id = await write('Original');
    // The whole row is kept, so the comparison further down notices a change in any column,
    // `read_at` included.
    const before = await find(teacher, id);
    for (const client of [caio.client, lia.client, visitor, teacher]) {
      expect(await sendText(client, { from: alice.id, to: caio.id, text: 'Falsa' })).toBeNull();
      // Each outsider claims to be Alice, Caio and Lia in turn: neither the true sender's id nor
      // the caller's own may open the message.
      for (const p_sender_id of [alice.id, caio.id, lia.id]) {
        const message = { p_msg_id: id, p_sender_id };
        const edit = await client.rpc('edit_chat_message', { ...message, p_content: 'Outra' });
        expect(edit.error).not.toBeNull();
        expect((await client.rpc('delete_chat_message', message)).error).not.toBeNull();
      }
      // An update or delete that row rules narrow to nothing succeeds without an error, so these
      // two answers aren't looked at. The comparison with `before` decides.
      await client.from('chat_messages').update({ content: 'Outra' }).eq('id', id);
      await client.from('chat_messages').delete().eq('id', id);
    }
    // Alice is in this list because a sender may not mark her own message as read. Both ways are
    // tried: the whole conversation, and a list of ids.
    for (const client of [alice.client, lia.client, visitor, teacher]) {
      await client.rpc('mark_chat_read', { p_sender_id: alice.id, p_receiver_id: caio.id });
      await markMessagesRead(client, caio.id, [id]);
    }
    expect(await find(teacher, id)).toEqual(before);
    // The same call now comes from the receiver and must work, which shows that the calls above
    // failed because of who made them.
    await markMessagesRead(caio.client, caio.id, [id]);
    expect((await find(alice.client, id)).read_at).not.toBeNull();
  });

  test('loses its words when deleted, unless it is part of a game', async () => {
    const invite = serialize({ game: GAME_ID, kind: 'invite' });
    const ids = [await write('Arrependida'), await write(invite)];
    // The edit comes before the deletion so that two texts are replaced: 'Arrependida' by the edit
    // and 'Arrependida demais' by the deletion. Both must turn up in `private.earlier_messages`,
    // in that order.
    const edit = { p_msg_id: ids[0], p_sender_id: alice.id, p_content: 'Arrependida demais' };
    expect((await alice.client.rpc('edit_chat_message', edit)).error).toBeNull();
    for (const p_msg_id of ids) {
      await alice.client.rpc('delete_chat_message', { p_msg_id, p_sender_id: alice.id });
    }
    const rows = await Promise.all(ids.map((id) => find(caio.client, id)));
    // Both rows are still there for Caio. The plain message has lost its content, while the
    // invitation keeps its text although the same deletion was asked for.
    expect(rows.map((row) => row.content)).toEqual([null, invite]);
    const kept = await asOwner(
      'select content from private.earlier_messages where message_id = $1 order by at',
      ids[0],
    );
    expect(kept.rows).toEqual([{ content: 'Arrependida' }, { content: 'Arrependida demais' }]);
  });

  test('is stored once, however often its sending is repeated', async () => {
    // The caller picks the id, so a repeated send can be recognised: the second call gives back
    // the same id instead of failing. Lia's send under the taken id gives null.
    const id = randomUUID();
    expect([await write('Uma vez', id), await write('Uma vez', id)]).toEqual([id, id]);
    expect(await sendText(lia.client, { id, from: lia.id, to: caio.id, text: 'Oi' })).toBeNull();
  });

  test('reading the conversation leaves an invitation waiting', async () => {
    const invite = serialize({ game: GAME_ID, kind: 'invite' });
    // The third text has the game prefix but broken JSON after it. It counts as ordinary text and
    // is marked read; only the real invitation stays unread.
    const ids = [await write(invite), await write('Vem jogar'), await write('KLV_GAME::{')];
    // Thousands of opening brackets make JSON that is very deep and never closed. Its id isn't
    // kept: what matters is that `mark_chat_read` gets past it, since a failing call would leave
    // 'Vem jogar' unread too.
    await write(`KLV_GAME::${'['.repeat(9980)}`);
    await caio.client.rpc('mark_chat_read', { p_sender_id: alice.id, p_receiver_id: caio.id });
    const rows = await Promise.all(ids.map((id) => find(caio.client, id)));
    expect(rows.map((row) => row.read_at !== null)).toEqual([false, true, true]);
  });
});

describe('a file of the chat', () => {
  // Gives `<pupil id>/1-<random uuid>.<ending>`. The refusals below change one part of this shape
  // or the person uploading.
  const pathOf = ({ id }: Student, ending = 'png') => `${id}/1-${randomUUID()}.${ending}`;
  // The content is a single letter whatever the type, so a refusal can't come from the size.
  const upload = (
    client: SupabaseClient,
    path: string,
    type = 'image/png',
    bucket = 'chat-media',
  ) => client.storage.from(bucket).upload(path, new Blob(['x'], { type }));
  const addressOf = (path: string, bucket = 'chat-media') =>
    `${server.url}/storage/v1/object/public/${bucket}/${path}`;
  // A photo to be seen once is sent with its path but no address, since it has no public one. The
  // receiver is Caio, whoever sends.
  const sendPhoto = (sender: Student, path: string, once = false) =>
    sender.client.rpc('send_chat_message', {
      p_sender_id: sender.id,
      p_receiver_id: caio.id,
      p_content: null,
      p_type: 'image',
      p_media_url: once ? null : addressOf(path),
      p_media_path: path,
      p_view_once: once,
    });

  test('goes only into her own folder, under a name nobody guesses, and is no page', async () => {
    // Two wrong uploaders, a name without the random part, an odd ending, and two types that a
    // browser could run as a page: HTML and SVG.
    const refused = await Promise.all([
      upload(lia.client, pathOf(alice)),
      upload(visitor, pathOf(alice)),
      upload(alice.client, `${alice.id}/1.png`),
      upload(alice.client, pathOf(alice, 'p-g')),
      upload(alice.client, pathOf(alice, 'html'), 'text/html'),
      upload(alice.client, pathOf(alice, 'svg'), 'image/svg+xml'),
    ]);
    expect(refused.filter(({ error }) => !error)).toEqual([]);
  });

  test('goes with its deleted message', async () => {
    const path = pathOf(alice);
    await upload(alice.client, path);
    const { data: id } = await sendPhoto(alice, path);
    await alice.client.rpc('delete_chat_message', { p_msg_id: id, p_sender_id: alice.id });
    expect((await fetch(addressOf(path))).status).toBe(404);
    expect(await find(caio.client, id)).toMatchObject({ media_url: null, media_path: null });
  });

  test('that is to be seen once opens for each until she has seen it, and always for the teacher', async () => {
    const path = pathOf(alice);
    await upload(alice.client, path, 'image/png', 'chat-once');
    // Lia can't send a file that lies in Alice's folder, even though she names herself as the
    // sender.
    expect((await sendPhoto(lia, path, true)).error).not.toBeNull();
    const { data: id } = await sendPhoto(alice, path, true);
    // The order here is Alice, Caio, teacher, Lia, visitor, which differs from the order in the
    // first test.
    const opensFor = () =>
      Promise.all(
        [alice.client, caio.client, teacher, lia.client, visitor].map(
          async ({ storage }) => (await storage.from('chat-once').download(path)).error === null,
        ),
      );
    const view = ({ client }: Student, viewer: Student) =>
      client.rpc('mark_view_once', { p_msg_id: id, p_viewer_id: viewer.id });
    // None of these may use up Caio's one look: Alice and Lia speak for him, and Lia speaks for
    // herself about a message that isn't hers. He can still open the photo afterwards.
    await Promise.all([view(alice, caio), view(lia, caio), view(lia, lia)]);
    expect(await opensFor()).toEqual([true, true, true, false, false]);
    await view(caio, caio);
    expect(await opensFor()).toEqual([true, false, true, false, false]);
    expect((await fetch(addressOf(path, 'chat-once'))).status).toBe(404);
  });

  test('is gone when its time is over, and not before', async () => {
    const path = pathOf(alice);
    await upload(alice.client, path);
    const { data: id } = await sendPhoto(alice, path);
    // Neither removing the file directly nor running the cleanup early may take it away, so its
    // address still answers 200.
    await lia.client.storage.from('chat-media').remove([path]);
    await lia.client.rpc('cleanup_expired_media');
    expect((await fetch(addressOf(path))).status).toBe(200);
    // Postgres reads 'yesterday' as the previous midnight, so the time is over. The same cleanup
    // call by Lia then removes the file: the expiry decides, not the caller.
    await asOwner(`update chat_messages set media_expires_at = 'yesterday' where id = $1`, id);
    await lia.client.rpc('cleanup_expired_media');
    expect((await fetch(addressOf(path))).status).toBe(404);
    expect(await find(teacher, id)).toMatchObject({ media_url: null, media_path: null });
  });
});

describe('the guild’s room', () => {
  // Gives the id even when the insert was refused, so the caller must look the row up to learn
  // whether it was stored.
  const say = async (client: SupabaseClient, more: object = {}) => {
    const id = randomUUID();
    await client.from('chat_geral').insert({ id, content: 'Olá', ...more });
    return id;
  };
  const inRoom = (client: SupabaseClient, id: string) => find(client, id, 'chat_geral');

  test('the server signs a message and keeps it in its sender’s school', async () => {
    const lies = { sender_id: lia.id, sender_nome: 'Mestre', sender_tipo: 'admin' };
    const id = await say(alice.client, { ...lies, escola_slug: 'sorandel-2' });
    expect(await inRoom(caio.client, id)).toMatchObject({
      sender_id: alice.id,
      sender_nome: 'Alice Tinteiro da Silva',
      sender_tipo: 'aluno',
      escola_slug: 'padre-dornavel',
    });
    expect([await inRoom(lia.client, id), await inRoom(visitor, id)]).toEqual([null, null]);
    expect(await inRoom(teacher, await say(visitor, lies))).toBeNull();
    // The teacher's choice of school is kept and Lia can read the message, while the same field
    // sent by Alice was replaced with her own school.
    const taught = await say(teacher, { escola_slug: 'sorandel-2' });
    expect(await inRoom(lia.client, taught)).toMatchObject({ sender_tipo: 'admin' });
  });

  test('its sender or the teacher deletes for good; the purge spares the last week', async () => {
    const [id, old] = [await say(alice.client), await say(alice.client)];
    const mark = (client: SupabaseClient, deleted_at: string | null) =>
      client.from('chat_geral').update({ deleted_at }).eq('id', id);
    // Postgres turns the text 'now' into the current time. Caio is neither sender nor teacher, so
    // the mark must not stick.
    await mark(caio.client, 'now');
    expect((await inRoom(teacher, id)).deleted_at).toBeNull();
    await mark(teacher, 'now');
    // Once deleted, a message can't be brought back, not even by its sender.
    await mark(alice.client, null);
    expect((await inRoom(teacher, id)).deleted_at).not.toBeNull();
    expect((await inRoom(caio.client, id)).content).toBe('');

    // Eight days is just past the week that the purge spares; `id` was written moments ago and
    // stays.
    await asOwner(`update chat_geral set created_at = now() - interval '8 d' where id = $1`, old);
    // The filter matches both messages on purpose, so it is the database that limits what goes:
    // nothing for Alice, and only the old one for the teacher.
    const purge = (client: SupabaseClient) =>
      client.from('chat_geral').delete().lt('created_at', '2999-01-01');
    await purge(alice.client);
    expect(await inRoom(teacher, old)).not.toBeNull();
    await purge(teacher);
    expect([await inRoom(teacher, old), (await inRoom(teacher, id)).id]).toEqual([null, id]);
  });
});

test('each keeps only her own presence alive, never ahead of the clock', async () => {
  // Writes to Alice's row whoever calls, with a time far ahead. Her own call is accepted, but the
  // stored time must not be later than the present.
  const beat = (client: SupabaseClient) =>
    client.from('presence').upsert({ id: alice.id, last_seen: '2999-01-01' });
  expect((await beat(alice.client)).error).toBeNull();
  for (const client of [caio.client, visitor]) expect((await beat(client)).error).not.toBeNull();
  const { last_seen } = await find(caio.client, alice.id, 'presence');
  expect(Date.parse(last_seen)).toBeLessThanOrEqual(Date.now());
  expect(await find(visitor, alice.id, 'presence')).toBeNull();
});
