// The results of this book's quizzes on the device. A review's panel or a row of dots asks here.
import { local } from '../../platform/store.ts';
import { doneKey, readDoneKey, readDoneRecord } from '../../results/record.ts';
import { keepsAnswers } from '../memory.ts';

export const resultKey = (quizId: string) => doneKey(location.pathname, quizId);

export const readRecord = (quizId: string) =>
  keepsAnswers() ? readDoneRecord(quizId, local.readJson(resultKey(quizId))) : null;

export function writeRecord(quizId: string, record: object): void {
  if (keepsAnswers()) local.writeJson(resultKey(quizId), record);
}

export interface SavedResult {
  correct: number;
  total: number;
  percent: number;
  /** The school has it. */
  sent: boolean;
}

/** Null while the quiz is open. */
export function savedResult(quizId: string): SavedResult | null {
  const record = readRecord(quizId);
  if (!record?.done || record.total <= 0) return null;
  const { correct, total, synced } = record;
  return { correct, total, percent: Math.round((correct / total) * 100), sent: synced };
}

/** Draws now, and again whenever a result is saved or reaches the school, in any tab. */
export function watchResults(draw: () => void): void {
  const changed = ({ key }: { key: string | null }) => {
    if (key === null || readDoneKey(key)) draw();
  };
  local.onWrite(changed);
  window.addEventListener('storage', changed);
  draw();
}
