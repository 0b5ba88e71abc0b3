// npm test: types, build, then every test. Extra words go to the test runner:
// npm test -- src/book   runs only the tests below src/book.
// With BOOK= a pupil plays that book, and its own tests run.
import { existsSync } from 'node:fs';
import { findChromium } from './chromium.ts';
import { buildSite, checkTypes, run } from './build.ts';
import { chosenBook } from './one-book.ts';

const folder = `src/books/${chosenBook}/`;
const widgets = existsSync(`${folder}activities`) ? ['book-widgets'] : [];
const chosen = chosenBook ? [folder, 'every-book', ...widgets] : [];
const asked = process.argv.slice(2);

// Ctrl-C ends the step that runs; then this process ends too, and clears up behind itself.
process.on('SIGINT', () => {});
const chromium = await findChromium();
const types = checkTypes();
await buildSite();
await types;
run('vitest', ['run', ...(asked.length > 0 ? asked : chosen)], { CHROMIUM: chromium });
