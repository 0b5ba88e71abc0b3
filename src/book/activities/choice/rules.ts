import { readingTime } from '../../reading/reading-time.ts';
import { percentOf, type Bands } from '../closing.ts';
import type { ChoiceItem } from './record.ts';

/** The option chosen for each item; none where it is still open. */
export type Answers = readonly (number | undefined)[];

export function tally(items: readonly ChoiceItem[], answers: Answers) {
  const judged = items.filter(({ answer }) => answer !== undefined).length;
  const correct = items.filter(
    ({ answer }, at) => answer !== undefined && answers[at] === answer,
  ).length;
  const answered = items.filter((_, at) => answers[at] !== undefined).length;
  return { correct, answered, judged, total: items.length, percent: percentOf(correct, judged) };
}

export const reasonFor = ({ why = '' }: ChoiceItem, chosen: number): string =>
  typeof why === 'string' ? why : (why[chosen] ?? '');

/** A reason is never taken away before it can be read. */
export const pauseAfter = (said: string, least = 2000): number =>
  Math.max(least, readingTime(said));

export const medals: Bands = [
  [80, '🏆'],
  [60, '🥇'],
  [0, '📚'],
];
