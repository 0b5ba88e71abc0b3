// Who is here now. A visible page says so every minute; whoever falls silent turns offline.
import { getBackend, readAccount, studentToken, upsertWithKeepalive } from '../platform/backend.ts';
import { listenLive } from '../platform/live.ts';
import { hasAccountSession, readerOfDevice } from './reader.ts';

export interface PresenceRow {
  id: string;
  last_seen: string;
}

const beatPeriod = 60_000;

/** Seen less than `within` milliseconds ago: two beats, unless a page has a rule of its own. */
export function isOnline(lastSeen?: string | null, within = 2 * beatPeriod): boolean {
  return !!lastSeen && Date.now() - new Date(lastSeen).getTime() < within;
}

async function beat(): Promise<void> {
  if (!navigator.onLine) return;
  // Asking for an account renews its token.
  if (hasAccountSession()) await readAccount();
  else if (!studentToken()) return;
  const id = readerOfDevice();
  if (id) await upsertWithKeepalive('presence', { id, last_seen: new Date().toISOString() });
}

let timer: ReturnType<typeof setInterval> | undefined;

function followVisibility(): void {
  if (document.hidden) {
    clearInterval(timer);
    timer = undefined;
  } else if (timer === undefined) {
    const beatQuietly = () => void beat().catch(() => {});
    timer = setInterval(beatQuietly, beatPeriod);
    beatQuietly();
  }
}

/** Keeps the reader's row alive while this page is visible. A second call adds nothing. */
export function startHeartbeat(): void {
  document.addEventListener('visibilitychange', followVisibility);
  followVisibility();
}

interface PresenceWatch {
  channel: string;
  /** One person; everybody when left out. */
  id?: string;
  /** Gets all who are online, at first and whenever somebody comes or falls silent. */
  show(online: ReadonlySet<string>): void;
}

/** Follows who is online and gives the way to stop. */
export function watchPresence({ channel, id, show }: PresenceWatch): () => void {
  const lastSeen = new Map<string, string>();
  let shown: string | undefined;

  const review = () => {
    const online = [...lastSeen].filter(([, time]) => isOnline(time)).map(([person]) => person);
    if (shown === online.join()) return;
    shown = online.join();
    show(new Set(online));
  };
  const take = (rows: PresenceRow[]) => {
    for (const row of rows) lastSeen.set(row.id, row.last_seen);
    review();
  };
  const read = async () => {
    const query = (await getBackend())?.from('presence').select('id, last_seen');
    const answer = await (id
      ? query?.eq('id', id)
      : query?.order('last_seen', { ascending: false }));
    take(answer?.data ?? []);
  };

  const ageing = setInterval(review, 5000);
  const stopListening = listenLive<PresenceRow>({
    channel,
    tables: [{ table: 'presence', filter: id && `id=eq.${id}`, hear: (row) => take([row]) }],
    catchUp: read,
  });
  void read();
  return () => {
    clearInterval(ageing);
    stopListening();
  };
}
