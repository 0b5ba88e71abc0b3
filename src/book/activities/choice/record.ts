import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Closes } from '../closing.ts';
import type { Keeps } from '../keep.ts';

/** Questions with a few answers each; one try, then the reason. */
export interface Choice extends Common, Keeps, Closes {
  /** `list` (the default) shows all items at once, `steps` one after the other. */
  form?: 'list' | 'steps';
  /** The answers of all items that have none of their own. */
  options?: readonly string[];
  items: readonly ChoiceItem[];
  /** What comes in a new order each time. */
  shuffle?: 'items' | 'options' | 'both';
  /** "A) " before the options. */
  letters?: boolean;
  /** `false`: after a miss the right option is not marked. */
  showRight?: boolean;
  /** Steps: the least time that a reason stands before the next item comes; `false` waits for her. */
  pause?: number | false;
  /** The language of what is `spoken`. */
  voiceLang?: string;
  words?: Partial<ChoiceWords>;
}

export interface ChoiceItem {
  /** A `___` in it is filled with the right option once the item is answered. */
  text: string;
  /** Said when its button is touched, and shown nowhere. */
  spoken?: string;
  /** A smaller line below the text. */
  hint?: string;
  options?: readonly string[];
  /** Position of the right option, from 0. Without it none is wrong, and she may look at them all. */
  answer?: number;
  /** The reason: one for the item, or one for each option. */
  why?: string | readonly string[];
}

/** All know `{correct}`, `{answered}`, `{total}` and `{percent}`. An empty one is not shown. */
export interface ChoiceWords {
  /** Over an item; `{n}` is its number. */
  label: string;
  /** After an answer; `{why}` is the reason and `{answer}` the right option. */
  right: string;
  wrong: string;
  score: string;
  /** The headline of the end of the steps. */
  end: string;
}

export const optionsOf = (item: ChoiceItem, { options = [] }: Choice) => item.options ?? options;

export const choice = defineActivity<Choice>({
  type: 'choice',
  crown: true,
  problems: (record) => [
    tooFew('items', record.items, 1),
    ...doubled(record.items.map(({ text, hint = '', spoken = '' }) => text + hint + spoken)),
    ...record.items.flatMap((item) => {
      const options = optionsOf(item, record);
      const { text, answer, why, spoken } = item;
      return [
        tooFew(`options for "${text}"`, options),
        ...doubled(options),
        answer === undefined
          ? !Array.isArray(why) && `"${text}" needs an answer, or a reason an option`
          : !(answer in options) && `"${text}" has no option ${answer}: they count from 0`,
        Array.isArray(why) && why.length !== options.length && `"${text}" needs a reason an option`,
        spoken && !record.voiceLang && `"${text}" is spoken: in which voiceLang?`,
      ];
    }),
  ],
});

type Statement = readonly [statement: string, why: string];
type Statements =
  | { true: readonly Statement[]; false: readonly Statement[] }
  | { items: readonly (readonly [statement: string, isTrue: boolean, why: string])[] };

const trueOrFalse = ['✅ Verdadeiro', '❌ Falso'];

/**
 * Given `items`, a list in that order. Given `true` and `false`, a game that mixes them and asks one
 * at a time; their reasons get their opening words ("Verdade!", "Falso!") here.
 */
export function trueFalse(name: string, game: Omit<Choice, 'items' | 'options'> & Statements) {
  const keep = typeof game.keep === 'object' ? { values: [true, false], ...game.keep } : game.keep;
  if ('items' in game) {
    const items = game.items.map(([text, isTrue, why]) => ({ text, answer: isTrue ? 0 : 1, why }));
    return choice(name, { showRight: false, ...game, keep, options: trueOrFalse, items });
  }
  const { true: truths, false: lies, ...rest } = game;
  const items = (statements: readonly Statement[], answer: number, opening: string) =>
    statements.map(([text, why]) => ({ text, answer, why: why && `${opening} ${why}` }));
  return choice(name, {
    form: 'steps',
    shuffle: 'items',
    showRight: false,
    bands: [
      [70, '🏆', 'Você acertou {correct} de {total} afirmações.'],
      [0, '📚', 'Você acertou {correct} de {total} afirmações.'],
    ],
    ...rest,
    keep,
    words: {
      right: '✅ {why}',
      wrong: '❌ {why}',
      score: 'Pontuação: {correct}/{answered}',
      end: 'Fim do jogo!',
      ...rest.words,
    },
    options: trueOrFalse,
    items: [...items(truths, 0, 'Verdade!'), ...items(lies, 1, 'Falso!')],
  });
}
