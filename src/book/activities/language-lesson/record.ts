import type { LanguageMemoryConfig } from '../memory-pairs/record.ts';
import type { LanguageBuilderConfig } from '../sentence-lab/record.ts';

/** What a language lesson plays: sentences to rebuild, then pairs to remember. */
export interface LanguageLesson {
  type: 'language-lesson';
  name: string;
  builder?: LanguageBuilderConfig;
  memory?: LanguageMemoryConfig;
}

export const languageLesson = (
  name: string,
  games: Omit<LanguageLesson, 'type' | 'name'>,
): LanguageLesson => ({
  type: 'language-lesson',
  name,
  ...games,
});
