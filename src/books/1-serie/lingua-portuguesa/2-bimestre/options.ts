import { bookOptions } from '#book/write.ts';

const sub = '{correct} de {total} acertos ({percent}%)';

export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'lp1b2-theme' },
    place: 'forget',
    unknownSkill: 'Descrição não disponível.',
  },
  effects: {
    cover: { burst: 12, every: 1100 },
    sections: { every: 3000, spread: 2000 },
    stillOnIos: true,
  },
  quiz: {
    title: 'Quiz · {label}',
    count: 5,
    card: '{quiz}_q{index}',
    afterLetter: ')',
    numberWord: 'Questão',
    order: 'stored',
    marks: { right: '✅', wrong: '❌', other: '' },
    explain: {
      right: '✅ Correto!',
      wrong: '❌ Incorreto!',
      of: 'chosen',
      all: { title: 'Todas as alternativas:', right: '', other: '' },
    },
    bands: [
      { from: 80, emoji: '🏆', text: 'Excelente!', sub },
      { from: 60, emoji: '😊', text: 'Muito bem!', sub },
      { from: 0, emoji: '📖', text: 'Continue estudando!', sub },
    ],
    saveButton: false,
    record: 'none',
    restore: 'none',
  },
  mascot: {
    plain: 5000,
    offer: { after: 1400, for: 10000, share: 0.2 },
    anger: { taps: 3 },
    reacts: { sharp: true },
  },
});
