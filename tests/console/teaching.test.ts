/*
 * Drives the teacher's pages and the students' pages in a browser and checks each change on the
 * other side, in the page, in the database or in both. The notice and activity tests keep a
 * console page open to act on, while pages from visitAs show the effect to students. Each of those
 * two tests first empties its table and then runs as one sequence, where a step needs the state
 * left by the step before: publish, receive, answer or edit, take back. The grades test writes its
 * own rows and reads them through the filters of the grades page.
 */
import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { desktop, phone, useBrowser } from '../help/browser.ts';
import { agree, openConsole, press, textOf, teacher } from '../help/console.ts';
import { libraryIsOpen, visitAs } from '../help/home.ts';
import { schoolUrl, sql } from '../help/own-school.ts';
import { openPushService } from '../help/push-service.ts';
import { signInStudent } from '../help/school.ts';

useBrowser();

const sizes = [
  { name: 'phone', size: phone },
  { name: 'desktop', size: desktop },
];

test('a notice reaches its target in the bubble and by push, is confirmed and taken back', async () => {
  // Older notices would spoil two later checks: the student outside the target must read an empty
  // table, and after the withdrawal no active row may be left.
  await sql('delete from mago_mensagens');
  const service = await openPushService(sql);
  // Registered straight after opening, so the service is closed even when a later expectation
  // fails.
  onTestFinished(service.close);
  // The first argument comes back as `browser` in service.received, which is how the test tells
  // who got a push.
  await service.subscribe('lia', (await signInStudent(schoolUrl(), 'Lia Marcador de Souza')).id);
  await service.subscribe('caio', (await signInStudent(schoolUrl(), 'Caio Lombada Ferreira')).id);
  await service.subscribe('clara', '22222222-2222-4222-8222-222222222222');

  const page = await openConsole(phone);
  // On a phone the list of students must begin within the first 600 pixels, above the other
  // sections. boundingBox gives null for an element that isn't visible, so the `!` also relies on
  // the card being shown.
  expect((await page.locator('.student-card').first().boundingBox())!.y).toBeLessThan(600);
  await page.locator('#mago-section > summary').press('Enter');
  // Pressed with the text still empty: the page has to refuse with a message and publish nothing.
  await press(page, '📜 Publicar Mensagem');
  await page.getByText('Escreva a mensagem antes de publicar.').waitFor();
  await page.selectOption('#mago-turma-destino', 'school:sorandel-2');
  // The angle brackets are deliberate. Rendered as HTML, `<amanhã>` would be parsed as a tag and
  // vanish from the visible text, so the search in the bubble would fail.
  await page.fill('#mago-texto', 'Tragam o caderno <amanhã>.');
  await press(page, '📜 Publicar Mensagem');
  await page
    .getByText(/✓ Mensagem publicada para 🏫 Sorandel 2! \d+ notificações internas/)
    .waitFor();
  // Pushes arrive in their own time and order, hence the poll and the sort. The third subscriber
  // belongs in neither the target nor this list.
  await expect
    .poll(() => service.received.map(({ browser }) => browser).sort())
    .toEqual(['clara', 'lia']);
  expect(service.received[0]!.message).toMatchObject({ texto: 'Tragam o caderno <amanhã>.' });
  // Queries with the student's own client, so this checks what that account may read, not just
  // what its pages display.
  const caio = await signInStudent(schoolUrl(), 'Caio Lombada Ferreira');
  expect((await caio.client.from('mago_mensagens').select()).data).toEqual([]);
  expect(
    (await caio.client.from('student_notifications').select().eq('tipo', 'aviso_admin')).data,
  ).toEqual([]);

  // One signs in by name, one by e-mail.
  for (const home of [
    await visitAs('Lia Marcador de Souza', '/index.html'),
    await visitAs('clara@guilda.example', '/index.html'),
  ]) {
    await home.locator('#mago-bubble.open').getByText('Tragam o caderno <amanhã>.').waitFor();
    await home.click('#mago-btn-ok');
  }
  // Both answers must be stored before the console reloads, or it could show a count of one.
  // PostgreSQL accepts a select without columns: the rows come back empty, but their number is
  // right.
  await expect.poll(() => sql('select from mago_respostas')).toHaveLength(2);
  await page.reload();
  await page.locator('#mago-section > summary').press('Enter');
  await page.locator('#mago-resp-wrap').waitFor();
  await page.getByText('✅ Confirmaram').press('Enter');
  await page.locator('#mago-list-conf').getByText('Clara Rodapé Monteiro').waitFor();
  expect(await textOf(page, '#mago-resp-wrap b')).toBe('2 | 5');

  await press(page, '🗑 Desativar');
  await agree(page);
  await expect.poll(() => sql('select from mago_mensagens where ativo')).toEqual([]);
  await page.locator('#mago-active-wrap').waitFor({ state: 'hidden' });
});

async function badgesOn(home: Page, group: string) {
  // The wait is set up before the group is chosen, since a quick response could otherwise pass
  // unnoticed. Callers can then use count(), which doesn't wait by itself.
  const answered = home.waitForResponse('**/extra_activity_turmas*');
  await home.evaluate((key) => window.selectSerie(key), group);
  await answered;
  return home.locator('.extra-activity-badge');
}

test.each(sizes)(
  'an extra activity from its publishing to its removal ($name)',
  async ({ size }) => {
    await sql('delete from extra_activities');
    const page = await openConsole(size);
    await press(page, 'Abrir menu lateral');
    await press(page, 'Atividade Extra');
    await page.getByText('Nenhuma atividade publicada ainda.').waitFor();
    await press(page, '+ Nova Atividade');
    await page.fill('#ea-f-tema', 'Cordel');
    await page.fill('#ea-f-questoes', 'Escreva uma sextilha.');
    await page.fill('#ea-f-anexo-url', 'https://escola.example/cordel.pdf');
    await page.selectOption('#ea-f-anexo-tipo', 'documento');
    await page.fill('#ea-f-horas', '2.5');
    // The other fields are filled in by now, so the missing class is the reason for the refusal.
    // The form must keep its values, because the second press publishes them.
    await press(page, 'Publicar');
    await page.getByText('Selecione ao menos uma turma.').waitFor();
    await page.getByLabel('2ª Série', { exact: true }).press('Space');
    await press(page, 'Publicar');
    // 2.5 hours are 150 minutes. A few seconds later 149 whole minutes remain, so both 2h 30min
    // and 2h 29min are right.
    await page
      .locator('.ea-card')
      .getByText(/Faltam 2h (29|30)min/)
      .waitFor();

    const home = await visitAs('Caio Lombada Ferreira', '/index.html', size);
    await libraryIsOpen(home);
    expect(await (await badgesOn(home, 'pdv-1-serie')).count()).toBe(0);
    const badge = await badgesOn(home, 'pdv-2-serie');
    await home.goto(`/${await badge.getAttribute('href')}`);
    await home.getByRole('link', { name: '📄 Abrir documento anexo' }).waitFor();
    const left = await home.innerText('#ea-countdown-bar');
    expect(left).toMatch(/Disponível por mais 2h 2\dmin/);
    // No reload happens here: the text has to change by itself, which shows that the countdown is
    // running.
    await expect.poll(() => home.innerText('#ea-countdown-bar')).not.toBe(left);

    await press(page, '✏ Editar');
    await page.locator('#ea-form-view').waitFor();
    await page.getByLabel('8º e 9º Anos', { exact: true }).press('Space');
    // The form takes up the time left in whole hours, rounded up: a little under 2.5 becomes 3.
    expect(await page.inputValue('#ea-f-horas')).toBe('3');
    await page.fill('#ea-f-tema', 'Cordel e repente');
    await press(page, 'Salvar Alterações');
    await page.getByRole('heading', { name: 'Cordel e repente' }).waitFor();
    expect(await textOf(page, '.ea-group')).toBe(
      'Pe. Dornavel · 2ª Série | Sorandel 2 · 8º e 9º Anos',
    );
    await press(page, '⏸ Encerrar');
    await page.getByText('Encerrada').waitFor();
    // The student's page was loaded before the activity ended, so it is loaded again to read the
    // new state.
    await home.reload();
    await home.getByText('encerrada pelo professor').waitFor();

    await press(page, '🗑 Excluir');
    await agree(page);
    await page.getByText('Nenhuma atividade publicada ainda.').waitFor();
  },
);

test('the grades of a class', async () => {
  // The rows are chosen for the filters and the order: the second subject has marks in bimester 3
  // alone, so bimester 2 must not offer it, and Bia is inserted before Ana although the table
  // lists Ana first.
  await sql(
    `insert into boletim (escola, turma, aluno_nome, disciplina, bimestre, nota_prova, nota_total)
     values ('Escola X', '1ª', 'Bia', 'Artes', 2, 6.25, 7), ('Escola X', '1ª', 'Ana', 'Artes', 2, 4, 4),
       ('Escola X', '1ª', 'Ana', 'Inglês', 3, 9, 9)`,
  );
  const page = await visitAs(teacher, '/auth/notas-bimestrais.html', phone);
  await page.selectOption('#filter-escola', 'Escola X');
  await page.selectOption('#filter-turma', '1ª');
  await page.selectOption('#filter-bimestre', '2');
  await press(page, 'Abrir notas');
  await page.getByText('Preencha todos os filtros para abrir as notas.').waitFor();
  expect(await textOf(page, '#filter-disciplina option')).toBe('Selecione a disciplina | Artes');
  await page.selectOption('#filter-disciplina', 'Artes');
  await press(page, 'Abrir notas');
  await page.locator('table').waitFor();
  // Marks show one decimal and a comma: 6.25 becomes 6,3. The 0,0 between exam mark and total
  // stands for a mark that the insert left out.
  expect(await textOf(page, 'tbody tr')).toMatch(
    /^Ana 1ª 4,0 0,0 4,0 .* \| Bia 1ª 6,3 0,0 7,0 \d\d\//,
  );
});
