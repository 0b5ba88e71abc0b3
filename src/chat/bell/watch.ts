// What the bell watches over: a student's unread messages, or for the teacher the conversations
// between others. Every read rejects when it fails.
import { groupBy } from '../../platform/lists.ts';
import type { LiveTable } from '../../platform/live.ts';
import type { Unread } from './invitations.ts';

export interface BellItem {
  address: string;
  icon: string;
  name: string;
  isTeacher?: boolean;
  preview: string;
  time: string;
  count?: number;
}

export interface Watch {
  channel: string;
  texts: { title: string; heading?: string; empty: string; error: string };
  /** What changes the count, and what else a new message brings about. */
  live: Partial<LiveTable<Unread>>;
  count(): Promise<number>;
  list(): Promise<BellItem[]>;
  clear(): Promise<unknown>;
  /** To have seen the list is to have read it. */
  clearsOnSight?: boolean;
}

export const unreadColumns = 'id, sender_id, receiver_id, content, type, created_at';

/** Of rows that come newest first: each group's newest and how many it has. */
export const countBy = (rows: Unread[], keyOf: (row: Unread) => string) =>
  groupBy(rows, keyOf).map(([, group]) => ({ newest: group[0]!, count: group.length }));
