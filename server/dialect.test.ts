// The published client is the judge: what it asks of a hosted project must be understood here.
import type { SupabaseClient } from '@supabase/supabase-js';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import {
  signInStudent,
  signInTeacher,
  teacherSignIn,
  visitorClient,
  type Student,
} from '../tests/help/school.ts';
import { startServer, type RunningServer } from './main.ts';

let server: RunningServer;
let alice: Student;
let teacher: SupabaseClient;

beforeAll(async () => {
  // One server and one database serve all the tests here, so rows written by one are visible to
  // the next.
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
  alice = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  teacher = await signInTeacher(server.url);
});
afterAll(() => server.close());

describe('reads', () => {
  // A function, so that each case begins with a query of its own. The order by code makes the
  // expected lists exact.
  const roster = () =>
    alice.client.from('student_roster').select('student_code').order('student_code');
  type Query = ReturnType<typeof roster>;

  // Each case has a name, the filters to add and the codes that must remain, in order. The same
  // pattern '%-3a-%' finds two rows with ilike and none with like, since the codes are in
  // capitals. A range counts from zero and includes both ends, so 1 to 2 gives the second and
  // third rows.
  test.each<[string, (query: Query) => Query, string[]]>([
    ['eq', (q) => q.eq('nome_completo', 'Lia Marcador de Souza'), ['GDA-801-8A-SRD2']],
    [
      'neq and ilike',
      (q) => q.neq('numero_chamada', 1).ilike('student_code', '%-3a-%'),
      ['GDA-302-3A-PDV', 'GDA-303-3A-PDV'],
    ],
    ['like minds the case', (q) => q.like('student_code', '%-3a-%'), []],
    ['gt and lte', (q) => q.gt('numero_chamada', 4).lte('numero_chamada', 5), ['GDA-105-1A-PDV']],
    ['gte and lt', (q) => q.gte('numero_chamada', 5).lt('numero_chamada', 6), ['GDA-105-1A-PDV']],
    [
      'in, with commas and quotes',
      (q) => q.in('nome_completo', ['Isis Entrelinha Ramos', 'a,"b")']),
      ['GDA-211-EM2-SRD2'],
    ],
    ['in nothing', (q) => q.in('numero_chamada', []), []],
    ['is', (q) => q.is('ativo', true).is('turma_original', null), []],
    ['not', (q) => q.not('ativo', 'is', null).eq('serie', '9º Ano'), ['GDA-901-9A-SRD2']],
    [
      'or, with a group inside',
      (q) => q.or('serie.eq."9º Ano",and(serie.eq.8º Ano,numero_chamada.in.(2,3))'),
      ['GDA-802-8A-SRD2', 'GDA-901-9A-SRD2'],
    ],
    ['a range', (q) => q.range(1, 2), ['GDA-102-1A-PDV', 'GDA-103-1A-PDV']],
    ['a value is never SQL', (q) => q.eq('nome_completo', `' or true --`), []],
  ])('%s', async (_name, narrow, codes) => {
    const { data, error } = await narrow(roster());
    // Checked first, so a refused query shows its error rather than only missing rows.
    expect(error).toBeNull();
    expect(data?.map((line) => line.student_code)).toEqual(codes);
  });

  test('several orders, empty places last, an exact count beside a part of the rows', async () => {
    const { data, count } = await alice.client
      .from('student_roster')
      .select('serie, numero_chamada', { count: 'exact' })
      .eq('turma_original', 'A')
      .order('serie', { ascending: false })
      .order('numero_chamada', { nullsFirst: false })
      .limit(2);
    // The count covers all rows that pass the filter, while limit(2) cuts only what is returned.
    expect(count).toBe(20);
    expect(data).toEqual([
      { serie: '9º Ano', numero_chamada: 1 },
      { serie: '8º Ano', numero_chamada: 1 },
    ]);
    // head asks for no rows at all: the count must arrive without a body.
    const counted = await alice.client.from('escolas').select('*', { count: 'exact', head: true });
    expect(counted).toMatchObject({ data: null, count: 2 });
  });

  test('embedded rows, filtered where they must be there', async () => {
    // The filter uses the alias escola, not the table's name. With !inner a student whose school
    // doesn't match drops out altogether.
    const { data } = await alice.client
      .from('student_roster')
      .select('student_code, escola:escolas!inner(slug), grupos_turma(slug, ordem)')
      .eq('escola.slug', 'sorandel-2')
      .eq('serie', '1ª Série')
      .order('numero_chamada');
    // A student has one school and one class group, so each is embedded as an object. Seen from
    // the school, below, the groups are a list.
    expect(data?.[0]).toEqual({
      student_code: 'GDA-111-EM1-SRD2',
      escola: { slug: 'sorandel-2' },
      grupos_turma: { slug: 'srd2-em-1', ordem: 2 },
    });
    expect(data).toHaveLength(2);
    const schools = await alice.client
      .from('escolas')
      .select('slug, grupos_turma(slug)')
      .eq('grupos_turma.slug', 'pdv-1-serie')
      .order('slug');
    // Without !inner the filter thins out only the embedded list: the second school stays, with an
    // empty one.
    expect(schools.data).toEqual([
      { slug: 'padre-dornavel', grupos_turma: [{ slug: 'pdv-1-serie' }] },
      { slug: 'sorandel-2', grupos_turma: [] },
    ]);
  });
});

test('writes: many rows, named conflict columns, returned rows, changes only with a filter', async () => {
  // The first three fields together are the conflict key used below; since user and book are
  // fixed, quiz_id alone decides whether two rows collide.
  const row = (quiz_id: string, correct: number) => ({
    user_id: alice.id,
    book_path: '/livros/a.html',
    quiz_id,
    correct,
    total: 10,
  });
  const table = () => alice.client.from('quiz_results');
  // Without select() a write returns no rows, so data is null even on success.
  expect(await table().insert([row('a', 1), row('b', 2)])).toMatchObject({
    data: null,
    error: null,
  });
  // Row a exists already, so a plain insert fails and its correct stays 1.
  expect((await table().insert(row('a', 5))).error).toMatchObject({
    code: '23505',
    message: expect.stringContaining('duplicate key value violates unique constraint'),
  });
  const onConflict = 'user_id,book_path,quiz_id';
  // With ignoreDuplicates the row that is there wins: a keeps correct 1 instead of taking 5, which
  // the update further down confirms.
  await table().upsert(row('a', 5), { onConflict, ignoreDuplicates: true });
  // Without ignoreDuplicates the new values win: b goes from 2 to 6, and c is added in the same
  // call.
  const merged = await table()
    .upsert([row('b', 6), row('c', 7)], { onConflict })
    .select('quiz_id, correct');
  expect(merged.data).toEqual([
    { quiz_id: 'b', correct: 6 },
    { quiz_id: 'c', correct: 7 },
  ]);
  // Only the named columns change. The answers go in and come back as a JSON list, not as text.
  const changed = await table()
    .update({ quiz_label: 'Quiz', answers: [{ correct: true }] })
    .eq('quiz_id', 'a')
    .select('correct, quiz_label, answers')
    .single();
  expect(changed.data).toEqual({ correct: 1, quiz_label: 'Quiz', answers: [{ correct: true }] });
  // Asked without any filter, so that the refusal must come from the missing condition.
  expect((await teacher.from('infracoes').delete()).error?.message).toBe(
    'DELETE requires a WHERE clause',
  );
});

test('refusals have the codes and words that callers know', async () => {
  const { client } = alice;
  const nobody = client.from('alunos').select().eq('nome_completo', 'Ninguém');
  // Codes that begin with PGRST are PostgREST's own; the five-character ones come from PostgreSQL.
  // A query is sent only when it is awaited, so the loop below sends these one after another.
  const cases = [
    [nobody.single(), 'PGRST116', 'Cannot coerce the result to a single JSON object'],
    [client.from('alunos').select('apelido'), '42703', 'column alunos.apelido does not exist'],
    [
      client.from('alunos').select().eq('apelido', 1),
      '42703',
      'column alunos.apelido does not exist',
    ],
    [
      client.from('alunos').select().eq('id', 'x'),
      '22P02',
      'invalid input syntax for type uuid: "x"',
    ],
    [
      client.from('alunos').insert({ apelido: 1 }),
      'PGRST204',
      "Could not find the 'apelido' column",
    ],
    [client.from('nada').select(), 'PGRST205', "Could not find the table 'public.nada'"],
    [client.from('alunos').select('*, infracoes(*)'), 'PGRST200', 'Could not find a relationship'],
    [client.rpc('nada', { a: 1 }), 'PGRST202', 'Could not find the function public.nada(a)'],
  ] as const;
  for (const [request, code, message] of cases) {
    const { error } = await request;
    expect(error).toMatchObject({ code, message: expect.stringContaining(message) });
  }
  // Finding no row is an error for single(), the first case above, but plain null for
  // maybeSingle().
  expect(
    (await client.from('alunos').select().eq('nome_completo', 'Ninguém').maybeSingle()).data,
  ).toBeNull();
  // A bare fetch, because the client would add the key by itself.
  const stranger = await fetch(`${server.url}/rest/v1/escolas`);
  expect([stranger.status, await stranger.json()]).toEqual([
    401,
    { message: 'No API key found in request' },
  ]);
});

test('an account signs in, is refreshed and signs out', async () => {
  const client = visitorClient(server.url);
  const wrong = await client.auth.signInWithPassword({ ...teacherSignIn, password: 'pergaminho' });
  expect(wrong.error?.message).toBe('Invalid login credentials');

  const { data } = await client.auth.signInWithPassword(teacherSignIn);
  const refreshed = await client.auth.refreshSession();
  expect(refreshed.data.user?.id).toBe(data.user?.id);
  expect((await client.auth.getUser()).data.user?.email).toBe(teacherSignIn.email);
  await client.auth.signOut();
  // Signing out without a scope ends all of the person's sessions. The old token is passed by
  // hand, since the client has forgotten its session by then.
  const { error } = await client.auth.refreshSession({
    refresh_token: data.session!.refresh_token,
  });
  expect(error?.message).toContain('Refresh Token Not Found');
});

test('public buckets keep files for those whom their policies name', async () => {
  // The policy names no command and has no separate check, so its condition governs reading,
  // writing and deleting alike: a signed-in person reaches only the file named after their own id.
  await server.database.asOwner.exec(`
    insert into storage.buckets (id, name, public, file_size_limit, allowed_mime_types)
    values ('pictures', 'pictures', true, 100, array['image/png']);
    create policy "own pictures" on storage.objects to authenticated
      using (bucket_id = 'pictures' and name = auth.uid() || '.png');`);
  const files = alice.client.storage.from('pictures');
  const png = (text: string) => new Blob([text], { type: 'image/png' });
  const path = `${alice.id}.png`;

  expect((await files.upload(path, png('one'))).error).toBeNull();
  expect((await files.upload(path, png('two'))).error?.message).toBe('The resource already exists');
  // Only upsert may replace a file; the public address then gives the new content.
  expect((await files.upload(path, png('two'), { upsert: true })).error).toBeNull();
  const { publicUrl } = files.getPublicUrl(path).data;
  const answer = await fetch(publicUrl);
  expect([answer.headers.get('content-type'), await answer.text()]).toEqual(['image/png', 'two']);
  // From byte 1 to the end of "two" leaves "wo", sent as 206 for a part.
  const piece = await fetch(publicUrl, { headers: { range: 'bytes=1-' } });
  expect([piece.status, await piece.text()]).toEqual([206, 'wo']);

  expect((await files.upload('other.png', png('x'))).error?.message).toContain(
    'row-level security',
  );
  // One byte over the bucket's limit of 100; upsert is set so that the existing file isn't the
  // reason for the refusal.
  expect(
    (await files.upload(path, png('x'.repeat(101)), { upsert: true })).error?.message,
  ).toContain('maximum');
  const page = new Blob(['<script>'], { type: 'text/html' });
  expect((await files.upload(path, page, { upsert: true })).error?.message).toContain(
    'not supported',
  );

  // The policy hides the file from the teacher, so nothing is removed and it still answers 200.
  // Only its owner's call makes it 404.
  await teacher.storage.from('pictures').remove([path]);
  expect((await fetch(publicUrl)).status).toBe(200);
  await files.remove([path]);
  expect((await fetch(publicUrl)).status).toBe(404);
});
