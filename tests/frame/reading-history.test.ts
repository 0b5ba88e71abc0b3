/*
 * Checks which reading events a student's device records and which moments must leave no trace.
 * Each test opens pages as a student and then reads the rows with a teacher's access, so it also
 * proves that a teacher can see them. Rows are written while the page runs, so expected ones are
 * polled for; checks that something is absent come after a step that shows the page has had its
 * chance to write.
 */
import { expect, test } from 'vitest';
import { hideFor } from '../help/absence.ts';
import { phone, useBrowser, visit } from '../help/browser.ts';
import { readRows, studentDevice, teacherDevice } from '../help/signed-in.ts';

useBrowser();

const book = '/livros/1-serie/artes/1-bimestre.html';

async function history(studentId: string): Promise<{ tipo: string; motivo_aluno: string }[]> {
  const teacher = await teacherDevice();
  return readRows(
    teacher,
    `infracoes?select=tipo,motivo_aluno,duracao_segundos&aluno_id=eq.${studentId}&order=created_at`,
  );
}

const types = async (studentId: string) => (await history(studentId)).map(({ tipo }) => tipo);

test('the teacher reads who opened a book, for how long, and who came back', async () => {
  const ana = await studentDevice('Ana Capítulo dos Santos', 'GDA-103-1A-PDV');
  const page = await visit(book, { ...phone, ...ana.device });
  const entered = expect.arrayContaining(['entrada_app', 'entrada_livro']);
  await expect.poll(() => types(ana.id)).toEqual(entered);
  // Going from one button to the next is no absence.
  for (const hint of [0, 1, 0]) await page.locator('[data-hint]').nth(hint).focus();
  // Time for a mistaken absence from the focus moves to be written; the check for
  // `janela_flutuante` further down would find it.
  await page.waitForTimeout(1100);
  await page.reload();
  await expect.poll(() => types(ana.id)).toContain('retorno_livro');
  // By default Playwright closes a page without running its beforeunload handlers; this option
  // closes it as a user would. The reload gave the first `saida_livro`, this gives the second.
  await page.close({ runBeforeUnload: true });
  await expect
    .poll(async () => (await types(ana.id)).filter((tipo) => tipo === 'saida_livro'))
    .toHaveLength(2);
  expect(await types(ana.id)).not.toContain('janela_flutuante');
  const entry = (await history(ana.id)).find(({ tipo }) => tipo === 'entrada_livro');
  expect(entry!.motivo_aluno).toMatch(
    /^Acessou o livro "1º Bimestre — Artes — 1ª Série"\.\[KLV_META\]\{"v":1,/,
  );
});

test('a reading cut off by the phone is reported at the next visit', async () => {
  const other = await studentDevice('Ana Capítulo dos Santos', 'GDA-102-1A-PDV');
  const page = await visit(book, { ...phone, ...other.device });
  await expect.poll(() => types(other.id)).toContain('entrada_livro');
  const session = await page.context().newCDPSession(page);
  // A crash runs no unload handlers, so the page can't report its end. The command isn't awaited,
  // and its failure is swallowed because the page it addresses is gone.
  session.send('Page.crash').catch(() => undefined);
  await page.waitForEvent('crash');
  expect(await types(other.id)).not.toContain('saida_livro');

  // A new page in the same context shares the stored data of the crashed one, from which the
  // missing exit can be made up.
  const next = await page.context().newPage();
  await next.goto(book);
  await expect.poll(() => types(other.id)).toContain('saida_livro');
});

test('neither a step back to a page that the browser has kept nor choosing a photo is an absence', async () => {
  const ana = await studentDevice('Ana Capítulo dos Santos', 'GDA-103-1A-PDV');
  const page = await visit('/auth/perfil-aluno.html', { ...phone, ...ana.device });
  await page.waitForFunction(() => globalThis.KLVActivityTracker);
  const tell = (type: string) =>
    page.evaluate((name) => {
      // `persisted: true` is how a browser marks a page that goes into, or comes back from, its
      // back/forward cache.
      dispatchEvent(new PageTransitionEvent(name, { persisted: true }));
    }, type);
  await tell('pagehide');
  await hideFor(page, 1600);
  await tell('pageshow');

  await page.evaluate(() => {
    const chooser = Object.assign(document.createElement('input'), { type: 'file' });
    document.body.append(chooser);
    chooser.click();
  });
  await hideFor(page, 1600);

  // An ordinary click after the file chooser, so that the next absence is a real one again.
  await page.locator('h1').first().click();
  const written = page.waitForResponse('**/rest/v1/infracoes');
  await hideFor(page, 1600);
  await written;
  // The page was hidden three times for 1.6 seconds, and just the last counts. The exact list
  // would expose an extra row from the other two.
  expect(await types(ana.id)).toEqual(['entrada_app', 'saida_app']);
});

test("another group's book sends the student to her own shelf", async () => {
  const ana = await studentDevice('Ana Capítulo dos Santos', 'GDA-201-2A-PDV');
  const page = await visit('/index.html', { ...phone, ...ana.device });
  await page.goto(book);
  // Once the redirect has happened, the book has had its chance to record an entry, and none may
  // exist.
  await page.waitForURL(/index\.html/);
  expect(await types(ana.id)).not.toContain('entrada_livro');
});
