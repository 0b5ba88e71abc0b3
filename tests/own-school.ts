// Each test has a fresh sample school. Emptying a table between tests would not do: a page
// writes its last rows as it closes, and they may arrive after the next test has begun.
import { beforeEach } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { siteDir } from '../tools/build.ts';

let server: RunningServer;

export function openOwnSchool(): void {
  beforeEach(async () => {
    server = await startServer({ port: 0, host: '127.0.0.1', siteDir });
    return server.close;
  });
}

export const schoolUrl = () => server.url;

/** Behind the doors, with every right. */
export const sql = async <Row = Record<string, unknown>>(query: string, ...values: unknown[]) =>
  (await server.database.asOwner.query<Row>(query, values)).rows;
