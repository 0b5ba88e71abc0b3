// The house's two rules: a file imports only from its own folder and the floors below it, and no
// chain of imports leads back to where it began.
import type { Rule } from 'eslint';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, extname, join, relative, sep } from 'node:path';

const house = new URL('../../src', import.meta.url).pathname;

/** From the ground up. Every folder of `src/` that is not named here is a room. */
const floors = [
  'design',
  'platform',
  'school',
  'people',
  'results',
  'frame',
  '*',
  'books',
  'pages',
];

const folderOf = (file: string) => relative(house, file).split(sep)[0]!;
const floorOf = (folder: string) => floors.indexOf(floors.includes(folder) ? folder : '*');

/** Why one file may not import the other; nothing when it may. */
export function floorProblem(importer: string, imported: string): string | undefined {
  const [from, to] = [folderOf(importer), folderOf(imported)];
  if (to === '..') return outsideProblem(importer, relative(join(house, '..'), imported));
  if (from === to || floorOf(to) < floorOf(from)) return undefined;
  return floorOf(to) === floorOf(from)
    ? `${from}/ and ${to}/ are two rooms: move what they share down, or let the page join them.`
    : `${to}/ lies above ${from}/: move what is needed down, or hand it in.`;
}

/** A page can't run what lies beside the house. Its build can use the tools, and a test anything. */
const outsideProblem = (importer: string, imported: string): string | undefined =>
  /^(server|supabase|tests)\b/.test(imported) && !importer.endsWith('.test.ts')
    ? `${imported} lies outside src/, and no page has it.`
    : undefined;

const ownImport = /(?:\bfrom\s*|\bimport\s*\(?\s*)['"]((?:\.|#book\/)[^'"?]+)/g;

/** The files that a text imports, and where it says so. Packages don't count. */
export const importsIn = (text: string, importer: string) =>
  [...text.matchAll(ownImport)].map(({ 1: name, index }) => {
    const file = name!.startsWith('#')
      ? join(house, name!.slice(1))
      : join(dirname(importer), name!);
    return { file: extname(file) ? file : `${file}.ts`, index };
  });

const importsOf = (file: string): string[] =>
  existsSync(file) ? importsIn(readFileSync(file, 'utf8'), file).map((found) => found.file) : [];

/** The chain of imports from one file to another, if there is one. */
export function chain(
  from: string,
  to: string,
  imports = importsOf,
  seen = new Set<string>(),
): string[] | undefined {
  if (from === to) return [to];
  if (seen.has(from)) return undefined;
  seen.add(from);
  for (const next of imports(from)) {
    const rest = chain(next, to, imports, seen);
    if (rest) return [from, ...rest];
  }
  return undefined;
}

// The text is read, not the syntax tree: so a component's frontmatter and its scripts count alike.
export const floorsRule: Rule.RuleModule = {
  create: (context) => ({
    Program() {
      const { physicalFilename: file, filename, sourceCode } = context;
      if (filename !== file) return;
      const seen = new Set<string>();
      for (const { file: imported, index } of importsIn(sourceCode.text, file)) {
        const circle = imported === file ? undefined : chain(imported, file, importsOf, seen);
        const message =
          floorProblem(file, imported) ??
          (circle && `A circle: ${circle.map((step) => relative(house, step)).join(' → ')}.`);
        if (message) context.report({ loc: sourceCode.getLocFromIndex(index), message });
      }
    },
  }),
};
