// The PostgreSQL inside this process: the same tables, rights and procedures as a hosted project.
import { PGlite, type Transaction } from '@electric-sql/pglite';
import { pgcrypto } from '@electric-sql/pglite/contrib/pgcrypto';
import { createHash, randomBytes } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import type { IncomingHttpHeaders } from 'node:http';
import { join } from 'node:path';
import { claimFolder, FolderProblem } from './folder.ts';
import type { Claims } from './tokens.ts';

const root = new URL('..', import.meta.url).pathname;
const read = (path: string) => readFileSync(join(root, path), 'utf8');

export interface Database {
  /** One transaction with a person's own rights. `headers` are what its procedures may know of the request. */
  as<T>(
    claims: Claims,
    work: (tx: Transaction) => Promise<T>,
    headers?: IncomingHttpHeaders,
  ): Promise<T>;
  /** The same with every right: for what a hosted project does behind its own doors. */
  asOwner: PGlite;
  /** Signs and checks every token of this school. */
  secret: string;
  close(): Promise<void>;
}

/** Opens the data in a folder, or a fresh sample school in memory. */
export async function openDatabase(dataDir?: string): Promise<Database> {
  const release = dataDir ? claimFolder(dataDir) : () => {};
  const db = dataDir ? await openStored(join(dataDir, 'database')) : await openSample();
  const { rows } = await db.query<{ secret: string }>('select secret from private.token_key');
  return {
    asOwner: db,
    secret: rows[0]!.secret,
    as: (claims, work, headers = {}) =>
      db.transaction(async (tx) => {
        await tx.query(
          `select set_config('role', $1, true), set_config('request.jwt.claims', $2, true),
             set_config('request.headers', $3, true)`,
          [claims.role, JSON.stringify(claims), JSON.stringify(headers)],
        );
        // What a hosted project is told to run before each request.
        if (claims.sub) await tx.query('select private.refuse_void_token()');
        return work(tx);
      }),
    async close() {
      await db.close();
      release();
    },
  };
}

async function openStored(dataDir: string): Promise<PGlite> {
  const db = await PGlite.create({ dataDir, extensions: { pgcrypto } }).catch((cause: unknown) => {
    throw new FolderProblem(
      `The data in ${dataDir} can't be opened. Move that folder away to begin with a fresh sample school.`,
      { cause },
    );
  });
  await refuseOlderTables(db, dataDir);
  await bringUpToDate(db);
  return db;
}

/** Data whose tables were made by scripts that have since been rewritten is left as it is. */
async function refuseOlderTables(db: PGlite, dataDir: string): Promise<void> {
  const current = new Map(allScripts().map(({ name, content }) => [name, content]));
  const applied = [...(await readApplied(db))].filter(([name]) => !name.startsWith(seeds));
  if (applied.every(([name, content]) => current.get(name) === content)) return;
  await db.close();
  throw new FolderProblem(
    `The data in ${dataDir} comes from an older version, whose tables were different. It is all still there.
Move that folder away to begin with a fresh sample school, or go on with it in the version that made it.`,
  );
}

type DatabaseError = Error & { position?: string };

interface Script {
  /** Its path in this repository. */
  name: string;
  content: string;
}

const scriptsIn = (folder: string): Script[] =>
  readdirSync(join(root, folder))
    .filter((name) => name.endsWith('.sql'))
    .sort()
    .map((file) => `${folder}/${file}`)
    .map((name) => ({ name, content: read(name) }));

/** What a hosted project starts with, then the library's own migrations. */
const allScripts = () => ['server/hosted', 'supabase/migrations'].flatMap(scriptsIn);

/** The sample school. A file runs again when it has changed, so it must bear being run twice. */
const allSeeds = () => scriptsIn(seeds);
const seeds = 'supabase/seeds';

/** Runs what is new: each script once, in order; then the sample school when it has grown. */
async function bringUpToDate(db: PGlite): Promise<void> {
  const applied = await readApplied(db);
  const run = (script: Script) =>
    db.transaction(async (tx) => {
      await tx.exec(script.content).catch(({ message, position }: DatabaseError) => {
        const line = script.content.slice(0, Number(position ?? 0)).split('\n').length;
        throw new Error(`${script.name}, line ${line}: ${message}`);
      });
      await tx.query(
        `insert into local_server.applied values ($1, $2)
         on conflict (name) do update set content = excluded.content`,
        [script.name, script.content],
      );
    });
  for (const script of allScripts()) {
    if (!applied.has(script.name)) await run(script);
  }
  await db.query(`insert into private.token_key (secret) values ($1) on conflict do nothing`, [
    randomBytes(32).toString('hex'),
  ]);
  for (const seed of allSeeds()) {
    if (applied.get(seed.name) !== seed.content) await run(seed);
  }
  await watchPublishedTables(db);
}

async function readApplied(db: PGlite): Promise<Map<string, string>> {
  const fresh = await db.query(`select where to_regclass('local_server.applied') is null`);
  if (fresh.rows.length > 0) return new Map();
  const { rows } = await db.query<Script>('select name, content from local_server.applied');
  return new Map(rows.map(({ name, content }) => [name, content]));
}

/** Changes of the tables that the migrations publish reach the realtime socket through a trigger. */
async function watchPublishedTables(db: PGlite): Promise<void> {
  const { rows } = await db.query<{ table: string }>(
    `select format('%I.%I', schemaname, tablename) as table
     from pg_publication_tables where pubname = 'supabase_realtime'`,
  );
  for (const { table } of rows) {
    await db.exec(
      `create or replace trigger note_change after insert or update or delete on ${table}
       for each row execute function local_server.note_change()`,
    );
  }
}

async function openSample(): Promise<PGlite> {
  const loadDataDir = new Blob([readFileSync(await prepareSample())]);
  return PGlite.create({ loadDataDir, extensions: { pgcrypto } });
}

/** Keeps a ready sample school beside the packages, so that a fresh one opens at once. */
export async function prepareSample(): Promise<string> {
  const hash = createHash('sha256').update(read('node_modules/@electric-sql/pglite/package.json'));
  for (const { name, content } of [...allScripts(), ...allSeeds()])
    hash.update(name).update(content);
  const folder = join(root, 'node_modules/.cache/sample-school');
  const file = join(folder, `${hash.digest('hex').slice(0, 16)}.tar`);
  if (existsSync(file)) return file;

  const db = await PGlite.create({ extensions: { pgcrypto } });
  await bringUpToDate(db);
  const dump = await db.dumpDataDir('none');
  await db.close();
  mkdirSync(folder, { recursive: true });
  const unfinished = `${file}.${process.pid}`;
  writeFileSync(unfinished, Buffer.from(await dump.arrayBuffer()));
  renameSync(unfinished, file);
  for (const name of readdirSync(folder)) {
    const older = join(folder, name);
    if (name.endsWith('.tar') && older !== file) rmSync(older, { force: true });
  }
  return file;
}
