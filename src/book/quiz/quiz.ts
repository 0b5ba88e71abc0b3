// Wakes the printed quizzes: a question takes one answer, explains itself and is remembered.
import { announce } from '../events.ts';
import { pageData } from '../page-data.ts';
import { holdChoice } from '../results/confirm.ts';
import { enrol } from '../results/results.ts';
import { drawAnswer, drawBanner, drawNavigator, drawScore } from './draw.ts';
import { bannerOf, judge, scoreOf, type Answer, type JudgedItem } from './judge.ts';
import { mixed, type MixedItem } from './mix.ts';
import { optionsOf, type QuizOptions } from './options.ts';
import { memoryOf } from './remember.ts';

/** Printed by the book's page: how its quizzes behave, and what judges each question. */
export interface QuizData {
  options: QuizOptions;
  /**
   * By the id of the quiz's element. The order of the entries counts, as `before` is summed along
   * it.
   */
  items: Record<string, JudgedItem[]>;
}

/** `before`: how many questions the page has before this quiz. */
function wake(
  quiz: HTMLElement,
  written: readonly JudgedItem[],
  options: QuizOptions,
  before: number,
): void {
  const { id } = quiz;
  const { kept, save, celebrate } = options;
  const inside = quiz.classList.contains('inside');
  const cards = [...quiz.querySelectorAll<HTMLElement>('.qmc-card')];
  // Mixed anew, an item's `printed` leads from the position shown now back to the printed one.
  // Everything below works with shown positions, and `memory` translates what is kept.
  const items: readonly MixedItem[] =
    options.order === 'each-visit'
      ? written.map((item, index) => mixed(cards[index]!, item))
      : written;
  // Runs parallel to `items` and `cards`, with undefined for a question still open. Score,
  // navigator and verdicts are all worked out from it.
  const answers: (Answer | undefined)[] = items.map(() => undefined);
  // Null is an open question, false a wrong answer.
  const verdicts = () => answers.map((answer) => answer?.right ?? null);
  const memory = memoryOf(id, items, options, before);

  // The callbacks use `results` and `launch`, constants that have no value yet while `enrol` runs,
  // so they may be called only after it has returned.
  const results = enrol(quiz, {
    label: quiz.dataset.klvQuizLabel ?? id,
    listedAs: quiz.dataset.listedAs,
    source: !inside ? 'section-quiz' : items.length === 1 ? 'mini-quiz' : 'custom-quiz',
    total: items.length,
    save,
    waitsForSaving: kept === 'with-result',
    saved: ({ correct, total }) => {
      if (celebrate?.onSaving) launch((correct / total) * 100);
    },
    // Only the totals are known here, not which questions were right, so the right ones are drawn
    // first: 7 of 10 gives seven true and then three false. `answers` stays as it was.
    recall(score) {
      drawBanner(quiz, bannerOf(score, options));
      quiz.classList.add('over');
      const all = Array.from({ length: score.total }, (_, index) => index < score.correct);
      drawScore(quiz, all);
      results.tell(all);
    },
  });

  const launch = (percent: number) => {
    if (!celebrate || percent < celebrate.from) return;
    // The fireworks are loaded only when they are due, and a failed load is swallowed, so the quiz
    // goes on without them.
    const begin = async () => (await import('./fireworks.ts')).launchFireworks(celebrate);
    setTimeout(() => void begin().catch(() => undefined), celebrate.after);
  };

  /** Gives the banner and its words. From now on the result is the school's business. */
  const finish = () => {
    // Every question must have its answer by now, as the entries are read below without a check.
    // Both callers make sure of it.
    const banner = bannerOf(scoreOf(verdicts()), options);
    const element = drawBanner(quiz, banner);
    results.finish({
      answers: cards.map((card, index) => ({
        questionId: card.id,
        correct: answers[index]!.right,
      })),
      chosen: answers.map((answer, index) => memory.printed(index, answer!.chosen)),
    });
    return { ...banner, element };
  };

  const show = () => {
    drawScore(quiz, verdicts());
    drawNavigator(quiz, verdicts());
    results.tell(verdicts());
    const score = scoreOf(verdicts());
    // A complete score is left to `finish`, so a pause is recorded only while a question is open.
    if (!save?.soFar || score.answered === score.total) return;
    drawBanner(quiz, bannerOf(score, options));
    results.pause(score);
  };

  const answer = (index: number, chosen: number) => {
    const item = items[index]!;
    // Stored before anything is drawn, because `show` and the score read `answers`.
    const given = (answers[index] = judge(item, chosen));
    const feedback = drawAnswer(cards[index]!, item, given, options);
    show();
    // `chosen` is the position on the screen, so it finds the option's text in the card; `keep`
    // turns it into the printed position.
    memory.keep(index, given, cards[index]!.querySelectorAll('.opt-text')[chosen]!.textContent);
    const score = scoreOf(verdicts());
    announce('book:answer', { right: given.right, ...score });
    if (given.right) announce('book:hit', { activity: id, item: index });
    const result = score.answered === score.total && finish();
    // Focus would scroll by itself. That is held back, and the next line moves the page no further
    // than the explanation needs.
    feedback.focus({ preventScroll: true });
    feedback.firstElementChild!.scrollIntoView({ block: 'nearest' });
    if (!result) return;

    const { emoji, text, sub, percent, element } = result;
    if (element) announce('book:result', { quiz: id, line: `${emoji} ${text} ${sub}`, percent });
    // With a navigator the last answer may have been given far above the banner; where the reasons stand
    // behind a button, nothing keeps her at the question.
    if (options.navigator || options.explain.of === 'none')
      element?.scrollIntoView({ block: 'center' });
    // With `onSaving` the fireworks wait for the `saved` callback above.
    if (!celebrate?.onSaving) launch(percent);
  };

  // Judges the stored choices again instead of trusting a stored verdict. It goes round `answer`,
  // so old answers are neither announced nor written a second time, but a complete quiz does pass
  // through `finish` on each visit.
  const restore = () => {
    const withAll = typeof kept !== 'object' || kept.restore !== 'verdict';
    items.forEach((item, index) => {
      const chosen = memory.chosenBefore(index);
      if (chosen === undefined) return;
      const known = (answers[index] = judge(item, chosen));
      drawAnswer(cards[index]!, item, known, options, withAll);
    });
    if (answers.some(Boolean)) show();
    if (answers.every(Boolean)) return void finish();
    // A hidden card marks a quiz in steps, which resumes at the first open question. One exists,
    // since a complete quiz has returned above.
    if (cards.some(({ hidden }) => hidden)) showOnly(answers.indexOf(undefined));
  };

  /** For a quiz in steps. After the last question comes the first. */
  const showOnly = (index: number) => {
    // With 5 cards, index 5 gives 5 % 5 = 0, the first card again.
    const wanted = cards[index % cards.length]!;
    for (const card of cards) card.hidden = card !== wanted;
    return wanted;
  };

  // One listener serves the next button, the buttons that name a card in `data-card`, and the
  // options. An id that finds no element leaves `wanted` null, and nothing moves.
  quiz.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest('button');
    const wanted = button?.matches('.qmc-next')
      ? showOnly(cards.findIndex(({ hidden }) => !hidden) + 1)
      : document.getElementById(button?.dataset.card ?? '');
    wanted?.querySelector<HTMLElement>('.qmc-opt:enabled')?.focus({ preventScroll: true });
    wanted?.scrollIntoView();

    const card = button?.matches('.qmc-opt') && button.closest<HTMLElement>('.qmc-card');
    if (!button || !card) return;
    const index = cards.indexOf(card);
    const chosen = [...card.querySelectorAll('.qmc-opt')].indexOf(button);
    // The callback may run after other events, so it looks at the state anew; an answer already
    // given is not replaced.
    holdChoice(card, button, { quiz: id, first: !answers.some(Boolean) }, () => {
      // She may have finished this quiz in another tab meanwhile.
      if (results.isFinished()) location.reload();
      else if (!answers[index]) answer(index, chosen);
    });
  });

  // Comes last, as it needs the functions defined above.
  restore();
}

/** A small quiz has any name, so its entries keep apart from those that the book's patterns name. */
const ofSmallQuiz = (options: QuizOptions): QuizOptions => ({
  ...options,
  kept:
    typeof options.kept === 'object'
      ? { ...options.kept, entry: 'mc-{quiz}-{index}', together: false }
      : options.kept,
  save: undefined,
});

const { options, items } = pageData<QuizData>('quiz-data');
let before = 0;
for (const [id, questions] of Object.entries(items)) {
  const quiz = document.getElementById(id);
  const own = optionsOf(options, id);
  // An empty quiz is passed over: `every` is true of an empty list, so `restore` would finish it
  // at once.
  if (quiz && questions.length > 0)
    wake(quiz, questions, quiz.matches('.inside') ? ofSmallQuiz(own) : own, before);
  // Counted also for a quiz that isn't woken, so later page numbers don't shift. After quizzes of
  // 5 and 3 questions the next one starts at 8.
  before += questions.length;
}
