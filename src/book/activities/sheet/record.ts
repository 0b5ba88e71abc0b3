import { defineActivity, tooFew, type Common } from '../activity.ts';
import type { Keeps } from '../keep.ts';

/** Fields that make a text. What she writes stays in the book's memory, and goes nowhere else. */
export interface Sheet extends Common, Keeps {
  fields: Readonly<Record<string, Field>>;
  /**
   * The paragraphs of the text. `{name}` stands for the field of that name or for what its option
   * brings, `{Name}` for the same with a capital, `{date}` for today. A remark in brackets is left out
   * while its field is empty. Without a text there is only what she wrote, and a button that saves.
   */
  text?: readonly string[];
  /**
   * The text follows her while she writes; a paragraph waits until its fields are filled. A number: from
   * so many letters in one field on.
   */
  live?: boolean | number;
  /** What the text looks like: a line without letters is its sign, the next one its title. */
  look?: 'plaque' | 'poster';
  words?: { make?: string; open?: string; saved?: string };
}

export interface Field {
  label: string;
  example?: string;
  /** She chooses one of these instead of writing. An object brings further words for the text. */
  options?: readonly (string | Readonly<{ text: string } & Record<string, string>>)[];
  /** The option that stands chosen until she takes another. */
  start?: string;
  /** More than one makes room for sentences. */
  lines?: number;
  /** It may stay empty; this stands for it then, or nothing. */
  empty?: string;
}

export const textOf = (option: NonNullable<Field['options']>[number]): string =>
  typeof option === 'string' ? option : option.text;

export const sheet = defineActivity<Sheet>({
  type: 'sheet',
  keep: true,
  problems: ({ fields, text, live }) => {
    const used = Array.from(
      (text ?? []).join().matchAll(/\{(\w)(\w*)\}/g),
      ([, first, rest]) => first!.toLowerCase() + rest!,
    );
    const brought = Object.values(fields).flatMap(({ options = [] }) =>
      options.flatMap(Object.keys),
    );
    return [
      tooFew('fields', Object.keys(fields), 1),
      ...used.map(
        (name) =>
          !(name in fields || name === 'date' || brought.includes(name)) &&
          `there is no field {${name}}`,
      ),
      ...Object.keys(fields).map(
        (name) => text && !used.includes(name) && `the text leaves out {${name}}`,
      ),
      ...Object.values(fields).map(
        ({ options = [], start }) =>
          start && !options.map(textOf).includes(start) && `there is no option "${start}"`,
      ),
      !text && Boolean(live) && 'a live sheet needs a text',
    ];
  },
});
