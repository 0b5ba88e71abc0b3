/*
 * Gathers this book's choices for the page shell, the decorative effects, the quiz and the mascot
 * into one `bookOptions` value, which `book.ts` hands to `book` together with the content. It
 * holds settings only, so the behaviour they select lives behind `#book/write.ts`.
 */
import { bookOptions } from '#book/write.ts';

/**
 * Shared by the three score bands, so they differ only in emoji and title. The braces are literal
 * text in an ordinary string, not a template literal, and must survive as they are until the score
 * is known.
 */
const sub = '{correct} de {total} acertos ({percent}%)';

/**
 * The `bands` go from the highest threshold down to 0, so even a score with no right answers has a
 * band. For example, 8 right out of 11 is about 73%, which misses 80 but reaches 60 and gets
 * “Muito bem!”. The `forget` setting for `place` goes with the page test that expects a reload to
 * open at the top.
 */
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
    order: 'dealt',
    marks: { right: '✅', wrong: '❌', other: '' },
    explain: {
      right: '✅ Correto!',
      wrong: '❌ Incorreto!',
      of: 'chosen',
      all: { title: 'Todas as alternativas:', right: '', other: '' },
    },
    bands: [
      [80, '🏆', 'Excelente!', sub],
      [60, '😊', 'Muito bem!', sub],
      [0, '📖', 'Continue estudando!', sub],
    ],
    kept: { entry: 'mc-{page}' },
  },
  mascot: {
    plain: 5000,
    offer: { after: 1400, for: 10000, share: 0.2 },
    anger: { taps: 3 },
    reacts: { sharp: true },
  },
});
