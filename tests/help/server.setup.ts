/*
 * Prepares the sample school, opens the second site unless a single book was chosen, passes its
 * address on to the tests and returns the function that closes it.
 */
import type { TestProject } from 'vitest/node';
import { prepareSample } from '../../server/database.ts';
import { chosenBook } from '../../tools/one-book.ts';
import { openSampleSite } from './sample-site.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Empty with BOOK=, which builds that book alone. */
    sampleUrl: string;
  }
}

export default async function setup(project: TestProject) {
  await prepareSample();
  const sample = chosenBook ? undefined : await openSampleSite();
  project.provide('sampleUrl', sample?.url ?? '');
  return () => void sample?.close();
}
