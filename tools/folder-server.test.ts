/*
 * Starts the server on a temporary folder and sends it broken, escaping and ordinary paths over
 * HTTP. The files must exist and the port must be open before the first request, and at the end
 * the server closes before its files go.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { get, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { folderServer } from './folder-server.ts';

const home = mkdtempSync(join(tmpdir(), 'folder-server-'));
let server: Server;

beforeAll(async () => {
  mkdirSync(join(home, 'game/art'), { recursive: true });
  // Each file holds its own path, so a body shows which file was served. The name game-secret
  // begins like the served folder game, which a bare prefix comparison would let through.
  for (const name of ['game/index.html', 'game/art/é.PNG', 'game-secret'])
    writeFileSync(join(home, name), name);
  // Port 0 lets the system pick a free one.
  server = folderServer(join(home, 'game')).listen(0, '127.0.0.1');
  await once(server, 'listening');
});
afterAll(() => {
  server.close();
  rmSync(home, { recursive: true });
});

// The row for /art asks for a folder, which can't be read as a file.
test.each([
  ['/%E0%A4%A', 404, 'Not found', undefined],
  ['/index.html%00.png', 404, 'Not found', undefined],
  ['/art', 404, 'Not found', undefined],
  ['/../game-secret', 403, 'Forbidden', undefined],
  ['/art/..%2f..%2fgame-secret', 403, 'Forbidden', undefined],
  ['/?v=2', 200, 'game/index.html', 'text/html; charset=utf-8'],
  ['/art/../art/%C3%A9.PNG', 200, 'game/art/é.PNG', 'image/png'],
])('%s answers %i', async (path, status, body, type) => {
  // fetch would tidy the path before sending it.
  const { port } = server.address() as AddressInfo;
  const [answer] = await once(get({ host: '127.0.0.1', port, path }), 'response');
  expect([answer.statusCode, await text(answer), answer.headers['content-type']]).toEqual([
    status,
    body,
    type,
  ]);
});
