/*
 * Builds the topic that contrasts classical with modern dance: a reading, one sorting game with
 * two zones, open questions, a curiosity and a five-question quiz, all passed as plain data to
 * topic().
 */
import { notWritten, sortZones, topic } from '../../book/write.ts';

/**
 * The phrases in says put 'da' and 'à' before {zone}, which suits a feminine label such as 'Dança
 * Clássica'; a masculine label would need other wording. The five items are split three and two
 * between the zones. The key's five letters match the five questions in number, so adding a
 * question means adding a letter too.
 */
export default topic({
  id: 'b2t2',
  title: 'Dança Clássica e Moderna',

  reading: [
    notWritten(
      'balé clássico e dança moderna: como nasceram, no que se distinguem, quem dança no Brasil e no Acre',
    ),
  ],

  activities: [
    sortZones('B2', {
      title: 'Clássica ou moderna?',
      says: { right: 'é característica da {zone}', wrong: 'pertence à {zone}' },
      zones: [
        { key: 'classica', emoji: '🩰', label: 'Dança Clássica', items: ['', '', ''] },
        { key: 'moderna', emoji: '🔥', label: 'Dança Moderna', items: ['', ''] },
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
    key: 'BECAD',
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
