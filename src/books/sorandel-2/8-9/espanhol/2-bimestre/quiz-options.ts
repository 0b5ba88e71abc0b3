/*
 * Builds the quiz settings of the book by laying its own values over `courseQuiz`. Spreads come
 * first and overrides after them, so a later key wins; `save` and `celebrate` are spread again one
 * level down, or replacing the button or the duration would drop their other fields. Under
 * `except`, keyed by quiz id, nine quizzes receive only their own bands, while the mock exam also
 * changes its title, numbering, badges and messages.
 */
import { courseQuiz, scoreBands } from '#book/quiz/families.ts';
import type { QuizOptions } from '#book/quiz/options.ts';

/**
 * Topic 10 is left out because `quizT10` has its own entry. That entry follows the spread, so it
 * would replace a generated one of the same key.
 */
const topics = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * A function, because two messages depend on the topic: the top one names its number, and the
 * second is longer up to topic 5. So `bands(5)` has “¡Muy bien! Quase perfeito!” at 80 and
 * `bands(6)` just “¡Muy bien!”. The rows go down to 0, which leaves no low score without a
 * message.
 */
const bands = (topic: number) =>
  scoreBands(
    [100, '🏆', `¡Perfecto! Você dominou o Tópico ${topic}!`],
    [80, '🥇', topic <= 5 ? '¡Muy bien! Quase perfeito!' : '¡Muy bien!'],
    [60, '😊', '¡Bien! Revise os erros.'],
    [40, '📚', 'Continue estudando!'],
    [0, '💪', 'Continue estudando!'],
  );

/** The quizzes are `quizT1` to `quizT10`; the school knows them by these titles. */
export const quiz: QuizOptions = {
  ...courseQuiz,
  title: 'Quiz · Tópico {number} · ¡Ruruvi Ridu!',
  listedAs: 'Quiz · {label}',
  save: { ...courseQuiz.save, button: '💾 Salvar resultado do Quiz' },
  celebrate: { ...courseQuiz.celebrate, ms: 6000 },
  except: {
    ...Object.fromEntries(topics.map((topic) => [`quizT${topic}`, { bands: bands(topic) }])),
    quizT10: {
      title: 'Quiz · Simulado Bimestral · ¡Ruruvi Ridu!',
      numbering: 'Q{place2}',
      navigator: true,
      badges: 'T1 T2 T3 T4 T5 T8 T7 T9 T7 T2 T4 T9 T3 T5 T8 T1 T6 T7 T3+T4 T8+T9'.split(' '),
      bands: scoreBands(
        [100, '🏆', '¡Perfecto! Domínio total do bimestre!'],
        [80, '🥇', '¡Muy bien! Ótimo desempenho!'],
        [60, '😊', '¡Bien! Revise os tópicos com mais erros.'],
        [40, '📚', 'Continue estudando! Você consegue melhorar!'],
        [0, '💪', 'Não desanime — releia os tópicos e tente novamente!'],
      ),
      detail: '{percent}% de acerto · Simulado Bimestral ¡Ruruvi Ridu!',
      save: { ...courseQuiz.save, button: '💾 Salvar resultado do Simulado' },
      celebrate: { ...courseQuiz.celebrate, ms: 8000 },
    },
  },
};
