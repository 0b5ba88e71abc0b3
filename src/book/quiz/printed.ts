import type { Book, QuizHolder } from '../book.ts';
import { quizItems, type QuizItem } from './bank.ts';
import { optionsOf } from './options.ts';
import { inOrder } from './order.ts';

export const quizId = ({ id, quiz }: QuizHolder): string => quiz?.id ?? `qz_${id}`;

/** A topic's questions with their options in the order the book prints them. */
export function printedItems(topic: QuizHolder, book: Book): QuizItem[] {
  const id = quizId(topic);
  const items = topic.quiz ? quizItems(topic.quiz, book.explanations) : [];
  return inOrder(items, id, optionsOf(book.options.quiz, id).order);
}
