/*
 * Builds the topic that opens this book's series on the roots of art and exports it as one record.
 * Everything is data handed to topic(): a reading, two activities, open questions, a curiosity and
 * a quiz, with no state and no logic of its own.
 */
import { notWritten, sortZones, topic, trueFalse } from '../../book/write.ts';

/**
 * The quiz key has five letters for five questions, and each question offers one right option and
 * four wrong ones, so questions and key must change together. Both activities take 'B1', which is
 * a separate string from the id 'b1'. In the sorting game the wrong-answer phrase holds a {zone}
 * slot, so it reads correctly only with a label that can follow a colon.
 */
export default topic({
  id: 'b1',
  title: 'Raízes da Arte',

  reading: [
    notWritten(
      'de onde vêm a pintura, a música, a dança e o teatro: Pré-história, Antiguidade, Renascimento',
    ),
  ],

  activities: [
    trueFalse('B1', {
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
    sortZones('B1', {
      title: 'Cada arte em sua época',
      instruction: 'Toque em um item, depois toque na época correta:',
      says: { right: 'pertence a essa época', wrong: 'pertence à época: {zone}' },
      zones: [
        { key: 'pre', emoji: '🖐️', label: 'Pré-história', items: ['', '', ''] },
        { key: 'ant', emoji: '🎭', label: 'Antiguidade', items: [''] },
        { key: 'ren', emoji: '🩰', label: 'Renascimento', items: [''] },
      ],
    }),
  ],

  questions: [
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
    { ask: '', hint: '' },
  ],

  curiosities: [''],

  quiz: {
    key: 'DAEBC',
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
