// The teacher's copy of the event log. It is usable from its first page on, and a page that was
// asked for before a change never undoes that change.
import type { ChangeKind } from '../../platform/live.ts';
import { derive, type FeedEvent, type InfractionRow, type RosterEntry } from './rows.ts';

export class EventLog {
  readonly #byId = new Map<string, FeedEvent>();
  #roster = new Map<string, RosterEntry>();
  #sorted: FeedEvent[] | null = null;
  /** For each reading under way: what has changed since it began. Null for a deleted row. */
  readonly #readings = new Set<Map<string, InfractionRow | null>>();
  readonly #onChange: () => void;

  constructor(onChange: () => void) {
    this.#onChange = onChange;
  }

  /** Newest first. */
  get events(): FeedEvent[] {
    return (this.#sorted ??= [...this.#byId.values()].sort((a, b) => b.time - a.time));
  }

  setRoster(students: RosterEntry[]): void {
    this.#roster = new Map();
    for (const student of students) {
      for (const id of [student.id, student.profile_id]) if (id) this.#roster.set(id, student);
    }
    for (const [id, { row }] of this.#byId) this.#put(id, row);
  }

  hear(row: InfractionRow, kind: ChangeKind): void {
    const now = kind === 'DELETE' ? null : row;
    for (const changed of this.#readings) changed.set(row.id, now);
    if (kind !== 'UPDATE' || this.#byId.has(row.id)) this.#put(row.id, now);
  }

  /** The teacher's own decision; without `changes`, a deletion. */
  apply(ids: string[], changes: Partial<InfractionRow> | null): void {
    for (const id of ids) {
      const row = this.#byId.get(id)?.row;
      if (row) this.hear({ ...row, ...changes }, changes ? 'UPDATE' : 'DELETE');
    }
  }

  /** Reads the whole table, or only down to the first page that holds a row already known. */
  async read(pages: AsyncIterable<InfractionRow[]>, depth: 'all' | 'newest'): Promise<void> {
    const changed = new Map<string, InfractionRow | null>();
    const unseen = new Set(this.#byId.keys());
    this.#readings.add(changed);
    try {
      for await (const rows of pages) {
        const before = unseen.size;
        for (const row of rows) {
          unseen.delete(row.id);
          if (changed.has(row.id)) this.#put(row.id, changed.get(row.id)!);
          else if (!this.#holds(row)) this.#put(row.id, row);
        }
        if (depth === 'newest' && (before === 0 || unseen.size < before)) return;
      }
      for (const id of unseen) if (!changed.has(id)) this.#put(id, null);
    } finally {
      this.#readings.delete(changed);
    }
  }

  /** Most of a second reading is what the first one brought, and needs no drawing. */
  #holds(row: InfractionRow): boolean {
    const known = this.#byId.get(row.id)?.row;
    const columns = Object.keys(row) as (keyof InfractionRow)[];
    return known !== undefined && columns.every((column) => known[column] === row[column]);
  }

  #put(id: string, row: InfractionRow | null): void {
    if (row) this.#byId.set(id, derive(row, this.#roster.get(row.aluno_id ?? '')));
    else this.#byId.delete(id);
    this.#sorted = null;
    this.#onChange();
  }
}
