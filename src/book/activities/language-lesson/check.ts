/*
 * Looks through a lesson's texts and returns its problems as sentences, an empty list when there
 * are none. Rounds are checked one by one, memory terms across all pairs.
 */
import type { LanguageRound } from '../sentence-lab/record.ts';
import type { LanguageLesson } from './record.ts';

/**
 * NFD splits accents from their letters so that they can be dropped: "Olá" becomes "ola".
 */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** What would confuse a pupil in a lesson: words that fit twice, labels of words that aren't there. */
export function lessonProblems({ builder, memory }: LanguageLesson): string[] {
  // The set lets one pair hold the same text twice; only a term that returns in another pair is
  // reported.
  const terms = memory?.pairs.flatMap((pair) => [...new Set(pair)]) ?? [];
  const repeated = terms.filter((term, index) => terms.indexOf(term) !== index);
  return [
    ...(builder?.rounds.flatMap(roundProblems) ?? []),
    ...repeated.map((term) => `"${term}" stands in two memory pairs`),
  ];
}

function roundProblems({ source, answer, distractors = [], explain = [] }: LanguageRound) {
  const words = answer.map((word) => plain(word).replace(/[.,!?]/g, ''));
  // A point without a label passes, since every string includes the empty one.
  return [
    ...(/[.?!]$/.test(source) ? [] : ['has no final mark']),
    ...(/\?$/.test(source) && !source.includes('¿') ? ['has no opening ¿'] : []),
    ...[...answer, ...distractors]
      .filter((word) => /\s/.test(word) || !/^\p{L}/u.test(word))
      .map((word) => `"${word}" is not one word`),
    ...distractors
      .filter((word) => words.includes(plain(word)))
      .map((word) => `the extra word "${word}" is part of the answer`),
    ...explain
      .filter(({ label = '' }) => !plain(source).includes(plain(label)))
      .map(({ label }) => `explains "${label}", which it doesn't say`),
  ].map((what) => `"${source}" ${what}`);
}
