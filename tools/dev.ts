// npm run dev: the pages straight from their sources, with the backend beside them. With BOOK= it knows
// that book alone and keeps its school in memory, so that any number of writers can have one each.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { endPlainly } from '../server/folder.ts';
import { startServer } from '../server/main.ts';
import { ownFolder, root, siteDir } from './build.ts';

const backend = await startServer({
  port: 0,
  host: '127.0.0.1',
  dataDir: process.env.DATA_DIR ?? (ownFolder ? undefined : join(root, '.data')),
  siteDir,
}).catch(endPlainly);
console.log(backend.welcome);

const pages = spawn(
  join(root, 'node_modules/.bin/astro'),
  ['dev', '--ignore-lock', '--port', process.env.PORT ?? '4321'],
  {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ASTRO_TELEMETRY_DISABLED: '1', BACKEND_URL: backend.url },
  },
);

pages.once('exit', (code) => {
  void backend.close().then(() => process.exit(code ?? 0));
});
// Both get the terminal's Ctrl-C; the pages end first, then the backend closes its data.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => pages.kill());
