/*
 * Runs answerStep over a table of situations and compares the whole list of answers, order
 * included, because the history guard carries them out one after another. Each row names only what
 * differs from a plain landing with no window open.
 */
import { expect, test } from 'vitest';
import { answerStep, type Answer, type HistoryEntry, type Step } from './rules.ts';

const root: HistoryEntry = { klvAppScreen: 'landing-root' };
const guard: HistoryEntry = { klvAppScreen: 'landing-guard' };
const shelf: HistoryEntry = { klvAppScreen: 'content', groupKey: 'pdv-1-serie' };

test.each<[string, Partial<Step>, Answer[]]>([
  ['back on the landing', { to: root }, ['askToLeave', 'guard']],
  ['back from a shelf', { to: guard, screen: 'shelf' }, ['closeShelf']],
  ['back from a shelf without a guard', { to: root, screen: 'shelf' }, ['closeShelf', 'guard']],
  ['forward to a shelf', { to: shelf }, ['reopenShelf']],
  ['back under a window', { to: root, windowOpen: true }, ['closeWindow', 'guard']],
  [
    'back under a window over a shelf',
    { to: guard, windowOpen: true, screen: 'shelf' },
    ['closeWindow', 'keepShelf'],
  ],
  ['back after the exit was confirmed', { to: root, exitConfirmed: true }, []],
  ['any step while no screen shows', { to: root, screen: null }, []],
])('%s', (_, step, answer) => {
  // The row is spread last, so its fields win: a bare root step keeps the landing, no window and
  // no confirmed exit.
  expect(
    answerStep({ to: null, windowOpen: false, screen: 'landing', exitConfirmed: false, ...step }),
  ).toEqual(answer);
});
