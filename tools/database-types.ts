// npm run types: writes down what the migrations make, so that the type check knows every table and
// procedure that a page asks for.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { format, resolveConfig } from 'prettier';
import { openDatabase } from '../server/database.ts';
import { root } from './build.ts';

export const typesFile = join(root, 'src/platform/database.ts');

/**
 * This text is part of the output, so after a change here the written file must be made again or
 * its test fails. The interfaces in it are apart from this module's own of the same names.
 */
const head = `// Written by \`npm run types\` from supabase/migrations. Change those, not this.

interface Link {
  foreignKeyName: string;
  columns: string[];
  isOneToOne: boolean;
  referencedRelation: string;
  referencedColumns: string[];
}

/** Triggers and defaults fill most of a new row, so no column is asked for. */
interface Table<Row, Links extends Link[] = []> {
  Row: Row;
  Insert: Partial<Row>;
  Update: Partial<Row>;
  Relationships: Links;
}

/** What its error means is the procedure's own affair: a JSON answer is read as unknown. */
interface Procedure<Args, Returns> {
  Args: { [Name in keyof Args]: Args[Name] | null };
  Returns: Returns;
}
`;

/**
 * The keys that the queries build must match these names. query<Relation> only asserts the shape,
 * so a slip there shows up in the output, not in the type check.
 */
interface Column {
  name: string;
  type: string;
  /** Null is a value of it. */
  empty: boolean;
  /** All that a check lets it be, where that is a list. */
  values?: string[] | null;
}

interface Relation {
  name: string;
  view: boolean;
  columns: Column[];
  links: object[];
}

interface Procedure {
  name: string;
  /**
   * Mode i is an argument that the caller gives, t a column of the table that comes back.
   */
  args: (Column & { mode: 'i' | 't'; optional: boolean })[];
  returns: string;
  many: boolean;
}

/**
 * A check on one column such as CHECK ((state = ANY (ARRAY['open'::text, 'shut'::text]))) yields
 * the values open and shut; without such a check the subquery gives null. A column can have only
 * one check of this form, since a second row would make the subquery fail. Foreign keys count only
 * when they lead to a table in public. Sorting by name and by column number keeps the text the
 * same from run to run, which the comparison in the test relies on.
 */
const relations = `
  select relname as name, relkind = 'v' as view,
    (select json_agg(json_build_object(
        'name', attname, 'type', format_type(atttypid, null), 'empty', not attnotnull,
        'values', (select array(select value[1] from regexp_matches(rule, '''([^'']*)''::text', 'g') as value)
          from pg_constraint, pg_get_constraintdef(oid) as rule
          where contype = 'c' and conrelid = attrelid and conkey = array[attnum]
            and rule ~ ('^CHECK \\(\\(' || attname || ' = (ANY \\(ARRAY\\[)?''')))
        order by attnum)
      from pg_attribute where attrelid = pg_class.oid and attnum > 0 and not attisdropped) as columns,
    (select coalesce(json_agg(json_build_object(
        'foreignKeyName', conname,
        'columns', array(select attname from pg_attribute
          where attrelid = conrelid and attnum = any (conkey) order by attnum),
        'isOneToOne', false,
        'referencedRelation', (select relname from pg_class where oid = confrelid),
        'referencedColumns', array(select attname from pg_attribute
          where attrelid = confrelid and attnum = any (confkey) order by attnum)) order by conname), '[]')
      from pg_constraint where conrelid = pg_class.oid and contype = 'f'
        and confrelid in (select oid from pg_class where relnamespace = 'public'::regnamespace)) as links
  from pg_class where relnamespace = 'public'::regnamespace and relkind in ('r', 'v')
  order by relname`;

/**
 * Postgres leaves proallargtypes and proargmodes null when a function has nothing but plain
 * inputs, hence both coalesces. Defaults belong to the last inputs: with three arguments and one
 * default, only place 3 is above 3 - 1 and so optional. The catalogue doesn't say whether a
 * returned column can be null, so each one is marked as if it could.
 */
const procedures = `
  select proname as name, format_type(prorettype, null) as returns, proretset as many,
    (select coalesce(json_agg(json_build_object(
        'name', proargnames[place], 'type', format_type(type, null), 'empty', proargmodes[place] = 't',
        'mode', coalesce(proargmodes[place], 'i'),
        'optional', place > pronargs - pronargdefaults) order by place), '[]')
      from unnest(coalesce(proallargtypes, proargtypes::oid[])) with ordinality as arg (type, place)) as args
  from pg_proc
  where pronamespace = 'public'::regnamespace and prokind = 'f'
  order by proname`;

const types: Record<string, string> = {
  boolean: 'boolean',
  integer: 'number',
  bigint: 'number',
  numeric: 'number',
  jsonb: 'unknown',
  text: 'string',
  uuid: 'string',
  'timestamp with time zone': 'string',
  void: 'undefined',
};

/**
 * For text[] it looks up text and puts the brackets back: string[]. An SQL type without an entry
 * stops the run instead of slipping into the file as something vague.
 */
function typeOf(sql: string): string {
  const one = types[sql.replace('[]', '')];
  if (!one) throw new Error(`tools/database-types.ts has no type for SQL's "${sql}" yet.`);
  return sql.endsWith('[]') ? `${one}[]` : one;
}

/**
 * A nullable text column state with the values open and shut becomes state: 'open' | 'shut' |
 * null; and without values the SQL type decides. jsonb gets no null of its own because unknown
 * already includes it.
 */
function member({ name, type, empty, values }: Column, optional = false): string {
  const known = values?.map((value) => `'${value}'`).join(' | ') ?? typeOf(type);
  return `${name}${optional ? '?' : ''}: ${known}${empty && type !== 'jsonb' ? ' | null' : ''};`;
}

/**
 * The links' JSON is also valid TypeScript: as a type it reads as a tuple of literal names.
 */
function tableType({ columns, links }: Relation): string {
  const row = columns.map((column) => member(column)).join(' ');
  return `Table<{ ${row} }${links.length > 0 ? `, ${JSON.stringify(links)}` : ''}>`;
}

/**
 * Returned columns go before the return type, because a function that returns a table of several
 * columns has the type record, which typeOf would refuse. One that takes a code and returns rows
 * of ids becomes Procedure<{ code: string; }, { id: string; }[]>.
 */
function procedureType({ args, returns, many }: Procedure): string {
  const given = args.filter(({ mode }) => mode === 'i').map((arg) => member(arg, arg.optional));
  const rows = args.filter(({ mode }) => mode === 't').map((column) => member(column));
  const one = rows.length > 0 ? `{ ${rows.join(' ')} }` : typeOf(returns);
  return `Procedure<${given.length > 0 ? `{ ${given.join(' ')} }` : 'never'}, ${one}${many ? '[]' : ''}>`;
}

/** The whole file, as it should stand. */
export async function databaseTypes(): Promise<string> {
  // Both results are complete in memory before the database closes; the rest only puts text
  // together.
  const database = await openDatabase();
  const found = await database.asOwner.query<Relation>(relations);
  const called = await database.asOwner.query<Procedure>(procedures);
  await database.close();
  const list = <One extends { name: string }>(items: One[], type: (one: One) => string) =>
    `{ ${items.map((one) => `${one.name}: ${type(one)};`).join('\n')} }`;
  const text = `${head}
    export interface Database { public: {
      Tables: ${list(
        found.rows.filter(({ view }) => !view),
        tableType,
      )};
      Views: ${list(
        found.rows.filter(({ view }) => view),
        tableType,
      )};
      Functions: ${list(called.rows, procedureType)};
    } }`;
  // Uses the formatting settings that apply to the target file. The parser is named because format
  // sees only text, without a file name to judge by.
  return format(text, { ...(await resolveConfig(typesFile)), parser: 'typescript' });
}

// Writes only when run as a command, so the test can import databaseTypes and leave the file as it
// was.
if (import.meta.main) writeFileSync(typesFile, await databaseTypes());
