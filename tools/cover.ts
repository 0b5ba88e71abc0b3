// npm run cover -- <book>                       the options, mixed and without their questions
// npm run cover -- <book> --answers "1A 2C …"   scores a reader's guesses (or a file of them)
// Forty questions are dealt. --only b1,b2.3,20-40 takes others: topics, single ones, numbers of the sheet.
import { existsSync, readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { letters } from '../src/book/quiz/bank.ts';
import { readBook } from './writing/books.ts';
import { coverSheet, hits, only } from './writing/cover-sheet.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { only: { type: 'string' }, answers: { type: 'string' } },
});
const book = await readBook(positionals[0] ?? '');
const rows = only(coverSheet(book), (values.only ?? '1-40').split(','));
const limit = 45;

function score(answers: string) {
  const right = hits(rows, existsSync(answers) ? readFileSync(answers, 'utf8') : answers);
  const percent = (right.length / rows.length) * 100;
  console.log(
    `${right.length} of ${rows.length} guessed: ${percent.toFixed(1)} %. A book passes at ${limit} % or less.`,
  );
  for (const { number, place, options, right: letter } of right)
    console.log(`  ${number}  ${place}  ${options[letters.indexOf(letter)]}`);
  if (percent > limit) process.exitCode = 1;
}

function print() {
  console.log(
    'Each group once had a question. Guess its right option; answer all, like this: 1A 2C 3B',
  );
  for (const { number, options } of rows)
    console.log(
      `\n${number}.\n${options.map((text, at) => `  ${letters[at]}) ${text}`).join('\n')}`,
    );
}

try {
  if (rows.length === 0) throw new Error('There is no such question in this book.');
  if (values.answers === undefined) print();
  else score(values.answers);
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 2;
}
