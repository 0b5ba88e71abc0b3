// npm test: types, build, then every test. Extra words go to the test runner:
// npm test -- src/book   runs only the tests below src/book.
import { findChromium } from './chromium.ts';
import { buildSite, run } from './build.ts';

const chromium = await findChromium();
run('astro', ['check', '--minimumSeverity', 'error']);
await buildSite();
run('vitest', ['run', ...process.argv.slice(2)], { CHROMIUM: chromium });
