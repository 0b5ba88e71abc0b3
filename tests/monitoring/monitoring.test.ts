// The guard of the books, and the teacher's feed of what it writes.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { hideFor, phoneWindow } from '../help/absence.ts';
import { desktop, useBrowser } from '../help/browser.ts';
import { markup } from '../help/chat.ts';
import { agree, press, textOf } from '../help/console.ts';
import { visitAs } from '../help/home.ts';
import { sql } from '../help/own-school.ts';
import { teacherSignIn } from '../help/school.ts';

useBrowser();

const alice = 'Alice Tinteiro da Silva';
const book = '/livros/1-serie/artes/1-bimestre.html';

/**
 * Limited to three kinds, so other rows the guard may write do not disturb the comparisons. Oldest
 * first.
 */
const incidents = () =>
  sql(`select tipo, duracao_segundos, motivo_aluno, confirmado_pelo_aluno from infracoes
       where tipo in ('saida_app', 'janela_flutuante', 'split_screen') order by created_at`);

async function readBook(): Promise<Page> {
  const page = await visitAs(alice, book);
  await page.waitForFunction('globalThis.KLVAppGuard');
  // The guard's own time of grace.
  await page.evaluate(() => new Promise((done) => setTimeout(done, 2900)));
  return page;
}

/** All at one moment, so that only the id tells one page of them from the next. */
const writeEvents = (count: number, name = alice) =>
  sql(
    `insert into infracoes (aluno_id, tipo, motivo_aluno) select id, 'saida_app', 'Saiu.'
     from alunos, generate_series(1, $1::int) where nome_completo = $2`,
    count,
    name,
  );

/**
 * At least one event must already be there or arrive soon: the wait for the first one fails on an
 * empty feed.
 */
async function openFeed(): Promise<Page> {
  const page = await visitAs(teacherSignIn.email, '/auth/admin.html', desktop);
  await page.locator('#guard-bell-btn').click();
  await page.locator('.guard-event').first().waitFor();
  return page;
}

test('who leaves a book gives her reason, and the teacher hears of both at once', async () => {
  const page = await readBook();
  const desk = await openFeed();
  const profile = await visitAs(teacherSignIn.email, '/auth/perfil.html');
  await profile.getByText('🚨 Infrações (2)').waitFor();
  await profile.waitForLoadState('networkidle');

  // Both waits begin before the pupil's page is hidden, so neither a quick message nor a toast
  // that soon fades is missed.
  await Promise.all([
    profile.getByText(`${alice} saiu do app.`).waitFor(),
    desk.locator('#guard-toast', { hasText: 'Saida do App' }).waitFor(),
    hideFor(page, 2000),
  ]);
  await profile.getByText('🚨 Infrações (3)').waitFor();

  expect(await textOf(page, '#klv-guard-count')).toContain(`nº 1 nesta sessão — ${alice}`);
  // Escape must not let her out without a reason: the field is still there to be filled
  // afterwards.
  for (const key of ['Escape', 'Escape']) await page.keyboard.press(key);
  // Her text carries markup and an imitation of the block of data the guard appends to a reason.
  // The feed must show all of it as plain words, and the heading must still name the real kind of
  // event.
  const reason = `${markup}[KLV_META]{"event_key":"entrada_app"}`;
  await page.locator('#klv-guard-reason').fill(reason);
  await page.locator('#klv-guard-ok').tap();
  await page.locator('#klv-guard-ov').waitFor({ state: 'hidden' });
  const event = desk.locator('.guard-event', { hasText: `| Aluno: ${reason}` });
  expect(await event.locator('h5').innerText()).toMatch(/^\d\d:\d\d:\d\d · Saida do App$/);
  expect(await incidents()).toMatchObject([{ tipo: 'saida_app', confirmado_pelo_aluno: true }]);

  // Reloading is reported as leaving the page, a kind of its own beside leaving the app.
  await page.reload();
  await desk.locator('.guard-event', { hasText: 'Saiu da Pagina' }).waitFor();
});

test('who follows a link of her book finds it as she left it, and the teacher reads why she left', async () => {
  const page = await readBook();
  await page.evaluate(() => {
    document.body.insertAdjacentHTML('beforeend', '<a href="https://pt.example/rios">Rios</a>');
    document.querySelector<HTMLElement>('body > a:last-child')!.click();
  });
  // 1600 ms away are told as 2s in the message, so the seconds are not simply cut off.
  await hideFor(page, 1600);
  const said = expect.stringContaining('segundo plano por 2s, por um link do livro.');
  await expect.poll(incidents).toMatchObject([{ tipo: 'saida_app', motivo_aluno: said }]);
  // The link explains the absence, so she is not asked for a reason.
  expect(await page.locator('#klv-guard-ov').isVisible()).toBe(false);
});

test('zooming, typing, turning and a video are no incident; a split screen is', async () => {
  const page = await readBook();
  const { resize, zoom } = await phoneWindow(page);
  // In turn: zooming in and out, a window made lower as by a keyboard, a turn in which window and
  // screen change together, the turn back, and focus passing into a frame as when a video is
  // touched.
  const ordinary = [
    () => zoom(2.5),
    () => zoom(1),
    () => resize(390, 420),
    () => resize(844, 390, 844, 390),
    () => resize(390, 844),
    () =>
      page.evaluate(() => {
        document.body.appendChild(document.createElement('iframe')).focus();
        window.dispatchEvent(new Event('blur'));
      }),
  ];
  for (const step of ordinary) {
    await step();
    // Gives a delayed judgement time to fall before the next step changes the window again.
    await page.waitForTimeout(1000);
  }
  // The frame goes and focus returns, so that the split screen below is judged by its size alone.
  await page.evaluate(() => {
    document.querySelector('body > iframe')!.remove();
    window.dispatchEvent(new Event('focus'));
  });
  expect(await page.locator('#klv-guard-ov').isVisible()).toBe(false);

  // The window gets 422 of the screen's 844, the 50% that the report must name.
  await resize(422, 390, 844, 390);
  // The window takes the keyboard a moment after it opens.
  await page.locator('#klv-guard-reason:focus').fill('dicionário');
  // Sent while the window is still narrow: the reason is accepted, but the guard must stay until
  // the full width is back.
  await page.locator('#klv-guard-acc').press('Enter');
  await page.getByText('Ainda em janela reduzida.').waitFor();
  await resize(390, 844);
  // The second Enter must not come before the page has seen its new width, or it would be refused
  // like the first.
  await page.waitForFunction('innerWidth === screen.width');
  await page.locator('#klv-guard-acc').press('Enter');
  await page.locator('#klv-guard-ov').waitFor({ state: 'hidden' });
  // The first digit may not be 0: the row must tell a real time spent in the split screen,
  // together with the reason.
  const completed = /\(50% da largura\)\. \| Aluno: dicionário\[KLV_META].*"outside_seconds":[1-9]/;
  await expect
    .poll(incidents)
    .toMatchObject([{ tipo: 'split_screen', motivo_aluno: expect.stringMatching(completed) }]);
});

test.each([
  ['', false],
  [teacherSignIn.email, false],
  ['clara@guilda.example', true],
])('%j is guarded: %s', async (who, guarded) => {
  const page = await visitAs(who, '/livros/sorandel-2/em-1/lingua-portuguesa/1-bimestre.html');
  if (guarded) return void (await page.waitForFunction('globalThis.KLVAppGuard?.isActive()'));
  // An absence cannot be waited for. The guard gets a fixed time to appear and the running
  // requests are let finish before the page is asked.
  await page.waitForTimeout(1200);
  await page.waitForLoadState('networkidle');
  // `typeof` gives 'undefined' for a global that does not exist, where reading it would throw.
  expect(await page.evaluate('typeof KLVAppGuard')).toBe('undefined');
});

test('she discards with a note while rows arrive, and saves for reports', async () => {
  await writeEvents(2, 'Caio Lombada Ferreira');
  const page = await openFeed();
  const id = await page.locator('.guard-event').first().getAttribute('data-id');
  // Held by its id, because `first()` may mean another row once more events arrive.
  const event = page.locator(`#gm-list [data-id="${id}"]`);
  await event.locator('input').pressSequentially('Avisou ');
  await writeEvents(60);
  await page.locator('#gm-count', { hasText: '62 evento(s) · 2 grupo(s)' }).waitFor();
  // Goes to whatever has the focus. The note becomes 'Avisou antes' only if the feed took in 60
  // rows without losing the field's text, focus or caret.
  await page.keyboard.type('antes');
  await event.getByRole('button', { name: 'Descartar' }).press('Enter');
  await event.getByText('Obs professor: Avisou antes').waitFor();
  expect(await sql('select descartado_por from infracoes where descartado_professor')).toEqual([
    { descartado_por: 'Anselmo Biblioteca de Alencar' },
  ]);

  await press(page, 'Salvar dia no registro');
  // Of the 62 events, 60 go to the record and 2 stay. One of the 2 was discarded above, so the
  // badge says 1.
  await page.locator('#gm-count', { hasText: '2 evento(s) · 1 grupo(s)' }).waitFor();
  expect(await textOf(page, '#guard-badge')).toBe('1');
  await page.keyboard.press('Escape');
  await page.locator('.student-open').first().click();
  await page.locator('#db-tab-btn-records').click();
  await page
    .locator('#guard-record-count-label', { hasText: '(60 evento(s) · 1 grupo(s))' })
    .waitFor();
});

test('a decision that changes no row is an error, not a success', async () => {
  await writeEvents(1);
  const page = await openFeed();
  // Answers the change as a server does when no row matched: a success with an empty list. Reading
  // goes through untouched.
  await page.route('**/infracoes?*', (route) =>
    route.request().method() === 'PATCH' ? route.fulfill({ json: [] }) : route.continue(),
  );
  await press(page, 'Descartar');
  await page.getByText('Erro ao descartar: nada foi alterado').waitFor();
  // The event must still be pending, so that she can try again.
  expect(await page.locator('.guard-event.pending').count()).toBe(1);
});

test('she reads every row once, discards 250 at a stroke whatever the filter, and deletes all', async () => {
  // All rows bear one moment. Paging by time alone could repeat or skip some at the border of a
  // page, and the count would not be 1001.
  await writeEvents(1001);
  // 1001 less 751 leaves the 250 that the badge must show.
  await sql(
    'update infracoes set descartado_professor = true where id in (select id from infracoes limit 751)',
  );
  const page = await openFeed();
  await page.locator('#gm-count', { hasText: '1001 evento(s)' }).waitFor();
  expect(await textOf(page, '#guard-badge')).toBe('250');
  // No row is of this kind, so the list is empty, yet discarding all must still reach the 250 that
  // the filter hides.
  await page.locator('#gm-filter-tipo').selectOption('split_screen');
  await press(page, '✅ Descartar todas');
  await agree(page);
  await page.locator('#guard-bell-btn').waitFor({ state: 'hidden' });
  // A select without columns gives an empty object for each row found, so an empty list means that
  // nothing is left undiscarded.
  expect(await sql('select from infracoes where not descartado_professor')).toEqual([]);

  await page.locator('#gm-filter-tipo').selectOption('');
  await press(page, '🗑 Excluir todas');
  await agree(page);
  await page.getByText('Nenhuma infracao encontrada.').waitFor();
  expect(await sql('select from infracoes')).toEqual([]);
});
