import { bookOptions } from '#book/write.ts';

export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'ziza-theme' },
  },
  effects: { cover: { burst: 12, every: 1200 }, sections: { every: 3500, spread: 2000 } },
  quiz: {
    title: 'Quiz · {label}',
    count: 4,
    card: 'q{number}_{place}',
    afterLetter: '',
    numberWord: 'Questão',
    order: 'seeded',
    marks: { right: '✅', wrong: '❌', other: '💡' },
    explain: { right: '✅ Correto!', wrong: '❌ Errado.', of: 'chosen' },
    bands: [
      {
        from: 100,
        emoji: '🏆',
        text: 'Nota 10! Perfeito!',
        sub: 'O Prof. Velmo tá com orgulho!',
      },
      {
        from: 80,
        emoji: '🎉',
        text: '{correct}/{total} corretas!',
        sub: 'Quase perfeito! Revise as que errou.',
      },
      {
        from: 60,
        emoji: '📚',
        text: '{correct}/{total} corretas!',
        sub: 'Bom esforço! Revise o conteúdo.',
      },
      {
        from: 0,
        emoji: '😅',
        text: '{correct}/{total} corretas...',
        sub: 'Releia o tópico e tente novamente!',
      },
    ],
    saveButton: false,
    record: 'card',
    restore: 'all',
  },
  mascot: {
    welcome: { after: 1500, for: 7000 },
    plain: 5500,
    offer: { after: 1500, for: 12000, share: 0.2 },
    anger: { taps: 3, for: 4000 },
    reacts: {},
    saysResult: true,
    box: 'bubble',
  },
});
