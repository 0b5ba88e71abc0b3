// A book's face. Type, paper, right and wrong are the library's; cloth and accent tell the subject.

export type Ornament = 'diamond' | 'vine' | 'waves' | 'stars' | 'meander' | 'sun';

export interface Look {
  /** The binding: the cover, the numerals and the initials. Gold is written on it. */
  cloth: string;
  /** Headings and marks, on the light papers and on the dark one. */
  accent: { light: string; dark: string };
  ornament: Ornament;
}

export const subjects = {
  arts: { cloth: '#6e1b24', accent: { light: '#8f2430', dark: '#f0aaa4' } },
  portuguese: { cloth: '#1c3560', accent: { light: '#22477f', dark: '#a5c4f0' } },
  languages: { cloth: '#47245f', accent: { light: '#622f85', dark: '#d3b0ee' } },
  humanities: { cloth: '#1d4630', accent: { light: '#1f5738', dark: '#a4d6ae' } },
  spanish: { cloth: '#753410', accent: { light: '#833a0b', dark: '#f5b87a' } },
  english: { cloth: '#12464f', accent: { light: '#0f5560', dark: '#8fd5dc' } },
} satisfies Record<string, Omit<Look, 'ornament'>>;

export const lookOf = (subject: keyof typeof subjects, ornament: Ornament): Look => ({
  ...subjects[subject],
  ornament,
});

/** What the page's styles paint the book with. */
export const lookStyle = ({ cloth, accent }: Look): string =>
  `:root{--cloth:${cloth};--accent-light:${accent.light};--accent-dark:${accent.dark}}`;
