import type { Activity } from './activities/records.ts';
import type { BookOptions } from './options.ts';
import type { Openings, Quiz } from './quiz/bank.ts';
import type { Reading } from './reading/blocks.ts';

/** All that one topic holds. A topic is written in a file of its own. */
export interface Topic {
  /** Begins the ids of everything in the topic; fixed once, stored on the pupils' devices. */
  id: string;
  title: string;
  reading: Reading;
  activities: readonly Activity[];
  /** Answered in the notebook. The hint opens when the pupil asks for it. */
  questions: readonly OpenQuestion[];
  quiz?: Quiz;
  /** What Prof. Velmo knows about the subject and the text doesn't tell. */
  curiosities?: readonly string[];
}

export interface OpenQuestion {
  ask: string;
  hint: string;
}

export const topic = (content: Topic): Topic => content;

/** A block of the page, with a place in the summary. */
export interface Section {
  id: string;
  title: string;
  /** Said under the title and in the summary, in one line. */
  about: string;
  topics: readonly Topic[];
}

export interface Skill {
  label: string;
  /** Where in the curriculum it belongs. */
  tag?: string;
  desc: string;
}

export interface Book {
  /** The page's address under `/livros/`, without ".html". */
  address: string;
  /** A finished book lacks nothing: the build refuses it otherwise. */
  finished: boolean;
  options: BookOptions;
  title: string;
  subtitle: string;
  grade: string;
  bimester: string;
  presentation: Reading;
  sections: readonly Section[];
  skills: Readonly<Record<string, Skill>>;
  phrases: Readonly<Record<string, readonly string[]>>;
  /** Symbols that drift over the cover. */
  symbols: readonly string[];
  /** Sections, by id, behind which symbols of their own drift. */
  sectionSymbols?: Readonly<Record<string, readonly string[]>>;
  explanations: Openings;
}

export const book = (content: Book): Book => content;
