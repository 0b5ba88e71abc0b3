/*
 * Checks the ranking's rules on small made-up rows: the level on a card, the matching of schools,
 * the order of class lists and the search. The last test drives the throttle with a fake clock, so
 * ten seconds of changes pass at once. Nothing here needs a page or a backend.
 */
import { expect, test, vi } from 'vitest';
import { throttled } from './throttle.ts';
import * as rules from './rules.ts';

const row = (more: Partial<rules.RankingRow>) =>
  ({ nome_completo: 'Ana', ...more }) as rules.RankingRow;

test('ten points decide the level on a card, whatever is stored', () => {
  expect(rules.rankedLevel({ pontos: 9, nivel: 1 })).toBe(0);
  expect(rules.rankedLevel({ pontos: 10, nivel: 0 })).toBe(1);
});

test('a school is known by any spelling of its slug or name', () => {
  // The first row matches by slug, the second by name with its accents folded, and the third has
  // neither.
  const rows = [row({ escola_slug: 'Sorandel 2' }), row({ escola_nome: 'SÃO JOSÉ' }), row({})];
  expect(rules.rowsOfSchool(rows, 'sorandel-2', 'Sao Jose')).toEqual(rows.slice(0, 2));
  // An empty name must not match the rows that have no school name.
  expect(rules.rowsOfSchool(rows, 'outra', '')).toEqual([]);
});

test('the class lists stand by group, roll number and name, without links', () => {
  const line = (nome_completo: string, ordem: number, numero_chamada: number | null) =>
    ({ nome_completo, numero_chamada, grupos_turma: { ordem } }) as rules.RosterLine;
  // Group 0 counts as 999, so D comes last despite its roll number 1. C has no number and follows
  // A and B, which tie on 2 and are parted by name.
  const ranked = rules.rankRoster([
    line('D', 0, 1),
    line('C', 1, null),
    line('B', 1, 2),
    line('A', 1, 2),
  ]);
  expect(ranked.map((row) => row.nome_completo).join('')).toBe('ABCD');
  expect(rules.profileAddress(ranked[0]!)).toBeNull();
});

test('a code is found with or without its dashes, and seven at most', () => {
  // The codes run from GDA-100-1A to GDA-108-1A. "gda103" fits only the fourth, while "GDA-10"
  // fits all nine and is cut to seven.
  const rows = Array.from({ length: 9 }, (_, n) => row({ student_code: `GDA-10${n}-1A` }));
  expect(rules.findStudents(rows, 'gda103')).toEqual([rows[3]]);
  expect(rules.findStudents(rows, 'GDA-10')).toHaveLength(7);
});

test('a steady stream of changes is followed at intervals, the last one too', () => {
  vi.useFakeTimers();
  let [changes, seen, reads] = [0, 0, 0];
  const reload = throttled(() => ([seen, reads] = [changes, reads + 1]), 400, 4000);
  // Forty changes, 250 ms apart. The runs fall at 400, 4400, 8400 and 12400 ms; the last comes
  // after the final change at 9750 and so sees all forty.
  while (changes < 40) {
    changes++;
    reload();
    vi.advanceTimersByTime(250);
  }
  vi.runAllTimers();
  vi.useRealTimers();
  expect([seen, reads]).toEqual([40, 4]);
});
