import { bookOptions } from '#book/write.ts';
import { course } from '../course.ts';
import { quiz } from './quiz-options.ts';

export const options = bookOptions(
  {
    shell: {
      savedDots: ['🌍', '🗺️', '🤝', '💬', '🇧🇴', '🎵', '🎨', '📐', '✅'],
      essays: { title: '💡 Orientação · Questão {n}', reminder: 'Use suas próprias palavras!' },
    },
    quiz,
    mascot: {
      welcome: { after: 1500, for: 6000 },
      plain: 5000,
      offer: { after: 400, for: 9000, share: 0.66, answers: ['Sim! 😃', 'Não 😐'] },
      box: 'next',
    },
  },
  course,
);
