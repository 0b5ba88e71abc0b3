import type { Book, QuizHolder } from '../book.ts';
import { quizItems, type QuizItem } from './bank.ts';
import { optionsOf } from './options.ts';
import { dealt, inOrder } from './order.ts';

export const quizId = ({ id, quiz }: QuizHolder): string => quiz?.id ?? `qz_${id}`;

/** A quiz without a key of its own is dealt, whatever the book's default. */
export const orderOf = (holder: QuizHolder, book: Book) =>
  holder.quiz?.key ? optionsOf(book.options.quiz, quizId(holder)).order : 'dealt';

/** A topic's questions with their options in the order the book prints them. */
export function printedItems(holder: QuizHolder, book: Book): QuizItem[] {
  const id = quizId(holder);
  const items = holder.quiz ? quizItems(holder.quiz, book.explanations) : [];
  const order = orderOf(holder, book);
  if (order === 'stored' || order === 'each-visit') return items;
  return order === 'dealt' ? dealt(items, id, book.address) : inOrder(items, id, order);
}
