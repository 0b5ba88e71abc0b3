// All that a book's files need. How to write a book: src/books/README.md
export { book, chapter, topic } from './book.ts';
export type { OpenQuestion, Section, Topic } from './book.ts';
export { bookOptions } from './defaults.ts';
export { lookOf } from './look/look.ts';
export type { Question, Quiz } from './quiz/bank.ts';
export { numbered } from './progress/numbered.ts';
export * from './reading/blocks.ts';

export { barChart } from './activities/bar-chart/record.ts';
export { checklist } from './activities/checklist/record.ts';
export { choice, trueFalse } from './activities/choice/record.ts';
export { clock } from './activities/clock/record.ts';
export { gaps } from './activities/gaps/record.ts';
export { gauge } from './activities/gauge/record.ts';
export { markedText } from './activities/marked-text/record.ts';
export { match } from './activities/match/record.ts';
export { memory } from './activities/memory/record.ts';
export { order } from './activities/order/record.ts';
export { picker } from './activities/picker/record.ts';
export { poll } from './activities/poll/record.ts';
export { quiz } from './activities/quiz/record.ts';
export { reveal } from './activities/reveal/record.ts';
export { round, sentenceLab } from './activities/sentence-lab/record.ts';
export { sheet } from './activities/sheet/record.ts';
export { sortZones } from './activities/sort/record.ts';
export { timer } from './activities/timer/record.ts';
