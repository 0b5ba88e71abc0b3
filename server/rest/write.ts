// Inserts, upserts, updates and deletes as SQL. The table that changes is called "target" in it.
import { prefers, readJson, refuse, type Call } from '../http.ts';
import { publicName, quote, type Table } from './catalogue.ts';
import type { Query } from './query.ts';
import type { SqlWriter } from './sql.ts';

export function writeChange(sql: SqlWriter, table: Table, query: Query, call: Call): string {
  return call.method === 'POST' ? insertion(sql, table, call) : alteration(sql, table, query, call);
}

function insertion(sql: SqlWriter, table: Table, call: Call): string {
  const sent = readJson<object | object[]>(call.body);
  const rows = Array.isArray(sent) ? sent : [sent];
  // Without a columns parameter the first row decides: for [{a:1},{a:2,b:3}] just a is written.
  const columns =
    call.query
      .get('columns')
      ?.split(',')
      .map((name) => name.replaceAll('"', '')) ?? Object.keys(rows[0] ?? {});
  const names = columns.map(quote).join(', ');
  return `insert into ${publicName(table)} as target (${names})
    select ${names} from ${given(sql, table, columns, rows)} ${onConflict(table, columns, call)}`;
}

function onConflict(table: Table, columns: string[], call: Call): string {
  // Merging wins if both are asked for; with neither, a duplicate key fails in the database.
  const merge = prefers(call, 'resolution=merge-duplicates');
  if (!merge && !prefers(call, 'resolution=ignore-duplicates')) return '';
  const key = call.query.get('on_conflict')?.split(',') ?? table.key;
  const changes = columns.map((name) => `${quote(name)} = excluded.${quote(name)}`).join(', ');
  return `on conflict (${key.map((name) => quote(known(table, name))).join(', ')})
    do ${merge ? `update set ${changes}` : 'nothing'}`;
}

function alteration(sql: SqlWriter, table: Table, query: Query, call: Call): string {
  const verb = call.method === 'DELETE' ? 'DELETE' : 'UPDATE';
  // Filters on embedded rows sit in the embed's own query and don't count here. Without a
  // condition on the table itself the change would hit every row.
  if (query.conditions.length === 0) {
    throw refuse(400, '21000', `${verb} requires a WHERE clause`);
  }
  const name = publicName(table);
  if (verb === 'DELETE') {
    return `delete from ${name} as target ${sql.where(table, 'target', query.conditions)}`;
  }
  const row = readJson<object>(call.body);
  // The keys sent are the columns changed; given refuses one the table lacks before any SQL leaves
  // this function.
  const columns = Object.keys(row);
  const changes = columns.map((column) => `${quote(column)} = given.${quote(column)}`).join(', ');
  return `update ${name} as target set ${changes}
    from ${given(sql, table, columns, [row])} ${sql.where(table, 'target', query.conditions)}`;
}

/** The sent rows as a table named "given", each value read as its column's type. */
function given(sql: SqlWriter, table: Table, columns: string[], rows: object[]): string {
  // known runs before the type is read, so an unknown name is refused instead of giving an
  // undefined type.
  const typed = columns.map((name) => `${quote(known(table, name))} ${table.columns.get(name)}`);
  // The rows travel as one bound JSON value, however many there are: id and nome give
  // json_to_recordset($1::text::json) as given ("id" int4, "nome" text). A key that a row lacks
  // reads as null.
  return `json_to_recordset(${sql.bind(JSON.stringify(rows), 'json')}) as given (${typed.join(', ')})`;
}

function known(table: Table, column: string): string {
  if (table.columns.has(column)) return column;
  throw refuse(
    400,
    'PGRST204',
    `Could not find the '${column}' column of '${table.name}' in the schema cache`,
  );
}
