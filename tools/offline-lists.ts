// After the build: writes the lists of what a device keeps, the web application's manifest, and the
// worker that installs them. The lists are whatever the build made; nobody keeps them by hand.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { AstroIntegration } from 'astro';
import {
  canHaveNeeds,
  isAudio,
  isBook,
  isDeferredRemoteEntry,
  isFilm,
  needsOf,
} from '../src/offline/paths.ts';
import type { Build } from '../src/offline/protocol.ts';
import { webManifest } from '../src/offline/web-manifest.ts';
import { bimesters, LIBRARY_CONFIG } from '../src/school/catalogue.ts';
import { countLines, isUnwrittenBook } from '../src/school/publication.ts';
import { loneScript } from './lone-script.ts';

/** The worker computes the same of what it keeps. */
const versionOf = (content: string | Buffer) =>
  createHash('sha256').update(content).digest('hex').slice(0, 12);

/** No list holds these: the worker, the list of lists, the application's package, hidden files. */
const unlisted = /^\.\/(sw\.js|content-manifest\.json|404\.html)$|\.apk$|\/\./;

/** Every place on a shelf. One without a page is listed as unpublished, so a device drops it. */
const shelfPlaces = Object.values(LIBRARY_CONFIG)
  .flatMap(({ groups }) => groups.flatMap(({ disciplines }) => disciplines))
  .flatMap(({ path }) => bimesters.map((bimester) => `${path}/${bimester}-bimestre.html`));

export async function writeOfflineLists(site: string, remoteOrigin = ''): Promise<void> {
  const read = (path: string) => readFileSync(join(site, path));
  const write = (name: string, list: object) =>
    writeFileSync(join(site, name), JSON.stringify(list));
  const versions = (paths: string[]) =>
    Object.fromEntries(paths.map((path) => [path, versionOf(read(path))]));
  const listFiles = () =>
    readdirSync(site, { recursive: true, withFileTypes: true })
      .filter((file) => file.isFile())
      .map(
        ({ parentPath, name }) =>
          `./${relative(site, join(parentPath, name)).replaceAll(sep, '/')}`,
      )
      .filter((path) => !unlisted.test(path))
      .sort();

  const pages = listFiles().filter(isBook);
  const books = [...new Set([...pages, ...shelfPlaces])].map((url) => {
    if (!pages.includes(url)) return { url, version: '', published: false, lineCount: 0 };
    const text = read(url).toString();
    return {
      url,
      version: versionOf(read(url)),
      published: !isUnwrittenBook(url, text),
      lineCount: countLines(text),
    };
  });
  write('cache-manifest.json', { version: versionOf(JSON.stringify(books)), books });
  write('manifest.json', webManifest);

  const files = listFiles();
  refuseMissing(files, (path) => read(path).toString());
  const others = files.filter((path) => !isBook(path) && !isDeferredRemoteEntry(path));
  const shell = [
    ...new Set(['./index.html', ...others.filter((path) => !path.startsWith('./assets/'))]),
  ];
  const assets = others.filter((path) => path.startsWith('./assets/'));
  // The feed changes without the content; it is always asked of the network.
  const content = {
    shell: shell.filter((path) => path !== './updates.json'),
    assets,
    audio: files.filter(isAudio),
    media: files.filter(isFilm),
  };
  const contentVersions = versions(Object.values(content).flat());
  write('content-manifest.json', {
    version: versionOf(JSON.stringify(contentVersions)),
    booksManifest: './cache-manifest.json',
    ...content,
    versions: contentVersions,
    updateAnnouncement: JSON.parse(read('./updates.json').toString()).updateAnnouncement,
  });

  const lists = {
    remoteOrigin,
    shell: versions([...shell, './content-manifest.json', ...assets]),
    books: versions(books.filter(({ published }) => published).map(({ url }) => url)),
    media: versions([...content.media, ...content.audio]),
  };
  const code = await bundleWorker();
  const printed: Build = { version: versionOf(JSON.stringify(lists) + code), ...lists };
  writeFileSync(join(site, 'sw.js'), `const BUILD = ${JSON.stringify(printed)};\n${code}`);
}

/** The worker keeps no page whose needs it can't get, so such a page would never open offline. */
function refuseMissing(files: string[], read: (path: string) => string): void {
  const present = new Set(files);
  const demand = (needs: string[], by: string) => {
    const missing = needs.find((need) => !present.has(decodeURI(need)));
    if (missing) throw new Error(`${by} names ${missing}, which the build didn't make.`);
  };
  demand(['./index.html', './updates.json'], 'The install list');
  demand(
    webManifest.icons.map(({ src }) => src),
    'manifest.json',
  );
  for (const path of files.filter(canHaveNeeds)) demand(needsOf(path, read(path)), path);
}

const bundleWorker = () =>
  loneScript(fileURLToPath(new URL('../src/offline/worker/main.ts', import.meta.url)));

/** Last of the integrations: the versions are those of the pages as they are served. */
export function offlineLists(): AstroIntegration {
  let webHost = '';
  return {
    name: 'offline-lists',
    hooks: {
      'astro:config:setup': ({ updateConfig }) => {
        const configResolved = ({ env }: { env: Record<string, string> }) => {
          webHost = env.PUBLIC_WEB_HOST?.trim() || webHost;
        };
        updateConfig({ vite: { plugins: [{ name: 'offline-settings', configResolved }] } });
      },
      'astro:build:done': ({ dir }) =>
        writeOfflineLists(fileURLToPath(dir), webHost && new URL(webHost).origin),
    },
  };
}
