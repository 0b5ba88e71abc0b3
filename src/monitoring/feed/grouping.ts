// Which events a view shows, and in what order. Lists come in newest first.
import { groupBy, last } from '../../platform/lists.ts';
import { compareTexts, formatDate } from '../../school/wording.ts';
import type { FeedEvent } from './rows.ts';

/** An empty text lets all through; an empty status, all that are not saved for reports. */
export type Filters = Record<'day' | 'school' | 'group' | 'tipo' | 'status', string>;

function hasStatus({ row }: FeedEvent, status: string) {
  if (status === 'pendente') return !row.descartado_professor;
  if (status === 'descartado') return row.descartado_professor;
  return Boolean(row.registrado_relatorio) === (status === 'registrado');
}

export const filterEvents = (events: FeedEvent[], { day, school, group, tipo, status }: Filters) =>
  events.filter(
    (event) =>
      (!tipo || tipo === event.eventKey || tipo === event.row.tipo) &&
      (!day || day === event.dayKey) &&
      (!school || school === event.schoolSlug) &&
      (!group || group === event.groupSlug) &&
      hasStatus(event, status),
  );

/** Never empty; the first is the newest. */
export interface Pile {
  key: string;
  first: FeedEvent;
  events: FeedEvent[];
}

const pile = (events: FeedEvent[], keyOf: (event: FeedEvent) => string): Pile[] =>
  groupBy(events, keyOf).map(([key, events]) => ({ key, first: events[0]!, events }));

const newestDayFirst = ({ first: a }: Pile, { first: b }: Pile) =>
  Number(a.dayKey < b.dayKey) - Number(a.dayKey > b.dayKey);

/** One for each day, school and class group. */
export const bucketsOf = (events: FeedEvent[]): Pile[] =>
  pile(events, (event) => event.bucketKey).sort(
    (a, b) => newestDayFirst(a, b) || compareTexts(a.first.schoolName, b.first.schoolName),
  );

export const studentsOf = (bucket: Pile): Pile[] =>
  pile(bucket.events, (event) => event.studentKey).sort((a, b) =>
    compareTexts(a.first.studentName, b.first.studentName),
  );

/** How many events must be drawn for this row to be among them; 0 when it is in no bucket. */
export function placeOf(id: string, buckets: Pile[]): number {
  const holds = ({ events }: Pile) => events.some(({ row }) => row.id === id);
  const sizeOf = (piles: Pile[]) => piles.reduce((sum, { events }) => sum + events.length, 0);
  const at = buckets.findIndex(holds);
  if (at < 0) return 0;
  const students = studentsOf(buckets[at]!);
  return sizeOf(buckets.slice(0, at)) + sizeOf(students.slice(0, students.findIndex(holds) + 1));
}

export interface Choice {
  value: string;
  label: string;
}

export function choicesOf(events: FeedEvent[]): Record<'day' | 'school' | 'group', Choice[]> {
  const byName = (slug: 'schoolSlug' | 'groupSlug', name: 'schoolName' | 'groupName') =>
    pile(events, (event) => event[slug])
      .map(({ key, first }) => ({ value: key, label: first[name] }))
      .sort((a, b) => compareTexts(a.label, b.label));
  return {
    day: pile(events, (event) => event.dayKey)
      .sort(newestDayFirst)
      .map(({ key, events }) => ({ value: key, label: formatDate(last(events)!.time) })),
    school: byName('schoolSlug', 'schoolName'),
    group: byName('groupSlug', 'groupName'),
  };
}
