// npm run spell [-- <book>]: the books' texts against the dictionaries. A word that is right although
// no dictionary has it goes into the book's words.txt. Only a finished book makes the command fail.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { foldersOf } from '../src/book/book.ts';
import { textsIn } from '../src/book/walk.ts';
import { booksDir } from './one-book.ts';
import { addresses, readBook } from './writing/books.ts';
import { unknownWords, type Language } from './writing/spelling.ts';

const courses: Record<string, Language> = { espanhol: 'es', ingles: 'en' };
const asked = process.argv.slice(2);

for (const address of asked.length > 0 ? asked : addresses) {
  const book = await readBook(address);
  const accepted = new Set(
    ['', ...foldersOf(book)]
      .map((folder) => join(booksDir, folder, 'words.txt'))
      .filter((file) => existsSync(file))
      .flatMap((file) => readFileSync(file, 'utf8').toLowerCase().split(/\s+/)),
  );
  const own: Language[] = ['pt', ...address.split('/').flatMap((name) => courses[name] ?? [])];
  const unknown = new Map<string, string>();
  for (const text of textsIn({ ...book, options: undefined })) {
    for (const word of unknownWords(text, own, accepted)) {
      const at = text.indexOf(word);
      unknown.set(word, text.slice(Math.max(0, at - 30), at + word.length + 30));
    }
  }
  console.log(`src/books/${book.address}: ${unknown.size} unknown words`);
  for (const [word, around] of unknown) console.log(`  ${word}\t…${around}…`);
  if (unknown.size > 0 && book.finished) process.exitCode = 1;
}
if (process.exitCode)
  console.error("\nMend these words, or add those that are right to the book's words.txt.");
