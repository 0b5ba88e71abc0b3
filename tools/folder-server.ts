// Serves the files of one folder, and nothing outside it.
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';

const types: Partial<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.svg': 'image/svg+xml',
};

export function folderServer(folder: string): Server {
  const root = resolve(folder);
  return createServer(async ({ url = '/' }, response) => {
    try {
      // Decoded before it is joined, so that ..%2f counts as a step upwards in the comparison
      // below.
      const path = decodeURIComponent(url.split('?')[0]!);
      const file = join(root, path === '/' ? 'index.html' : path);
      // The separator matters: /srv/game-secret begins with /srv/game but not with /srv/game/. The
      // folder itself passes here, then fails in readFile and gets a 404.
      if (file !== root && !file.startsWith(root + sep))
        return void response.writeHead(403).end('Forbidden');
      // Read whole before any header goes out, so a failure can still become a 404.
      const body = await readFile(file);
      const type = types[extname(file).toLowerCase()] ?? 'application/octet-stream';
      response.writeHead(200, { 'content-type': type }).end(body);
    } catch {
      // A malformed escape or a NUL byte names no file either.
      response.writeHead(404).end('Not found');
    }
  });
}
