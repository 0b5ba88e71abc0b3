// Names in each page's head the modules that its scripts import, so that a phone far from the server
// fetches them together with the scripts and not after them. A small script that only starts its
// modules is written into the page itself.
import type { AstroIntegration } from 'astro';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Static imports only; what a script asks for later stays for later. */
const imports = /(?:from|import)\s*["'`]\.\/([\w.-]+\.js)["'`]/g;
const scripts = /<script type="module" src="\/assets\/app\/([\w.-]+)"><\/script>/g;
const relative = /(["'`])\.\/([\w.-]+\.js)(?=["'`])/g;
/** A page that shows nothing without a late chunk names it. */
const named = /<meta name="klv-preload" content="(\w+)"/g;
const small = 4096;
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
        const code = new Map(
          readdirSync(modules)
            .filter((name) => name.endsWith('.js'))
            .map((name) => [name, readFileSync(join(modules, name), 'utf8')]),
        );
        // What another module imports must stay a file, or it would run twice.
        const imported = new Set(
          [...code.values()].flatMap((text) =>
            [...text.matchAll(relative)].map(([, , name]) => name),
          ),
        );
        const inPage = (tag: string, name: string) => {
          const text = code.get(name)!;
          if (
            text.length > small ||
            imported.has(name) ||
            /import\.meta|<\/script|<!--/i.test(text)
          )
            return tag;
          return `<script type="module">${text.replace(relative, '$1/assets/app/$2').trim()}</script>`;
        };
        for (const page of pages.filter((name) => name.endsWith('.html'))) {
          const markup = readFileSync(join(site, page), 'utf8');
          const entries = found(markup, scripts);
          const wanted = new Set(entries);
          for (const chunk of found(markup, named)) {
            for (const name of code.keys()) if (name.startsWith(`${chunk}.`)) wanted.add(name);
          }
          for (const name of wanted) {
            for (const inner of found(code.get(name)!, imports)) {
              wanted.add(inner);
            }
          }
          const links = [...wanted]
            .filter((name) => !entries.includes(name))
            .map((name) => `<link rel="modulepreload" href="/assets/app/${name}">`);
          const written = markup.replace(scripts, inPage);
          writeFileSync(join(site, page), written.replace('</head>', `${links.join('')}</head>`));
        }
      },
    },
  };
}
