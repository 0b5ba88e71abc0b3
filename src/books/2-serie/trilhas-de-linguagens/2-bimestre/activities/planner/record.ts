import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Choices that she makes and saves: one plan, which she finds again whole, or a diary of her days. */
export interface Planner extends Common {
  choices: Readonly<Record<string, Choices>>;
  /** Things to tick, which are saved with the choices under `checklist`. */
  ticks?: Ticks;
  /** Where the plan lies in the book's memory, or the diary on the device. */
  key: string;
  /** Each save is a new entry of a diary, and the last so many are shown. `{name}` stands for a choice. */
  diary?: { last: number; title: string; line: string };
  saved: string;
}

export interface Choices {
  label: string;
  options: readonly string[];
}

export interface Ticks {
  label: string;
  items: readonly string[];
  /** What is said from that many ticks on, the most first. */
  says: readonly (readonly [from: number, text: string])[];
}

export const planner = defineActivity<Planner>({
  type: 'planner',
  problems: ({ choices, ticks }) => [
    tooFew('choices', Object.keys(choices), 1),
    ...Object.values(choices).flatMap(({ options }) => doubled(options)),
    ...doubled(ticks?.items ?? []),
  ],
});
