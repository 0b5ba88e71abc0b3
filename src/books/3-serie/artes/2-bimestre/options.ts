/*
 * Sets how this book's pages, effects, quiz and mascot behave. The quiz starts from a shared plain
 * set and replaces parts of it.
 */
import { plainQuiz } from '#book/quiz/families.ts';
import { bookOptions } from '#book/write.ts';

/**
 * The reading dots carry the number of each section's first topic: `b1` holds three topics, so
 * `b2` starts at 04, and `b3` holds three more, so `b4` starts at 08. Moving a topic between
 * sections changes them. In `quiz` the shared set must stay first, or it would overwrite the
 * order, bands and saving given here.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    essays: { title: 'Sobre a Questão {n}' },
    readingDots: {
      dots: { apresentacao: '📖', b1: '01', b2: '04', b3: '05', b4: '08', b5: '09' },
    },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    ...plainQuiz,
    order: 'dealt',
    bands: [
      [90, '🏆', '{correct}/{total} corretas!', 'Aplausos de pé! Você arrasou! 🔥'],
      [70, '😄', '{correct}/{total} corretas!', 'Muito bem! Está dominando o tema!'],
      [50, '📚', '{correct}/{total} corretas.', 'Bom esforço! Revise e tente de novo.'],
      [0, '🤔', '{correct}/{total} corretas.', 'Releia o conteúdo. Você chega lá!'],
    ],
    save: {
      button: 'Salvar resultado',
      entry: 'quiz-result-{quiz}',
      holds: { correct: 'correct', total: 'total', ts: 'now' },
      saved: '✓ Resultado salvo',
    },
  },
  mascot: {
    welcome: { after: 1800 },
    plain: 8000,
    offer: { after: 1500, for: 8000, share: 0.25, until: 'heard' },
    box: { form: 'next', closes: 'shrinks' },
  },
});
