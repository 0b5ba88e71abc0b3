// What the device keeps of an exam. All tabs read and write the one record, so none has a truth of
// its own; on a device that can store nothing the record lives as long as the page.
import type { DeviceStore } from '../platform/store.ts';
import type { Answers, IncidentReport } from './procedures.ts';

export interface ExamLocalRecord {
  studentId: string;
  attemptId: string | null;
  answers: Answers;
  /** The questions whose choice the server may not have. */
  unsaved: string[];
  /** Belongs to the student and the exam, not to one attempt: it only grows. */
  incidentsUsed: number;
  /** The attempt's incidents that the server may not know of. */
  untold: IncidentReport[];
  /** "ending": an incident has ended the attempt, and the server has not yet graded it. */
  stage: 'open' | 'ending' | 'over';
  updatedAt?: string;
}

export function openRecord(store: DeviceStore, key: string, studentId: string) {
  const blank: ExamLocalRecord = {
    studentId,
    attemptId: null,
    answers: {},
    unsaved: [],
    incidentsUsed: 0,
    untold: [],
    stage: 'over',
  };
  /** Where a record waits while a classmate uses the device. */
  const aside = (owner: string) => `${key}::${owner}`;
  let unstored: ExamLocalRecord | null = null;

  function read(): ExamLocalRecord {
    const kept = [key, aside(studentId)].map((place) => store.readJson<ExamLocalRecord>(place));
    return unstored ?? { ...blank, ...kept.find((record) => record?.studentId === studentId) };
  }

  function change(changes: Partial<ExamLocalRecord>): void {
    const record = { ...read(), ...changes, updatedAt: new Date().toISOString() };
    const other = store.readJson<ExamLocalRecord>(key);
    if (other?.studentId && other.studentId !== studentId) {
      store.writeJson(aside(other.studentId), other);
    }
    unstored = store.writeJson(key, record) ? null : record;
    store.remove(aside(studentId));
  }

  return { read, change };
}

export type KeptRecord = ReturnType<typeof openRecord>;
