/*
 * Plays an account holder who sends requests that the pages would not, and checks which ones the
 * database refuses, corrects or limits. One server and one session of Alice's serve the whole run,
 * so rows and names left by a test are still there for the next. The usual path is to prepare or
 * change something with the owner's rights, send a request as an ordinary client, and look at the
 * error code, the status or the stored row.
 */
import type { SupabaseClient } from '@supabase/supabase-js';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { signInStudent, visitorClient, type Student } from '../tests/help/school.ts';

let server: RunningServer;
let alice: Student;

beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
  alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
});
afterAll(() => server.close());

/**
 * Runs SQL with the owner's rights. The values after the text are bound in order as $1, $2 and so
 * on.
 */
const asOwner = (sql: string, ...values: unknown[]) => server.database.asOwner.query(sql, values);

/**
 * Creates the account if it is missing, then signs in with it. Several tests ask for the same
 * address: the conflict clause keeps the existing row and its password, so the sign-in works only
 * where that password is 'pergaminho'. Cost 4 is the lowest that bcrypt takes, which keeps this
 * quick. A failed sign-in leaves no user, and reading the id then throws.
 */
async function account(email: string): Promise<{ id: string; client: SupabaseClient }> {
  await asOwner(
    `insert into auth.users (id, email, encrypted_password)
     values (gen_random_uuid(), $1, extensions.crypt('pergaminho', extensions.gen_salt('bf', 4)))
     on conflict do nothing`,
    email,
  );
  const client = visitorClient(server.url);
  const { data } = await client.auth.signInWithPassword({ email, password: 'pergaminho' });
  return { id: data.user!.id, client };
}

test('nobody takes the first access of a student who has an account', async () => {
  const { data } = await visitorClient(server.url).rpc('set_student_password', {
    p_nome: 'Clara Rodapé Monteiro',
    p_senha: 'intruso',
  });
  // The refusal arrives as ordinary data with an `error` field, so the request itself counts as
  // answered.
  expect(data).toEqual({ error: expect.stringContaining('já tem uma conta') });
});

test('an account takes no name or line that somebody holds, and stays in its school', async () => {
  const { rows } = await asOwner(
    `select nome_completo, serie, numero_chamada, escola_id, grupo_turma_id
     from student_roster where student_code = 'GDA-101-1A-PDV'`,
  );
  // The cast names only the column read by itself further down. The row also carries the name,
  // year, number and class, and the spreads below rely on that.
  const hers = rows[0] as { escola_id: string };
  const clara = await account('clara@guilda.example');
  const newcomer = await account('nova@guilda.example');
  // Each row claims something taken: a name with other capitals and spacing, the exact name, the
  // whole line, or its place under a new name. The last three disguise a name with an invisible
  // character, with a digit for a letter and with a letter from another alphabet.
  const attempts = [
    [clara, { nome_completo: 'alice  tinteiro da silva' }],
    [clara, { nome_completo: 'Davi Prefácio Moreira' }],
    [newcomer, hers],
    [newcomer, { ...hers, nome_completo: 'Só o lugar dela' }],
    [newcomer, { nome_completo: 'Clara Rodapé Monteiro' }],
    [newcomer, { nome_completo: 'Anselmo Biblioteca de Alencar\u200b' }],
    [newcomer, { nome_completo: 'A1ice Tinteiro da Silva.' }],
    // With a Cyrillic "А".
    [newcomer, { nome_completo: 'Аlice Tinteiro da Silva' }],
  ] as const;
  for (const [{ id, client }, row] of attempts) {
    const { error } = await client.from('profiles').upsert({ id, ...row });
    // Either reason will do: the name or place is taken, or the name uses uncommon letters. The
    // row is passed along so that a failure tells which attempt got through.
    expect(error?.message, JSON.stringify(row)).toMatch(/já pertence a outro|letras comuns/);
  }

  // This upsert succeeds, but only in part: the new name is stored, while the school that was sent
  // is passed over and hers stays.
  const moved = await clara.client
    .from('profiles')
    .upsert({ id: clara.id, nome_completo: 'Clarinha', escola_id: hers.escola_id })
    .select('nome_completo, escolas(slug)');
  expect(moved.data).toEqual([{ nome_completo: 'Clarinha', escolas: { slug: 'sorandel-2' } }]);
  // The event names no one, and the server signs it. It uses the class list's name, although the
  // profile has just become 'Clarinha'.
  const event = await clara.client
    .from('infracoes')
    .insert({ aluno_id: clara.id, tipo: 'entrada_livro' })
    .select('aluno_nome');
  expect(event.data).toEqual([{ aluno_nome: 'Clara Rodapé Monteiro' }]);
  const posing = {
    aluno_id: newcomer.id,
    tipo: 'saida_app',
    aluno_nome: 'Alice Tinteiro da Silva',
  };
  // The name that was sent is replaced here as well: the newcomer's event bears her e-mail
  // address, not Alice's name.
  const signed = await newcomer.client.from('infracoes').insert(posing).select('aluno_nome');
  expect(signed.data).toEqual([{ aluno_nome: 'nova@guilda.example' }]);
});

test('an account without a line picks no school, and gets no classmate’s report card', async () => {
  const { rows } = await asOwner(
    `select serie, numero_chamada, escola_id, grupo_turma_id
     from student_roster where student_code = 'GDA-101-1A-PDV'`,
  );
  const { id, client } = await account('intrusa@guilda.example');
  // The line's place without its name, so that the refusal can only come from the place.
  const place = { id, nome_completo: 'Intrusa', ...(rows[0] as object) };
  const posing = await client.from('profiles').upsert({ ...place, role: 'admin' });
  expect(posing.error?.message).toContain('já pertence a outro cadastro');

  // Number 99 is free, so the same place is accepted once the number differs.
  expect((await client.from('profiles').upsert({ ...place, numero_chamada: 99 })).error).toBeNull();
  // With the row in place, this tries to move to the taken number and to become admin. The answer
  // is not looked at: the empty lists at the end show that nothing was gained.
  await client.from('profiles').update({ numero_chamada: 1, role: 'admin' }).eq('id', id);
  // New points are a change that the server makes to her row, with its own rights.
  const result = { user_id: id, book_path: '/x', quiz_id: 'x', correct: 1, total: 1 };
  await client.from('quiz_results').insert(result);
  // One correct answer makes one point, which proves that the server did rewrite her row before
  // the reads below.
  expect((await client.rpc('recalc_nivel', { p_user_id: id })).data.pontos).toBe(1);
  expect((await client.from('boletim').select()).data).toEqual([]);
  expect((await client.from('chat_geral').select()).data).toEqual([]);
});

test('an account speaks in the guild’s room under the class list’s name', async () => {
  const { id, client } = await account('clara@guilda.example');
  // Whether this rename is accepted does not matter here. The message must carry the class list's
  // name in either case.
  await client.from('profiles').update({ nome_completo: 'Lia Marcador de Souza.' }).eq('id', id);
  const { data } = await client.from('chat_geral').insert({ content: 'Oi' }).select('sender_nome');
  expect(data).toEqual([{ sender_nome: 'Clara Rodapé Monteiro' }]);
});

test('what others download of her has a bounded size', async () => {
  const { id, client } = await account('clara@guilda.example');
  const long = 'x'.repeat(100_000);
  // Four ways to store 100,000 characters: in a name, a reason, an event type and a push key. Each
  // must break a check constraint, which is what code 23514 means in Postgres.
  const answers = [
    await client.from('profiles').update({ nome_completo: long }).eq('id', id),
    await client.from('infracoes').insert({ aluno_id: id, tipo: 'x', motivo_aluno: long }),
    await client.from('infracoes').insert({ aluno_id: id, tipo: long }),
    await client.rpc('register_web_push_subscription', {
      p_endpoint: 'https://avisos.example/1',
      p_p256dh: long,
      p_auth_key: null,
      p_user_nome: '',
      p_user_agent: '',
    }),
  ];
  for (const { error } of answers) expect(error?.code).toBe('23514');
});

test('the token of an account ends with its login', async () => {
  const { id, client } = await account('removida@guilda.example');
  // The client still holds the token it got a moment ago. Status 401 means that the token itself
  // is turned away; a mere lack of rows would give 200 and an empty list.
  await asOwner('delete from auth.users where id = $1', id);
  expect((await client.from('student_roster').select()).status).toBe(401);
});

// Each case pairs a student with the statement that should void her or his token: a password reset
// or the removal of the student. The id is bound as $1.
test.each([
  [
    'Caio Lombada Ferreira',
    'update private.student_passwords set reset_at = now() where aluno_id = $1',
  ],
  ['Beatriz Glossário Nunes', 'delete from alunos where id = $1'],
])('the token of %s is void after "%s"', async (name, change) => {
  const { id, client } = await signInStudent(server.url, name);
  await asOwner(change, id);
  // A read, a write and a procedure call are tried in turn, since a check on one of them would not
  // cover the others.
  expect((await client.from('student_roster').select()).status).toBe(401);
  expect((await client.from('infracoes').insert({ aluno_id: id, tipo: 'x' })).status).toBe(401);
  expect((await client.rpc('recalc_nivel', { p_user_id: id })).status).toBe(401);
});

test('a sign-in right after a reset counts', async () => {
  await asOwner(`update private.student_passwords set reset_at = now()
    where aluno_id in (select id from alunos where nome_completo like 'Lia %')`);
  // The sign-in follows the reset within moments. A comparison of times that is too coarse would
  // take this new token for an older one and refuse it.
  const lia = await signInStudent(server.url, 'Lia Marcador de Souza');
  expect((await lia.client.from('student_roster').select()).status).toBe(200);
});

test('every table on the socket has the policy that keeps void tokens out', async () => {
  // Takes the published tables and subtracts those that have the policy, so the rows left over are
  // the tables without it. A table published later fails here until it gets a policy of that name.
  const { rows } = await asOwner(
    `select tablename from pg_publication_tables
     except select tablename from pg_policies where policyname = 'the token counts'`,
  );
  expect(rows).toEqual([]);
});

test('a result has the size of a real quiz and the server’s time', async () => {
  const row = { user_id: alice.id, book_path: '/x', quiz_id: 'x', correct: 1, total: 1 };
  const results = () => alice.client.from('quiz_results');
  // Each entry spoils one part of a row that is otherwise accepted below, so the refusal can be
  // laid to that part.
  for (const more of [
    { correct: 1e9, total: 1e9 },
    { answers: ['x'.repeat(100_000)] },
    { quiz_label: 'x'.repeat(1000) },
  ]) {
    expect((await results().insert({ ...row, ...more })).error?.code).toBe('23514');
  }
  await results().insert(row);
  const { data } = await results()
    .update({ completed_at: '2001-01-01' })
    .eq('quiz_id', 'x')
    .select('completed_at');
  // The year 2001 was sent, yet the stored time must lie within the last ten minutes (600,000 ms).
  expect(Date.parse(data![0]!.completed_at)).toBeGreaterThan(Date.now() - 600_000);
});

test('a flood from one person is refused as a whole', async () => {
  // Builds `count` rows and hands each its position. The quizzes use it as their id, '0' to
  // '1000', so no two rows of that flood are the same quiz.
  const many = (count: number, row: (place: number) => object) =>
    Array.from({ length: count }, (_, place) => row(place));
  const user_id = alice.id;
  const floods = {
    chat_geral: many(61, () => ({ content: 'Oi' })),
    infracoes: many(301, () => ({ aluno_id: user_id, tipo: 'x' })),
    quiz_results: many(1001, (quiz) => ({ user_id, book_path: '/x', quiz_id: `${quiz}` })),
  };
  for (const [table, rows] of Object.entries(floods)) {
    expect((await alice.client.from(table).insert(rows)).error?.code, table).toBe('23514');
    // The first 30 of the same rows then go in, so the refused insert left nothing behind that
    // counts against her.
    expect((await alice.client.from(table).insert(rows.slice(0, 30))).error, table).toBeNull();
  }
  // Writes 200 entries straight into the storage table as hers, which spares 200 uploads. The real
  // upload after them is the one that must fail.
  await asOwner(
    `insert into storage.objects (bucket_id, name, owner_id)
     select 'chat-media', n, $1 from generate_series(1, 200) as n`,
    user_id,
  );
  const bucket = alice.client.storage.from('chat-media');
  const path = `${user_id}/1-${crypto.randomUUID()}.png`;
  const upload = await bucket.upload(path, new Blob(['x'], { type: 'image/png' }));
  expect(upload.error?.message).toContain('nobody fills the store');
});

// A full https address or a path from the root is stored. The refused ones run script, carry their
// own content or leave the site: browsers read a backslash as a slash and drop tabs, so the last
// two mean the same as '//fora.example'.
test.each([
  ['https://escola.example/livros/x.html?a=1#b', true],
  ['/livros/x.html', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)//https://', false],
  ['data:text/html,x', false],
  ['//fora.example', false],
  ['/\\fora.example', false],
  ['/\t/fora.example', false],
])('the address %j is stored: %s', async (address, stored) => {
  const clara = await account('clara@guilda.example');
  const answers = [
    await alice.client
      .from('infracoes')
      .insert({ aluno_id: alice.id, tipo: 'x', page_url: address }),
    await clara.client.from('profiles').update({ avatar_url: address }).eq('id', clara.id),
  ];
  // The event's page and the profile's picture must give the same verdict on the address.
  expect(answers.map(({ error }) => !error)).toEqual([stored, stored]);
});
