/*
 * Holds the settings of this one book, from the cover and its effects to the quiz and the mascot's
 * timing. The quiz starts from a shared plain family and replaces some of its parts, while the
 * rest is spelled out here.
 */
import { plainQuiz } from '#book/quiz/families.ts';
import { bookOptions, numbered } from '#book/write.ts';

/**
 * In `quiz`, the spread must stay first, since later keys win; `save: undefined` thus overrides
 * whatever the family brings. The bands run from the highest threshold down to 0, so 7 right out
 * of 10, or 70 percent, gets 😄, and a score of nothing still finds a message.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    readingDots: {
      dots: { cover: '📖', sumario: '📚', apresentacao: '🗺️', ...numbered('b', 5) },
    },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    ...plainQuiz,
    order: 'dealt',
    bands: [
      [90, '🏆', '{correct}/{total} corretas!', 'Você é demais! Manda ver! 🔥'],
      [70, '😄', '{correct}/{total} corretas!', 'Muito bem! Está dominando o conteúdo!'],
      [
        50,
        '📚',
        '{correct}/{total} corretas.',
        'Bom esforço! Revise com calma e salve seu resultado.',
      ],
      [
        0,
        '🤔',
        '{correct}/{total} corretas.',
        'Releia o conteúdo com atenção e consolide o que aprendeu.',
      ],
    ],
    save: undefined,
  },
  mascot: {
    welcome: { after: 1800, for: 8000 },
    plain: 8000,
    offer: { after: 1500, for: 8000, share: 0.25, until: 'heard' },
    box: { form: 'next', closes: 'shrinks' },
  },
});
