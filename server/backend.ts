// The stand-in for the hosted backend: the same addresses, the same words, one database.
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { sampleKey } from '../src/platform/sample-key.ts';
import { answerAuth } from './auth.ts';
import { openDatabase, type Database } from './database.ts';
import { answerFunctions } from './functions.ts';
import { readBody, Refusal, type Answer, type Call } from './http.ts';
import { openRealtime } from './realtime.ts';
import { answerRest } from './rest/answer.ts';
import { readCatalogue } from './rest/catalogue.ts';
import { answerStorage } from './storage.ts';
import { BadToken, readToken } from './tokens.ts';

export interface Backend {
  database: Database;
  /** True when the request was the backend's. */
  handle(request: IncomingMessage, response: ServerResponse): Promise<boolean>;
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
  close(): Promise<void>;
}

export async function openBackend(dataDir?: string): Promise<Backend> {
  const database = await openDatabase(dataDir);
  const catalogue = await readCatalogue(database.asOwner);
  const realtime = await openRealtime(database, catalogue);
  const services: Record<string, (call: Call) => Promise<Answer>> = {
    rest: (call) => answerRest(database, catalogue, call),
    auth: (call) => answerAuth(database, call),
    storage: (call) => answerStorage(database, call),
    functions: (call) => answerFunctions(database, call),
  };

  return {
    database,
    async handle(request, response) {
      const url = new URL(request.url ?? '/', 'http://server');
      const [, name = '', path = ''] = /^\/(\w+)\/v1\/(.*)$/.exec(url.pathname) ?? [];
      const service = services[name];
      if (!service) return false;
      const answer =
        request.method === 'OPTIONS'
          ? { status: 204 }
          : await answerCall(request, url, path, service, database.secret);
      send(response, answer);
      return true;
    },
    upgrade: realtime.upgrade,
    async close() {
      await realtime.close();
      await database.close();
    },
  };
}

async function answerCall(
  request: IncomingMessage,
  url: URL,
  path: string,
  service: (call: Call) => Promise<Answer>,
  secret: string,
): Promise<Answer> {
  try {
    const { headers, method = 'GET' } = request;
    const body = await readBody(request);
    const publicFile = method === 'GET' && path.startsWith('object/public/');
    if (headers.apikey !== sampleKey && !publicFile) {
      throw new Refusal(401, {
        message: headers.apikey ? 'Invalid API key' : 'No API key found in request',
      });
    }
    const token = headers.authorization?.replace(/^Bearer /, '') || sampleKey;
    const claims = readToken(token, secret);
    return await service({ method, path, query: url.searchParams, headers, body, claims });
  } catch (error) {
    return explain(error);
  }
}

/** Failures in the words and with the codes that callers know from a hosted project. */
function explain(error: unknown): Answer {
  if (error instanceof Refusal) return error.answer;
  if (error instanceof BadToken) {
    const body = { code: 'PGRST301', message: error.message, details: null, hint: null };
    return { status: 401, body };
  }
  const { code, message, detail, hint } = error as Record<string, string | undefined>;
  if (!code || !/^[0-9A-Z]{5}$/.test(code)) {
    // A page that left in the middle of its request is no failure.
    if (code !== 'ECONNRESET') console.error(error);
    return { status: 500, body: { code: 'XX000', message: 'Internal server error' } };
  }
  const status = { '42501': 403, '23505': 409, '23503': 409 }[code] ?? 400;
  return { status, body: { code, message, details: detail ?? null, hint: hint ?? null } };
}

function send(response: ServerResponse, { status, headers, body }: Answer): void {
  const plain = typeof body === 'string' || Buffer.isBuffer(body) || body === undefined;
  response.writeHead(status, {
    'content-type': 'application/json; charset=utf-8',
    // The phone shell and other ports call from an address of their own.
    'access-control-allow-origin': '*',
    'access-control-allow-headers': '*, authorization',
    'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
    'access-control-expose-headers': 'content-range',
    ...headers,
  });
  response.end(plain ? body : JSON.stringify(body));
}
