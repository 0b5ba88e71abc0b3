/*
 * Prepares the settings the book module passes on as options, with velmoSays plugged in as the
 * mascot's box.
 */
import { velmoSays } from '#book/mascot/options.ts';
import { bookOptions } from '#book/write.ts';

/**
 * Plain quotes keep the braces literal, to be filled later: four right out of five would read 4/5
 * and 80%.
 */
const score = '{correct}/{total} questoes - {percent}%';

/**
 * Bands run from the highest threshold down, and the 0 row leaves no percentage uncovered.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'lp2b1-theme' },
    place: 'none',
    unknownSkill: '',
  },
  effects: { cover: { burst: 12, every: 1000 } },
  quiz: {
    count: 4,
    letter: 'a)',
    marks: { right: '✓', wrong: '✗', other: '' },
    order: 'dealt',
    explain: { right: '✅', wrong: '❌', of: 'chosen' },
    bands: [
      [80, '🏆', score, 'Excelente! Dominio solido do conteudo.'],
      [60, '👍', score, 'Bom trabalho! Revise os erros com atencao.'],
      [40, '💪', score, 'Continue praticando! A revisao vai ajudar.'],
      [0, '📚', score, 'Releia o topico com calma e tente novamente.'],
    ],
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5000,
    offer: { after: 1200, for: 10000, share: 0.2 },
    tapGossip: true,
    anger: { taps: 3 },
    reacts: {},
    box: velmoSays,
  },
});
