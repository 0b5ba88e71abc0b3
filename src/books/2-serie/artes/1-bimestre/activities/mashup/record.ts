import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Pick one thing of each column, and read what they would become together. */
export interface Mashup extends Common {
  columns: readonly { title: string; options: readonly MashupOption[] }[];
  /** Combinations that have a text of their own. */
  presets: readonly { picks: readonly string[]; title: string; desc: string }[];
  /** Said below the work when it holds something that belongs to a people. */
  leave: string;
}

export interface MashupOption {
  text: string;
  /** It may only be used with leave. */
  leave?: boolean;
}

export const mashup = defineActivity<Mashup>({
  type: 'mashup',
  problems: ({ columns, presets }) => [
    columns.length !== 3 && 'it needs three columns',
    ...columns.flatMap(({ options }) => [
      tooFew('options', options),
      ...doubled(options.map(({ text }) => text)),
    ]),
    ...presets.map(
      ({ picks, title }) =>
        !columns.every(({ options }, at) => options.some(({ text }) => text === picks[at])) &&
        `"${title}" combines what can't be picked`,
    ),
  ],
});
