/*
 * Gathers what is wrong with a book's quizzes as a list of problems, empty when there are none.
 * One check sets a quiz as it was written beside its printed items; the other compares the printed
 * keys across the book, leaving out quizzes whose order is dealt or new at each visit.
 */
import { quizHolders, type Book } from '../book.ts';
import { readingProblems } from '../reading/check.ts';
import { bare, same, type Problem } from '../texts.ts';
import { letters, optionsIn, quizItems, type Quiz } from './bank.ts';
import { optionsOf, type ExplainOptions } from './options.ts';
import { habitOf, printedKey } from './order.ts';
import { orderOf, printedItems } from './printed.ts';

/** A quiz must be complete and distinct, and never give itself away. One inside a text has two to five options. */
export function quizProblems(
  id: string,
  quiz: Quiz,
  book: Book,
  figures: readonly string[],
  inside = false,
): Problem[] {
  const { key, questions } = quiz;
  const { count, explain } = optionsOf(book.options.quiz, quiz.id ?? '');
  const problems: Problem[] = [];
  if (key && key.length !== questions.length)
    problems.push({
      where: `${id}, quiz`,
      what: `${questions.length} questions for a key of ${key.length} letters`,
    });

  let longest = 0;
  quizItems(quiz, book.explanations).forEach(({ text: reading = [], q, opts }, index) => {
    const where = `${id}, quiz question ${index + 1}`;
    const options = optionsIn(questions[index]!);
    // The right option is first here, whatever the key says. A missing reason stays in as an empty
    // text only where a pupil would see it; with `of: 'right'` and no list of all, that is
    // position 0 alone.
    const reasons = options
      .filter(([, why], position) => why || isShown(explain, position === 0))
      .map(([, why = '']) => why);
    problems.push(
      ...readingProblems(`${where}, text`, reading, figures),
      ...[q, ...opts, ...reasons].flatMap((value) => bare(where, value)),
      ...same(where, 'option', opts),
      ...same(where, 'explanation', reasons),
    );
    if (!inside && opts.length !== count)
      problems.push({ where, what: `${opts.length} options, not ${count}` });
    // With four options only "ABCD" is allowed, so an E is reported. The '?' makes a key that is
    // too short fail too, since an empty string would count as included.
    if (key && !letters.slice(0, opts.length).includes(key[index] ?? '?'))
      problems.push({ where, what: `the key has no option ${key[index]}` });
    const [right, ...others] = options.map(([option]) => option.length);
    const limit = Math.max(...others);
    if (right! > limit) longest++;
    // If the longest other option has 20 characters, a right one of 25 passes and one of 26 is
    // reported.
    if (right! > limit * 1.25)
      problems.push({ where, what: 'the right option gives itself away: it is far the longest' });
  });
  // Of five questions two may have the longest option right; a third is reported.
  if (questions.length >= 5 && longest > questions.length * 0.4)
    problems.push({
      where: `${id}, quiz`,
      what: `the right option is the longest in ${longest} of ${questions.length} questions: two in five at most`,
    });
  return problems;
}

/** Whether a pupil can come to read the reason of an option. */
const isShown = ({ of, all }: ExplainOptions, right: boolean) =>
  Boolean(all) || of === 'chosen' || of === 'both' || (of === 'right' && right);

/** The printed keys of a whole book: none can be learnt in place of the subject. */
export function keyProblems(book: Book): Problem[] {
  const quizzes = quizHolders(book)
    .filter((holder) => !['dealt', 'each-visit'].includes(String(orderOf(holder, book))))
    .map((holder) => ({ id: holder.id, items: printedItems(holder, book) }));
  return quizzes.flatMap(({ id, items }) => {
    const key = printedKey(items);
    // A quiz counts itself, so three means two others share its letters.
    const twins = quizzes.filter((other) => printedKey(other.items) === key).length;
    const habit =
      habitOf(items) ??
      (items.length >= 5 && twins >= 3 && `${twins} quizzes have the same right letters`);
    return habit
      ? [{ where: `${id}, quiz`, what: `${key}: ${habit}. Say order: 'dealt' in options.ts` }]
      : [];
  });
}
