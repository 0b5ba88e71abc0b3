/*
 * Gathers the book's display, quiz and mascot settings into one options object, which the book
 * definition beside it imports and passes on. Most settings are plain data; the quiz order and the
 * mascot's box come from imported values.
 */
import { velmoSays } from '#book/mascot/options.ts';
import { seeded } from '#book/quiz/families.ts';
import { bookOptions } from '#book/write.ts';

/**
 * The braces in `{label}`, `{topic}`, `{correct}` and `{total}` sit in ordinary quoted strings, so
 * nothing is filled in here: they stay literal text for the code that shows them, and their
 * spelling must survive any rewording. `seeded` is handed over as a value and is not called here.
 */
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
    listedAs: 'Quiz · {topic}',
    score: 'Acertos: {correct} / {total}',
    order: seeded,
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5000,
    offer: { after: 1200, for: 10000, share: 0.2 },
    anger: { taps: 2 },
    reacts: { sharp: true },
    saysResult: true,
    box: velmoSays,
  },
});
