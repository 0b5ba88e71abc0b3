/*
 * Checks `readingOf` against small floors written as text, with the sentences expected in the
 * order in which they are said. Some cases lie right at a limit: 17.9 apart is near, and 18 is
 * already in the middle.
 */
import { expect, test } from 'vitest';
import { readingOf, type Placed } from './rules.ts';

/** "A 50 50, P 20 50": an actor and a spectator. */
const floor = (text: string) =>
  text.split(', ').map((token): Placed => {
    const [letter, x, y] = token.split(' ');
    const kind = ({ A: 'ator', P: 'publico', O: 'objeto' } as const)[letter as 'A'];
    return { kind, x: Number(x), y: Number(y) };
  });

// Spectators at 20 and 80 around an actor at 50 span half a turn, 3.14, which is more than 2.2;
// but there are only two, so neither `around` nor `oneSide` is said.
test.for([
  ['A 50 50, P 67.9 50', 'near noThings'],
  ['A 50 50, P 68 50, O 10 10', 'middle things'],
  ['A 50 50, P 50 90', 'far noThings'],
  // The closest two count, whoever they are.
  ['A 90 90, A 30 10, P 30 20', 'near noThings'],
  ['A 50 50, P 20 45, P 20 50, P 20 55', 'middle oneSide noThings'],
  ['A 50 50, P 20 50, P 70 20, P 70 80', 'middle around noThings'],
  ['A 50 50, P 20 50, P 20 60', 'middle oneSide noThings'],
  ['A 50 50, P 20 50, P 80 50', 'middle noThings'],
  // Seen from who was placed first.
  ['A 5 50, A 50 50, P 20 50, P 70 20, P 70 80', 'near oneSide noThings'],
])('%s: %s', ([tokens, sentences]) => {
  expect(readingOf(floor(tokens!))?.sentences.join(' ')).toBe(sentences);
});

test('without an actor or an audience there is nothing to read', () => {
  expect(readingOf(floor('A 50 50, O 20 20'))).toBeUndefined();
  expect(readingOf(floor('P 50 50'))).toBeUndefined();
});
