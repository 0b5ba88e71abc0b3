/*
 * Follows quiz progress as students take turns on one device, with a new in-memory store for each
 * test. Keys are written straight into the store and looked up after binding or clearing, so their
 * names must begin with the prefixes that the module manages. A key outside those prefixes, such
 * as the student's record, survives every change of owner.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStorage } from '../../tests/help/memory-storage.ts';
import { bindToStudent, clearQuizState, normalizeQuizId, readOwnerId } from './quiz-state.ts';

beforeEach(() => {
  vi.stubGlobal('localStorage', memoryStorage());
});

// Ids that boil down to the shape of quizt3, t7quiz or t5quizwrap get a fixed form; the others
// keep accents and single inner hyphens. Leading zeros stay, so t03 and t3 are different quizzes.
test.each([
  ['Quiz_T3', 'quiz-t3'],
  ['quiz t10', 'quiz-t10'],
  ['quizT03', 'quiz-t03'],
  ['t5-quiz-wrap', 't5'],
  ['T7 Quiz', 't7quiz'],
  ['q-01', 'q-01'],
  ['Mini Quiz 2', 'miniquiz2'],
  ['Questão 1', 'questão1'],
  ['qz_b5t10', 'qz-b5t10'],
  ['---', ''],
])('the quiz id "%s" is stored as "%s"', (id, stored) => {
  expect(normalizeQuizId(id)).toBe(stored);
});

const answers = 'klv-book-/livros/1-serie/artes/1-bimestre.html-mc-qz_b1-0';

test('another student finds a clean device, the same student finds her answers', () => {
  localStorage.setItem('klv-aluno', '{}');
  expect(bindToStudent(' ana ')).toBe('ana');
  localStorage.setItem(answers, '1');
  localStorage.setItem('klv-diary', '[]');
  bindToStudent('ana');
  expect(localStorage.getItem(answers)).toBe('1');
  bindToStudent('bia');
  expect(localStorage.getItem(answers)).toBeNull();
  expect(localStorage.getItem('klv-diary')).toBeNull();
  expect(readOwnerId()).toBe('bia');
  expect(localStorage.getItem('klv-aluno')).toBe('{}');
});

test('a result that never reached the school waits for its own student', () => {
  const unsent = 'klv-qdone::/livros/1-serie/artes/1-bimestre.html::qz-b1';
  const sent = 'klv-qdone::/livros/1-serie/artes/1-bimestre.html::qz-b2';
  bindToStudent('ana');
  localStorage.setItem(unsent, '{"done":1,"synced":false}');
  localStorage.setItem(sent, '{"done":1,"synced":true}');
  // Copies the unsynced result under a key with ana's id before the owner is removed, while it is
  // still known whose it is. That key has no managed prefix, so the clearings for bia and caio
  // pass over it.
  clearQuizState();
  for (const student of ['bia', 'caio']) {
    bindToStudent(student);
    expect(localStorage.getItem(unsent)).toBeNull();
  }
  bindToStudent('ana');
  expect(localStorage.getItem(unsent)).toBe('{"done":1,"synced":false}');
  expect(localStorage.getItem(sent)).toBeNull();
});

test('what a visitor answers after a sign-out is not kept for the next student', () => {
  bindToStudent('ana');
  clearQuizState();
  localStorage.setItem(answers, '1');
  // The sign-out removed the owner but wrote the version key, so the device holds state that
  // belongs to nobody, and even ana's return purges it.
  bindToStudent('ana');
  expect(localStorage.getItem(answers)).toBeNull();
});

test('a locked device store stops nobody', () => {
  vi.stubGlobal('localStorage', undefined);
  expect(bindToStudent('ana')).toBe('ana');
  expect(readOwnerId()).toBe('');
});
