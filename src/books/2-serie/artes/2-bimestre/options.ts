/*
 * Builds the settings object that `book.ts` hands to `book`, covering the shell, cover effects,
 * quiz and mascot in one `bookOptions` call.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The words in braces are placeholders, not template literals, so they must stay in plain quotes.
 * With 7 right out of 10 the text reads “7/10 acertos”.
 */
const saved = '✅ Resultado salvo: {correct}/{total} acertos.';

/**
 * `kept` and `save` use different entry names, `quiz-state-c{number}` and `quiz-result-c{number}`,
 * so the running answers and the saved score of one chapter don't overwrite each other. Renaming
 * either entry or its fields would cut the book off from what was stored under the old names.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    presentation: false,
    theme: { on: 'root', plain: 'light' },
    essays: { title: '💡 Questão {n}' },
    place: 'largest-share',
    readingDots: {
      dots: {
        cover: '📖',
        sumario: '📚',
        c01: '🎭',
        c02: '📜',
        c03: '🎪',
        c04: '🎶',
        c05: '💃',
        c06: '🤐',
        c07: '💋',
        c08: '🖼️',
        c09: '✊',
        c10: '🎓',
      },
    },
  },
  effects: { cover: { burst: 10, every: 1100 } },
  quiz: {
    letter: 'A.',
    order: 'dealt',
    marks: { right: '✓', wrong: '✗', other: '' },
    showRight: false,
    explain: {
      right: '✅ Correto!',
      wrong: '❌ Não é essa. A melhor resposta é “{answer}”.',
      of: 'right',
      all: { button: '📖 Ver explicação completa' },
    },
    score: '{answered}/{total} respondidas · {correct} corretas',
    bands: [],
    kept: {
      entry: 'quiz-state-c{number}',
      fields: { selected: 'chosen', correct: 'right' },
      together: true,
    },
    save: {
      button: 'Salvar resultado',
      entry: 'quiz-result-c{number}',
      holds: { correct: 'correct', total: 'total', savedAt: 'now' },
      saved,
    },
  },
  mascot: { welcome: { after: 1800, for: 8000 }, plain: 8000 },
});
