// Wakes the printed quizzes: a question takes one answer, explains itself and is remembered.
import { local } from '../../platform/store.ts';
import { normalizeQuizId } from '../../runtimes/quiz-state.ts';
import { announce } from '../events.ts';
import { entryKey, loadBookData, saveBookData } from '../memory.ts';
import { pageData } from '../page-data.ts';
import { explain, judge, percentOf, resultOf, scoreOf } from './judge.ts';
import type { QuizOptions } from './options.ts';
import { recordForm, type Answer, type JudgedItem } from './records.ts';

/** Printed by the book's page: how its quizzes behave, and what judges each question. */
export interface QuizData {
  options: QuizOptions;
  items: Record<string, JudgedItem[]>;
}

const { options, items } = pageData<QuizData>('quiz-data');
const records = recordForm(options.record);
const answers = new Map<string, (Answer | undefined)[]>();

const byId = (id: string) => document.getElementById(id);
const scoreIn = (quizId: string) => scoreOf(answers.get(quizId) ?? []);

function answer(quizId: string, index: number, chosen: number) {
  const item = items[quizId]?.[index];
  const given = answers.get(quizId);
  if (!item || !given || given[index]) return;
  const result = judge(item, chosen);
  given[index] = result;
  markCard(quizId, index, item, result);
  drawScore(quizId);
  if (records) saveBookData(records.entry(quizId, index), records.write(result, item));
  const score = scoreIn(quizId);
  announce('book:answer', { right: result.right, ...score });
  if (score.answered === score.total) {
    globalThis.showQuizResult?.(quizId);
    const { emoji, text, sub } = resultOf(score, options.bands);
    announce('book:result', {
      quiz: quizId,
      line: `${emoji} ${text} ${sub}`,
      percent: percentOf(score),
    });
  }
}

function markCard(
  quizId: string,
  index: number,
  item: JudgedItem,
  result: Answer,
  restored = false,
) {
  const card = byId(`${quizId}_q${index}`);
  const feedback = byId(`${quizId}_fb${index}`);
  if (!card || !feedback) return;
  card.dataset.answered = '1';
  card.classList.add('answered');
  card.querySelectorAll<HTMLButtonElement>('.qmc-opt').forEach((option, position) => {
    const mark =
      position === item.correct
        ? 'right'
        : position === result.chosen && !result.right
          ? 'wrong'
          : 'other';
    option.disabled = true;
    if (mark === 'right') option.classList.add('correct');
    if (mark === 'wrong') option.classList.add('wrong');
    if (mark === 'other' && options.marks.other) option.classList.add('reveal');
    option.querySelector('.opt-icon')!.textContent = options.marks[mark];
  });

  const { lead, text, all } = explain(item, result, options.explain);
  feedback.className = `qmc-feedback show ${result.right ? 'fb-correct' : 'fb-wrong'}`;
  feedback.replaceChildren(strong(lead), ` ${text}`);
  if (all.length === 0 || (restored && options.restore === 'marks')) return;
  const list = document.createElement('ul');
  if (options.explain.all?.title) list.append(line(options.explain.all.title));
  for (const option of all) {
    const entry = line(option.lead, option.text);
    entry.className = option.right ? 'fb-c' : 'fb-x';
    list.append(entry);
  }
  feedback.append(list);
}

function strong(text: string) {
  const element = document.createElement('strong');
  element.textContent = text;
  return element;
}

function line(lead: string, text = '') {
  const entry = document.createElement('li');
  entry.append(strong(lead), ` ${text}`);
  return entry;
}

function drawScore(quizId: string) {
  const { correct, answered, total } = scoreIn(quizId);
  byId(`${quizId}_score`)!.querySelector('.score-num')!.textContent = String(correct);
  byId(`${quizId}_bar`)!.style.width = `${(answered / total) * 100}%`;
}

/** Shows the banner. Other scripts put a wrapper around it, so it is always called by its name. */
function showQuizResult(quizId: string) {
  const banner = byId(`${quizId}_banner`);
  if (!banner || !answers.has(quizId)) return;
  const { emoji, text, sub } = resultOf(scoreIn(quizId), options.bands);
  banner.classList.add('show');
  banner.querySelector('.qrb-emoji')!.textContent = emoji;
  banner.querySelector('.qrb-text')!.textContent = text;
  banner.querySelector('.qrb-sub')!.textContent = sub;
  drawSaveButton(quizId);
}

const completion = (quizId: string) => `quiz-completed-${quizId}`;
const savedResult = (quizId: string) =>
  `klv-qdone::${location.pathname}::${normalizeQuizId(quizId)}`;

/** "Saved" is said once the school has the result; until then it waits on this device. */
function drawSaveButton(quizId: string) {
  const button = byId(`${quizId}_savebtn`) as HTMLButtonElement | null;
  if (!button) return;
  const sent = local.readJson<{ synced?: boolean }>(savedResult(quizId))?.synced === true;
  const kept = loadBookData(completion(quizId)) !== null;
  button.disabled = sent || kept;
  button.textContent = sent
    ? '✅ Resultado salvo!'
    : kept
      ? '📥 Guardado neste aparelho'
      : '💾 Salvar resultado';
}

function restore(quizId: string, questions: JudgedItem[]) {
  const given = answers.get(quizId)!;
  questions.forEach((item, index) => {
    const record = records && loadBookData<Record<string, unknown>>(records.entry(quizId, index));
    if (!record) return;
    given[index] = records.read(record);
    markCard(quizId, index, item, given[index], true);
  });
  drawScore(quizId);
  const { answered, total } = scoreIn(quizId);
  if (answered === total) globalThis.showQuizResult?.(quizId);
}

declare global {
  var showQuizResult: ((quizId: string) => void) | undefined;
}

globalThis.showQuizResult = showQuizResult;

for (const quiz of document.querySelectorAll<HTMLElement>('.quiz-section')) {
  const questions = items[quiz.id];
  if (!questions) continue;
  answers.set(
    quiz.id,
    Array.from(questions, () => undefined),
  );
  if (options.restore !== 'none') restore(quiz.id, questions);
  quiz.addEventListener('click', ({ target }) => {
    const button = (target as Element).closest('button');
    if (button?.matches('[data-save-quiz]')) {
      const { correct, total } = scoreIn(quiz.id);
      saveBookData(completion(quiz.id), { score: correct, total, savedAt: Date.now() });
    }
    const card = button?.closest('.qmc-card');
    if (!button?.matches('.qmc-opt') || !card) return;
    const cards = [...quiz.querySelectorAll('.qmc-card')];
    const choices = [...card.querySelectorAll('.qmc-opt')];
    answer(quiz.id, cards.indexOf(card), choices.indexOf(button));
  });
}

local.onWrite(({ key }) => {
  for (const quizId of answers.keys())
    if (key === entryKey(completion(quizId)) || key === savedResult(quizId)) drawSaveButton(quizId);
});
