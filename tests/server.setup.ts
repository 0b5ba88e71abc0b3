/*
 * Starts the library's server and the sample site before the tests, provides both addresses to
 * them, and returns the function that closes both afterwards.
 */
import type { TestProject } from 'vitest/node';
import { startServer } from '../server/main.ts';
import { siteDir } from '../tools/build.ts';
import { openSampleSite } from './sample-site.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    siteUrl: string;
    sampleUrl: string;
  }
}

export default async function setup(project: TestProject) {
  // Port 0 lets the system pick a free one, so the address is known only from the started server.
  const server = await startServer({ port: 0, host: '127.0.0.1', siteDir });
  project.provide('siteUrl', server.url);
  const sample = await openSampleSite();
  project.provide('sampleUrl', sample.url);
  return async () => {
    sample.close();
    await server.close();
  };
}
