import type { Row, Tables, Table } from './supabase.ts';

/** Some columns of the row with this id; null when there is none, or it can't be read. */
export async function readRow<Name extends Table, Column extends string & keyof Row<Name>>(
  client: Tables,
  table: Name,
  id: string | null | undefined,
  columns: readonly Column[],
): Promise<Pick<Row<Name>, Column> | null> {
  if (!id) return null;
  // The client's own types follow one table at a time; the columns are checked above.
  const rows = client.from(table as 'profiles').select(columns.join() as '*');
  const { data } = await rows.eq('id', id).maybeSingle();
  return data as unknown as Pick<Row<Name>, Column> | null;
}
