/** Find the two cards that belong together. */
export interface LanguageMemoryConfig {
  title?: string;
  subtitle?: string;
  /** A term and its translation. */
  pairs: readonly (readonly [string, string])[];
}
