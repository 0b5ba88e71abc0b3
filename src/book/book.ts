import type { Activity } from './activities/activity.ts';
import type { SmallQuiz } from './activities/quiz/record.ts';
import type { Look } from './look/look.ts';
import type { Phrases } from './mascot/rules.ts';
import type { BookOptions } from './options.ts';
import type { Openings, Quiz } from './quiz/bank.ts';
import type { Reading } from './reading/blocks.ts';
import { activitiesIn } from './walk.ts';

/** What can have a quiz: a topic, or a whole section. */
export interface QuizHolder {
  /** Begins the ids of everything in it; fixed once, stored on the pupils' devices. */
  id: string;
  title: string;
  quiz?: Quiz;
}

/** All that one topic holds. A topic is written in a file of its own. */
export interface Topic extends QuizHolder {
  reading: Reading;
  /** Further parts after the text, each a tab of its own where the book has tabs for parts. */
  parts?: readonly Part[];
  activities: readonly Activity[];
  /** Answered in the notebook. The hint opens when the pupil asks for it. */
  questions: readonly OpenQuestion[];
  /** Essays: closes each guidance, in place of the book's line. */
  reminder?: string;
  /** What Prof. Velmo knows about the subject and the text doesn't tell. */
  curiosities?: readonly string[];
  /** Keys of the book's `skills` that this topic works on. */
  skills?: readonly string[];
  /** Where this topic's tabs are called otherwise than the book's. */
  tabLabels?: BookOptions['shell']['tabLabels'];
}

export interface Part {
  title: string;
  reading: Reading;
}

export interface OpenQuestion {
  ask: string;
  hint: string;
  /** Where the text speaks of it: the `id` of a heading, or of the whole text, `t1-text`. */
  see?: string;
  /** Essays: what kind of answer is expected, the guidance's own title, and what follows its hint. */
  expects?: string;
  title?: string;
  guide?: Reading;
}

type Optional<Whole, Key extends keyof Whole> = Omit<Whole, Key> & Partial<Pick<Whole, Key>>;

export const topic = (content: Optional<Topic, 'activities' | 'questions'>): Topic => ({
  activities: [],
  questions: [],
  ...content,
});

/** A block of the page, with a place in the summary. A mock exam is one with a quiz and no topics. */
export interface Section extends QuizHolder {
  /** Said under the title and in the summary, in one line. */
  about: string;
  /** A heading in the summary, over this section and those that follow it. */
  group?: string;
  /** A word or two on its entry there: "Oralidade". */
  badge?: string;
  /** A closing word after the last topics: it has no number and no entry there. */
  unlisted?: boolean;
  /** Read before its topics. */
  reading?: Reading;
  /** What Prof. Velmo knows about all its topics. */
  curiosities?: readonly string[];
  topics: readonly Topic[];
  /** Games that belong to all its topics; they stand after them. */
  activities?: readonly Activity[];
}

/** A section of one topic, under the topic's name. */
export const chapter = (topic: Topic, about: string, group?: string): Section => ({
  id: topic.id,
  title: topic.title,
  about,
  group,
  topics: [topic],
});

export interface Skill {
  label: string;
  /** Where in the curriculum it belongs. */
  tag?: string;
  desc: string;
  objectives?: readonly string[];
}

export interface WrittenBook {
  /** A finished book lacks nothing: the build refuses it otherwise. */
  finished: boolean;
  /** A twin: the address of the book whose topics it takes, with their drawings and widgets. */
  topicsFrom?: string;
  options: BookOptions;
  look: Look;
  title: string;
  subtitle: string;
  grade: string;
  bimester: string;
  presentation: Reading;
  sections: readonly Section[];
  skills: Readonly<Record<string, Skill>>;
  /** What Prof. Velmo says, by the name of the list. */
  phrases: Phrases;
  /** Lists that are others in a section (by id; also `sumario` and `apresentacao`). */
  phrasesIn?: Readonly<Record<string, Phrases>>;
  /** Symbols that drift over the cover. */
  symbols: readonly string[];
  /** Sections, by id, behind which symbols of their own drift. */
  sectionSymbols?: Readonly<Record<string, readonly string[]>>;
  explanations: Openings;
  /** The section at whose end stands what the library adds to this book: the card of its exam. */
  guestIn?: string;
}

export interface Book extends WrittenBook {
  /** Its folder in `src/books/`, and its page under `/livros/` without ".html". */
  address: string;
}

export const book = (content: WrittenBook): WrittenBook => content;

export const topicsOf = ({ sections }: WrittenBook): Topic[] =>
  sections.flatMap(({ topics }) => topics);

/** A small quiz is an activity; here it is a quiz like all others. */
export const asQuiz = ({ name: id, title, ...quiz }: Activity & SmallQuiz): QuizHolder => ({
  id,
  title,
  quiz: { ...quiz, id },
});

/** The small quizzes of a text, or among activities. */
export const smallQuizzes = (piece: unknown): QuizHolder[] =>
  activitiesIn(piece)
    .filter((activity): activity is Activity & SmallQuiz => activity.type === 'quiz')
    .map(asQuiz);

/** Every topic and section that has a quiz, and every small one, in the order of the page. */
export const quizHolders = ({ sections }: WrittenBook): QuizHolder[] =>
  sections
    .flatMap((section) => [
      ...smallQuizzes([section.reading, section.activities]),
      ...section.topics.flatMap((topic) => [
        ...smallQuizzes([topic.reading, topic.parts, topic.activities]),
        topic,
      ]),
      section,
    ])
    .filter(({ quiz }) => quiz);

/** Where a book's drawings and widgets are looked for: its own folder first. */
export const foldersOf = ({ address, topicsFrom }: Book): string[] =>
  topicsFrom ? [address, topicsFrom] : [address];
