/*
 * Runs the server in a child process and kills it outright, to check that its data and sign-ins
 * outlast the process. The tests share one data folder and must run in order: the second opens the
 * database that the first has filled and left without a server. Each start prints its address,
 * which the sign-in helpers and requests then use.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { signInStudent, signInTeacher } from '../tests/help/school.ts';
import { openDatabase } from './database.ts';

const dataDir = mkdtempSync(join(tmpdir(), 'guilda-'));
afterAll(() => rmSync(dataDir, { recursive: true, force: true }));

/**
 * Port 0 lets the system choose a free one. The address is printed after startServer has resolved,
 * so the first output that start waits for also means ready.
 */
const script = `
  import { startServer } from '${new URL('./main.ts', import.meta.url).href}';
  const server = await startServer({
    port: 0, host: '127.0.0.1', siteDir: 'dist', dataDir: ${JSON.stringify(dataDir)} });
  console.log(server.url);`;

async function start() {
  const child = spawn(process.execPath, ['--input-type=module', '--eval', script], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [url] = (await once(child.stdout, 'data')) as [Buffer];
  return {
    url: String(url).trim(),
    kill: async () => {
      // SIGKILL leaves the server no chance to close its database; waiting for the exit makes sure
      // it is gone before the next start.
      child.kill('SIGKILL');
      await once(child, 'exit');
    },
  };
}

test('a killed server starts again with its data, and old sign-ins stay good', async () => {
  const before = await start();
  const alice = await signInStudent(before.url, 'Alice Tinteiro da Silva');
  const { data } = await alice.client
    .from('infracoes')
    .insert({ aluno_id: alice.id, tipo: 'saida_app' })
    .select('id')
    .single();
  await before.kill();

  const after = await start();
  // A second one on the same data would destroy it.
  await expect(openDatabase(dataDir)).rejects.toThrow('Another server');
  // The token is the one the killed server gave out.
  const headers = {
    apikey: (await import('../src/platform/sample-key.ts')).sampleKey,
    authorization: `Bearer ${alice.access_token}`,
  };
  const kept = await (await signInTeacher(after.url)).from('infracoes').select('id');
  const lines = await fetch(`${after.url}/rest/v1/student_roster?select=id`, { headers });
  await after.kill();
  expect(kept.data).toEqual([data]);
  expect(await lines.json()).toHaveLength(20);
}, 120_000);

test('data whose tables came from other scripts is refused, with what to do', async () => {
  const database = await openDatabase(dataDir);
  await database.asOwner.query(
    `update local_server.applied set content = '' where name ~ 'sign_in'`,
  );
  // Closed first, or the next opening could fail for the other reason, that a server still holds
  // the data.
  await database.close();
  await expect(openDatabase(dataDir)).rejects.toThrow('Move that folder away');
}, 120_000);
