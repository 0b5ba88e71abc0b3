/*
 * Pins down how an update is ranked against an installed 1.0.53 and how the texts of a push become
 * typed values. Each table row gives an update, the installed code, and whether it counts as newer
 * and as critical.
 */
import { expect, test } from 'vitest';
import { isCriticalUpdate, isNewer, updateFromPayload } from './versions.ts';

// In the fourth row the installed code is 0, so the versions decide, 100 against 53 as numbers,
// and the minimum code of 60 is not applied.
test.each([
  [{ version: '0.1', versionCode: '55b' }, 54, true, false],
  [{ version: '9.0', versionCode: 53 }, 54, false, false],
  [{ version: 'v1.0.53.0', versionCode: 54 }, 54, false, false],
  [{ version: '1.0.100', versionCode: 1, minimumVersionCode: 60 }, 0, true, false],
  [{ versionCode: 61, minimumVersionCode: 60 }, 54, true, true],
  [{ version: '1.2', minimumSupportedVersion: '1.1' }, 54, true, true],
  [{ mandatory: 'sim' }, 54, false, true],
])('%j against 1.0.53 (%i)', (update, versionCode, ...expected) => {
  const current = { version: '1.0.53', versionCode };
  expect([isNewer(update, current), isCriticalUpdate(update, current)]).toEqual(expected);
});

test('a push tells its update in texts', () => {
  expect(updateFromPayload({ notes: '[" a ", ""]', mandatory: 'false' })).toMatchObject({
    notes: ['a'],
    mandatory: false,
  });
  expect(updateFromPayload({ notes: '[novo] livro', mandatory: '1' })).toMatchObject({
    notes: ['[novo] livro'],
    mandatory: true,
  });
});
