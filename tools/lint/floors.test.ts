import { resolve } from 'node:path';
import { expect, test } from 'vitest';
import { chain, floorProblem } from './floors.ts';

test.each([
  ['book/quiz/a.ts', 'results/b.ts', undefined],
  ['book/quiz/a.ts', 'book/b.ts', undefined],
  ['pages/a.astro', 'chat/b.ts', undefined],
  ['people/a.ts', 'frame/b.ts', 'frame/ lies above people/'],
  ['book/a.ts', 'books/b.ts', 'books/ lies above book/'],
  ['chat/a.ts', 'games/b.ts', 'chat/ and games/ are two rooms'],
])('%s importing %s: %s', (from, to, problem) => {
  expect(floorProblem(resolve('src', from), resolve('src', to))?.split(':')[0]).toBe(problem);
});

test('a chain is found past other circles, and only where there is one', () => {
  const imports = (file: string) => ({ a: ['b'], b: ['a', 'c'], c: ['d'] })[file] ?? [];
  expect(chain('a', 'd', imports)).toEqual(['a', 'b', 'c', 'd']);
  expect(chain('c', 'a', imports)).toBeUndefined();
});
