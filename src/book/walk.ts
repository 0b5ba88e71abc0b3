// Goes through everything that a book, or a piece of one, holds.
import { isActivity, type Activity } from './activities/activity.ts';

/** The value and all that lies in it, each with the name of its field. */
export function* within(value: unknown, field = ''): Generator<[value: unknown, field: string]> {
  yield [value, field];
  if (!value || typeof value !== 'object') return;
  for (const [name, inner] of Object.entries(value))
    yield* within(inner, Array.isArray(value) ? field : name);
}

/** Also those that stand inside a reading text. */
export const activitiesIn = (piece: unknown): Activity[] =>
  Array.from(within(piece), ([value]) => value).filter(isActivity);
