// Table and procedure requests, answered in the words of a hosted project.
import type { Transaction } from '@electric-sql/pglite';
import type { Database } from '../database.ts';
import { readJson, type Answer, type Call } from '../http.ts';
import { missing, quote, type Catalogue, type Table } from './catalogue.ts';
import { readQuery, type Query } from './query.ts';
import { SqlWriter } from './sql.ts';

interface Result {
  body: string;
  rows: number;
  total?: number;
}

export async function answerRest(db: Database, catalogue: Catalogue, call: Call): Promise<Answer> {
  const procedure = /^rpc\/(\w+)$/.exec(call.path)?.[1];
  if (procedure) return callProcedure(db, catalogue, procedure, call);

  const table = catalogue.table(call.path);
  const reading = call.method === 'GET' || call.method === 'HEAD';
  const query = readQuery(call.query);
  const result = await db.as(call.claims, async (tx) => {
    const found = reading
      ? await readRows(tx, catalogue, table, query, call)
      : await writeRows(tx, catalogue, table, query, call);
    return oneRowIfAsked(call, found);
  });

  const range = result.rows > 0 ? `${query.offset}-${query.offset + result.rows - 1}` : '*';
  const silent = !reading && !prefers(call, 'return=representation');
  return {
    status: reading ? 200 : call.method === 'POST' ? 201 : silent ? 204 : 200,
    headers: {
      'content-type': 'application/json; charset=utf-8',
      'content-range': `${range}/${result.total ?? '*'}`,
    },
    body: silent || call.method === 'HEAD' ? '' : result.body,
  };
}

const prefers = (call: Call, wish: string) => String(call.headers.prefer ?? '').includes(wish);

function oneRowIfAsked(call: Call, result: Result): Result {
  if (!call.headers.accept?.includes('application/vnd.pgrst.object+json')) return result;
  if (result.rows !== 1) {
    throw missing(
      406,
      'PGRST116',
      'Cannot coerce the result to a single JSON object',
      `The result contains ${result.rows} rows`,
    );
  }
  return { ...result, body: result.body.replace(/^\[/, '').replace(/\]$/, '') };
}

async function readRows(
  tx: Transaction,
  catalogue: Catalogue,
  table: Table,
  query: Query,
  call: Call,
): Promise<Result> {
  const sql = new SqlWriter(catalogue);
  const rows = sql.rows(table, query);
  const total = prefers(call, 'count=exact') ? `(${sql.count(table, query)})` : 'null';
  return first(tx, asJson(rows, total), sql.values);
}

const asJson = (rows: string, total = 'null') =>
  `select coalesce(json_agg(item), '[]')::text as body, count(*)::int as rows, ${total}::int as total
   from (${rows}) as item`;

async function first(tx: Transaction, sql: string, values: string[]): Promise<Result> {
  const { rows } = await tx.query<Result>(sql, values);
  return rows[0]!;
}

async function writeRows(
  tx: Transaction,
  catalogue: Catalogue,
  table: Table,
  query: Query,
  call: Call,
): Promise<Result> {
  const sql = new SqlWriter(catalogue);
  const change =
    call.method === 'POST' ? insertion(sql, table, call) : alteration(sql, table, query, call);
  if (!prefers(call, 'return=representation')) {
    await tx.query(change, sql.values);
    return { body: '', rows: 0 };
  }
  const rows = sql.rows(table, { ...query, conditions: [] }, 'changed');
  return first(tx, `with changed as (${change} returning target.*) ${asJson(rows)}`, sql.values);
}

function insertion(sql: SqlWriter, table: Table, call: Call): string {
  const sent = readJson<object | object[]>(call.body);
  const rows = Array.isArray(sent) ? sent : [sent];
  const columns =
    call.query
      .get('columns')
      ?.split(',')
      .map((name) => name.replaceAll('"', '')) ?? Object.keys(rows[0] ?? {});
  const names = columns.map(quote).join(', ');
  return `insert into public.${quote(table.name)} as target (${names})
    select ${names} from ${given(sql, table, columns, rows)} ${onConflict(table, columns, call)}`;
}

function onConflict(table: Table, columns: string[], call: Call): string {
  const merge = prefers(call, 'resolution=merge-duplicates');
  if (!merge && !prefers(call, 'resolution=ignore-duplicates')) return '';
  const key = call.query.get('on_conflict')?.split(',') ?? table.key;
  const changes = columns.map((name) => `${quote(name)} = excluded.${quote(name)}`).join(', ');
  return `on conflict (${key.map((name) => quote(known(table, name))).join(', ')})
    do ${merge ? `update set ${changes}` : 'nothing'}`;
}

function alteration(sql: SqlWriter, table: Table, query: Query, call: Call): string {
  const verb = call.method === 'DELETE' ? 'DELETE' : 'UPDATE';
  if (query.conditions.length === 0) {
    throw missing(400, '21000', `${verb} requires a WHERE clause`);
  }
  const name = `public.${quote(table.name)}`;
  if (verb === 'DELETE') {
    return `delete from ${name} as target ${sql.where(table, 'target', query.conditions)}`;
  }
  const row = readJson<object>(call.body);
  const columns = Object.keys(row);
  const changes = columns.map((column) => `${quote(column)} = given.${quote(column)}`).join(', ');
  return `update ${name} as target set ${changes}
    from ${given(sql, table, columns, [row])} ${sql.where(table, 'target', query.conditions)}`;
}

/** The sent rows as a table named "given", each value read as its column's type. */
function given(sql: SqlWriter, table: Table, columns: string[], rows: object[]): string {
  const typed = columns.map((name) => `${quote(known(table, name))} ${table.columns.get(name)}`);
  return `json_to_recordset(${sql.bind(JSON.stringify(rows), 'json')}) as given (${typed.join(', ')})`;
}

function known(table: Table, column: string): string {
  if (table.columns.has(column)) return column;
  throw missing(
    400,
    'PGRST204',
    `Could not find the '${column}' column of '${table.name}' in the schema cache`,
  );
}

async function callProcedure(
  db: Database,
  catalogue: Catalogue,
  name: string,
  call: Call,
): Promise<Answer> {
  const sent = readJson<Record<string, unknown> | null>(call.body) ?? {};
  const procedure = catalogue.procedure(name, Object.keys(sent));
  const args = procedure.args.filter((arg) => arg.name in sent);
  const invocation = `public.${quote(name)}(${args
    .map((arg) => `${quote(arg.name)} => given.${quote(arg.name)}`)
    .join(', ')})`;
  const typed = args.map((arg) => `${quote(arg.name)} ${arg.type}`).join(', ');
  const source = args.length > 0 ? `json_to_record($1::text::json) as given (${typed}),` : '';
  const output = {
    nothing: `'null' as body, 1 as rows`,
    value: 'to_json(answer)::text as body, 1 as rows',
    row: 'to_json(answer)::text as body, 1 as rows',
    rows: `coalesce(json_agg(answer), '[]')::text as body, count(*)::int as rows`,
  }[procedure.answers];
  const sql = `select ${output} from ${source} lateral ${invocation} as answer`;
  const result = await db.as(call.claims, async (tx) => {
    const found = await first(tx, sql, args.length > 0 ? [JSON.stringify(sent)] : []);
    return procedure.answers === 'rows' ? oneRowIfAsked(call, found) : found;
  });
  if (procedure.answers === 'nothing') return { status: 204 };
  return {
    status: 200,
    headers: { 'content-type': 'application/json; charset=utf-8' },
    body: result.body ?? 'null',
  };
}
