// What lies in a book's folder, for its writer: a page never needs to know.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { foldersOf, type Book } from './book.ts';
import type { Problem } from './texts.ts';

const folderOf = ({ address }: Book) => `src/books/${address}/`;
const namesIn = (folder: string) => (existsSync(folder) ? readdirSync(folder) : []);

/** Names of the drawings that a book can show. */
export const drawingsOf = (book: Book): string[] =>
  foldersOf(book).flatMap((address) => namesIn(`src/books/${address}/figures`));

/** A problem in one line that begins with the file it stands in. */
export function describe(book: Book, { where, what }: Problem): string {
  const folder = folderOf(book);
  if (existsSync(folder + where)) return `${folder}${where}: ${what}`;
  const mark = `id: '${where.split(',')[0]}'`;
  const file = readdirSync(folder).find(
    (name) =>
      name.endsWith('.ts') &&
      name !== 'book.ts' &&
      readFileSync(folder + name, 'utf8').includes(mark),
  );
  return `${folder}${file ?? 'book.ts'}: ${where}: ${what}`;
}

/** Topics that were written and forgotten in `book.ts`. */
export function unusedFiles(book: Book): string[] {
  const folder = folderOf(book);
  const files = namesIn(folder).filter((name) => /^[^.]+\.ts$/.test(name));
  const code = files.map((name) => readFileSync(folder + name, 'utf8')).join('\n');
  return files.filter((name) => name !== 'book.ts' && !code.includes(`'./${name}'`));
}

/** A copied widget that still bears its original's name stays an empty card. */
function widgetProblems(book: Book): Problem[] {
  const folder = `${folderOf(book)}activities/`;
  const names = { 'record.ts': /type: '(.+?)'/, 'play.ts': /\bwake\b.*?\('(.+?)'/ };
  return namesIn(folder).flatMap((type) => {
    const read = (file: string) =>
      existsSync(`${folder}${type}/${file}`)
        ? readFileSync(`${folder}${type}/${file}`, 'utf8')
        : '';
    const problem = (file: string, what: string) => ({ where: `activities/${type}/${file}`, what });
    return [
      ...Object.entries(names).flatMap(([file, name]) => {
        const said = name.exec(read(file))?.[1] ?? type;
        return said === type ? [] : problem(file, `write '${type}' in place of '${said}'`);
      }),
      ...(/export const samples.*export const solve/s.test(read('sample.ts'))
        ? []
        : [problem('sample.ts', 'export samples for the gallery, and solve for the test')]),
    ];
  });
}

export const fileProblems = (book: Book): Problem[] => [
  ...unusedFiles(book).map((where) => ({
    where,
    what: 'no file of the book imports it: name this topic in a section of book.ts',
    missing: true,
  })),
  ...widgetProblems(book),
];
