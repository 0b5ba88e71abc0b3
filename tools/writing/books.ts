// The books, for the commands that read them without a build.
import { existsSync, readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Book } from '../../src/book/book.ts';
import { addressOf, booksDir } from '../one-book.ts';

/**
 * The slash in the filter keeps out names that merely end in book.ts, and dirname leaves addresses
 * such as 1-serie/artes/1-bimestre.
 */
export const addresses = readdirSync(booksDir, { recursive: true, encoding: 'utf8' })
  .filter((path) => path.endsWith('/book.ts'))
  .map((path) => dirname(path))
  .sort();

export async function readBook(given: string): Promise<Book> {
  const address = addressOf(given);
  const file = join(booksDir, address, 'book.ts');
  // The address comes last, so it wins over a field of that name in the book.
  if (existsSync(file)) return { ...(await import(file)).default, address };
  console.error(`Which book? One of:\n${addresses.join('\n')}`);
  process.exit(2);
}
