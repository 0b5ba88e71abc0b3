// The web socket of the published client: channels are joined and left, and hear row changes.
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type WebSocket } from 'ws';
import { sampleKey } from '../src/platform/sample-key.ts';
import type { Database } from './database.ts';
import type { Catalogue } from './rest/catalogue.ts';
import { watchRowChanges, type Listener, type Wish } from './row-changes.ts';
import { readToken } from './tokens.ts';

/**
 * The cast to this type checks nothing. JSON that is no list makes the destructuring in `answer`
 * throw, which closes the socket.
 */
type Message = [
  joinRef: string | null,
  ref: string | null,
  topic: string,
  event: string,
  payload: {
    access_token?: string;
    config?: { postgres_changes?: Omit<Wish, 'id'>[] };
  },
];

/** What one person may ask for: each wish costs a query whenever a row changes. */
const most = { bytes: 64 * 1024, channels: 100, wishes: 20 };

/**
 * One watcher serves all sockets. Its `listeners` set spans every connection, while the `channels`
 * map in `serve` belongs to one socket; a channel that hears changes is in both, and the two must
 * be kept in step.
 */
export async function openRealtime(db: Database, catalogue: Catalogue) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: most.bytes });
  const changes = await watchRowChanges(db, catalogue);
  // Counts on across all sockets, so no two wishes share an id while the server runs.
  let wishCount = 0;

  function serve(socket: WebSocket): void {
    const channels = new Map<string, Listener>();
    // Harmless for a topic that was never joined: both deletes then find nothing.
    const leave = (topic: string) => {
      changes.listeners.delete(channels.get(topic)!);
      channels.delete(topic);
    };
    /** False when its person has too many. A visitor may read nothing that changes, and hears nothing. */
    const follow = (channel: Listener): boolean => {
      // Taken out before counting, so that a channel renewing its token doesn't count itself. A
      // person with 100 channels has 99 others and gets this one back; a new one meets 100 and is
      // refused.
      changes.listeners.delete(channel);
      const { sub } = channel.claims;
      if (!sub) return true;
      const hers = [...changes.listeners].filter(({ claims }) => claims.sub === sub);
      return hers.length < most.channels && Boolean(changes.listeners.add(channel));
    };
    const send = (...message: unknown[]) => socket.send(JSON.stringify(message));

    const answer = ([joinRef, ref, topic, event, payload]: Message) => {
      const reply = (status: string, response: object) =>
        send(joinRef, ref, topic, 'phx_reply', { status, response });
      // A function, so that a token is read only for the events that need one. When it throws, the
      // message handler closes the socket.
      const claims = () => readToken(payload.access_token ?? sampleKey, db.secret);
      const channel = channels.get(topic);

      if (event === 'phx_join') {
        // Joining a topic again replaces the earlier channel. Without this its listener would stay
        // in the set with nothing left to remove it by.
        leave(topic);
        const asked = payload.config?.postgres_changes ?? [];
        const wishes = asked.map((wish) => ({ ...wish, id: ++wishCount }));
        const hear: Listener['hear'] = (message) =>
          send(null, null, topic, 'postgres_changes', message);
        const joined = { claims: claims(), wishes, hear };
        // `follow` comes last because it adds the listener; a join refused by the other two limits
        // leaves nothing behind. The limit on `channels.size` also holds for visitors, whom
        // `follow` doesn't count.
        if (channels.size >= most.channels || asked.length > most.wishes || !follow(joined)) {
          return reply('error', { reason: 'Too many channels or bindings' });
        }
        channels.set(topic, joined);
        reply('ok', { postgres_changes: wishes });
      } else if (event === 'access_token') {
        // The object is changed in place, so the shared set and this socket's map both see the new
        // claims. The new person may already have too many channels, and then this one is dropped.
        if (channel) channel.claims = claims();
        if (channel && !follow(channel)) leave(topic);
      } else {
        if (event === 'phx_leave') leave(topic);
        reply('ok', {});
      }
    };

    socket.on('error', () => socket.terminate());
    // Listeners would otherwise outlive the socket and go on counting against their person.
    socket.on('close', () => [...channels.keys()].forEach(leave));
    socket.on('message', (data) => {
      try {
        answer(JSON.parse(String(data)) as Message);
      } catch {
        // A message that can't be read, or a token that is not in force: the client may come again.
        socket.close();
      }
    });
  }

  return {
    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
      socket.on('error', () => socket.destroy());
      // An address that can't be parsed gives null and so no key, which ends in the 401 below.
      if (URL.parse(request.url ?? '', 'http://server')?.searchParams.get('apikey') === sampleKey) {
        sockets.handleUpgrade(request, socket, head, serve);
      } else {
        socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n', () => socket.destroy());
      }
    },
    async close(): Promise<void> {
      for (const socket of sockets.clients) socket.terminate();
      await changes.close();
    },
  };
}
