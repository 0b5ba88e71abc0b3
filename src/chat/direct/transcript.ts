// What a page knows of a conversation. Copies of a message come from reads, from the socket and
// from the page's own sending, in any order: the newest copy holds.
import type { ChatMessageRow } from '../../people/messages.ts';
import { isGameSystemMessage } from './rules.ts';

export type SentMessage = Pick<ChatMessageRow, 'id' | 'sender_id' | 'receiver_id' | 'type'> &
  Partial<ChatMessageRow>;

export class Transcript {
  private rows = new Map<string, ChatMessageRow>();

  /** Takes the copies in, and gives those of messages that it didn't know. */
  merge(copies: ChatMessageRow[]): ChatMessageRow[] {
    const unknown: ChatMessageRow[] = [];
    for (const copy of copies) {
      if (isGameSystemMessage(copy)) continue;
      const known = this.rows.get(copy.id);
      if (!known) unknown.push(copy);
      if (!known || Date.parse(copy.changed_at) > Date.parse(known.changed_at)) {
        this.rows.set(copy.id, copy);
      }
    }
    return unknown;
  }

  /** A message that the school has just stored stands last, until any copy from there replaces it. */
  addSent(sent: SentMessage): void {
    const last = Date.parse(this.since().pop()?.created_at ?? '') || 0;
    this.merge([
      {
        content: null,
        media_url: null,
        media_path: null,
        view_once: false,
        viewed_by: [],
        media_expires_at: null,
        read_at: null,
        edited_at: null,
        deleted_at: null,
        created_at: new Date(Math.max(Date.now(), last)).toISOString(),
        changed_at: new Date(0).toISOString(),
        ...sent,
      },
    ]);
  }

  /** A change that the school has just accepted. */
  amend(id: string, change: Partial<ChatMessageRow>): void {
    const known = this.rows.get(id);
    if (known) this.rows.set(id, { ...known, ...change });
  }

  /** Oldest first; without a time, all. */
  since(time?: string): ChatMessageRow[] {
    const from = time ? Date.parse(time) : 0;
    return [...this.rows.values()]
      .map((row) => ({ row, at: Date.parse(row.created_at) }))
      .filter(({ at }) => at >= from)
      .sort((one, other) => one.at - other.at)
      .map(({ row }) => row);
  }
}
