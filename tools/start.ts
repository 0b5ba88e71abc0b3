// npm start: builds what has changed, then serves the site and its backend on one port.
import { join } from 'node:path';
import { endPlainly } from '../server/folder.ts';
import { startServer } from '../server/main.ts';
import { buildSite, root, siteDir } from './build.ts';

await buildSite();

const server = await startServer({
  port: Number(process.env.PORT ?? 4321),
  host: process.env.HOST ?? '127.0.0.1',
  dataDir: process.env.DATA_DIR ?? join(root, '.data'),
  siteDir,
}).catch(endPlainly);

console.log(`
  Biblioteca da Guilda   ${server.url}
${server.welcome}
  Ctrl-C encerra; os dados ficam guardados.
`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => {
    server.close().then(
      () => process.exit(0),
      () => process.exit(1),
    );
  });
}
