// npm run bench: what a cheap phone on a slow mobile network waits for. Prints, judges nothing.
// Other pages: npm run bench -- /index.html /auth/chat.html
import { chromium, type Browser } from 'playwright-core';
import { startServer } from '../server/main.ts';
import { buildSite, siteDir } from './build.ts';
import { findChromium } from './chromium.ts';

const usual = ['/index.html', '/auth/login.html', '/livros/1-serie/artes/1-bimestre.html'];

/** A processor four times slower than this one; 1.6 Mbit/s with a long way to the server. */
const slowProcessor = { rate: 4 };
const slowNetwork = {
  offline: false,
  latency: 150,
  downloadThroughput: (1.6 * 1024 * 1024) / 8,
  uploadThroughput: (0.75 * 1024 * 1024) / 8,
};

interface Reading {
  /** Bytes as they travelled, of what the browser needs before the page can be read. */
  markup: number;
  style: number;
  script: number;
  /** Milliseconds until the largest picture or text was painted. */
  largestPaint: number;
  /** The longest time in which the page could answer no touch. */
  blocked: number;
}

const kinds: Record<string, 'markup' | 'style' | 'script'> = {
  Document: 'markup',
  Stylesheet: 'style',
  Script: 'script',
};

async function read(browser: Browser, url: string): Promise<Reading> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Page.enable');
  await devtools.send('Network.emulateNetworkConditions', slowNetwork);
  await devtools.send('Emulation.setCPUThrottlingRate', slowProcessor);

  const reading: Reading = { markup: 0, style: 0, script: 0, largestPaint: 0, blocked: 0 };
  const requests = new Map<string, string>();
  let readable = false;
  devtools.on('Page.domContentEventFired', () => (readable = true));
  devtools.on('Network.responseReceived', ({ requestId, type }) => requests.set(requestId, type));
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const kind = kinds[requests.get(requestId) ?? ''];
    if (kind && !readable) reading[kind] += encodedDataLength;
  });
  await page.addInitScript(() => {
    const seen = { largestPaint: 0, blocked: 0 };
    Object.assign(globalThis, { seen });
    new PerformanceObserver((list) => {
      for (const { startTime } of list.getEntries()) seen.largestPaint = startTime;
    }).observe({ type: 'largest-contentful-paint', buffered: true });
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) seen.blocked = Math.max(seen.blocked, duration);
    }).observe({ type: 'longtask', buffered: true });
  });

  await page.goto(url, { waitUntil: 'load', timeout: 60_000 });
  await page.waitForLoadState('networkidle', { timeout: 15_000 }).catch(() => {});
  Object.assign(reading, await page.evaluate('seen'));
  await context.close();
  return reading;
}

const pages = process.argv.slice(2);
const executablePath = await findChromium();
await buildSite();
const server = await startServer({ port: 0, host: '127.0.0.1', siteDir });
const browser = await chromium.launch({ executablePath });
try {
  const kilobytes = (bytes: number) => `${(bytes / 1024).toFixed(1)} KB`;
  const rows: Record<string, Record<string, string>> = {};
  for (const path of pages.length ? pages : usual) {
    const reading = await read(browser, server.url + path);
    rows[path] = {
      markup: kilobytes(reading.markup),
      style: kilobytes(reading.style),
      script: kilobytes(reading.script),
      'largest paint': `${Math.round(reading.largestPaint)} ms`,
      'longest block': `${Math.round(reading.blocked)} ms`,
    };
  }
  console.table(rows);
} finally {
  await browser.close();
  await server.close();
}
