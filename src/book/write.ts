// All that a book's files need. How to write a book: src/books/README.md
export { book, topic, withoutQuizzes } from './book.ts';
export type { OpenQuestion, Section, Topic } from './book.ts';
export { bookOptions } from './defaults.ts';
export { lookOf } from './look/look.ts';
export type { Question, Quiz } from './quiz/bank.ts';
export * from './reading/blocks.ts';
export { sortZones, trueFalse } from './activities/records.ts';
