// A sample school for one test file alone: what it publishes or changes reaches no other test.
import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { siteDir } from '../tools/build.ts';
import { phone, visit } from './browser.ts';
import { introSeen } from './home.ts';
import { signInStudent, teacherSignIn, visitorClient } from './school.ts';

/** What a device holds after this student's name, or this account's e-mail, has signed in. */
async function deviceStore(url: string, who: string): Promise<Record<string, string>> {
  if (who.includes('@')) {
    const given =
      who === teacherSignIn.email ? teacherSignIn : { email: who, password: 'pergaminho' };
    const { data } = await visitorClient(url).auth.signInWithPassword(given);
    return { 'sb-127-auth-token': JSON.stringify(data.session) };
  }
  const { access_token, ...student } = await signInStudent(url, who);
  const record = JSON.stringify({ ...student, client: undefined });
  return { 'klv-aluno': record, 'klv-student-token': access_token };
}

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
      const stored = Object.entries(who ? await deviceStore(server.url, who) : {});
      const localStorage = stored.map(([name, value]) => ({ name, value }));
      const storageState = { cookies: [], origins: [{ origin: server.url, localStorage }] };
      return visit(path, { ...screen, baseURL: server.url, storageState }, async (context) => {
        for (const step of [introSeen, ...prepare]) await step(context);
      });
    },
  };
}
