/** Rebuild the translation of a spoken sentence from its words, round by round. */
export interface LanguageBuilderConfig {
  title?: string;
  subtitle?: string;
  prompt?: string;
  /** Stands over the result after the last round. */
  summaryTitle?: string;
  /** Language in which the sentence is read aloud. */
  voiceLang?: string;
  rounds: readonly LanguageRound[];
}

export interface LanguageRound {
  source: string;
  /** The translation's words in the right order. */
  answer: readonly string[];
  distractors?: readonly string[];
  explain?: readonly LanguageExplainItem[];
}

export interface LanguageExplainItem {
  label?: string;
  title?: string;
  text?: string;
  examples?: readonly string[];
}
