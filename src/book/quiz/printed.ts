import type { Book, QuizHolder } from '../book.ts';
import { quizItems, type QuizItem } from './bank.ts';
import { mixed } from './order.ts';

export const quizId = ({ id, quiz }: QuizHolder): string => quiz?.id ?? `qz_${id}`;

/** A topic's questions with their options in the order the book prints them. */
export function printedItems(topic: QuizHolder, book: Book): QuizItem[] {
  const items = topic.quiz ? quizItems(topic.quiz, book.explanations) : [];
  return book.options.quiz.order === 'stored'
    ? items
    : items.map((item, index) => mixed(item, quizId(topic), index));
}
