// How far a topic is. Quizzes and activities report it as data on their own elements.

export interface Progress {
  done: boolean;
  score: number;
  total: number;
}

type Report = Readonly<Record<string, string | undefined>>;

const points = (value: string | undefined) => Math.max(0, Number(value) || 0);

/** A quiz tells of each question true, false, or null while it is open; an activity its sums. */
export function progressOf(report: Report): Progress {
  if (report.klvAnswers) {
    const verdicts = JSON.parse(report.klvAnswers) as (boolean | null)[];
    const score = verdicts.filter(Boolean).length;
    return { done: !verdicts.includes(null), score, total: verdicts.length };
  }
  return {
    done: report.klvActivityComplete === '1',
    score: points(report.klvActivityScore),
    total: points(report.klvActivityTotal),
  };
}

/** The topic's score, or nothing while something in it is still open. */
export function crownLabel(parts: readonly Progress[]): string {
  if (parts.length === 0 || parts.some(({ done }) => !done)) return '';
  const sum = (field: 'score' | 'total') => parts.reduce((all, part) => all + part[field], 0);
  return sum('total') > 0 ? `${sum('score')}/${sum('total')}` : `${parts.length}/${parts.length}`;
}
