// Names in each page's head the modules that its scripts import, so that a phone far from the server
// fetches them together with the scripts and not after them.
import type { AstroIntegration } from 'astro';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Static imports only; what a script asks for later stays for later. */
const imports = /(?:from|import)\s*["'`]\.\/([\w.-]+\.js)["'`]/g;
const scripts = /<script type="module" src="\/assets\/app\/([\w.-]+)"/g;
const found = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map(([, name]) => name!);

export function preloadModules(): AstroIntegration {
  return {
    name: 'preload-modules',
    hooks: {
      'astro:build:done': ({ dir }) => {
        const site = fileURLToPath(dir);
        const modules = join(site, 'assets/app');
        const pages = readdirSync(site, { recursive: true, encoding: 'utf8' });
        for (const page of pages.filter((name) => name.endsWith('.html'))) {
          const markup = readFileSync(join(site, page), 'utf8');
          const entries = found(markup, scripts);
          const wanted = new Set(entries);
          for (const name of wanted) {
            for (const inner of found(readFileSync(join(modules, name), 'utf8'), imports)) {
              wanted.add(inner);
            }
          }
          const links = [...wanted]
            .filter((name) => !entries.includes(name))
            .map((name) => `<link rel="modulepreload" href="/assets/app/${name}">`);
          writeFileSync(join(site, page), markup.replace('</head>', `${links.join('')}</head>`));
        }
      },
    },
  };
}
