// Notices, grades and pictures, as each kind of person may reach them.
import type { SupabaseClient } from '@supabase/supabase-js';
import { beforeEach, expect, test } from 'vitest';
import { openOwnSchool, schoolUrl, sql } from '../tests/help/own-school.ts';
import { signInStudent, signInTeacher, visitorClient, type Student } from '../tests/help/school.ts';

openOwnSchool();

let visitor: SupabaseClient;
let teacher: SupabaseClient;
let alice: Student;
let lia: Student;

// The clients are made anew for every test, so no test depends on a session that an earlier one
// used.
beforeEach(async () => {
  visitor = visitorClient(schoolUrl());
  teacher = await signInTeacher(schoolUrl());
  alice = await signInStudent(schoolUrl(), 'Alice Tinteiro da Silva');
  lia = await signInStudent(schoolUrl(), 'Lia Marcador de Souza');
});

/**
 * Gives the distinct values of one column that this client can read. An empty list means that the
 * query was allowed but showed no rows. A refused query has null data and throws here, so it can't
 * pass for an empty one.
 */
const column = async (client: SupabaseClient, table: string, name: string) => {
  const { data } = await client.from(table).select<string, Record<string, unknown>>(name);
  return [...new Set(data!.map((row) => row[name]))];
};

test('a visitor reaches none of it', async () => {
  const tables = 'mago_mensagens mago_respostas student_notifications bimester_grades boletim';
  const answers = await Promise.all([
    ...[...tables.split(' '), 'boletim_normalizado'].map((table) => visitor.from(table).select()),
    ...['get_aluno_public', 'get_public_quiz_stats', 'remove_account'].map((procedure) =>
      visitor.rpc(procedure, { p_id: alice.id }),
    ),
    ...['get_student_bimester_grades', 'get_student_notifications'].map((procedure) =>
      visitor.rpc(procedure, { p_aluno_id: alice.id }),
    ),
  ]);
  // The expected list is built from the answers, so it keeps their length when a table or
  // procedure is added above.
  expect(answers.map(({ error }) => error?.code)).toEqual(answers.map(() => '42501'));
});

test('a notice reaches exactly its target, and only they confirm it, each for herself', async () => {
  // A missing or blank target reaches everybody. The others name Alice's school, group or class,
  // and spaces around them don't count.
  const hers = [null, '  ', 'school:padre-dornavel', 'group:pdv-1-serie', ' turma:A ', 'A'];
  // Capitals do count, so 'turma:a' is not class A, and a prefix with nothing after it matches no
  // one.
  const others = ['school:sorandel-2', 'group:pdv-2-serie', 'turma:a', 'turma:', 'school:'];
  const notices = [...hers, ...others].map((turma_destino) => ({ texto: 'Oi', turma_destino }));
  const { data } = await teacher.from('mago_mensagens').insert(notices).select('id');
  // Sets are compared because the order of the rows is not fixed.
  expect(new Set(await column(alice.client, 'mago_mensagens', 'turma_destino'))).toEqual(
    new Set(hers),
  );

  // The first student sends the confirmation, the second is the one it is made out to. Index 2 is
  // the notice for 'school:padre-dornavel', which is meant for Alice and not for Lia.
  const confirm = async ({ client }: Student, { id }: Student) => {
    const row = { mensagem_id: data![2]!.id, respondente_id: id };
    return (await client.from('mago_respostas').upsert(row)).error?.code;
  };
  // Confirming twice is no error, since the second upsert meets the first one's row.
  expect([await confirm(alice, alice), await confirm(alice, alice)]).toEqual([
    undefined,
    undefined,
  ]);
  // Lia fails for herself because the notice isn't hers, and Alice fails because the name isn't
  // hers.
  expect([await confirm(lia, lia), await confirm(alice, lia)]).toEqual(['42501', '42501']);
  expect(await column(lia.client, 'mago_respostas', 'respondente_id')).toEqual([]);

  expect((await alice.client.from('mago_mensagens').insert({ texto: 'Oi' })).error).not.toBeNull();
  // An update that matches no permitted row can end without an error, so the text is read back
  // instead.
  await alice.client.from('mago_mensagens').update({ texto: 'Sem aula' }).eq('ativo', true);
  expect(await column(alice.client, 'mago_mensagens', 'texto')).toEqual(['Oi']);
});

test('grades and notifications: a student her own, the teacher all, and nobody writes them', async () => {
  for (const table of ['bimester_grades', 'student_notifications']) {
    expect(await column(alice.client, table, 'aluno_id')).toEqual([alice.id]);
    expect(await column(teacher, table, 'aluno_id')).toContain(lia.id);
    expect((await alice.client.from(table).delete().eq('aluno_id', alice.id)).error).not.toBeNull();
  }
  for (const procedure of ['get_student_bimester_grades', 'get_student_notifications']) {
    // Asking for a classmate's id gives an empty list and no error.
    expect((await lia.client.rpc(procedure, { p_aluno_id: alice.id })).data).toEqual({ items: [] });
  }
  const names = await column(alice.client, 'boletim_normalizado', 'aluno_nome');
  expect(names).toEqual(['Alice Tinteiro da Silva']);
});

test('a report line without a code goes by the name, unless a classmate shares it', async () => {
  // The name alone doesn't single her out, so the sign-in also gets her code.
  const ana = await signInStudent(schoolUrl(), 'Ana Capítulo dos Santos', 'GDA-102-1A-PDV');
  // Both lines lack a code, and Alice's name comes in capitals with a double space.
  await sql(
    `insert into boletim (escola, turma, aluno_nome, disciplina, bimestre)
     select 'E.E. Rural Pe. Dornavel', '1ª Série', nome, 'Xadrez', 1
     from unnest(array['ALICE  TINTEIRO DA SILVA', 'Ana Capítulo dos Santos']) as nome`,
  );
  expect(await column(alice.client, 'boletim_normalizado', 'disciplina')).toContain('Xadrez');
  // Had the line without a code reached Ana, a null would stand beside her own code.
  expect(await column(ana.client, 'boletim', 'student_code')).toEqual(['GDA-102-1A-PDV']);
});

test('a picture goes to one’s own path, is a picture, and is of bounded size', async () => {
  // Tells whether the upload went through. With `upsert` a second upload replaces the picture,
  // which lets the teacher store over Alice's.
  const stores = async (client: SupabaseClient, path: string, type = 'image/jpeg', size = 9) => {
    const file = new Blob([new Uint8Array(size)], { type });
    return !(await client.storage.from('avatares').upload(path, file, { upsert: true })).error;
  };
  const hers = `aluno-${alice.id}.jpg`;
  expect(await stores(alice.client, hers)).toBe(true);
  expect(await stores(teacher, hers)).toBe(true);
  // Each attempt breaks one rule: someone else's path (a classmate, then a visitor), a path of
  // another shape, a type that isn't accepted, and one byte more than 2 MiB.
  const refused = [
    await stores(lia.client, hers),
    await stores(visitor, hers),
    await stores(alice.client, `${alice.id}.a/b`),
    await stores(alice.client, `${alice.id}.svg`, 'image/svg+xml'),
    await stores(alice.client, hers, 'image/jpeg', 2 * 1024 * 1024 + 1),
  ];
  expect(refused).not.toContain(true);

  const address = `${schoolUrl()}/storage/v1/object/public/avatares/${hers}`;
  // The id is Alice's whoever calls, so Lia is trying to change Alice's picture.
  const sets = async ({ client }: Student, p_avatar_url: string) =>
    !(await client.rpc('update_aluno_avatar', { p_id: alice.id, p_avatar_url })).error;
  expect(await sets(alice, address)).toBe(true);
  expect(await sets(lia, address)).toBe(false);
  expect(await sets(alice, 'https://outro.example/foto.jpg')).toBe(false);
});

test('a student removes no account', async () => {
  const p_id = '22222222-2222-4222-8222-222222222222';
  expect((await alice.client.rpc('remove_account', { p_id })).error?.code).toBe('42501');
});

test('a school’s places follow the points', async () => {
  const ranked = alice.client.from('ranking_all').select('pontos').eq('escola_slug', 'sorandel-2');
  const points = (await ranked.order('posicao_escola')).data!.map(({ pontos }) => pontos);
  expect(points).toEqual([...points].sort((a, b) => b - a));
  // Equal points throughout would pass the comparison above, so the first two places must differ.
  expect(points[0]).toBeGreaterThan(points[1]);
});
