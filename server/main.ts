// One small server for this machine: the built site and the stand-in for the hosted backend.
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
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
  close(): Promise<void>;
}

export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const site = serveSite(options.siteDir);
  const server = createServer((request, response) => {
    void site(request, response);
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port, options.host, resolve);
  });
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://${options.host}:${port}`,
    welcome: '',
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
