/*
 * Tests the chat's rules without a server or a page: merging copies of messages, what replaces
 * spent media, allowed actions, day labels, drafts, bundled runs, the guild room's deletions and
 * game invitations. Most rows come from small builders with fixed times, and fake store or work
 * functions let a test decide which call fails.
 */
import { describe, expect, test, vi } from 'vitest';
import { GAME_ID, serialize, type GameEventEnvelope } from '../people/game-events.ts';
import type { ChatMessageRow } from '../people/messages.ts';
import { boardAddress, invitationOf, isExpired, isGenuine } from './bell/invitations.ts';
import { allowedActions, fileEnding, goneText, isGameSystemMessage } from './direct/rules.ts';
import { Transcript } from './direct/transcript.ts';
import { openDraft, type StoreText } from './draft.ts';
import { merge, missingFrom, readAtOnce, type GuildMessage } from './guild/messages.ts';
import { oneAtATime } from '../platform/one-at-a-time.ts';
import { conversationDay, formatNotifTime } from './times.ts';

const at = (second: number) => new Date(1_700_000_000_000 + second * 1000).toISOString();
const row = (more: Partial<ChatMessageRow> = {}) =>
  ({
    id: 'a',
    sender_id: 'ana',
    receiver_id: 'bia',
    type: 'text',
    content: 'Oi',
    viewed_by: [],
    created_at: at(0),
    changed_at: at(0),
    ...more,
  }) as ChatMessageRow;

test('of a message’s copies the newest holds, in whatever order they come', () => {
  const transcript = new Transcript();
  const edited = row({ content: 'Olá', changed_at: at(5) });
  expect(transcript.merge([edited, row({ id: 'b', created_at: at(-1) })])).toHaveLength(2);
  // The unedited copy is older by changed_at, so it changes nothing and the edit holds.
  expect(transcript.merge([row()])).toEqual([]);
  // A sent message whose id is already there must not replace the stored copy. Under a new id, as
  // with c, it stands in until the stored one comes.
  transcript.addSent({ id: 'a', sender_id: 'ana', receiver_id: 'bia', type: 'text' });
  transcript.addSent({ id: 'c', sender_id: 'ana', receiver_id: 'bia', type: 'text' });
  transcript.merge([row({ id: 'c', content: 'Guardada', created_at: at(1) })]);
  expect(transcript.since().map(({ content }) => content)).toEqual(['Oi', 'Olá', 'Guardada']);
});

const photo = {
  type: 'image',
  media_path: 'x',
  view_once: true,
  viewed_by: ['bia'] as string[],
} as const;
// A deletion wins over expiry and over a view. Expiry applies to a teacher too, while the viewed
// notice is for a viewer who is no teacher, and a viewed audio shows none.
test.each([
  [photo, 'bia', false, '👁 Visualizado'],
  [photo, 'ana', false, null],
  [photo, 'bia', true, null],
  [{ ...photo, media_expires_at: at(0) }, 'bia', true, '🕐 Foto expirada'],
  [{ ...photo, media_expires_at: at(0), deleted_at: at(1) }, 'bia', false, '🚫 Mensagem apagada'],
  [{ ...photo, type: 'audio' as const }, 'bia', false, null],
])('what stands in the place of media: %#', (more, id, isTeacher, text) => {
  expect(goneText(row(more), { id, isTeacher })).toBe(text);
});

test('only her own standing text can be edited', () => {
  const offered = (message: ChatMessageRow, id: string) =>
    Object.entries(allowedActions(message, id)).flatMap(([name, may]) => (may ? name : []));
  expect(offered(row(), 'ana')).toEqual(['copy', 'edit', 'remove']);
  expect(offered(row(), 'bia')).toEqual(['copy']);
  expect(offered(row(photo), 'ana')).toEqual(['remove']);
  expect(offered(row({ deleted_at: at(1) }), 'ana')).toEqual([]);
});

test('games stay out of the conversation, and endings are letters and digits', () => {
  // The prefix followed by broken JSON still counts as a game, so a damaged event stays out of the
  // conversation, but valid JSON of another scope doesn't count.
  const contents = ['KLV_GAME::{"scope":"game"}', 'KLV_GAME::{', 'KLV_GAME::{"scope":"x"}', null];
  expect(contents.map((content) => isGameSystemMessage({ content }))).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // The ending is what follows the last dot, stripped to letters and digits: a./../x?y leaves /x?y
  // and so xy. A name without a dot gives itself, and an empty ending becomes bin.
  expect(['a.b.JPG', 'foto', 'a.', 'a./../x?y'].map(fileEnding)).toEqual([
    'JPG',
    'foto',
    'bin',
    'xy',
  ]);
});

test('a conversation counts days of the calendar, the bell periods of 24 hours', () => {
  // Ten past midnight tells the two apart: 23:50 is yesterday by the calendar but 20 minutes ago
  // for the bell, and 23:10 two dates back is 25 hours ago, so the bell still says "ontem".
  const now = new Date(2026, 2, 5, 0, 10);
  const labels = [
    '2026-03-05T00:01',
    '2026-03-04T23:50',
    '2026-03-03T23:10',
    '2026-03-02T23:10',
  ].map((time) => [conversationDay(time, now), formatNotifTime(time, now)]);
  expect(labels).toEqual([
    ['HOJE', '00:01'],
    ['ONTEM', '23:50'],
    ['03 DE MARÇO', 'ontem'],
    ['02 DE MARÇO', '02/03'],
  ]);
});

describe('a draft', () => {
  function draft(...answers: boolean[]) {
    const field = Object.assign(new EventTarget(), { value: '' });
    // Each call takes the next of the given answers, and true once they run out.
    const store = vi.fn<StoreText>(async () => answers.shift() ?? true);
    const sendDraft = openDraft(field, store);
    function send(text: string) {
      field.value = text;
      field.dispatchEvent(new Event('input'));
      return sendDraft();
    }
    const sent = () => store.mock.calls.map(([text]) => text);
    const ids = () => new Set(store.mock.calls.map(([, id]) => id)).size;
    return { field, send, sendDraft, sent, ids };
  }

  test('sends each text as a message of its own, however slow the network', async () => {
    const { send, sent, field } = draft();
    await Promise.all([send('kkk'), send(' vc vem? ')]);
    expect([sent(), field.value]).toEqual([['kkk', 'vc vem?'], '']);
  });

  test('gives back what was not stored, before what was typed meanwhile', async () => {
    // Dois waits for Um, so when Um fails, Dois is not stored either, and both return in order
    // before what stands in the field.
    const { send, sent, field } = draft(false);
    const sending = [send('Um'), send('Dois')];
    field.value = 'Três';
    expect(await Promise.all(sending)).toEqual([false, false]);
    expect([sent(), field.value]).toEqual([['Um'], 'Um\nDois\nTrês']);
  });

  test('tries a text that came back under its id; the same words typed anew are a new message', async () => {
    // The answers fall to sim refused, its retry under the same id, sim typed again and refused,
    // and sim typed once more. Typing makes a new message, so the count of ids goes from 1 to 3.
    const { send, sendDraft, ids } = draft(false, true, false, true);
    await send('sim');
    await sendDraft();
    expect(ids()).toBe(1);
    await send('sim');
    await send('sim');
    expect(ids()).toBe(3);
  });
});

test('a burst of wishes costs one more run, also after a failure', async () => {
  let fail = () => {};
  const work = vi.fn(async () => {});
  work.mockImplementationOnce(() => new Promise((_, reject) => (fail = reject)));
  const run = oneAtATime(work);
  void run();
  // Only once work has started does fail hold the real reject; called sooner it would do nothing.
  await vi.waitFor(() => expect(work).toHaveBeenCalled());
  const burst = Promise.all([run(), run(), run()]);
  fail();
  await burst;
  expect(work).toHaveBeenCalledTimes(2);
});

test('the room learns of deletions that it missed, and revives nothing', () => {
  const said = (second: number) => ({ id: `${second}`, created_at: at(second) }) as GuildMessage;
  // A full read reaches back only to its oldest message, here in even seconds from 200 down. The
  // absent 199 lies within that span, so it was deleted, while 1 is older and may just not have
  // been read. The short read below has no such limit, so there 1 is gone.
  const full = Array.from({ length: readAtOnce }, (_, place) => said(200 - 2 * place));
  expect(missingFrom(full, [said(1), said(199), said(200)])).toEqual([said(199)]);
  expect(missingFrom([said(2)], [said(1), said(2)])).toEqual([said(1)]);
  const gone = { ...said(1), deleted_at: at(3) };
  // A live copy can't undo the deletion of 1, and 2, which arrives already deleted, isn't added.
  expect(merge([gone], [said(1), { ...said(2), deleted_at: at(3) }])).toEqual([gone]);
});

test('an invitation or its answer lives for two minutes from its sending, and has its players', () => {
  const players = { game: GAME_ID, matchId: 'm', inviterId: 'ana', inviteeId: 'bia' };
  const of = (event: GameEventEnvelope, more = {}) =>
    invitationOf(row({ content: serialize({ ...players, ...event }), ...more }))!;
  for (const kind of ['invite', 'accept', 'decline'] as const) {
    // The far expiresAt is the sender's own claim and must not count; the row's created_at
    // decides.
    const sent = of({ kind, expiresAt: '2100-01-01' }, { created_at: at(0) });
    const expired = [119, 120].map((second) => isExpired(sent, Date.parse(at(second))));
    expect(expired).toEqual([false, true]);
  }
  expect(of({ kind: 'move' })).toBeNull();

  const accept = of({ kind: 'accept' }, { sender_id: 'bia', receiver_id: 'ana' });
  const invitations = [of({ kind: 'invite' }), accept, of({ kind: 'invite', inviterId: 'eva' })];
  expect(invitations.map(isGenuine)).toEqual([true, true, false]);
  // Here ana opens bia's acceptance: the opponent is the message's sender, and with no side given
  // the inviter plays X.
  expect(boardAddress(accept)).toContain('?mode=online&match=m&opponent=bia&side=X&invite=a');
});
