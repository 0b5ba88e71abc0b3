// The door to rows that change while a page is open. All listeners share the client's one socket,
// which comes back by itself. Nothing is heard while it is away, so each listener says how to fetch
// what it missed.
import type { RealtimeChannel } from '@supabase/supabase-js';
import { getBackend } from './backend.ts';
import { backendConfigured } from './settings.ts';
import type { SupabaseClient, WritableTable } from './supabase.ts';

export type ChangeKind = 'INSERT' | 'UPDATE' | 'DELETE';

export interface LiveTable<Row> {
  table: WritableTable;
  /** Every kind of change when left out. */
  event?: ChangeKind;
  /** "column=eq.value" */
  filter?: string;
  /** Of a removed row only the key is told. */
  hear(row: Row, kind: ChangeKind): void;
}

export interface LiveListener<Row> {
  /** Its name; a page listens under each name once at a time. */
  channel: string;
  tables: LiveTable<Row>[];
  /**
   * Runs whenever changes may have gone unheard: once listening has begun, after each return of the
   * socket or the network, and when the page is shown again. Merge what it fetches by id.
   */
  catchUp?: () => unknown;
}

/** Wait before a channel that could not be opened, or that the server closed, is tried again. */
const retryAfter = 5000;

/** Starts listening and gives the way to stop. */
export function listenLive<Row>(listener: LiveListener<Row>): () => void {
  if (!backendConfigured()) return () => {};
  let client: SupabaseClient | null = null;
  let channel: RealtimeChannel | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let stopped = false;

  const catchUp = () => stopped || listener.catchUp?.();
  const tryLater = () => {
    clearTimeout(retry);
    if (!stopped) retry = setTimeout(join, retryAfter);
  };

  async function join(): Promise<void> {
    client = await getBackend();
    // A channel joined before the token is known would listen as nobody.
    await client?.realtime.setAuth();
    if (stopped) return;
    if (!client) return tryLater();
    channel = client.channel(listener.channel);
    for (const { table, event = '*', filter, hear } of listener.tables) {
      const wish = { event: event as '*', schema: 'public', table, ...(filter && { filter }) };
      channel.on('postgres_changes', wish, ({ eventType, new: row, old }) => {
        if (!stopped) hear((eventType === 'DELETE' ? old : row) as Row, eventType);
      });
    }
    channel.subscribe((status) => {
      if (status === 'SUBSCRIBED') catchUp();
      if (status === 'CLOSED') tryLater();
    });
  }

  const wake = () => {
    if (document.hidden) return;
    // The socket's own next attempt may be ten seconds away.
    if (channel) client?.realtime.connect();
    catchUp();
  };
  window.addEventListener('online', wake);
  document.addEventListener('visibilitychange', wake);
  void join();

  return () => {
    stopped = true;
    clearTimeout(retry);
    window.removeEventListener('online', wake);
    document.removeEventListener('visibilitychange', wake);
    if (channel) void client?.removeChannel(channel);
  };
}
