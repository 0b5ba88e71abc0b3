/*
 * Checks how saved quiz results are read, in this library's form and in those of the books. The
 * samples are plain objects and entry names, so no storage is touched. They cover the fields that
 * stand for one another, the entries that must be refused, and the order in which quiz ids are
 * offered.
 */
import { expect, test } from 'vitest';
import {
  quizCandidates,
  readBookResult,
  readDoneKey,
  readDoneRecord,
  shortenText,
} from './record.ts';

test('an older book says "status" where this library says "done"', () => {
  // The count comes as text and has to turn into a number. No label is stored, so the quiz id
  // takes its place.
  const stored = { status: 'done', synced: false, correct: '7', total: 10, answers: { 0: 2 } };
  expect(readDoneRecord('t3-quiz', stored)).toEqual({
    done: 1,
    synced: false,
    correct: 7,
    total: 10,
    label: 't3-quiz',
    answers: { 0: 2 },
    source: 'legacy',
  });
  // Once sent it lies there in this library's form, and still counts as done.
  expect(
    readDoneRecord('t3-quiz', { ...stored, status: undefined, done: 1, synced: true }),
  ).toMatchObject({ done: 1, synced: true });
  // `completed` and `acertos` are not fields that the reader knows, so the record counts as not
  // done.
  expect(readDoneRecord('t3-quiz', { completed: true, acertos: 4, total: 5 })?.done).toBe(0);
});

// In the third row `total` holds the right answers, as there is no `correct` beside it and
// `totalQ` has the number of questions. The fifth is refused for a total of 0, the last because
// its name fits no known form.
test.each([
  ['quiz-completed-qz_b1', { score: 4, total: 5 }, 4, 5],
  ['quiz-result-q1', { correct: 3, total: 5 }, 3, 5],
  ['quiz-result-q1', { total: 3, totalQ: 10 }, 3, 10],
  ['t4-quiz-result', { right: '6', total: '9' }, 6, 9],
  ['quiz-completed-qz_b1', { score: 0, total: 0 }, null, null],
  ['theme', { correct: 3, total: 5 }, null, null],
])('%s with %o', (entry, stored, correct, total) => {
  expect(readBookResult(entry, stored)).toEqual(
    correct === null ? null : { correct, total, label: '' },
  );
});

test('an entry names its quiz, the likeliest first', () => {
  expect(quizCandidates('quiz-completed-qz_b1')[0]).toBe('qz_b1');
  // The ending "Data" is swapped for "Container" as a second guess; the entry's own name comes
  // third and is cut off here.
  expect(quizCandidates('quiz-result-t2Data').slice(0, 2)).toEqual(['t2Data', 't2Container']);
  expect(quizCandidates('t4-quiz-result')).toEqual(['t4-quiz-wrap', 't4', 't4-quiz-result']);
  // This entry carries no topic number, so it is tied to `t10` by a fixed rule.
  expect(quizCandidates('simulado-result')).toEqual(['t10-quiz-wrap', 't10', 'simulado-result']);
});

test('device keys and labels', () => {
  // The quiz id comes back normalized, with a dash for the underscore, while the path stays as it
  // was.
  expect(readDoneKey('klv-qdone::/livros/a/1-bimestre.html::qz_b1')).toEqual({
    bookPath: '/livros/a/1-bimestre.html',
    quizId: 'qz-b1',
  });
  expect(readDoneKey('klv-aluno')).toBeNull();
  // The limit of 90 leaves 89 letters, and the three dots come after them.
  expect(shortenText('a'.repeat(100))).toBe(`${'a'.repeat(89)}...`);
});
