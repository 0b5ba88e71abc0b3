/*
 * Builds the topic on who works in art: a reading, a game that sorts tasks between two
 * professions, open questions, a curiosity and a quiz, all plain data for topic().
 */
import { notWritten, sortZones, topic } from '../../book/write.ts';

/**
 * Both phrases in says are the same, because 'é tarefa de {zone}' states whose task it is and
 * needs no change between a right and a wrong pick. The bare 'de' carries no article, so a label
 * of either gender fits. Five items are split three and two, and the quiz key has one letter for
 * each of its five questions.
 */
export default topic({
  id: 'b4t6',
  title: 'Profissões Artísticas',

  reading: [
    notWritten('quem trabalha com arte: produtor cultural, designer gráfico e outros ofícios'),
  ],

  activities: [
    sortZones('B4t6', {
      title: 'De quem é esta tarefa?',
      says: { right: 'é tarefa de {zone}', wrong: 'é tarefa de {zone}' },
      zones: [
        { key: 'produtor', emoji: '🎪', label: 'Produtor Cultural', items: ['', '', ''] },
        { key: 'designer', emoji: '🎨', label: 'Designer Gráfico', items: ['', ''] },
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
    key: 'DEBCA',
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
