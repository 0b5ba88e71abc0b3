// The worker's memory between its runs: one record, changed one change at a time.
import { asRecord } from '../../platform/unchecked.ts';
import { CONTENT_STATE_CACHE, CONTENT_STATE_URL } from '../protocol.ts';
import type { ContentStateRecord } from './plan.ts';
import { newQueue } from './turns.ts';

const inTurn = newQueue();

/** Empty when there is none or it can't be read. */
export async function readRemoteContentState(): Promise<ContentStateRecord> {
  try {
    const stored = await caches.match(CONTENT_STATE_URL, { cacheName: CONTENT_STATE_CACHE });
    return asRecord(await stored?.json());
  } catch {
    return {};
  }
}

/** Lays the fields that `change` gives over the stored ones. */
export const changeState = (change: (stored: ContentStateRecord) => ContentStateRecord) =>
  inTurn(async () => {
    const stored = await readRemoteContentState();
    const record = { savedAt: new Date().toISOString(), ...stored, ...change(stored) };
    const headers = { 'Content-Type': 'application/json' };
    const cache = await caches.open(CONTENT_STATE_CACHE);
    await cache.put(CONTENT_STATE_URL, new Response(JSON.stringify(record), { headers }));
  });
