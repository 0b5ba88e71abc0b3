import { bookOptions } from '#book/write.ts';

export const options = bookOptions({
  shell: { theme: { on: 'body', plain: 'default', key: 'tl3-theme' }, unknownSkill: '' },
  quiz: {
    count: 4,
    order: 'dealt',
    marks: { right: '✓', wrong: '✗', other: '' },
    showRight: false,
    explain: { right: '✅', wrong: '❌', of: 'chosen' },
    score: '',
    bands: [],
    kept: {
      entry: 'mc-{page}',
      fields: { optIndex: 'chosen', correct: 'right', feedback: 'said' },
      restore: 'all',
    },
  },
  mascot: { inTurn: true, reacts: { for: 5000 } },
});
