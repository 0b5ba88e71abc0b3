import { expect, test } from 'vitest';
import { distinctSorted, foldName, formatDateTime, formatGrade, initials } from './wording.ts';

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
  const grades = [7, '8.25', 0, '', null, 'x'].map((grade) => formatGrade(grade, '-'));
  expect(grades).toEqual(['7,0', '8,3', '0,0', '-', '-', '-']);
  expect([null, '', 'ontem'].map((time) => formatDateTime(time, '-'))).toEqual(['-', '-', '-']);
});

test('choices stand once each, numbers by their value', () => {
  expect(distinctSorted([10, '2', ' 2 ', '', null, 1])).toEqual(['1', '2', '10']);
});
