import { defineActivity, type Common } from '#book/activities/activity.ts';
import { notesIn } from '#book/activities/marked-text/record.ts';

/** A text to be read aloud, whose marked words show how long the voice rests after them. */
export interface Pauses extends Common {
  /** `[[noite,|curta]]`: the word, and its pause. One string a paragraph. */
  text: readonly string[];
  /** Said once all pauses are shown. */
  done: string;
}

export const lengths = { curta: '🟡', media: '🟠', longa: '🔴' };

export const pauses = defineActivity<Pauses>({
  type: 'pauses',
  printed: true,
  instruction: 'Leia em voz alta e toque nas palavras marcadas: elas mostram quanto esperar.',
  problems: ({ text }) => {
    const used = text.flatMap(notesIn);
    return [
      used.length === 0 && 'no pause is marked: write [[palavra,|curta]]',
      ...used.map(
        (length) => !(length in lengths) && `"${length}" is no pause: curta, media or longa`,
      ),
    ];
  },
});
