import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Draws three lines from four hats: two of subject, verb and adverbial, and an ending. */
export interface Poem extends Common {
  subjects: readonly string[];
  verbs: readonly string[];
  adverbials: readonly string[];
  endings: readonly string[];
}

export const poem = defineActivity<Poem>({
  type: 'poem',
  problems: ({ subjects, verbs, adverbials, endings }) =>
    [subjects, verbs, adverbials, endings].flatMap((hat) => [
      tooFew('words in a hat', hat),
      ...doubled(hat),
    ]),
});
