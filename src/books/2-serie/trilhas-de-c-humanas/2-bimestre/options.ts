/*
 * Sets how this book behaves around its texts: the page shell, the drifting effects, the quiz with
 * its marks and messages, and the mascot's timing. It is plain data passed once through
 * `bookOptions`, and `book.ts` hands the result on to `book`. Words in braces, such as `{chosen}`
 * or `{total}`, are places to be filled in, so they must survive any rewording of the sentences
 * around them.
 */
import { bookOptions } from '#book/write.ts';

/**
 * The bands go down from 100 to 0, and the last one, at 0, leaves no score without a message. Four
 * right out of five is 80 per cent and meets the second band, whose text then reads “Muito bem!
 * 4/5 corretas!”; only a perfect score meets the first. Keep them in falling order when adding
 * one. The `entry` pattern under `kept` needs both `{quiz}` and `{index}`: without the index, two
 * questions of one quiz would share a name.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'root', plain: 'default' },
    essays: { title: '💡 {title}' },
  },
  effects: { cover: { burst: 15, every: 3000 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    order: 'dealt',
    letter: 'A',
    marks: { right: 'OK', wrong: 'X', other: '...' },
    explain: {
      right: 'Correto!',
      wrong: 'Errado. Voce marcou {chosen}. A resposta certa era {right}.',
      of: 'right',
      all: { right: 'OK', other: 'X' },
    },
    bands: [
      [100, 'TOP', 'Nota 10! Perfeito!', 'O Prof. Velmo esta com orgulho!'],
      [80, 'BOM', 'Muito bem! {correct}/{total} corretas!', 'Quase perfeito! Revise as que errou.'],
      [60, 'OK', '{correct}/{total} corretas!', 'Bom esforco! Revise o conteudo.'],
      [
        40,
        'ATEN',
        '{correct}/{total} corretas.',
        'O Prof. Velmo acredita em voce. Releia o topico.',
      ],
      [0, 'REV', '{correct}/{total} corretas...', 'Releia o conteudo! Voce consegue!'],
    ],
    kept: {
      entry: 'mc-{quiz}-{index}',
      fields: { chosenIdx: 'chosen', correct: 'right' },
      restore: 'verdict',
    },
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5500,
    offer: { after: 1200, for: 10000, share: 0.2 },
    tapGossip: true,
    anger: { taps: 3 },
    reacts: { sharp: true },
    saysResult: true,
    box: { form: 'next', closes: 'shrinks' },
  },
});
