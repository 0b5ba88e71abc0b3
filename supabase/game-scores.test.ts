/*
 * Checks the `save_game_score` procedure and the rights on `game_scores` against a local server
 * that both tests share. Scores are written through the procedure by signed-in people and read
 * back as a visitor, so what is compared is what the public sees. Each test keeps to a game of its
 * own.
 */
import type { SupabaseClient } from '@supabase/supabase-js';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { signInStudent, signInTeacher, visitorClient } from '../tests/help/school.ts';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer({ port: 0, host: '127.0.0.1', siteDir: 'dist' });
});
afterAll(() => server.close());

const save = (client: SupabaseClient, p_game_id: string, p_score: number) =>
  client.rpc('save_game_score', { p_game_id, p_score });
const scores = async (game: string) =>
  (await visitorClient(server.url).from('game_scores').select('score').eq('game_id', game)).data;

test('saves at the same time leave one row, with the highest score', async () => {
  const teacher = await signInTeacher(server.url);
  // The saves overlap, so 900 may land before or after 40 and 120.
  await Promise.all([40, 900, 120].map((score) => save(teacher, 'torre', score)));
  // A lower score is no error: 10 is accepted and 900 stays.
  expect((await save(teacher, 'torre', 10)).error).toBeNull();
  expect(await scores('torre')).toEqual([{ score: 900 }]);
});

test('only an account saves, nobody writes another’s row, and a visitor learns no names', async () => {
  const visitor = visitorClient(server.url);
  const { client: alice } = await signInStudent(server.url, 'Alice Tinteiro da Silva');
  // Compared again at the end, to show that the refused writes changed nothing.
  const before = await scores('brasmoria');
  for (const client of [visitor, alice])
    expect((await save(client, 'brasmoria', 5)).error?.code).toBe('42501');

  const clara = '22222222-2222-4222-8222-222222222222';
  for (const client of [visitor, alice, await signInTeacher(server.url)]) {
    const table = () => client.from('game_scores');
    const attempts = await Promise.all([
      table().insert({ user_id: clara, game_id: 'outro', score: 1 }),
      table().update({ score: 1 }).eq('game_id', 'brasmoria'),
      table().delete().eq('game_id', 'brasmoria'),
    ]);
    // The teacher is refused too, so the procedure is her way in as well.
    expect(attempts.map(({ error }) => error?.code)).toEqual(['42501', '42501', '42501']);
  }
  expect(await scores('brasmoria')).toEqual(before);
  // Asking for a person's column fails the whole query, hence null and not an empty list.
  for (const columns of ['user_id', 'profiles(nome_completo)'])
    expect((await visitor.from('game_scores').select(columns)).data).toBeNull();
});
