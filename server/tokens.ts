// Signed tokens (HS256), as the hosted service and the sign-in procedures make them.
import { createHmac, timingSafeEqual } from 'node:crypto';
import { sampleKey } from '../src/platform/sample-key.ts';

/** Who speaks: what policies read as auth.jwt(). */
export interface Claims {
  role: 'anon' | 'authenticated';
  sub?: string;
  exp?: number;
  [claim: string]: unknown;
}

export class BadToken extends Error {}

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const sign = (content: string, secret: string) =>
  createHmac('sha256', secret).update(content).digest();

export function makeToken(claims: Claims, secret: string): string {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${sign(content, secret).toString('base64url')}`;
}

/** The claims of a token that is genuine and in force. The public key speaks for nobody. */
export function readToken(token: string, secret: string): Claims {
  if (token === sampleKey) return { role: 'anon' };
  const [head = '', body = '', signature = '', ...rest] = token.split('.');
  const given = Buffer.from(signature, 'base64url');
  const expected = sign(`${head}.${body}`, secret);
  if (rest.length > 0 || given.length !== expected.length || !timingSafeEqual(given, expected)) {
    throw new BadToken('JWSError JWSInvalidSignature');
  }
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims;
  if (claims.exp !== undefined && claims.exp * 1000 <= Date.now()) {
    throw new BadToken('JWT expired');
  }
  return claims;
}
