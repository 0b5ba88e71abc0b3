/*
 * Checks how a class-list line becomes an identity, how a sign-in's answer is laid over it, and by
 * what text a student picks her own line.
 */
import { expect, test } from 'vitest';
import { describeMatch, toAlunoSession, toIdentity } from './identity.ts';

/**
 * The code and the school fields name different schools, so the expectations show which one was
 * used. Call number 0 counts as none: null in an identity, a dash in the description.
 */
const line = {
  nome_completo: 'Lia Marcador de Souza',
  student_code: 'GDA-801-8A-SRD2',
  escola_slug: 'padre-dornavel',
  escola_nome: 'E.E. Rural Pe. Dornavel',
  grupo_turma_slug: null,
  grupo_turma_nome: '8º e 9º Anos',
  serie: '8º Ano',
  turma_original: 'A',
  numero_chamada: 0,
};

test('the code decides school and group; the rest comes from the class list', () => {
  expect(toIdentity(line)).toEqual({
    student_code: 'GDA-801-8A-SRD2',
    escola_slug: 'sorandel-2',
    escola_nome: 'Sorandel 2',
    grupo_turma_slug: 'srd2-8-9',
    grupo_turma_nome: '8º e 9º Anos',
    serie: '8º Ano',
    turma: 'A',
    segmento: '',
    numero_chamada: null,
  });
});

test("the sign-in's answer counts more than the class list, and its token is not in the record", () => {
  const student = toAlunoSession(toIdentity(line), {
    id: 'lia',
    nome_completo: 'Lia M. de Souza',
    escola_slug: null,
    turma: 'B',
    access_token: 'secret',
  });
  // The answer's null overwrites the school, but toIdentity runs again on the merged line and gets
  // sorandel-2 back from the student code.
  expect(student).toMatchObject({
    id: 'lia',
    nome_completo: 'Lia M. de Souza',
    role: 'aluno',
    escola_slug: 'sorandel-2',
    turma: 'B',
  });
  expect(JSON.stringify(student)).not.toContain('secret');
});

test('a student tells her line from others of her name', () => {
  expect(describeMatch(line)).toEqual([
    'E.E. Rural Pe. Dornavel\u00a0· 8º e 9º Anos\u00a0· 8º Ano\u00a0· Turma A',
    'Nº —',
    'GDA-801-8A-SRD2',
  ]);
  expect(describeMatch({ grupo_turma_nome: '1ª Série', serie: '1ª Série' })[0]).toBe('1ª Série');
});
