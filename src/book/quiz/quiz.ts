// Wakes the printed quizzes: a question takes one answer, explains itself and is remembered.
import { local } from '../../platform/store.ts';
import { announce } from '../events.ts';
import { entryKey, loadBookData, saveBookData } from '../memory.ts';
import { pageData } from '../page-data.ts';
import { doneKey } from '../../results/record.ts';
import { drawAnswer } from './draw.ts';
import { judge, percentOf, resultOf, scoreOf } from './judge.ts';
import type { QuizOptions } from './options.ts';
import { recordForm, type Answer, type JudgedItem } from './records.ts';

/** Printed by the book's page: how its quizzes behave, and what judges each question. */
export interface QuizData {
  options: QuizOptions;
  items: Record<string, JudgedItem[]>;
}

const { options, items } = pageData<QuizData>('quiz-data');
const records = recordForm(options.record);
const banners = new Map<string, () => void>();

function wake(quiz: HTMLElement, questions: readonly JudgedItem[]): void {
  const cards = [...quiz.querySelectorAll<HTMLElement>('.qmc-card')];
  const answers: (Answer | undefined)[] = questions.map(() => undefined);
  const completion = `quiz-completed-${quiz.id}`;
  const savedResult = doneKey(location.pathname, quiz.id);
  const part = <Part extends HTMLElement = HTMLElement>(selector: string) =>
    quiz.querySelector<Part>(selector)!;

  const drawScore = () => {
    const { correct, answered, total } = scoreOf(answers);
    part('.score-num').textContent = String(correct);
    part('.quiz-fill').style.width = `${(answered / total) * 100}%`;
  };

  /** "Saved" is said once the school has the result; until then it waits on this device. */
  const drawSaveButton = () => {
    const button = quiz.querySelector<HTMLButtonElement>('[data-save-quiz]');
    if (!button) return;
    const sent = local.readJson<{ synced?: boolean }>(savedResult)?.synced === true;
    const kept = loadBookData(completion) !== null;
    button.disabled = sent || kept;
    if (sent) button.textContent = '✅ Resultado salvo!';
    else if (kept) button.textContent = '📥 Guardado neste aparelho';
    else button.textContent = '💾 Salvar resultado';
  };

  banners.set(quiz.id, () => {
    const { emoji, text, sub } = resultOf(scoreOf(answers), options.bands);
    part('.quiz-result-banner').classList.add('show');
    part('.qrb-emoji').textContent = emoji;
    part('.qrb-text').textContent = text;
    part('.qrb-sub').textContent = sub;
    drawSaveButton();
  });

  const finish = () => {
    // Through the page's global name: other scripts may stand in for it.
    globalThis.showQuizResult?.(quiz.id);
    const score = scoreOf(answers);
    const { emoji, text, sub } = resultOf(score, options.bands);
    const line = `${emoji} ${text} ${sub}`;
    announce('book:result', { quiz: quiz.id, line, percent: percentOf(score) });
  };

  const answer = (index: number, chosen: number) => {
    const item = questions[index];
    if (!item || answers[index]) return;
    const result = (answers[index] = judge(item, chosen));
    drawAnswer(cards[index]!, item, result, options);
    cards[index]!.querySelector('.qmc-feedback strong')!.scrollIntoView({ block: 'nearest' });
    drawScore();
    if (records)
      saveBookData(records.entry(quiz.id, index, cards[index]!.id), records.write(result, item));
    const score = scoreOf(answers);
    announce('book:answer', { right: result.right, ...score });
    if (score.answered === score.total) finish();
  };

  const restore = () => {
    questions.forEach((item, index) => {
      const record =
        records && loadBookData<object>(records.entry(quiz.id, index, cards[index]!.id));
      if (!record) return;
      const result = (answers[index] = records.read({ ...record }));
      const explained = options.restore === 'all';
      drawAnswer(cards[index]!, item, result, options, explained);
    });
    drawScore();
    const { answered, total } = scoreOf(answers);
    if (answered === total) globalThis.showQuizResult?.(quiz.id);
  };

  quiz.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest('button');
    const card = button?.closest<HTMLElement>('.qmc-card');
    if (button?.matches('[data-save-quiz]')) {
      const { correct, total } = scoreOf(answers);
      saveBookData(completion, { score: correct, total, savedAt: Date.now() });
    } else if (card && button?.matches('.qmc-opt')) {
      answer(cards.indexOf(card), [...card.querySelectorAll('.qmc-opt')].indexOf(button));
    }
  });
  local.onWrite(({ key }) => {
    if (key === entryKey(completion) || key === savedResult) drawSaveButton();
  });
  if (options.restore !== 'none') restore();
}

declare global {
  var showQuizResult: ((quizId: string) => void) | undefined;
}

globalThis.showQuizResult = (quizId) => banners.get(quizId)?.();

for (const quiz of document.querySelectorAll<HTMLElement>('.quiz-section')) {
  const questions = items[quiz.id];
  if (questions) wake(quiz, questions);
}
