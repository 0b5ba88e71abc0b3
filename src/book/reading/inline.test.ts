/*
 * Checks `inline` on texts that must not break across lines and on a spoken word with its meaning.
 */
import { expect, test } from 'vitest';
import { inline } from './inline.ts';

test('what belongs together stays on one line, and what is spoken is as it was written', () => {
  // Makes the invisible joiner readable in the expected text.
  const held = inline('K-pop, **-ing**, 1925–1930, 300 a.C., pré-história').replaceAll(
    '\u2060',
    '|',
  );
  expect(held).toBe('K-|pop, <strong>-|ing</strong>, 1925–|1930, 300\u00a0a.C., pré-história');
  expect(inline('✉️ Carta formal')).toBe('✉️\u00a0Carta formal');
  expect(inline('[[mi e-mail|meu e-mail]]')).toContain('data-esp="mi e-mail" data-pt="meu e-mail"');
});
