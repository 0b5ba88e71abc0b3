// Row changes over a web socket. A change reaches a listener only when her own rights show her the
// row; of a removed row she learns the key alone, as from a hosted project.
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type WebSocket } from 'ws';
import type { Database } from './database.ts';
import { quote, type Catalogue } from './rest/catalogue.ts';
import { readToken, type Claims } from './tokens.ts';
import { sampleKey } from '../src/platform/sample-key.ts';

interface Binding {
  id: number;
  event: string;
  schema?: string;
  table?: string;
  filter?: string;
}

interface Channel {
  socket: WebSocket;
  topic: string;
  claims: Claims;
  bindings: Binding[];
}

interface Change {
  table_schema: string;
  table_name: string;
  kind: 'INSERT' | 'UPDATE' | 'DELETE';
  at: Date;
  record: Record<string, unknown> | null;
  old_record: Record<string, unknown> | null;
}

type Message = [
  joinRef: string | null,
  ref: string | null,
  topic: string,
  event: string,
  payload: unknown,
];

interface JoinPayload {
  access_token?: string;
  config?: { postgres_changes?: Omit<Binding, 'id'>[] };
}

export async function openRealtime(db: Database, catalogue: Catalogue) {
  const sockets = new WebSocketServer({ noServer: true });
  const channels = new Set<Channel>();
  let bindingCount = 0;

  const send = (socket: WebSocket, ...message: Message) => socket.send(JSON.stringify(message));

  sockets.on('connection', (socket: WebSocket) => {
    const joined = new Map<string, Channel>();
    const leave = (topic: string) => {
      const channel = joined.get(topic);
      if (channel) channels.delete(channel);
      joined.delete(topic);
    };
    socket.on('close', () => [...joined.keys()].forEach(leave));
    socket.on('message', (data) => {
      const [joinRef, ref, topic, event, payload] = JSON.parse(String(data)) as Message;
      const reply = (status: 'ok' | 'error', response: object = {}) =>
        send(socket, joinRef, ref, topic, 'phx_reply', { status, response });

      if (event === 'phx_join') {
        const { access_token, config } = payload as JoinPayload;
        const bindings = (config?.postgres_changes ?? []).map((binding) => ({
          ...binding,
          id: ++bindingCount,
        }));
        try {
          const claims = readToken(access_token ?? sampleKey, db.secret);
          leave(topic);
          joined.set(topic, { socket, topic, claims, bindings });
          channels.add(joined.get(topic)!);
          reply('ok', { postgres_changes: bindings });
        } catch (error) {
          reply('error', { reason: (error as Error).message });
        }
      } else if (event === 'access_token') {
        const channel = joined.get(topic);
        try {
          const { access_token } = payload as { access_token: string };
          if (channel) channel.claims = readToken(access_token, db.secret);
        } catch {
          leave(topic);
          send(socket, joinRef, null, topic, 'phx_close', {});
        }
      } else {
        if (event === 'phx_leave') leave(topic);
        reply('ok');
      }
    });
  });

  /** Whether this person's own select finds the row (of a removed one: may read the table). */
  async function mayRead(claims: Claims, change: Change): Promise<boolean> {
    if (claims.exp && claims.exp * 1000 < Date.now()) return false;
    const { name, key } = catalogue.table(change.table_name);
    const row = key.map((column, place) => `${quote(column)}::text = $${place + 1}`).join(' and ');
    const values = key.map((column) => String(change.record?.[column]));
    return db
      .as(claims, async (tx) => {
        if (change.kind === 'DELETE') {
          await tx.query(`select from public.${quote(name)} limit 0`);
          return true;
        }
        const found = await tx.query(`select from public.${quote(name)} where ${row}`, values);
        return found.rows.length > 0;
      })
      .catch(() => false);
  }

  async function deliver(change: Change): Promise<void> {
    const { key } = catalogue.table(change.table_name);
    const keyOf = (record: Change['record']) =>
      record && Object.fromEntries(key.map((column) => [column, record[column]]));
    for (const { socket, topic, claims, bindings } of [...channels]) {
      const ids = bindings.filter((binding) => concerns(binding, change)).map(({ id }) => id);
      if (ids.length === 0 || !(await mayRead(claims, change))) continue;
      send(socket, null, null, topic, 'postgres_changes', {
        ids,
        data: {
          schema: change.table_schema,
          table: change.table_name,
          type: change.kind,
          commit_timestamp: change.at,
          columns: [],
          record: change.record,
          old_record: keyOf(change.old_record),
          errors: null,
        },
      });
    }
  }

  let delivering = Promise.resolve();
  const stopListening = await db.asOwner.listen('row_changes', () => {
    delivering = delivering.then(async () => {
      const { rows } = await db.asOwner.query<Change>(
        `with gone as (delete from local_server.changes returning *) select * from gone order by id`,
      );
      for (const change of rows) await deliver(change);
    });
  });

  return {
    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
      const { searchParams } = new URL(request.url ?? '/', 'http://server');
      if (searchParams.get('apikey') !== sampleKey) {
        socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
        return;
      }
      sockets.handleUpgrade(request, socket, head, (open) => sockets.emit('connection', open));
    },
    async close(): Promise<void> {
      for (const socket of sockets.clients) socket.terminate();
      await stopListening();
      await delivering;
    },
  };
}

function concerns(binding: Binding, change: Change): boolean {
  if (binding.event !== '*' && binding.event !== change.kind) return false;
  if (binding.schema !== change.table_schema) return false;
  if (binding.table && binding.table !== '*' && binding.table !== change.table_name) return false;
  // Removed rows can't be filtered: only their key is known.
  if (!binding.filter || change.kind === 'DELETE') return true;
  const [, column = '', value] = /^(\w+)=eq\.(.*)$/s.exec(binding.filter) ?? [];
  return value !== undefined && String(change.record?.[column]) === value;
}
