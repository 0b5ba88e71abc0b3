// A push service on this machine, with the browsers behind it: it opens what it is sent as they
// would (RFC 8291), and checks who signed it (RFC 8292).
import {
  createDecipheriv,
  createECDH,
  createPublicKey,
  hkdfSync,
  randomBytes,
  verify,
  type ECDH,
} from 'node:crypto';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { buffer } from 'node:stream/consumers';
import { vi } from 'vitest';

/**
 * Endpoints get this origin unless a test names another, and the replaced `fetch` below turns it
 * into the address of the local server.
 */
const listed = 'https://fcm.googleapis.com';

interface Browser {
  keys: ECDH;
  secret: Buffer;
  status: number;
}

/**
 * Undoes the sender's encryption with the subscription's own private key and secret. The body
 * begins with 16 bytes of salt, 4 of record size and 1 of key length, then the sender's 65-byte
 * public key: 21 + 65 = 86, where the encrypted text starts.
 */
function open(sealed: Buffer, { keys, secret }: Browser): object {
  const derive = (key: Buffer, salt: Buffer, info: string | Buffer, size: number) =>
    Buffer.from(hkdfSync('sha256', key, salt, info, size));
  const [salt, sender] = [sealed.subarray(0, 16), sealed.subarray(21, 86)];
  // The receiver's key must stand before the sender's: the other order derives another key, and
  // `final()` then throws.
  const both = Buffer.concat([Buffer.from('WebPush: info\0'), keys.getPublicKey(), sender]);
  const shared = derive(keys.computeSecret(sender), secret, both, 32);
  const cipher = createDecipheriv(
    'aes-128-gcm',
    derive(shared, salt, 'Content-Encoding: aes128gcm\0', 16),
    derive(shared, salt, 'Content-Encoding: nonce\0', 12),
  ).setAuthTag(sealed.subarray(-16));
  const padded = Buffer.concat([cipher.update(sealed.subarray(86, -16)), cipher.final()]);
  // A byte of 2 ends the content of the last record and only zeros may follow it, so the JSON is
  // all that stands before the last 2.
  return JSON.parse(padded.subarray(0, padded.lastIndexOf(2)).toString());
}

/** The key that has signed the request; null when the signature isn't that key's. */
function signer(authorization = ''): string | null {
  // The first group is greedy and so splits at the last dot: "t=a.b.c, k=d" gives the content
  // "a.b", the signature "c" and the key "d".
  const [, content = '', signature = '', key = ''] =
    /t=(.+)\.(.+),\s*k=(.+)/.exec(authorization) ?? [];
  const point = Buffer.from(key, 'base64url');
  // Byte 0 only marks the point as uncompressed; x is bytes 1 to 32 and y is the rest.
  const [x, y] = [point.subarray(1, 33), point.subarray(33)].map((half) =>
    half.toString('base64url'),
  );
  const publicKey = createPublicKey({ format: 'jwk', key: { kty: 'EC', crv: 'P-256', x, y } });
  const genuine = verify(
    'sha256',
    Buffer.from(content),
    { key: publicKey, dsaEncoding: 'ieee-p1363' },
    Buffer.from(signature, 'base64url'),
  );
  return genuine ? key : null;
}

/** While it is open, nothing that this process fetches leaves the machine. */
export async function openPushService(
  sql: (query: string, ...values: unknown[]) => Promise<unknown>,
) {
  const browsers = new Map<string, Browser>();
  const received: { browser: string; signedBy: string | null; message: object }[] = [];
  const outside: string[] = [];
  const server = createServer(async (request, response) => {
    const name = request.url!.slice(1);
    const browser = browsers.get(name)!;
    const message = open(await buffer(request), browser);
    // Recorded before the answer goes out, so a sender that has its answer can count on the entry
    // being here.
    received.push({ browser: name, signedBy: signer(request.headers.authorization), message });
    response.writeHead(browser.status, { location: 'https://intranet.example/' }).end();
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const own = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  // Taken before the spy is set; the replacement would otherwise call itself without end.
  const realFetch = fetch;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation((input, init) => {
    const address = String(input);
    // The slash keeps out hosts that merely begin with the same letters.
    if (address.startsWith(`${listed}/`)) return realFetch(address.replace(listed, own), init);
    if (address.startsWith('http://127.0.0.1:')) return realFetch(input, init);
    outside.push(address);
    return Promise.reject(new Error('Not on this machine'));
  });

  return {
    received,
    /** What was asked of any other address. */
    outside,
    // With another `service` the endpoint isn't rewritten, so a push to it ends in `outside`
    // unless it is on 127.0.0.1. The key pair is made while the arguments of the insert are built,
    // on the same object that the map already holds.
    async subscribe(name: string, userId: string, { status = 201, service = listed } = {}) {
      const browser = { keys: createECDH('prime256v1'), secret: randomBytes(16), status };
      browsers.set(name, browser);
      await sql(
        `insert into push_subscriptions (user_id, user_type, endpoint, p256dh, auth_key)
         values ($1, 'aluno', $2, $3, $4)`,
        userId,
        `${service}/${name}`,
        browser.keys.generateKeys('base64url'),
        browser.secret.toString('base64url'),
      );
    },
    close() {
      spy.mockRestore();
      server.close();
    },
  };
}
