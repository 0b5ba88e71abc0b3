// Turns a read query into SQL. Values are bound; names are quoted and known to the catalogue.
import { refuse, refuseDeep } from '../http.ts';
import { publicName, quote, type Catalogue, type Relation, type Table } from './catalogue.ts';
import { readValues, type Condition, type Query, type Selected } from './query.ts';

/** A hosted project answers at most this many rows. */
const mostRows = 1000;

/** Related rows multiply: so many embeddings a request, and lists on the first level only. */
const mostEmbeds = 8;

const comparisons = new Map(
  Object.entries({ eq: '=', neq: '<>', gt: '>', gte: '>=', lt: '<', lte: '<=' }),
);
const states = ['null', 'not_null', 'true', 'false', 'unknown'];

/** Ties the rows behind an alias to another row. */
type Link = (alias: string) => string;
type Embed = Extract<Selected, { embed: string }>;

/**
 * Values and alias numbers keep growing for the life of a writer, so texts from several calls can
 * stand in one statement, as long as it runs with this same values list.
 */
export class SqlWriter {
  readonly values: string[] = [];
  private aliases = 0;
  private embeds = 0;
  private readonly catalogue: Catalogue;

  constructor(catalogue: Catalogue) {
    this.catalogue = catalogue;
  }

  /**
   * The place in values is the parameter number: a first value 5 of type int4 gives
   * $1::text::int4. The type goes into the SQL unquoted, so it must come from the catalogue or the
   * code, not from a request.
   */
  bind(value: string, type = 'text'): string {
    this.values.push(type === 'jsonb' ? refuseDeep(value) : value);
    return `$${this.values.length}::text::${type}`;
  }

  column(table: Table, alias: string, name: string): string {
    if (!table.columns.has(name)) {
      throw refuse(400, '42703', `column ${table.name}.${name} does not exist`);
    }
    return `${alias}.${quote(name)}`;
  }

  /**
   * The rows of `source` (the table itself, or rows just written to it) as one select. A link
   * ties embedded rows to the row that holds them.
   */
  rows(table: Table, query: Query, source = publicName(table), link?: Link): string {
    // The outer rows take t1; a first embed then takes t2 for its own rows and t3 for the joined
    // JSON value.
    const alias = this.alias();
    const from = this.from(table, alias, query, source, link);
    const order = query.order.map(
      ({ column, direction }) => `${this.column(table, alias, column)} ${direction}`,
    );
    // A limit of 5000 or none at all becomes 1000, and 0 stays 0. Embedded rows are built here
    // too, so a list has the same cap.
    return [
      `select ${from.output.join(', ')}`,
      from.text,
      order.length > 0 ? `order by ${order.join(', ')}` : '',
      `limit ${Math.min(query.limit ?? mostRows, mostRows)} offset ${query.offset}`,
    ].join(' ');
  }

  /**
   * Keeps the joins, because a required embed drops rows from the count. Order, limit and offset
   * play no part.
   */
  count(table: Table, query: Query): string {
    return `select count(*) ${this.from(table, this.alias(), query, publicName(table)).text}`;
  }

  where(table: Table, alias: string, conditions: Condition[], link?: Link): string {
    const tests = conditions.map((one) => this.condition(table, alias, one));
    if (link) tests.unshift(link(alias));
    return tests.length > 0 ? `where ${tests.join(' and ')}` : '';
  }

  private alias(): string {
    return `t${++this.aliases}`;
  }

  private from(table: Table, alias: string, query: Query, source: string, link?: Link) {
    const output: string[] = [];
    const joins: string[] = [];
    // No link means the outermost rows, where the count starts anew. Embedded rows come with a
    // link, so their embeds add to the same count however deep they lie.
    if (!link) this.embeds = 0;
    for (const item of query.select) {
      if ('embed' in item) {
        const join = this.join(table, alias, item, Boolean(link));
        output.push(join.output);
        joins.push(join.text);
      } else if (item.column === '*') {
        output.push(`${alias}.*`);
      } else {
        output.push(`${this.column(table, alias, item.column)} as ${quote(item.alias)}`);
      }
    }
    const where = this.where(table, alias, query.conditions, link);
    return { output, text: `from ${source} as ${alias} ${joins.join(' ')} ${where}` };
  }

  /** Related rows as JSON: an object on the one side of a relation, a list on the many side. */
  private join(table: Table, alias: string, item: Embed, nested: boolean) {
    const { columns, target, targetColumns, many } = findRelation(table, item);
    // The ninth embed of one outer select is refused, and so is a list inside another embed,
    // whether that one is an object or a list.
    if (++this.embeds > mostEmbeds || (many && nested)) {
      throw refuse(400, 'PGRST100', `Too much is embedded at '${item.embed}': ask for it apart`);
    }
    // The alias of the embedded rows isn't known until rows makes it, so the tie is a function.
    // Key columns pair by position: a, b against x, y gives t1."a" = t2."x" and t1."b" = t2."y".
    const link: Link = (other) =>
      columns
        .map((name, at) => `${alias}.${quote(name)} = ${other}.${quote(targetColumns[at]!)}`)
        .join(' and ');
    const related = this.catalogue.table(target);
    const rows = this.rows(related, item.query, publicName(related), link);
    const inner = this.alias();
    // json_agg gives one row even when nothing matches, with null as its value. So the output
    // turns a null list into [], and a required embed needs the test for null, as the join alone
    // would keep the holder.
    const value = many ? 'json_agg(_item)' : 'to_json(_item)';
    return {
      output: `${many ? `coalesce(${inner}.value, '[]')` : `${inner}.value`} as ${quote(item.alias)}`,
      text: `${item.required ? 'join' : 'left join'} lateral
        (select ${value} as value from (${rows}) as _item) as ${inner}
        on ${item.required ? `${inner}.value is not null` : 'true'}`,
    };
  }

  private condition(table: Table, alias: string, condition: Condition): string {
    const text =
      'parts' in condition
        ? condition.parts
            .map((part) => this.condition(table, alias, part))
            .join(condition.any ? ' or ' : ' and ')
        : this.test(table, alias, condition);
    return `${condition.negated ? 'not ' : ''}(${text})`;
  }

  private test(
    table: Table,
    alias: string,
    { column, operator, value }: { column: string; operator: string; value: string },
  ): string {
    // Refuses an unknown column first, so the type looked up next is there.
    const name = this.column(table, alias, column);
    const type = table.columns.get(column)!;
    const comparison = comparisons.get(operator);
    if (comparison) return `${name} ${comparison} ${this.bind(value, type)}`;
    if (operator === 'like' || operator === 'ilike') {
      return `${name} ${operator} ${this.bind(value.replaceAll('*', '%'))}`;
    }
    if (operator === 'in') {
      // Each listed value is bound apart. An empty list becomes false, since SQL has no "in ()".
      const values = readValues(value).map((one) => this.bind(one, type));
      return values.length > 0 ? `${name} in (${values.join(', ')})` : 'false';
    }
    // The state after "is" can't be a bound value, so it goes into the text, and just from the
    // fixed list: not_null becomes "is not null".
    if (operator === 'is' && states.includes(value.toLowerCase())) {
      return `${name} is ${value.toLowerCase().replace('_', ' ')}`;
    }
    throw refuse(400, 'PGRST100', `"failed to parse filter (${operator}.${value})"`);
  }
}

/**
 * A hint picks among several relations to one table by constraint or by column; more than one
 * match is refused, not guessed between.
 */
function findRelation(table: Table, { embed, hint }: Embed): Relation {
  const fits = table.relations.filter(
    (relation) =>
      (relation.target === embed || relation.constraint === embed) &&
      (!hint || relation.constraint === hint || relation.columns.includes(hint)),
  );
  if (fits.length > 1) {
    throw refuse(
      300,
      'PGRST201',
      `Could not embed because more than one relationship was found for '${table.name}' and '${embed}'`,
    );
  }
  if (fits[0]) return fits[0];
  throw refuse(
    400,
    'PGRST200',
    `Could not find a relationship between '${table.name}' and '${embed}' in the schema cache`,
  );
}
