// Each file of page tests has a fresh sample school: what it changes reaches no other file.
import { afterAll, beforeAll } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { siteDir } from '../tools/build.ts';

let server: RunningServer;

export function openOwnSchool(): void {
  beforeAll(async () => {
    server = await startServer({ port: 0, host: '127.0.0.1', siteDir });
  });
  afterAll(() => server.close());
}

export const schoolUrl = () => server.url;

/** Behind the doors, with every right. */
export const sql = async <Row = Record<string, unknown>>(query: string, ...values: unknown[]) =>
  (await server.database.asOwner.query<Row>(query, values)).rows;
