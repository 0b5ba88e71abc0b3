/*
 * Builds the topic on art that takes a stand, as one record given to topic(): a reading, a
 * true-or-false activity, open questions, a curiosity and a quiz.
 */
import { notWritten, topic, trueFalse } from '../../book/write.ts';

/**
 * The activity takes 'B3t4' while the topic's id is 'b3t4'; they are two separate strings, so
 * renaming one leaves the other as it was. Statements are grouped by their answer, three under
 * true and two under false, so moving a pair to the other list changes its answer. The quiz keeps
 * five letters in key for five questions.
 */
export default topic({
  id: 'b3t4',
  title: 'Ética, Estética e Política',

  reading: [
    notWritten(
      'a arte que toma posição: arte moderna brasileira, censura, beleza e responsabilidade',
    ),
  ],

  activities: [
    trueFalse('B3t4', {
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
    key: 'EBADC',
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
