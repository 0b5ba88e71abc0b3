/*
 * Compares the written types file, character for character, with what the migrations yield now,
 * and fails when they differ.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { databaseTypes, typesFile } from './database-types.ts';

test('the types are those of the migrations', async () => {
  const written = readFileSync(typesFile, 'utf8') === (await databaseTypes());
  expect(written, 'src/platform/database.ts is out of date: npm run types').toBe(true);
});
