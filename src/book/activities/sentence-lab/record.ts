import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Bands } from '../closing.ts';

/** Rebuild the translation of a sentence from its words. */
export interface Lab {
  /** Round by round, one try each (the default), or all in a list, each until it is right. */
  form?: 'steps' | 'list';
  prompt?: string;
  /** Stands over the result after the last round. */
  summaryTitle?: string;
  /** What the loudspeaker reads: the sentence (the default), its translation, or nothing. */
  speaks?: 'source' | 'answer' | false;
  /** The language in which it reads. */
  voiceLang?: string;
  /** Each new sentence is read aloud by itself. */
  speaksByItself?: boolean;
  /** A word that she places is read aloud, in this language. */
  wordsLang?: string;
  /** A chip with a capital may stand for the same word without one. */
  anyCase?: boolean;
  /** The explanation can be opened before the check too. */
  explainsFirst?: boolean;
  /** What is said otherwise from the second play on. */
  again?: Pick<Lab, 'prompt' | 'bands' | 'words'>;
  /** The headline of the result. */
  bands?: Bands;
  words?: Partial<LabWords>;
  rounds: readonly LanguageRound[];
}

export interface LabWords {
  /** Before "1 de 8". */
  round: string;
  /** On the loudspeaker, which otherwise shows its sign alone. */
  listen: string;
  answer: string;
  /** Stands in the empty answer. */
  empty: string;
  /** Over the words to choose from. */
  bank: string;
  clear: string;
  verify: string;
  /** Said when she checks an empty answer; without it the button waits for a word. */
  open: string;
  right: string;
  /** Under `right`, with {translation}. */
  praise: string;
  wrong: string;
  /** Before the translation, after a miss. */
  expected: string;
  /** In a list, after a miss. */
  retry: string;
  explain: string;
  next: string;
  /** In place of `next` after the last sentence. */
  last: string;
  /** With {score} and {total}. */
  score: string;
  /** The badge, with right sentences in a row or {correct} in all. */
  combo: string;
  /** With it the badge waits for the second, behind a star for each right one; said from the third on. */
  streak: string;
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
