/*
 * Holds every subject to the contrast rule; the ornament has no bearing on the result.
 */
import { expect, test } from 'vitest';
import { lookProblems } from './contrast.ts';
import { subjects } from './look.ts';

test.each(Object.entries(subjects))('%s can be read in all three themes', (_name, colours) => {
  expect(lookProblems({ ...colours, ornament: 'vine' })).toEqual([]);
});
