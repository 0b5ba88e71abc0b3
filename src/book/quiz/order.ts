// The orders in which a question's options can be printed. Pupils' devices hold printed positions,
// so generator, seeds and pattern must never change.
import type { QuizItem } from './bank.ts';
import { ofQuiz } from './patterns.ts';

/** Where a question stands, and what it is like. */
export interface Place {
  /** The number in the quiz's id. */
  quiz: number;
  index: number;
  questions: number;
  options: number;
  /** Where the key puts the right option. */
  correct: number;
}

/** For each printed position, the written option that stands there. */
export type Order = (at: Place) => number[];

const positions = (length: number) => Array.from({ length }, (_, position) => position);

export function permutation(length: number, seed: number): number[] {
  const order = positions(length);
  for (let last = length - 1; last > 0; last--) {
    // The product stays below 2^53; the low 31 bits are kept.
    seed = (seed * 1664525 + 1013904223) % 2 ** 31;
    const other = seed % (last + 1);
    [order[last], order[other]] = [order[other]!, order[last]!];
  }
  return order;
}

/** Mixed, and always in the same way. */
export const seeded: Order = ({ quiz, index, options }) =>
  permutation(options, quiz * 97 + index * 31 + 17);

const balance = [3, 0, 4, 1, 2, 4, 3, 0, 2, 1, 4];

/** The right option moves so that every letter has its turn; the others keep their order. */
export const balanced: Order = ({ quiz, index, questions, options, correct }) => {
  const target = balance[(index + Math.max(quiz, 1) - 1) % (questions > 10 ? 11 : 10)]!;
  if (target >= options) return positions(options);
  const order = positions(options).filter((position) => position !== correct);
  order.splice(target, 0, correct);
  return order;
};

export function inOrder(items: QuizItem[], quizId: string, order: Order | 'stored'): QuizItem[] {
  if (order === 'stored') return items;
  const quiz = Number(ofQuiz(quizId).number);
  return items.map(({ text, q, opts, correct, exps }, index) => {
    const printed = order({ quiz, index, questions: items.length, options: opts.length, correct });
    return {
      text,
      q,
      opts: printed.map((position) => opts[position]!),
      correct: printed.indexOf(correct),
      exps: printed.map((position) => exps[position]!),
    };
  });
}
