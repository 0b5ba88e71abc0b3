import { bookOptions } from '#book/write.ts';

/** This book has no quizzes of its own. */
export const options = bookOptions({
  shell: {
    tabs: 'topics',
    theme: { on: 'body', plain: 'default', key: 'ch1s2b-theme' },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1200 }, sections: { every: 3500, spread: 2000 } },
  mascot: {
    welcome: { after: 1500 },
    plain: 5500,
    offer: { after: 1500, for: 10000, share: 0.25 },
    tapGossip: true,
    anger: { taps: 4, lasts: true },
    reacts: {},
    box: {
      form: 'next',
      above: true,
      icon: '🫡',
      label: '🎖️ Prof. Velmo — Missão Info',
      more: 'Clique para mais curiosidades 👆',
    },
  },
});
