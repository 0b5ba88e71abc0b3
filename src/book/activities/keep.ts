// What an activity leaves in the book's memory. It belongs to one pupil.
import { entryOf, fill } from '../quiz/patterns.ts';
import { forgetBookData, loadBookData, saveBookData } from '../memory.ts';

export interface Keeps {
  /** Her answers last longer than the visit: under the activity's name, or as a book fixes it. */
  keep?: boolean | Keep;
}

/**
 * `{item}` stands for an answer's position from 0, in a sheet for its field; `{place}` counts from 1.
 * An entry with one of them is one answer, any other holds all answers by their `item`.
 */
export interface Keep {
  entry?: string;
  item?: string;
  /** Where an answer is several fields: their names, and what each holds. */
  fields?: Readonly<Record<string, 'chosen' | 'right'>>;
  /** Choice: what stands for each option, where it isn't its position. */
  values?: readonly unknown[];
}

type Item = string | number;

export interface Keeper {
  /** As it was written, or null. What it is worth today is judged anew. */
  read(item: Item): unknown;
  /** Whether it lies there now. `undefined` forgets the answer. */
  write(item: Item, chosen: unknown, right?: boolean): boolean;
}

export function keeperOf(keep: Keeps['keep'], name: string): Keeper {
  if (!keep) return { read: () => null, write: () => false };
  const { entry = name, item: member = '{item}', fields, values } = keep === true ? {} : keep;
  const named = (pattern: string, item: Item) => fill(pattern, { item, place: Number(item) + 1 });
  const isAlone = /\{(item|place)\}/.test(entry);
  const all = () => loadBookData<Record<string, unknown>>(entry) ?? {};

  return {
    read(item) {
      const kept = isAlone ? loadBookData(named(entry, item)) : all()[named(member, item)];
      const field = fields && Object.keys(fields).find((key) => fields[key] === 'chosen');
      const chosen = field ? (kept as Record<string, unknown> | null)?.[field] : kept;
      const position = values ? values.indexOf(chosen) : -1;
      return values ? (position < 0 ? null : position) : (chosen ?? null);
    },
    write(item, chosen, right) {
      const value = values ? values[chosen as number] : chosen;
      const kept =
        fields && value !== undefined ? entryOf(fields, { chosen: value, right }) : value;
      if (!isAlone) return saveBookData(entry, { ...all(), [named(member, item)]: kept });
      if (kept !== undefined) return saveBookData(named(entry, item), kept);
      forgetBookData(named(entry, item));
      return true;
    },
  };
}
