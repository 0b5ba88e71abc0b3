// The shelf offers a book only when its page has more than 1000 lines; a shorter one would stand
// there sealed, so the build refuses it.
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { AstroIntegration } from 'astro';
import { isBookPage } from '../school/book-address.ts';

const leastLines = 1001;

export function refuseShortBooks({ onlyWarn = false } = {}): AstroIntegration {
  return {
    name: 'refuse-short-books',
    hooks: {
      'astro:build:done': async ({ dir }) => {
        const books = join(fileURLToPath(dir), 'livros');
        for (const name of await readdir(books, { recursive: true })) {
          if (!name.endsWith('.html') || !isBookPage(`/livros/${name}`)) continue;
          if (name.startsWith('galeria')) continue;
          const page = await readFile(join(books, name), 'utf8');
          const lines = page.split('\n').length;
          // A page that only leads into a book is on no shelf, and a preview is meant to be sealed.
          if (lines >= leastLines || /data-(leads-to|preview)\b/.test(page)) continue;
          const problem = `livros/${name} has ${lines} lines; a book needs ${leastLines}.`;
          if (onlyWarn) console.warn(problem);
          else throw new Error(problem);
        }
      },
    },
  };
}
