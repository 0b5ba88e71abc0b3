import { bookOptions } from '#book/write.ts';

export const options = bookOptions({
  shell: {
    cover: 'cover',
    presentation: false,
    tabs: 'topics',
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    readingDots: true,
  },
  effects: { cover: { burst: 10, every: 1100 } },
  quiz: {
    title: 'Quiz · {label}',
    count: 5,
    card: '{quiz}_q{index}',
    afterLetter: '',
    numberWord: 'Questão',
    order: 'stored',
    marks: { right: '✓', wrong: '✗', other: '' },
    explain: { right: '✅', wrong: '❌', of: 'chosen' },
    bands: [
      {
        from: 90,
        emoji: '🏆',
        text: '{correct}/{total} corretas!',
        sub: 'Você é demais! Manda ver! 🔥',
      },
      {
        from: 70,
        emoji: '😄',
        text: '{correct}/{total} corretas!',
        sub: 'Muito bem! Está dominando o conteúdo!',
      },
      {
        from: 50,
        emoji: '📚',
        text: '{correct}/{total} corretas.',
        sub: 'Bom esforço! Revise e tente de novo.',
      },
      {
        from: 0,
        emoji: '🤔',
        text: '{correct}/{total} corretas.',
        sub: 'Releia o conteúdo! Você chega lá!',
      },
    ],
    saveButton: true,
    record: 'option',
    restore: 'all',
  },
  mascot: { welcome: { after: 1800 }, box: 'offer' },
});
