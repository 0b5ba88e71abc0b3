/*
 * Sets how this book looks, how its quizzes arrange, explain, grade and keep answers, and when the
 * mascot speaks. Page tests depend on the quiz order and on the mascot's delays, given in
 * milliseconds.
 */
import { explainedQuiz, seeded } from '#book/quiz/families.ts';
import { bookOptions } from '#book/write.ts';

/**
 * In explain, wrong and all follow the spread so that they replace the shared wording. Bands run
 * from the highest threshold down to 0: with five questions, four right make 80 and reach the
 * second band.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'agora-theme' },
  },
  effects: { cover: { burst: 14, every: 1200 }, sections: { every: 3500, spread: 0 } },
  quiz: {
    card: '{quiz}q{index}',
    letter: 'A',
    order: seeded,
    // Seeded, three of this one's five right options would stand at C.
    except: { b5: { order: 'dealt' } },
    explain: {
      ...explainedQuiz.explain,
      wrong: '❌ Errado. Você marcou {chosen}. A resposta certa é {right}.',
      all: { right: '✅', other: '○' },
    },
    bands: [
      [
        100,
        '🏆',
        'Nota 10! Perfeito, cidadão(ã)!',
        'O Prof. Velmo está com orgulho! Você mandou muito bem!',
      ],
      [80, '🎉', '{correct}/{total} corretas — Excelente!', 'Quase perfeito! Revise as que errou.'],
      [
        60,
        '📚',
        '{correct}/{total} corretas — Bom!',
        'Bom esforço! Revise o conteúdo antes da prova.',
      ],
      [
        0,
        '🤔',
        '{correct}/{total} corretas.',
        'Volte ao conteúdo e tente novamente. Você consegue!',
      ],
    ],
    kept: {
      entry: 'quiz-{quiz}-q{index}',
      fields: { chosen: 'chosen', correct: 'right' },
      restore: 'none',
    },
  },
  mascot: {
    welcome: { after: 1800, for: 7000 },
    plain: 5500,
    offer: { after: 1500, for: 12000, share: 0.3, waitsForAnswer: true },
    anger: { taps: 3, for: 4000, lasts: true },
    reacts: { for: 4500 },
  },
});
