import type { Quiz } from '../../quiz/bank.ts';
import { defineActivity, tooFew, type Common } from '../activity.ts';

/**
 * A small quiz among the activities or inside a text. Like a topic's own it is answered once and saved,
 * and the school knows it by its name and title. Its questions can have two options to five.
 */
export type SmallQuiz = Common & Omit<Quiz, 'id' | 'label'>;

export const quiz = defineActivity<SmallQuiz>({
  type: 'quiz',
  printed: true,
  problems: ({ questions }) => [tooFew('questions', questions, 1)],
});
