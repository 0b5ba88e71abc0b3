/*
 * Builds the topic on theatre that mixes with video, the internet, dance and music, passing
 * topic() a reading, open questions and a quiz.
 */
import { notWritten, topic } from '../../book/write.ts';

/**
 * The activities list is empty but present, and curiosities is left out. The key uses each letter
 * from A to E once over five questions, the same range as the five options each question has, one
 * right and four wrong. A new question needs its own letter in key.
 */
export default topic({
  id: 'b5t9',
  title: 'Teatro Híbrido',

  reading: [notWritten('o teatro que se mistura com vídeo, internet, dança, música')],

  activities: [],

  questions: [
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
  ],

  quiz: {
    key: 'EABCD',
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
