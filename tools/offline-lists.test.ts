/*
 * Builds a small site in a temporary folder and runs writeOfflineLists on it twice, first with a
 * script missing, then with it in place.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { webManifest } from '../src/offline/web-manifest.ts';
import { writeOfflineLists } from './offline-lists.ts';

test('the lists take what the build made, except unwritten books, and refuse a missing file', async () => {
  const site = mkdtempSync(join(tmpdir(), 'offline-lists-'));
  onTestFinished(() => rmSync(site, { recursive: true }));
  // The default text is JSON because updates.json gets parsed.
  const write = (path: string, text = '{}') => {
    mkdirSync(dirname(join(site, path)), { recursive: true });
    writeFileSync(join(site, path), text);
  };
  for (const { src } of webManifest.icons) write(src);
  for (const path of [
    'index.html',
    'updates.json',
    'games/new/index.html',
    'livros/a/2-bimestre.html',
    'livros/a/prova-1.html',
  ])
    write(path);
  // The other two books hold only '{}': that leaves 2-bimestre.html out of the list below, but not
  // prova-1.html.
  write('livros/a/1-bimestre.html', `${'\n'.repeat(1000)}<script src="/assets/app/a.12345678.js">`);
  await expect(writeOfflineLists(site)).rejects.toThrow('names ./assets/app/a.12345678.js');

  write('assets/app/a.12345678.js');
  await writeOfflineLists(site);
  // The lists are printed as JSON on the first line of sw.js; the dot stops at the line's end, so
  // none of the worker's code is caught.
  const { shell, books } = JSON.parse(
    /= (.*);/.exec(readFileSync(join(site, 'sw.js'), 'utf8'))![1]!,
  );
  expect(Object.keys(shell)).toContain('./games/new/index.html');
  expect(Object.keys(books)).toEqual(['./livros/a/1-bimestre.html', './livros/a/prova-1.html']);
});
