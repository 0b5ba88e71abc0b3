/*
 * Fixes this book's settings for page shell, effects, quiz and mascot in one value made by
 * bookOptions when the module loads, which book.ts then passes on to book().
 */
import { bookOptions } from '#book/write.ts';

/**
 * The {page} in the kept entry sits in an ordinary quoted string, not a template literal, so
 * JavaScript leaves it alone and bookOptions receives the braces as written. Turning the quotes
 * into backticks with a dollar sign would look for a variable named page here. inTurn goes with
 * the comment on phrases in mascot.ts, which promises tips one after another.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'tl3-theme' },
    unknownSkill: 'Descrição não disponível.',
  },
  effects: { cover: { burst: 12, every: 1100 }, sections: { every: 3500, spread: 3000 } },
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
    },
  },
  mascot: {
    inTurn: true,
    offer: { after: 1500, for: 6000, share: 0.3, until: 'offered' },
    reacts: { for: 5000 },
  },
});
