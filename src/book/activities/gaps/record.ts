import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** Sentences with a gap each. She tries until it fits; the first try counts. */
export interface Gaps extends Common {
  /** The word is tapped (the habit), chosen from a list in the sentence, or typed. */
  form?: 'chips' | 'select' | 'typed';
  items: readonly Gap[];
  /** `{why}` stands for the item's reason. */
  words?: { right?: string; wrong?: string };
}

export interface Gap {
  /** With one `___`. */
  text: string;
  answer: string;
  /** The other words on offer; the page mixes them with the answer. */
  wrong?: readonly string[];
  /** Typed: what else is right. */
  also?: readonly string[];
  why?: string;
}

export const gaps = defineActivity<Gaps>({
  type: 'gaps',
  crown: true,
  problems: ({ form, items }) => [
    tooFew('sentences', items, 1),
    ...items.flatMap(({ text, answer, wrong = [] }) => [
      text.split('___').length !== 2 && `"${text}" needs exactly one ___`,
      form !== 'typed' && tooFew(`wrong words for "${text}"`, wrong, 1),
      ...doubled([answer, ...wrong]),
    ]),
  ],
});
