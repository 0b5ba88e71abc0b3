/*
 * Joins the settings of the page shell, the quizzes and the mascot, and hands them with `course`
 * to `bookOptions`; the texts and quiz rules themselves come from the neighbouring modules.
 */
import { bookOptions } from '#book/write.ts';
import { course } from '../course.ts';
import { phrasesIn } from './mascot.ts';
import { quiz } from './quiz-options.ts';

/**
 * `offer.in` follows the keys of `phrasesIn`, so it also lists `sumario` and `apresentacao`, which
 * have no gossip. The nine icons match the nine quizzes in number.
 */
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
      offer: {
        after: 400,
        share: 0.66,
        in: Object.keys(phrasesIn),
        remarks: 0.5,
        answers: ['Sim! 😃', 'Não 😐'],
      },
      box: 'next',
    },
  },
  course,
);
