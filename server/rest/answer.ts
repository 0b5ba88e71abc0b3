// Table and procedure requests, answered in the words of a hosted project.
import type { Transaction } from '@electric-sql/pglite';
import type { Database } from '../database.ts';
import { prefers, readJson, refuse, type Answer, type Call } from '../http.ts';
import { quote, type Catalogue, type Table } from './catalogue.ts';
import { readQuery, type Query } from './query.ts';
import { SqlWriter } from './sql.ts';
import { writeChange } from './write.ts';

/**
 * `body` is JSON text made by the database, not an object. Without a `total` the content range
 * shows "*".
 */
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
  // The check for a single row runs inside the callback, so a refusal is thrown while the
  // transaction is still open, not after the write is done.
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

function oneRowIfAsked(call: Call, result: Result): Result {
  if (!call.headers.accept?.includes('application/vnd.pgrst.object+json')) return result;
  // None is refused just as several are.
  if (result.rows !== 1) {
    throw refuse(
      406,
      'PGRST116',
      'Cannot coerce the result to a single JSON object',
      `The result contains ${result.rows} rows`,
    );
  }
  // The text is a list of one, so only its outermost brackets go: [{"id":1}] becomes {"id":1}.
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
  // The count is a second query over the table, run only when asked for. Both queries are written
  // by the same `sql`, so its values are handed over only after both.
  const total = prefers(call, 'count=exact') ? `(${sql.count(table, query)})` : 'null';
  return first(tx, asJson(rows, total), sql.values);
}

/**
 * json_agg over no rows gives null, hence the coalesce to an empty list.
 */
const asJson = (rows: string, total = 'null') =>
  `select coalesce(json_agg(_item), '[]')::text as body, count(*)::int as rows, ${total}::int as total
   from (${rows}) as _item`;

async function first(tx: Transaction, sql: string, values: string[]): Promise<Result> {
  const { rows } = await tx.query<Result>(sql, values);
  // There is always a row: the queries passed in either aggregate without grouping or call a
  // function that gives one value.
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
  const change = writeChange(sql, table, query, call);
  // Without "returning", the caller needs no right to read the rows that were changed.
  if (!prefers(call, 'return=representation')) {
    await tx.query(change, sql.values);
    return { body: '', rows: 0 };
  }
  // The conditions are dropped because the new values may no longer meet them: rows chosen where a
  // flag is false and then set to true would be missing from the answer.
  const rows = sql.rows(table, { ...query, conditions: [] }, 'changed');
  return first(tx, `with changed as (${change} returning target.*) ${asJson(rows)}`, sql.values);
}

async function callProcedure(
  db: Database,
  catalogue: Catalogue,
  name: string,
  call: Call,
): Promise<Answer> {
  const sent = readJson<Record<string, unknown>>(call.body);
  const procedure = catalogue.procedure(name, Object.keys(sent));
  // Arguments that were not sent are left out of the call, so their SQL defaults apply.
  const args = procedure.args.filter((arg) => arg.name in sent);
  // Sending {"a":1} to a procedure f builds public."f"("a" => given."a"). The names are the
  // catalogue's; the values travel as one JSON parameter, which json_to_record turns into the
  // declared types.
  const invocation = `public.${quote(name)}(${args
    .map((arg) => `${quote(arg.name)} => given.${quote(arg.name)}`)
    .join(', ')})`;
  const typed = args.map((arg) => `${quote(arg.name)} ${arg.type}`).join(', ');
  const source = args.length > 0 ? `json_to_record($1::text::json) as given (${typed}),` : '';
  const output = {
    nothing: `'null' as body, 1 as rows`,
    value: 'to_json(_answer)::text as body, 1 as rows',
    rows: `coalesce(json_agg(_answer), '[]')::text as body, count(*)::int as rows`,
  }[procedure.answers];
  const sql = `select ${output} from ${source} lateral ${invocation} as _answer`;
  const result = await db.as(
    call.claims,
    async (tx) => {
      // Without arguments the SQL has no $1, so no value may be bound either.
      const found = await first(tx, sql, args.length > 0 ? [JSON.stringify(sent)] : []);
      // Only a set is a list built here. A single value may itself be a JSON list and would lose
      // its own brackets.
      return procedure.answers === 'rows' ? oneRowIfAsked(call, found) : found;
    },
    call.headers,
  );
  if (procedure.answers === 'nothing') return { status: 204 };
  // to_json of an SQL null is null again, so the body falls back to the JSON word.
  return {
    status: 200,
    headers: { 'content-type': 'application/json; charset=utf-8' },
    body: result.body ?? 'null',
  };
}
