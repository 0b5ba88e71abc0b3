import { notWritten, type Reading } from '../../book/write.ts';

/** Read before the first topic: what the book is about and how to use it. */
export const presentation: Reading = [notWritten('a apresentação do livro')];
