/*
 * Runs the sign-in procedures against a real server started once for all the tests here, and
 * checks what a visitor, a student, a classmate and a teacher each get back. Most steps go over
 * HTTP through the visitor's client; the waiting rules are tried straight on the database, where
 * the caller's address can be chosen. The tests share one database, so passwords, counted tries
 * and corrected names stay behind for whatever runs later. Within a test the order matters too: a
 * first access can happen once, and a wait begins only after enough misses.
 */
import type { Transaction } from '@electric-sql/pglite';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { callerHeader } from '../server/http.ts';
import { startServer, type RunningServer } from '../server/main.ts';
import { makeToken } from '../server/tokens.ts';
import {
  clientWithToken,
  signInStudent,
  signInTeacher,
  visitorClient,
} from '../tests/help/school.ts';

let server: RunningServer;
// Port 0 lets the system pick a free port, so the tests must take the address from server.url and
// never write it out.
beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
});
afterAll(() => server.close());

/**
 * A refusal by a procedure arrives inside data, as an error field, while the client's own error
 * means that the call itself failed. This helper rules out the second kind, so a test may compare
 * the answer alone.
 */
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
    // A piece of a name, the SQL wildcard, an empty name and null must all end in the same polite
    // refusal. If the percent sign were matched as a pattern, it would bring up the whole list.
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

    // These two share the school and the class group given in scope, so even the name with its
    // scope fits more than one record. check_aluno then has to refuse instead of choosing one of
    // them.
    const classmates = matches.slice(0, 2);
    const scope = { p_escola_slug: 'padre-dornavel', p_grupo_turma_slug: 'pdv-1-serie' };
    expect(await call('check_aluno', { p_nome: 'Ana Capítulo dos Santos', ...scope })).toEqual({
      error: expect.stringContaining('mais de um cadastro'),
    });
    // A set drops duplicates: if both codes led to the same student, its size would be 1.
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
  // Signing in before a password exists must neither fail nor quietly keep the given word as the
  // password: the answer points to the first access, which is still open below.
  expect(await call('login_aluno', { ...who, p_senha: 'qualquer' })).toEqual({
    first_access: true,
    nome_completo: 'Davi Prefácio Moreira',
  });
  // Five characters are refused, and the refusal must not use up the first access, since the next
  // call still sets a password.
  expect(await call('set_student_password', { ...who, p_senha: '12345' })).toHaveProperty('error');

  const first = await call('set_student_password', { ...who, p_senha: 'meu segredo' });
  expect(first).toMatchObject({ role: 'aluno', student_code: 'GDA-104-1A-PDV', turma: 'A' });
  expect(await call('check_aluno', who)).toMatchObject({ first_access: false });
  // Setting a password needs no proof beyond the name and class, so it must work once; otherwise
  // anyone who knows the name could replace it.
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
  // Bcrypt hashes begin with this marker. Searching the whole serialized text finds one in
  // whatever field it might turn up.
  expect(JSON.stringify([first, again, data])).not.toContain('$2a$');
});

test('whoever keeps trying must wait; she herself, elsewhere, need not', async () => {
  // Runs the procedure as the anon role with a caller address of the test's choosing; over HTTP
  // all the calls would come from this one machine. The result is boiled down to 'in' for a token,
  // the error text for a refusal, or 'answered' for anything else.
  const attempt = async (address: string, procedure: string, password = '') => {
    // check_aluno is called without a password, so the argument is left out for it.
    const given = procedure === 'check_aluno' ? '' : `, p_senha => '${password}'`;
    const sql = `select ${procedure}(p_nome => 'Caio Lombada Ferreira' ${given}) as answer`;
    const work = (tx: Transaction) => tx.query<{ answer: Record<string, string> }>(sql);
    const headers = { [callerHeader]: address };
    const { answer } = (await server.database.as({ role: 'anon' }, work, headers)).rows[0]!;
    return answer.access_token ? 'in' : (answer.error ?? 'answered');
  };
  // Nine misses are still answered as plain wrong passwords, and so is the check that follows
  // them; the wait shows from the next call on.
  for (let miss = 0; miss < 9; miss++) {
    expect(await attempt('10.0.0.1', 'login_aluno', 'errada')).toContain('Senha incorreta');
  }
  expect(await attempt('10.0.0.1', 'check_aluno')).toBe('answered');
  // The wait covers all three procedures, and holds even for the right password, which the second
  // address below proves to be right. The pattern takes 30 or 20 to 29, because seconds may pass
  // between the calls.
  for (const procedure of ['check_aluno', 'login_aluno', 'set_student_password']) {
    expect(await attempt('10.0.0.1', procedure, 'pergaminho')).toMatch(/Espere (30|2\d) segundos/);
  }
  // Tries are counted by address, so another one gets in at once. This success also matters for
  // the next step, which starts from the rows marked as hers.
  expect(await attempt('10.0.0.2', 'login_aluno', 'pergaminho')).toBe('in');

  // Many strange addresses together are slowed too, but not the one that she has signed in from.
  await server.database.asOwner.exec(`insert into private.sign_in_tries (person, address, count)
    select person, n, 9 from private.sign_in_tries, generate_series(1, 25) as n where hers`);
  // For one row marked hers, the insert adds addresses 1 to 25 with 9 tries each, 225 together.
  // This address has no misses of its own, so the long wait can come only from the others' tries.
  expect(await attempt('10.0.0.3', 'login_aluno', 'pergaminho')).toContain('Espere 60 minutos');
  expect(await attempt('10.0.0.2', 'login_aluno', 'pergaminho')).toBe('in');
});

test('a name that the teacher has corrected signs in, and the old one still does', async () => {
  // The id is taken before the correction, to show below that both names lead to the same record
  // and that no second one is made.
  const { id } = await signInStudent(server.url, 'Helena Parágrafo Rocha');
  const teacher = await signInTeacher(server.url);
  await teacher.from('alunos').update({ nome_completo: 'Helena Pará Rocha' }).eq('id', id);
  for (const name of ['helena pará rocha', 'Helena Parágrafo Rocha']) {
    const found = await call('find_student_roster', { p_nome: name });
    expect(found).toMatchObject({ found: true, student_code: 'GDA-203-2A-PDV' });
    expect((await signInStudent(server.url, name)).id).toBe(id);
  }
});

test('no classmate can read or hear that a password was reset', async () => {
  const beatriz = await signInStudent(server.url, 'Beatriz Glossário Nunes');
  const { id, client } = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  // Reads both places where a reset could show, as the classmate sees them. The list is ordered so
  // that two readings can be compared.
  const rows = async () => [
    (await client.from('alunos').select().order('id')).data,
    (await client.from('students_with_password').select()).data,
  ];
  const heard: string[] = [];
  await client.realtime.setAuth();
  const everything = { event: '*', schema: 'public' } as const;
  const channel = client
    .channel('all')
    .on('postgres_changes', everything, ({ table }) => heard.push(table));
  // The reset must wait until the channel reports back, or hearing nothing would prove nothing.
  await new Promise((joined) => channel.subscribe(joined));

  const before = await rows();
  const teacher = await signInTeacher(server.url);
  await teacher.rpc('reset_student_password', { p_aluno_id: beatriz.id });
  expect(await rows()).toEqual(before);
  // Changes are told in their order.
  await client.from('presence').insert({ id });
  // The insert into presence is a marker sent after the reset. Had the reset been announced, its
  // table would stand before this one, so a list with the marker alone proves the silence without
  // waiting for a fixed time.
  await vi.waitFor(() => expect(heard).toEqual(['presence']), 10_000);
  await client.removeAllChannels();
});

test('only a genuine token in force speaks for a student', async () => {
  const alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  // The middle one of a token's three parts holds its claims.
  const claims = JSON.parse(atob(alice.access_token.split('.')[1]!));
  expect(claims).toMatchObject({ sub: alice.id, role: 'authenticated' });
  // Both times are in seconds, and a day has 86,400 of them: a token of 2,592,000 seconds would be
  // exactly 30 days and fail the first bound.
  const days = (claims.exp - claims.iat) / 86_400;
  expect(days).toBeGreaterThan(30);
  expect(days).toBeLessThan(397);

  // Gives the refusal's message, or undefined when the row could be read.
  const read = async (token: string) =>
    (await clientWithToken(server.url, token).from('alunos').select('id').eq('id', alice.id)).error
      ?.message;
  const [head, , signature] = alice.access_token.split('.');
  // Another student's id under the old signature: the signature covers the claims, so changing
  // them must break it.
  const other = btoa(JSON.stringify({ ...claims, sub: crypto.randomUUID() }));
  expect(await read(alice.access_token)).toBeUndefined();
  expect(await read(`${head}.${other}.${signature}`)).toBe('JWSError JWSInvalidSignature');
  expect(await read(makeToken(claims, 'another key'))).toBe('JWSError JWSInvalidSignature');
  // Signed with the server's own key, so the signature holds and the expiry alone, one second into
  // 1970, is the ground for refusal.
  expect(await read(makeToken({ ...claims, exp: 1 }, server.database.secret))).toBe('JWT expired');
});
