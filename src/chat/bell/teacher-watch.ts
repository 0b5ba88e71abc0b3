/*
 * Makes the bell's watch for the teacher, over messages that the teacher neither sent nor
 * received. No message is marked read here: the count is of those newer than the profile's
 * notif_seen_at, and clearing moves that time forward. The list doesn't depend on it and shows
 * recent conversations, seen or not.
 */
import { gameEventOf, gameLabel } from '../../people/game-events.ts';
import { chatAddress, findPeople, messagePreview } from '../../people/messages.ts';
import type { SupabaseClient } from '../../platform/supabase.ts';
import { wordsOf } from '../../school/wording.ts';
import { countBy, unreadColumns, type Watch } from './watch.ts';

export function teacherWatch(client: SupabaseClient, id: string): Watch {
  // With the count options the answer is a bare total without rows, as count needs; without them
  // it brings the rows for the list.
  const betweenOthers = (counted?: { count: 'exact'; head: true }) =>
    client
      .from('chat_messages')
      .select(unreadColumns, counted)
      .neq('sender_id', id)
      .neq('receiver_id', id)
      .is('deleted_at', null)
      .throwOnError();

  return {
    channel: 'notif-admin',
    texts: {
      title: '⚔ VIGILANCIA ⚔',
      heading: 'CONVERSAS RECENTES',
      empty: 'Nenhuma conversa entre escudeiros',
      error: 'Erro ao carregar vigilancia',
    },
    live: { event: 'INSERT' },
    clearsOnSight: true,
    async count() {
      const profile = client.from('profiles').select('notif_seen_at').eq('id', id);
      const seen = (await profile.single().throwOnError()).data.notif_seen_at;
      const all = betweenOthers({ count: 'exact', head: true });
      // Without a seen time there is nothing to compare with, so all messages between others
      // count.
      return (await (seen ? all.gt('created_at', seen) : all)).count ?? 0;
    },
    async list() {
      const { data } = await betweenOthers().order('created_at', { ascending: false }).limit(50);
      // Sorting the two ids puts both directions in one conversation: ana to bia and bia to ana
      // share the key "ana,bia".
      const pairs = countBy(data, (row) => [row.sender_id, row.receiver_id].sort().join());
      // At most 20 conversations, and fewer when a few busy ones fill the 50 messages read.
      const newest = pairs.slice(0, 20).map((pair) => pair.newest);
      const ids = newest.flatMap((row) => [row.sender_id, row.receiver_id]);
      const people = await findPeople(client, ids);
      const firstName = (person: string) => wordsOf(people.get(person)?.name)[0] ?? 'Escudeiro';
      return newest.map((row) => ({
        address: chatAddress(row.sender_id, row.receiver_id),
        icon: '⚔',
        name: `${firstName(row.sender_id)} ↔ ${firstName(row.receiver_id)}`,
        preview: gameEventOf(row) ? gameLabel : messagePreview(row, 55),
        time: row.created_at,
      }));
    },
    // "now" is the server's own time, which the messages are stamped by too.
    clear: async () => client.from('profiles').update({ notif_seen_at: 'now' }).eq('id', id),
  };
}
