import { bookOptions } from '#book/write.ts';

export const options = bookOptions({
  shell: {
    cover: 'cover',
    tabs: 'topics',
    theme: { on: 'root', plain: 'light', key: 'klv-theme' },
    unknownSkill: 'Descrição não disponível.',
  },
  effects: { cover: { burst: 12, every: 900 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    title: '📊 Quiz Interativo · {label}',
    count: 5,
    card: '{quiz}_q{index}',
    afterLetter: ')',
    numberWord: 'Questao',
    order: 'stored',
    marks: { right: '✅', wrong: '❌', other: '💡' },
    explain: {
      right: 'Correto!',
      wrong: 'Errado.',
      of: 'right',
      letters: { chosen: 'Voce marcou', right: 'A resposta certa era' },
      all: { right: 'V', other: 'X' },
    },
    bands: [
      {
        from: 100,
        emoji: '🏆',
        text: 'Nota 10! Perfeito!',
        sub: 'O Prof. Velmo ta orgulhoso mesmo! Voce arrasou!',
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
        sub: 'Bom esforco! Revise o conteudo.',
      },
      {
        from: 40,
        emoji: '🤔',
        text: '{correct}/{total} corretas.',
        sub: 'O Prof. Velmo acredita em voce. Releia o topico!',
      },
      {
        from: 0,
        emoji: '😅',
        text: '{correct}/{total} corretas...',
        sub: 'Releia o conteudo! Voce consegue!',
      },
    ],
    saveButton: false,
    record: 'full',
    restore: 'marks',
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5000,
    offer: { after: 1200, for: 10000, share: 0.2 },
    anger: { taps: 4 },
    reacts: { sharp: true },
    saysResult: true,
    box: 'next',
    boxCloses: 'shrinks',
  },
});
