// One first visit to a page on a cheap phone, and what it cost.
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';

/** A processor four times slower than this one; 1.6 Mbit/s with a long way to the server. */
const slowProcessor = { rate: 4 };
export const slowNetwork = {
  offline: false,
  latency: 150,
  downloadThroughput: (1.6 * 1024 * 1024) / 8,
  uploadThroughput: (0.75 * 1024 * 1024) / 8,
};

/** Each figure's name ends in its unit. Bytes are counted as they travelled. */
export type Reading = Record<string, number>;

/** Runs in the page before its own scripts. */
function watch() {
  const seen = { first: 0, largest: 0, shift: 0 };
  Object.assign(globalThis, { seen });
  const on = (type: string, note: (entry: PerformanceEntry) => void) =>
    new PerformanceObserver((list) => list.getEntries().forEach(note)).observe({
      type,
      buffered: true,
    });
  on('paint', ({ startTime }) => (seen.first = startTime));
  on('largest-contentful-paint', ({ startTime }) => (seen.largest = startTime));
  on('layout-shift', (entry) => (seen.shift += (entry as unknown as { value: number }).value));
}

interface Traced {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  args?: { beginData?: { url?: string; frame?: string }; data?: { frame?: string } };
}

/**
 * What tasks take beyond 50 ms is time in which the page answers no touch. From the browser's trace:
 * the page's own list of long tasks leaves out most of those that lay it out and paint it.
 */
function blockedTimes(trace: Buffer, url: string): Reading {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: Traced[] };
  const parsing = traceEvents.find(({ args }) => args?.beginData?.url === url)!;
  const own = traceEvents.filter(({ pid, tid }) => pid === parsing.pid && tid === parsing.tid);
  // Each drawing is a document with a load of its own.
  const { frame } = parsing.args!.beginData!;
  const loaded = own.find(
    ({ name, ts, args }) => name === 'MarkLoad' && args?.data?.frame === frame && ts > parsing.ts,
  )!.ts;
  // Listing the requests has the browser copy the page's whole text when it has arrived: no pupil's does.
  const copied = own.filter(({ name }) => name === 'DocumentLoader::BodyLoadingFinished');
  const isOurs = ({ ts, dur = 0 }: Traced) =>
    copied.some((copy) => copy.ts >= ts && copy.ts < ts + dur);
  // A desktop's page waits for another process whenever it needs a letter in a new size. A phone's doesn't.
  const waits = own.filter(({ name }) => /^(WebSandboxSupportLinux|FontDataManager)::/.test(name));
  const lasts = ({ ts, dur = 0 }: Traced) =>
    waits
      .filter((wait) => wait.ts >= ts && wait.ts < ts + dur)
      .reduce((left, wait) => left - (wait.dur ?? 0), dur) / 1000;
  const blocked = (early: boolean) =>
    own
      .filter((task) => task.name === 'RunTask' && task.ts < loaded === early && !isOurs(task))
      .reduce((sum, task) => sum + Math.max(0, lasts(task) - 50), 0);
  return { 'blocked while loading, ms': blocked(true), 'blocked afterwards, ms': blocked(false) };
}

/** The middle one of a quiz's confirmations, from the tap to the frame with the explanation. */
async function tapToExplanation(page: Page): Promise<number> {
  const times = await page.evaluate(async () => {
    const painted = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const rest = () => new Promise((done) => setTimeout(done, 500));
    const quiz = document.querySelector('.quiz-section')!;
    const press = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();
    const taken: number[] = [];
    for (const card of [...quiz.querySelectorAll('.qmc-card')].slice(0, 4)) {
      globalThis.goTo?.(card.id);
      await rest();
      press(`#${card.id} .qmc-opt`);
      await rest();
      const start = performance.now();
      press('.klv-quiz-confirm-btn');
      await painted();
      taken.push(performance.now() - start);
      press('#klv-quiz-warn-yes');
    }
    // The first one opens the notice instead.
    return taken.slice(1);
  });
  return middle(times);
}

/** Milliseconds a second that all of the browser's processes work while she reads on. */
export async function idleCost(browser: Browser, page: Page): Promise<number> {
  const devtools = await browser.newBrowserCDPSession();
  const spent = async () => {
    const { processInfo } = await devtools.send('SystemInfo.getProcessInfo');
    return new Map(processInfo.map(({ id, cpuTime }) => [id, cpuTime * 1000]));
  };
  // Until the mascot's face is at rest again.
  await page.waitForTimeout(4500);
  const before = await spent();
  await page.waitForTimeout(5000);
  const after = [...(await spent())];
  return after.reduce((sum, [id, time]) => sum + time - (before.get(id) ?? time), 0) / 5;
}

export const middle = (values: number[]) =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)]!;

export async function openCheapPhone(browser: Browser, options: BrowserContextOptions = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    // What the offline copy fetches afterwards is not this page's.
    serviceWorkers: 'block',
    ...options,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Page.enable');
  await devtools.send('Network.emulateNetworkConditions', slowNetwork);
  await devtools.send('Emulation.setCPUThrottlingRate', slowProcessor);
  return { context, page, devtools };
}

export async function read(browser: Browser, url: string): Promise<Reading> {
  const { context, page, devtools } = await openCheapPhone(browser);
  const files = new Map<string, { type?: string; early: boolean; size: number }>();
  let early = true;
  devtools.on('Page.loadEventFired', () => (early = false));
  devtools.on('Network.requestWillBeSent', ({ requestId, request, type }) => {
    if (request.url.startsWith('http')) files.set(requestId, { type, early, size: 0 });
  });
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const file = files.get(requestId);
    if (file) file.size = encodedDataLength / 1024;
  });
  await page.addInitScript(watch);

  await browser.startTracing(page, {
    categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'loading', 'fonts'],
  });
  await page.goto(url, { waitUntil: 'load', timeout: 60_000 });
  await page.waitForLoadState('networkidle', { timeout: 15_000 }).catch(() => {});
  // What comes late, a typeface or the mascot's greeting, may still move the page.
  await page.waitForTimeout(2500);
  const seen = await page.evaluate<Record<string, number>>(
    `({ ...seen, ready: performance.getEntriesByType('navigation')[0].domContentLoadedEventEnd })`,
  );
  const all = [...files.values()];
  const first = all.filter((file) => file.early);
  const size = (some: typeof all, type?: string) =>
    some.reduce((sum, file) => sum + (!type || file.type === type ? file.size : 0), 0);
  const reading: Reading = {
    'first paint, ms': seen.first!,
    'largest paint, ms': seen.largest!,
    'scripts ready, ms': seen.ready!,
    ...blockedTimes(await browser.stopTracing(), url),
    'layout shift': seen.shift!,
    'requests before load': first.length,
    'before load, KB': size(first),
    '  markup, KB': size(first, 'Document'),
    '  style, KB': size(first, 'Stylesheet'),
    '  script, KB': size(first, 'Script'),
    '  typefaces, KB': size(first, 'Font'),
    'in all, KB': size(all),
  };
  if (await page.locator('.qmc-card').count())
    reading['tap to explanation, ms'] = await tapToExplanation(page);
  // The slowing down is itself work for the processor.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  reading['at rest, ms a second'] = await idleCost(browser, page);
  await context.close();
  return reading;
}
