import { defineConfig } from 'vitest/config';
import { chosenBook, oneBook } from './tools/one-book.ts';

export default defineConfig({
  test: {
    projects: [
      {
        // Rules, SQL and the server: plain Node, beside the code they test.
        plugins: [oneBook()],
        test: {
          name: 'rules',
          sequence: { groupOrder: 0 },
          include: ['{src,server,supabase,tools}/**/*.test.ts'],
          exclude: ['**/page.test.ts'],
          globalSetup: ['tests/help/sample.setup.ts'],
          // Opening a database may take a busy machine a whole minute.
          testTimeout: 120_000,
          hookTimeout: 120_000,
        },
      },
      {
        // Pages: the built site with a fresh sample school for each test, in a real Chromium. What only
        // one book has is tested in that book's folder.
        test: {
          name: 'pages',
          sequence: { groupOrder: 1 },
          include: ['tests/**/*.test.ts', `src/books/${chosenBook ?? '**'}/page.test.ts`],
          globalSetup: ['tests/help/server.setup.ts'],
          testTimeout: 120_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 15_000 } },
          // Each keeps about two processors busy: its browser, its server and its database.
          maxWorkers: '50%',
          // A worker keeps its database and its modules from file to file.
          isolate: false,
        },
      },
    ],
  },
});
