/*
 * Builds the topic on who owns a work and what may be used, given to topic() as a reading, a
 * true-or-false activity, open questions, a curiosity and a quiz.
 */
import { notWritten, topic, trueFalse } from '../../book/write.ts';

/**
 * The list a statement sits in is its answer: three are under true and two under false, and no
 * other flag marks them. 'B5t8' names the activity and is written apart from the topic's id
 * 'b5t8'. The key counts five letters, one for each quiz question.
 */
export default topic({
  id: 'b5t8',
  title: 'Direitos Autorais',

  reading: [notWritten('de quem é uma obra, o que se pode usar, o que é domínio público')],

  activities: [
    trueFalse('B5t8', {
      title: '',
      true: [
        ['', ''],
        ['', ''],
        ['', ''],
      ],
      false: [
        ['', ''],
        ['', ''],
      ],
    }),
  ],

  questions: [
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
  ],

  curiosities: [''],

  quiz: {
    key: 'BDCEA',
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
