// The cover test: options without their questions. The order comes from hashes, so sheet and scoring
// agree without a file between them, and a rewritten question keeps its number.
import { createHash } from 'node:crypto';
import { quizHolders, type WrittenBook } from '../../src/book/book.ts';
import { letters, optionsIn } from '../../src/book/quiz/bank.ts';

export interface Row {
  number: number;
  /** The topic's id and the question's place in it: "b1.3". */
  place: string;
  options: string[];
  right: string;
}

const hash = (text: string) => createHash('sha256').update(text).digest('hex');
const mix = <Item>(items: Item[], name: (item: Item) => string) =>
  items.toSorted((a, b) => hash(name(a)).localeCompare(hash(name(b))));

const placeOf = ({ place }: { place: string }) => place;

/** One question of each quiz, then a second of each: wherever the sheet is cut, it tells of the whole book. */
export function coverSheet(book: WrittenBook): Row[] {
  const questions = quizHolders(book).flatMap(({ id, quiz }) => {
    const written = quiz!.questions.map((question, at) => ({ question, place: `${id}.${at + 1}` }));
    // The small quizzes of a text can have two options.
    const full = written.filter(({ question }) => optionsIn(question).length >= 4);
    return mix(full, placeOf).map((row, turn) => ({ ...row, turn }));
  });
  const dealt = mix(questions, placeOf).sort((one, other) => one.turn - other.turn);
  return dealt.map(({ place, question }, at) => {
    const options = mix(
      optionsIn(question).map(([text]) => text),
      (text) => question.q + text,
    );
    const right = letters[options.indexOf(question.right[0])]!;
    return { number: at + 1, place, options, right };
  });
}

/** "b1" is a topic, "b1.3" a question of it, "7" and "1-30" are numbers of the whole sheet. */
export const only = (rows: Row[], wanted: string[]): Row[] =>
  rows.filter(({ number, place }) =>
    wanted.some((name) => {
      const [, from, to = from] = /^(\d+)(?:-(\d+))?$/.exec(name) ?? [];
      if (from) return number >= Number(from) && number <= Number(to);
      return place === name || place.startsWith(`${name}.`);
    }),
  );

/** Reads "1A 2-c, 3) B". Every question must be answered: a gap would pass for a miss. */
export function hits(rows: Row[], answers: string): Row[] {
  const given = new Map(
    Array.from(answers.matchAll(/(\d+)\W*([a-e])(?![a-z])/gi), ([, number, letter]) => [
      Number(number),
      letter!.toUpperCase(),
    ]),
  );
  const open = rows.map(({ number }) => number).filter((number) => !given.has(number));
  if (open.length > 0) throw new Error(`No answer for ${open.join(', ')}.`);
  return rows.filter(({ number, right }) => given.get(number) === right);
}
