// Each test has a fresh sample school and a server of its own. Emptying a table between tests would
// not do: a page writes its last rows as it closes, and they may arrive after the next test has begun.
import { afterAll, beforeAll, beforeEach } from 'vitest';
import { openDatabase, type Database } from '../server/database.ts';
import { startServer, type RunningServer } from '../server/main.ts';
import { siteDir } from '../tools/build.ts';
import { keepTables } from './keep-tables.ts';

let database: Database;
let server: RunningServer;

export function openOwnSchool(): void {
  let refill: () => Promise<unknown>;
  // One database a file: opening and closing it for each test takes seconds, and crashes V8 at times.
  beforeAll(async () => {
    database = await openDatabase();
    refill = await keepTables(database.asOwner);
  });
  beforeEach(async () => {
    await refill();
    server = await startServer({ port: 0, host: '127.0.0.1', siteDir, database });
    return server.close;
  });
  afterAll(() => database.close());
}

export const schoolUrl = () => server.url;

/** Behind the doors, with every right. */
export const sql = async <Row = Record<string, unknown>>(query: string, ...values: unknown[]) =>
  (await database.asOwner.query<Row>(query, values)).rows;
