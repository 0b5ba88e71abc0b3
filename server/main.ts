// One small server for this machine: the built site and the stand-in for the hosted backend.
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { Worker } from 'node:worker_threads';
import { openBackend } from './backend.ts';
import { openDatabase, type Database } from './database.ts';
import type { FrontOptions } from './front.ts';
import { listen } from './http.ts';

export interface ServerOptions {
  /** 0 takes a free port. */
  port: number;
  host: string;
  /** Where the data lives between starts; without it everything is kept in memory. */
  dataDir?: string;
  /** An open one instead, which outlasts this server. */
  database?: Database;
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
  const database = options.database ?? (await openDatabase(options.dataDir));
  const backend = await openBackend(database);
  // Only the front door connects here, and it decides how long a connection stays.
  const inner = createServer({ keepAliveTimeout: 0 }, backend.handle);
  inner.on('upgrade', backend.upgrade);
  const { host, siteDir } = options;
  const backendPort = await listen(inner, 0, '127.0.0.1');
  const workerData: FrontOptions = { port: options.port, host, siteDir, backendPort };
  const front = new Worker(new URL('front.ts', import.meta.url), { workerData, execArgv: [] });

  async function close(): Promise<void> {
    await front.terminate();
    inner.close();
    inner.closeAllConnections();
    await backend.close();
    if (!options.database) await database.close();
  }

  const [port] = await once(front, 'message').catch(async (error: unknown) => {
    await close();
    throw error;
  });
  return {
    url: `http://${host}:${port}`,
    welcome: sampleSignIns() + (await openDoorWarning(database, host)),
    database,
    close,
  };
}

async function openDoorWarning(database: Database, host: string): Promise<string> {
  if (/^(localhost|127(\.\d+){3}|::1)$/.test(host)) return '';
  const { rows } = await database.asOwner.query(
    `select from auth.users join public.profiles using (id)
     where profiles.role = 'admin'
       and encrypted_password = extensions.crypt('mestre-da-guilda', encrypted_password)`,
  );
  if (rows.length === 0) return '';
  return `

  ATENÇÃO: o servidor está aberto à rede (${host}) e a senha de exemplo do professor ainda vale.
  Qualquer pessoa nessa rede pode entrar como professor. Não use com dados de verdade.`;
}

/** The sample school says itself how to enter it, in the comment at its top. */
function sampleSignIns(): string {
  const seed = readFileSync(new URL('../supabase/seeds/10-school.sql', import.meta.url), 'utf8');
  return seed.slice(0, seed.indexOf('\n\n')).replace(/^--/gm, ' ');
}
