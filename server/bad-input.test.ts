// Whatever comes gets an answer or loses its own connection; the server stands.
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { connect } from 'node:net';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { sampleKey } from '../src/platform/sample-key.ts';
import { teacherSignIn, visitorClient } from '../tests/help/school.ts';
import { startServer, type RunningServer } from './main.ts';

let server: RunningServer;
beforeAll(async () => {
  // Port 0 lets the system choose a free port. The site is this very folder, so main.ts can be
  // asked for as a page.
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: import.meta.dirname });
});
afterAll(() => server.close());
// The real check that the server stands: after each test both the database and a plain file must
// still answer.
afterEach(async () => {
  expect((await call('GET', 'rest/v1/escolas')).status).toBe(200);
  expect((await call('GET', 'main.ts')).status).toBe(200);
});

const call = (method: string, path: string, body?: string, headers = {}) =>
  fetch(`${server.url}/${path}`, { method, body, headers: { apikey: sampleKey, ...headers } });

/**
 * The empty listener is needed: a socket error without one, such as a reset connection, would be
 * thrown in the test process.
 */
async function open() {
  const socket = connect(Number(new URL(server.url).port), '127.0.0.1').on('error', () => {});
  await once(socket, 'connect');
  return socket;
}

const upgrade = (path: string) =>
  `GET ${path} HTTP/1.1\r\nhost: x\r\nconnection: upgrade\r\nupgrade: websocket\r\n` +
  'sec-websocket-version: 13\r\nsec-websocket-key: AAAAAAAAAAAAAAAAAAAAAA==\r\n\r\n';
const post = (path: string, more: string) => `POST ${path} HTTP/1.1\r\nhost: x\r\n${more}\r\n\r\n`;

// Raw text, because fetch would tidy or reject such requests itself. In the last two the key is
// checked before the size: without it 401, with it 413, as 300 MB is beyond the megabyte that REST
// calls may send.
test.each([
  ['GET // HTTP/1.1\r\nhost: x\r\n\r\n', 404],
  ['GET http://[ HTTP/1.1\r\nhost: x\r\n\r\n', 404],
  ['GET /constructor/v1/x HTTP/1.1\r\nhost: x\r\n\r\n', 404],
  ['GET /%00%E0/../package.json HTTP/1.1\r\nhost: x\r\n\r\n', 404],
  ['GET /storage/v1/object/public/%E0/%00 HTTP/1.1\r\nhost: x\r\n\r\n', 404],
  ['\u0000\u0001 nonsense\r\n\r\n', 400],
  [upgrade('//'), 401],
  [upgrade('/realtime/v1/websocket?apikey=wrong'), 401],
  // Refused by their head alone: the bodies never come.
  [`${post('/rest/v1/escolas', 'content-length: 300000000')}{`, 401],
  [`${post('/rest/v1/escolas', `apikey: ${sampleKey}\r\ncontent-length: 300000000`)}{`, 413],
])('%j is answered %i, and the caller may then slam the door', async (text, status) => {
  const socket = await open();
  socket.write(text);
  expect(String(await once(socket, 'data'))).toMatch(`HTTP/1.1 ${status}`);
  // Sends a reset instead of an orderly end, so the server meets a broken connection.
  socket.resetAndDestroy();
});

// 0x81 begins a final text frame, and the top bit of the next byte says whether it is masked. 0xff
// means masked with an eight-byte length, here 0x40000000, or 2 ** 30 bytes. In the last frame 55
// is the character 7: valid JSON, but no list.
test.each([
  ['without a mask', [0x81, 1, 65]],
  ['of a gigabyte', [0x81, 0xff, 0, 0, 0, 0, 0x40, 0, 0, 0, 0, 0, 0, 0]],
  ['that is no list', [0x81, 0x81, 0, 0, 0, 0, 55]],
])('a frame %s closes its own socket', async (_, frame) => {
  const socket = await open();
  socket.write(upgrade(`/realtime/v1/websocket?apikey=${sampleKey}`));
  expect(String(await once(socket, 'data'))).toMatch('HTTP/1.1 101');
  socket.write(Buffer.from(frame));
  const [closing] = await once(socket, 'data');
  // 0x88 is a final frame with opcode 8, the close frame.
  expect(closing[0]).toBe(0x88);
  socket.destroy();
});

/**
 * Each step adds two embeddings: nested(1) is grupos_turma(escolas(id)), so nested(13) is 26 deep.
 */
const nested = (times: number): string =>
  times ? `grupos_turma(escolas(${nested(times - 1)}))` : 'id';

test.each([
  ['GET', `rest/v1/escolas?select=${nested(13)}`],
  ['GET', `rest/v1/escolas?select=${nested(2)}`],
  ['GET', `rest/v1/escolas?select=${Array(50).fill('grupos_turma(id)')}`],
  ['GET', `rest/v1/escolas?or=(${'or('.repeat(2000)}slug.eq.x${')'.repeat(2001)}`],
  ['GET', 'rest/v1/escolas?slug=constructor.1'],
  ['GET', `rest/v1/quiz_results?answers=eq.${'['.repeat(15_000)}`],
  ['POST', 'rest/v1/rpc/save_quiz_result', `{"p_answers":${'['.repeat(5000)}${']'.repeat(5000)}}`],
  ['PATCH', 'rest/v1/escolas?slug=eq.x', 'null'],
  ['POST', 'rest/v1/rpc/find_student_roster', '"p_nome"'],
  ['POST', 'auth/v1/token', 'null'],
])('%s %.70s is refused before it is SQL', async (method, path, body?: string) => {
  const answer = await call(method, path, body);
  // 54001 is PostgreSQL's own code for a statement that is too complex; the others are
  // PostgREST's.
  expect([answer.status, (await answer.json()).code]).toEqual([
    400,
    expect.stringMatching(/^(PGRST|54001)/),
  ]);
});

test('a name of accents alone is looked up at once', async () => {
  // A combining accent takes two bytes in UTF-8, so this is about 600 kB and stays below the body
  // limit of one megabyte.
  const name = JSON.stringify({ p_nome: '\u0301'.repeat(300_000) });
  const headers = { 'content-type': 'application/json' };
  const answer = await call('POST', 'rest/v1/rpc/find_student_roster', name, headers);
  expect(await answer.json()).toMatchObject({ found: false });
});

test('a page is served while the database holds its thread', () => {
  const ask = `fetch('${server.url}/main.ts').then(({ status }) => console.log(status))`;
  // spawnSync blocks this thread until the child ends, so the page can only come from a server
  // that doesn't need this thread. After 20 seconds the child is killed and prints nothing.
  const { stdout } = spawnSync(process.execPath, ['-e', ask], { timeout: 20_000 });
  expect(String(stdout)).toMatch('200');
});

test('guesses at the teacher’s password are slowed, also when they come at once', async () => {
  const signIn = async (password: string) => {
    const { auth } = visitorClient(server.url);
    return (await auth.signInWithPassword({ ...teacherSignIn, password })).error?.status ?? 200;
  };
  const guesses = await Promise.all([...'abcdefghijkl'].map(signIn));
  // Twelve guesses at once: ten are judged and two are held back. Sorting makes the order of
  // arrival irrelevant.
  expect(guesses.sort()).toEqual([...Array(10).fill(400), 429, 429]);
  // While the wait lasts even the right password is refused. Moving the tries 31 seconds into the
  // past stands in for waiting.
  expect(await signIn(teacherSignIn.password)).toBe(429);
  await server.database.asOwner.exec(`update private.sign_in_tries set at = at - interval '31 s'`);
  expect(await signIn(teacherSignIn.password)).toBe(200);
  expect(await signIn('z')).toBe(400);
});

test('open to the network with the sample password, the server says so', async () => {
  expect(server.welcome).not.toContain('ATENÇÃO');
  const open = await startServer({ port: 0, host: '0.0.0.0', siteDir: import.meta.dirname });
  // Closed before the expectation, so that a failure leaves no server open; the welcome is still
  // readable afterwards.
  await open.close();
  expect(open.welcome).toContain('pode entrar como professor');
});
