// What the services see of a web request, and what they answer.
import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import type { Claims } from './tokens.ts';

export interface Call {
  method: string;
  /** The path below the service's own address, without a leading slash. */
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: Buffer;
  /** Who speaks. */
  claims: Claims;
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

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

export function readJson<T>(body: Buffer): T {
  try {
    return JSON.parse(body.toString() || 'null') as T;
  } catch {
    throw new Refusal(400, {
      code: 'PGRST102',
      message: 'Empty or invalid json',
      details: null,
      hint: null,
    });
  }
}
