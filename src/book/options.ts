// What one book does differently from another. Its `options.ts` says where it leaves the defaults;
// the options are printed into its page, where the scripts read them.
import type { EffectOptions } from './effects/options.ts';
import type { MascotOptions } from './mascot/options.ts';
import type { QuizOptions } from './quiz/options.ts';
import type { SearchWords } from './search/options.ts';
import type { StudyOptions } from './study/options.ts';
import type { TranslatorOptions } from './translator/options.ts';

export interface BookOptions {
  shell: ShellOptions;
  effects: EffectOptions;
  quiz: QuizOptions;
  mascot: MascotOptions;
  extras?: Extras;
}

/** What a book can add to itself. */
export interface Extras {
  /** Shows one topic at a time, with a bar of numbers. `below`: cover and summary stay above it. */
  pager?: boolean | 'below';
  /** A switch on the cover that sends Prof. Velmo away, and the entry that keeps it. */
  mascotSwitch?: string;
  /** The reader marks a topic as studied. */
  studyMarks?: boolean | StudyOptions;
  /** What the cover's web search says, where a book says more about it. */
  search?: SearchWords;
  /** `KLVLanguageGames`, for a script that brings its own lessons. */
  languageGames?: boolean;
  /**
   * The language of its [[spoken words]], and how fast all that the page says is spoken. `recorded`:
   * recorded voices come first, where the school has set up a service with them.
   */
  spokenWords?: { lang: string; rate: number; recorded?: boolean };
  /** A small translator, opened from the running head. */
  translator?: TranslatorOptions;
}

export interface ShellOptions {
  cover: 'cover' | 'capa';
  /** A curtain opens before it. */
  curtain?: boolean;
  /** The presentation is a section of its own; otherwise it opens the summary. */
  presentation: boolean;
  /** The tabs of a block: one a topic, or the text, the activities and the quiz of its one topic. */
  tabs: 'topics' | 'parts';
  /** Where the tabs of a topic's parts are called otherwise. */
  tabLabels?: { text?: string; activities?: string; quiz?: string };
  /** A finger's swipe opens the next tab, and dots show which one is open. */
  swipe?: boolean;
  /** The entry under which a topic's open tab is kept, also where the place is not: `tab-{topic}`. */
  tabEntry?: string;
  /** A button that floats far down the page and leads to the book's top, or to the topic's tabs. */
  wayBack?: 'top' | 'tabs';
  theme: ThemeOptions;
  /**
   * How the section to return to is found: the one that shows most of itself, or the one nearest to
   * the middle. `forget` always opens at the top; `none` keeps no memory of the visit at all.
   */
  place: 'largest-share' | 'nearest-centre' | 'forget' | 'none';
  /** A row of dots in the summary: what the reader has read. */
  readingDots?: DotOptions;
  /** A row of dots there that saved quizzes gild: what each shows. */
  savedDots?: readonly string[];
  /** Open questions as numbered essays. `title` heads the guidance, with `{n}` and `{title}`. */
  essays?: { title: string; digits?: number; reminder?: string };
  /** What opens for a skill that the book doesn't describe: nothing, or this text. */
  unknownSkill?: string;
}

export interface DotOptions {
  /** Parts of the book, by their ids, and what their dots show: `{ cover: '📖', ...numbered('c', 10) }`. */
  dots: Readonly<Record<string, string>>;
  /**
   * She ticks them by hand; or each part that she reaches ticks its own, and a touch leads there.
   * `button`: by hand, and each section has a button too.
   */
  by?: 'hand' | 'button' | 'reading';
  /** The entry that keeps them, and whether as a list of ids, or of the numbers on the dots. */
  entry?: string;
  list?: 'ids' | 'numbers';
}

export interface ThemeOptions {
  /** The element that carries `data-theme`. */
  on: 'root' | 'body';
  /** What the plain theme is called. */
  plain: 'light' | 'default';
  /** The device's key for the choice; without one it is kept in the book's own memory. */
  key?: string;
  /** One button that goes through the themes, and not one for each. */
  cycles?: boolean;
}
