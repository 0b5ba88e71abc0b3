/*
 * Holds the wording helpers to fixed examples for names, grades and choices. The hand-written date
 * forms are compared with the browser's own Brazilian Portuguese ones instead, so a wrong month
 * name or separator shows up.
 */
import { expect, test } from 'vitest';
import {
  distinctSorted,
  foldName,
  formatDateTime,
  formatDayAndMonth,
  formatGrade,
  formatMonth,
  formatSeconds,
  initials,
} from './wording.ts';

// Only the first and last words count, so "da" and "dos" leave no letter, and a single word gives
// one letter.
test.each([
  ['  érica  da Silva ', 'ÉS'],
  [' ana  capítulo dos santos ', 'AS'],
  ['Lia', 'L'],
  ['Érico', 'É'],
  ['   ', '?'],
  [null, '?'],
])('the initials of %j are %s', (name, letters) => expect(initials(name)).toBe(letters));

test('two spellings of a name fold to one', () => {
  expect(foldName(' ANA  CAPÍTULO')).toBe(foldName('ana capitulo'));
});

test('a zero is a grade; nothing is none', () => {
  // 8.25 lies exactly between two tenths and `toFixed` takes the upper one, hence "8,3".
  const grades = [7, '8.25', 0, '', null, 'x'].map((grade) => formatGrade(grade, '-'));
  expect(grades).toEqual(['7,0', '8,3', '0,0', '-', '-', '-']);
  expect([null, '', 'ontem'].map((time) => formatDateTime(time, '-'))).toEqual(['-', '-', '-']);
});

test('choices stand once each, numbers by their value', () => {
  // " 2 " equals "2" once trimmed, and 10 comes last because digits are compared as numbers.
  expect(distinctSorted([10, '2', ' 2 ', '', null, 1])).toEqual(['1', '2', '10']);
});

test('times are written as the language writes them', () => {
  const day = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;
  const time = { hour: '2-digit', minute: '2-digit' } as const;
  const forms = [
    [formatDateTime, { ...day, ...time }],
    [formatSeconds, { ...time, second: '2-digit' }],
    [formatDayAndMonth, { day: '2-digit', month: 'long' }],
    [formatMonth, { month: 'short', year: 'numeric' }],
  ] as const;
  for (let month = 0; month < 12; month += 1) {
    // Day, hour and second grow with the month, from 1, 0 and 0 to 23, 22 and 55, so values with
    // and without a leading zero both occur.
    const date = new Date(2026, month, 2 * month + 1, 2 * month, month + 4, 5 * month);
    for (const [write, form] of forms)
      expect(write(date)).toBe(new Intl.DateTimeFormat('pt-BR', form).format(date));
  }
});
