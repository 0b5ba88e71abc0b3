// A second small site for the tests: books that turn on what the library's own don't use yet.
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { serveSite } from '../../server/site.ts';
import { root, run } from '../../tools/build.ts';

export async function openSampleSite() {
  run('astro', ['build', '--silent', '--root', 'tests/sample-site'], {
    NODE_ENV: 'production',
    PUBLIC_TRANSLATION_MEMORY_URL: 'https://traducao.example',
  });
  const server = createServer(serveSite(join(root, 'node_modules/.cache/sample-site')));
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  const { port } = server.address() as AddressInfo;
  return { url: `http://127.0.0.1:${port}`, close: () => server.close() };
}
