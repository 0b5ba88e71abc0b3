// Every kind of activity is a typed record; its folder holds the rules, the markup and the script.
import type { ChoiceRound } from './choice-round/record.ts';
import type { LanguageLesson } from './language-lesson/record.ts';
import type { SortZones } from './sort-zones/record.ts';

export type Activity = ChoiceRound | LanguageLesson | SortZones;

export { trueFalse } from './choice-round/record.ts';
export { languageLesson } from './language-lesson/record.ts';
export { sortZones } from './sort-zones/record.ts';
