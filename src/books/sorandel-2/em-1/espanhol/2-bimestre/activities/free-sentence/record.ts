import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Words to put together as she likes. Nobody judges the sentence, and a word can come back. */
export interface FreeSentence extends Common {
  words: readonly string[];
}

export const freeSentence = defineActivity<FreeSentence>({
  type: 'free-sentence',
  problems: ({ words }) => [tooFew('words', words, 3), ...doubled(words)],
});
