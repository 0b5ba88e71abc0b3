import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** Rebuild the translation of a spoken sentence from its words, round by round. */
export interface Lab {
  prompt?: string;
  /** Stands over the result after the last round. */
  summaryTitle?: string;
  /** Language in which the sentence is read aloud. */
  voiceLang?: string;
  /** Each new sentence is read aloud by itself; the first waits for her touch. */
  speaksByItself?: boolean;
  /** A word that she places is read aloud, in this language. */
  wordsLang?: string;
  /** A chip with a capital may stand for the same word without one. */
  anyCase?: boolean;
  /** The headline of the result, from the best share in percent to the worst. */
  bands?: readonly (readonly [from: number, text: string])[];
  words?: Partial<LabWords>;
  rounds: readonly LanguageRound[];
}

export interface LabWords {
  /** Before "1 de 8". */
  round: string;
  answer: string;
  /** Stands in the empty answer, in place of the dashed lines. */
  empty: string;
  verify: string;
  right: string;
  /** Under `right`. */
  praise: string;
  wrong: string;
  /** Before the translation, after a miss. */
  expected: string;
  explain: string;
  next: string;
  /** In place of `next` after the last sentence. */
  last: string;
  /** With {score} and {total}. */
  score: string;
}

export interface LanguageRound {
  source: string;
  /** The translation's words in the right order. */
  answer: readonly string[];
  /** As it is shown after a miss, where the chips carry no punctuation. */
  translation?: string;
  distractors?: readonly string[];
  explain?: readonly LanguageExplainItem[];
}

export interface LanguageExplainItem {
  label?: string;
  title?: string;
  text?: string;
  examples?: readonly string[];
}

export type SentenceLab = Common & Lab;

export const sentenceLab = defineActivity<SentenceLab>({
  type: 'sentence-lab',
  crown: true,
  problems: ({ rounds }) => [
    tooFew('sentences', rounds, 1),
    ...doubled(rounds.map(({ source }) => source)),
    ...rounds.map(({ source, answer }) => tooFew(`words for "${source}"`, answer, 1)),
  ],
});

/** The translation and the extra words become chips, one a word. */
export const round = (
  source: string,
  translation: string,
  extraWords: string,
  ...explain: LanguageExplainItem[]
): LanguageRound => ({
  source,
  answer: translation.split(' '),
  distractors: extraWords.split(' ').filter(Boolean),
  explain,
});
