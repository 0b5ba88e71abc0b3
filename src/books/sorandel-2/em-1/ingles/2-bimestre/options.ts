/*
 * Hands one settings object to `bookOptions`: the look of the shell, the score messages and saved
 * result of the quizzes, timings, and a translator that looks words up in this folder's dictionary
 * alone.
 */
import { plainQuiz } from '#book/quiz/families.ts';
import { bookOptions, numbered } from '#book/write.ts';
import { dictionary } from './dictionary.ts';

/**
 * `plainQuiz` is spread first, so the keys written after it win over any of the same name. The
 * bands run from high to low and end at 0, which leaves no score without a message. Read as lowest
 * percentages, 4 of 5 is 80 and falls in the band of 70.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    tabs: 'topics',
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    essays: { title: 'Dica para responder' },
    readingDots: {
      dots: {
        cover: '📖',
        sumario: '📚',
        apresentacao: '🗺️',
        ...numbered('b', 5),
        'revisao-geral': '🎓',
      },
    },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 } },
  quiz: {
    ...plainQuiz,
    order: 'dealt',
    bands: [
      [90, '🏆', '{correct}/{total} corretas! Você é demais!', ''],
      [70, '😄', '{correct}/{total} corretas! Muito bem!', ''],
      [50, '📚', '{correct}/{total} corretas. Bom esforço!', ''],
      [0, '🤔', '{correct}/{total} corretas. Releia o conteúdo!', ''],
    ],
    save: {
      button: 'Salvar resultado',
      entry: 'qdone-{quiz}',
      holds: { done: true, correct: 'correct', total: 'total', saved: true, ts: 'now' },
      saved: '✅ Resultado salvo',
    },
    celebrate: { from: 100, ms: 2200 },
  },
  mascot: { welcome: { after: 1200 }, plain: 8000 },
  extras: {
    spokenWords: { lang: 'en-US', rate: 0.92 },
    translator: {
      languages: ['en', 'pt'],
      sources: ['dictionary'],
      dictionary,
      missing: '(essa palavra ainda não está no dicionário deste livro)',
    },
  },
});
