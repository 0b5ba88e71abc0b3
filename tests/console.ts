// A school of its own for a file of the console's tests: they change what other tests count on.
import type { BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, beforeAll, onTestFinished } from 'vitest';
import { startServer, type RunningServer } from '../server/main.ts';
import { siteDir } from '../tools/build.ts';
import { desktop, visit } from './browser.ts';
import { introSeen } from './home.ts';
import { signInStudent, teacherSignIn, visitorClient } from './school.ts';

/**
 * Set once beforeAll has run, so it may be read inside tests and hooks but not while a file is
 * being loaded.
 */
export let school: RunningServer;

export function useOwnSchool(): void {
  beforeAll(async () => {
    // Port 0 lets the system pick a free one, so several schools can run side by side.
    school = await startServer({ port: 0, host: '127.0.0.1', siteDir });
  });
  afterAll(() => school.close());
}

/**
 * Runs as the database's owner. Values go in as parameters, $1 for the first, and not into the
 * query's text.
 */
export const sql = async <Row>(query: string, ...values: unknown[]) =>
  (await school.database.asOwner.query<Row>(query, values)).rows;

async function visitWith(
  path: string,
  size: BrowserContextOptions,
  stored: Record<string, string>,
) {
  // The mark of a complete cache is put last, so stored can't override it.
  const localStorage = Object.entries({ ...stored, 'klv-cache-complete': '1' }).map(
    ([name, value]) => ({ name, value }),
  );
  // localStorage belongs to an origin, port included, so this must be the address that the page is
  // opened under.
  const storageState = { cookies: [], origins: [{ origin: school.url, localStorage }] };
  const page = await visit(path, { ...size, baseURL: school.url, storageState }, introSeen);
  // Ties the page's end to the running test, so these helpers have to be called from within one.
  onTestFinished(() => page.context().close());
  return page;
}

export async function visitWithAccount(path: string, size = desktop, account = teacherSignIn) {
  const { data } = await visitorClient(school.url).auth.signInWithPassword(account);
  return visitWith(path, size, { 'sb-127-auth-token': JSON.stringify(data.session) });
}

export async function visitAsPupil(name: string, path: string, size = desktop) {
  const { access_token, ...record } = await signInStudent(school.url, name);
  // JSON leaves out undefined values, so the live client isn't stored with the record.
  const stored = JSON.stringify({ ...record, client: undefined });
  return visitWith(path, size, { 'klv-aluno': stored, 'klv-student-token': access_token });
}

export async function openConsole(size = desktop): Promise<Page> {
  const page = await visitWithAccount('/auth/admin.html', size);
  await page.locator('.student-card').first().waitFor();
  return page;
}

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().press('Enter');

/** Agrees to the question that the page has asked. */
export const agree = (page: Page) => page.locator('.klv-dialog .button').press('Enter');

export const textOf = async (page: Page, selector: string) =>
  (await page.locator(selector).allInnerTexts()).join(' | ').replace(/\s+/g, ' ').trim();
