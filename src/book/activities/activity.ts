// An activity type is one folder, here or in a book's own `activities/`:
//   record.ts   what a writer gives, and what can be wrong with it
//   View.astro  what is printed          play.ts    what happens on the page
//   style.css   printed once a book      sample.ts  examples for the gallery, and how a test solves one

/** What any activity can be given. */
export interface Common {
  title: string;
  instruction?: string;
  /** Whether its topic's crown waits for it and adds its points. Each type has its default. */
  crown?: boolean;
  /** What Prof. Velmo says, where a phrase of the book won't do. `false`: nothing. */
  mascot?: false | MascotLines;
  /** What a window says when it is finished without a miss. */
  won?: { dialog: string };
}

/** All know `{correct}` and `{total}`. */
export interface MascotLines {
  right?: string;
  wrong?: string;
  /** When it is finished without a miss; of several lines the first whose percentage of right tries she has. */
  done?: string | readonly (readonly [from: number, text: string])[];
}

export interface Activity extends Common {
  type: string;
  /** Ends its id on the page, and names what it keeps in the book's memory. */
  name: string;
  printed?: boolean;
  /** What is wrong with it, for its writer. Stays in the build: the page gets only data. */
  problems(): string[];
}

interface Definition<Written> {
  /** The name of its folder. */
  type: string;
  crown?: boolean;
  keep?: boolean;
  /** For a game that doesn't show how it is played, when its writer gives none. */
  instruction?: string;
  /** Its view prints all that it holds, so its script gets no record. */
  printed?: boolean;
  problems?: (record: Written) => (string | false | undefined)[];
}

/** Makes the function that writers call: `match('t1', { title, pairs })`. */
/* @__NO_SIDE_EFFECTS__ */
export function defineActivity<Written extends Common>({
  type,
  crown = false,
  keep,
  instruction,
  printed,
  problems = () => [],
}: Definition<Written>) {
  return (name: string, record: Written): Written & Activity => ({
    crown,
    keep,
    instruction,
    ...record,
    type,
    name,
    printed,
    problems() {
      try {
        return problems(record).filter((problem) => typeof problem === 'string');
      } catch {
        return [`a field is missing or misspelt among ${Object.keys(record).join(', ')}`];
      }
    },
  });
}

export const isActivity = (value: unknown): value is Activity =>
  typeof (value as Partial<Activity> | null)?.problems === 'function';

export const activityId = ({ type, name }: Activity): string => `${type}-${name}`;

/** For a type's `problems`. */
export const tooFew = (what: string, list: readonly unknown[], least = 2) =>
  list.length < least && `${list.length} ${what}: at least ${least} are needed`;

export const doubled = (texts: readonly string[]): string[] =>
  texts.filter((text, at) => texts.indexOf(text) !== at).map((text) => `"${text}" stands twice`);
