// A book's face. Type, paper, right and wrong are the library's; cloth and accent tell the subject.

/** One step of each frieze: a line drawn in a square of 24. */
const ornaments = {
  diamond: 'M0 12h5l7-7 7 7h5M5 12l7 7 7-7M12 11v2',
  vine: 'M0 12q6-8 12 0t12 0M6 8q0-6 6-6 0 5-6 6M18 16q0 6 6 6 0-5-6-6',
  waves: 'M0 8q6-7 12 0t12 0M0 16q6-7 12 0t12 0',
  stars: 'M12 3q1 8 9 9-8 1-9 9-1-8-9-9 8-1 9-9',
  meander: 'M0 19h4V5h16v9h-6v-4H9v9h15',
  sun: 'M8 12a4 4 0 1 0 8 0 4 4 0 1 0-8 0M12 2v3M12 19v3M2 12h3M19 12h3M5 5l2 2M17 17l2 2M5 19l2-2M17 7l2-2',
};

export type Ornament = keyof typeof ornaments;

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

export function lookOf(subject: keyof typeof subjects, ornament: Ornament): Look {
  if (!(subject in subjects) || !(ornament in ornaments))
    throw new Error(
      `lookOf('${subject}', '${ornament}'): the subjects are ${Object.keys(subjects).join(', ')}; the ornaments ${Object.keys(ornaments).join(', ')}`,
    );
  return { ...subjects[subject], ornament };
}

/** What the page's styles paint the book with. */
export function lookStyle({ cloth, accent, ornament }: Look): string {
  const step = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${ornaments[ornament]}" fill="none" stroke="#c9952f" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
  const frieze = `url("data:image/svg+xml,${encodeURIComponent(step)}") center / 1.5rem repeat-x`;
  return `:root{--cloth:${cloth};--accent-light:${accent.light};--accent-dark:${accent.dark};--frieze:${frieze}}`;
}
