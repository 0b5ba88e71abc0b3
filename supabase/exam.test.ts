// The exam and the incident log, as each kind of person may reach them.
import type { SupabaseClient } from '@supabase/supabase-js';
import { beforeEach, expect, test } from 'vitest';
import { portugueseExam } from '../src/exam/exams.ts';
import { newUuid } from '../src/platform/ids.ts';
import { openOwnSchool, schoolUrl, sql } from '../tests/help/own-school.ts';
import { signInStudent, signInTeacher, visitorClient, type Student } from '../tests/help/school.ts';

openOwnSchool();

let teacher: SupabaseClient;
let alice: Student;
let maite: Student;
let template: string;

beforeEach(async () => {
  teacher = await signInTeacher(schoolUrl());
  alice = await signInStudent(schoolUrl(), 'Alice Tinteiro da Silva');
  maite = await signInStudent(schoolUrl(), 'Maitê Estante Barbosa');
  const found = 'select id from bimester_exam_templates where livro_path = $1';
  template = (await sql<{ id: string }>(found, portugueseExam.bookPath))[0]!.id;
});

/**
 * Gives the procedure's data, which can also be a refusal such as `{ error }`. A call refused for
 * lack of rights gives null instead.
 */
const start = async ({ client, id }: Student, p_template_id = template) =>
  (await client.rpc('start_bimester_exam_attempt', { p_aluno_id: id, p_template_id })).data;

/**
 * Starts an attempt, or takes up the one still open, and returns helpers tied to it. The right
 * letters are read with direct SQL, because a student's own client can't get them.
 */
async function sit(student: Student) {
  const p_attempt_id: string = (await start(student)).attempt_id;
  const own = { p_attempt_id, p_aluno_id: student.id };
  const call = async (name: string, more = {}) =>
    (await student.client.rpc(name, { ...own, ...more })).data;
  // Sorted by `ordem`, so `drawn` can be compared with the order in which the student is shown her
  // questions.
  const drawn = await sql<{ id: string; letter: string }>(
    `select question_id as id, resposta_correta as letter from bimester_exam_answers
     join bimester_question_bank as bank on bank.id = question_id where attempt_id = $1 order by ordem`,
    p_attempt_id,
  );
  const save = (p_question_id: string, p_answer: string) =>
    call('save_bimester_exam_answer', { p_question_id, p_answer });
  // Answers the first `count` questions correctly and all at once. A count of 20 covers a whole
  // exam.
  const answerRight = (count: number) =>
    Promise.all(drawn.slice(0, count).map(({ id, letter }) => save(id, letter)));
  return { own, call, drawn, save, answerRight };
}

test('an attempt is resumed as it was, graded once, and the best of three counts', async () => {
  // Three starts at the same moment must end in one attempt. The `sit` that follows takes up this
  // attempt instead of using a second.
  const starts = await Promise.all([start(alice), start(alice), start(alice)]);
  expect(new Set(starts.map(({ attempt_id }) => attempt_id)).size).toBe(1);

  const first = await sit(alice);
  await first.answerRight(15);
  // The sixteenth question gets a letter that is surely wrong, so 16 answers are saved, 15 of them
  // right, and four questions stay blank.
  const wrong = first.drawn[15]!;
  await first.save(wrong.id, wrong.letter === 'A' ? 'B' : 'A');
  await first.call('register_bimester_exam_incident', { p_tipo: 'saida_app' });
  // Coming back adds nothing to the count: the next attempt reports two incidents, this
  // 'saida_app' and the `untold` one.
  await first.call('register_bimester_exam_incident', { p_tipo: 'retorno_prova' });
  const { questoes, respostas } = await first.call('get_bimester_exam_questions');
  expect(questoes.map(({ id }: { id: string }) => id)).toEqual(first.drawn.map(({ id }) => id));
  expect(Object.keys(respostas)).toHaveLength(16);

  // The late answer corrects the sixteenth question, so 15 + 1 = 16 are right and the four blanks
  // count as errors. At 0.3 a question, 16 gives 4.8.
  const result = { acertos: 16, erros: 4, questoes_total: 20, nota: 4.8, status: 'finalizada' };
  // `p_sent_as` lets a repeated report be recognised. This one is sent three times, once by itself
  // and twice with the submission, and counts once.
  const untold = { p_tipo: 'saida_app', p_tempo_fora_segundos: 9, p_sent_as: newUuid() };
  await first.call('register_bimester_exam_incident', untold);
  const late = { p_respostas: { [wrong.id]: wrong.letter }, p_incidentes: [untold, untold] };
  expect(await first.call('submit_bimester_exam_attempt', late)).toEqual(result);
  // After the submission a save is answered with `encerrada`, and submitting again, even with
  // another status, returns the first result.
  expect(await first.save(wrong.id, wrong.letter)).toMatchObject({ encerrada: true });
  const again = await first.call('submit_bimester_exam_attempt', { p_force_status: 'abortada' });
  expect(again).toEqual(result);

  // The second attempt starts without answers but carries over the two incidents of the first.
  expect(await start(alice)).toMatchObject({ tentativa_numero: 2, incidentes: 2, respostas: {} });
  // The second attempt is already open, so the first round takes it up and the next round starts
  // the third. They give 17 × 0.3 = 5.1 and 2 × 0.3 = 0.6.
  for (const right of [17, 2]) {
    const next = await sit(alice);
    await next.answerRight(right);
    await next.call('submit_bimester_exam_attempt');
  }
  expect(await start(alice)).toEqual({ error: 'Limite de tentativas atingido para esta prova.' });

  const grades = teacher.from('bimester_grades').select('nota_prova');
  const line = { aluno_id: alice.id, bimestre: 1, disciplina_slug: portugueseExam.discipline };
  // The best of 4.8, 5.1 and 0.6 stands, not the last. There is one notification for each of the
  // three attempts.
  expect((await grades.match(line)).data).toEqual([{ nota_prova: 5.1 }]);
  const told = alice.client.from('student_notifications').select().like('titulo', 'Prova de%');
  expect((await told).data).toHaveLength(3);
});

test('a second sign-in gives her no further attempts, and no fresh count of incidents', async () => {
  const client = visitorClient(schoolUrl());
  const { data } = await client.auth.signInWithPassword({
    email: 'clara@guilda.example',
    password: 'pergaminho',
  });
  const byMail = { client, id: data.user!.id, access_token: data.session!.access_token };
  // Copies Clara's code, name and class from her profile into `alunos`, so that she has a second
  // account under another id but with the same `student_code`.
  await sql(
    `insert into alunos (student_code, nome_completo, serie, turma)
     select student_code, nome_completo, serie, turma from profiles where id = $1`,
    byMail.id,
  );
  const name = 'Clara Rodapé Monteiro';
  // The inserted row names no password, so one is set before she signs in by name.
  await visitorClient(schoolUrl()).rpc('set_student_password', {
    p_nome: name,
    p_senha: 'pergaminho',
  });
  const byName = await signInStudent(schoolUrl(), name);

  expect((await start(byName)).error).toContain('de outra turma');
  // Without a group the template is open to both accounts. Until then the one by name is refused
  // as being from another class.
  await sql('update bimester_exam_templates set grupo_turma_id = null');
  // `before` is the number of attempts already made through either account. The third round, by
  // mail again, expects attempt 3 with 2 incidents behind it: one by mail and one by name.
  for (const [before, clara] of [byMail, byName, byMail].entries()) {
    expect(await start(clara)).toMatchObject({ tentativa_numero: before + 1, incidentes: before });
    const { call } = await sit(clara);
    // Each round adds one incident, so the shared count reaches three in the last one.
    await call('register_bimester_exam_incident', { p_tipo: 'saida_app' });
    // The third incident ends the attempt, whatever her page says.
    const status = before === 2 ? 'abortada' : 'finalizada';
    expect(await call('submit_bimester_exam_attempt')).toMatchObject({ status });
  }
  // The three attempts were used up together, so both accounts now meet the limit.
  for (const clara of [byName, byMail]) expect((await start(clara)).error).toMatch(/^Limite/);
});

test('nobody reads a right letter, or reaches an attempt that is not hers', async () => {
  const his = await sit(maite);
  const questions = await his.call('get_bimester_exam_questions');
  // Looks for a field name containing "correta" anywhere in the answer, however deep it is nested.
  expect(JSON.stringify(questions)).not.toMatch(/correta\w*":/);

  const bank = () => maite.client.from('bimester_question_bank');
  // She may count the bank by its ids, and `head` asks for the number without the rows. What the
  // questions say is refused below.
  expect((await bank().select('id', { count: 'exact', head: true })).count).toBe(45);
  const { id } = his.drawn[0]!;
  const procedures = {
    get_bimester_exam_questions: {},
    save_bimester_exam_answer: { p_question_id: id, p_answer: 'A' },
    register_bimester_exam_incident: { p_tipo: 'saida_app' },
    submit_bimester_exam_attempt: {},
  };
  const visitor = visitorClient(schoolUrl());
  // Filtering or sorting by the right letter is refused as well as reading it, because the rows
  // that come back would give the letter away. Each procedure is tried by a visitor, by Alice
  // under Maitê's id, and by Alice under her own id with Maitê's attempt.
  const refused = await Promise.all([
    bank().select(),
    bank().select('enunciado'),
    bank().select('id').eq('resposta_correta', 'A'),
    bank().select('id').order('resposta_correta'),
    maite.client.from('bimester_exam_templates').select('bimester_question_bank(resposta_correta)'),
    maite.client.from('bimester_exam_attempts').update({ nota: 6 }).eq('aluno_id', maite.id),
    maite.client.from('bimester_exam_answers').update({ resposta: 'A' }).eq('question_id', id),
    visitor.from('bimester_exam_templates').select(),
    alice.client.rpc('start_bimester_exam_attempt', {
      p_aluno_id: maite.id,
      p_template_id: template,
    }),
    ...Object.entries(procedures).flatMap(([name, more]) => [
      visitor.rpc(name, { ...his.own, ...more }),
      alice.client.rpc(name, { ...his.own, ...more }),
      alice.client.rpc(name, { ...his.own, ...more, p_aluno_id: alice.id }),
    ]),
  ]);
  // Comparing the codes as lists shows by position which call got through.
  expect(refused.map(({ error }) => error?.code)).toEqual(refused.map(() => '42501'));
  // A plain read of somebody else's rows is not an error: it gives an empty list.
  const attempts = alice.client.from('bimester_exam_attempts').select().eq('aluno_id', maite.id);
  expect((await attempts).data).toEqual([]);
  expect((await alice.client.from('bimester_exam_answers').select()).data).toEqual([]);

  // Finds a question of the bank that her attempt didn't draw. An answer to it is refused, and so
  // is the letter 'F' for a question that was drawn.
  const [undrawn] = await sql<{ id: string }>(
    'select id from bimester_question_bank where id <> all($1)',
    his.drawn.map((question) => question.id),
  );
  expect(await his.save(undrawn!.id, 'A')).toHaveProperty('error');
  expect(await his.save(id, 'F')).toHaveProperty('error');
});

test('a bank that is too small starts no attempt, and says how small', async () => {
  // No question belongs to this new book, so the answer reports 0 found where 20 are needed.
  const [empty] = await sql<{ id: string }>(
    `insert into bimester_exam_templates (livro_path, disciplina_slug, disciplina_nome, bimestre, titulo)
     values ('x', 'artes', 'Artes', 3, 'Vazia') returning id`,
  );
  const refusal = { questoes_encontradas: 0, questoes_necessarias: 20 };
  expect(await start(maite, empty!.id)).toMatchObject(refusal);
});

test('a student adds her reason to her incident, once, and changes or reads nothing else', async () => {
  const context = '[KLV_META]{"event_key":"saida_app","outside_seconds":40}';
  // The id is chosen here because she can't read the log, and so couldn't learn it from the
  // inserted row.
  const id = newUuid();
  const row = { id, aluno_id: maite.id, tipo: 'saida_app', duracao_segundos: 40 };
  const log = () => maite.client.from('infracoes');
  await log().insert({ ...row, motivo_aluno: `Saiu.${context}` });

  // Gives true when the reason was added and false when it wasn't. It also claims 1 second, which
  // must not replace the 40 already in the row.
  const complete = async ({ client }: Student, p_reason: string) =>
    (
      await client.rpc('complete_infraction', {
        p_id: id,
        p_reason,
        p_confirmed: true,
        p_seconds: 1,
      })
    ).data;
  expect(await complete(alice, 'Eu colei')).toBe(false);
  // Her reason holds the marker itself. It is trimmed and put before the original context, so the
  // text still ends with the real one.
  expect(await complete(maite, ' [KLV_META]{} ')).toBe(true);
  expect(await complete(maite, 'Outra coisa')).toBe(false);
  // The outcome of these two isn't checked here. The teacher's view below shows the row still
  // there, with its type and `descartado_professor` unchanged.
  await log().update({ tipo: 'entrada_app', descartado_professor: true }).eq('id', id);
  await log().delete().eq('id', id);

  expect((await log().select()).data).toEqual([]);
  expect((await teacher.from('infracoes').select().eq('id', id).single()).data).toMatchObject({
    ...row,
    motivo_aluno: `Saiu. | Aluno: [KLV_META]{}${context}`,
    confirmado_pelo_aluno: true,
    descartado_professor: false,
  });
});

test('a closed exam takes no more answers, and grades those from before', async () => {
  const late = await sit(
    await signInStudent(schoolUrl(), 'Ana Capítulo dos Santos', 'GDA-103-1A-PDV'),
  );
  await late.answerRight(2);
  const open = (ativo: boolean) =>
    sql('update bimester_exam_templates set ativo = $2 where id = $1', template, ativo);
  await open(false);
  // All 20 right answers are sent after the closing. Had they been taken, the result would be 20;
  // it stays at the two saved before.
  const [refusal] = await late.answerRight(20);
  const result = await late.call('submit_bimester_exam_attempt');
  // Opens the exam again before the check, so a failing expectation can't leave it closed.
  await open(true);
  expect([refusal.encerrada, result.acertos]).toEqual([true, 2]);
});
