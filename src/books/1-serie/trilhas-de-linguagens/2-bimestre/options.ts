/*
 * Holds the book's settings for its shell, effects, quiz and mascot, gathered in one `bookOptions`
 * call whose result book.ts hands on. Words in braces inside the texts, such as
 * `{correct}/{total}`, are placeholders, so translate around them and leave their spelling alone.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The quiz bands run downwards from 100 to 0, and the last row gives the lowest scores a message
 * too. `offer.in` splits on single spaces into twelve ids, which must match the section ids in
 * book.ts; a double space would add an empty one.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    theme: { on: 'root', plain: 'light', key: 'klv-theme' },
    essays: { title: '💡 {title}' },
    unknownSkill: 'Descrição não disponível.',
  },
  effects: { cover: { burst: 12, every: 900 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    order: 'dealt',
    title: '📊 Quiz Interativo · {label}',
    listedAs: 'Quiz · {topic}',
    numbering: 'Questao {place} de {total}',
    explain: {
      right: 'Correto!',
      wrong: 'Errado. Voce marcou {chosen}. A resposta certa era {right}.',
      of: 'right',
      all: { right: 'V', other: 'X' },
    },
    bands: [
      [100, '🏆', 'Nota 10! Perfeito!', 'O Prof. Velmo ta orgulhoso mesmo! Voce arrasou!'],
      [80, '🎉', 'Muito bem! {correct}/{total} corretas!', 'Quase perfeito! Revise as que errou!'],
      [60, '📚', '{correct}/{total} corretas!', 'Bom esforco! Revise o conteudo.'],
      [40, '🤔', '{correct}/{total} corretas.', 'O Prof. Velmo acredita em voce. Releia o topico!'],
      [0, '😅', '{correct}/{total} corretas...', 'Releia o conteudo! Voce consegue!'],
    ],
    kept: {
      entry: 'mc-{quiz}-{index}',
      fields: { chosenIdx: 'chosen', correctIdx: 'correct', isCorrect: 'right', exps: 'exps' },
      restore: 'verdict',
    },
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5000,
    offer: {
      after: 1200,
      for: 10000,
      share: 0.2,
      in: 'apresentacao t01 t02 t03 t04 t05 t06 t07 t08 t09 t10 projeto'.split(' '),
    },
    tapGossip: true,
    anger: { taps: 4 },
    reacts: { sharp: true },
    saysResult: true,
    box: { form: 'next', closes: 'shrinks' },
  },
});
