// Brings the rows of every table back to what they were.
import type { PGlite } from '@electric-sql/pglite';

/** Keeps a copy of all rows; what it answers puts them back, and the counters too. */
export async function keepTables(db: PGlite): Promise<() => Promise<unknown>> {
  const { rows } = await db.query<{ name: string; columns: string }>(`
    select attrelid::regclass::text as name,
      string_agg(quote_ident(attname), ', ' order by attnum) as columns
    from pg_attribute
      join pg_class on pg_class.oid = attrelid
      join pg_namespace on pg_namespace.oid = relnamespace
    where relkind = 'r' and attnum > 0 and not attisdropped and attgenerated = ''
      and nspname not in ('pg_catalog', 'information_schema')
    group by attrelid`);
  const counters = await db.query<{ restore: string }>(`
    select format('select setval(%L, %s, %L);', format('%I.%I', schemaname, sequencename),
      coalesce(last_value, start_value), last_value is not null) as restore
    from pg_sequences`);

  const copies = rows.map((_, at) => `kept.copy_${at}`);
  await db.exec(`create schema kept;
    ${rows.map(({ name }, at) => `create table ${copies[at]} as table ${name};`).join('\n')}`);

  // As a replica it runs no triggers and checks no references.
  const refill = `begin;
    set local session_replication_role = replica;
    truncate ${rows.map(({ name }) => name).join(', ')};
    ${rows
      .map(
        ({ name, columns }, at) =>
          `insert into ${name} (${columns}) overriding system value select ${columns} from ${copies[at]};`,
      )
      .join('\n')}
    ${counters.rows.map(({ restore }) => restore).join('\n')}
    commit;`;
  return () => db.exec(refill);
}
