// The pieces a reading text is made of. A plain string is a paragraph.
// Inside any text, *one star* is italics (titles of works, foreign words) and **two stars** are
// bold (the terms a pupil should keep). [[hola|olá]] is spoken when touched, in a book with
// `spokenWords`. Everything else is printed as it is written.

import type { Activity } from '../activities/activity.ts';
import type { MediaKind } from '../media/block.ts';

export type Reading = readonly Block[];
export type Block =
  | string
  | Activity
  | ReturnType<
      | typeof heading
      | typeof list
      | typeof steps
      | typeof quote
      | typeof verse
      | typeof source
      | typeof figure
      | typeof callout
      | typeof vocabulary
      | typeof glossary
      | typeof cards
      | typeof savedResults
      | typeof table
      | typeof accordion
      | typeof media
      | typeof notWritten
    >;

/** A heading inside the topic. By its `id` an open question can lead back there. */
export const heading = (text: string, id?: string) => ({ type: 'heading', text, id }) as const;

/** A list with dots. */
export const list = (...items: string[]) => ({ type: 'list', items }) as const;

/** A list with numbers, for things that have an order. */
export const steps = (...items: string[]) => ({ type: 'steps', items }) as const;

/** Somebody's words. Only quote what you are certain of. */
export const quote = (text: string, source: string) => ({ type: 'quote', text, source }) as const;

/** A poem or a song: one string a line, and an empty one between stanzas. */
export const verse = (...lines: string[]) => ({ type: 'verse', lines }) as const;

/** Where the text above comes from, in small type: "Carta escrita para este livro." */
export const source = (text: string) => ({ type: 'source', text }) as const;

/** A drawing from the book's `figures/` folder. `alt` tells what it shows to who can't see it. */
export const figure = (file: string, texts: { alt: string; caption?: string }) =>
  ({ type: 'figure', file, ...texts }) as const;

/** A box beside the text: an example from Acre, a thing to try, a warning. */
export const callout = (title: string, ...text: string[]) =>
  ({ type: 'callout', title, text }) as const;

/** Hard words and what they mean. */
export const vocabulary = (words: Readonly<Record<string, string>>) =>
  ({ type: 'vocabulary', words }) as const;

/** Foreign words, each spoken when touched, and what they mean. */
export const glossary = (words: Readonly<Record<string, string>>) =>
  ({ ...vocabulary(words), spoken: true }) as const;

export interface Card {
  icon?: string;
  title: string;
  /** A short line under the title. */
  label?: string;
  text?: string;
  /** The whole card speaks its title when touched, and shows this help. */
  spoken?: string;
}

/** Short things side by side. */
export const cards = (...items: Card[]) => ({ type: 'cards', items }) as const;

/** For a review: what she has saved of the book's first quizzes, one for each mark. */
export const savedResults = (form: 'panel' | 'dots', marks: readonly string[]) =>
  ({ type: 'saved-results', form, marks }) as const;

/** A small table: the column titles, then the rows. More than three columns scroll on a phone. */
export const table = (columns: readonly string[], ...rows: (readonly string[])[]) =>
  ({ type: 'table', columns, rows }) as const;

/** Panels that open one by one: a title and the text behind it. */
export const accordion = (panels: Readonly<Record<string, readonly string[]>>) =>
  ({ type: 'accordion', panels }) as const;

export interface MediaBlock {
  kind: MediaKind;
  /** May begin with `{search}` or `{videos}`, the addresses of the school's web searches. */
  src: string;
  title: string;
  caption?: string;
  credit?: string;
  /** What a picture shows, when its title doesn't say it. */
  alt?: string;
  /** The picture that stands for a film until it plays. */
  poster?: string;
  /** Where it comes from, in a word or two. */
  source?: string;
  /** What its button says. */
  open?: string;
}

/** A sound, a film, an embedded page, or a card that leads to an address outside. */
export const media = (content: MediaBlock) => ({ type: 'media', ...content }) as const;

const webSearch = (what: string, address: string) => (title: string, query: string) =>
  media({
    kind: 'external',
    title,
    caption: `Busca de ${what}, para quando houver internet.`,
    source: what[0]!.toUpperCase() + what.slice(1),
    src: address + encodeURIComponent(query),
  });

/** A card that opens a search for pictures of something that a drawing of ours can't stand for. */
export const pictures = webSearch('imagens', '{search}/search?tbm=isch&safe=active&q=');

/** The same for films. */
export const films = webSearch('vídeos', '{videos}/results?search_query=');

/** Stands where a text is still missing. A finished book can't hold one. */
export const notWritten = (about: string) => ({ type: 'not-written', about }) as const;
