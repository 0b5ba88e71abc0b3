/*
 * Gathers the settings that hold for the whole book, covering theme, visual effects, quiz
 * behaviour and mascot timing, and exports them for the book's definition to pass on.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The `bands` run from the highest percentage to the lowest, and the 0 entry catches whatever the
 * others leave. In a quiz of five questions, 4 right is 80%, 3 is 60%, and 2 is 40%, which falls
 * to the last band. `kept` names the stored entry and its fields, and `theme.key` the stored
 * theme, so renaming them would leave a pupil's earlier saves unread.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'ziza-theme' },
  },
  effects: { cover: { burst: 12, every: 1200 }, sections: { every: 3500, spread: 2000 } },
  quiz: {
    count: 4,
    card: 'q{number}_{place}',
    letter: 'A',
    order: 'dealt',
    explain: { right: '✅ Correto!', wrong: '❌ Errado.', of: 'chosen' },
    bands: [
      [100, '🏆', 'Nota 10! Perfeito!', 'O Prof. Velmo tá com orgulho!'],
      [80, '🎉', '{correct}/{total} corretas!', 'Quase perfeito! Revise as que errou.'],
      [60, '📚', '{correct}/{total} corretas!', 'Bom esforço! Revise o conteúdo.'],
      [0, '😅', '{correct}/{total} corretas...', 'Releia o tópico e tente novamente!'],
    ],
    kept: {
      entry: 'mcb-q{number}_{place}',
      fields: { optIdx: 'chosen', correct: 'right', fb: 'said' },
    },
  },
  mascot: {
    welcome: { after: 1500, for: 7000 },
    plain: 5500,
    offer: { after: 1500, for: 12000, share: 0.2 },
    anger: { taps: 3, for: 4000 },
    reacts: {},
    saysResult: true,
    box: 'bubble',
  },
});
