/*
 * Checks the written content of a language lesson and returns its problems as readable sentences,
 * so an empty list means that nothing was found. `lessonProblems` counts the sentences and memory
 * pairs, sends each sentence through `roundProblems`, and looks for terms that stand on more than
 * one card. The small text helpers above them compare words without accents, find repeats and
 * count marks. Nothing is thrown or changed, and one faulty sentence can yield several messages at
 * once.
 */
import type { LanguageRound } from '#book/activities/sentence-lab/record.ts';
import type { Games } from '#book/activities/language-games.ts';

/**
 * NFD splits an accented letter into its base and a combining mark, and the replace then drops the
 * marks: “¿Qué” becomes “¿que”. The tilde of ñ goes the same way, so “año” and “ano” compare as
 * equal. Punctuation stays.
 */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/**
 * `indexOf` gives the first position of a word, so every later copy is kept: a word that stands
 * three times is returned twice. The comparison is exact, so “Casa” and “casa” count as different.
 */
const repeated = (words: readonly string[]) =>
  words.filter((word, index) => words.indexOf(word) !== index);

/**
 * Splitting gives one piece more than there are marks: “¿Sí? ¿No?” split at “?” gives three
 * pieces, hence 2. The mark is taken literally, not as a pattern, so “?” needs no escaping.
 */
const count = (text: string, mark: string) => text.split(mark).length - 1;

/** What would confuse a pupil in a lesson: words that fit twice, labels of words that aren't there. */
export function lessonProblems({ builder, memory }: Games): string[] {
  // A lesson without a builder or memory game doesn't crash the check. It counts as empty and is
  // reported as having 0 sentences or 0 pairs.
  const rounds = builder?.rounds ?? [];
  const pairs = memory?.pairs ?? [];
  // `flat` puts both sides of all pairs into one list, so a term is caught whether it returns in
  // another pair or stands on both sides of its own. A pair spelled alike in the two languages is
  // therefore reported too, since the pupil would see two identical cards.
  return [
    ...(rounds.length === 5 ? [] : [`${rounds.length} sentences, not 5`]),
    ...(pairs.length === 6 ? [] : [`${pairs.length} memory pairs, not 6`]),
    ...rounds.flatMap(roundProblems),
    ...repeated(pairs.flat()).map((term) => `"${term}" stands on two memory cards`),
  ];
}

/**
 * Left-out `distractors` and `explain` become empty lists, which are then reported as 0 extra
 * words and as not explained. All checks run for each sentence; none stops at the first problem.
 */
function roundProblems({ source, answer, distractors = [], explain = [] }: LanguageRound) {
  // Only for comparing with the extra words: “Casa.” becomes “casa”, so an extra “casa” is
  // recognised as part of the answer. Accents are kept, so “esta” and “está” remain different
  // words.
  const words = answer.map((word) => word.toLowerCase().replace(/[.,!?]/g, ''));
  // The pieces of the answer joined as the pupil would read them. Its first character is tested
  // for a capital and its last is compared with the last of the source, so the final mark has to
  // be attached to the last word.
  const translation = answer.join(' ');
  // Each entry pairs a condition that is true when something is wrong with the message for it. The
  // messages are built either way and filtered afterwards. A word may have inner hyphens and one
  // closing mark: “guarda-chuva.” passes, while “bom dia” and anything with a digit fail. An
  // explanation needs exactly one full stop, at its very end, so an abbreviation such as “Sr.”
  // inside it counts as a second sentence. Labels are looked up in the source through `plain`, so
  // accents and capitals may differ.
  const faults: [boolean, string][] = [
    [!/[.?]$/.test(source), 'has no final mark'],
    [source.slice(-1) !== translation.slice(-1), 'ends with another mark than its translation'],
    [count(source, '?') !== count(source, '¿'), 'has no opening ¿'],
    [count(source, '!') !== count(source, '¡'), 'has no opening ¡'],
    [!/^\p{Lu}/u.test(translation), 'has a translation without a capital'],
    [distractors.length !== 3, `has ${distractors.length} extra words, not 3`],
    [explain.length === 0, 'is not explained'],
    ...[...answer, ...distractors].map((word): [boolean, string] => [
      !/^\p{L}[\p{L}-]*[.,!?]?$/u.test(word),
      `"${word}" is not one word`,
    ]),
    ...distractors.map((word): [boolean, string] => [
      words.includes(word) || word !== word.toLowerCase(),
      `the extra word "${word}" is part of the answer or not in small letters`,
    ]),
    ...explain.flatMap(({ label = '', text = '', examples = [] }): [boolean, string][] => [
      [!plain(source).includes(plain(label)), `explains "${label}", which it doesn't say`],
      [!/^[^.]+\.$/.test(text), `explains "${label}" in more or less than one sentence`],
      [examples.length !== 2, `explains "${label}" with ${examples.length} examples, not 2`],
    ]),
  ];
  // The source goes in front so that a message can be traced to its sentence. “Hola” with the
  // translation “Olá.” gives at least two: it has no final mark, and it ends with another mark
  // than its translation, because “a” is compared with “.”.
  return faults.filter(([wrong]) => wrong).map(([, what]) => `"${source}" ${what}`);
}
