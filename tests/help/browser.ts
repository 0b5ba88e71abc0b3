// A real Chromium for the page tests, at the two sizes the library is made for.
import {
  chromium,
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  type Page,
} from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach } from 'vitest';
import { openOwnSchool, schoolUrl } from './own-school.ts';

export const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
};
export const desktop: BrowserContextOptions = { viewport: { width: 1280, height: 800 } };

/**
 * Each window would load two hidden pages for the address bar's suggestions, which cost more than many a
 * test. The others are off in Playwright's own list, which this one replaces.
 */
const featuresOff = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'MediaRouter',
  'OptimizationHints',
  'PaintHolding',
  'ThirdPartyStoragePartitioning',
];

let browser: Browser;
const pageErrors: Error[] = [];

/**
 * Call once in a test file; a page that a test opens is closed when that test ends. Tests that run
 * `together` share a school, and each closes its own pages.
 */
export function useBrowser({ flags = [] as string[], together = false } = {}) {
  openOwnSchool(together ? beforeAll : beforeEach);
  beforeAll(async () => {
    browser = await chromium.launch({
      executablePath: process.env.CHROMIUM ?? 'chromium',
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--mute-audio',
        '--disable-gpu',
        `--disable-features=${featuresOff.join()}`,
        '--use-fake-device-for-media-stream',
        ...flags,
      ],
    });
  });
  // An open page goes on animating, at the cost of every test after it.
  const after = together ? afterAll : afterEach;
  after(async () => {
    await Promise.all(browser.contexts().map((context) => context.close()));
    const [error] = pageErrors.splice(0);
    if (error) throw error;
  });
  afterAll(() => browser.close());
}

/**
 * A new visitor: her own empty device store. Page errors fail the test that caused them.
 * `prepare` may fill her device before the first page loads.
 */
export async function visit(
  path: string,
  options: BrowserContextOptions = phone,
  prepare?: (context: BrowserContext) => Promise<unknown>,
): Promise<Page> {
  const context = await browser.newContext({
    baseURL: schoolUrl(),
    locale: 'pt-BR',
    // The offline tests let the worker in; elsewhere it would hide requests from the test.
    serviceWorkers: 'block',
    ...options,
  });
  await prepare?.(context);
  const page = await context.newPage();
  page.on('pageerror', (error) => pageErrors.push(error));
  await page.goto(path);
  return page;
}
