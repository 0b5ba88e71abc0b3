// Reads the query string of a table request: select, filters, order and range.
import { refuse } from '../http.ts';

/**
 * A group joins its parts with "or" when any is true, else with "and"; negated turns round the
 * result of the whole group.
 */
export type Condition =
  | { column: string; operator: string; value: string; negated: boolean }
  | { any: boolean; parts: Condition[]; negated: boolean };

/**
 * The query of an embed starts with its select alone; readQuery later adds the filters, order and
 * limit that name it.
 */
export type Selected =
  | { column: string; alias: string }
  | { embed: string; alias: string; hint: string; required: boolean; query: Query };

export interface Query {
  select: Selected[];
  conditions: Condition[];
  order: { column: string; direction: string }[];
  limit?: number;
  offset: number;
}

const reserved = new Set(['select', 'order', 'limit', 'offset', 'on_conflict', 'columns']);

/** How far parentheses may lie inside each other. */
const deepest = 8;

const unreadable = (what: string, text: string) =>
  refuse(400, 'PGRST100', `"failed to parse ${what} (${text})"`);

export function readQuery(params: URLSearchParams): Query {
  // The select tree must be complete before the loop below, since a dotted parameter looks up its
  // embed there. A repeated name is read each time: age=gt.5 and age=lt.9 become two conditions
  // that must both hold.
  const query: Query = {
    select: readSelect(params.get('select') || '*'),
    conditions: [],
    order: readOrder(params.get('order')),
    offset: wholeNumber(params.get('offset')) ?? 0,
  };
  const limit = wholeNumber(params.get('limit'));
  if (limit !== undefined) query.limit = limit;

  for (const [name, value] of params) {
    if (reserved.has(name)) continue;
    // "escolas.slug=eq.x" filters the embedded rows of escolas.
    const path = name.split('.');
    // For escolas.slug the path is ['escolas'] and the last step slug; for a plain slug the path
    // is empty and reduce hands back the outer query.
    const last = path.pop()!;
    const target = path.reduce((inside, step) => embedded(inside, step, name), query);
    // Order and limit get here with a path before them, as the bare names are reserved. For
    // or=(a.eq.1,b.eq.2) name and value join to or(a.eq.1,b.eq.2), the form readCondition reads.
    if (last === 'order') target.order = readOrder(value);
    else if (last === 'limit') target.limit = wholeNumber(value);
    else if (last === 'or' || last === 'and') target.conditions.push(readCondition(last + value));
    else target.conditions.push(readTest(last, value));
  }
  return query;
}

function embedded(query: Query, name: string, param: string): Query {
  for (const item of query.select) {
    if ('embed' in item && (item.alias === name || item.embed === name)) return item.query;
  }
  throw refuse(400, 'PGRST108', `'${name}' is not an embedded resource in this request (${param})`);
}

/**
 * Undefined means the parameter is absent, which leaves callers their default. Signs, fractions
 * and empty text are refused.
 */
function wholeNumber(text: string | null): number | undefined {
  if (text === null) return undefined;
  if (!/^\d+$/.test(text)) throw unreadable('range', text);
  return Number(text);
}

/** Splits at the commas outside parentheses and quotes. */
function splitList(text: string): string[] {
  const parts: string[] = [];
  // Eight open parentheses pass and a ninth inside them is refused. Commas separate at depth 0
  // alone, so id,escolas(slug,nome) gives two parts.
  let depth = 0;
  let quoted = false;
  let start = 0;
  for (let at = 0; at < text.length; at++) {
    const char = text[at];
    if (quoted && char === '\\') at++;
    else if (char === '"') quoted = !quoted;
    else if (quoted) continue;
    else if (char === '(' && ++depth > deepest) throw unreadable('nesting', text);
    else if (char === ')') depth--;
    else if (char === ',' && depth === 0) {
      parts.push(text.slice(start, at));
      start = at + 1;
    }
  }
  parts.push(text.slice(start));
  return parts.filter(Boolean);
}

function readSelect(text: string): Selected[] {
  return splitList(text).map((part) => {
    // The greedy inner group runs to the last parenthesis, and readSelect then reads it in turn.
    // From e:escolas!fk!inner(id) come alias e, name escolas, hint fk, required true and an inner
    // select of id.
    const embed = /^(?:(\w+):)?(\w+)((?:!\w+)*)\((.*)\)$/s.exec(part.trim());
    if (embed) {
      const [, alias, name = '', marks = '', inner = ''] = embed;
      const hints = marks.split('!').filter(Boolean);
      return {
        embed: name,
        alias: alias ?? name,
        hint: hints.find((hint) => hint !== 'inner' && hint !== 'left') ?? '',
        required: hints.includes('inner'),
        query: { select: readSelect(inner), conditions: [], order: [], offset: 0 },
      };
    }
    const column = /^(?:(\w+):)?(\w+|\*)$/.exec(part.trim());
    if (!column) throw unreadable('select parameter', text);
    return { column: column[2]!, alias: column[1] ?? column[2]! };
  });
}

function readOrder(text: string | null): Query['order'] {
  return splitList(text ?? '').map((part) => {
    const found = /^(\w+)(?:\.(asc|desc))?(?:\.nulls(first|last))?$/.exec(part);
    if (!found) throw unreadable('order', part);
    const [, column = '', direction = 'asc', nulls] = found;
    // The pattern lets through just asc or desc and nulls first or last, which matters because
    // SqlWriter puts the direction into the SQL as it stands: nome.desc.nullslast gives "desc
    // nulls last".
    return { column, direction: nulls ? `${direction} nulls ${nulls}` : direction };
  });
}

/** One part of a logic tree: "a.eq.1" or "and(…)", "or(…)", each after an optional "not.". */
function readCondition(text: string): Condition {
  const group = /^(not\.)?(and|or)\((.*)\)$/s.exec(text);
  if (group) {
    const parts = splitList(group[3]!).map(readCondition);
    return { any: group[2] === 'or', parts, negated: Boolean(group[1]) };
  }
  const test = /^(\w+)\.(.*)$/s.exec(text);
  if (!test) throw unreadable('logic tree', text);
  const read = readTest(test[1]!, test[2]!);
  // Quotes inside a logic tree keep commas and parentheses from splitting a value, so they come
  // off here; readQuery keeps the value of a plain parameter as sent.
  return 'value' in read ? { ...read, value: unquote(read.value) } : read;
}

/**
 * The operator ends at its first dot, so eq.1.5 keeps the value 1.5, and not.in.(1,2) gives a
 * negated "in" with (1,2). Operators aren't checked until SqlWriter.test.
 */
function readTest(column: string, text: string): Condition {
  const found = /^(not\.)?(\w+)\.(.*)$/s.exec(text);
  if (!found) throw unreadable('filter', text);
  return { column, operator: found[2]!, value: found[3]!, negated: Boolean(found[1]) };
}

function unquote(text: string): string {
  return /^".*"$/s.test(text) ? text.slice(1, -1).replace(/\\(.)/gs, '$1') : text;
}

/** The values of "in.(…)". */
export function readValues(text: string): string[] {
  if (!/^\(.*\)$/s.test(text)) throw unreadable('filter', `in.${text}`);
  return splitList(text.slice(1, -1)).map(unquote);
}
