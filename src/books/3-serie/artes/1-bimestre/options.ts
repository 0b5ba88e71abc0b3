/*
 * Sets how this book behaves around its content: theme, effects, quiz results and the timing of
 * the mascot. The result is a plain exported value that book.ts hands on with the topics.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The quiz bands run from the highest percentage down to 0, so there is a row for any score. With
 * five questions, 5 right is 100 and 4 right is 80, each exactly on a threshold, while 1 right is
 * 20 and has only the last row at or below it.
 */
export const options = bookOptions({
  shell: { theme: { on: 'body', plain: 'default', key: 'arte3-theme' }, unknownSkill: '' },
  effects: { cover: { burst: 10, every: 1100 }, sections: { every: 3500, spread: 0 } },
  quiz: {
    order: 'dealt',
    bands: [
      [100, '🏆', 'Nota 10! Perfeito!', 'O Prof. Velmo tá com orgulho! Você arrasou!'],
      [80, '🎉', 'Muito bem! {correct}/{total}', 'Quase perfeito! Revise as que errou!'],
      [60, '📚', '{correct}/{total} corretas!', 'Bom esforço! Revise o conteúdo.'],
      [40, '🤔', '{correct}/{total} corretas.', 'O Prof. Velmo acredita em você. Releia o tópico!'],
      [0, '😅', '{correct}/{total}...', 'Releia o conteúdo! Você consegue!'],
    ],
    kept: {
      entry: 'mc-{page}',
    },
  },
  mascot: {
    welcome: { after: 1800 },
    plain: 5500,
    offer: { after: 1200, for: 10000, share: 0.25 },
    anger: { taps: 3 },
    reacts: {},
    saysResult: true,
    box: { form: 'next', random: true, above: true, closes: 'shrinks' },
  },
});
