// An answered question as it lies on the device. Names and fields were fixed when the first pupil
// answered, so each book says its own. Only the position is read back: the rest is judged again.
import type { KeptForm, KeptValue } from './options.ts';
import { entryOf } from './patterns.ts';

const usualFields: NonNullable<KeptForm['fields']> = {
  optIndex: 'chosen',
  correct: 'right',
  feedback: 'said',
};

type Entry = Record<string, unknown> | null;

/** The entry with this answer in it. */
export function writeKept(
  { fields = usualFields, together }: KeptForm,
  entry: unknown,
  index: number,
  values: Record<KeptValue, unknown>,
) {
  const answer = entryOf(fields, values);
  return together ? { ...(entry as Entry), [index]: answer } : answer;
}

/** The position of the option that she chose, if the entry knows it. */
export function readKept(
  { fields = usualFields, together }: KeptForm,
  entry: unknown,
  index: number,
): number | undefined {
  const answer = (together ? (entry as Entry)?.[index] : entry) as Entry;
  const field = Object.keys(fields).find((name) => fields[name] === 'chosen') ?? '';
  const chosen = answer?.[field];
  return typeof chosen === 'number' ? chosen : undefined;
}
