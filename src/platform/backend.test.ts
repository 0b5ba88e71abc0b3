/*
 * Runs the backend door against a real server and its database, to see in whose name each request
 * is made. Every test opens the door anew with an empty device store, then signs people in and
 * watches what they may read or write. The server is shared by the whole file, so rows written by
 * one test are still there for the next. Port 0 lets the system pick a free port.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startServer, type RunningServer } from '../../server/main.ts';
import { signInStudent, teacherSignIn } from '../../tests/help/school.ts';
import { memoryStorage } from '../../tests/help/memory-storage.ts';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
});
afterAll(() => server.close());

/** The door as a page with these settings finds it. */
async function openPage(url = server.url) {
  // Without the reset the import would hand back the module that an earlier test loaded, with its
  // state; the settings must be in place before it loads again.
  vi.resetModules();
  vi.stubEnv('PUBLIC_SUPABASE_URL', url);
  vi.stubEnv('PUBLIC_SUPABASE_ANON', (await import('./sample-key.ts')).sampleKey);
  return import('./backend.ts');
}

beforeEach(() => {
  vi.stubGlobal('localStorage', memoryStorage());
});

test('requests speak for the student from her sign-in to her sign-out', async () => {
  const door = await openPage();
  const backend = (await door.getBackend())!;
  // A refused read has no data and counts as nought, the same as an empty list.
  const readable = async () => (await backend.from('alunos').select('id')).data?.length ?? 0;
  const alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  const event = { aluno_id: alice.id, tipo: 'saida_livro' };

  expect(await readable()).toBe(0);
  await expect(door.insertWithKeepalive('infracoes', event)).rejects.toThrow('permission denied');

  door.rememberStudentToken(alice.access_token);
  expect(await readable()).toBeGreaterThan(0);
  await door.insertWithKeepalive('infracoes', event);
  // Expecting exactly one row relies on order: the next test writes more events of this kind for
  // Alice into the same database.
  const written = await server.database.asOwner.query(
    `select aluno_id from infracoes where tipo = 'saida_livro' and motivo_aluno is null`,
  );
  expect(written.rows).toEqual([{ aluno_id: alice.id }]);

  door.forgetStudentToken();
  expect(await readable()).toBe(0);
});

test('an account’s session comes before the student’s token, with the library and without', async () => {
  const door = await openPage();
  const backend = (await door.getBackend())!;
  const caio = await signInStudent(server.url, 'Caio Lombada Ferreira');
  const alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  // Only the teacher may write down an event of somebody else.
  const event = { aluno_id: alice.id, tipo: 'saida_livro' };
  door.rememberStudentToken(caio.access_token);
  // The refusal shows that Caio's token can't write this event. It stays on the device, so the
  // insert at the end can succeed only if the teacher's session is preferred to it.
  await expect(door.insertWithKeepalive('infracoes', event)).rejects.toThrow('row-level security');

  const { data } = await backend.auth.signInWithPassword(teacherSignIn);
  expect((await backend.from('infracoes').insert(event)).error).toBeNull();
  // In a page the library keeps the session here by itself.
  localStorage.setItem('sb-127-auth-token', JSON.stringify(data.session));
  await door.insertWithKeepalive('infracoes', event);
});

/** Keeps an account's session on the device, with a token that ends in so many seconds. */
function keepSession(seconds: number, session: object | null): string {
  // A token's expiry is counted in seconds, while the clock gives milliseconds. Only this middle
  // part holds anything; the parts around it are filler, so the token is good for reading its
  // expiry and not for proving who somebody is.
  const payload = btoa(JSON.stringify({ exp: Date.now() / 1000 + seconds }));
  const access_token = `a.${payload}.a`;
  // The new token comes after the spread and replaces the session's own, while the rest, which a
  // renewal needs, stays.
  localStorage.setItem('sb-127-auth-token', JSON.stringify({ ...session, access_token }));
  return access_token;
}

test('an account’s token is renewed before it runs out', async () => {
  const door = await openPage();
  const backend = (await door.getBackend())!;
  const { data } = await backend.auth.signInWithPassword(teacherSignIn);
  // With 120 seconds left the token comes back as it was; with 70 it is replaced although it
  // hasn't run out. The margin for renewal lies between the two.
  const lasting = keepSession(120, data.session);
  expect((await door.readAccount())?.access_token).toBe(lasting);
  keepSession(70, data.session);
  expect((await door.readAccount())?.access_token).toBe(data.session!.access_token);
});

test('an account whose session can’t be renewed now reads nothing in another’s name', async () => {
  const door = await openPage();
  door.rememberStudentToken(
    (await signInStudent(server.url, 'Caio Lombada Ferreira')).access_token,
  );
  const read = () => door.fetchAsReader(`${server.url}/rest/v1/alunos?select=id`);
  expect(await (await read()).json()).not.toEqual([]);
  // A null session spreads to nothing, which leaves an expired token and no means to renew it.
  // Caio's token is still there and has just read rows, so falling back to it would answer in his
  // name; the read must fail instead.
  keepSession(-1, null);
  await expect(read()).rejects.toThrow('Failed to fetch');
});

test('a token that the school no longer takes is dropped, so that she can sign in again', async () => {
  const door = await openPage();
  const lia = await signInStudent(server.url, 'Lia Marcador de Souza');
  door.rememberStudentToken(lia.access_token);
  // A password reset dated after the sign-in makes the school refuse Lia's token. The call below
  // still gets its answer, and the token is gone afterwards.
  await server.database.asOwner.query(
    'update private.student_passwords set reset_at = now() where aluno_id = $1',
    [lia.id],
  );
  const found = await door.callWithKeepalive('check_aluno', { p_nome: 'Lia Marcador de Souza' });
  expect(found).toMatchObject({ student_code: 'GDA-801-8A-SRD2' });
  expect(door.studentToken()).toBeNull();
});

test.each(['', 'SUA_URL_AQUI'])('the address "%s" switches the backend off', async (url) => {
  const door = await openPage(url);
  expect(await door.getBackend()).toBeNull();
  // A write with the backend off resolves quietly, so a caller needn't ask first whether there is
  // one.
  await expect(door.insertWithKeepalive('infracoes', {})).resolves.toBeUndefined();
});
