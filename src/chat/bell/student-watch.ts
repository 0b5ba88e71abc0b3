/*
 * Makes the bell's watch for a student out of one query for undeleted messages that the student
 * hasn't read. Counting, listing and clearing all run that query anew, and each run hands every
 * row to the invitation callback before game messages are dropped from the bell's share. New
 * messages other than games also raise a native notice when the page runs in the app shell.
 */
import type { HomeReader } from '../../frame/home.ts';
import { gameEventOf } from '../../people/game-events.ts';
import * as messages from '../../people/messages.ts';
import { nativeNotifications } from '../../platform/native-notifications.ts';
import { isNative } from '../../platform/shell.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import type { Unread } from './invitations.ts';
import { countBy, unreadColumns, type Watch } from './watch.ts';

/** `showInvitations` gets all that is unread; games are the card's, and never the bell's. */
export function studentWatch(
  client: SupabaseClient,
  { id, type }: HomeReader,
  showInvitations: (rows: Unread[]) => void,
): Watch {
  async function readUnread(): Promise<Unread[]> {
    const { data } = await client
      .from('chat_messages')
      .select(unreadColumns)
      .eq('receiver_id', id)
      .is('read_at', null)
      .is('deleted_at', null)
      .order('created_at', { ascending: false })
      .throwOnError();
    showInvitations(data);
    return data.filter((row) => !gameEventOf(row));
  }

  async function announce(row: Unread): Promise<void> {
    if (!isNative() || gameEventOf(row)) return;
    const people = await messages.findPeople(client, [row.sender_id]);
    await nativeNotifications.notifyChatMessage({
      id: row.id,
      senderName: people.get(row.sender_id)?.name ?? 'Aluno',
      body: messages.noticePreview(row),
      type: row.type,
      targetUrl: messages.chatAddress(row.sender_id),
    });
  }

  return {
    channel: `${type === 'aluno' ? 'notif-aluno' : 'notif-student'}-${id}`,
    texts: {
      title: 'MENSAGENS',
      empty: 'Nenhuma mensagem nova',
      error: 'Erro ao carregar mensagens',
    },
    live: {
      filter: `receiver_id=eq.${id}`,
      // An insert alone raises a notice, while the bell recounts whatever the kind of change.
      hear: (row, kind) => kind === 'INSERT' && void announce(row),
    },
    count: async () => (await readUnread()).length,
    async list() {
      // One entry per sender, relying on the query's newest-first order: rows from ana, bia and
      // ana give ana's latest with 2 and bia's with 1.
      const senders = countBy(await readUnread(), (row) => row.sender_id);
      const ids = senders.map(({ newest }) => newest.sender_id);
      const people = await messages.findPeople(client, ids);
      return senders.map(({ newest, count }) => ({
        address: messages.chatAddress(newest.sender_id),
        icon: '✉',
        name: people.get(newest.sender_id)?.name ?? 'Escudeiro',
        isTeacher: people.get(newest.sender_id)?.isTeacher,
        preview: messages.messagePreview(newest, 60, messages.mediaLabels.plain),
        time: newest.created_at,
        count,
      }));
    },
    async clear() {
      // The fresh read also covers messages that came after the list was drawn. Games are not
      // among the ids, so an invitation stays unread until the card settles it.
      const ids = (await readUnread()).map((row) => row.id);
      await messages.markMessagesRead(client, id, ids);
    },
  };
}
