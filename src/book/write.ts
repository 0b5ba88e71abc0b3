// All that a book's files need. How to write a book: src/books/README.md
export { book, topic } from './book.ts';
export * from './reading/blocks.ts';
export { sortZones, trueFalse } from './activities/records.ts';
