/*
 * Checks how class lists, accounts and profiles are joined into one roster, and what filters,
 * counts and notice targets make of it. The first table runs small rosters through the merge and
 * compares only who was joined with whom. The later tests share one merged roster of three pupils,
 * built once when the module loads, so a change to it affects all of their expectations. They must
 * not alter it.
 */
import { expect, test } from 'vitest';
import {
  filterStudentsByMagoTarget,
  getMagoTargetLabel,
  targetChoices,
} from '../notices/targets.ts';
import { countStudents, filterStudents } from './filters.ts';
import { mergeRoster, type AlunoRow, type RosterSources } from './merge.ts';

/**
 * Everybody starts in the same grade, school and group, so a case shows just what differs. There
 * is no roll number by default, hence no seat to join by.
 */
const person = (id: string, nome_completo: string, more: Partial<AlunoRow> = {}): AlunoRow => ({
  id,
  nome_completo,
  serie: '1ª Série',
  escola_id: 'pdv',
  grupo_turma_id: 'g1',
  ...more,
});
/**
 * Spread into a person, this moves her to the other school and its group.
 */
const elsewhere = { escola_id: 'srd', grupo_turma_id: 'g8' };

const merge = (sources: Partial<RosterSources>) =>
  mergeRoster({
    lines: [],
    accounts: [],
    profiles: [],
    schools: [
      { id: 'pdv', slug: 'padre-dornavel', nome: 'Dornavel' },
      { id: 'srd', slug: 'sorandel-2', nome: 'Sorandel 2' },
    ],
    groups: [
      { id: 'g1', slug: 'pdv-1-serie', nome_exibicao: '1ª Série' },
      { id: 'g8', slug: 'srd2-8-9', nome_exibicao: '8º e 9º Anos' },
    ],
    ...sources,
  });

// Each row holds a title, the class list lines, the accounts and the expected pairs. "L+A" is a
// line joined with an account, "L+" a line without one, and "+A" an account that is on no list.
test.each<[string, AlunoRow[], AlunoRow[], string[]]>([
  [
    'a code joins whatever else differs',
    [person('L', 'Ana', { student_code: 'X-1' })],
    [person('A', 'Bia', { student_code: ' X-1 ', ...elsewhere })],
    ['L+A'],
  ],
  [
    'a later line’s code comes before an earlier line’s name and seat',
    [person('L1', 'Ana', { numero_chamada: 1 }), person('L2', 'Ana', { student_code: 'X-2' })],
    [person('A', 'Ana', { student_code: 'X-2', numero_chamada: 1 })],
    ['L1+', 'L2+A'],
  ],
  [
    'a seat joins a corrected name, also seat 0',
    [person('L', 'Ana', { student_code: 'X-1', numero_chamada: 0 })],
    [person('A', 'Anna', { numero_chamada: 0 })],
    ['L+A'],
  ],
  ['no roll number is no seat', [person('L', 'Ana')], [person('A', 'Bia')], ['L+', '+A']],
  [
    'a newcomer doesn’t inherit the account of whoever had her seat',
    [person('L', 'Ana', { student_code: 'X-9', numero_chamada: 1 })],
    [person('A', 'Bia', { student_code: 'X-1', numero_chamada: 1 })],
    ['L+', '+A'],
  ],
  [
    'a name joins across groups, however it is spelt',
    [person('L', 'José  Antônio')],
    [person('A', ' JOSE ANTONIO', { grupo_turma_id: 'g2' })],
    ['L+A'],
  ],
  ['but never across schools', [person('L', 'Ana')], [person('A', 'Ana', elsewhere)], ['L+', '+A']],
  [
    'namesakes don’t share an account',
    [person('L1', 'Ana', { numero_chamada: 1 }), person('L2', 'Ana', { numero_chamada: 2 })],
    [person('A', 'Ana', { numero_chamada: 2 })],
    ['L1+', 'L2+A'],
  ],
])('%s', (_name, lines, accounts, joined) => {
  // No profiles are passed, so the result depends on the pairing of lines with accounts alone. The
  // order counts too: lines first, then the accounts left over.
  const merged = merge({ lines, accounts });
  expect(merged.map((one) => `${one.roster_id ?? ''}+${one.aluno_id ?? ''}`)).toEqual(joined);
});

/**
 * Ana's line and account share a code although the names differ. Bia has no account, but her
 * profile matches by name and group. Caio has an account without line or school, and P9 matches
 * nobody.
 */
const school = merge({
  lines: [
    person('L1', 'Ana Lúcia', { student_code: 'GDA-1', turma_original: 'A', numero_chamada: 1 }),
    person('L2', 'Bia', { serie: '8º Ano', turma_original: 'A', ...elsewhere }),
  ],
  accounts: [
    person('A1', 'Ana Lúcia Reis', { student_code: 'GDA-1', serie: '', has_password: true }),
    person('A3', 'Caio', { turma: 'B', escola_id: null, grupo_turma_id: null }),
  ],
  profiles: [person('P2', 'Bia', { pontos: 12, ...elsewhere }), person('P9', 'Só Perfil')],
});

test('the account’s values come first, the list’s fill in, and a profile alone is nobody', () => {
  // A1 has an empty grade in the account, so "1ª Série" comes from her line, as do class A and
  // roll number 1. P9 adds no fourth pupil.
  expect(school).toMatchObject([
    { id: 'A1', nome_completo: 'Ana Lúcia Reis', serie: '1ª Série', turma: 'A', numero_chamada: 1 },
    { id: 'L2', has_account: false, profile_id: 'P2', pontos: 12, escola_nome: 'Sorandel 2' },
    { id: 'A3', roster_id: null, turma_original: 'B', escola_slug: '' },
  ]);
  // Caio has no school or group, so he counts in the total but in neither school, and adds no
  // group. He and Bia are the two without a password.
  expect(countStudents(school)).toEqual({
    total: 3,
    pdv: 1,
    srd2: 1,
    grupos: 2,
    withoutPassword: 2,
  });
});

test.each([
  [{ search: 'gda-' }, ['A1']],
  [{ search: 'LÚ' }, ['A1']],
  [{ grade: '8º Ano' }, ['L2']],
  [{ school: 'sorandel-2', search: 'ana' }, []],
])('filters %o', (filters, ids) => {
  // Each row names only the filters it sets; the rest stay empty and let everybody through. In the
  // last row Ana is found by name but belongs to the other school, so nobody remains.
  const none = { search: '', school: '', group: '', grade: '' };
  expect(filterStudents(school, { ...none, ...filters }).map(({ id }) => id)).toEqual(ids);
});

// Class A reaches pupils of both schools, since only the class name is compared. A group that
// nobody belongs to is labelled with its stored value, and " B " is the older form without a
// prefix, trimmed before use.
test.each([
  [null, '📢 Geral', ['A1', 'L2', 'A3']],
  ['school:sorandel-2', '🏫 Sorandel 2', ['L2']],
  ['group:gone', '🧭 gone', []],
  ['turma:A', '🏰 Turma A', ['A1', 'L2']],
  [' B ', '🏰 Turma B', ['A3']],
])('a notice for %s', (target, label, ids) => {
  expect(getMagoTargetLabel(school, target)).toBe(label);
  expect(filterStudentsByMagoTarget(school, target).map(({ id }) => id)).toEqual(ids);
});

test('a class name is offered once, whichever schools have it', () => {
  // The school and group choices are left out here. Ana and Bia are both in class A at different
  // schools, yet it appears once.
  const classes = targetChoices(school).filter(({ value }) => value.startsWith('turma:'));
  expect(classes.map(({ value }) => value)).toEqual(['turma:A', 'turma:B']);
});
