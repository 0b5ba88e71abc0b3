import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { newerStyles } from './old-phones.ts';

test('no style uses what the build can’t rewrite for old phones', () => {
  const found = globSync('src/**/*.{css,astro}').flatMap((file) =>
    readFileSync(file, 'utf8')
      .split('\n')
      .filter((line) => newerStyles.test(line) && !/@supports|only where supported/.test(line))
      .map((line) => `${file}: ${line.trim()}`),
  );
  expect(found).toEqual([]);
});
