// Pupils' phones are five to seven years old. The build rewrites newer syntax for them; what it
// can't rewrite is named here, for the linter and for the test of the styles.
import type { Plugin } from 'postcss';

export const browsers = ['chrome90', 'safari15.4'];

const instead = (advice: string) => `Old phones don't have it: ${advice}.`;

/** Methods of lists, texts and sets. */
const methods = {
  at: 'use last() of platform/lists.ts, or an index',
  'findLast findLastIndex': 'reverse a copy, or filter',
  'toSorted toReversed toSpliced': 'change a copy',
  'union intersection difference symmetricDifference isSubsetOf isSupersetOf': 'filter a list',
  'checkVisibility showPopover showPicker throwIfAborted': 'do without',
};

/** Functions of the built-in objects. */
export const newerFunctions = {
  'Object.hasOwn': 'use a Map, or Object.keys()',
  'Object.groupBy Map.groupBy Array.fromAsync': 'write the loop',
  'Promise.withResolvers Promise.try': 'use new Promise()',
  'AbortSignal.timeout AbortSignal.any AbortSignal.abort': 'use an AbortController',
  'URL.canParse URL.parse': 'try new URL()',
  'Response.json': 'use new Response()',
  'crypto.randomUUID': 'use newUuid() of platform/ids.ts',
};

const each = (table: Record<string, string>) =>
  Object.entries(table).flatMap(([names, advice]) =>
    names.split(' ').map((name) => ({ name, message: instead(advice) })),
  );

export const oldPhoneRules = {
  'no-restricted-globals': ['error', { name: 'structuredClone', message: instead('copy by hand') }],
  'no-restricted-properties': [
    'error',
    ...each(newerFunctions).map(({ name, message }) => {
      const [object, property] = name.split('.');
      return { object, property, message };
    }),
  ],
  'no-restricted-syntax': [
    'error',
    ...each(methods).map(({ name, message }) => ({
      selector: `CallExpression[callee.property.name='${name}']`,
      message,
    })),
    {
      selector: String.raw`Literal[regex.pattern=/\(\?<[=!]/]`,
      message: instead('match without looking behind'),
    },
  ],
};

/** An old browser drops a rule or a value that holds one of these. */
export const newerStyles =
  /:has\(|:modal|color-mix\(|light-dark\(|@container|@layer|\dcq[whib]|subgrid|^\s*(translate|rotate|scale):/;

/** Writes a height in `vh` before each one in `dvh`, `svh` or `lvh`. */
export const plainHeights: Plugin = {
  postcssPlugin: 'plain-heights',
  Once(sheet) {
    sheet.walkDecls((declaration) => {
      const value = declaration.value.replace(/(\d)[dsl]vh\b/g, '$1vh');
      if (value === declaration.value) return;
      // A custom property takes any value, so the newer one would win on every phone.
      if (declaration.variable) declaration.value = value;
      else declaration.cloneBefore({ value });
    });
  },
};
