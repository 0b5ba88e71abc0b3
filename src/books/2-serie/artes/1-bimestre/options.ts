/*
 * Sets how this book behaves: its shell, visual effects, quizzes and mascot. The values are plain
 * data handed to bookOptions. One quiz, b4, gets its own result messages, which are defined first
 * and plugged in as an exception; the other quizzes use the common bands.
 */
import type { QuizOptions } from '#book/quiz/options.ts';
import { bookOptions } from '#book/write.ts';

/**
 * Shared by the twelve result bands below. The braces are ordinary characters in a quoted string,
 * not a template literal, so the placeholders remain in the text to be filled in later: four right
 * answers out of five would read "4 de 5 questões corretas".
 */
const detail = '{correct} de {total} questões corretas';

/**
 * Holds nothing but the bands, as Partial allows. The thresholds repeat those of the common bands
 * and run from high to low. With five questions a result can only be 0, 20, 40, 60, 80 or 100 per
 * cent, so each possible score has a band of its own: three right gives 60 and the message that
 * the forest approves.
 */
const forest: Partial<QuizOptions> = {
  bands: [
    [100, '🎋', 'Guardião(ã) da Floresta! 🏆', detail],
    [80, '🌲', 'Quase! Falta pouco!', detail],
    [60, '🌳', 'Bom! A floresta aprova!', detail],
    [40, '🌿', 'Metade lá! Continue!', detail],
    [20, '🌱', 'Ainda está aprendendo...', detail],
    [0, '😔', 'Precisa voltar à floresta!', detail],
  ],
};

/**
 * The names in the mascot's offer list must match the keys of phrasesIn in mascot.ts; the five
 * listed here each have a newContent list there, which holds the offers themselves. The key b4
 * under except is a quiz id, not a section id, so it follows the pattern of b1, b2 and b3 in the
 * quiz files rather than "bloco4". Explanations are set for the chosen answer, which is why the
 * quiz files write a separate one for each wrong answer.
 */
export const options = bookOptions({
  shell: {
    presentation: false,
    tabs: 'topics',
    swipe: true,
    theme: { on: 'body', plain: 'default', key: 'artes2s1b-theme' },
    place: 'none',
  },
  effects: { cover: { burst: 12, every: 1100 }, sections: { every: 2400, spread: 0 } },
  quiz: {
    count: 4,
    card: 'q{quiz}-{place}',
    order: 'dealt',
    marks: { right: '✅', wrong: '❌', other: '' },
    explain: { right: '✅', wrong: '❌', of: 'chosen' },
    bands: [
      [100, '🎉', '100%! Incrível!', detail],
      [80, '😄', 'Quase perfeito!', detail],
      [60, '🙂', 'Bom trabalho!', detail],
      [40, '😐', 'Metade! Continue praticando!', detail],
      [20, '😬', 'Pode melhorar muito!', detail],
      [0, '😔', 'Reveja o conteúdo!', detail],
    ],
    except: { b4: forest },
  },
  mascot: {
    welcome: { after: 1800, for: 7000 },
    plain: 5000,
    offer: {
      after: 900,
      for: 14000,
      share: 0.18,
      in: ['sumario', 'bloco1', 'bloco2', 'bloco3', 'bloco4'],
      until: 'offered',
      waitsForAnswer: true,
    },
    anger: { taps: 4, for: 4500, within: 700 },
    reacts: { for: 3500 },
  },
});
