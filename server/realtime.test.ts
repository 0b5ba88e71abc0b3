/*
 * Checks row-change events end to end: one server with its data in memory is started for both
 * tests, clients sign in to it, and what reaches them is compared with what each may hear.
 * Channels are joined before anything is written, because the lists are to hold every change the
 * test makes. The writes go through ordinary table requests, and the lists fill up on their own.
 * Events may come later than the answer to a write, so the checks wait for a list before they look
 * into it.
 */
import type { RealtimePostgresChangesPayload, SupabaseClient } from '@supabase/supabase-js';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { signInStudent, signInTeacher, visitorClient, type Student } from '../tests/help/school.ts';
import { startServer, type RunningServer } from './main.ts';

type Change = RealtimePostgresChangesPayload<Record<string, unknown>>;

let server: RunningServer;
let teacher: SupabaseClient;
let alice: Student;
let caio: Student;

beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
  teacher = await signInTeacher(server.url);
  alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  caio = await signInStudent(server.url, 'Caio Lombada Ferreira');
});
afterAll(async () => {
  for (const client of [teacher, alice.client, caio.client]) await client.removeAllChannels();
  await server.close();
});

/**
 * Resolves only when the join is confirmed, so that a write made afterwards is not missed. The
 * array it gives keeps growing while the channel is open.
 */
async function listen(client: SupabaseClient, filter?: string): Promise<Change[]> {
  const heard: Change[] = [];
  const channel = client
    .channel(`events-${Math.random()}`)
    .on(
      'postgres_changes',
      { event: '*', schema: 'public', table: 'infracoes', ...(filter && { filter }) },
      (change: Change) => heard.push(change),
    );
  const status = await new Promise((resolve) => channel.subscribe(resolve));
  expect(status).toBe('SUBSCRIBED');
  return heard;
}

test('one person holds a hundred channels at most, on however many devices', async () => {
  const devices = await Promise.all(
    [1, 2].map(() => signInStudent(server.url, 'Lia Marcador de Souza')),
  );
  const join = (client: SupabaseClient, place: number) =>
    new Promise((resolve) => client.channel(`${place}`).subscribe(resolve));
  const answers = [];
  for (const { client } of devices) {
    // The joins have to carry her token: a caller without a person in the claims is not counted,
    // and all 102 would be let in.
    await client.realtime.setAuth();
    // With 51 channels each device stays below a hundred, so only a count across both can refuse
    // any: of 102 joins 100 succeed and 2 are turned away.
    answers.push(...(await Promise.all(Array.from({ length: 51 }, (_, at) => join(client, at)))));
  }
  expect(answers.filter((answer) => answer === 'SUBSCRIBED')).toHaveLength(100);
  for (const { client } of devices) await client.removeAllChannels();
});

test('a row change reaches exactly those who may read the row and asked for it', async () => {
  const visitor = visitorClient(server.url);
  const byTeacher = await listen(teacher);
  const byTeacherAboutCaio = await listen(teacher, `aluno_id=eq.${caio.id}`);
  const byAlice = await listen(alice.client);
  const byCaio = await listen(caio.client);
  const byVisitor = await listen(visitor);

  // Nothing is selected after the insert: giving the row back would need the right to read it,
  // which students lack here.
  const write = (student: Student) =>
    student.client.from('infracoes').insert({ aluno_id: student.id, tipo: 'saida_app' });
  await write(alice);
  await write(caio);
  await vi.waitFor(() => expect(byTeacher).toHaveLength(2));
  expect(byTeacher[0]).toMatchObject({
    eventType: 'INSERT',
    table: 'infracoes',
    new: { aluno_id: alice.id, tipo: 'saida_app', duracao_segundos: 0 },
  });

  await teacher.from('infracoes').update({ descartado_professor: true }).eq('aluno_id', caio.id);
  await teacher.from('infracoes').delete().eq('aluno_id', caio.id);
  await vi.waitFor(() => expect(byTeacher).toHaveLength(4));
  expect(byTeacher[2]).toMatchObject({ eventType: 'UPDATE', new: { descartado_professor: true } });
  // Entries 0 and 1 are the two inserts, so 2 is the update and 3 the delete.
  const { id } = byTeacher[2]!.new as { id: string };
  expect(byTeacher[3]).toMatchObject({ eventType: 'DELETE', old: { id } });

  const kinds = (heard: Change[]) => heard.map(({ eventType }) => eventType);
  await vi.waitFor(() => expect(kinds(byCaio)).toContain('DELETE'));
  expect(kinds(byTeacherAboutCaio)).toEqual(['INSERT', 'UPDATE', 'DELETE']);
  // A student reads no event, not even her own. Of a removed row everybody hears the key.
  expect(kinds(byAlice)).toEqual(['DELETE']);
  expect(JSON.stringify(byAlice)).not.toContain(caio.id);
  expect(byVisitor).toEqual([]);
  await visitor.removeAllChannels();
});
