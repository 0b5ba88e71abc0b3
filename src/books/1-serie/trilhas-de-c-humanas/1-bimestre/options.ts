import { bookOptions } from '#book/write.ts';

export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'agora-theme' },
  },
  effects: { cover: { burst: 14, every: 1200 }, sections: { every: 3500, spread: 0 } },
  quiz: {
    title: 'Quiz · {label}',
    count: 5,
    card: '{quiz}q{index}',
    afterLetter: '',
    numberWord: 'Questão',
    order: 'seeded',
    marks: { right: '✅', wrong: '❌', other: '💡' },
    explain: {
      right: '✅ Correto!',
      wrong: '❌ Errado.',
      of: 'right',
      letters: { chosen: 'Você marcou', right: 'A resposta certa é' },
      all: { right: '✅', other: '○' },
    },
    bands: [
      {
        from: 100,
        emoji: '🏆',
        text: 'Nota 10! Perfeito, cidadão(ã)!',
        sub: 'O Prof. Velmo está com orgulho! Você mandou muito bem!',
      },
      {
        from: 80,
        emoji: '🎉',
        text: '{correct}/{total} corretas — Excelente!',
        sub: 'Quase perfeito! Revise as que errou.',
      },
      {
        from: 60,
        emoji: '📚',
        text: '{correct}/{total} corretas — Bom!',
        sub: 'Bom esforço! Revise o conteúdo antes da prova.',
      },
      {
        from: 0,
        emoji: '🤔',
        text: '{correct}/{total} corretas.',
        sub: 'Volte ao conteúdo e tente novamente. Você consegue!',
      },
    ],
    saveButton: false,
    record: 'block',
    restore: 'none',
  },
  mascot: {
    welcome: { after: 1800, for: 7000 },
    plain: 5500,
    offer: { after: 1500, for: 12000, share: 0.3 },
    anger: { taps: 3, for: 4000 },
    reacts: { for: 4500 },
  },
});
