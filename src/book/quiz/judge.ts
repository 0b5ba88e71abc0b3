// The rules of a quiz, apart from the page: was it right, what is explained, what the score means.
import { letters } from './bank.ts';
import type { Band, ExplainOptions } from './options.ts';
import type { Answer, JudgedItem } from './records.ts';

export const judge = (item: JudgedItem, chosen: number): Answer => {
  const right = chosen === item.correct;
  return { chosen, right, said: item.exps[chosen] ?? '' };
};

export interface Score {
  correct: number;
  answered: number;
  total: number;
}

export function scoreOf(answers: readonly (Answer | undefined)[]): Score {
  const given = answers.filter((answer) => answer !== undefined);
  return {
    correct: given.filter(({ right }) => right).length,
    answered: given.length,
    total: answers.length,
  };
}

export const percentOf = ({ correct, total }: Score): number => Math.round((correct / total) * 100);

/** The band a finished quiz falls into, with its numbers filled in. */
export function resultOf(score: Score, bands: readonly Band[]): Omit<Band, 'from'> {
  const percent = percentOf(score);
  const band = bands.find(({ from }) => percent >= from) ?? bands.at(-1)!;
  const fill = (text: string) =>
    text.replace(/\{(\w+)\}/g, (_, name: string) => String({ ...score, percent }[name as 'total']));
  return { emoji: band.emoji, text: fill(band.text), sub: fill(band.sub) };
}

export interface Explanation {
  lead: string;
  text: string;
  all: { right: boolean; lead: string; text: string }[];
}

/** What stands under an answered question. A restored answer keeps the words it was given then. */
export function explain(item: JudgedItem, answer: Answer, options: ExplainOptions): Explanation {
  const { chosen, right } = answer;
  const names = !right && options.letters;
  const lead = [
    right ? options.right : options.wrong,
    names && `${names.chosen} ${letters[chosen]}.`,
    names && `${names.right} ${letters[item.correct]}.`,
  ];
  const { all } = options;
  return {
    lead: lead.filter(Boolean).join(' '),
    text: (options.of === 'chosen' ? answer.said : undefined) ?? item.exps[item.correct] ?? '',
    all: all
      ? item.exps.map((text, position) => ({
          right: position === item.correct,
          lead: `${position === item.correct ? all.right : all.other} ${letters[position]})`.trim(),
          text,
        }))
      : [],
  };
}
