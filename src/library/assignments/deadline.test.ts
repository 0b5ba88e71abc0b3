/*
 * Checks the wording of deadlines against a fixed moment handed in as `now`, so the results don't
 * hang on the clock.
 */
import { expect, test } from 'vitest';
import { describeDeadline, timeLeft } from './deadline.ts';

/**
 * Months count from zero: this is 4 May 2026, noon UTC.
 */
const now = Date.UTC(2026, 4, 4, 12);
const read = (seconds: number, ativa = true) => {
  const prazo_at = new Date(now + seconds * 1000).toISOString();
  const { open, before, time, after } = describeDeadline({ prazo_at, ativa }, now);
  return [open, before + time + after];
};

test('an activity counts down without days, then ends', () => {
  // 108,309 seconds make 30h 5min 9s. The pattern leaves the last digit of the day and the time of
  // day open.
  expect(read(30 * 3600 + 5 * 60 + 9)).toEqual([
    true,
    expect.stringMatching(/^⏳ Disponível por mais 30h 5min 9s — até 0\d\/05\/2026, \d\d:\d\d$/),
  ]);
  expect(read(0)).toEqual([false, expect.stringMatching(/^⏳ Esta atividade encerrou em 04\/05/)]);
  expect(read(60, false)).toEqual([false, '⏳ Esta atividade foi encerrada pelo professor.']);
});

test.each([
  [65, '1h 5min restantes'],
  [40, '40min restantes'],
  [26 * 60, '26h 0min restantes'],
  [0, null],
  [-5, null],
])('%i minutes before a deadline', (minutes, said) => {
  expect(timeLeft(new Date(now + minutes * 60_000).toISOString(), now)).toBe(said);
});
