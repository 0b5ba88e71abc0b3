/*
 * Runs unknownWords against the real dictionaries, which load when spelling.ts is imported.
 */
import { expect, test } from 'vitest';
import { unknownWords, type Language } from './spelling.ts';

test.each<[string, Language[], string[]]>([
  ['A **lição** é fácil: leia-a em voz alta, {nome}.', ['pt'], []],
  ['Voce nao sabe a historia? Tambem eu.', ['pt'], ['Voce', 'nao', 'Tambem']],
  ['Abra a izquierda e o *stop motion*.', ['pt'], ['izquierda']],
  ['Abra a izquierda.', ['pt', 'es'], []],
  ['O kenê e o kenêê.', ['pt'], ['kenêê']],
])('%s', (text, languages, unknown) => {
  // An accepted word counts only as a whole, so kenê doesn't excuse kenêê.
  expect(unknownWords(text, languages, new Set(['kenê']))).toEqual(unknown);
});
