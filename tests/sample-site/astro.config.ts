import site from '../../astro.config.ts';

// Pages that only the tests see, printed by the same kit as the library's.
export default {
  ...site,
  integrations: [],
  srcDir: '.',
  outDir: '../../node_modules/.cache/sample-site',
};
