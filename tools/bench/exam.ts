// A class that sits the exam all at once, and the teacher's feed of a long year on the bench's phone.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { startServer, type RunningServer } from '../../server/main.ts';
import { portugueseExam } from '../../src/exam/exams.ts';
import { pause } from '../../src/platform/pause.ts';
import { signInStudent, teacherSignIn, visitorClient } from '../../tests/help/school.ts';
import { consolePage } from './console.ts';
import { enlargeSchool } from './large-school.ts';
import { middle, openCheapPhone, type Reading } from './reading.ts';

export const examPage = portugueseExam.address;

/** All forty start together, and nobody thinks: each answer leaves when the last is stored. */
async function sitTogether({ url, database: { asOwner } }: RunningServer): Promise<Reading> {
  // The inner select depends on no row, so Postgres runs it once and all these pupils share one
  // hash. Cost 4 is the lowest that bcrypt takes here, which keeps sign-in cheap.
  await asOwner.exec(`insert into private.student_passwords (aluno_id, hash)
    select id, (select extensions.crypt('pergaminho', extensions.gen_salt('bf', 4)))
    from alunos where student_code like 'MUITOS-%'`);
  // The subquery for the exam may give one row at most; with two templates Postgres would refuse
  // the statement.
  const { rows } = await asOwner.query<{ name: string; code: string; exam: string }>(
    `select nome_completo as name, student_code as code, (select id from bimester_exam_templates) as exam
     from alunos where student_code like 'MUITOS-%-PDV-1-SERIE' limit 40`,
  );
  // Everybody is signed in before the first attempt starts, so no sign-in competes with the
  // answers being timed.
  const pupils = await Promise.all(rows.map(({ name, code }) => signInStudent(url, name, code)));
  const times: number[] = [];
  await Promise.all(
    pupils.map(async ({ client, id }) => {
      // A failure can come from the request or inside the procedure's own result. Both throw, and
      // one failing pupil rejects the whole run instead of leaving a gap in the figures.
      async function call(procedure: string, args: object) {
        const { data, error } = await client.rpc(procedure, { ...args, p_aluno_id: id });
        if (error ?? data.error) throw new Error(error?.message ?? data.error);
        return data;
      }
      const started = await call('start_bimester_exam_attempt', { p_template_id: rows[0]!.exam });
      const attempt = { p_attempt_id: started.attempt_id };
      // One after the other within a pupil, side by side across pupils: at most forty answers are
      // under way at once. Only the saving is timed, not the start, the questions or the
      // submission.
      for (const question of (await call('get_bimester_exam_questions', attempt)).questoes) {
        const began = performance.now();
        await call('save_bimester_exam_answer', {
          ...attempt,
          p_question_id: question.id,
          p_answer: 'C',
        });
        times.push(performance.now() - began);
      }
      await call('submit_bimester_exam_attempt', attempt);
    }),
  );
  return { 'middle answer, ms': middle(times), 'slowest answer, ms': Math.max(...times) };
}

/**
 * Builds SQL text; age is pasted in as an expression and may use n. Pupils are shuffled and
 * numbered from 0, so with 1,000 of them each n finds one: 1 takes place 1, 1000 takes place 0.
 * With fewer pupils, the numbers without a partner would drop out of the join.
 */
const events = (count: number, age: string) => `
  insert into infracoes (created_at, aluno_id, aluno_nome, serie, turma, tipo, motivo_aluno)
  select now() - ${age}, id, nome_completo, serie, turma, 'saida_app',
    'Deteccao automatica: app enviado ao segundo plano.[KLV_META]' || jsonb_build_object('v', 1,
      'event_key', 'saida_app', 'outside_seconds', n % 90, 'session_id', md5(n::text), 'page_path', '${examPage}')::text
  from generate_series(1, ${count}) as n
  join (select *, row_number() over (order by random()) - 1 as place from alunos) as pupil on place = n % 1000`;

/** Runs in the page: notes when the first event was painted, and how long each key took. */
function watch(): void {
  const seen: Reading = { key: 0 };
  Object.assign(globalThis, { seen });
  const afterPaint = (note: () => void) => requestAnimationFrame(() => setTimeout(note));
  const onPress = ({ target, timeStamp }: Event) => {
    if (!(target as Element).closest('#menu-guard')) return;
    // The page is not reloaded between two openings, so the old time must go or the second wait
    // would end at once with the first figure.
    delete seen.opened;
    // Looks again after each paint until an event is there, and measures from the press itself.
    const look = () => {
      if (document.querySelector('.guard-event')) seen.opened = performance.now() - timeStamp;
      else afterPaint(look);
    };
    afterPaint(look);
  };
  addEventListener('click', onPress, true);
  addEventListener('keydown', ({ timeStamp }) =>
    afterPaint(() => (seen.key = Math.max(seen.key!, performance.now() - timeStamp))),
  );
}

async function readFeed(browser: Browser, { url, database }: RunningServer): Promise<Reading> {
  // The replica role keeps ordinary triggers from firing 20,000 times. Two minutes apart, the rows
  // reach back 40,000 minutes, a little under 28 days.
  await database.asOwner.exec(`set session_replication_role = replica;
    ${events(20_000, "n * interval '2 minutes'")}; reset session_replication_role; analyze`);
  const { data } = await visitorClient(url).auth.signInWithPassword(teacherSignIn);
  const localStorage = [{ name: 'sb-127-auth-token', value: JSON.stringify(data.session) }];
  const storageState = { cookies: [], origins: [{ origin: url, localStorage }] };
  const { context, page } = await openCheapPhone(browser, { storageState });
  page.setDefaultTimeout(120_000);
  await page.addInitScript(watch);
  await page.goto(url + consolePage);
  await page.locator('.student-card').first().waitFor();

  async function open(): Promise<number> {
    await page.locator('#menu-btn').click();
    await page.locator('#menu-guard').click();
    await page.waitForFunction('seen.opened', null, { polling: 200 });
    return page.evaluate<number>('seen.opened');
  }
  const first = await open();
  // Counts from the moment the first event was seen, not from the press, so this figure comes on
  // top of the one before.
  const began = performance.now();
  await page.locator('#gm-count', { hasText: '20000' }).waitFor();
  const whole = performance.now() - began;
  await page.waitForTimeout(1000);
  await page.keyboard.press('Escape');
  const again = await open();

  await page.locator('.guard-event input').first().click();
  // Escape was a key press too; from here only the typing counts.
  await page.evaluate('seen.key = 0');
  // Not awaited, so that rows arrive while the keys are pressed: 23 characters at 200 ms take
  // about 4.6 seconds, and the 25 pauses below last 5.
  const typing = page.keyboard.type('conversei com a família', { delay: 200 });
  for (let turn = 0; turn < 25; turn += 1) {
    // The role has been reset, so these rows fire their triggers as usual.
    await database.asOwner.exec(events(1, "interval '0'"));
    await pause(200);
  }
  await typing;
  const key = await page.evaluate<number>('seen.key');
  await context.close();
  return {
    'feed opens at once, ms': first,
    'its last row is there, ms': whole,
    'feed opens again, ms': again,
    'slowest key while rows arrive, ms': key,
  };
}

export async function benchExam(browser: Browser, siteDir: string): Promise<void> {
  const dataDir = mkdtempSync(join(tmpdir(), 'guilda-'));
  const server = await startServer({ port: 0, host: '127.0.0.1', siteDir, dataDir });
  try {
    await enlargeSchool(server.database);
    // The spreads are awaited in order: the feed is read only after the exam is over.
    const figures = { ...(await sitTogether(server)), ...(await readFeed(browser, server)) };
    console.log('40 pupils at the exam; the feed with 20,000 rows');
    console.table(
      Object.fromEntries(Object.entries(figures).map(([name, ms]) => [name, Math.round(ms)])),
    );
  } finally {
    // Closed before its directory is removed, so the server no longer works on files that vanish.
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
