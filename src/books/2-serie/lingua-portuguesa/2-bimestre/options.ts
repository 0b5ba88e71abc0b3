/*
 * Sets how this book behaves around its content: page shell and theme, decorative effects, quiz
 * result messages and the mascot's timing.
 */
import { bookOptions } from '#book/write.ts';

/**
 * Bands run from the highest percentage down, and the 0 band leaves no score without a message: 7
 * of 10 is 70, below 80, so it gets the 60 text. The ids under offer.in are unit ids and must
 * follow any renaming.
 */
export const options = bookOptions({
  shell: {
    tabs: 'topics',
    theme: { on: 'body', plain: 'default', key: 'lp2b26-theme' },
    unknownSkill: 'Descrição não disponível.',
  },
  effects: { cover: { burst: 12, every: 1000 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    order: 'each-visit',
    bands: [
      [100, '🏆', 'Nota 10! Perfeito!', 'O Prof. Velmo tá orgulhoso!'],
      [80, '🎉', '{correct}/{total} corretas!', 'Quase perfeito! Revise as que errou!'],
      [60, '📚', '{correct}/{total} corretas!', 'Bom esforço! Revise o conteúdo.'],
      [
        40,
        '🤔',
        '{correct}/{total} corretas.',
        'Salve o resultado e revisite os tópicos com calma.',
      ],
      [
        0,
        '😅',
        '{correct}/{total} corretas...',
        'Salve o resultado e retome o conteúdo com calma.',
      ],
    ],
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5500,
    offer: {
      after: 1200,
      for: 10000,
      share: 0.2,
      in: ['t01', 't03', 't09', 't11', 't15', 't19'],
    },
    tapGossip: true,
    anger: { taps: 3 },
    reacts: { sharp: true },
    box: { form: 'next', random: true },
  },
});
