/*
 * Holds the settings of one kind of book as plain data, checked against `BookOptions` and without
 * any logic of its own. The shell part sets the cover, tabs and theme, the quiz part the wording
 * and scoring messages. With `place` at `none`, the navigation script neither returns to a
 * section, reopens tabs, nor stamps the reader's profile.
 */
import type { BookOptions } from '../options.ts';

/**
 * Five questions score in steps of 20 percent, so the bands from 100, 80, 60 and 40 each match one
 * result: 4 of 5 right is 80. The band from 0 covers none or one right.
 */
export const languages1: BookOptions = {
  shell: {
    cover: 'capa',
    presentation: false,
    tabs: 'parts',
    theme: { on: 'body', plain: 'default', key: 'tl1b-theme' },
    place: 'none',
    readingDots: false,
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
  mascot: { welcomeAfter: 1500 },
};
