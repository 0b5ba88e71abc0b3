// The stand-in for the hosted backend: the same addresses, the same words, one database.
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { gzipSync } from 'node:zlib';
import { sampleKey } from '../src/platform/sample-key.ts';
import { answerAuth } from './auth.ts';
import type { Database } from './database.ts';
import { openFunctions } from './functions.ts';
import { readBody, Refusal, serviceAddress, type Answer, type Call } from './http.ts';
import { openRealtime } from './realtime.ts';
import { answerRest } from './rest/answer.ts';
import { readCatalogue } from './rest/catalogue.ts';
import { answerStorage } from './storage.ts';
import { BadToken, readToken } from './tokens.ts';

export interface Backend {
  handle(request: IncomingMessage, response: ServerResponse): void;
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
  close(): Promise<void>;
}

type Services = Record<string, (call: Call) => Promise<Answer>>;

const megabyte = 2 ** 20;

export async function openBackend(database: Database): Promise<Backend> {
  const catalogue = await readCatalogue(database.asOwner);
  const realtime = await openRealtime(database, catalogue);
  const services: Services = {
    rest: (call) => answerRest(database, catalogue, call),
    auth: (call) => answerAuth(database, call),
    storage: (call) => answerStorage(database, call),
    functions: await openFunctions(database),
  };

  const underWay = new Set<Promise<void>>();

  return {
    handle(request, response) {
      const call = answerCall(request, services, database.secret)
        .catch(explain)
        .then((answer) => send(response, answer))
        .catch(() => void response.destroy())
        .finally(() => underWay.delete(call));
      underWay.add(call);
    },
    upgrade: realtime.upgrade,
    /** Afterwards nothing more is written: a call that has begun is finished first. */
    async close() {
      await Promise.all(underWay);
      await realtime.close();
    },
  };
}

async function answerCall(
  request: IncomingMessage,
  services: Services,
  secret: string,
): Promise<Answer> {
  const { headers, method = 'GET', url = '' } = request;
  const [, name, path = '', search] = serviceAddress.exec(url) ?? [];
  if (!name) return { status: 404 };
  if (method === 'OPTIONS') return { status: 204 };
  const publicFile = name === 'storage' && method === 'GET' && path.startsWith('object/public/');
  if (headers.apikey !== sampleKey && !publicFile) {
    throw new Refusal(401, {
      message: headers.apikey ? 'Invalid API key' : 'No API key found in request',
    });
  }
  const token = headers.authorization?.replace(/^Bearer /, '') || sampleKey;
  const claims = readToken(token, secret);
  // Only somebody who is signed in sends files.
  const body = await readBody(request, (name === 'storage' && claims.sub ? 60 : 1) * megabyte);
  const query = new URLSearchParams(search);
  const origin = `http://127.0.0.1:${request.socket.localPort}`;
  return services[name]!({ method, path, query, headers, body, claims, origin });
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
  const status = { PT401: 401, '42501': 403, '23505': 409, '23503': 409 }[code] ?? 400;
  return { status, body: { code, message, details: detail ?? null, hint: hint ?? null } };
}

function send(response: ServerResponse, { status, headers, body }: Answer): void {
  const plain = typeof body === 'string' || Buffer.isBuffer(body) || body === undefined;
  const content = plain ? body : JSON.stringify(body);
  // A school's class lists are a tenth of their size this way.
  const packed =
    typeof content === 'string' &&
    content.length > 2000 &&
    /\bgzip\b/.test(String(response.req.headers['accept-encoding']));
  response.writeHead(status, {
    'content-type': 'application/json; charset=utf-8',
    // The phone shell and other ports call from an address of their own.
    'access-control-allow-origin': '*',
    'access-control-allow-headers': '*, authorization',
    'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
    'access-control-expose-headers': 'content-range',
    ...(packed && { 'content-encoding': 'gzip' }),
    // What is left of a refused body is not read.
    ...(status === 413 && { connection: 'close' }),
    ...headers,
  });
  response.end(packed ? gzipSync(content) : content);
}
