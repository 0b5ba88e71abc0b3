// The three kinds of quiz in the library. A book's `options.ts` spreads one and adds its own words.
import type { Band, QuizOptions } from './options.ts';

export { balanced, seeded } from './order.ts';

/** The chosen option explains itself; each answer is kept, and the banner has the save button. */
export const plainQuiz = {
  title: 'Quiz · {label}',
  count: 5,
  card: '{quiz}_q{index}',
  numbering: 'Questão {place} de {total}',
  letter: 'A',
  order: 'stored',
  marks: { right: '✓', wrong: '✗', other: '' },
  explain: { right: '✅', wrong: '❌', of: 'chosen' },
  score: 'Acertos: {correct} de {total}',
  bands: [
    [90, '🏆', '{correct}/{total} corretas!', 'Você é demais! Manda ver! 🔥'],
    [70, '😄', '{correct}/{total} corretas!', 'Muito bem! Está dominando o conteúdo!'],
    [50, '📚', '{correct}/{total} corretas.', 'Bom esforço! Revise e tente de novo.'],
    [0, '🤔', '{correct}/{total} corretas.', 'Releia o conteúdo! Você chega lá!'],
  ],
  kept: {
    entry: 'mc-{quiz}-{index}',
  },
  save: {
    button: '💾 Salvar resultado',
    entry: 'quiz-completed-{quiz}',
    holds: { score: 'correct', total: 'total', savedAt: 'now' },
  },
} satisfies QuizOptions;

/** Names the right option and explains every one below; only the result is kept. */
export const explainedQuiz = {
  title: 'Quiz · {label}',
  count: 5,
  card: '{quiz}_q{index}',
  numbering: 'Questão {place} de {total}',
  letter: 'A)',
  order: 'stored',
  marks: { right: '✅', wrong: '❌', other: '💡' },
  explain: {
    right: '✅ Correto!',
    wrong: '❌ Errado. Você marcou {chosen}. A resposta certa era {right}.',
    of: 'right',
    all: { right: '✅', other: '❌' },
  },
  score: 'Acertos: {correct} de {total}',
  bands: [
    [100, '🏆', 'Nota 10! Perfeito!', 'O Prof. Velmo tá com orgulho mesmo! Você arrasou!'],
    [80, '🎉', 'Muito bem! {correct}/{total} corretas!', 'Quase perfeito! Revise as que errou!'],
    [60, '📚', '{correct}/{total} corretas!', 'Bom esforço! Revise o conteúdo.'],
    [40, '🤔', '{correct}/{total} corretas.', 'O Prof. Velmo acredita em você. Releia o tópico!'],
    [0, '😅', '{correct}/{total} corretas...', 'Releia o conteúdo! Você consegue!'],
  ],
} satisfies QuizOptions;

/** Bands whose banner shows the bare score above a message. */
export const scoreBands = (...bands: [from: number, emoji: string, message: string][]): Band[] =>
  bands.map(([from, emoji, message]) => [from, emoji, '{correct}/{total}', message]);

/**
 * A language course's: all options are explained in a dialog, the answers are kept with the saved
 * result, and a full score has fireworks.
 */
export const courseQuiz = {
  ...plainQuiz,
  numbering: 'Q{place}',
  explain: {
    ...plainQuiz.explain,
    all: { button: '📖 Aprenda mais e se prepare para a prova', short: true },
  },
  bands: scoreBands(
    [100, '🏆', '¡Perfecto!'],
    [70, '😊', '¡Muy bien!'],
    [50, '📚', '¡Bien!'],
    [0, '💪', 'Revise e tente!'],
  ),
  detail: '{percent}% de acerto',
  kept: 'with-result',
  save: {
    button: '💾 Salvar resultado · Registrar no perfil',
    entry: 'prog-t{number}',
    holds: 'done',
    saved: '✅ Salvo!',
    savedBefore: '✅ Resultado já salvo',
  },
  celebrate: { from: 100, ms: 5500, after: 300 },
  summaryMark: 'saved',
} satisfies QuizOptions;
