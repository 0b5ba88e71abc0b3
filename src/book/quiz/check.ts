import type { Book } from '../book.ts';
import { same, text, type Problem } from '../texts.ts';
import { letters, quizItems, type Quiz } from './bank.ts';

/** A quiz must be complete and distinct, and never give itself away. */
export function quizProblems(id: string, quiz: Quiz, book: Book): Problem[] {
  const { key, questions } = quiz;
  const problems: Problem[] = [];
  if (key.length !== questions.length)
    problems.push({
      where: `${id}, quiz`,
      what: `${questions.length} questions for a key of ${key.length} letters`,
    });

  let longest = 0;
  quizItems(quiz, book.explanations).forEach(({ q, opts, correct }, index) => {
    const where = `${id}, quiz question ${index + 1}`;
    const { right, wrong } = questions[index]!;
    const options = [right, ...wrong.filter((option) => option !== undefined)];
    problems.push(
      ...text(where, q),
      ...options.flatMap(([option, why]) => [...text(where, option), ...text(where, why)]),
      ...same(where, 'option', opts),
      ...same(
        where,
        'explanation',
        options.map(([, why]) => why),
      ),
    );
    if (opts.length !== book.options.quiz.count)
      problems.push({ where, what: `${opts.length} options, not ${book.options.quiz.count}` });
    if (!letters.slice(0, opts.length).includes(quiz.key[index] ?? '?'))
      problems.push({ where, what: `the key has no option ${quiz.key[index]}` });
    const others = opts.filter((_, position) => position !== correct);
    const limit = Math.max(...others.map((option) => option.length));
    if (right[0].length > limit) longest++;
    if (right[0].length > limit * 1.25)
      problems.push({ where, what: 'the right option gives itself away: it is far the longest' });
  });
  if (longest > questions.length * 0.4)
    problems.push({
      where: `${id}, quiz`,
      what: `the right option is the longest in ${longest} of ${questions.length} questions: two in five at most`,
    });
  return problems;
}
