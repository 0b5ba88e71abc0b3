/*
 * Pins down the folder order, the import scanner and the chain search without reading a file:
 * floorProblem compares paths alone, importsIn gets its text as a string, and chain gets its
 * imports as a function.
 */
import { relative, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { chain, floorProblem, importsIn } from './floors.ts';

test.each([
  ['book/quiz/a.ts', 'results/b.ts', undefined],
  ['book/quiz/a.ts', 'book/b.ts', undefined],
  ['pages/a.astro', 'chat/b.ts', undefined],
  ['people/a.ts', 'frame/b.ts', 'frame/ lies above people/'],
  ['book/a.ts', 'books/b.ts', 'books/ lies above book/'],
  ['chat/a.ts', 'games/b.ts', 'chat/ and games/ are two rooms'],
  ['chat/a.ts', '../server/b.ts', 'server/b.ts lies outside src/, and no page has it.'],
  ['chat/a.test.ts', '../server/b.ts', undefined],
  ['chat/a.astro', '../tools/b.ts', undefined],
])('%s importing %s: %s', (from, to, problem) => {
  // The house is found from floors.ts but these paths from the working directory, so the tests
  // must run in the repository's root. Advice after the colon isn't compared.
  expect(floorProblem(resolve('src', from), resolve('src', to))?.split(':')[0]).toBe(problem);
});

test('every way to import a file of the house is seen', () => {
  const text = `import { a } from '#book/a.ts';
    import b from "./b";
    import '../design/c.css?inline';
    const d = await import('../chat/d.astro');
    import e from 'lit-html';`;
  const found = importsIn(text, resolve('src/frame/x.ts')).map(({ file }) => relative('src', file));
  expect(found).toEqual(['book/a.ts', 'frame/b.ts', 'design/c.css', 'chat/d.astro']);
});

test('a chain is found past other circles, and only where there is one', () => {
  const imports = (file: string) => ({ a: ['b'], b: ['a', 'c'], c: ['d'] })[file] ?? [];
  // From b the search tries a first; a is already in the seen set, so that way ends and c is tried
  // next.
  expect(chain('a', 'd', imports)).toEqual(['a', 'b', 'c', 'd']);
  expect(chain('c', 'a', imports)).toBeUndefined();
});
