// What a language course adds to a book: it speaks, and its review knows what she has saved.
import type { BrowserContext, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { quizHolders } from '#book/book.ts';
import { printedItems } from '#book/quiz/printed.ts';
import { loadBook } from '#book/shelf.ts';
import { activitiesIn } from '#book/walk.ts';
import { byKeyboard, playActivity } from '#tests/help/activities.ts';
import { answer } from '#tests/help/answer.ts';
import { phone, useBrowser } from '#tests/help/browser.ts';
import { openConsole, press } from '#tests/help/console.ts';
import { visitAs } from '#tests/help/home.ts';
import { sql } from '#tests/help/own-school.ts';
import type {} from '#book/page/navigation.ts';

useBrowser();

/**
 * Loaded before the tests are defined, since the address, the activities and the right answers are
 * all read from the book and not copied here.
 */
const book = await loadBook('sorandel-2/8-9/espanhol/1-bimestre');
/**
 * One name for the visit, the database query and the search in the console: they must agree, or
 * the last test looks for someone else's results.
 */
const pupil = 'Lia Marcador de Souza';
/**
 * Four minutes for a test, in milliseconds, as each one plays through a good part of the book.
 */
const slow = { timeout: 240_000 };

declare global {
  // It has to be `var`: a global `let` or `const` would not become a property of `globalThis`, and
  // the scripts below use it as one.
  var heard: string[];
}

/**
 * An init script runs before the scripts of the page, so the book finds the replaced `speak` from
 * the start. It runs again in each new document, which empties `heard`.
 */
const withVoice = (context: BrowserContext) =>
  context.addInitScript(() => {
    globalThis.heard = [];
    // Nothing is really spoken: each call leaves one line, such as “hamaca es-ES 0.82”. Two
    // decimals keep the comparison free of floating-point noise.
    speechSynthesis.speak = ({ text, lang, rate }) =>
      heard.push(`${text} ${lang} ${rate.toFixed(2)}`);
    // The replaced `speak` starts no speech, so the browser's own flag would stay false. The page
    // is told that speech is under way instead.
    Object.defineProperty(speechSynthesis, 'speaking', { value: true });
  });

/**
 * The property stays on `window` with the value `undefined`. A check of its value finds no voice,
 * while `'speechSynthesis' in window` would still be true.
 */
const withoutVoice = (context: BrowserContext) =>
  context.addInitScript(() =>
    Object.defineProperty(window, 'speechSynthesis', { value: undefined }),
  );

async function open(voice = withVoice): Promise<Page> {
  const screen = { ...phone, reducedMotion: 'reduce' } as const;
  const page = await visitAs(pupil, `/livros/${book.address}.html`, screen, voice);
  // Keeps the bubble from covering what a test wants to tap. The style is lost on a reload; the
  // last test only reads the page after its own.
  await page.addStyleTag({ content: '#mascot-bubble { display: none }' });
  return page;
}

/**
 * The callback runs in the browser and can't see the variables of the test, so the id travels as
 * an argument.
 */
const goTo = (page: Page, id: string) => page.evaluate((target) => globalThis.goTo!(target), id);

test(
  'a word, the first sentence on screen and a card are spoken in slow Spanish, once each',
  slow,
  async () => {
    const page = await open();
    const said = () => page.evaluate(() => heard);
    const popup = page.locator('#espPopup');
    await page.locator('[data-esp="hamaca"]').first().tap();
    expect(await popup.innerText()).toContain('Rede de dormir.');
    // Compares the whole list, so a word spoken twice fails as surely as one not spoken.
    await expect.poll(said).toEqual(['hamaca es-ES 0.82']);
    await page.keyboard.press('Escape');
    expect(await popup.isVisible()).toBe(false);

    // Arriving is enough for the sentence to be spoken. Waiting for the second entry before the
    // cards are tapped keeps the order of the list fixed.
    await goTo(page, 'sentence-lab-t1');
    await expect.poll(async () => (await said()).length).toBe(2);
    // Both the word and its partner carry the same pair id, yet the list below grows by a single
    // “hola”.
    for (const card of await page.locator('#memory-t1 [data-pair-id="p-0"]').all())
      await card.tap();
    await expect
      .poll(said)
      .toEqual([
        'hamaca es-ES 0.82',
        'El español es la segunda lengua materna más hablada. es-ES 0.82',
        'hola es-ES 0.82',
      ]);
  },
);

test('with no voice and only a keyboard, everything can be done', slow, async () => {
  const page = await open(withoutVoice);
  await page.locator('[data-esp="noche"]').press('Enter');
  expect(await page.locator('#epOptions').innerText()).toContain('Noite.');
  await page.keyboard.press('Escape');

  // Keeps the first activity of each type: `findIndex` gives the first position of that type, and
  // only the activity standing there equals it. With types a, b, a, the third finds 0, not 2, and
  // is dropped.
  const firsts = activitiesIn(book).filter(
    ({ type }, at, all) => all.findIndex((other) => other.type === type) === at,
  );
  for (const activity of firsts) await playActivity(page, activity, { press: byKeyboard });

  // Depends on the loop above having played this lab to its end, because the button for playing
  // again is what restarts it at exercise 1.
  await goTo(page, 'sentence-lab-t1');
  const lab = page.locator('#sentence-lab-t1');
  await lab.getByRole('button', { name: 'Jogar novamente' }).press('Enter');
  expect(await lab.innerText()).toMatch(/Exercício 1 de 6.*Traduza esta frase:.*VERIFICAR/s);

  await goTo(page, 't2-activities');
  // `nth` counts from zero, so this is the hint of question 4.
  await page.locator('#t2 .hint').nth(3).press('Enter');
  expect(await page.locator('#explainMod').innerText()).toMatch(
    /Orientação · Questão 4.*comércio.*próprias palavras na resposta!/s,
  );
});

test(
  'a quiz and the mock exam reach the review and the teacher, and are there after a reload',
  slow,
  async () => {
    const page = await open();
    const summary = () => page.locator('#progressoResumo').textContent();
    // Taken before any answer, to show that the summary really changes later.
    expect(await summary()).toContain('Conclua os quizzes');

    // One ordinary quiz and the mock exam, since the summary treats them differently.
    for (const holder of quizHolders(book).filter(({ id }) => id === 't3' || id === 't9')) {
      const quiz = page.locator(`#${holder.quiz!.id}`);
      await goTo(page, holder.quiz!.id!);
      for (const [at, { correct }] of printedItems(holder, book).entries()) {
        const card = await quiz.locator('.qmc-card').nth(at).getAttribute('id');
        // The first three answers are wrong on purpose: the next of five options, with 4 wrapping
        // round to 0. That leaves 7 of 10 in the quiz and 17 of 20 in the exam.
        await answer(page, card!, at < 3 ? (correct + 1) % 5 : correct);
      }
      await quiz.getByRole('button', { name: /Salvar resultado/ }).tap();
    }

    // Called before and after the reload, so the same checks prove both the saving and the
    // restoring.
    async function expectSaved() {
      // Two of the nine quizzes are saved: 2 / 9 is 22%.
      await expect.poll(() => page.locator('.saved-dots p').textContent()).toBe('22% concluído');
      await page.locator('.s-item .klv-topic-crown').first().waitFor();
      // `count` does not wait, so it comes after a wait that shows the saved state has been drawn.
      expect(await page.locator('.saved-dots .klv-topic-crown').count()).toBe(0);
      expect(await page.locator('#progressoPainel [data-quiz="quizT3"] b').textContent()).toBe(
        '✅ 70%',
      );
      // The exam stays out of the average: with its 85% the figure would be 77.5% over two
      // quizzes, not 70% over one.
      expect(await summary()).toMatch(/70%.*Média dos 1 quiz.*¡Bien!/s);
    }
    await expectSaved();
    // PostgreSQL accepts a select with no columns. Only the number of rows matters here.
    const sent =
      'select from quiz_results join alunos on alunos.id = user_id where nome_completo = $1';
    // Both results must be in the database before the reload, which could otherwise cut off a
    // request still on its way.
    await expect.poll(() => sql(sent, pupil)).toHaveLength(2);
    await page.reload();
    await expectSaved();
    expect(await page.locator('#quizT9 .score-num').textContent()).toBe('17');

    const desk = await openConsole();
    await desk.fill('#roster-search', pupil);
    await press(desk, `Abrir painel de ${pupil}`);
    const report = desk.locator('.db-disc', { hasText: 'Espanhol' });
    // Quizzes not yet done are left out, and the exact list then demands these two and no more,
    // the quiz before the exam.
    await expect
      .poll(() => report.locator('.db-quiz:not(.pending)').allTextContents())
      .toEqual([expect.stringContaining('7/10'), expect.stringContaining('17/20')]);
  },
);
