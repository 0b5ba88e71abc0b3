// Wakes the printed quizzes: a question takes one answer, explains itself and is remembered.
import { announce } from '../events.ts';
import { loadBookData, saveBookData } from '../memory.ts';
import { pageData } from '../page-data.ts';
import { holdChoice } from '../results/confirm.ts';
import { enrol } from '../results/results.ts';
import { readRecord } from '../results/saved.ts';
import { markSummary } from '../results/summary-mark.ts';
import { drawAnswer, drawBanner, drawNavigator, drawScore } from './draw.ts';
import { bannerOf, judge, scoreOf, type Answer, type JudgedItem } from './judge.ts';
import { readKept, writeKept } from './kept.ts';
import { optionsOf, type KeptForm, type QuizOptions } from './options.ts';
import { fill, ofQuestion } from './patterns.ts';

/** Printed by the book's page: how its quizzes behave, and what judges each question. */
export interface QuizData {
  options: QuizOptions;
  items: Record<string, JudgedItem[]>;
}

/** `before`: how many questions the page has before this quiz. */
function wake(
  quiz: HTMLElement,
  items: readonly JudgedItem[],
  options: QuizOptions,
  before: number,
): void {
  const { id } = quiz;
  const { kept, save, celebrate } = options;
  const form = typeof kept === 'object' ? kept : undefined;
  const cards = [...quiz.querySelectorAll<HTMLElement>('.qmc-card')];
  const answers: (Answer | undefined)[] = items.map(() => undefined);
  const verdicts = () => answers.map((answer) => answer?.right ?? null);
  const entryOf = ({ entry }: KeptForm, index: number) =>
    fill(entry, { ...ofQuestion(id, index, items.length), page: before + index });

  const results = enrol(quiz, {
    label: quiz.dataset.klvQuizLabel ?? id,
    total: items.length,
    save,
    waitsForSaving: kept === 'with-result',
    saved: ({ correct, total }) => {
      if (celebrate?.onSaving) launch((correct / total) * 100);
    },
    recall(score) {
      drawBanner(quiz, bannerOf(score, options));
      const all = Array.from({ length: score.total }, (_, index) => index < score.correct);
      drawScore(quiz, all);
      results.tell(all);
    },
  });

  const launch = (percent: number) => {
    if (!celebrate || percent < celebrate.from) return;
    const begin = async () => (await import('./fireworks.ts')).launchFireworks(celebrate);
    setTimeout(() => void begin().catch(() => undefined), celebrate.after);
  };

  /** Gives the banner and its words. From now on the result is the school's business. */
  const finish = () => {
    const banner = bannerOf(scoreOf(verdicts()), options);
    const element = drawBanner(quiz, banner);
    results.finish({
      answers: cards.map((card, index) => ({
        questionId: card.id,
        correct: answers[index]!.right,
      })),
      chosen: answers.map((answer) => answer!.chosen),
    });
    return { ...banner, element };
  };

  const show = () => {
    drawScore(quiz, verdicts());
    drawNavigator(quiz, verdicts());
    results.tell(verdicts());
  };

  const answer = (index: number, chosen: number) => {
    const item = items[index]!;
    const given = (answers[index] = judge(item, chosen));
    const feedback = drawAnswer(cards[index]!, item, given, options);
    show();
    if (form) {
      const entry = entryOf(form, index);
      const said = item.exps[options.explain.of === 'right' ? item.correct : chosen];
      const text = cards[index]!.querySelectorAll('.opt-text')[chosen]?.textContent;
      const values = { ...given, ...item, said, text, now: Date.now() };
      saveBookData(entry, writeKept(form, loadBookData(entry), index, values));
    }
    const score = scoreOf(verdicts());
    announce('book:answer', { right: given.right, ...score });
    const result = score.answered === score.total && finish();
    feedback.focus({ preventScroll: true });
    feedback.firstElementChild!.scrollIntoView({ block: 'nearest' });
    if (!result) return;

    const { emoji, text, sub, percent, element } = result;
    if (element) announce('book:result', { quiz: id, line: `${emoji} ${text} ${sub}`, percent });
    // With a navigator the last answer may have been given far above the banner.
    if (options.navigator) element?.scrollIntoView({ block: 'center' });
    if (!celebrate?.onSaving) launch(percent);
  };

  const restore = () => {
    const record = readRecord(id);
    items.forEach((item, index) => {
      const saved = (record?.answers as Record<number, unknown> | undefined)?.[index];
      const restored = form && form.restore !== 'none';
      const chosen =
        typeof saved !== 'number' && restored
          ? readKept(form, loadBookData(entryOf(form, index)), index)
          : saved;
      if (typeof chosen !== 'number') return;
      const known = (answers[index] = judge(item, chosen));
      drawAnswer(cards[index]!, item, known, options, form?.restore !== 'verdict');
    });
    if (answers.some(Boolean)) show();
    if (answers.every(Boolean)) finish();
  };

  quiz.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest('button');
    const wanted = document.getElementById(button?.dataset.card ?? '');
    wanted?.querySelector<HTMLElement>('.qmc-opt:enabled')?.focus({ preventScroll: true });
    wanted?.scrollIntoView({ block: 'center' });

    const card = button?.matches('.qmc-opt') && button.closest<HTMLElement>('.qmc-card');
    if (!button || !card) return;
    const index = cards.indexOf(card);
    const chosen = [...card.querySelectorAll('.qmc-opt')].indexOf(button);
    holdChoice(card, button, { quiz: id, first: !answers.some(Boolean) }, () => {
      // She may have finished this quiz in another tab meanwhile.
      if (results.isFinished()) location.reload();
      else if (!answers[index]) answer(index, chosen);
    });
  });

  restore();
  if (options.summaryMark) markSummary(quiz, options.summaryMark);
}

const { options, items } = pageData<QuizData>('quiz-data');
let before = 0;
for (const [id, questions] of Object.entries(items)) {
  const quiz = document.getElementById(id);
  if (quiz && questions.length > 0) wake(quiz, questions, optionsOf(options, id), before);
  before += questions.length;
}
