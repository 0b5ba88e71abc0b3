import { balanced } from '#book/quiz/families.ts';
import type { QuizOptions } from '#book/quiz/options.ts';

/** Where this book's quizzes differ from those of the first school's. */
export const quiz: Partial<QuizOptions> = {
  order: balanced,
  kept: undefined,
  celebrate: { from: 100, ms: 5200, words: ['Pontuacao maxima!', 'Parabens!'] },
  summaryMark: 'sent',
};
