// The feed's requests. Each rejects with a reason for the teacher.
import { last } from '../../platform/lists.ts';
import type { Tables } from '../../platform/supabase.ts';
import { reasonOf } from '../../platform/unreached.ts';
import { shownColumns, type InfractionRow } from './rows.ts';

const pageSize = 500;
const sliceSize = 100;

/**
 * Newest first. Each page begins after the last row of the one before: counted from the top, rows
 * that arrive meanwhile would push others into two pages.
 */
export async function* readPages(
  client: Tables,
  columns: typeof shownColumns | 'id,created_at' = shownColumns,
  onlyPending = false,
): AsyncGenerator<InfractionRow[]> {
  let rows: InfractionRow[] = [];
  do {
    // The shorter list is a part of the other.
    let query = client.from('infracoes').select(columns as typeof shownColumns);
    const end = last(rows);
    if (end) {
      const time = end.created_at;
      query = query.lte('created_at', time).or(`created_at.lt."${time}",id.lt.${end.id}`);
    }
    if (onlyPending) query = query.not('descartado_professor', 'is', true);
    const { data, error } = await query
      .order('created_at', { ascending: false })
      .order('id', { ascending: false })
      .limit(pageSize);
    if (error) throw new Error(reasonOf(error));
    yield (rows = data);
  } while (rows.length === pageSize);
}

export async function readIds(client: Tables, onlyPending: boolean): Promise<string[]> {
  const ids: string[] = [];
  for await (const rows of readPages(client, 'id,created_at', onlyPending)) {
    ids.push(...rows.map(({ id }) => id));
  }
  return ids;
}

/** Updates the rows, or without `changes` deletes them. `onWritten` hears those that really changed. */
export async function writeRows(
  client: Tables,
  ids: string[],
  changes: object | null,
  onWritten: (ids: string[]) => void,
): Promise<void> {
  for (let from = 0; from < ids.length; from += sliceSize) {
    const table = client.from('infracoes');
    const { data, error } = await (changes ? table.update(changes) : table.delete())
      .in('id', ids.slice(from, from + sliceSize))
      .select('id');
    if (error) throw new Error(reasonOf(error));
    // Row rights refuse by changing no row, and that is no success.
    if (data.length === 0) throw new Error('nada foi alterado. Atualize a lista ou entre de novo.');
    onWritten(data.map(({ id }) => id));
  }
}
