/*
 * Feeds made-up reports through progressOf and then crownLabel, as the summary does, and compares
 * the finished label.
 */
import { expect, test } from 'vitest';
import { crownLabel, progressOf } from './progress.ts';

const quiz = (...verdicts: (boolean | null)[]) => ({ klvAnswers: JSON.stringify(verdicts) });
const game = (score: string, total: string) => ({
  klvActivityComplete: '1',
  klvActivityScore: score,
  klvActivityTotal: total,
});

// Four of five and one of one add up to 5/6. Two finished games worth 0 points count as parts
// instead: 2/2.
test.each([
  [[], ''],
  [[quiz(true, false)], '1/2'],
  [[quiz(false, false)], '0/2'],
  [[quiz(true, false, null)], ''],
  [[quiz(true), {}], ''],
  [[quiz(true, true, true, true, false), game('1', '1')], '5/6'],
  [[quiz(true), game('-3', 'muitos')], '1/1'],
  [[game('0', '0'), game('0', '0')], '2/2'],
])('a topic is crowned when all in it is done, however well: %j', (reports, label) => {
  expect(crownLabel(reports.map(progressOf))).toBe(label);
});
