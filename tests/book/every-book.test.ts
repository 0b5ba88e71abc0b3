// A pupil plays each finished book on her phone; BOOK= picks one, finished or not. A new book needs no
// browser test of its own.
import type { Page } from 'playwright-core';
import { beforeAll, describe, test, type TestContext } from 'vitest';
import { foldersOf, quizHolders, type Book, type QuizHolder } from '../../src/book/book.ts';
import { bannerOf, explain, judge } from '../../src/book/quiz/judge.ts';
import { optionsOf } from '../../src/book/quiz/options.ts';
import { printedItems, quizId } from '../../src/book/quiz/printed.ts';
import { loadBook, loadBooks } from '../../src/book/shelf.ts';
import { activitiesIn } from '../../src/book/walk.ts';
import { findBookShelf } from '../../src/school/catalogue.ts';
import { chosenBook } from '../../tools/one-book.ts';
import { byScript, byTouch, playActivity } from '../help/activities.ts';
import { answer } from '../help/answer.ts';
import { phone, useBrowser, visit } from '../help/browser.ts';
import { callSchool, readRows, studentDevice, type SignedIn } from '../help/signed-in.ts';

useBrowser({ together: true });

/**
 * A chosen book is loaded whether finished or not; without a choice, unfinished ones are passed
 * over.
 */
const books = chosenBook
  ? [await loadBook(chosenBook)]
  : (await loadBooks()).filter(({ finished }) => finished);

/**
 * One pupil for each class group, keyed as the catalogue's groupKey, so that a book is opened by
 * someone of the group it belongs to.
 */
const pupils: Record<string, string> = {
  'pdv-1-serie': 'Joaquim Vírgula Pereira',
  'pdv-2-serie': 'Caio Lombada Ferreira',
  'pdv-3-serie': 'Sofia Travessão Martins',
  'srd2-8-9': 'Lia Marcador de Souza',
  'srd2-em-1': 'Ravi Pontuação Gomes',
  'srd2-em-2-3': 'Isis Entrelinha Ramos',
};

// Done once and in turn before the concurrent tests start, because several books share a pupil and
// a first password can be set only once.
beforeAll(async () => {
  for (const p_nome of Object.values(pupils))
    await callSchool('set_student_password', { p_nome, p_senha: 'pergaminho' });
});

const pathOf = ({ address }: Book) => `/livros/${address}.html`;
const goTo = (page: Page, id: string) => page.evaluate((target) => globalThis.goTo!(target), id);
/**
 * Pixels by which the content is wider than the window: 400 of content on a 390 window gives 10,
 * and a page that fits gives 0.
 */
const sidewaysScroll = (page: Page) =>
  page.evaluate(() => document.documentElement.scrollWidth - document.documentElement.clientWidth);

interface Reader {
  page: Page;
  pupil: SignedIn;
  /** The test's own: several tests run at the same time. */
  expect: TestContext['expect'];
}

/** Opens the book for a pupil of its group, and lets nothing go wrong unseen while she uses it. */
async function asPupil(book: Book, { expect }: TestContext, use: (she: Reader) => Promise<void>) {
  // A book that the catalogue doesn't place falls back to the first group's pupil.
  const name = pupils[findBookShelf(pathOf(book))?.groupKey ?? 'pdv-1-serie']!;
  const pupil = await studentDevice(name);
  const faults: string[] = [];
  const device = {
    ...phone,
    ...pupil.device,
    reducedMotion: 'reduce',
  } as const;
  // The listeners are attached to the context before the page opens, so faults in its very first
  // requests are caught too.
  const page = await visit(pathOf(book), device, async (context) => {
    context.on('response', (response) => {
      if (response.status() >= 400) faults.push(`${response.status()} ${response.url()}`);
    });
    context.on('requestfailed', (request) => {
      // Leaving a page cancels the requests still under way; those are no faults.
      if (!request.failure()?.errorText.includes('ABORTED'))
        faults.push(`failed: ${request.url()}`);
    });
    context.on('weberror', (error) => void faults.push(String(error.error())));
    context.on('console', (message) => {
      if (message.text().startsWith('[KLV activity]')) faults.push(message.text());
    });
  });
  // The faults are looked at only once the use has succeeded, so a failing step reports itself
  // first. The context is closed either way, or a failure would leave its page open beside the
  // other tests.
  try {
    await use({ page, pupil, expect });
    expect(faults).toEqual([]);
  } finally {
    await page.context().close();
  }
}

async function walkThrough({ page, expect }: Reader) {
  for (const link of await page.locator('#sumario a[href^="#"]').all()) {
    // Each link is tapped from the summary, because the one before has led away from it.
    await goTo(page, 'sumario');
    const target = (await link.getAttribute('href'))!;
    await link.tap();
    // A hidden section has no height, so it can't pass for reached. The top may lie up to 40
    // pixels above the window but must be in its upper half: in a window 800 high, 399 passes and
    // 400 doesn't.
    const arrived = () =>
      page.locator(target).evaluate((element) => {
        const { top, height } = element.getBoundingClientRect();
        return height > 0 && top > -40 && top < innerHeight / 2;
      });
    await expect.poll(arrived, { message: `the summary's link to ${target}` }).toBe(true);
  }
  const places = await page
    .locator('section[id], .tab-panel')
    .evaluateAll((all) => all.map(({ id }) => id));
  for (const id of places) {
    await goTo(page, id);
    expect(await sidewaysScroll(page), `sideways scroll at #${id}`).toBeLessThanOrEqual(0);
  }
  const ids = await page.locator('[id]').evaluateAll((all) => all.map(({ id }) => id));
  // An id's first place differs from its own position only when it came up before, so this lists
  // the repeats.
  expect(
    ids.filter((id, at) => ids.indexOf(id) !== at),
    'doubled ids',
  ).toEqual([]);
}

async function playQuiz({ page, pupil, expect }: Reader, book: Book, holder: QuizHolder) {
  const id = quizId(holder);
  const items = printedItems(holder, book);
  const quiz = page.locator(`#${id}`);
  const options = optionsOf(book.options.quiz, id);
  // Misses the second of every three questions: of 10 items, those at 1, 4 and 7 go wrong and 7
  // count as right.
  const misses = (at: number) => at % 3 === 1;
  await goTo(page, id);
  for (const [at, item] of items.entries()) {
    const card = quiz.locator('.qmc-card').nth(at);
    // Some books mix the options at each visit, and name their letters as shown.
    const opts = await card.locator('.opt-text').allTextContents();
    // Turns a position in the book into the place on the screen, by the option's words. Everything
    // compared below has to be in the shown order.
    const placeOf = (position: number) => opts.indexOf(item.opts[position]!);
    const correct = placeOf(item.correct);
    const accepted = item.accepted === undefined ? undefined : placeOf(item.accepted);
    const exps = opts.map((option) => item.exps[item.opts.indexOf(option)]!);
    // A wrong choice is the option after the right one, wrapping round: with 5 options and the
    // right one at 4, it picks 0.
    const chosen = misses(at) ? (correct + 1) % opts.length : correct;
    await answer(page, (await card.getAttribute('id'))!, chosen);
    const shown = { correct, accepted, exps };
    // The expected words come from the same functions the book uses, fed with the order on the
    // screen, so what is tested is that the page agrees with them for this book's data.
    const { lead, text } = explain(shown, judge(shown, chosen), options.explain, opts[correct]);
    const said = card.locator('.qmc-feedback');
    expect((await said.textContent())!.trim()).toContain(`${lead} ${text}`.trim());
  }
  const correct = items.filter((_, at) => !misses(at)).length;
  const total = items.length;
  // Checks only what the book is set to show: without bands there is no banner to read, and
  // without {correct} in the score's text no number.
  const seesScore = async () => {
    if (options.bands.length > 0)
      expect(await quiz.locator('.quiz-result-banner.show .qrb-emoji').textContent()).toBe(
        bannerOf({ correct, total }, options).emoji,
      );
    if (options.score.includes('{correct}'))
      expect(await quiz.locator('.score-num').textContent()).toBe(String(correct));
  };
  await seesScore();

  await page
    .getByRole('button', { name: /Salvar/ })
    .first()
    .tap();
  const query = `quiz_results?select=correct,total&book_path=eq.${pathOf(book)}`;
  // Exactly one row must be there, with the score worked out above.
  await expect.poll(() => readRows(pupil, query)).toEqual([{ correct, total }]);

  // The next visit looks for results that the school lacks, and finds none.
  const catalogue = page.waitForResponse('**/rpc/register_quiz_catalog');
  await page.reload();
  await catalogue;
  // Lets late requests finish, so that a second save sent by mistake would show in the rows read
  // next.
  await page.waitForLoadState('networkidle');
  expect(await readRows(pupil, query)).toEqual([{ correct, total }]);
  await goTo(page, id);
  // No option can be chosen any more, so a finished quiz can't be answered again after the reload.
  await expect.poll(() => quiz.locator('.qmc-opt:enabled').count()).toBe(0);
  await seesScore();
}

// A board that can't be solved fails at its own half minute, however many there are on a busy machine.
describe.concurrent.each(books)('$address', { timeout: 600_000 }, (book) => {
  test('every summary link arrives, no id is doubled, nothing scrolls sideways', (context) =>
    asPupil(book, context, walkThrough));

  // The small ones are activities, and played with them.
  const holder = quizHolders(book).find((one) => 'reading' in one || 'topics' in one);
  // A book without such a quiz skips this test, which is why the holder can be taken as present
  // inside it.
  test.runIf(holder)('explanations, banner, reload and the school agree on a quiz', (context) =>
    asPupil(book, context, (she) => playQuiz(she, book, holder!)),
  );

  const activities = activitiesIn(book);
  test.runIf(activities.length)(
    'every activity is solved, the first of each type by touch',
    (context) =>
      asPupil(book, context, async ({ page, expect }) => {
        // Touch is tried on the first activity of each type; later ones of that type are pressed
        // by script. With types A, A, B, the first and the third are touched.
        const touched = new Set<string>();
        for (const activity of activities) {
          const press = touched.has(activity.type) ? byScript : byTouch;
          touched.add(activity.type);
          await playActivity(page, activity, { press, folders: foldersOf(book) });
          // Measured after playing, since a solved activity may have grown wider than it was at
          // the start.
          expect(await sidewaysScroll(page), activity.name).toBeLessThanOrEqual(0);
        }
      }),
  );
});
