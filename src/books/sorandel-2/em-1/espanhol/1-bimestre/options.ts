/*
 * Gathers this book's settings for its shell, cover effect, quiz, mascot and spoken words into one
 * object for bookOptions; the lessons and the mascot's lines are kept elsewhere.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The mascot's two answers run yes first, then no, matching the gossip and the noGossip lines.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    theme: { on: 'root', plain: 'light', cycles: true },
    wayBack: 'top',
  },
  effects: { cover: { burst: 14, every: 3000 } },
  quiz: {
    order: 'dealt',
    marks: { right: '✓', wrong: '✗', other: '' },
    showRight: false,
    explain: { right: '✅', wrong: '❌', of: 'chosen' },
    kept: {
      entry: 'mc-{page}',
    },
  },
  mascot: {
    welcome: { after: 1500 },
    offer: { after: 1200, share: 0.3, answers: ['Sim, conta! 🤫', 'Não, pode guardar 😒'] },
    box: { form: 'bubble', random: true },
  },
  extras: { spokenWords: { lang: 'es-ES', rate: 0.92 } },
});
