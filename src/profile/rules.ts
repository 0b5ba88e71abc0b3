// The sums and judgements of the profile pages.
import type { Standing } from '../results/levels.ts';

/** The level on show: each kind of page has its own rule. */
export const shownLevel = {
  account: ({ nivel }: Standing) => nivel || 1,
  student: ({ nivel }: Standing) => nivel || 0,
  public: ({ nivel, pontos }: Standing) => ((pontos ?? 0) < 10 ? 0 : nivel || 0),
};

export interface Score {
  correct: number;
  total: number;
}

export const percentOf = ({ correct, total }: Score): number =>
  total > 0 ? Math.round((correct * 100) / total) : 0;

export const scoreStyle = (percent: number) =>
  percent === 100 ? 'perfect' : percent >= 60 ? 'good' : 'low';

export interface QuizStats {
  total_quizzes: number;
  total_correct: number;
  accuracy: number;
}

export function statsOf(results: Score[]): QuizStats {
  const sum = (key: keyof Score) => results.reduce((all, result) => all + result[key], 0);
  return {
    total_quizzes: results.length,
    total_correct: sum('correct'),
    accuracy: percentOf({ correct: sum('correct'), total: sum('total') }),
  };
}
