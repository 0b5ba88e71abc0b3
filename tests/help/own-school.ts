// Each test has a fresh sample school and a server of its own. Emptying a table between tests would
// not do: a page writes its last rows as it closes, and they may arrive after the next test has begun.
import { beforeAll, beforeEach } from 'vitest';
import { openDatabase, type Database } from '../../server/database.ts';
import { startServer, type RunningServer } from '../../server/main.ts';
import { siteDir } from '../../tools/build.ts';
import { keepTables } from './keep-tables.ts';

/** One database for all the files of a worker: opening it takes seconds, and doing so often crashes V8. */
let school: { database: Database; refill: () => Promise<unknown> } | undefined;
let server: RunningServer;

async function openSchool() {
  const database = await openDatabase();
  return { database, refill: await keepTables(database.asOwner) };
}

export function openOwnSchool(before: typeof beforeAll = beforeEach): void {
  beforeAll(async () => void (school ??= await openSchool()));
  before(async () => {
    const { database, refill } = school!;
    await refill();
    server = await startServer({ port: 0, host: '127.0.0.1', siteDir, database });
    return server.close;
  });
}

export const schoolUrl = () => server.url;

/** Behind the doors, with every right. */
export const sql = async <Row = Record<string, unknown>>(query: string, ...values: unknown[]) =>
  (await server.database.asOwner.query<Row>(query, values)).rows;
