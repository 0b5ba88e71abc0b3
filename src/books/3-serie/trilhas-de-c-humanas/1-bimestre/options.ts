/*
 * Sets how this book behaves: its theme, its drifting effects, the quiz with its closing messages,
 * and when the mascot speaks. It holds values only, which bookOptions takes in and book.ts passes
 * on. Words in braces, such as {right} or {correct}, are slots and must keep their spelling when a
 * sentence is reworded.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The quiz bands run from the highest score down and end at 0, so that even a quiz with no right
 * answer has a message. Eight right out of ten is 80 and earns the second one, while seven is 70
 * and falls to the third.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'amazonia-ch-theme' },
    unknownSkill: '',
  },
  effects: { cover: { burst: 14, every: 1000 }, sections: { every: 3500, spread: 2000 } },
  quiz: {
    order: 'dealt',
    explain: { right: '✅ Correto!', wrong: '❌ Errado. Resposta certa: {right}.', of: 'right' },
    bands: [
      [100, '🏆', 'Nota 10! Perfeito!', 'O Prof. Velmo tá com orgulho! Arrasou!'],
      [80, '🎉', '{correct}/{total} acertos! Muito bem!', 'Quase perfeito! Revise as que errou.'],
      [60, '📚', '{correct}/{total} acertos.', 'Bom esforço! Revise o conteúdo.'],
      [0, '😅', '{correct}/{total} acertos...', 'Releia o conteúdo! Você consegue!'],
    ],
    kept: {
      entry: 'mc-c{number}-{index}',
      fields: { chosen: 'chosen', isRight: 'right', exp: 'said' },
    },
  },
  mascot: {
    welcome: { after: 1800 },
    plain: 5500,
    offer: {
      after: 1200,
      for: 12000,
      share: 0.2,
      in: ['c01', 'c02', 'c03', 'c04', 'c05', 'c06'],
      answers: ['Sim! 🌿', 'Não 😑'],
    },
    tapGossip: true,
    anger: { taps: 4 },
    reacts: {},
    box: 'next',
  },
});
