/*
 * Builds the topic on how erudite and popular art reach people, passing topic() a reading, open
 * questions and a quiz.
 */
import { notWritten, topic } from '../../book/write.ts';

/**
 * This topic has no activities, and it still passes an empty list, while curiosities is left out
 * altogether, so that field can be omitted. The key has one letter per quiz question, five for
 * five, each from A to E like the five options.
 */
export default topic({
  id: 'b2t3',
  title: 'Circulação Erudita e Popular',

  reading: [notWritten('por onde a arte erudita e a arte popular chegam às pessoas')],

  activities: [],

  questions: [
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
  ],

  quiz: {
    key: 'CDBEA',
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
