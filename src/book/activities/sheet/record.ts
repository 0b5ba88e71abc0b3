import { defineActivity, tooFew, type Common } from '../activity.ts';

/** Fields that make a text. What she writes stays in the book's memory, and goes nowhere else. */
export interface Sheet extends Common {
  fields: Readonly<Record<string, Field>>;
  /** The paragraphs of the text; `{name}` stands for the field of that name. */
  text: readonly string[];
  words?: { make?: string; open?: string };
}

export interface Field {
  label: string;
  example?: string;
  /** She chooses one of these instead of writing. */
  options?: readonly string[];
  /** More than one makes room for sentences. */
  lines?: number;
}

export const sheet = defineActivity<Sheet>({
  type: 'sheet',
  problems: ({ fields, text }) => {
    const used = Array.from(text.join().matchAll(/\{(\w+)\}/g), ([, name]) => name!);
    return [
      tooFew('fields', Object.keys(fields), 1),
      ...used.map((name) => !(name in fields) && `there is no field {${name}}`),
      ...Object.keys(fields).map((name) => !used.includes(name) && `the text leaves out {${name}}`),
    ];
  },
});
