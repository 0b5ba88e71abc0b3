/*
 * Combines this book's own settings, its quizzes among them, with those of the shared course into
 * the one `options` value. The ten `savedDots` equal in number the ten quizzes, `quizT1` to
 * `quizT10`, that the imported `quiz` names.
 */
import { bookOptions } from '#book/write.ts';
import { course } from '../course.ts';
import { quiz } from './quiz-options.ts';

export const options = bookOptions(
  {
    quiz,
    shell: {
      essays: { title: '💡 Questão {n} — {title}', digits: 2 },
      savedDots: ['📖', '🦅', '🔍', '🌍', '💡', '🛒', '📦', '❓', '🏘️', '🏆'],
    },
    effects: { cover: { burst: 15, every: 2400 } },
    mascot: {
      welcome: { after: 1200, for: 8000 },
      plain: 8000,
      offer: { after: 1200, share: 0.3, remarks: 0.5, answers: ['Sim! 🤩', 'Não 😐'] },
      inTurn: true,
    },
  },
  course,
);
