/*
 * Checks how a shelf is chosen for a pupil and how catalogue and results are matched into a
 * report. One small builder makes rows that serve as both, since a result row is a catalogue row
 * with a score.
 */
import { expect, test } from 'vitest';
import { buildQuizReport, shelfOf } from './quiz-report.ts';

const first = shelfOf({ serie: '1ª Série', grupo_turma_slug: 'pdv-1-serie' });
const quiz = (book: string, quiz_id: string, correct = 0, total = 0) => ({
  book_path: `/livros/${book}-bimestre.html`,
  quiz_id,
  quiz_label: null,
  correct,
  total,
});

test('half right is good; what the catalogue doesn’t hold or holds twice isn’t counted', () => {
  // Twice the hits against the total: 10 >= 10 is good, 8 < 9 isn't, and 0 of 0 isn't either,
  // because a total above zero is required.
  const done = [
    quiz('1-serie/artes/2', 'a', 5, 10),
    quiz('1-serie/artes/2', 'b', 4, 9),
    quiz('1-serie/artes/4', 'a'),
  ];
  // The repeat, the fifth bimester and the unreadable path must all fall away; "c" stays as not
  // done.
  const catalog = [
    ...done,
    done[0]!,
    quiz('1-serie/artes/2', 'c'),
    quiz('1-serie/artes/5', 'a'),
    quiz('x', 'a'),
  ];
  // The 1 of 10 comes earlier in the list and loses to the 5 of 10; "z" isn't in the catalogue.
  const results = [
    quiz('1-serie/artes/2', 'a', 1, 10),
    ...done,
    quiz('1-serie/artes/2', 'z', 9, 9),
  ];
  const report = buildQuizReport(first, catalog, results);

  expect(report.map(({ name, accuracy }) => [name, accuracy])).toEqual([
    ['Língua Portuguesa', null],
    ['Ciências Humanas', null],
    ['Trilhas de Linguagens', null],
    ['Artes', 47],
  ]);
  // 5 + 4 + 0 hits of 10 + 9 + 0 questions: 900 / 19 is 47.4, hence the 47 above.
  expect(report[3]).toMatchObject({ quizzes: 4, done: 3, correct: 9, total: 19 });
  expect(report[3]!.columns.map((column) => column.map(({ result }) => result?.good))).toEqual([
    [],
    [true, false, undefined],
    [],
    [false],
  ]);
});

test('the second school’s first grade reads its own books, not the first school’s', () => {
  const shelf = shelfOf({ serie: '1ª Série', grupo_turma_slug: 'srd2-em-1' });
  expect(shelf.folder).toBe('livros/sorandel-2/em-1/');
  const hers = quiz('sorandel-2/em-1/espanhol/1', 'a', 1, 2);
  expect(buildQuizReport(shelf, [hers], [hers]).map(({ name, done }) => [name, done])).toEqual([
    ['Língua Portuguesa', 0],
    ['Inglês', 0],
    ['Espanhol', 1],
    ['Artes', 0],
  ]);
});
