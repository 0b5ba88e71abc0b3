/*
 * Checks what a visitor, a student and the teacher may read and change, through the same client
 * library that pages use. The server and the four sessions are made once, and the tests build on
 * each other's rows: the teacher settles the event that Caio wrote earlier. A refusal shows in two
 * ways, and the tests keep them apart: code 42501 when the right is missing or a row is rejected,
 * and an empty list when the rows are merely out of reach.
 */
import type { SupabaseClient } from '@supabase/supabase-js';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { signInStudent, signInTeacher, visitorClient, type Student } from '../tests/help/school.ts';

let server: RunningServer;
let visitor: SupabaseClient;
let teacher: SupabaseClient;
let alice: Student;
let caio: Student;

beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
  visitor = visitorClient(server.url);
  teacher = await signInTeacher(server.url);
  alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  caio = await signInStudent(server.url, 'Caio Lombada Ferreira');
});
afterAll(() => server.close());

/**
 * The name is Alice's for whichever student is passed, so a stored event shows whether the server
 * put the right one in. `more` is spread last and can override any field.
 */
const event = (student: Student, more: object = {}) => ({
  aluno_id: student.id,
  aluno_nome: 'Alice Tinteiro da Silva',
  tipo: 'entrada_livro',
  duracao_segundos: 0,
  ...more,
});

/**
 * Arguments for `save_quiz_result`. The total is fixed at 10, so `correct` alone decides the
 * points, and 11 makes an impossible result.
 */
const result = (student: Student, quiz: string, correct: number) => ({
  p_user_id: student.id,
  p_book_path: '/livros/1-serie/artes/1-bimestre.html',
  p_book_label: 'Artes',
  p_quiz_id: quiz,
  p_quiz_label: 'Quiz',
  p_correct: correct,
  p_total: 10,
  p_answers: [{ questionId: 'q1', correct: true }],
});

describe('by default', () => {
  test('every table has row rights, and what is made later is closed to pages', async () => {
    const { asOwner } = server.database;
    // Lists the ordinary tables of the public schema that have row security switched off. A new
    // table that forgets it turns up here by name.
    const open = await asOwner.query(
      `select relname from pg_class
       where relnamespace = 'public'::regnamespace and relkind = 'r' and not relrowsecurity`,
    );
    expect(open.rows).toEqual([]);

    // Made without any grant or revoke, to see what the defaults give. Postgres by itself lets
    // everyone execute a new function, so `calls` is false only if that default has been changed.
    await asOwner.exec(`
      create table public.later (id integer);
      create function public.later_on() returns integer language sql as 'select 1';`);
    const rights = await asOwner.query(`
      select role, has_table_privilege(role, 'public.later', 'select') as reads,
        has_function_privilege(role, 'public.later_on()', 'execute') as calls
      from unnest(array['anon', 'authenticated']) as role`);
    // Dropped before the comparison, so that a failure doesn't leave them in the schema.
    await asOwner.exec('drop table public.later; drop function public.later_on()');
    expect(rights.rows).toEqual([
      { role: 'anon', reads: false, calls: false },
      { role: 'authenticated', reads: false, calls: false },
    ]);
  });

  test('a visitor sees the schools and their activities, nobody in them', async () => {
    for (const table of ['escolas', 'grupos_turma', 'extra_activities', 'extra_activity_turmas']) {
      const { data } = await visitor.from(table).select();
      expect(data, table).not.toHaveLength(0);
    }
    // These must answer with an error. An empty list would mean that a visitor may ask and just
    // happens to see no rows.
    for (const table of [
      'student_roster',
      'alunos',
      'profiles',
      'ranking_all',
      'infracoes',
      'quiz_results',
    ]) {
      const { error } = await visitor.from(table).select();
      expect(error?.code, table).toBe('42501');
    }
  });
});

describe('a student', () => {
  test('writes events in her own name only, and reads no one else’s', async () => {
    const own = await caio.client.from('infracoes').insert(event(caio)).select().single();
    // The event was sent under Alice's name and comes back under Caio's.
    expect(own.data).toMatchObject({
      aluno_nome: 'Caio Lombada Ferreira',
      notificado_professor: true,
      descartado_professor: false,
    });
    const others = await caio.client.from('infracoes').insert(event(alice));
    expect(others.error?.code).toBe('42501');
    // An event that starts out as dismissed is refused, so a student can't settle it by the way it
    // is written.
    const hidden = event(caio, { descartado_professor: true });
    expect((await caio.client.from('infracoes').insert(hidden)).error?.code).toBe('42501');
    expect((await visitor.from('infracoes').insert(event(caio))).error?.code).toBe('42501');

    expect((await alice.client.from('infracoes').select()).data).toEqual([]);
    // His own event exists, but the update finds no row that he may change. That gives an empty
    // list, not an error.
    const settled = await caio.client
      .from('infracoes')
      .update({ descartado_professor: true })
      .eq('aluno_id', caio.id)
      .select();
    expect(settled.data).toEqual([]);
  });

  test('gets points and level from her own results, each counted once', async () => {
    const save = (quiz: string, correct: number) =>
      alice.client.rpc('save_quiz_result', result(alice, quiz, correct));
    expect((await save('quiz-t1', 7)).data).toEqual({ pontos: 7, nivel: 0 });
    // Kept to compare the whole row after the repeat: the same quiz must neither add a second row,
    // at which `single()` would fail, nor alter the first.
    const saved = await alice.client.from('quiz_results').select().single();
    expect((await save('quiz-t1', 7)).data).toEqual({ pontos: 7, nivel: 0 });
    expect((await alice.client.from('quiz_results').select().single()).data).toEqual(saved.data);
    // 7 from the first quiz and 3 from this one make 10 points, and level 1 begins there at the
    // latest.
    expect((await save('quiz-t2', 3)).data).toEqual({ pontos: 10, nivel: 1 });
    // 11 right out of 10 breaks a check constraint.
    expect((await save('quiz-t3', 11)).error?.code).toBe('23514');

    // Caio may not read her results, but the ranking shows him the points that came from them.
    const { data } = await caio.client
      .from('ranking_all')
      .select('pontos, nivel')
      .eq('id', alice.id);
    expect(data).toEqual([{ pontos: 10, nivel: 1 }]);
  });

  test('can’t touch another’s results, points or phone', async () => {
    // Every call names Alice and is tried by Caio and by a visitor. Both must get the same code
    // and the same sentence, which asks them to sign in again.
    const attempts = {
      save_quiz_result: result(alice, 'quiz-t9', 10),
      recalc_nivel: { p_user_id: alice.id },
      register_native_push_subscription: {
        p_user_id: alice.id,
        p_aluno_id: alice.id,
        p_user_type: 'aluno',
        p_user_nome: '',
        p_endpoint: 'fcm:x',
        p_user_agent: '',
      },
    };
    // A procedure added to the list above is tried with both clients without further code.
    for (const [procedure, args] of Object.entries(attempts)) {
      for (const client of [caio.client, visitor]) {
        const { error } = await client.rpc(procedure, args);
        expect(error, procedure).toMatchObject({
          code: '42501',
          message: 'Sua sessão terminou. Entre de novo para continuar.',
        });
      }
    }
    // The same attempt without the procedure, straight at the table.
    const row = { user_id: alice.id, book_path: '/x', quiz_id: 'x', correct: 1, total: 1 };
    expect((await caio.client.from('quiz_results').insert(row)).error?.code).toBe('42501');
    expect((await caio.client.from('quiz_results').select().eq('user_id', alice.id)).data).toEqual(
      [],
    );
    // Writing points is refused with an error even on her own row. The change of name below is no
    // error, but it reaches no row.
    const points = await alice.client.from('alunos').update({ pontos: 999 }).eq('id', alice.id);
    expect(points.error?.code).toBe('42501');
    const name = await alice.client
      .from('alunos')
      .update({ nome_completo: 'X' })
      .eq('id', alice.id)
      .select();
    expect(name.data).toEqual([]);
  });

  test('with an account saves her whole profile, but not a role, level or points', async () => {
    const clara = visitorClient(server.url);
    const { data } = await clara.auth.signInWithPassword({
      email: 'clara@guilda.example',
      password: 'pergaminho',
    });
    const id = data.user!.id;
    // The name is hers to change; the role, level and points are sent to see that they are
    // dropped.
    const row = { id, nome_completo: 'Clara R. Monteiro', role: 'admin', nivel: 5, pontos: 900 };
    const saved = await clara.from('profiles').upsert(row).select().single();
    // The upsert goes through as a whole: the new name is stored, while the other values are the
    // ones the school has for her, not those in the request.
    expect(saved.data).toMatchObject({
      nome_completo: 'Clara R. Monteiro',
      role: 'aluno',
      nivel: 1,
      pontos: 28,
      student_code: 'GDA-111-EM1-SRD2',
    });
    // The later `p_user_id` overrides Alice's, so the result is saved for Clara herself.
    await clara.rpc('save_quiz_result', { ...result(alice, 'quiz-t1', 10), p_user_id: id });
    await clara.from('profiles').upsert({ ...row, pontos: 0 });
    const { data: kept } = await clara
      .from('profiles')
      .select('pontos, nivel')
      .eq('id', id)
      .single();
    // 28 points and the 10 just earned make 38. The zero sent in between had no effect.
    expect(kept).toEqual({ pontos: 38, nivel: 1 });
  });
});

test('the teacher reads every event and result, settles events and keeps the students', async () => {
  const events = await teacher.from('infracoes').select('id', { count: 'exact' });
  expect(events.count).toBeGreaterThan(0);
  expect((await teacher.from('quiz_results').select()).data).not.toHaveLength(0);
  const settled = await teacher
    .from('infracoes')
    .update({ descartado_professor: true })
    .eq('aluno_id', caio.id)
    .select('descartado_professor');
  // One row is expected because just one of Caio's inserts above was accepted. Another event
  // stored for him earlier in the run would break this.
  expect(settled.data).toEqual([{ descartado_professor: true }]);

  // An account made for a line of the class list is that line's: its student signs in with it.
  const { data: line } = await teacher
    .from('student_roster')
    .select('nome_completo, serie, numero_chamada, escola_id, grupo_turma_id')
    .eq('nome_completo', 'Sofia Travessão Martins')
    .single();
  // The place comes from the class list but the name is shortened, so the code in the answer shows
  // that the account was tied to its line by the place.
  const made = await teacher
    .from('alunos')
    .insert({ ...line, nome_completo: 'Sofia T. Martins', role: 'aluno' })
    .select('id, student_code')
    .single();
  expect(made.data?.student_code).toBe('GDA-303-3A-PDV');
  // Sofia gives the name on the class list and gets the account made above: same id, with the
  // shortened name still on it.
  const { data: sofia } = await visitor.rpc('set_student_password', {
    p_nome: 'Sofia Travessão Martins',
    p_senha: 'pergaminho',
  });
  expect(sofia).toMatchObject({ id: made.data?.id, nome_completo: 'Sofia T. Martins' });
});

test('a student adds to the catalogue, the teacher corrects it, a partial list removes nothing', async () => {
  // Sends a list of quizzes for one book. The path is the same on every call, so each list meets
  // what the earlier ones stored.
  const register = (client: SupabaseClient, quizzes: object[]) =>
    client.rpc('register_quiz_catalog', {
      p_book_path: '/livros/x.html',
      p_book_label: 'X',
      p_quizzes: quizzes,
    });
  const quiz = { quiz_id: 'quiz-t1', quiz_label: 'Antes', question_total: 4, source: 'quiz-scope' };
  await register(alice.client, [quiz, { ...quiz, quiz_id: 'quiz-t2' }]);
  // The teacher's list leaves out 'quiz-t2', which must stay active all the same.
  expect((await register(teacher, [{ ...quiz, quiz_label: 'Depois' }])).error).toBeNull();
  // A student's new label for a known quiz gives no error, but the teacher's 'Depois' stays.
  expect((await register(alice.client, [{ ...quiz, quiz_label: 'Riscado' }])).error).toBeNull();
  // 300 new quizzes, 'q0' to 'q299', in one call. The list read below holds none of them, so the
  // refusal covers the whole call.
  const flood = Array.from({ length: 300 }, (_, n) => ({ ...quiz, quiz_id: `q${n}` }));
  expect((await register(alice.client, flood)).error?.code).toBe('23514');
  const { data } = await teacher
    .from('quiz_catalog')
    .select('quiz_id, quiz_label, is_active')
    .eq('book_path', '/livros/x.html')
    .order('quiz_id');
  expect(data).toEqual([
    { quiz_id: 'quiz-t1', quiz_label: 'Depois', is_active: true },
    { quiz_id: 'quiz-t2', quiz_label: 'Antes', is_active: true },
  ]);
  expect(
    (
      await visitor.rpc('register_quiz_catalog', {
        p_book_path: '/x',
        p_book_label: '',
        p_quizzes: [quiz],
      })
    ).error?.code,
  ).toBe('42501');
});
