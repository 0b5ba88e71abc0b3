// A sample school for one test file alone: what it publishes or changes reaches no other test.
import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { siteDir } from '../tools/build.ts';
import { phone, visit } from './browser.ts';
import { introSeen } from './home.ts';
import { accountDevice, studentDevice } from './signed-in.ts';

/** After this student's name, or this account's e-mail, has signed in. */
const signIn = (who: string, url: string) =>
  who.includes('@') ? accountDevice(who, url) : studentDevice(who, undefined, url);

export function useOwnSchool() {
  let server: RunningServer;
  beforeAll(async () => {
    server = await startServer({ port: 0, host: '127.0.0.1', siteDir });
  });
  afterAll(() => server.close());

  return {
    url: () => server.url,
    /** Behind the doors, with every right. */
    sql: async <Row = Record<string, unknown>>(query: string, ...values: unknown[]) =>
      (await server.database.asOwner.query<Row>(query, values)).rows,
    /** An empty `who` is a visitor. */
    async visitAs(
      who: string,
      path: string,
      screen: BrowserContextOptions = phone,
      ...prepare: ((context: BrowserContext) => Promise<unknown>)[]
    ): Promise<Page> {
      const device = who ? (await signIn(who, server.url)).device : {};
      return visit(path, { ...screen, baseURL: server.url, ...device }, async (context) => {
        for (const step of [introSeen, ...prepare]) await step(context);
      });
    },
  };
}
