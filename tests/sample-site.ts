// A second small site for the tests: books that turn on what the library's own don't use yet.
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { afterAll, beforeAll } from 'vitest';
import { serveSite } from '../server/site.ts';
import { root, run } from '../tools/build.ts';

/** Call once in a test file. Gives the site's address when asked inside a test. */
export function useSampleSite(): () => string {
  let server: Server;
  beforeAll(async () => {
    run('astro', ['build', '--silent', '--root', 'tests/sample-site']);
    server = createServer(serveSite(join(root, 'node_modules/.cache/sample-site')));
    await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  });
  afterAll(() => void server.close());
  return () => `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}
