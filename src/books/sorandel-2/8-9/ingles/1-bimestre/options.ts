/*
 * Holds the settings of this book as one value that book.ts passes on: the shell, the cover
 * effect, the quiz, the mascot and the spoken words. It is data alone, and the only value worked
 * out here is the list of reading dots.
 */
import { bookOptions, numbered } from '#book/write.ts';

/**
 * Names in braces, such as {correct}, sit in ordinary quotes, so they stay in the text as written
 * and are not filled in here. The general save entry has {number} in its name, while the exception
 * for the tenth topic has a fixed name and also shows {percent}. The ten in numbered follows the
 * ten chapters of book.ts. The language of the spoken words is en-US, as for the games in
 * pieces.ts.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    theme: { on: 'root', plain: 'light', key: 'klv-eng-theme' },
    essays: { title: 'Explique melhor' },
    readingDots: { dots: numbered('t', 10, 1), entry: 'done-topics', list: 'numbers' },
  },
  effects: { cover: { burst: 12, every: 3000 } },
  quiz: {
    order: 'each-visit',
    marks: { right: '✓', wrong: '✗', other: '' },
    showRight: false,
    explain: { right: '✅', wrong: '❌', of: 'chosen' },
    score: 'Você já respondeu {answered} de {total}.',
    bands: [],
    kept: {
      entry: 'mc-{page}',
    },
    save: {
      button: 'Salvar respostas',
      entry: 't{number}-quiz-result',
      holds: { right: 'correct', total: 'total', when: 'now' },
      saved: 'Respostas salvas! Você acertou {correct} de {total} questões.',
    },
    except: {
      't10-quiz-wrap': {
        save: {
          button: 'Salvar simulado',
          entry: 'simulado-result',
          holds: { right: 'correct', total: 'total', when: 'now' },
          saved: 'Simulado salvo! Você acertou {correct} de {total} questões ({percent}%).',
        },
      },
    },
  },
  mascot: { welcome: { after: 1300 }, inTurn: true },
  extras: {
    spokenWords: { lang: 'en-US', rate: 0.92 },
    translator: { languages: ['en', 'pt'], sources: ['words'] },
  },
});
