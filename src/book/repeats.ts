// A library written from a mould shows it by its sentences.
import type { Book } from './book.ts';
import { textsIn } from './walk.ts';

/**
 * What tells how to play, where a text comes from and what the curriculum says may well be the same
 * everywhere; several sections may share one list of Prof. Velmo's.
 */
const wording =
  'phrasesIn options skills source instruction words bands won says mascot hints prompt spoken'.split(
    ' ',
  );

const sentencesOf = (book: Book): string[] =>
  textsIn(book, wording)
    .flatMap((text) => text.replaceAll('*', '').match(/[^.!?…]+[.!?…]*/g) ?? [])
    .map((sentence) => sentence.trim())
    .filter((sentence) => (sentence.match(/\S*\p{L}\S*/gu)?.length ?? 0) >= 8);

/** Sentences of eight words or more that stand three times. What a twin takes counts once. */
export function repeatedSentences(books: readonly Book[]): string[] {
  const places = new Map<string, string[]>();
  for (const book of books) {
    const original = books.find(({ address }) => address === book.topicsFrom);
    const taken = new Set(original && sentencesOf(original));
    for (const sentence of sentencesOf(book))
      if (!taken.has(sentence))
        places.set(sentence, [...(places.get(sentence) ?? []), book.address]);
  }
  return [...places]
    .filter(([, where]) => where.length >= 3)
    .map(
      ([text, where]) =>
        `"${text}" stands ${where.length} times: ${[...new Set(where)].join(', ')}`,
    );
}
