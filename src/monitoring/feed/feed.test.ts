/*
 * Checks how rows become events, how events are filtered and grouped, and how EventLog merges
 * readings with live changes, all on rows made by hand. Small helpers build a row with a fixed
 * time and join the ids of a list into one string, so a single short word checks both which events
 * remain and their order. As the times are equal, the order in the log tests is that in which rows
 * entered it.
 */
import { expect, test } from 'vitest';
import { bucketsOf, filterEvents, studentsOf, type Filters } from './grouping.ts';
import { EventLog } from './log.ts';
import { derive, extractMeta, type InfractionRow } from './rows.ts';

const row = (id: string, more: Partial<InfractionRow> = {}): InfractionRow => ({
  id,
  created_at: '2026-03-02T15:00:00Z',
  tipo: 'saida_app',
  ...more,
});
const ids = (events: { row: InfractionRow }[]) => events.map(({ row }) => row.id).join('');
const meta = (context: object) => ({ motivo_aluno: `Saiu.[KLV_META]${JSON.stringify(context)}` });

test.each([
  ['a [KLV_META]{"x":1} b[KLV_META]{"v":1}', 'a [KLV_META]{"x":1} b', { v: 1 }],
  ['a[KLV_META]{oops', 'a[KLV_META]{oops', {}],
  [' a [KLV_META]', 'a', {}],
  ['a[KLV_META]null', 'a', {}],
])('the reason %j', (raw, text, meta) => expect(extractMeta(raw)).toEqual({ text, meta }));

test('a meta of any shape is only data', () => {
  // Each value is a trap: a name that plain objects inherit, an object that throws when turned
  // into a string, and a number sent as text. None may reach the event, so the row's own values
  // and the fixed texts show instead.
  const hostile = { event_key: 'constructor', school_name: { toString: 0 }, outside_seconds: '9' };
  expect(derive(row('a', { serie: '1ª Série', ...meta(hostile) }))).toMatchObject({
    eventLabel: 'saida_app',
    schoolName: 'Escola nao identificada',
    groupSlug: '1ª Série|sem-turma',
    detail: 'Saiu.',
  });
});

test.each([
  ['', 'pd'],
  ['pendente', 'ps'],
  ['descartado', 'db'],
  ['registrado', 'sb'],
])('the status %j', (status, kept) => {
  const [discarded, saved] = [{ descartado_professor: true }, { registrado_relatorio: true }];
  // One row for each combination of the two marks: neither, discarded, saved, both.
  const rows = [
    row('p'),
    row('d', discarded),
    row('s', saved),
    row('b', { ...discarded, ...saved }),
  ];
  const events = rows.map((one) => derive(one));
  expect(ids(filterEvents(events, { status } as Filters))).toBe(kept);
});

test("days follow the student's calendar, and namesakes stay two", () => {
  const of = (aluno_id: string, aluno_nome: string, session_day: string, school_name: string) =>
    derive(
      row(aluno_id, {
        aluno_id,
        aluno_nome,
        ...meta({ session_day, school_name, school_slug: school_name }),
      }),
    );
  // The rows share one created_at, so session_day alone sets the days apart. Á must sort before B,
  // and the two called Ênio come before Zé yet stay separate, because their aluno_id differs.
  const buckets = bucketsOf([
    of('1', 'Ana', '2026-03-01', 'A'),
    of('2', 'Zé', '2026-03-02', 'B'),
    of('3', 'Ênio', '2026-03-02', 'B'),
    of('4', 'Ênio', '2026-03-02', 'B'),
    of('5', 'Ana', '2026-03-02', 'Á'),
  ]);
  const students = buckets.map((bucket) => studentsOf(bucket).map(({ key }) => key));
  expect(students).toEqual([['5'], ['3', '4', '2'], ['1']]);
});

test('an event is hers by either sign-in, whatever its row calls her', () => {
  const log = new EventLog(() => {});
  const place = {
    escola_slug: 'a',
    escola_nome: 'A',
    grupo_turma_slug: '1',
    grupo_turma_nome: '1ª',
  };
  log.setRoster([{ id: 'line', profile_id: 'account', nome_completo: 'Clara', ...place }]);
  log.hear(row('e', { aluno_id: 'account', aluno_nome: 'Professor' }), 'INSERT');
  expect(log.events[0]).toMatchObject({ studentName: 'Clara', schoolName: 'A', groupName: '1ª' });
});

test('a reading drops what is gone, and undoes nothing that happened while it ran', async () => {
  const log = new EventLog(() => {});
  for (const id of 'abg') log.hear(row(id), 'INSERT');
  // The second page is stale on purpose: between the pages b is discarded, c is heard as
  // discarded, and d is deleted.
  async function* pages() {
    yield [row('a')];
    log.hear(row('n'), 'INSERT');
    log.apply(['b'], { descartado_professor: true });
    log.hear(row('c', { descartado_professor: true }), 'UPDATE');
    log.hear(row('d'), 'DELETE');
    yield [row('b'), row('c'), row('d')];
  }
  await log.read(pages(), 'all');
  // g was known before and is on no page, so it goes. n arrived during the reading and stays, d
  // does not come back, and c enters in its changed form.
  expect(ids(log.events)).toBe('abnc');
  expect(ids(log.events.filter(({ row }) => row.descartado_professor))).toBe('bc');
});
