// npm run check: what the rules find in every book, then the types. BOOK= takes one book alone, with the
// topics that its book.ts doesn't name yet, and even while book.ts itself can't be read.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Book, Topic, WrittenBook } from '../src/book/book.ts';
import { bookProblems, topicProblems } from '../src/book/check.ts';
import { describe, drawingsOf, unusedFiles } from '../src/book/files.ts';
import { repeatedSentences } from '../src/book/repeats.ts';
import template from '../src/books/_template/book.ts';
import { checkTypes } from './build.ts';
import { booksDir, chosenBook } from './one-book.ts';
import { addresses } from './writing/books.ts';

async function check(address: string): Promise<void> {
  const folder = join(booksDir, address);
  const files = readdirSync(folder);
  // Importing runs the file, so a syntax error and a throw both land in the catch. The empty
  // object then makes the caller's destructured default undefined.
  const read = async <Module>(file: string): Promise<Partial<Module>> => {
    try {
      return await import(join(folder, file));
    } catch (error) {
      // Cuts the stack at its first call frame, which keeps a message of several lines whole.
      const [what] = String((error as Error).stack).split('\n    at ');
      console.log(`src/books/${address}/${file} can't be read:\n${what}`);
      process.exitCode = 1;
      return {};
    }
  };

  const { default: written } = await read<{ default: WrittenBook }>('book.ts');
  const own = files.includes('options.ts') ? await read<WrittenBook>('options.ts') : {};
  // With book.ts unreadable, options.ts can still supply the options; the template's are the last
  // resort.
  const options = written?.options ?? own.options ?? template.options;
  const book: Book = { ...(written ?? template), options, address };
  const problems = written ? bookProblems(book) : [];
  for (const what of repeatedSentences([book])) problems.push({ where: 'book', what });
  // Without book.ts nothing tells which topics it names, so each .ts file that begins with a digit
  // is read.
  const alone = written ? unusedFiles(book) : files.filter((name) => /^\d.*\.ts$/.test(name));
  for (const file of alone) {
    const { default: topic } = await read<{ default: Topic }>(file);
    if (topic?.reading) problems.push(...topicProblems(topic, book, drawingsOf(book)));
  }
  for (const problem of problems) {
    console.log(`${describe(book, problem)}${problem.missing ? ' (still missing)' : ''}`);
    // In an unfinished book a missing part is printed but doesn't fail the command.
    if (book.finished || !problem.missing) process.exitCode = 1;
  }
  if (written) console.log(`src/books/${address}: ${problems.length} problems`);
}

/**
 * Started first and awaited last, so astro's check works in its own process meanwhile.
 */
const types = checkTypes();
for (const address of chosenBook ? [chosenBook] : addresses) await check(address);
await types;
