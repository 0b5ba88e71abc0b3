/*
 * Runs `readAttempt` on made-up key presses and checks the text, "copy" or null that comes back.
 */
import { expect, test } from 'vitest';
import { readAttempt } from './capture-attempt.ts';

/**
 * The modifiers are written as words in one string, so "cmd shift" sets both `metaKey` and
 * `shiftKey`.
 */
const press = (key: string, code: string, keys: string) => ({
  key,
  code,
  ctrlKey: keys.includes('ctrl'),
  metaKey: keys.includes('cmd'),
  shiftKey: keys.includes('shift'),
});

// With Shift held the 4 key may be named "$"; that row passes only because "Digit4" is looked at
// too.
test.each([
  ['PrintScreen', 'PrintScreen', '', 'Atalho detectado: PrintScreen'],
  ['S', 'KeyS', 'cmd shift', 'Atalho detectado: ferramenta de recorte'],
  ['$', 'Digit4', 'cmd shift', 'Atalho detectado: ferramenta de recorte'],
  ['4', 'Digit4', 'cmd', null],
  ['p', 'KeyP', 'ctrl', 'Atalho detectado: impressao do conteudo'],
  ['c', 'KeyC', 'ctrl', 'copy'],
  ['c', 'KeyC', '', null],
])('%s (%s) with "%s"', (key, code, keys, attempt) => {
  expect(readAttempt(press(key, code, keys))).toBe(attempt);
});
