// The saved result of a quiz as it lies on the device, whoever wrote it: this library's own form,
// the form of the older books, and the results that some books keep in their own memory.
import { normalizeQuizId } from '../people/quiz-state.ts';

export interface QuizAnswer {
  questionId: string;
  correct: boolean;
}

export interface QuizDoneRecord {
  done: 1 | 0;
  /** The school has it. */
  synced: boolean;
  correct: number;
  total: number;
  label: string;
  /** The older books keep the chosen options by question instead; it is sent as it is. */
  answers: QuizAnswer[] | object;
  source: 'runtime' | 'legacy' | 'legacy-book-data';
  /** When she saved it, if a button of the book's own did. */
  date?: string;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const whole = (value: unknown) => parseInt(String(value), 10) || 0;

/** Zero counts as a value here, and blanks as none. */
const firstFilled = (...values: unknown[]) =>
  values.map((value) => String(value ?? '').trim()).find(Boolean) ?? '';

/** Written by the older books: `status` says what `done` says here. */
const isOlderForm = (stored: Record<string, unknown>) => !stored.done && stored.status === 'done';

export function readDoneRecord(quizId: string, stored: unknown): QuizDoneRecord | null {
  if (!isObject(stored)) return null;
  const older = isOlderForm(stored);
  return {
    done: stored.done || older ? 1 : 0,
    synced: Boolean(stored.synced),
    correct: whole(stored.correct),
    total: whole(stored.total),
    label: firstFilled(stored.label, stored.quiz_label, stored.quizLabel, quizId, 'Quiz'),
    answers: isObject(stored.answers) ? stored.answers : [],
    source:
      (stored.source as QuizDoneRecord['source'] | undefined) ?? (older ? 'legacy' : 'runtime'),
    date: stored.date as string | undefined,
  };
}

export interface BookResult {
  correct: number;
  total: number;
  label: string;
}

/** Entry names of a book's memory that hold a result, and where its two numbers lie. */
const resultForms: [name: RegExp, correct: string, total: string][] = [
  [/^quiz-result-/, 'correct', 'total'],
  [/^quiz-result-/, 'total', 'totalQ'],
  [/^quiz-completed-/, 'score', 'total'],
  [/^qdone-/, 'correct', 'total'],
  [/^(t\d+-quiz-result|simulado-result)$/i, 'right', 'total'],
];

/** A result that a book keeps in its own memory; null for every other entry. */
export function readBookResult(entry: string, stored: unknown): BookResult | null {
  if (!isObject(stored)) return null;
  const form = resultForms.find(
    ([name, correct, total]) => name.test(entry) && correct in stored && total in stored,
  );
  if (!form) return null;
  const correct = parseInt(String(stored[form[1]]), 10);
  const total = parseInt(String(stored[form[2]]), 10);
  if (!(correct >= 0) || !(total > 0)) return null;
  return { correct, total, label: firstFilled(stored.label, stored.quiz_label, stored.quizLabel) };
}

/** The quizzes that such an entry can mean, the likeliest first. */
export function quizCandidates(entry: string): string[] {
  const named = /^(?:quiz-result|quiz-completed|qdone)-(.+)$/.exec(entry)?.[1];
  const topic = /^(t\d+)-quiz-result$/i.exec(entry)?.[1];
  const candidates = [
    named,
    entry.startsWith('quiz-result-') && named?.replace(/data$/i, 'Container'),
    topic && `${topic}-quiz-wrap`,
    topic,
    ...(entry === 'simulado-result' ? ['t10-quiz-wrap', 't10'] : []),
    entry,
  ];
  return [
    ...new Set(candidates.filter((name) => typeof name === 'string' && name !== '')),
  ] as string[];
}

/** Long titles are cut so that the teacher's lists stay readable. */
export function shortenText(text: string, limit = 90): string {
  const whole = text.replace(/\s+/g, ' ').trim();
  return whole.length <= limit ? whole : `${whole.slice(0, limit - 1).trim()}...`;
}

const prefix = 'klv-qdone::';

export const doneKey = (bookPath: string, quizId: string) =>
  `${prefix}${bookPath}::${normalizeQuizId(quizId)}`;

/** The book and the quiz that a device key names; null for keys of another kind. */
export function readDoneKey(key: string): { bookPath: string; quizId: string } | null {
  const [bookPath, quiz] = key.startsWith(prefix) ? key.slice(prefix.length).split('::') : [];
  const quizId = normalizeQuizId(quiz);
  return bookPath && quizId ? { bookPath, quizId } : null;
}
