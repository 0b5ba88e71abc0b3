// What is said of the whole, once all is answered.
import { last } from '../../platform/lists.ts';
import { fill } from '../quiz/patterns.ts';
import { toneOf, type Verdict } from './draw.ts';

export interface Closes {
  /**
   * What is said at the end, from the best share in percent to the worst. The texts know `{correct}`,
   * `{total}` and `{percent}`.
   */
  bands?: Bands;
}

export type Bands = readonly (readonly [from: number, emoji: string, text?: string])[];

export const percentOf = (correct: number, total: number): number =>
  total ? Math.round((correct / total) * 100) : 0;

export const bandOf = (bands: Bands, percent: number) =>
  bands.find(([from]) => percent >= from) ?? last(bands)!;

interface Counts {
  correct: number;
  total: number;
}

/** After a check of the whole: the band's line, or one of the two usual ones. */
export function closing(
  { bands, words }: Closes & { words: { right: string; wrong: string } },
  counts: Counts & Record<string, number>,
): Verdict {
  const percent = percentOf(counts.correct, counts.total);
  const tone = toneOf(counts.correct === counts.total);
  const [, emoji, text = ''] = bands ? bandOf(bands, percent) : [0, '', words[tone]];
  return { tone, text: fill(`${emoji} ${text}`.trim(), { ...counts, percent }) };
}
