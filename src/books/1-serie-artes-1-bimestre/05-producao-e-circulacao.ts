/*
 * Builds the topic on the path of a work from idea to public, handing topic() a reading, open
 * questions and a quiz.
 */
import { notWritten, topic } from '../../book/write.ts';

/**
 * The empty activities list is given explicitly, and no curiosities are passed. Each quiz question
 * has one right pair and four wrong ones, five options in all, and key has five letters for the
 * five questions, so its length must follow the list when a question is added or removed.
 */
export default topic({
  id: 'b3t5',
  title: 'Produção e Circulação',

  reading: [notWritten('o caminho de uma obra, da ideia ao público')],

  activities: [],

  questions: [
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
  ],

  quiz: {
    key: 'ACDEB',
    questions: [
      {
        q: '',
        right: ['', ''],
        wrong: [
          ['', ''],
          ['', ''],
          ['', ''],
          ['', ''],
        ],
      },
      {
        q: '',
        right: ['', ''],
        wrong: [
          ['', ''],
          ['', ''],
          ['', ''],
          ['', ''],
        ],
      },
      {
        q: '',
        right: ['', ''],
        wrong: [
          ['', ''],
          ['', ''],
          ['', ''],
          ['', ''],
        ],
      },
      {
        q: '',
        right: ['', ''],
        wrong: [
          ['', ''],
          ['', ''],
          ['', ''],
          ['', ''],
        ],
      },
      {
        q: '',
        right: ['', ''],
        wrong: [
          ['', ''],
          ['', ''],
          ['', ''],
          ['', ''],
        ],
      },
    ],
  },
});
