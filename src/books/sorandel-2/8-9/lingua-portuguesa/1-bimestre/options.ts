/*
 * Sets how this book looks and behaves: its shell, cover effect, quiz and mascot. `book.ts` passes
 * the result to `book`. Words in braces, such as `{correct}`, are ordinary text here and are left
 * as they stand.
 */
import { plainQuiz } from '#book/quiz/families.ts';
import { bookOptions, numbered } from '#book/write.ts';

/**
 * `plainQuiz` is spread first, so the keys after it win, and each replaces the earlier value whole
 * instead of merging with it. The bands go down from 90 to 0, and the last leaves no score without
 * a message.
 */
export const options = bookOptions({
  shell: {
    cover: 'cover',
    curtain: true,
    theme: { on: 'root', plain: 'light' },
    place: 'largest-share',
    readingDots: { dots: numbered('t', 40, 1) },
    essays: { title: '{title}' },
    unknownSkill: 'Descrição não disponível.',
  },
  effects: { cover: { burst: 10, every: 1100 } },
  quiz: {
    ...plainQuiz,
    bands: [
      [90, '🏆', '{correct}/{total} corretas!', 'Manchete de primeira página! Você arrasou! 🔥'],
      [70, '😄', '{correct}/{total} corretas!', 'Muito bem! Sua reportagem está no ar!'],
      [50, '📚', '{correct}/{total} corretas.', 'Boa pauta! Releia e apure mais a notícia.'],
      [
        0,
        '🤔',
        '{correct}/{total} corretas.',
        'Releia o conteúdo! Toda boa reportagem exige apuração.',
      ],
    ],
    save: {
      button: '💾 Salvar minhas respostas',
      entry: 'quiz-result-{quiz}',
      holds: { correct: 'correct', total: 'total', topicId: 'topic', savedAt: 'now' },
      saved: '✅ Respostas salvas!',
    },
    celebrate: { from: 100, ms: 5500, words: ['🎉 PERFEITO! 🎉', 'Acertou tudo!'] },
    summaryMark: 'saved',
  },
  mascot: { welcome: { after: 2600 }, plain: 9000, tapGossip: true },
});
