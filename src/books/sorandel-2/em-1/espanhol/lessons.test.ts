/*
 * Runs the same checks over the Spanish lessons of both bimesters. Each lesson first goes through
 * `lessonProblems`; then come the rules that need the whole set, such as sentences that differ
 * across lessons, the total of explanations and the length of the answers. The order matters,
 * because the later steps rely on what the first one has established.
 */
import { expect, test } from 'vitest';
import { lessonProblems } from './lesson-check.ts';
import type { LanguageBookConfig } from '#book/activities/language-games.ts';
import * as first from './1-bimestre/lessons.ts';
import * as second from './2-bimestre/lessons.ts';

// One run for each row; the numbers are exact totals and inclusive limits, so adding an
// explanation or a longer sentence means changing its row too. In the second row 50 explanations
// for 50 sentences leave exactly one each, as none may go without. The 53 of the first row leave
// three to spare.
test.each([
  { bimester: '1st', lessons: first, shortest: 3, longest: 7, explanations: 53 },
  { bimester: '2nd', lessons: second, shortest: 4, longest: 9, explanations: 50 },
])('the Spanish lessons of the $bimester bimester are well written', (expected) => {
  // Takes every export of the lessons module as a lesson, so a helper exported from there would be
  // checked as one. `satisfies` checks the type without changing the inferred one.
  const sections = Object.values(expected.lessons) satisfies LanguageBookConfig['sections'];
  // Comparing with an empty list, instead of testing the length, makes a failure print the
  // messages themselves.
  expect(sections.flatMap(lessonProblems)).toEqual([]);
  // Each export must have the same name as its `sectionId`. A module's namespace lists its exports
  // alphabetically, and the values follow the same order, so the order in which the lessons are
  // written doesn't matter.
  expect(sections.map(({ sectionId }) => sectionId)).toEqual(Object.keys(expected.lessons));

  // The `!` holds because a lesson without a builder has already failed above, with 0 sentences
  // instead of 5.
  const rounds = sections.flatMap(({ builder }) => builder!.rounds);
  // The set drops repeated sources, so one sentence used in two lessons makes 49 out of 50. With
  // five sentences to a lesson, 50 means ten lessons.
  expect(new Set(rounds.map(({ source }) => source)).size).toBe(50);
  // `flatMap` would count a missing `explain` as one entry, `undefined`. The check above has
  // already ruled that out, so this is the true number of explanations.
  expect(rounds.flatMap(({ explain }) => explain)).toHaveLength(expected.explanations);
  // Length is counted in pieces of the answer, which are the words the pupil puts in order, and
  // not in characters.
  for (const { answer } of rounds) {
    // The second argument of `expect` is a message: it shows the joined sentence on failure, where
    // a bare number wouldn't tell which one is too short or too long.
    expect(answer.length, answer.join(' ')).toBeGreaterThanOrEqual(expected.shortest);
    expect(answer.length, answer.join(' ')).toBeLessThanOrEqual(expected.longest);
  }
});
