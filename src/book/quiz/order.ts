// The orders in which a question's options can be printed. Pupils' devices hold printed positions,
// so generator, seeds and pattern must never change.
import { letters, type QuizItem } from './bank.ts';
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

export function inOrder(items: QuizItem[], quizId: string, order: Order): QuizItem[] {
  const quiz = Number(ofQuiz(quizId).number);
  return items.map((item, index) => {
    const { opts, correct, accepted, exps } = item;
    const printed = order({ quiz, index, questions: items.length, options: opts.length, correct });
    return {
      ...item,
      opts: printed.map((position) => opts[position]!),
      correct: printed.indexOf(correct),
      accepted: accepted === undefined ? undefined : printed.indexOf(accepted),
      exps: printed.map((position) => exps[position]!),
    };
  });
}

/** A number from a text, wholly another one when a single letter changes. */
function scatter(text: string): number {
  let hash = 2166136261;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489917);
  return (hash ^ (hash >>> 16)) >>> 0;
}

/** Mixed by the names of book and quiz alone, so that no new quiz moves the options of another. */
export function dealt(items: QuizItem[], quizId: string, address: string): QuizItem[] {
  for (let deal = 0; ; deal++) {
    const printed = inOrder(items, quizId, ({ index, options }) => {
      const draws = positions(options).map((at) =>
        scatter([address, quizId, deal, index, at].join()),
      );
      return positions(options).sort((one, other) => draws[one]! - draws[other]!);
    });
    if (!habitOf(printed)) return printed;
  }
}

export const printedKey = (items: readonly QuizItem[]): string =>
  items.map(({ correct }) => letters[correct]).join('');

/** What a pupil could learn of a quiz's right letters, in place of the subject. */
export function habitOf(items: readonly QuizItem[]): string | undefined {
  const options = Math.min(...items.map(({ opts }) => opts.length));
  if (items.length < 5 || options < 4) return undefined;
  const key = printedKey(items);
  const often = [...letters].find((letter) => key.split(letter).length - 1 > key.length / 2);
  if (often) return `${often} is right in more than half of the questions`;

  const alphabet = letters.slice(0, options).repeat(key.length);
  const backwards = [...alphabet].reverse().join('');
  if (alphabet.includes(key) || backwards.includes(key))
    return 'the right letters run through the alphabet';
  return undefined;
}
