/*
 * Builds the options of one book in a single bookOptions call, which runs once when the module
 * loads. Nothing is computed here: the object holds settings and Portuguese texts, and the marks
 * in braces, such as {chosen} or {correct}, are left in the strings as placeholders.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The quiz bands stand in falling order, 100, 80, 60, 40, 0, so for a result of 70 the nearest
 * floor below is the 60 row. Keep that order and the closing 0 row when editing, since the 0 row
 * is what covers the lowest results.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'root', plain: 'default', key: 'klv-theme' },
    essays: { title: '💡 {title}' },
  },
  effects: { cover: { burst: 12, every: 1000 }, sections: { every: 3500, spread: 3000 } },
  quiz: {
    order: 'dealt',
    explain: {
      right: '✅ Correto!',
      wrong: '❌ Errado. Você marcou {chosen}. A resposta certa era {right}.',
      of: 'right',
    },
    bands: [
      [100, '🏆', 'Nota 10! Perfeito!', 'Você entende de direito digital melhor que muita gente!'],
      [80, '🎉', '{correct}/{total} corretas!', 'Muito bem! Revise as que errou.'],
      [60, '📚', '{correct}/{total} corretas.', 'Bom esforço! Revise o conteúdo.'],
      [40, '🤔', '{correct}/{total} corretas.', 'O Prof. Velmo acredita em você. Releia o tópico!'],
      [0, '😅', '{correct}/{total} corretas...', 'Releia o conteúdo com atenção!'],
    ],
  },
  mascot: {
    welcome: { after: 1800, for: 5500 },
    plain: 5500,
    offer: { after: 1200, for: 12000, share: 0.25 },
    anger: { taps: 3 },
    reacts: { sharp: true },
    box: 'next',
  },
});
