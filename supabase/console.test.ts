/*
 * Checks the teacher's procedures from three sides: pupils and visitors are refused, impossible
 * requests come back as an error without changing the list of activities, and removing a pupil
 * ends her access. The tests share one server and call the procedures over its API, with direct
 * SQL where a row has to be planted or looked up. A refusal by rights shows as an error code,
 * while a refusal of the content arrives as ordinary data with an `error` text.
 */
import type { SupabaseClient } from '@supabase/supabase-js';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { signInStudent, signInTeacher, visitorClient, type Student } from '../tests/help/school.ts';

let server: RunningServer;
let teacher: SupabaseClient;
let alice: Student;

beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
  teacher = await signInTeacher(server.url);
  alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
});
afterAll(() => server.close());

const p_id = '33333333-3333-4333-8333-333333333333';

/**
 * Builds arguments that the teacher's create procedure can take. The group is the first one she
 * can read, so at least one must exist, and she must already be signed in.
 */
async function activity() {
  const { data } = await teacher.from('grupos_turma').select('id').limit(1);
  return {
    p_tema: 'Tema',
    p_subtema: null,
    p_questoes: 'Questão',
    p_anexo_url: null,
    p_anexo_tipo: null,
    p_prazo_at: new Date().toISOString(),
    p_grupo_turma_ids: [data![0]!.id],
  };
}

test('the teacher’s procedures refuse a pupil and a visitor', async () => {
  // Each procedure gets its full set of argument names. The API finds a function by those names,
  // so a missing one would give a "not found" error instead of the refusal under test.
  const calls = {
    reset_student_password: { p_aluno_id: alice.id },
    admin_list_extra_activities: {},
    admin_create_extra_activity: await activity(),
    admin_update_extra_activity: { p_id, ...(await activity()) },
    admin_set_extra_activity_ativa: { p_id, p_ativa: false },
    admin_delete_extra_activity: { p_id },
    admin_list_push_subscriptions: { p_turma_destino: null, p_ids: [] },
    admin_drop_push_subscriptions: { p_endpoints: [] },
    create_admin_notice_notifications: {
      p_titulo: 'T',
      p_mensagem: 'M',
      p_turma_destino: null,
      p_mago_message_id: null,
    },
  };
  for (const caller of [alice.client, visitorClient(server.url)]) {
    for (const [name, args] of Object.entries(calls)) {
      // 42501 is the Postgres code for insufficient privilege. The name is passed along so that a
      // failure tells which procedure let the caller in.
      expect((await caller.rpc(name, args)).error?.code, name).toBe('42501');
    }
  }
  const account = { nome_completo: 'Eu', student_code: 'GDA-104-1A-PDV' };
  expect((await alice.client.from('alunos').insert(account)).error?.code).toBe('42501');
});

test('what can’t be done is answered as an error, and changes nothing', async () => {
  const good = await activity();
  const gone = '33333333-3333-4333-8333-000000000000';
  const before = (await teacher.rpc('admin_list_extra_activities')).data;
  // The spoiled field stands after `...good`, so it wins over the good value of the same name.
  for (const [name, args] of [
    ['admin_update_extra_activity', { ...good, p_id, p_anexo_url: 'javascript:alert(1)' }],
    ['admin_update_extra_activity', { ...good, p_id, p_grupo_turma_ids: [gone] }],
    ['admin_update_extra_activity', { ...good, p_id: gone }],
    ['admin_create_extra_activity', { ...good, p_tema: ' ' }],
    ['admin_set_extra_activity_ativa', { p_id: gone, p_ativa: true }],
    ['admin_delete_extra_activity', { p_id: gone }],
    ['reset_student_password', { p_aluno_id: gone }],
  ] as const) {
    expect((await teacher.rpc(name, args)).data, name).toEqual({ error: expect.any(String) });
  }
  // Compares the whole list, so an update that was half done before its error would show.
  expect((await teacher.rpc('admin_list_extra_activities')).data).toEqual(before);
});

test('a removed pupil’s sign-in ends and her phone is forgotten', async () => {
  const caio = await signInStudent(server.url, 'Caio Lombada Ferreira');
  const { asOwner } = server.database;
  await asOwner.query(
    `insert into push_subscriptions (user_id, user_type, endpoint) values ($1, 'aluno', 'fcm:caio')`,
    [caio.id],
  );
  await teacher.from('alunos').delete().eq('id', caio.id);
  // The client still holds the token from before the removal. Status 401 means the token itself is
  // turned down; a mere lack of visible rows would be 200 with an empty list.
  expect((await caio.client.from('alunos').select('id')).status).toBe(401);
  expect(
    (await asOwner.query(`select from push_subscriptions where endpoint = 'fcm:caio'`)).rows,
  ).toEqual([]);
});
