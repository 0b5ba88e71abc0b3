/*
 * Builds the closing topic of the bimester, a general review, as one record for topic(). Its
 * weight lies in the quiz, which has ten questions against the five in each of the other topics of
 * this folder; it has three open questions and no activities.
 */
import { notWritten, topic } from '../../book/write.ts';

/**
 * The ten questions come from nine topics plus one on the whole, 9 + 1 = 10, so adding, dropping
 * or reordering a topic touches the quiz, the key and the reading's mention of nine topics. The
 * key has ten letters, with each of A to E used twice. Since the questions follow the order of the
 * topics, a new one belongs at its topic's place, and its letter at the same place in key.
 */
export default topic({
  id: 'b5t10',
  title: 'Prova Bimestral',

  reading: [notWritten('a revisão geral: um painel de resumo para cada um dos nove tópicos')],

  activities: [],

  questions: [
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
  ],

  // One question on each of the topics 1 to 9, in their order, and one on the whole bimester.
  quiz: {
    key: 'CEADBBDAEC',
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
