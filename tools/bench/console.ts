// What the teacher of a large school waits for on the bench's phone.
import type { Browser, Page } from 'playwright-core';
import { startServer } from '../../server/main.ts';
import { teacherSignIn, visitorClient } from '../../tests/help/school.ts';
import { enlargeSchool } from './large-school.ts';
import { middle, openCheapPhone, type Reading } from './reading.ts';

export const consolePage = '/auth/admin.html';

/** Runs in the page: notes when cards and a report have been painted, and how long each key took. */
function watch(): void {
  // Starts at 0 because Math.max needs a number; the other entries are absent until their moment
  // comes.
  const seen: Reading = { key: 0 };
  Object.assign(globalThis, { seen });
  // A frame callback runs before its paint and the timeout set in it runs afterwards, so the time
  // is taken when the frame has been drawn.
  const afterPaint = (note: () => void) => requestAnimationFrame(() => setTimeout(note));
  new MutationObserver(() => {
    for (const name of ['student-card', 'db-disc']) {
      // Several changes can arrive before the first note is written; the ??= below keeps the
      // earliest.
      if (name in seen || !document.querySelector(`.${name}`)) continue;
      afterPaint(() => (seen[name] ??= performance.now()));
    }
  }).observe(document, { childList: true, subtree: true });
  // Each click overwrites the last, so the dashboard is timed from the press on the pupil, not
  // from the earlier one in the search field.
  addEventListener('click', ({ timeStamp }) => (seen.click = timeStamp), true);
  addEventListener('keydown', ({ timeStamp }) =>
    afterPaint(() => (seen.key = Math.max(seen.key!, performance.now() - timeStamp))),
  );
}

/**
 * The init script runs again in each new document, so a second call on the same page starts with a
 * fresh seen.
 */
async function work(page: Page, url: string): Promise<Reading> {
  // Polling only delays when this side learns of it: the page has noted the time itself.
  const until = (name: string) => page.waitForFunction(`seen['${name}']`, null, { polling: 200 });
  await page.goto(url + consolePage);
  await until('student-card');
  await page.locator('#roster-search').click();
  await page.waitForTimeout(2000);
  await page.keyboard.type('ana costa', { delay: 200 });
  await page.locator('.student-open').first().click();
  await until('db-disc');
  const seen = await page.evaluate<Reading>('seen');
  return {
    'roster, ms': seen['student-card']!,
    'slowest key, ms': seen.key!,
    'dashboard, ms': seen['db-disc']! - seen.click!,
  };
}

export async function benchConsole(browser: Browser, siteDir: string, runs: number) {
  const { url, database, close } = await startServer({ port: 0, host: '127.0.0.1', siteDir });
  const visits: Record<string, Reading[]> = {
    'empty cache': [],
    'from sign-in': [],
    'next visit': [],
  };
  try {
    await enlargeSchool(database);
    // Signing in here and handing the session over as stored data keeps the sign-in out of the
    // figures.
    const { data } = await visitorClient(url).auth.signInWithPassword(teacherSignIn);
    const localStorage = [
      { name: 'sb-127-auth-token', value: JSON.stringify(data.session) },
      { name: 'klv-cached-role', value: 'admin' },
    ];
    // The port is chosen at start, so the origin has to come from the running server.
    const storageState = { cookies: [], origins: [{ origin: url, localStorage }] };
    for (let run = 0; run < runs; run += 1) {
      for (const first of ['empty cache', 'from sign-in']) {
        const { context, page } = await openCheapPhone(browser, { storageState });
        // Her way to the console: that page has fetched the typefaces and the backend's library.
        if (first === 'from sign-in')
          await page.goto(`${url}/auth/login.html`, { waitUntil: 'networkidle' });
        await page.addInitScript(watch);
        visits[first]!.push(await work(page, url));
        // Same context, so whatever the visit above left in the cache is still there.
        if (first === 'from sign-in') visits['next visit']!.push(await work(page, url));
        await context.close();
      }
    }
  } finally {
    await close();
  }
  const rows: Record<string, Reading> = {};
  for (const [name, readings] of Object.entries(visits)) {
    // Figure names come from the first reading, so the visits of one column must share them.
    for (const figure of Object.keys(readings[0]!)) {
      (rows[figure] ??= {})[name] = Math.round(middle(readings.map((one) => one[figure]!)));
    }
  }
  console.log(`${consolePage}, with 1,000 pupils and 100,000 results`);
  console.table(rows);
}
