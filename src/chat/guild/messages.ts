// The guild room's list of messages, as reads and arrivals keep it.
import type { Row } from '../../platform/supabase.ts';
import { byCreation } from '../times.ts';

export type GuildMessage = Row<'chat_geral'>;

export const readAtOnce = 80;

/** Each message once, oldest first. A late copy brings no deleted message back. */
export function merge(known: GuildMessage[], copies: GuildMessage[]): GuildMessage[] {
  const byId = new Map(known.map((row) => [row.id, row]));
  for (const copy of copies) {
    const before = byId.get(copy.id);
    if (before ? !before.deleted_at : !copy.deleted_at) byId.set(copy.id, copy);
  }
  return [...byId.values()].sort(byCreation);
}

/** Of those known before a read, the ones that it would have brought unless they were deleted. */
export function missingFrom(read: GuildMessage[], known: GuildMessage[]): GuildMessage[] {
  const oldest = read[readAtOnce - 1];
  const ids = new Set(read.map(({ id }) => id));
  return known.filter((row) => !ids.has(row.id) && (!oldest || byCreation(row, oldest) > 0));
}

export const countUnread = (rows: GuildMessage[], readerId: string, lastRead: number): number =>
  rows.filter(
    (row) => !row.deleted_at && row.sender_id !== readerId && Date.parse(row.created_at) > lastRead,
  ).length;
