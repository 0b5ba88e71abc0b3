// A book that turns on everything a book can add to itself.
import { options as arts1 } from '../../src/books/1-serie/artes/1-bimestre/options.ts';
import { book, media, memory, round, sentenceLab, topic } from '../../src/book/write.ts';
import { sample } from './book.ts';

/**
 * Used once below, under the id `qa`, so only the first of the two topics in the second section
 * has a quiz.
 */
const quiz = sample.sections[0]!.topics[0]!.quiz!;

/**
 * Both activities carry the id of the topic that takes them, `t1`.
 */
const lesson = [
  sentenceLab('t1', {
    title: 'Laboratório',
    rounds: [
      round('Hola, soy Ana.', 'Olá, sou Ana.', 'tu'),
      round('¿Cómo estás?', 'Como vai?', 'sou'),
    ],
  }),
  memory('t1', {
    title: 'Memória',
    pairs: [
      ['hola', 'olá'],
      ['libro', 'livro'],
    ],
  }),
];

/**
 * Spread first in each topic, so a topic that names its own reading or activities overrides these.
 */
const empty = { reading: ['Um texto.'], activities: [], questions: [] };

/**
 * `readingDots: undefined` is there for a reason: it comes after the spread and so takes away what
 * the borrowed shell may bring; without the line that value would come back. The three extras are
 * switched on together, and the first topic holds the games and both kinds of media.
 */
export const fullBook = book({
  ...sample,
  options: {
    ...arts1,
    shell: { ...arts1.shell, presentation: true, place: 'forget', readingDots: undefined },
    extras: { pager: true, studyMarks: true, languageGames: true },
  },
  title: 'Completo',
  sections: [
    {
      id: 't1',
      title: 'Cumprimentos',
      about: 'Um tema só',
      topics: [
        topic({
          ...empty,
          id: 't1',
          title: 'Cumprimentos',
          reading: [
            'Um texto.',
            media({ kind: 'image', src: '/desenho.svg', title: 'Um desenho' }),
            media({ kind: 'external', src: 'https://www.instagram.com/museu', title: 'Rede' }),
          ],
          activities: lesson,
        }),
      ],
    },
    {
      id: 't2',
      title: 'Dois temas',
      about: 'Num bloco só',
      topics: [
        topic({ ...empty, id: 'a', title: 'Primeiro', quiz: { ...quiz, id: 'qa' } }),
        topic({ ...empty, id: 'b', title: 'Segundo' }),
      ],
    },
  ],
});
