// Reads a conversation from its end: the newest messages, older ones as the reader goes up, and
// whatever has changed since the last read.
import type { ChatMessageRow } from '../../people/messages.ts';
import { readAllRows } from '../../platform/all-rows.ts';
import type { Tables } from '../../platform/supabase.ts';

const firstPage = 30;
const laterPages = 50;

/** A change may become visible a little later than its stamp says; milliseconds. */
const overlap = 5000;

export function openHistory(client: Tables, pair: string[]) {
  const messages = () =>
    client.from('chat_messages').select().in('sender_id', pair).in('receiver_id', pair);
  let knownUntil = 0;
  const noteChanges = (rows: ChatMessageRow[]) => {
    for (const row of rows) knownUntil = Math.max(knownUntil, Date.parse(row.changed_at));
    return rows;
  };

  const history = {
    begun: false,
    /** Time of the oldest message read, as long as there may be older ones. */
    horizon: undefined as string | undefined,

    /** Each read rejects when it fails. */
    async readOlder(): Promise<ChatMessageRow[]> {
      const size = history.begun ? laterPages : firstPage;
      const query = history.horizon ? messages().lte('created_at', history.horizon) : messages();
      const newest = query.order('created_at', { ascending: false }).limit(size);
      const rows: ChatMessageRow[] = (await newest.throwOnError()).data;
      history.horizon = rows[size - 1]?.created_at;
      if (!history.begun) noteChanges(rows);
      history.begun = true;
      return rows.reverse();
    },

    async readChanges(): Promise<ChatMessageRow[]> {
      const since = new Date(knownUntil - overlap).toISOString();
      const changes = () => messages().gte('changed_at', since).order('created_at').order('id');
      return noteChanges(await readAllRows<ChatMessageRow>(changes));
    },
  };
  return history;
}
