// The second school's Arts book has no quizzes: the reader says herself which topics she has finished.
import { expect, test } from 'vitest';
import { useBrowser, visit } from '#tests/help/browser.ts';

useBrowser();

const address = '/livros/sorandel-2/em-1/artes/1-bimestre.html';

test('buttons and dots tick the same ten topics, and the marks outlive a reload', async () => {
  const page = await visit(address);
  const button = (id: string) => page.locator(`[data-topic-complete="${id}"]`);
  const bar = () => page.locator('#progPct').textContent();
  // A fresh visit starts with nothing marked.
  expect(await bar()).toBe('0/10 temas concluídos · 0%');

  await page.getByTitle('Tema 01').click();
  await page.getByTitle('Tema 02').click();
  await button('t5').click();
  await page.reload();
  // Two dots and one button make three of ten, so 30%. It polls because the marks may come back a
  // moment after the reload.
  await expect.poll(bar).toBe('3/10 temas concluídos · 30%');
  const done = page.locator('.prog-dot.done');
  const ticked = await done.evaluateAll((dots: HTMLElement[]) => dots.map((dot) => dot.title));
  expect(ticked).toEqual(['Tema 01', 'Tema 02', 'Tema 05']);
  expect(await button('t2').textContent()).toBe('✅ Assunto 2 concluído');

  // A second click on the same button takes its mark away: three become two.
  await button('t2').click();
  expect(await button('t2').textContent()).toBe('Concluir esse assunto');
  expect(await bar()).toBe('2/10 temas concluídos · 20%');
});

test('no text or hint sends the reader to a quiz or an exam', async () => {
  const page = await visit(address);
  // Where an element has a hint, the hint is read instead of its text.
  const said = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('main p, main li, main h2, main h3, [data-hint]')]
      .map((element) => element.dataset.hint ?? element.textContent)
      .join('\n'),
  );
  // This also proves that text was gathered; an empty string would pass the next check.
  expect(said).toContain('Revisão do Bimestre');
  // Whole words in either case: “Prova” would fail, “provar” would not.
  expect(said).not.toMatch(/\b(quiz|prova)\b/i);
});
