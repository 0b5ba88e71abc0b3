// An answered question as it lies on the device. Names and fields were fixed when the first pupil
// answered, so each book says its own.
import type { Answer, JudgedItem } from './judge.ts';
import type { KeptForm } from './options.ts';
import { entryOf } from './patterns.ts';

export const writeKept = ({ fields }: KeptForm, answer: Answer, item: JudgedItem) =>
  entryOf(fields, { said: '', ...answer, ...item });

/** The kept verdict holds, also when the question has been rewritten since. */
export function readKept({ fields }: KeptForm, stored: unknown): Answer | undefined {
  if (!stored || typeof stored !== 'object') return undefined;
  const read = (value: keyof Answer) =>
    Object.entries(stored).find(([name]) => fields[name] === value)?.[1] as unknown;
  const [chosen, said] = [read('chosen'), read('said')];
  if (typeof chosen !== 'number') return undefined;
  return { chosen, right: read('right') === true, ...(typeof said === 'string' && { said }) };
}
