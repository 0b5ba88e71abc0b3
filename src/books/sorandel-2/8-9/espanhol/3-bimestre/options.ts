/*
 * Sets how this book behaves: its shell, effects, quiz, mascot and extras, gathered in one value
 * that book.ts passes on. Texts and entry names are patterns whose braces are still unfilled here.
 */
import { bookOptions, numbered } from '#book/write.ts';

/**
 * Plain quotes, not a template: {correct} and {total} stay in the text as they are, so their names
 * must not be translated.
 */
const counted = 'Você acertou {correct} de {total} questões.';
const saves = 'Toque em Salvar resultado para registrar seu progresso.';

/**
 * The entry names decide where progress is kept; renaming one leaves what readers have already
 * saved under the old name. The bands run down from 100 to 0, so the last has no lower gap.
 * Celebration starts at 71, just above the band at 70: 14 of 20 is 70 and stays below it, 15 of 20
 * is 75.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    theme: { on: 'root', plain: 'light' },
    place: 'forget',
    tabEntry: 'active-tab-{topic}',
    readingDots: { dots: { apresentacao: '📖', ...numbered('t', 10) } },
    unknownSkill: '',
  },
  effects: { cover: { burst: 10, every: 1100 }, sections: { every: 3000, spread: 2000 } },
  quiz: {
    letter: 'A',
    marks: { right: '✓', wrong: '✗', other: '' },
    explain: {
      right: '✅',
      wrong: '❌',
      of: 'chosen',
      all: { button: '📖 Explicação completa' },
    },
    score: 'Respondidas: {answered}/{total}',
    bands: [
      [100, '🏆', counted, 'Pontuação máxima! Parabéns!'],
      [70, '🎉', counted, saves],
      [50, '📚', counted, saves],
      [0, '💪', counted, saves],
    ],
    kept: { entry: 'mc-t{number}-{index}', fields: { oi: 'chosen' } },
    save: {
      button: 'Salvar resultado',
      entry: 'quiz-saved-t{number}',
      holds: { score: 'correct', total: 'total', date: 'now' },
      saved: '✓ Resultado salvo',
      soFar: [
        '📝',
        'Você acertou {correct} de {answered} questões respondidas até agora (de {total} no total).',
        'Você pode salvar seu progresso agora ou continuar respondendo.',
      ],
    },
    celebrate: { from: 71, ms: 3000 },
  },
  mascot: { welcome: { after: 1300 }, plain: 8000 },
  extras: {
    pager: true,
    mascotSwitch: 'mascot-enabled',
    studyMarks: {
      entry: 'content-completed-{topic}',
      button: 'Concluir este tema',
      done: '✓ Concluído',
      byQuiz: true,
    },
    spokenWords: { lang: 'es-ES', rate: 0.92 },
    translator: { languages: ['es', 'pt', 'en'], sources: ['words', 'memory'] },
  },
});
