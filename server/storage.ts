// File buckets. The policies on storage.objects decide who may write, and who may read a private file.
import { randomUUID } from 'node:crypto';
import { unescape } from 'node:querystring';
import type { Database } from './database.ts';
import { readJson, Refusal, wantedBytes, type Answer, type Call } from './http.ts';

/**
 * A null limit or list means no restriction of that sort.
 */
interface Bucket {
  public: boolean;
  file_size_limit: number | null;
  allowed_mime_types: string[] | null;
}

/**
 * The HTTP status is 404 or 400, and the finer code travels in the body: a refusal with '413'
 * answers 400 with statusCode 413.
 */
const refuse = (statusCode: string, error: string, message: string) =>
  new Refusal(statusCode === '404' ? 404 : 400, { statusCode, error, message });

export async function answerStorage(db: Database, call: Call): Promise<Answer> {
  // object/public/fotos/a/b.png gives visibility public/, bucket fotos and name a/b.png; without
  // public/ the visibility is undefined.
  const [, visibility, bucket = '', name = ''] =
    /^object\/(public\/)?([^/]+)(?:\/(.+))?$/.exec(unescape(call.path)) ?? [];
  const { rows } = await db.asOwner.query<Bucket>('select * from storage.buckets where id = $1', [
    bucket,
  ]);
  if (!rows[0]) throw refuse('404', 'Bucket not found', 'Bucket not found');
  if (call.method === 'GET') {
    // On a public path the bucket's flag decides, elsewhere the caller's own rights. A file that
    // may not be read falls through to the last line and gets the same 404 as a missing one.
    const readable = visibility ? rows[0].public : await mayRead(db, call, bucket, name);
    if (readable) return sendFile(db, call, bucket, name);
  }
  if (call.method === 'POST' || call.method === 'PUT') {
    return keepFile(db, call, rows[0], bucket, name);
  }
  if (call.method === 'DELETE') return removeFiles(db, call, bucket);
  throw refuse('404', 'not_found', 'Object not found');
}

const mayRead = (db: Database, call: Call, bucket: string, name: string): Promise<boolean> =>
  db.as(call.claims, async (tx) => {
    const found = 'select from storage.objects where bucket_id = $1 and name = $2';
    return (await tx.query(found, [bucket, name])).rows.length > 0;
  });

/**
 * Reads as the owner, past the policies, so the right to read must have been checked before, as
 * answerStorage does.
 */
async function sendFile(db: Database, call: Call, bucket: string, name: string): Promise<Answer> {
  const { rows } = await db.asOwner.query<{ type: string; content: Uint8Array }>(
    `select type, content from local_server.files
     where object_id = (select id from storage.objects where bucket_id = $1 and name = $2)`,
    [bucket, name],
  );
  if (!rows[0]) throw refuse('404', 'not_found', 'Object not found');
  const size = rows[0].content.length;
  // Both ends are inclusive: 0 to 99 is cut with subarray(0, 100) and gives 100 bytes.
  const { start, end, partial } = wantedBytes(call.headers.range, size);
  if (partial && start > end)
    return { status: 416, headers: { 'content-range': `bytes */${size}` } };
  return {
    status: partial ? 206 : 200,
    headers: {
      'accept-ranges': 'bytes',
      ...(partial && { 'content-range': `bytes ${start}-${end}/${size}` }),
      'content-type': rows[0].type,
      'cache-control': 'no-cache',
      // Files come from people: a browser must never run one as a page of this site.
      'content-security-policy': 'sandbox',
      'x-content-type-options': 'nosniff',
    },
    body: Buffer.from(rows[0].content.subarray(start, end + 1)),
  };
}

/**
 * Limits are checked before anything is written. The row in storage.objects goes in under the
 * caller's rights, and the owner stores the content under its id after that has succeeded.
 */
async function keepFile(
  db: Database,
  call: Call,
  limits: Bucket,
  bucket: string,
  name: string,
): Promise<Answer> {
  const { type, content } = await sentFile(call);
  if (limits.file_size_limit && content.length > limits.file_size_limit) {
    throw refuse('413', 'Payload too large', 'The object exceeded the maximum allowed size');
  }
  if (limits.allowed_mime_types && !limits.allowed_mime_types.includes(type)) {
    throw refuse('415', 'invalid_mime_type', `mime type ${type} is not supported`);
  }
  const replace = call.method === 'PUT' || call.headers['x-upsert'] === 'true';
  const id = await db
    .as(call.claims, async (tx) => {
      // A plain insert returns no id, since "returning" would also ask for the right to read the
      // row; so the id is made beforehand. When an upload replaces a file, the existing row's id
      // comes back and wins over the fresh one.
      const fresh = randomUUID();
      const { rows } = await tx.query<{ id: string }>(
        `insert into storage.objects (id, bucket_id, name, owner_id, metadata)
         values ($1, $2, $3, auth.uid()::text, $4)
         ${replace ? 'on conflict (bucket_id, name) do update set metadata = excluded.metadata, updated_at = now() returning id' : ''}`,
        [fresh, bucket, name, { mimetype: type, size: content.length }],
      );
      return rows[0]?.id ?? fresh;
    })
    .catch((error: { code?: string; message: string }) => {
      // These are the Postgres codes for a broken unique key and a missing right. Other errors
      // pass on unchanged.
      if (error.code === '23505') throw refuse('409', 'Duplicate', 'The resource already exists');
      if (error.code === '42501') throw refuse('403', 'Unauthorized', error.message);
      throw error;
    });
  await db.asOwner.query(
    `insert into local_server.files values ($1, $2, $3)
     on conflict (object_id) do update set type = excluded.type, content = excluded.content`,
    [id, type, content],
  );
  return { status: 200, body: { Id: id, Key: `${bucket}/${name}` } };
}

/** The client sends a file as a form, anything else as it is. */
async function sentFile(call: Call): Promise<{ type: string; content: Uint8Array }> {
  const type = call.headers['content-type'] ?? 'application/octet-stream';
  if (!type.startsWith('multipart/form-data')) return { type, content: call.body };
  // Response serves as the form parser, which needs the original content type because that carries
  // the boundary. A form that can't be parsed gives undefined and is refused like one without a
  // file.
  const form = await new Response(new Uint8Array(call.body), {
    headers: { 'content-type': type },
  })
    .formData()
    .catch(() => undefined);
  const file = form?.get('');
  if (!(file instanceof File)) throw refuse('400', 'invalid_request', 'No file in the form');
  return { type: file.type, content: new Uint8Array(await file.arrayBuffer()) };
}

/**
 * Names must equal an entry of prefixes exactly. Rows that the policies keep from the caller are
 * neither deleted nor listed, so the answer is 200 even when the list is empty.
 */
async function removeFiles(db: Database, call: Call, bucket: string): Promise<Answer> {
  const { prefixes } = readJson<{ prefixes: string[] }>(call.body);
  const { rows } = await db.as(call.claims, (tx) =>
    tx.query<object>(
      'delete from storage.objects where bucket_id = $1 and name = any ($2) returning *',
      [bucket, prefixes],
    ),
  );
  return { status: 200, body: rows };
}
