// How a book's quizzes look, explain themselves, judge the whole and remember answers. A book takes
// one of the families (`families.ts`) and says what it does differently.
//
// In every pattern `{quiz}` is the quiz's id and `{number}` its digits; where a question is meant,
// `{index}` counts from 0, `{place}` from 1 and `{place2}` in two digits, of `{total}`.
import type { SaveOptions } from '../results/options.ts';
import type { Order } from './order.ts';

export interface QuizOptions {
  /** Also the quiz's name at the school. `{label}` stands for its label, else its topic's title. */
  title: string;
  /** Options a question has. */
  count: 4 | 5;
  /** The id of a question's card. */
  card: string;
  /** Stands above a question. */
  numbering: string;
  /** Printed after an option's letter. */
  afterLetter: '' | ')';
  /**
   * Where the options stand: as the quizzes' keys say, or mixed in a fixed way, by `dealt` so that no
   * letter can be learnt. The build does it: on every device a kept position means the same.
   */
  order: 'stored' | 'dealt' | Order;
  marks: { right: string; wrong: string; other: string };
  explain: ExplainOptions;
  /** From the best to the worst; the last one takes the rest. */
  bands: readonly Band[];
  /** A last line in the banner, whatever the band. */
  detail?: string;
  /** How answers outlast the visit: each at once, or all together when the result is saved. */
  kept?: KeptForm | 'with-result';
  /** The book's own button in the banner; without it saving is offered below the quiz. */
  save?: SaveOptions;
  /** Fireworks from this percentage on. */
  celebrate?: Celebration;
  /** The summary says "Salvo" at a topic: once the pupil has saved, or once the school has it. */
  summaryMark?: 'saved' | 'sent';
  /** A row of numbers that leads to each question and shows how it went. */
  navigator?: boolean;
  /** One a question: where its subject was taught. */
  badges?: readonly string[];
  /** What single quizzes, by id, do differently. */
  except?: Readonly<Record<string, Partial<Omit<QuizOptions, 'except'>>>>;
}

export interface ExplainOptions {
  /** The verdicts. */
  right: string;
  wrong: string;
  /** Whose explanation follows: the chosen option's or the right one's. */
  of: 'chosen' | 'right';
  /** Names both letters after a wrong answer. */
  letters?: { chosen: string; right: string };
  /** The explanations of all options: listed below with these marks, or behind a button. */
  all?: { title?: string; right: string; other: string } | 'dialog';
}

/** `{correct}`, `{total}` and `{percent}` stand for the numbers. */
export type Band = readonly [from: number, emoji: string, text: string, sub: string];

export interface KeptForm {
  /** The pattern of its name in the book's memory. */
  entry: string;
  /** Each field's name, and what it holds. */
  fields: Readonly<Record<string, 'chosen' | 'right' | 'said' | 'correct' | 'exps'>>;
  /** What the next visit shows of it: everything, or all but the list of options, or nothing. */
  restore: 'all' | 'verdict' | 'none';
}

export interface Celebration {
  from: number;
  ms: number;
  /** The wait between the banner and the first rocket. */
  after?: number;
  /** Lines written across the sky. */
  words?: readonly string[];
}

export const optionsOf = (options: QuizOptions, quiz: string): QuizOptions => ({
  ...options,
  ...options.except?.[quiz],
});
