// Which tables, columns, relations and procedures exist. Every name that gets into SQL comes from
// here, never from a request.
import type { PGlite } from '@electric-sql/pglite';
import { refuse } from '../http.ts';

/**
 * Each foreign key between two listed tables is entered twice, once from either side, so that it
 * can be followed both ways.
 */
export interface Relation {
  constraint: string;
  /** The columns on this side and on the other, pairwise. */
  columns: string[];
  target: string;
  targetColumns: string[];
  /**
   * False on the side that holds the foreign key, true on the side it points to.
   */
  many: boolean;
}

export interface Table {
  name: string;
  /** Column name to its SQL type. */
  columns: Map<string, string>;
  /**
   * The primary key's columns in the order of the table; empty for a view or a table without one.
   */
  key: string[];
  relations: Relation[];
}

export interface Procedure {
  name: string;
  args: { name: string; type: string; optional: boolean }[];
  answers: 'nothing' | 'value' | 'rows';
}

/**
 * Both look-ups throw a 404 refusal instead of giving undefined, so callers need no check of their
 * own.
 */
export interface Catalogue {
  table(name: string): Table;
  procedure(name: string, given: string[]): Procedure;
}

/**
 * A quote within the name is doubled, so a"b becomes "a""b" and can't end the identifier early.
 */
export const quote = (name: string) => `"${name.replaceAll('"', '""')}"`;
export const publicName = (table: Table) => `public.${quote(table.name)}`;

/**
 * Reads the schema once and answers from memory afterwards; a table or function created later is
 * unknown until this runs again.
 */
export async function readCatalogue(db: PGlite): Promise<Catalogue> {
  const tables = new Map<string, Table>();
  // Ordinary tables and views only. Numbers of 0 and below are system columns, and a dropped
  // column keeps its entry in pg_attribute, so both are filtered out.
  const columns = await db.query<{ table: string; column: string; type: string; key: boolean }>(`
    select relname as table, attname as column, format_type(atttypid, atttypmod) as type,
      exists (select from pg_index where indrelid = pg_class.oid and indisprimary
        and attnum = any (indkey)) as key
    from pg_class join pg_attribute on attrelid = pg_class.oid
    where relnamespace = 'public'::regnamespace and relkind in ('r', 'v')
      and attnum > 0 and not attisdropped
    order by relname, attnum`);
  for (const { table, column, type, key } of columns.rows) {
    const entry: Table = tables.get(table) ?? {
      name: table,
      columns: new Map(),
      key: [],
      relations: [],
    };
    entry.columns.set(column, type);
    if (key) entry.key.push(column);
    tables.set(table, entry);
  }

  // Each key lists column numbers; unnesting them with their place and sorting by it keeps both
  // lists in step. A key (a, b) to (x, y) gives [a, b] and [x, y], so a pairs with x and b with y.
  const links = await db.query<{
    constraint: string;
    source: string;
    target: string;
    columns: string[];
    targetColumns: string[];
  }>(`
    select conname as constraint, source.relname as source, target.relname as target,
      array(select attname::text from unnest(conkey) with ordinality as k (num, place)
        join pg_attribute on attrelid = conrelid and attnum = num order by place) as columns,
      array(select attname::text from unnest(confkey) with ordinality as k (num, place)
        join pg_attribute on attrelid = confrelid and attnum = num order by place) as "targetColumns"
    from pg_constraint
    join pg_class as source on source.oid = conrelid
    join pg_class as target on target.oid = confrelid
    where contype = 'f' and source.relnamespace = 'public'::regnamespace`);
  // If loans.book_id points to books.id, loans gets a relation from book_id to books.id with
  // `many` false, and books one from id to loans.book_id with `many` true.
  for (const { constraint, source, target, columns, targetColumns } of links.rows) {
    tables.get(source)?.relations.push({ constraint, columns, target, targetColumns, many: false });
    tables.get(target)?.relations.push({
      constraint,
      columns: targetColumns,
      target: source,
      targetColumns: columns,
      many: true,
    });
  }

  // Defaults can only stand at the end of the arguments, so counting suffices: with 3 arguments
  // and 1 default, place 3 is above 3 - 1 and optional, places 1 and 2 are not. The kind 'f'
  // leaves out aggregates, window functions and SQL procedures.
  const procedures = await db.query<Procedure>(`
    select proname as name,
      case when prorettype = 'void'::regtype then 'nothing' when proretset then 'rows'
        else 'value' end as answers,
      coalesce((select json_agg(json_build_object(
          'name', proargnames[place], 'type', format_type(type, null),
          'optional', place > pronargs - pronargdefaults) order by place)
        from unnest(proargtypes) with ordinality as arg (type, place)), '[]') as args
    from pg_proc
    where pronamespace = 'public'::regnamespace and prokind = 'f'`);

  return {
    table(name) {
      const table = tables.get(name);
      if (table) return table;
      throw refuse(
        404,
        'PGRST205',
        `Could not find the table 'public.${name}' in the schema cache`,
      );
    },
    procedure(name, given) {
      // Overloads are told apart by argument names alone: every name given must be known, and
      // every argument without a default must be given. For f(a, b) with a default for b, [a] and
      // [a, b] fit, but [] and [b] don't. The first that fits is taken.
      const fits = procedures.rows.find(
        (one) =>
          one.name === name &&
          given.every((arg) => one.args.some((known) => known.name === arg)) &&
          one.args.every((arg) => arg.optional || given.includes(arg.name)),
      );
      if (fits) return fits;
      // Empty when nothing was given, and the message then says "without parameters" instead of
      // listing names in brackets.
      const list = given.length > 0 ? `(${given.join(', ')})` : '';
      const wording =
        given.length > 0 ? `with parameters ${given.join(', ')}` : 'without parameters';
      throw refuse(
        404,
        'PGRST202',
        `Could not find the function public.${name}${list || ' without parameters'} in the schema cache`,
        `Searched for the function public.${name} ${wording}, but no matches were found in the schema cache.`,
      );
    },
  };
}
