import { expect, test } from 'vitest';
import { reasonOf, unreachedText } from './unreached.ts';

test.each([
  ['TypeError: Failed to fetch', unreachedText],
  ['Load failed', unreachedText],
  ['<html><body>502 Bad Gateway</body></html>', unreachedText],
  [`Unexpected token '<', "<!DOCTYPE "... is not valid JSON`, unreachedText],
  ['Este aluno já tem conta.', 'Este aluno já tem conta.'],
])('%s', (message, reason) => {
  expect(reasonOf({ message })).toBe(reason);
});
