import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** A word appears, and she picks its translation among four. The third miss ends the game. */
export interface Flash extends Common {
  /** Each word, and its only translation here. */
  words: Readonly<Record<string, string>>;
  /** The language in which a touched word is read aloud. */
  voiceLang: string;
}

export const flash = defineActivity<Flash>({
  type: 'flash',
  instruction: 'Toque na tradução certa. Você tem três vidas.',
  problems: ({ words }) => [
    tooFew('words', Object.keys(words), 4),
    ...doubled(Object.values(words)),
  ],
});
