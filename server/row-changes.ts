// Tells listeners of changed rows. A change reaches a listener only when her own rights show her
// the row; of a removed row she learns the key alone, as from a hosted project.
import type { Database } from './database.ts';
import { publicName, quote, type Catalogue } from './rest/catalogue.ts';
import type { Claims } from './tokens.ts';

/** What a listener asked for; the filter has the form "column=eq.value". */
export interface Wish {
  id: number;
  event: string;
  schema?: string;
  table?: string;
  filter?: string;
}

export interface Listener {
  claims: Claims;
  wishes: Wish[];
  hear(message: { ids: number[]; data: object }): void;
}

interface Change {
  table_schema: string;
  table_name: string;
  kind: 'INSERT' | 'UPDATE' | 'DELETE';
  at: Date;
  record: Record<string, unknown> | null;
  old_record: Record<string, unknown> | null;
}

export async function watchRowChanges(db: Database, catalogue: Catalogue) {
  const listeners = new Set<Listener>();

  /** Whether this person's own select finds the row (of a removed one: may read the table). */
  async function mayRead(claims: Claims, change: Change): Promise<boolean> {
    if (claims.exp && claims.exp * 1000 < Date.now()) return false;
    const table = catalogue.table(change.table_name);
    const row = table.key.map((column, place) => `${quote(column)}::text = $${place + 1}`);
    const values = table.key.map((column) => String(change.record?.[column]));
    const from = `select from ${publicName(table)}`;
    return db
      .as(claims, async (tx) => {
        if (change.kind === 'DELETE') {
          await tx.query(`${from} limit 0`);
          return true;
        }
        return (await tx.query(`${from} where ${row.join(' and ')}`, values)).rows.length > 0;
      })
      .catch(() => false);
  }

  async function deliver(change: Change): Promise<void> {
    const { key } = catalogue.table(change.table_name);
    const old = change.old_record;
    const data = {
      schema: change.table_schema,
      table: change.table_name,
      type: change.kind,
      commit_timestamp: change.at,
      columns: [],
      record: change.record,
      old_record: old && Object.fromEntries(key.map((column) => [column, old[column]])),
      errors: null,
    };
    for (const { claims, wishes, hear } of [...listeners]) {
      const ids = wishes.filter((wish) => concerns(wish, change)).map(({ id }) => id);
      if (ids.length > 0 && (await mayRead(claims, change))) hear({ ids, data });
    }
  }

  async function deliverAll(): Promise<void> {
    const { rows } = await db.asOwner.query<Change>(
      `with gone as (delete from local_server.changes returning *) select * from gone order by id`,
    );
    for (const change of rows) await deliver(change);
  }

  let delivering = Promise.resolve();
  const stopListening = await db.asOwner.listen('row_changes', () => {
    delivering = delivering.then(deliverAll).catch(console.error);
  });

  return {
    listeners,
    async close(): Promise<void> {
      await stopListening();
      await delivering;
    },
  };
}

function concerns(wish: Wish, change: Change): boolean {
  if (wish.filter && typeof wish.filter !== 'string') return false;
  if (wish.event !== '*' && wish.event !== change.kind) return false;
  if (wish.schema !== change.table_schema) return false;
  if (wish.table && wish.table !== '*' && wish.table !== change.table_name) return false;
  // Removed rows can't be filtered: only their key is known.
  if (!wish.filter || change.kind === 'DELETE') return true;
  const [, column = '', value] = /^(\w+)=eq\.(.*)$/s.exec(wish.filter) ?? [];
  return value !== undefined && String(change.record?.[column]) === value;
}
