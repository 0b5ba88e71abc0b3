// The two things that nearly every topic of this book has.
import { choice, reveal } from '#book/write.ts';

type Row = readonly [title: string, label: string, ...paragraphs: string[]];

/** Rows that open one at a time. */
export const panel = (name: string, title: string, rows: readonly Row[], instruction?: string) =>
  reveal(name, {
    title,
    instruction,
    single: true,
    items: rows.map(([heading, label, ...text]) => ({ title: heading, label, text })),
  });

/** All cards at once, one try each. Who misses none is congratulated. */
export const guessing = (
  name: string,
  congratulation: string,
  game: Parameters<typeof choice>[1],
) => choice(`jogo-${name}`, { crown: false, won: { dialog: congratulation }, ...game });
