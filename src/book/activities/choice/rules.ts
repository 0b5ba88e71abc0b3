import { readingTime } from '../../reading/reading-time.ts';
import type { Choice, ChoiceItem } from './record.ts';

/** The option chosen for each item; none where it is still open. */
export type Answers = readonly (number | undefined)[];

export function tally(items: readonly ChoiceItem[], answers: Answers) {
  const total = items.length;
  const correct = items.filter(({ answer }, at) => answers[at] === answer).length;
  const answered = answers.filter((answer) => answer !== undefined).length;
  return { correct, answered, total, points: Math.round((correct / total) * 100) };
}

export const reasonFor = ({ why = '' }: ChoiceItem, chosen: number): string =>
  typeof why === 'string' ? why : (why[chosen] ?? '');

/** A reason is never taken away before it can be read. */
export const pauseAfter = (said: string, least = 2000): number =>
  Math.max(least, readingTime(said));

const medals: NonNullable<Choice['bands']> = [
  { from: 80, emoji: '🏆' },
  { from: 60, emoji: '🥇' },
  { from: 0, emoji: '📚' },
];

export const bandOf = (points: number, bands = medals) =>
  bands.find(({ from }) => points >= from) ?? bands[bands.length - 1]!;
