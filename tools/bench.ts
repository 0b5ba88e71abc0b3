// npm run bench: what a cheap phone on a slow mobile network waits for. Prints, judges nothing.
//   -- /index.html /auth/chat.html   other pages
//   -- home conversation way-back climber   what a pupil does after her first visit
//   -- --against ../old/dist         another build beside this one, turn by turn in the same run
//   -- --runs 5                      the middle one of so many visits
import { existsSync, readdirSync, statSync } from 'node:fs';
import { loadavg } from 'node:os';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { startServer } from '../server/main.ts';
import { benchConsole, consolePage } from './bench/console.ts';
import { benchExam, examPage } from './bench/exam.ts';
import { artsBook, scenes } from './bench/pupil.ts';
import { middle, read, type Reading } from './bench/reading.ts';
import { buildSite, siteDir } from './build.ts';
import { findChromium } from './chromium.ts';

/** The three books with the largest pages. */
function heaviestBooks(): string[] {
  const size = (path: string) => statSync(join(siteDir, path)).size;
  return readdirSync(join(siteDir, 'livros'), { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.html'))
    .map((name) => `/livros/${name}`)
    .sort((one, other) => size(other) - size(one))
    .slice(0, 3);
}

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { against: { type: 'string' }, runs: { type: 'string', default: '1' } },
});
const executablePath = await findChromium();
await buildSite();
const usual = ['/index.html', '/auth/login.html', artsBook, ...Object.keys(scenes)];
const pages = new Set(
  positionals.length ? positionals : [...usual, ...heaviestBooks(), consolePage, examPage],
);
const builds = await Promise.all(
  Object.entries({ ...(values.against && { other: resolve(values.against) }), now: siteDir }).map(
    async ([name, dir]) => {
      const server = await startServer({ port: 0, host: '127.0.0.1', siteDir: dir });
      return { name, dir, server };
    },
  ),
);
const browser = await chromium.launch({ executablePath });

async function visit(url: string): Promise<Reading> {
  // The server compresses a page when it is first asked for it.
  await fetch(url, { headers: { 'accept-encoding': 'br' } });
  return read(browser, url);
}

try {
  for (const path of pages) {
    if (path === examPage) {
      await benchExam(browser, siteDir);
      continue;
    }
    if (path === consolePage) {
      await benchConsole(browser, siteDir, Number(values.runs));
      continue;
    }
    const readings: Record<string, Reading[]> = {};
    for (let run = 0; run < Number(values.runs); run += 1) {
      for (const { name, dir, server } of builds) {
        const scene = scenes[path];
        if (scene) (readings[name] ??= []).push(await scene(browser, server));
        if (existsSync(join(dir, path)))
          (readings[name] ??= []).push(await visit(server.url + path));
      }
    }
    const rows: Record<string, Record<string, number>> = {};
    for (const [name, visits] of Object.entries(readings)) {
      for (const figure of Object.keys(visits[0]!)) {
        const value = middle(visits.map((visit) => visit[figure]!));
        (rows[figure] ??= {})[name] = Number(value.toFixed(value < 1 ? 3 : 0));
      }
    }
    console.log(`${path}, at load ${loadavg()[0]!.toFixed(0)}`);
    console.table(rows);
  }
} finally {
  await browser.close();
  await Promise.all(builds.map(({ server }) => server.close()));
}
