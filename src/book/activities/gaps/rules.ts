import { foldText } from '../../../school/wording.ts';
import { answersOf, type Gap } from './record.ts';

/** A phone's keyboard adds capitals and spaces by itself; accents are the pupil's. */
const asTyped = (text: string) => text.normalize('NFC').trim().replace(/\s+/g, ' ').toLowerCase();

/** "1.234,5" is a number here, and so is "1234.5"; a point before three digits only groups them. */
function numberFrom(text: string): number {
  const typed = text.replace(/\s/g, '');
  const plain =
    typed.includes(',') || /^-?\d{1,3}(\.\d{3})+$/.test(typed)
      ? typed.replaceAll('.', '').replace(',', '.')
      : typed;
  return /^-?\d+(\.\d+)?$/.test(plain) ? Number(plain) : NaN;
}

export const isNumber = (text: string): boolean => !Number.isNaN(numberFrom(text));

const holds = (text: string, words: string) =>
  ` ${text.replace(/[^\p{L}\p{N}-]+/gu, ' ')} `.includes(` ${words} `);

/** Whether a word belongs into the gap at that place. */
export function fits(
  gap: Gap,
  place: number,
  word: string,
  { typed = false, within = false, accents = true } = {},
): boolean {
  const { answer, also = [], tolerance = 0 } = gap;
  if (typeof answer === 'number')
    // What a decimal leaves behind the comma is no mistake of hers.
    return Math.abs(numberFrom(word) - answer) <= tolerance + 1e-9;
  const right = answersOf(gap)[place]!;
  if (!typed) return word === right;
  const read = (text: string) => (accents ? asTyped(text) : foldText(asTyped(text)));
  return [right, ...also].some(
    (one) => read(one) === read(word) || (within && holds(read(word), read(one))),
  );
}
