/*
 * Holds the settings of one Spanish book as a single object passed through `bookOptions` and
 * exported. Wording, timings, quiz bands and mascot behaviour are all plain data. The one imported
 * piece, `velmoSays`, is handed on as the mascot's `box` and not called here.
 */
import { velmoSays } from '#book/mascot/options.ts';
import { bookOptions } from '#book/write.ts';

/**
 * Texts with braces, such as `{correct}/{total}`, are ordinary strings, so the braces reach
 * `bookOptions` unfilled and must keep their exact names. The quiz bands run from the highest
 * threshold down to 0; keep that order and the 0 row when adding one, so that the list still
 * reaches down to the lowest score.
 */
export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'esp1s2b-theme' },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    order: 'each-visit',
    title: '📊 Quiz Interativo · {label}',
    marks: { right: '✅', wrong: '❌', other: '' },
    explain: { right: '✅', wrong: '❌', of: 'both' },
    bands: [
      [100, '🏆', '¡Perfecto! {correct}/{total}', '¡Muy bien! Você arrasou!'],
      [70, '🌟', '{correct}/{total} corretas!', 'Muito bem! Continue praticando!'],
      [50, '📚', '{correct}/{total} corretas', 'Bom esforço! Revise o conteúdo.'],
      [0, '😅', '{correct}/{total}...', 'Releia o conteúdo! ¡Tú puedes!'],
    ],
    kept: {
      entry: 'mc-{page}',
    },
  },
  mascot: {
    welcome: { after: 1500 },
    plain: 5500,
    offer: { after: 1400, share: 0.25 },
    anger: { taps: 5 },
    reacts: {},
    saysResult: true,
    box: velmoSays,
  },
  extras: { spokenWords: { lang: 'es-ES', rate: 0.92 } },
});
