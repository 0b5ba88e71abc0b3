// Puts a notice on the phone, once for each kind and id.
import { asRecord, firstText } from '../unchecked.ts';
import { askShell } from '../shell.ts';
import { local } from '../store.ts';
import { cut, type Notice } from './notice.ts';
import { ensurePermissions } from './permissions.ts';

/**
 * Stored as a record from "kind:id" to the time at which the notice was shown.
 */
const seenKey = 'klv-native-notif-seen-events';
const remembered = 180;

/** The same notice often comes by two ways at once: as a push and as a change of its row. */
const underWay = new Set<string>();

/**
 * Starts between 1000 and 1,000,999 by the clock, so a reloaded page seldom reuses ids of notices
 * still on the phone. The wrap at two thousand million keeps ids within Android's signed 32-bit
 * range.
 */
let lastId = (Date.now() % 1_000_000) + 1000;
const nextId = () => (lastId = lastId >= 2_000_000_000 ? 1000 : lastId + 1);

const readSeen = () => asRecord(local.readJson(seenKey));

/**
 * Sorts by time and drops the oldest beyond 180. A notice that has fallen out this way could be
 * shown again.
 */
function remember(key: string): void {
  const newestFirst = Object.entries({ [key]: Date.now(), ...readSeen() }).sort(
    ([, a], [, b]) => Number(b) - Number(a),
  );
  local.writeJson(seenKey, Object.fromEntries(newestFirst.slice(0, remembered)));
}

export async function showNotice(notice: Notice): Promise<boolean> {
  const kind = notice.kind || 'generic';
  const eventId = firstText(notice.id, notice.tag, notice.title, notice.body, Date.now());
  const key = `${kind}:${eventId}`;
  // Nothing is awaited between this check and the add below, so two calls with one key can't both
  // pass.
  if (key in readSeen() || underWay.has(key)) return false;
  underWay.add(key);
  const shown = await schedule(notice, kind, eventId);
  // Only success is remembered, so a notice refused for want of permission can be tried again. It
  // is noted before the key leaves underWay, which leaves no gap for a twin.
  if (shown) remember(key);
  underWay.delete(key);
  return shown;
}

async function schedule(notice: Notice, kind: string, eventId: string): Promise<boolean> {
  // Asked anew for each notice, as the user may change the permission in the phone's settings at
  // any time.
  if ((await ensurePermissions({ skipPush: true })) !== 'granted') return false;
  const title = cut(firstText(notice.title, 'Arvelune'), 72);
  const body = cut(firstText(notice.body, 'Novo aviso recebido.'), 180);
  if (!title || !body) return false;
  const { targetUrl = '', downloadUrl = '', extra: payload = {}, actionTypeId } = notice;
  const notification = {
    id: nextId(),
    title,
    body,
    largeBody: cut(firstText(notice.largeBody, notice.summary, notice.body, body), 1000),
    channelId: notice.channelId || 'klv_updates',
    ...(actionTypeId && { actionTypeId }),
    schedule: { at: new Date(Date.now() + 120) },
    smallIcon: 'ic_stat_klv',
    largeIcon: 'ic_notif_klv_large',
    iconColor: '#c9a84c',
    extra: { kind, eventId, targetUrl, downloadUrl, payload },
  };
  return (
    (await askShell('LocalNotifications', 'schedule', { notifications: [notification] })) !== null
  );
}
