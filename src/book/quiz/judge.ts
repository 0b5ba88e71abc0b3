// The rules of a quiz, apart from the page: was it right, what is explained, what the score means.
import { last } from '../../platform/lists.ts';
import { letters, type QuizItem } from './bank.ts';
import type { ExplainOptions, QuizOptions } from './options.ts';
import { fill } from './patterns.ts';

export type JudgedItem = Pick<QuizItem, 'correct' | 'accepted' | 'exps'>;

export interface Answer {
  /** Position of the chosen option, as printed. */
  chosen: number;
  right: boolean;
}

export const judge = (item: JudgedItem, chosen: number): Answer => ({
  chosen,
  right: chosen === item.correct || chosen === item.accepted,
});

/** Of each question: right, wrong, or null while it is open. */
export type Verdicts = readonly (boolean | null)[];

export interface Score {
  correct: number;
  answered: number;
  total: number;
}

export const scoreOf = (verdicts: Verdicts): Score => ({
  correct: verdicts.filter(Boolean).length,
  answered: verdicts.filter((verdict) => verdict !== null).length,
  total: verdicts.length,
});

/** What the banner of a quiz says: in most books of a finished one. */
export function bannerOf(
  { correct, total, answered = total }: Pick<Score, 'correct' | 'total'> & Partial<Score>,
  { bands, save, detail = '' }: Pick<QuizOptions, 'bands' | 'save' | 'detail'>,
) {
  const percent = Math.round((correct / total) * 100);
  const [, ...lines] = bands.find(([from]) => percent >= from) ?? last(bands) ?? [0, '', '', ''];
  const [emoji, text, sub] = (answered < total && save?.soFar) || lines;
  const filled = (pattern: string) => fill(pattern, { correct, answered, total, percent });
  return { percent, emoji, text: filled(text), sub: filled(sub), detail: filled(detail) };
}

export interface Explanation {
  lead: string;
  text: string;
  /** The right option's reason, after a miss that has one of its own. */
  rightText?: string;
  all: { right: boolean; lead: string; text: string }[];
}

/** The lead has given the verdict: the explanation after it doesn't open with one of its own. */
function withoutEcho(text: string, verdict: string): string {
  const [opening = '', word] = /^(\p{L}+)[.!]\s+/u.exec(text) ?? [];
  return word && word === /\p{L}+/u.exec(verdict)?.[0] ? text.slice(opening.length) : text;
}

/** What stands under an answered question. */
export function explain(
  item: JudgedItem,
  answer: Answer,
  options: ExplainOptions,
  rightOption = '',
): Explanation {
  const { chosen, right } = answer;
  const { all, of } = options;
  const reasonOf = { chosen, right: right ? chosen : item.correct, both: chosen, none: -1 }[of];
  const text = withoutEcho(
    item.exps[reasonOf] ?? '',
    right || of === 'right' ? options.right : options.wrong,
  );
  return {
    lead: fill(right ? options.right : options.wrong, {
      chosen: letters[chosen]!,
      right: letters[item.correct]!,
      answer: rightOption,
    }),
    text,
    rightText: of === 'both' && !right ? item.exps[item.correct] : undefined,
    all:
      all && !('button' in all)
        ? item.exps.map((reason, position) => {
            const mark = judge(item, position).right ? all.right : all.other;
            const lead = `${mark} ${letters[position]})`.trim();
            return { right: position === item.correct, lead, text: reason };
          })
        : [],
  };
}
