/*
 * Pins down how a school and a class group are told from uneven records: first from the code
 * alone, then from stored keys and free text, and last through the whole stored record. The
 * expected groups depend on the school catalogue and its aliases, so a change there can break
 * these tables. Only the reading of the stored record touches the device store.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStorage } from '../../tests/help/memory-storage.ts';
import {
  getForcedGroupKeyFromStudentCode,
  getForcedSchoolSlugFromStudentCode,
  normalizeAlunoSessionScope,
  readStoredAlunoSession,
  resolveAllowedGroupKey,
} from './student.ts';

beforeEach(() => {
  vi.stubGlobal('localStorage', memoryStorage());
});

// The grade is the first number in the part before the school, and only in codes of four parts or
// more: 8A gives 8, but AL-08-SRD2 is too short. The number is looked up as text, so 08 finds no
// group.
test.each([
  ['AL-0001-8A-SRD2', 'sorandel-2', 'srd2-8-9'],
  ['al-0001-em1-srd2', 'sorandel-2', 'srd2-em-1'],
  ['AL-0001-3-SRD2 ', 'sorandel-2', 'srd2-em-2-3'],
  ['AL-0001-2B-PDV', 'padre-dornavel', 'pdv-2-serie'],
  ['AL-08-SRD2', 'sorandel-2', null],
  ['AL-0001-08-SRD2', 'sorandel-2', null],
  ['0001SRD2', null, null],
  ['SRD2', 'sorandel-2', null],
])('the code %s belongs to %s, %s', (code, school, group) => {
  expect(getForcedSchoolSlugFromStudentCode(code)).toBe(school);
  expect(getForcedGroupKeyFromStudentCode(code, school)).toBe(group);
});

// A stored key counts only if the given school has that group; pdv-1-serie is unknown in
// sorandel-2, so the text decides. With no text at all the answer is null.
test.each([
  ['sorandel-2', 'srd2-8-9', {}, 'srd2-8-9'],
  ['sorandel-2', 'pdv-1-serie', { grupo_turma_nome: '2ª Série' }, 'srd2-em-2-3'],
  ['padre-dornavel', null, { grupo_turma_nome: '2ª Série' }, 'pdv-2-serie'],
  ['sorandel-2', null, { serie: '9º Ano' }, 'srd2-8-9'],
  ['sorandel-2', null, { grupo_turma_nome: '1ª Série do Ensino Médio' }, 'srd2-em-1'],
  ['padre-dornavel', 'turma-extinta', { serie: 'Noturno' }, null],
  ['padre-dornavel', null, {}, null],
])('in %s, group %s with %o opens %s', (school, key, identity, group) => {
  expect(resolveAllowedGroupKey(school, key, identity)).toBe(group);
});

test('the code corrects a record that names the wrong school', () => {
  const stored = {
    student_code: 'AL-0007-2-SRD2',
    escola_slug: 'padre-dornavel',
    grupo_turma_slug: 'pdv-2-serie',
    school_switch_enabled: false,
    multi_school: false,
  };
  localStorage.setItem('klv-aluno', JSON.stringify(stored));
  const right = {
    student_code: 'AL-0007-2-SRD2',
    escola_slug: 'sorandel-2',
    escola_nome: 'Sorandel 2',
    grupo_turma_slug: 'srd2-em-2-3',
  };
  expect(readStoredAlunoSession()).toEqual(right);
  // Reading also writes the corrected record back, without the two switches.
  expect(JSON.parse(localStorage.getItem('klv-aluno')!)).toEqual(right);
});

test('a group that no rule knows stays as it was', () => {
  // With no code to go by and no matching name, the rules give null, and the old slug is left
  // rather than erased.
  const record = { escola_slug: 'padre-dornavel', grupo_turma_slug: 'turma-extinta' };
  expect(normalizeAlunoSessionScope(record).grupo_turma_slug).toBe('turma-extinta');
});
