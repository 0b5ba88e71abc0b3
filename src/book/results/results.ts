// Follows the quizzes of a book's page: a finished one is noted on the device, a saved one goes to
// the school, and what could not be sent is offered again.
import { findBookTitle } from '../../school/catalogue.ts';
import { readerOfDevice } from '../../people/reader.ts';
import { callBeyondPage } from '../../platform/backend.ts';
import { local } from '../../platform/store.ts';
import { normalizeQuizId } from '../../people/quiz-state.ts';
import { hear } from '../events.ts';
import { entryKey, keepsAnswers } from '../memory.ts';
import { holdAnswers } from './confirm.ts';
import {
  doneKey,
  quizCandidates,
  readBookResult,
  readDoneKey,
  readDoneRecord,
  shortenText,
  type QuizAnswer,
  type QuizDoneRecord,
} from '../../results/record.ts';
import { sendResult } from '../../results/send.ts';

const bookPath = location.pathname;
const quizzes = [...document.querySelectorAll<HTMLElement>('.quiz-section')];
const findQuiz = (id: string) =>
  quizzes.find((quiz) => normalizeQuizId(quiz.id) === normalizeQuizId(id));

const labelOf = (quiz: Element) =>
  shortenText(quiz.querySelector('.quiz-title')?.textContent ?? '') || quiz.id;

const readAnswers = (quiz: Element): QuizAnswer[] =>
  [...quiz.querySelectorAll('.qmc-card.answered')].map((card) => ({
    questionId: card.id,
    correct: !card.querySelector('.qmc-opt.wrong'),
  }));

const readRecord = (quizId: string) =>
  keepsAnswers() ? readDoneRecord(quizId, local.readJson(doneKey(bookPath, quizId))) : null;

function writeRecord(quizId: string, result: Omit<QuizDoneRecord, 'done' | 'synced'>): void {
  if (!keepsAnswers()) return;
  const { correct, total, label, answers, source } = result;
  const record: QuizDoneRecord = { done: 1, synced: false, correct, total, label, answers, source };
  local.writeJson(doneKey(bookPath, quizId), record);
}

/** The last question was answered, now or before this page was opened. */
function complete(quiz: HTMLElement): void {
  const answers = readAnswers(quiz);
  if (answers.length && !readRecord(quiz.id)?.done) {
    const correct = answers.filter((answer) => answer.correct).length;
    const label = labelOf(quiz);
    writeRecord(quiz.id, { correct, total: answers.length, label, answers, source: 'runtime' });
  }
  showFinished(quiz);
}

/** Sends the quiz's result and shows what came of it. */
async function send(quizId: string): Promise<void> {
  const problem = await sendResult(doneKey(bookPath, quizId));
  const quiz = findQuiz(quizId);
  if (quiz) showFinished(quiz, problem ?? '');
}

/** A finished quiz takes no more answers. Its result is saved, or there is a way to save it. */
function showFinished(quiz: HTMLElement, problem = ''): void {
  const record = readRecord(quiz.id);
  if (!record?.done) {
    // Somebody else's turn at this device has begun in another tab.
    quiz.querySelector('.klv-send-wrap')?.remove();
    return;
  }
  for (const option of quiz.querySelectorAll<HTMLButtonElement>('.qmc-opt')) option.disabled = true;
  if (record.synced) showSaved(quiz);
  else if (problem || !quiz.querySelector('.show [data-save-quiz]')) {
    offerSaving(quiz, record, problem);
  }
}

function showSaved(quiz: HTMLElement): void {
  const panel = quiz.querySelector('.klv-send-wrap');
  if (panel) {
    const text = 'Resultado salvo no perfil e contabilizado no Zuvavor ar Izizi.';
    panel.replaceChildren(textBlock('klv-send-done', text));
  } else if (!quiz.querySelector('.klv-done-notice')) {
    quiz.append(textBlock('klv-done-notice', 'Resultado salvo com sucesso.'));
  }
}

/** The panel with "Salvar resultado": where the book has no button of its own, or sending failed. */
function offerSaving(quiz: HTMLElement, record: QuizDoneRecord, problem: string): void {
  let panel = quiz.querySelector<HTMLElement>('.klv-send-wrap');
  if (!panel) {
    panel = textBlock('klv-send-wrap', '');
    const button = document.createElement('button');
    button.type = 'button';
    button.className = 'klv-send-btn button';
    button.addEventListener('click', () => {
      button.disabled = true;
      button.textContent = 'Salvando...';
      void send(quiz.id);
    });
    panel.append(
      textBlock(
        'klv-send-text',
        `Resultado pronto: ${record.correct}/${record.total}. Clique em Salvar resultado para registrar no perfil e no Zuvavor ar Izizi.`,
      ),
      button,
      textBlock('klv-send-error', ''),
    );
    quiz.append(panel);
  }
  const button = panel.querySelector('button')!;
  button.disabled = false;
  button.textContent = 'Salvar resultado';
  const error = panel.querySelector<HTMLElement>('.klv-send-error')!;
  error.hidden = !problem;
  error.textContent = problem && `Falha ao salvar: ${problem}`;
}

function textBlock(className: string, text: string): HTMLElement {
  const block = document.createElement('div');
  block.className = className;
  block.textContent = text;
  if (className !== 'klv-send-wrap') block.setAttribute('role', 'status');
  return block;
}

const memoryPrefix = entryKey('');

/** Books save a result into their own memory; it becomes one like all others. */
function importBookResult(key: string): void {
  const entry = key.slice(memoryPrefix.length);
  const result = readBookResult(entry, local.readJson(key));
  if (!result) return;
  const candidates = quizCandidates(entry);
  const quiz = candidates.map(findQuiz).find(Boolean);
  const quizId = quiz?.id ?? candidates[0]!;
  const known = readRecord(quizId);
  if (known?.synced) return;
  const answers = quiz ? readAnswers(quiz) : [];
  writeRecord(quizId, {
    correct: result.correct,
    total: result.total,
    label: (quiz && labelOf(quiz)) || result.label || quizId,
    answers: answers.length ? answers : (known?.answers ?? []),
    source: 'legacy-book-data',
  });
}

/** What the student has asked her book to save goes to the school without asking again. */
function follow(key: string): void {
  if (key.startsWith(memoryPrefix)) importBookResult(key);
  const done = readDoneKey(key);
  const record = done?.bookPath === bookPath ? readRecord(done.quizId) : null;
  if (record && !record.synced && record.source !== 'runtime') void send(done!.quizId);
}

/** Tells the school which quizzes the book has, so that the teacher sees the open ones too. */
function registerQuizCatalog(): void {
  if (!quizzes.length || !readerOfDevice()) return;
  callBeyondPage('register_quiz_catalog', {
    p_book_path: bookPath,
    p_book_label: findBookTitle(bookPath) ?? bookPath,
    p_quizzes: quizzes.map((quiz) => ({
      quiz_id: normalizeQuizId(quiz.id),
      quiz_label: labelOf(quiz),
      question_total: quiz.querySelectorAll('.qmc-card').length,
      source: 'section-quiz',
    })),
  }).catch(() => undefined);
}

holdAnswers();
for (const quiz of quizzes) {
  if (!keepsAnswers()) quiz.querySelector('[data-save-quiz]')?.remove();
  if (quiz.querySelector('.quiz-result-banner.show')) complete(quiz);
  else showFinished(quiz);
}
hear('book:result', ({ quiz }) => {
  const finished = findQuiz(quiz);
  if (finished) complete(finished);
});
local.onWrite(({ key, value }) => {
  if (value !== null) setTimeout(follow, 0, key);
});
local.keys().forEach(follow);
if (document.readyState === 'complete') registerQuizCatalog();
else window.addEventListener('load', registerQuizCatalog, { once: true });
