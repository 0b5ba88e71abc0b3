import { expect, test } from 'vitest';
import { deadlineIn, eaStatusInfo, findProblem, hoursLeft } from './rules.ts';

const now = Date.parse('2026-03-01T12:00:00Z');

test.each([
  [true, '2026-03-01T14:10:30Z', 'Faltam 2h 10min', '3'],
  [true, '2026-03-01T12:12:00Z', 'Faltam 12min', '1'],
  [true, '2026-03-01T12:00:00Z', 'Expirada', ''],
  [false, '2026-03-01T13:00:00Z', 'Encerrada', '1'],
])('active %s until %s: %s', (ativa, prazo_at, label, hours) => {
  expect(eaStatusInfo({ ativa, prazo_at }, now).label).toBe(label);
  expect(hoursLeft(prazo_at, now)).toBe(hours);
});

test('any hours above 0 that end in a date will do', () => {
  expect(deadlineIn('0.5', now)).toBe('2026-03-01T12:30:00.000Z');
  for (const hours of ['', '0', '-1', '1e30']) expect(deadlineIn(hours, now)).toBeNull();
});

test.each([
  ['', true],
  ['https://escola.example/a.pdf', true],
  ['escola.example/a.pdf', false],
  ['javascript:alert(1)', false],
])('the attachment "%s"', (anexoUrl, fine) => {
  const draft = { tema: 'T', questoes: 'Q', hours: '1', groupIds: ['g'], anexoUrl };
  expect(findProblem(draft) === null).toBe(fine);
});
