import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Keeps } from '../keep.ts';

/** Sentences with gaps. She tries until they fit; the first try counts. */
export interface Gaps extends Common, Keeps {
  /** The word is tapped (the default), chosen from a list in the sentence, or typed. */
  form?: 'chips' | 'select' | 'typed';
  /** `each` (the default) checks sentence by sentence, `end` all of them together. */
  check?: 'each' | 'end';
  items: readonly Gap[];
  /** Words on offer for every gap. */
  options?: readonly string[];
  /** Typed: right also with other words around it. */
  within?: boolean;
  /** Typed: `false` takes a word without its accents too, and then shows them. */
  accents?: false;
  words?: Partial<GapWords>;
}

/**
 * `{why}` is the sentence's reason, `{answer}` what fits and `{typed}` what she gave; `end` knows
 * `{correct}` and `{total}`.
 */
export interface GapWords {
  right: string;
  wrong: string;
  /** In `end`: a line below each sentence. It knows its number, `{n}`. */
  eachRight: string;
  eachWrong: string;
  /** Asks for the empty gaps. */
  open: string;
  /** When she asked for the answer. */
  told: string;
  /** Stands in a list before she chooses. */
  choose: string;
  /** Stands below them all when she has found each, at whatever try. */
  allRight: string;
}

export interface Gap {
  /** With a `___` for each answer. */
  text: string;
  /** A smaller line below it. */
  hint?: string;
  /** A number is typed, and may be off by the `tolerance`. */
  answer: string | number | readonly string[];
  tolerance?: number;
  /** Stands after a typed answer. */
  unit?: string;
  /** Further words on offer; the page mixes them with the answers. */
  wrong?: readonly string[];
  /** Typed, with one gap: what else is right. */
  also?: readonly string[];
  why?: string;
}

/** As they are shown: numbers the Brazilian way. */
export const answersOf = ({ answer }: Gap): string[] =>
  typeof answer === 'object'
    ? [...answer]
    : [typeof answer === 'number' ? answer.toLocaleString('pt-BR') : answer];

export const gaps = defineActivity<Gaps>({
  type: 'gaps',
  crown: true,
  problems: ({ form = 'chips', check, items, options = [] }) => [
    tooFew('sentences', items, 1),
    check === 'end' && form === 'chips' && 'chips are checked at a touch: check "end" needs a form',
    ...items.flatMap((gap) => {
      const { text, answer, wrong = [] } = gap;
      const answers = answersOf(gap);
      return [
        text.split('___').length !== answers.length + 1 &&
          `"${text}" needs ${answers.length === 1 ? 'exactly one ___' : 'a ___ for each answer'}`,
        typeof answer === 'number' && form !== 'typed' && `${answer} can only be typed`,
        form !== 'typed' &&
          tooFew(`words for "${text}"`, [...new Set([...answers, ...options, ...wrong])], 2),
        ...doubled([...wrong, ...answers.filter((word) => !options.includes(word))]),
      ];
    }),
  ],
});
