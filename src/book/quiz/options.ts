// How a book's quizzes look, explain themselves, judge the whole and remember answers.
import type { RecordForm } from './records.ts';

export interface QuizOptions {
  /** `{label}` stands for the topic. */
  title: string;
  /** Options a question has. */
  count: 4 | 5;
  /**
   * The id of a question's card: `{quiz}` is the quiz's id and `{number}` its digits, `{index}`
   * counts the questions from 0 and `{place}` from 1.
   */
  card: string;
  /** Printed after an option's letter. */
  afterLetter: '' | ')';
  numberWord: string;
  /** `seeded`: mixed by the build, the same on every device and every visit. */
  order: 'stored' | 'seeded';
  marks: { right: string; wrong: string; other: string };
  explain: ExplainOptions;
  /** From the best to the worst; the last one takes the rest. */
  bands: readonly Band[];
  /** The book has a button to save a result; without one it is offered when a quiz is finished. */
  saveButton: boolean;
  record: RecordForm;
  restore: 'all' | 'marks' | 'none';
}

export interface ExplainOptions {
  right: string;
  wrong: string;
  /** Whose explanation follows: the chosen option's or the right one's. */
  of: 'chosen' | 'right';
  /** Names both letters after a wrong answer. */
  letters?: { chosen: string; right: string };
  /** Lists the explanations of all options below. */
  all?: { title?: string; right: string; other: string };
}

/** `{correct}`, `{total}` and `{percent}` stand for the numbers. */
export interface Band {
  from: number;
  emoji: string;
  text: string;
  sub: string;
}
