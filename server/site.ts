// Serves the built files as a plain static host does: texts travel compressed, a missing page is a
// real 404.
import { createHash } from 'node:crypto';
import { open, readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { wantedBytes } from './http.ts';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
  '.txt': 'text/plain; charset=utf-8',
};

const isText = (type: string) => /^text\/|\bjson\b|svg\+xml$/.test(type);

export function serveSite(siteDir: string) {
  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    if (request.method !== 'GET' && request.method !== 'HEAD') {
      response.writeHead(405, { allow: 'GET, HEAD' }).end();
      return;
    }
    const file = await findFile(siteDir, request.url ?? '/');
    if (!file) {
      const missing = await readFile(join(siteDir, '404.html')).catch(() => 'Not found');
      response
        .writeHead(404, { 'content-type': types['.html'], 'access-control-allow-origin': '*' })
        .end(missing);
      return;
    }
    const type = types[extname(file.path)] ?? 'application/octet-stream';
    const headers: Record<string, string | number> = {
      'content-type': type,
      'accept-ranges': 'bytes',
      // Names under assets/app/ carry a hash of their content.
      'cache-control': file.path.includes('/assets/app/')
        ? 'public, max-age=31536000, immutable'
        : 'no-cache',
      etag: file.etag,
      // The phone shell fetches these public files from its own origin.
      'access-control-allow-origin': '*',
    };
    if (request.headers['if-none-match'] === file.etag) {
      response.writeHead(304, headers).end();
      return;
    }
    if (isText(type) && /\bbr\b/.test(String(request.headers['accept-encoding']))) {
      const body = await compress(file.path, file.etag);
      response.writeHead(200, {
        ...headers,
        'accept-ranges': 'none',
        'content-encoding': 'br',
        'content-length': body.length,
        vary: 'accept-encoding',
      });
      response.end(request.method === 'HEAD' ? undefined : body);
      return;
    }
    const { start, end, partial } = wantedBytes(request.headers.range, file.size);
    if (partial && start > end) {
      response.writeHead(416, { 'content-range': `bytes */${file.size}` }).end();
      return;
    }
    headers['content-length'] = end - start + 1;
    if (partial) headers['content-range'] = `bytes ${start}-${end}/${file.size}`;
    response.writeHead(partial ? 206 : 200, headers);
    if (request.method === 'HEAD' || file.size === 0) {
      response.end();
      return;
    }
    // A file that has gone, or a reader who has left, ends this one answer.
    const opened = await open(file.path).catch(() => undefined);
    if (!opened) response.destroy();
    else await pipeline(opened.createReadStream({ start, end }), response).catch(() => {});
  };
}

const compressed = new Map<string, Promise<Buffer>>();
/** Twice the texts of one build: a server that outlives many builds forgets the first ones. */
const mostCompressed = 1500;

/** Each content is compressed once. A higher quality saves 2% and takes 80 times as long. */
function compress(path: string, etag: string): Promise<Buffer> {
  const known = compressed.get(etag);
  if (known) return known;
  const params = { [constants.BROTLI_PARAM_QUALITY]: 5 };
  const body = readFile(path).then((text) => promisify(brotliCompress)(text, { params }));
  compressed.set(etag, body);
  if (compressed.size > mostCompressed) compressed.delete(compressed.keys().next().value!);
  return body;
}

async function findFile(siteDir: string, url: string) {
  let path: string;
  try {
    path = decodeURIComponent(new URL(url, 'http://site').pathname);
  } catch {
    return undefined;
  }
  const full = join(siteDir, normalize(path.endsWith('/') ? `${path}index.html` : path));
  if (!full.startsWith(join(siteDir, '/')) || path.includes('\0')) return undefined;
  const info = await stat(full).catch(() => undefined);
  if (!info?.isFile()) return undefined;
  return { path: full, size: info.size, etag: await etagOf(full, `${info.size}-${info.mtimeMs}`) };
}

const etags = new Map<string, { stamp: string; etag: string }>();

/** By content: a new build writes every file again, and a phone should fetch only the changed. */
async function etagOf(path: string, stamp: string): Promise<string> {
  const known = etags.get(path);
  if (known?.stamp === stamp) return known.etag;
  const etag = `"${createHash('sha1')
    .update(await readFile(path))
    .digest('base64url')}"`;
  etags.set(path, { stamp, etag });
  return etag;
}
