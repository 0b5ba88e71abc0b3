import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { makeToken } from '../server/tokens.ts';
import { clientWithToken, signInStudent, visitorClient } from '../tests/school.ts';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
});
afterAll(() => server.close());

const call = async (procedure: string, args: object) => {
  const { data, error } = await visitorClient(server.url).rpc(procedure, args);
  expect(error).toBeNull();
  return data;
};

describe('finding a name on the class lists', () => {
  test('accents, case and blanks do not matter; parts of a name find nobody', async () => {
    expect(
      await call('find_student_roster', { p_nome: ' alice  TINTEIRO da silva' }),
    ).toMatchObject({
      found: true,
      ambiguous: false,
      nome_completo: 'Alice Tinteiro da Silva',
      escola_slug: 'padre-dornavel',
      grupo_turma_slug: 'pdv-1-serie',
    });
    for (const p_nome of ['Alice', '%', '', null]) {
      const answer = await call('find_student_roster', { p_nome });
      expect(answer).toMatchObject({
        found: false,
        error: expect.stringContaining('não encontrado'),
      });
    }
  });

  test('a name on several lines brings them all, and the code tells them apart', async () => {
    const { ambiguous, matches } = await call('find_student_roster', {
      p_nome: 'Ana Capítulo dos Santos',
    });
    expect(ambiguous).toBe(true);
    expect(matches).toHaveLength(3);

    const classmates = matches.slice(0, 2);
    const scope = { p_escola_slug: 'padre-dornavel', p_grupo_turma_slug: 'pdv-1-serie' };
    expect(await call('check_aluno', { p_nome: 'Ana Capítulo dos Santos', ...scope })).toEqual({
      error: expect.stringContaining('mais de um cadastro'),
    });
    const ids = new Set();
    for (const { nome_completo, student_code } of classmates) {
      ids.add((await signInStudent(server.url, nome_completo, student_code)).id);
    }
    expect(ids.size).toBe(2);
  });
});

test('the first access makes the password once; it is then enough to come back', async () => {
  const who = {
    p_nome: 'Davi Prefácio Moreira',
    p_escola_slug: 'padre-dornavel',
    p_grupo_turma_slug: 'pdv-1-serie',
  };
  expect(await call('check_aluno', who)).toMatchObject({ first_access: true });
  expect(await call('login_aluno', { ...who, p_senha: 'qualquer' })).toEqual({
    first_access: true,
    nome_completo: 'Davi Prefácio Moreira',
  });
  expect(await call('set_student_password', { ...who, p_senha: '12345' })).toHaveProperty('error');

  const first = await call('set_student_password', { ...who, p_senha: 'meu segredo' });
  expect(first).toMatchObject({ role: 'aluno', student_code: 'GDA-104-1A-PDV', turma: 'A' });
  expect(await call('check_aluno', who)).toMatchObject({ first_access: false });
  expect(await call('set_student_password', { ...who, p_senha: 'de outra pessoa' })).toEqual({
    error: expect.stringContaining('já tem uma senha'),
  });
  expect(await call('login_aluno', { ...who, p_senha: 'de outra pessoa' })).toEqual({
    error: expect.stringContaining('Senha incorreta'),
  });
  const again = await call('login_aluno', { ...who, p_senha: 'meu segredo' });
  expect(again.id).toBe(first.id);

  // Whatever the answers and the tables show, it is never the hash.
  const { data } = await clientWithToken(server.url, again.access_token).from('alunos').select();
  expect(JSON.stringify([first, again, data])).not.toContain('$2a$');
});

test('guessing a password gets slow for that student alone', async () => {
  const guess = { p_nome: 'Caio Lombada Ferreira', p_senha: 'pergaminhu' };
  for (let miss = 0; miss < 5; miss++) {
    expect((await call('login_aluno', guess)).error).toContain('Senha incorreta');
  }
  const waiting = await call('login_aluno', { ...guess, p_senha: 'pergaminho' });
  expect(waiting).toEqual({ error: expect.stringMatching(/Espere (30|2\d) segundos/) });
  await signInStudent(server.url, 'Alice Tinteiro da Silva');

  await server.database.asOwner.exec(
    `update private.student_passwords set wait_until = now() where wait_until is not null`,
  );
  await signInStudent(server.url, 'Caio Lombada Ferreira');
});

test('only a genuine token in force speaks for a student', async () => {
  const alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  const claims = JSON.parse(atob(alice.access_token.split('.')[1]!));
  expect(claims).toMatchObject({ sub: alice.id, role: 'authenticated' });
  const days = (claims.exp - claims.iat) / 86_400;
  expect(days).toBeGreaterThan(30);
  expect(days).toBeLessThan(397);

  const read = async (token: string) =>
    (await clientWithToken(server.url, token).from('alunos').select('id').eq('id', alice.id)).error
      ?.message;
  const [head, , signature] = alice.access_token.split('.');
  const other = btoa(JSON.stringify({ ...claims, sub: crypto.randomUUID() }));
  expect(await read(alice.access_token)).toBeUndefined();
  expect(await read(`${head}.${other}.${signature}`)).toBe('JWSError JWSInvalidSignature');
  expect(await read(makeToken(claims, 'another key'))).toBe('JWSError JWSInvalidSignature');
  expect(await read(makeToken({ ...claims, exp: 1 }, server.database.secret))).toBe('JWT expired');
});
