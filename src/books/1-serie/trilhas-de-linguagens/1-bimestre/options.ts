import { bookOptions } from '#book/write.ts';

export const options = bookOptions({
  shell: {
    presentation: false,
    theme: { on: 'body', plain: 'default', key: 'tl1b-theme' },
    place: 'none',
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    title: '📊 Quiz Interativo · {label}',
    count: 5,
    card: '{quiz}_q{index}',
    afterLetter: ')',
    numberWord: 'Questão',
    order: 'seeded',
    marks: { right: '✅', wrong: '❌', other: '💡' },
    explain: {
      right: '✅ Correto!',
      wrong: '❌ Errado.',
      of: 'right',
      letters: { chosen: 'Você marcou', right: 'A resposta certa era' },
      all: { right: '✅', other: '❌' },
    },
    bands: [
      {
        from: 100,
        emoji: '🏆',
        text: 'Nota 10! Perfeito!',
        sub: 'O Prof. Velmo tá com orgulho mesmo! Você arrasou!',
      },
      {
        from: 80,
        emoji: '🎉',
        text: 'Muito bem! {correct}/{total} corretas!',
        sub: 'Quase perfeito! Revise as que errou!',
      },
      {
        from: 60,
        emoji: '📚',
        text: '{correct}/{total} corretas!',
        sub: 'Bom esforço! Revise o conteúdo.',
      },
      {
        from: 40,
        emoji: '🤔',
        text: '{correct}/{total} corretas.',
        sub: 'O Prof. Velmo acredita em você. Releia o tópico!',
      },
      {
        from: 0,
        emoji: '😅',
        text: '{correct}/{total} corretas...',
        sub: 'Releia o conteúdo! Você consegue!',
      },
    ],
    saveButton: false,
    record: 'none',
    restore: 'none',
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5000,
    offer: { after: 1200, for: 10000, share: 0.2 },
    anger: { taps: 2 },
    reacts: { sharp: true },
    saysResult: true,
    box: 'next',
    boxCloses: 'shrinks',
  },
});
