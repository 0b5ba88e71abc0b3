import type { Gap } from './record.ts';

/** A phone's keyboard adds capitals and spaces by itself; accents are the pupil's. */
const asTyped = (text: string) => text.normalize('NFC').trim().replace(/\s+/g, ' ').toLowerCase();

export const fits = ({ answer, also = [] }: Gap, word: string, typed: boolean): boolean =>
  typed ? [answer, ...also].some((right) => asTyped(right) === asTyped(word)) : word === answer;
