import { bookOptions } from '#book/write.ts';

const counted = (word: string) => ({ numbering: `${word} {place}/{total}` });

export const options = bookOptions({
  shell: {
    theme: { on: 'body', plain: 'default', key: 'lp3b1-theme' },
    place: 'none',
    unknownSkill: '',
  },
  effects: { cover: { burst: 12, every: 1000 } },
  quiz: {
    ...counted('Questão'),
    order: 'dealt',
    marks: { right: '✅', wrong: '❌', other: '' },
    explain: { right: '✅ Correto!', wrong: '❌ Incorreto.', of: 'right' },
    score: '',
    bands: [[0, '', 'Acertos: {correct} de {total}', '']],
    except: {
      // Every reply gets its own comment.
      quizdebate6: { ...counted('Situação'), explain: { right: '✅', wrong: '❌', of: 'chosen' } },
      quizmyth8: counted('Afirmação'),
      quizgenregame10: counted('Trecho'),
      quizrepjudge17: counted('Caso'),
      quizeditor24: counted('Decisão'),
    },
  },
  mascot: {
    plain: 5000,
    offer: { after: 1200, share: 0.3 },
    anger: { taps: 2, for: 5000 },
    reacts: {},
  },
});
