// Whatever counts as a quiz enrols here: the teacher's catalogue learns of it, the crown of its
// answers, and its result is noted on the device and goes to the school.
import { normalizeQuizId } from '../../people/quiz-state.ts';
import { readerOfDevice } from '../../people/reader.ts';
import { callWithKeepalive } from '../../platform/backend.ts';
import { shortenText, type QuizAnswer, type QuizDoneRecord } from '../../results/record.ts';
import { sendResult } from '../../results/send.ts';
import { findBookTitle } from '../../school/catalogue.ts';
import { keepsAnswers, loadBookData, saveBookData } from '../memory.ts';
import { entryOf, fill, ofQuiz } from '../quiz/patterns.ts';
import { savingOffer, type Shown } from './offer.ts';
import { askedToSave, importBookResults } from './older.ts';
import type { SaveOptions } from './options.ts';
import { readRecord, resultKey, writeRecord } from './saved.ts';
import './results.css';

export interface Enrolment {
  label: string;
  /** Its name in the teacher's list, if that is another. */
  listedAs?: string;
  total: number;
  /** What the catalogue calls its kind. */
  source?: 'section-quiz' | 'mini-quiz' | 'custom-quiz';
  save?: SaveOptions;
  /** Nothing is noted until she saves; then the chosen options are kept with the result. */
  waitsForSaving?: boolean;
  /** She has pressed the button, and the school has the result. */
  saved?(score: { correct: number; total: number }): void;
  /** Shows a result of an earlier visit, of which the score is known but not the answers. */
  recall(score: { correct: number; total: number }): void;
}

export interface QuizResult {
  answers: QuizAnswer[];
  /** The position that she chose, for each question. */
  chosen?: number[];
}

const enrolled = new Map<string, Enrolment & { entry?: string; draw(): void }>();

/** The element's id names the quiz. Call it while the page loads. */
export function enrol(quiz: HTMLElement, enrolment: Enrolment) {
  const { id } = quiz;
  const { save, waitsForSaving } = enrolment;
  const label = shortenText(enrolment.label) || id;
  const entry = save?.entry && fill(save.entry, ofQuiz(id));
  /** This visit's result: it can be sent even when the device has no room for it. */
  let result: QuizDoneRecord | undefined;
  let chosen: number[] | undefined;
  let offer: ReturnType<typeof savingOffer> | undefined;
  let pressed = false;
  /** Of a quiz that is half done: what she can note on the device, and whether she has. */
  let half: (Shown & { synced: boolean }) | undefined;

  const stored = () => {
    const record = readRecord(id);
    return record?.done ? record : undefined;
  };

  const draw = (problem = '') => {
    const record = stored() ?? result;
    const shown = record ?? half;
    // A teacher has nothing to save; nor has a tab left open when somebody else's turn began.
    if (!shown || !keepsAnswers()) return offer?.withdraw();
    if (record) {
      for (const option of quiz.querySelectorAll<HTMLButtonElement>('.qmc-opt:enabled'))
        option.disabled = true;
      if (!result && record.total > 0) enrolment.recall(record);
    }
    offer ??= savingOffer(quiz, save, () => void press());
    if (shown.synced || result?.synced) offer.saved(shown, pressed);
    else offer.offer(shown, problem);
  };

  /** Writes the entry of the book's own button. Says whether the device had room for it. */
  const noteEntry = (shown: Shown): boolean => {
    const { correct, total } = shown;
    const date = (shown.date = new Date().toISOString());
    const percent = Math.round((correct / total) * 100);
    const { topic } = quiz.dataset;
    const facts = { correct, total, percent, now: Date.now(), date, quiz: id, label, topic };
    const holds = save?.holds;
    return !entry || saveBookData(entry, typeof holds === 'object' ? entryOf(holds, facts) : holds);
  };

  /** What the book notes when its own button is pressed. Gives the record that is to be sent. */
  const noteAsked = (record: QuizDoneRecord): QuizDoneRecord => {
    noteEntry(record);
    if (record.source !== 'runtime') return record;
    if (!waitsForSaving) {
      writeRecord(id, { ...record, source: 'legacy-book-data' });
      return record;
    }
    const answers = { ...chosen };
    const { correct, total, date } = record;
    const pct = Math.round((correct / total) * 100);
    writeRecord(id, { status: 'done', synced: false, correct, total, pct, label, date, answers });
    return { ...record, answers, source: 'legacy' };
  };

  const press = async () => {
    if (!keepsAnswers()) return draw();
    pressed = true;
    const record = stored() ?? result;
    if (!record) {
      if (half) half.synced = noteEntry(half);
      return draw(half?.synced ? '' : 'Este aparelho está sem espaço.');
    }
    offer?.saving();
    const asked = save && !record.synced ? noteAsked(record) : record;
    const problem = await sendResult(resultKey(id), asked);
    if (result && problem === null) result.synced = true;
    draw(problem ?? '');
    if (problem === null) enrolment.saved?.(record);
  };

  enrolled.set(normalizeQuizId(id), { ...enrolment, label, entry, draw });
  // After the quiz has put back the answers that it keeps itself.
  queueMicrotask(draw);

  return {
    /** It has a result already, and takes no more answers. */
    isFinished: () => stored() !== undefined,
    /** Of each question: right, wrong, or null while it is open. */
    tell(verdicts: readonly (boolean | null)[]): void {
      quiz.dataset.klvAnswers = JSON.stringify(verdicts);
      document.dispatchEvent(new CustomEvent('klv-activity-progress', { detail: { quiz: id } }));
    },
    /** Half done: she can note that on the device, if she hasn't on an earlier visit. */
    pause({ correct, total }: Shown): void {
      const synced = !half && entry !== undefined && loadBookData(entry) !== null;
      half = { correct, total, synced };
      draw();
    },
    finish(given: QuizResult): void {
      const { answers } = given;
      const [correct, total] = [answers.filter((one) => one.correct).length, answers.length];
      result = { done: 1, synced: false, correct, total, label, answers, source: 'runtime' };
      chosen = given.chosen;
      if (!waitsForSaving && !stored()) writeRecord(id, result);
      draw();
    },
  };
}

/** Tells the school which quizzes the book has, so that the teacher sees the open ones too. */
function registerQuizCatalog(): void {
  if (!enrolled.size || !readerOfDevice()) return;
  const bookPath = location.pathname;
  callWithKeepalive('register_quiz_catalog', {
    p_book_path: bookPath,
    p_book_label: findBookTitle(bookPath) ?? bookPath,
    p_quizzes: [...enrolled].map(([id, { label, listedAs, total, source = 'section-quiz' }]) => ({
      quiz_id: id,
      quiz_label: listedAs ?? label,
      question_total: total,
      source,
    })),
  }).catch(() => undefined);
}

/** What she has asked to save on an earlier visit goes to the school without asking again. */
function catchUp(): void {
  importBookResults(enrolled);
  for (const id of askedToSave()) {
    enrolled.get(id)?.draw();
    void sendResult(resultKey(id)).then((problem) => problem ?? enrolled.get(id)?.draw());
  }
  registerQuizCatalog();
}

if (document.readyState === 'complete') setTimeout(catchUp);
else window.addEventListener('load', catchUp, { once: true });
