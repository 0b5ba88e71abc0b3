// What the device keeps of a quiz's answers. Positions are kept as the page was printed, also where
// the options come in a new order at each visit.
import { loadBookData, saveBookData } from '../memory.ts';
import { readRecord } from '../results/saved.ts';
import type { Answer } from './judge.ts';
import { readKept, writeKept } from './kept.ts';
import type { MixedItem } from './mix.ts';
import type { QuizOptions } from './options.ts';
import { fill, ofQuestion } from './patterns.ts';

/** `before`: how many questions the page has before this quiz. */
export function memoryOf(
  id: string,
  items: readonly MixedItem[],
  { kept, explain }: QuizOptions,
  before: number,
) {
  const form = typeof kept === 'object' ? kept : undefined;
  const saved = readRecord(id)?.answers as Record<number, unknown> | undefined;
  const entryAt = (index: number) =>
    fill(form?.entry ?? '', { ...ofQuestion(id, index, items.length), page: before + index });
  const printed = (index: number, shown: number) => items[index]!.printed?.[shown] ?? shown;

  return {
    printed,
    /** The option that she chose on an earlier visit, where it stands now. */
    chosenBefore(index: number): number | undefined {
      const known = saved?.[index];
      const stored =
        typeof known === 'number' || !form || form.restore === 'none'
          ? known
          : readKept(form, loadBookData(entryAt(index)), index);
      if (typeof stored !== 'number') return undefined;
      return items[index]!.printed?.indexOf(stored) ?? stored;
    },
    keep(index: number, answer: Answer, text: string): void {
      if (!form) return;
      const item = items[index]!;
      const said = item.exps[explain.of === 'right' ? item.correct : answer.chosen];
      const chosen = printed(index, answer.chosen);
      const values = { ...item, ...answer, chosen, text, said, now: Date.now() };
      const entry = entryAt(index);
      saveBookData(entry, writeKept(form, loadBookData(entry), index, values));
    },
  };
}
