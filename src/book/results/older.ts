// Results that lie in a book's own memory, from before this page was opened, become records like all
// others.
import { normalizeQuizId } from '../../people/quiz-state.ts';
import { local } from '../../platform/store.ts';
import {
  quizCandidates,
  readBookResult,
  readDoneKey,
  type QuizDoneRecord,
} from '../../results/record.ts';
import { entryKey } from '../memory.ts';
import type { SaveOptions } from './options.ts';
import { readRecord, writeRecord } from './saved.ts';

/** The page's quizzes by their normalised ids, each with the entry that its own button writes. */
type Quizzes = ReadonlyMap<string, { label: string; entry?: string; save?: SaveOptions }>;

export function importBookResults(quizzes: Quizzes): void {
  const owners = new Map([...quizzes].map(([id, { entry }]) => [entry, id]));
  const prefix = entryKey('');
  for (const key of local.keys().filter((name) => name.startsWith(prefix))) {
    const entry = key.slice(prefix.length);
    const result = readBookResult(entry, local.readJson(key));
    if (!result) continue;
    const candidates = quizCandidates(entry).map(normalizeQuizId);
    const quizId = owners.get(entry) ?? candidates.find((id) => quizzes.has(id)) ?? candidates[0]!;
    const known = readRecord(quizId);
    // Where she can note a half-done quiz, the entry may be no result yet.
    if (known?.synced || quizzes.get(quizId)?.save?.soFar) continue;
    writeRecord(quizId, {
      done: 1,
      synced: false,
      correct: result.correct,
      total: result.total,
      label: quizzes.get(quizId)?.label || result.label || quizId,
      answers: known?.answers ?? [],
      source: 'legacy-book-data',
    } satisfies QuizDoneRecord);
  }
}

/** The quizzes of this book that she has asked to save, and that the school doesn't have yet. */
export const askedToSave = (): string[] =>
  local.keys().flatMap((key) => {
    const name = readDoneKey(key);
    const record = name?.bookPath === location.pathname ? readRecord(name.quizId) : null;
    return record?.done && !record.synced && record.source !== 'runtime' ? [name!.quizId] : [];
  });
