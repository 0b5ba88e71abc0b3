// What the services see of a web request, and what they answer.
import { once } from 'node:events';
import type { IncomingHttpHeaders, IncomingMessage, Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Claims } from './tokens.ts';

/** The backend's addresses: the service's name, the path below it, the query. */
export const serviceAddress = /^\/(rest|auth|storage|functions)\/v1\/([^?]*)(.*)$/;

/** Where a request came from, as the front door saw it. A hosted project tells its procedures the same. */
export const callerHeader = 'cf-connecting-ip';

/** Answers the port that the server has got. */
export async function listen(server: Server, port: number, host: string): Promise<number> {
  // A whole school may knock in the same second.
  await once(server.listen({ port, host, backlog: 2048 }), 'listening');
  return (server.address() as AddressInfo).port;
}

export interface Call {
  method: string;
  /** The path below the service's own address, without a leading slash. */
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: Buffer;
  /** Who speaks. */
  claims: Claims;
  /** Where this process reaches its own backend. */
  origin: string;
}

export interface Answer {
  status: number;
  headers?: Record<string, string>;
  /** Objects are sent as JSON. */
  body?: object | string | Buffer;
}

/** Whether the caller wishes this in the header "Prefer". */
export const prefers = (call: Call, wish: string) =>
  String(call.headers.prefer ?? '').includes(wish);

/** A refusal that the caller gets to read. */
export class Refusal extends Error {
  readonly answer: Answer;
  constructor(status: number, body: object) {
    super(JSON.stringify(body));
    this.answer = { status, body };
  }
}

/** The same in the form that callers know from a hosted project's tables and procedures. */
export const refuse = (
  status: number,
  code: string,
  message: string,
  details: string | null = null,
) => new Refusal(status, { code, message, details, hint: null });

export async function readBody(request: IncomingMessage, mostBytes: number): Promise<Buffer> {
  const tooLarge = () => new Refusal(413, { code: '413', message: 'Payload too large' });
  if (Number(request.headers['content-length']) > mostBytes) throw tooLarge();
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request.iterator({ destroyOnReturn: false })) {
    size += (chunk as Buffer).length;
    if (size > mostBytes) throw tooLarge();
    chunks.push(chunk as Buffer);
  }
  return Buffer.concat(chunks);
}

const deepest = 500;

/** Reading deeply nested JSON, the database would overflow this process's stack, and not recover. */
export function refuseDeep(json: string): string {
  let depth = 0;
  let quoted = false;
  for (let at = 0; at < json.length && depth <= deepest; at++) {
    const char = json[at]!;
    if (quoted && char === '\\') at++;
    else if (char === '"') quoted = !quoted;
    else if (quoted) continue;
    else if ('[{'.includes(char)) depth++;
    else if (']}'.includes(char)) depth--;
  }
  if (depth <= deepest) return json;
  throw refuse(400, '54001', 'stack depth limit exceeded');
}

/** Every body is an object or a list; an empty one counts as an empty object. */
export function readJson<T>(body: Buffer): T {
  const text = refuseDeep(body.toString());
  try {
    const sent: unknown = JSON.parse(text || '{}');
    if (typeof sent !== 'object' || !sent) throw new TypeError('Not an object');
    return sent as T;
  } catch {
    throw refuse(400, 'PGRST102', 'Empty or invalid json');
  }
}

/** Browsers seek in audio and video by asking for a range; Safari plays none without. */
export function wantedBytes(header: string | undefined, size: number) {
  const range = /^bytes=(\d+)-(\d*)$/.exec(header ?? '');
  const end = range?.[2] ? Math.min(Number(range[2]), size - 1) : size - 1;
  return { start: Number(range?.[1] ?? 0), end, partial: range !== null };
}
