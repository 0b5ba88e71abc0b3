// Keeps the open conversation true: what was stored before, what arrives, what a lost network hid.
import { part } from '../../frame/parts.ts';
import { chatAddress, noticePreview, type ChatMessageRow } from '../../people/messages.ts';
import { listenLive } from '../../platform/live.ts';
import { nativeNotifications } from '../../platform/native-notifications.ts';
import { oneAtATime } from '../../platform/one-at-a-time.ts';
import { openHistory } from './history.ts';
import type { Talk } from './talk.ts';
import { openThread } from './thread.ts';
import type { SentMessage } from './transcript.ts';

/** Older messages are fetched when the reader comes this near to the first one; pixels. */
const lookAhead = 1200;

export interface Conversation {
  showSent(message: SentMessage): void;
  showChange(id: string, change: Partial<ChatMessageRow>): void;
}

/** Reads and listens at once; nothing is shown or marked before the partner is `known`. */
export function followConversation(talk: Talk, known: Promise<void>): Conversation {
  const { client, reader, partnerId, peerId, transcript } = talk;
  const area = part('messages');
  // The two whose messages make up the conversation: partner and reader, or the two students when
  // a teacher reads along.
  const pair = [partnerId, peerId ?? reader.id];
  const history = openHistory(client, pair);
  const fresh = new Set<string>();
  let failed = false;

  const drawThread = openThread(talk, draw);
  function draw(): void {
    // Before the first read has ended, an empty list would look like an empty conversation. After
    // a failed one the drawing goes ahead, to show the error.
    if (!history.begun && !failed) return;
    drawThread({ rows: transcript.since(history.horizon), fresh, failed });
  }

  // The area is laid out from its end, so its end lies at 0.
  const scrollToEnd = () => area.scrollTo({ top: 0, behavior: 'smooth' });
  // scrollTop is 0 at the end and falls below zero on the way up. Height 5000, view 800 and
  // scrollTop -3200 leave 1000 pixels above, which is under 1200, so more is read. Without a
  // horizon there is nothing older.
  const wantsOlder = () =>
    history.horizon && area.scrollHeight - area.clientHeight + area.scrollTop < lookAhead;

  const showOlder = oneAtATime(async () => {
    // Each page is drawn before the distance is measured again. A conversation shorter than the
    // view goes on reading until it fills up or the horizon is gone.
    while (wantsOlder()) {
      transcript.merge(await history.readOlder());
      draw();
    }
  });

  const markRead = oneAtATime(async () => {
    if (peerId) return;
    await client.rpc('mark_chat_read', { p_sender_id: partnerId, p_receiver_id: reader.id });
  });

  function announce(row: ChatMessageRow): void {
    if (peerId || row.sender_id !== partnerId || (!document.hidden && document.hasFocus())) return;
    void nativeNotifications.notifyChatMessage({
      id: row.id,
      senderName: talk.names.get(partnerId),
      body: noticePreview(row),
      type: row.type,
      targetUrl: chatAddress(partnerId),
    });
  }

  function take(copies: ChatMessageRow[]): void {
    // News of a message beyond the horizon is kept, but is no arrival.
    const from = Date.parse(history.horizon ?? '') || 0;
    // With the horizon at 10:00, a change to a message of 9:00 is merged, but neither announced
    // nor scrolled to. Without a horizon `from` is 0 and no row is held back.
    const arrivals = transcript.merge(copies).filter((row) => Date.parse(row.created_at) >= from);
    for (const row of arrivals) {
      // Has to come before draw(): the thread builds a line anew for a changed row, not for a
      // changed `fresh`.
      fresh.add(row.id);
      announce(row);
    }
    draw();
    if (arrivals.length > 0) scrollToEnd();
    if (arrivals.some((row) => row.sender_id === partnerId)) void markRead();
  }

  async function readFirst(): Promise<void> {
    // A failed read becomes null, to tell it from an empty conversation. Waiting for `known` too
    // means that the names are there when the first lines are drawn.
    const [rows] = await Promise.all([history.readOlder().catch(() => null), known]);
    failed = rows === null;
    transcript.merge(rows ?? []);
    draw();
  }

  const catchUp = oneAtATime(async () => {
    // `begun` stays false after a failed first read, so the next call tries the first page again
    // instead of asking for changes.
    if (history.begun) take(await history.readChanges());
    else await readFirst();
    if (!failed) void markRead();
    void showOlder();
  });

  listenLive<ChatMessageRow>({
    channel: `${peerId ? 'monitor' : 'chat'}-${[...pair].sort().join('-')}`,
    tables: pair.map((id) => ({
      table: 'chat_messages',
      filter: `sender_id=eq.${id}`,
      // The filter names only the sender, so rows to people outside the pair are dropped here.
      // Early rows wait for `known`.
      hear: (row) => pair.includes(row.receiver_id) && void known.then(() => take([row])),
    })),
    catchUp,
  });
  void catchUp().then(() => client.rpc('cleanup_expired_media'));
  area.addEventListener('scroll', () => wantsOlder() && showOlder(), { passive: true });

  return {
    showSent(message) {
      // The sent message is shown at once, without waiting for its live copy.
      fresh.add(message.id);
      transcript.addSent(message);
      draw();
      scrollToEnd();
    },
    showChange(id, change) {
      transcript.amend(id, change);
      draw();
    },
  };
}
