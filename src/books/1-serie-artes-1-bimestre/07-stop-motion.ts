/*
 * Builds the topic on frame-by-frame animation with a phone and things found at home, giving
 * topic() a reading, open questions and a quiz.
 */
import { notWritten, topic } from '../../book/write.ts';

/**
 * No activities are offered here, which is said with an empty list, and curiosities is simply not
 * passed. The quiz pairs a five-letter key with five questions of one right and four wrong
 * options; the two lengths have to stay equal when the list grows or shrinks.
 */
export default topic({
  id: 'b4t7',
  title: 'Stop Motion',

  reading: [notWritten('como se anima quadro a quadro, com o celular e o que há em casa')],

  activities: [],

  questions: [
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
  ],

  quiz: {
    key: 'CADBE',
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
