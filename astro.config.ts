import { defineConfig } from 'astro/config';
import { refuseShortBooks } from './src/book/short-books.ts';
import { ownFolder, siteDir } from './tools/build.ts';
import { codeSplitting } from './tools/chunks.ts';
import { chosenBook, oneBook } from './tools/one-book.ts';
import { offlineLists } from './tools/offline-lists.ts';
import { browsers, plainHeights } from './tools/old-phones.ts';
import { preloadModules } from './tools/preload-modules.ts';

const backend = process.env.BACKEND_URL;

export default defineConfig({
  // Page addresses end in ".html": stored keys and server rows contain them.
  // Styles stand in the page: as files they would keep the first paint waiting for the server.
  build: { format: 'file', assets: 'assets/app', inlineStylesheets: 'always' },
  compressHTML: false,
  outDir: siteDir,
  ...(ownFolder && { cacheDir: `${ownFolder}/astro` }),
  devToolbar: { enabled: false },
  integrations: [
    refuseShortBooks({ onlyWarn: Boolean(chosenBook) }),
    preloadModules(),
    offlineLists(),
  ],
  vite: {
    ...(ownFolder && { cacheDir: `${ownFolder}/vite` }),
    build: { cssTarget: browsers },
    css: { postcss: { plugins: [plainHeights] } },
    plugins: [oneBook()],
    environments: {
      client: {
        build: {
          target: browsers,
          rolldownOptions: {
            output: {
              // A page runs only what it imports, also of a file that it shares with others.
              strictExecutionOrder: true,
              codeSplitting,
            },
          },
        },
      },
    },
    server: {
      // npm run dev: the backend answers beside the pages, as it does after a build.
      proxy: backend
        ? Object.fromEntries(
            ['rest', 'auth', 'realtime', 'storage', 'functions'].map((service) => [
              `/${service}/v1`,
              { target: backend, ws: true },
            ]),
          )
        : {},
    },
  },
});
