/*
 * Builds the quiz settings of the book from those shared by the course, with exceptions looked up
 * by quiz id. An exception may change only the title, as in `quizT4` to `quizT8`, or also the
 * bands, the score line, the saving and the celebration. Nested settings such as `save` are spread
 * again before one field is changed, because a plain object there would drop the other fields.
 * `except` comes after the spread of `courseQuiz`, so it replaces any `except` found there.
 */
import { courseQuiz, scoreBands } from '#book/quiz/families.ts';
import type { QuizOptions } from '#book/quiz/options.ts';

/**
 * Fixes the limits and the icons, and leaves three messages to the caller; the one for a full
 * score is shared. Each number is the lowest percentage of its band, from high to low: 7 of 10
 * gives 70 and `good`, 6 of 10 gives `fair`, 4 of 10 gives `low`. The final 0 leaves no score
 * without a message. The mock exam has five bands and so calls `scoreBands` itself.
 */
const bands = (good: string, fair: string, low: string) =>
  scoreBands(
    [100, '🏆', '¡Perfecto! Você gabaritou!'],
    [70, '😊', good],
    [50, '📚', fair],
    [0, '💪', low],
  );

/** The quizzes are `quizT1` to `quizT9`; the school knows them by these titles. */
export const quiz: QuizOptions = {
  ...courseQuiz,
  except: {
    quizT1: {
      title: 'Quiz · Tema 1 · A Língua Espanhola no Mundo',
      bands: bands(
        '¡Muy bien! Ótimo desempenho!',
        '¡Bien! Continue estudando!',
        'Revise o conteúdo e tente novamente!',
      ),
      detail: '{percent}% de acerto · {total} questões',
      save: { ...courseQuiz.save, saved: '✅ Salvo com sucesso!' },
    },
    quizT2: {
      title: 'Quiz · Tópico 2 · Formação e Expansão do Espanhol',
      bands: bands('¡Muy bien!', '¡Bien! Continue!', 'Revise e tente de novo!'),
    },
    quizT3: {
      title: 'Quiz · Tópico 3 · Brasil, MERCOSUL e Países Hispânicos',
      bands: bands('¡Muy bien!', '¡Bien! Continue!', 'Revise e tente!'),
    },
    quizT4: { title: 'Quiz · Tópico 4 · Comunicação Intercultural e Identidades' },
    quizT5: { title: 'Quiz · Tópico 5 · Cultura da Bolívia e do Peru' },
    quizT6: { title: 'Quiz · Tópico 6 · Manifestações Artístico-Culturais' },
    quizT7: { title: 'Quiz · Tópico 7 · Escritores e Patrimônio Hispânico' },
    quizT8: { title: 'Quiz · Tópico 8 · Adjetivos em Espanhol' },
    quizT9: {
      title: 'Simulado Bimestral · Espanhol 1º Bim 2026',
      bands: scoreBands(
        [100, '🏆', '¡Perfecto! Você está pronto para a prova!'],
        [80, '🥇', '¡Muy bien! Está quase lá!'],
        [60, '😊', '¡Bien! Revise os erros e tente novamente.'],
        [40, '📚', 'Revise os tópicos com dificuldade antes da prova.'],
        [0, '💪', 'Dedique mais tempo à revisão. Você consegue!'],
      ),
      detail: '{percent}% de acerto no Simulado Bimestral',
      save: { ...courseQuiz.save, button: '💾 Salvar resultado do Simulado Bimestral' },
      celebrate: { ...courseQuiz.celebrate, ms: 8000 },
    },
  },
};
