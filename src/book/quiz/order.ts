// The fixed mixed order of a question's options. The build prints it, so a stored position always
// means the same option; generator and seeds must therefore never change.
import type { QuizItem } from './bank.ts';

export function permutation(length: number, seed: number): number[] {
  const order = Array.from({ length }, (_, position) => position);
  for (let last = length - 1; last > 0; last--) {
    // The product stays below 2^53; the low 31 bits are kept.
    seed = (seed * 1664525 + 1013904223) % 2 ** 31;
    const other = seed % (last + 1);
    [order[last], order[other]] = [order[other]!, order[last]!];
  }
  return order;
}

export function mixed(item: QuizItem, quizId: string, index: number): QuizItem {
  const quiz = Number(/\d+/.exec(quizId)?.[0] ?? 0);
  const order = permutation(item.opts.length, quiz * 97 + index * 31 + 17);
  return {
    q: item.q,
    opts: order.map((position) => item.opts[position]!),
    correct: order.indexOf(item.correct),
    exps: order.map((position) => item.exps[position]!),
  };
}
