// The front door, on a thread of its own: it serves the site's files itself and passes the backend's
// requests on. The database holds its thread while it works, and no page must wait for that.
import {
  Agent,
  createServer,
  request as ask,
  type IncomingMessage,
  type ServerResponse,
} from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { parentPort, workerData } from 'node:worker_threads';
import { callerHeader, listen, serviceAddress } from './http.ts';
import { serveSite } from './site.ts';

export interface FrontOptions {
  port: number;
  host: string;
  siteDir: string;
  /** Where the backend listens, on the loopback address. */
  backendPort: number;
}

const { port, host, siteDir, backendPort } = workerData as FrontOptions;
const backend = { host: '127.0.0.1', port: backendPort };
const agent = new Agent({ keepAlive: true });
const site = serveSite(siteDir);

function passOn(request: IncomingMessage, response: ServerResponse): void {
  const { method, url: path, headers } = request;
  const caller = request.socket.remoteAddress ?? '';
  const inner = ask(
    { ...backend, agent, method, path, headers: { ...headers, [callerHeader]: caller } },
    (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.on('error', () => response.destroy()).pipe(response);
    },
  );
  inner.on('error', () => response.headersSent || response.destroy());
  response.on('close', () => response.writableFinished || inner.destroy());
  request.pipe(inner);
}

function passSocketOn(request: IncomingMessage, socket: Duplex, head: Buffer): void {
  const inner = connect({ ...backend, noDelay: true });
  const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}`);
  inner.write([`GET ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'), 'latin1');
  inner.write(head);
  socket.on('error', () => socket.destroy()).on('close', () => inner.destroy());
  inner.on('error', () => socket.destroy()).on('close', () => socket.end());
  socket.pipe(inner).pipe(socket);
}

// Longer than browsers keep an idle connection: closing one just as it is used loses a request.
const server = createServer({ keepAliveTimeout: 6 * 60_000 }, (request, response) => {
  const answer = async () =>
    serviceAddress.test(request.url ?? '') ? passOn(request, response) : site(request, response);
  answer().catch(() => response.destroy());
});
server.on('upgrade', passSocketOn);
parentPort!.postMessage(await listen(server, port, host));
