import { defineActivity, type Common } from '../activity.ts';

/** A text with marked words, each of which opens a note. It is done when every note was read. */
export interface MarkedText extends Common {
  /**
   * `[[amanhã]]` opens the note "amanhã", `[[a voz dela|narrador]]` the note "narrador". One string a
   * paragraph; a line break in it stays, for verses.
   */
  text: readonly string[];
  notes: Readonly<Record<string, string>>;
  /** A line below it, from the first note on: how many she has opened, as `{opened}`. */
  count?: string;
}

/** The notes that a paragraph opens. */
export const notesIn = (paragraph: string): string[] => [
  ...new Set(
    Array.from(
      paragraph.matchAll(/\[\[([^|\]]+)(?:\|([^\]]*))?\]\]/g),
      ([, words, note]) => note ?? words!,
    ),
  ),
];

export const markedText = defineActivity<MarkedText>({
  type: 'marked-text',
  instruction: 'Toque nas palavras marcadas.',
  printed: true,
  problems: ({ text, notes }) => {
    const used = text.flatMap(notesIn);
    return [
      used.length === 0 && 'no word is marked: write [[word]]',
      ...used.map((name) => !(name in notes) && `there is no note "${name}"`),
      ...Object.keys(notes).map(
        (name) => !used.includes(name) && `no word opens the note "${name}"`,
      ),
    ];
  },
});
