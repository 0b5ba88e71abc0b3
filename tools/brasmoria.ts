// npm run brasmoria: the climbing game on its own, without the library and its backend.
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { buildSite, siteDir } from './build.ts';
import { folderServer } from './folder-server.ts';

await buildSite();
const server = folderServer(join(siteDir, 'games/brasmoria'));
server.listen(Number(process.env.PORT || 5174), '127.0.0.1', () => {
  console.log(`Brasmoria aberto em http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
});
