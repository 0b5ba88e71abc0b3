// One small server for this machine: the built site and the stand-in for the hosted backend.
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { openBackend } from './backend.ts';
import type { Database } from './database.ts';
import { serveSite } from './site.ts';

export interface ServerOptions {
  /** 0 takes a free port. */
  port: number;
  host: string;
  /** Where the data lives between starts; without it everything is kept in memory. */
  dataDir?: string;
  siteDir: string;
}

export interface RunningServer {
  url: string;
  /** What a newcomer wants to read at the start: the sample sign-ins. */
  welcome: string;
  /** For tests that look behind the doors. */
  database: Database;
  close(): Promise<void>;
}

export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const backend = await openBackend(options.dataDir);
  const site = serveSite(options.siteDir);
  const server = createServer((request, response) => {
    void backend
      .handle(request, response)
      .then((answered) => (answered ? undefined : site(request, response)));
  });
  server.on('upgrade', backend.upgrade);
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port, options.host, resolve);
  });
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://${options.host}:${port}`,
    welcome: sampleSignIns(),
    database: backend.database,
    async close() {
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
      await backend.close();
    },
  };
}

/** The sample school says itself how to enter it, in the comment at its top. */
function sampleSignIns(): string {
  const seed = readFileSync(new URL('../supabase/seeds/10-school.sql', import.meta.url), 'utf8');
  return seed.slice(0, seed.indexOf('\n\n')).replace(/^--/gm, ' ');
}
