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
  /** Its name in the teacher's list, where the title doesn't tell the subject: of `{label}` and `{topic}`, the topic's title. */
  listedAs?: string;
  /** Options a question has. */
  count: 4 | 5;
  /** The id of a question's card. */
  card: string;
  /** Stands above a question. */
  numbering: string;
  /** How the first option's letter is printed; the others follow. */
  letter: 'A' | 'A)' | 'A.' | 'a)';
  /**
   * Where the options stand: as the quizzes' keys say, or mixed in a fixed way, by `dealt` so that no
   * letter can be learnt. The build does it: on every device a kept position means the same.
   * `each-visit` mixes on the page, anew each time.
   */
  order: 'stored' | 'dealt' | 'each-visit' | Order;
  marks: { right: string; wrong: string; other: string };
  /** `false`: after a miss the right option is not marked. */
  showRight?: boolean;
  explain: ExplainOptions;
  /** Stands over the questions and counts `{correct}`, `{answered}` and `{total}`; an empty one doesn't. */
  score: string;
  /** The banner at the end, from the best to the worst; the last one takes the rest. None: no banner. */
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
  /** The verdicts. `{chosen}` and `{right}` are the options' letters, `{answer}` is the right one's text. */
  right: string;
  wrong: string;
  /** Whose reason follows. */
  of: 'chosen' | 'right' | 'both' | 'none';
  /** The reasons of all options: listed below with these marks, or behind a button. */
  all?: { title?: string; right: string; other: string } | ReasonsDialog;
}

export interface ReasonsDialog {
  button: string;
  /** Tells only of the right option and of her own. */
  hers?: boolean;
  /** Question and options are cut to the length of a line. */
  short?: boolean;
}

/** `{correct}`, `{total}` and `{percent}` stand for the numbers. */
export type Band = readonly [from: number, emoji: string, text: string, sub: string];

export interface KeptForm {
  /** The pattern of its name in the book's memory. `{page}` counts all questions of the page from 0. */
  entry: string;
  /**
   * Each field's name and what it holds, where they aren't `optIndex`, `correct` and `feedback`. One must hold
   * `chosen`: by it the answer is judged again.
   */
  fields?: Readonly<Record<string, KeptValue>>;
  /** One entry has a whole quiz, its answers under their questions' numbers. */
  together?: boolean;
  /** What the next visit shows of it, when not everything: all but the list of options, or nothing. */
  restore?: 'verdict' | 'none';
}

/** The chosen position, its verdict and text, the reason that was shown, the right position, all reasons, the time. */
export type KeptValue = 'chosen' | 'right' | 'text' | 'said' | 'correct' | 'exps' | 'now';

export interface Celebration {
  from: number;
  /** Only once the result is saved. */
  onSaving?: boolean;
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
