// Goes through everything that a book, or a piece of one, holds.
import { isActivity, type Activity } from './activities/activity.ts';

/** The value and all that lies in it. */
export const within = (value: unknown): unknown[] =>
  value && typeof value === 'object' ? [value, ...Object.values(value).flatMap(within)] : [value];

/** Also those that stand inside a reading text. */
export const activitiesIn = (piece: unknown): Activity[] => within(piece).filter(isActivity);

/** Fields that hold names and settings, not words for a reader. */
const settings = new Set(
  'address topicsFrom guestIn look symbols sectionSymbols id type name key file src poster kind form flag check tone next voiceLang wordsLang shuffle speaks keep'.split(
    ' ',
  ),
);

/** Every text that a pupil can read in a piece of a book, except in the fields and blocks named. */
export function textsIn(piece: unknown, except: readonly string[] = []): string[] {
  if (typeof piece === 'string') return [piece];
  if (!piece || typeof piece !== 'object') return [];
  const { type, words, panels } = piece as { type?: string; words?: object; panels?: object };
  if (type && except.includes(type)) return [];
  // In these two the names of the fields are texts as well.
  if (type === 'vocabulary' || type === 'accordion')
    return Object.entries((words ?? panels)!).flat(2);
  return Object.entries(piece)
    .filter(([field]) => !settings.has(field) && !except.includes(field))
    .flatMap(([, inner]) => textsIn(inner, except));
}
