// How a quiz is written, and how it becomes the list of questions that the page and its judge use.

import type { Reading } from '../reading/blocks.ts';

/** An option and the reason why it is right, or why it isn't. One that the book never shows can be left out. */
export type Option = readonly [text: string, why?: string];

export interface Question {
  /** What she reads before she answers: paragraphs, verses, a table, a drawing, and where it is from. */
  text?: Reading;
  /** The command. */
  q: string;
  right: Option;
  /** Counts as right too, and is marked in amber. */
  accepted?: Option;
  wrong: readonly [Option, Option?, Option?, Option?];
}

export interface Quiz {
  /** Fixed by what pupils' devices and the school already know; else made from the topic's id. */
  id?: string;
  /** Said in the quiz's title in place of the topic's. */
  label?: string;
  /** One letter a question: where its right option stands ("DAEBC"). Without it the options are dealt. */
  key?: string;
  /** One question at a time, each with a button that leads on. */
  inSteps?: boolean;
  /** Where its explanations open otherwise than the book's. */
  explanations?: Openings;
  questions: readonly Question[];
}

/** A question as it is printed: options in order, one explanation for each. */
export interface QuizItem {
  text?: Reading;
  q: string;
  opts: string[];
  correct: number;
  accepted?: number;
  exps: string[];
}

/** What the explanations of a book begin with. */
export interface Openings {
  right: string;
  wrong: string;
}

export const letters = 'ABCDE';

export const optionsIn = ({ right, accepted, wrong }: Question): Option[] =>
  [right, accepted, ...wrong].filter((option) => option !== undefined);

export function quizItems(quiz: Quiz, usual: Openings): QuizItem[] {
  const openings = quiz.explanations ?? usual;
  return quiz.questions.map((question, index) => {
    const { text, q, right, accepted } = question;
    const correct = quiz.key ? letters.indexOf(quiz.key[index] ?? '') : 0;
    const options = optionsIn(question).slice(1);
    options.splice(correct, 0, right);
    return {
      text,
      q,
      opts: options.map(([text]) => text),
      correct,
      accepted: accepted && options.indexOf(accepted),
      exps: options.map(([, why = ''], position) =>
        `${position === correct || options[position] === accepted ? openings.right : openings.wrong} ${why}`.trim(),
      ),
    };
  });
}
