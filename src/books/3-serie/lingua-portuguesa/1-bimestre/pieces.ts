import { accordion, picker, type Reading } from '#book/write.ts';

interface Lenses {
  title: string;
  instruction?: string;
  texts: readonly {
    title: string;
    text: Reading;
    /** What each lens shows in this text, by the lens's name. */
    notes: Readonly<Record<string, string>>;
  }[];
}

/** Choose a text, then open the lenses to read it through. */
export const lenses = (name: string, { texts, ...card }: Lenses) =>
  picker(name, {
    ...card,
    items: texts.map(({ title, text, notes }) => ({
      title,
      text: [
        ...text,
        accordion(Object.fromEntries(Object.entries(notes).map(([lens, note]) => [lens, [note]]))),
      ],
    })),
  });
